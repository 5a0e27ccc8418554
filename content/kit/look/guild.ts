import { type Skin, tag } from './skin';

export const guildSkins: Record<string, Skin> = {
  'ui/jituan/tu_online.png': tag('在线', 'green', 74, 34),
  // The best share of a red packet.
  'ui/jituan/tu_zj.png': tag('手气王', 'pink', 92, 44),
};
