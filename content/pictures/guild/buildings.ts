/*
 * Draws the houses of the guild as SVG text, each around its own origin on a plot of ground. Solid
 * parts are given by a place [a, b, h], which the helpers of the map turn into points on the
 * picture; icons, flags and domes are set in picture coordinates directly. Nothing sorts the parts
 * by depth, so within a house the order of the list decides what covers what. Parts are stacked by
 * hand: the height of one plus its base is the base of the next. Two lists at the end put the
 * houses in the order their users count in.
 */
import { bulbs, plot } from '../areas/buildings';
import { kiosk, moved } from '../map/city';
import { flowers, tree } from '../map/plants';
import { ball, block, drum, edge, outline, type Place, roundShadow, spot } from '../map/solid';
import type { Random } from '../random';
import { icon, radial, round, star } from '../svg';

/**
 * random goes to the flowers around a house; hall and arena have none and take no argument.
 */
type Building = (random: Random) => string;

const GRASS = '#9fdc7c';
const PETALS = ['#ff7ab0', '#ffd34f', '#ffffff'];

/**
 * x and y are the upper left corner on the wall. Inside this module the name hides the global
 * window of a browser.
 */
const window = (x: number, y: number, w = 12, h = 16) =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="3" fill="#fff3b0" stroke="#5a4a78" stroke-width="1.600"/><path d="M${x + w / 2} ${y}v${h}M${x} ${y + h / 2}h${w}" stroke="#5a4a78" stroke-width="0.900"/>`;
/**
 * Fits as many windows as the wall holds, one every 20, starting at 9. A wall of 64 gets two, one
 * of 68 three, and one under 28 none. At least 7 stay free at the far end.
 */
const windows = (wide: number, high: number, from = 8) =>
  Array.from({ length: Math.floor((wide - 8) / 20) }, (_, i) => window(9 + i * 20, from, 12, high)).join('');

/** A roof with two slopes over a block; the gable looks to the lower right. */
function gable([a, b, h]: Place, wide: number, deep: number, ridge: number, color: string): string {
  // The roof reaches 6 past the walls on every side, and m is the line below the ridge. h has to
  // be the top of the block beneath: the bank's walls start at 9 and are 42 high, so its roof gets
  // 51.
  const [a0, a1, b0, b1, m] = [a - 6, a + wide + 6, b - 6, b + deep + 6, b + deep / 2];
  // The wall under the ridge comes first, then the far slope, then the near one. The slopes end 3
  // below the top of the walls, so the eaves hide the joint.
  return [
    `<path d="${outline([a + wide, b, h], [a + wide, m, h + ridge], [a + wide, b + deep, h])}" fill="#fff0d6" ${edge('#fff0d6')}/>`,
    `<path d="${outline([a0, m, h + ridge], [a1, m, h + ridge], [a1, b0, h - 3], [a0, b0, h - 3])}" fill="${color}" ${edge(color)}/>`,
    `<path d="${outline([a0, m, h + ridge], [a1, m, h + ridge], [a1, b1, h - 3], [a0, b1, h - 3])}" fill="${color}" ${edge(color, 1.6)}/>`,
    ...[0.3, 0.6].map((part) => {
      // Finds a point on the near slope: part 0 is the ridge, part 1 the eaves at h - 3. At 0.3 it
      // lies 0.3 of the way out and 0.7 of the ridge up, less 0.9. A change to the slope above has
      // to be made here too.
      const at = (x: number) => spot([x, m + (b1 - m) * part, h + ridge * (1 - part) - 3 * part]).map(round);
      return `<path d="M${at(a0).join(' ')}L${at(a1).join(' ')}" stroke="#fff" stroke-width="1.600" opacity="0.45"/>`;
    }),
  ].join('');
}

/**
 * x and y are the foot of the pole, which is 34 high; the cloth flies to the right.
 */
const flag = (x: number, y: number, color: string) =>
  `<path d="M${x} ${y}v-34" stroke="#5a4a78" stroke-width="3" stroke-linecap="round"/><path d="M${x + 1} ${y - 33}q11 -6 24 1q-5 7 0 15q-12 -6 -24 0z" fill="${color}" stroke="#5a3a6e" stroke-width="1.400"/>`;

/** Half a house behind scaffolding, and the crane that goes on with it. */
const site: Building = (random) =>
  [
    plot('#e8c98e'),
    block([-38, -36, 2], [64, 60, 40], '#ffb56a', { left: windows(64, 18, 10), right: windows(60, 18, 10) }),
    block([-38, -36, 42], [40, 36, 22], '#ffd08f', { left: windows(40, 12, 5) }),
    `<path d="M-86 -10V-74M-52 8V-58M-18 25V-40M-86 -44L-18 -10M-86 -72L-18 -38" stroke="#a8643a" stroke-width="3.400" stroke-linecap="round"/>`,
    icon('building-construction', 44, -86, 96),
    block([18, 34, 2], [22, 16, 9], '#d98f58'),
    icon('construction', -44, 42, 34),
    flowers(54, 30, 18, 6, PETALS, random),
  ].join('');

/** A record shop under a disc of its own. */
const recordShop: Building = (random) =>
  [
    plot(GRASS),
    block([-40, -38, 2], [80, 68, 44], '#ff7fa8', {
      left: `<rect x="8" y="10" width="42" height="26" rx="4" fill="#fff3b0" stroke="#fff" stroke-width="2"/><rect x="56" y="12" width="16" height="32" rx="3" fill="#7a3f90"/>`,
      right: windows(68, 20, 12),
    }),
    block([-45, -43, 46], [90, 78, 8], '#8f6fe8', { left: bulbs(90, 4) }),
    `<g transform="translate(0 -104)"><circle r="47" fill="#fff"/><circle r="43" fill="#2b2140"/><circle r="34" fill="none" stroke="#6a5c90" stroke-width="2"/><circle r="26" fill="none" stroke="#6a5c90" stroke-width="2"/><circle r="17" fill="#ffc93c"/><circle r="4" fill="#fff"/><path d="M-30 -22A37 37 0 0 1 -8 -36L-4 -18A19 19 0 0 0 -16 -11Z" fill="#fff" opacity="0.35"/></g>`,
    icon('fire', 46, -78, 40),
    flowers(50, 30, 22, 8, PETALS, random),
  ].join('');

/** A bank with columns and a coin above. */
const bank: Building = (random) => {
  // Drawn in the coordinates of the left wall, which is 80 wide and 42 high. The last column with
  // its cap ends at 72 and its foot at 41, so all four stay on the wall.
  const columns = [10, 27, 44, 61].map(
    (x) =>
      `<rect x="${x}" y="3" width="9" height="38" fill="#fffaf0" stroke="#b0885a" stroke-width="1.200"/><rect x="${x - 2}" y="0" width="13" height="5" fill="#ffe9c0"/>`,
  );
  // The heights build on each other: the base from 2 to 9, the walls from 9 to 51, then the roof.
  // Raising one part means moving all above it.
  return [
    plot(GRASS),
    block([-46, -42, 2], [92, 80, 7], '#f3e2bf'),
    block([-40, -36, 9], [80, 68, 42], '#f0b45a', { left: columns.join(''), right: windows(68, 20, 10) }),
    gable([-40, -36, 51], 80, 68, 26, '#4fb09a'),
    icon('coin', 0, -112, 60),
    icon('money-bag', -62, 22, 44),
    flowers(50, 32, 22, 8, PETALS, random),
  ].join('');
};

/** Where the guild meets: the largest house, with flags and a red carpet. */
const hall: Building = () =>
  [
    plot(GRASS, 136),
    block([-52, -50, 2], [104, 92, 8], '#f3e2bf'),
    `<path d="${outline([-10, 42, 10], [10, 42, 10], [10, 64, 3], [-10, 64, 3])}" fill="#f0506a" ${edge('#f0506a')}/>`,
    block([-46, -44, 10], [92, 80, 46], '#8f74e8', {
      left: `${window(8, 10, 15, 24)}${window(69, 10, 15, 24)}<path d="M34 46V24a12 13 0 0 1 24 0v22z" fill="#ffd36a" stroke="#fff" stroke-width="2.400"/><path d="M46 12V46" stroke="#a8643a" stroke-width="1.600"/>`,
      right: windows(80, 24, 10),
    }),
    gable([-46, -44, 56], 92, 80, 32, '#f2547a'),
    block([-14, -18, 74], [28, 28, 26], '#a98cf4', { left: window(8, 5), right: window(8, 5) }),
    `<path d="M-34 -101L0 -146L34 -101L0 -84Z" fill="#ffc93c" ${edge('#ffc93c', 1.6)}/><path d="M0 -146L34 -101L0 -84Z" fill="#f5a52e"/>`,
    `<path d="${star(0, -152, 13)}" fill="#fff3b0" stroke="#b06a0c" stroke-width="2" stroke-linejoin="round"/>`,
    flag(-82, -60, '#ffc93c'),
    flag(74, -58, '#5fd0ff'),
  ].join('');

/**
 * Reuses the kiosk of the city map, enlarged 1.62 times and set 8 lower, so a change to that kiosk
 * shows here too.
 */
const shop: Building = (random) =>
  [
    plot(GRASS),
    moved(0, 8, kiosk('#ff8a5a', 'shopping-bags'), 1.62),
    icon('wrapped-gift', -58, 30, 36),
    flowers(56, 26, 20, 8, PETALS, random),
  ].join('');

/** A round tower of books with a dome to look at the stars. */
const academy: Building = (random) => {
  const glow = radial('#c8f4ff/0.9', '#c8f4ff/0');
  // The low wing comes before the tower, which covers part of it. The tower runs from 2 to 64,
  // where its ring begins, and the dome, the shine and the telescope follow upwards.
  return [
    plot(GRASS),
    roundShadow([0, 0, 0], 38, 0.26),
    block([-44, -14, 2], [40, 48, 30], '#5fa8e8', { left: windows(40, 16), right: windows(48, 16) }),
    drum([4, -4, 2], 30, 62, '#e6f4ff'),
    `<path d="M-8 20v-24a12 13 0 0 1 24 0v26z" transform="translate(4 0)" fill="#5b3fa8"/>`,
    ...[-24, 32].map((x) => `<g transform="translate(${x} -40)">${window(0, 0, 11, 18)}</g>`),
    drum([4, -4, 64], 33, 7, '#4b97ff'),
    `<path d="M-34 -76A42 40 0 0 1 50 -76A42 17 0 0 1 -34 -76Z" fill="#6f8cf4" ${edge('#4b6fe0', 1.6)}/><path d="M-22 -86A32 28 0 0 1 2 -108" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round" opacity="0.6"/>`,
    `${glow.def}<circle cx="30" cy="-112" r="34" fill="${glow.fill}"/>`,
    icon('telescope', 26, -112, 52),
    icon('books', -52, 28, 42),
    moved(62, 26, tree(0, 0, 'round', '#5cb85a', 0.42)),
    flowers(20, 46, 18, 6, PETALS, random),
  ].join('');
};

/** A ring of arches where guilds meet. */
const arena: Building = () => {
  // Nine arches along the front half of the ring. The back half would be hidden behind the drum
  // and is not drawn.
  const arches = Array.from({ length: 9 }, (_, i) => {
    // Runs from 0.1 to 0.9 of a half turn, so no arch sits right on the left or right rim.
    const angle = Math.PI * (0.1 + i * 0.1);
    // Downwards is positive in SVG, so the sine puts the arches on the near side: the first at
    // about -61, 10 and the fifth in the middle at 0, 32.
    const [x, y] = [-Math.cos(angle) * 64, Math.sin(angle) * 32];
    return `<path d="M${round(x - 5)} ${round(y - 6)}v-15a5 5 0 0 1 10 0v15z" fill="#7a2450"/>`;
  });
  // The arches lie between the wall and the golden ring, which starts at 38, the wall's base of 2
  // plus its height of 36.
  return [
    plot('#e8c98e'),
    roundShadow([0, 0, 0], 46, 0.26),
    drum([0, 0, 2], 46, 36, '#ff9a7a'),
    ...arches,
    drum([0, 0, 38], 49, 8, '#ffd36a'),
    '<ellipse cy="-47" rx="56" ry="26" fill="#a83a50"/><ellipse cy="-44" rx="44" ry="19" fill="#f4b078"/>',
    flag(-58, -50, '#4b97ff'),
    flag(46, -50, '#ff5a6a'),
    icon('guitar', -14, -76, 70),
    icon('fire', 30, -66, 40),
    ball(...spot([44, 44, 8]), 5, '#ffc93c'),
    ball(...spot([-50, 44, 8]), 5, '#ffc93c'),
  ].join('');
};

/** By their place in the window of the guild. */
export const houses: readonly Building[] = [site, recordShop, bank, hall, shop, academy, arena];

/** By the id of the building that is upgraded: main house, dormitory, academy, shop, record centre. */
const dormitory: Building = (random) =>
  [
    plot(GRASS),
    block([-44, -38, 2], [88, 70, 62], '#ffd08f', {
      left: `${windows(88, 14, 8)}${windows(88, 14, 34)}`,
      right: `${windows(70, 14, 8)}${windows(70, 14, 34)}`,
    }),
    gable([-44, -38, 64], 88, 70, 26, '#f2785c'),
    icon('bed', -60, 26, 44),
    moved(60, 28, tree(0, 0, 'round', '#5cb85a', 0.45)),
    flowers(20, 48, 20, 8, PETALS, random),
  ].join('');

/**
 * The order carries the meaning, so a new house must not be slipped in between. Hall, academy,
 * shop and record shop are the same functions as in houses, and a change to one shows in both
 * lists.
 */
export const developed: readonly Building[] = [hall, dormitory, academy, shop, recordShop];
