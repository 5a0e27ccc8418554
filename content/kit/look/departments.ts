/*
 * Maps image paths to the skins of departments, buildings, frames for staff and small dots. Two
 * tables hold the data, and the builders turn each row into images when the module loads. Rows of
 * the departments carry their own file names, while buildings are told apart only by their place
 * in the table.
 */
import { ink, type ToneName } from '../palette';
import { byQuality, numbered, type Skin, skin, token } from './skin';

/** The name of a department, in golden letters. */
const title = (text: string): Skin =>
  skin(320, 70, undefined, [
    { draw: 'text', text, size: 46, spacing: 8, color: ['#fffbe0', '#ffe16a', '#ff9d2e'], edge: ink.outline },
  ]);

/**
 * One row makes two images, so a department's icon and title cannot drift apart. The third row
 * gives ui/bumen/tu_scb.png, an optical disk on blue, and ui/bumen/bt_scb.png with the text 市场部.
 * Both file names are written out because one does not always follow from the other, as tu_lyp and
 * bt_lys show.
 */
const departments: readonly [icon: string, title: string, name: string, picture: string, tone: ToneName][] = [
  ['tu_lyp', 'bt_lys', '录音室', 'studio-microphone', 'pink'],
  ['tu_ggb', 'bt_ggb', '公关部', 'megaphone', 'orange'],
  ['tu_scb', 'bt_scb', '市场部', 'optical-disk', 'blue'],
  ['tu_swb', 'bt_swb', '商务部', 'briefcase', 'green'],
];

/** A house with the sign of what is done there. */
const building = (house: string, sign: string): Skin =>
  skin(220, 220, undefined, [
    { draw: 'picture', picture: house, size: 0.86 },
    { draw: 'picture', picture: sign, size: 0.9, rim: '#ffffff', inset: [116, 4, 4, 116] },
  ]);

/** By the id of the building. */
const buildings: readonly [house: string, sign: string][] = [
  ['office-building', 'studio-microphone'],
  ['office-building', 'megaphone'],
  ['office-building', 'optical-disk'],
  ['office-building', 'briefcase'],
  ['hotel', 'bellhop-bell'],
  ['school', 'musical-notes'],
  ['classical-building', 'crown'],
  ['convenience-store', 'racing-car'],
  ['deciduous-tree', 'glowing-star'],
  ['office-building', 'busts-in-silhouette'],
  ['bank', 'chart-increasing'],
  ['fountain', 'musical-notes'],
  ['stadium', 'microphone'],
  ['national-park', 'musical-score'],
  ['stadium', 'airplane'],
];

/** Whether something has been reached. */
const dot = (tone: ToneName): Skin =>
  skin(28, 28, undefined, [{ draw: 'plate', tone, radius: 14, lip: 3, inset: [1, 1, 1, 1] }]);

/**
 * The second field is called words here, since the name title would hide the function that is
 * called two lines below.
 */
export const departmentSkins: Record<string, Skin> = {
  ...Object.fromEntries(
    departments.flatMap(([icon, words, name, picture, tone]) => [
      [`ui/bumen/${icon}.png`, token(picture, tone, 150)],
      [`ui/bumen/${words}.png`, title(name)],
    ]),
  ),
  ...byQuality('ui/bumen/tu_yg{0}.png', (quality) => skin(120, 120, undefined, [{ draw: 'frame', quality }])),
  ...numbered(
    'ui/jianshe/tu_jz{0}.png',
    buildings.map(([house, sign]) => building(house, sign)),
  ),
  'ui/bumen_tips/tu_dian1.png': dot('gray'),
  'ui/bumen_tips/tu_dian2.png': dot('amber'),
};
