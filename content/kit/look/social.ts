import { type Skin, token } from './skin';

export const socialSkins: Record<string, Skin> = {
  // New mail and mail that was read, then the same with something attached.
  'ui/youjian/tu_youjian1.png': token('envelope', 'blue', 84),
  'ui/youjian/tu_youjian2.png': token('e-mail', 'gray', 84),
  'ui/youjian/tu_youjian3.png': token('love-letter', 'pink', 84),
  'ui/youjian/tu_youjian4.png': token('wrapped-gift', 'orange', 84),
};
