import { type Skin, tag } from './skin';

export const guildSkins: Record<string, Skin> = {
  'ui/jituan/tu_online.png': tag('在线', 'green', 74, 34),
};
