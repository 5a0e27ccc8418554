/*
 * Draws brand signs, the grounds beneath them and the lettering of the business pages. Signs
 * follow the order of the brands table, whose third and fourth columns give quality and picture.
 * Sign and ground look up the same palette entry, so a brand's colours agree wherever it appears.
 */
import { brands } from '../../tables/business/brands';
import { ink, type Quality, qualities } from '../palette';
import { byQuality, numbered, type Skin, skin } from './skin';

const title = (text: string): Skin =>
  skin(300, 70, undefined, [
    { draw: 'text', text, size: 46, spacing: 8, color: ['#fffbe0', '#ffe16a', '#ff9d2e'], edge: ink.outline },
  ]);

/** The sign of a brand: what it sells, in the light of its quality. */
const sign = (picture: string, quality: Quality): Skin => {
  // The table's quality is only cast to Quality, not checked. A value the palette lacks would
  // throw here while the module loads, and none of these skins would exist.
  const { rim, field, edge } = qualities[quality];
  return skin(160, 160, undefined, [
    { draw: 'shadow', inset: [12, 6, 0, 6], opacity: 0.4, blur: 3, radius: 40 },
    { draw: 'shape', fill: edge, radius: 42, inset: [2, 2, 6, 2] },
    { draw: 'shape', fill: ['#ffffff', rim[0]], radius: 40, inset: [5, 5, 11, 5] },
    { draw: 'shape', fill: [field[0], rim[1]], radius: 32, inset: [13, 13, 19, 13] },
    { draw: 'light', color: '#ffffff', inset: [20, 20, 30, 20] },
    { draw: 'picture', picture, size: 0.64, dy: -3, rim: '#ffffff' },
  ]);
};

/** Lies under everything about a brand, and can be stretched. */
const ground = (quality: Quality): Skin => {
  const { rim, field, edge } = qualities[quality];
  // Nested shapes leave rims of their difference: insets 1, 3 and 9 show an edge of 2 and a frame
  // of 6. The larger bottom insets leave room for the shadow.
  return skin(160, 160, '60,60,66,60', [
    { draw: 'shadow', inset: [12, 5, 0, 5], opacity: 0.45, blur: 3, radius: 28 },
    { draw: 'shape', fill: edge, radius: 28, inset: [1, 1, 6, 1] },
    { draw: 'shape', fill: ['#ffffff', rim[0], rim[1]], radius: 26, inset: [3, 3, 9, 3] },
    { draw: 'shape', fill: ['#fffdf6', field[0]], radius: 20, inset: [9, 9, 15, 9] },
  ]);
};

export const businessSkins: Record<string, Skin> = {
  ...numbered(
    'ui/shangwubu/pp_{0}.png',
    brands.map(([, , quality, picture]) => sign(picture, quality as Quality)),
  ),
  ...byQuality('ui/shangwubu/tu_pz{0}.png', ground),
  'ui/shangwubu/bt_ppdy.png': title('品牌代言'),
  'ui/shangwubu/bt_dygl.png': title('代言管理'),
  /** A mark on the way to a present. */
  'ui/shangwubu/tu_dian.png': skin(48, 48, undefined, [
    { draw: 'plate', tone: 'orange', radius: 23, lip: 4, inset: [1, 1, 1, 1] },
  ]),
  /** A step that brings twice as much. */
  'ui/shangwubu/tu_bj.png': skin(220, 120, undefined, [
    { draw: 'rays', color: '#ffd34a', count: 14 },
    {
      draw: 'text',
      text: '大成功!',
      size: 48,
      color: ['#fffbe0', '#ffd34a', '#ff7a2e'],
      edge: '#7c1844',
      rim: '#ffffff',
      turn: -6,
    },
  ]),
};
