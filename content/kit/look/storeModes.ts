import { tones } from '../palette';
import { type Skin, skin } from './skin';

/** What else the stores offer: publicity in the street, the strategy game, and the occupied market. */
export const storeModeSkins: Record<string, Skin> = {
  /** A poster for an artist. */
  'ui/mendianjingying_xc/tu_haibao.png': skin(116, 132, undefined, [
    { draw: 'shadow', inset: [10, 6, 2, 6], opacity: 0.4, blur: 2, radius: 16 },
    { draw: 'shape', fill: ['#ffe9f3', '#ffb8d6', '#f58ab8'], radius: 16, inset: [2, 3, 6, 3] },
    { draw: 'shape', fill: 'none', stroke: '#ffffff', width: 5, radius: 13, inset: [6, 7, 10, 7] },
  ]),
  'ui/mendianjingying_xc/tu_yindao.png': skin(300, 110, undefined, [
    { draw: 'shadow', inset: [14, 8, 4, 8], opacity: 0.5, blur: 3, radius: 30 },
    { draw: 'plate', tone: 'pink', radius: 34, lip: 9, inset: [4, 4, 8, 4] },
    { draw: 'text', text: '给路人发传单吧！', size: 32, dy: -5, edge: tones.pink.edge },
  ]),
  'ui/mendianjingying_xc/tu_tisheng.png': skin(360, 110, undefined, [
    { draw: 'light', color: '#a9ff9a' },
    { draw: 'plate', tone: 'green', radius: 40, lip: 8, inset: [12, 8, 12, 8] },
  ]),
};
