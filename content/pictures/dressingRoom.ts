/*
 * Builds a room as one string of SVG, painted back to front from the wall to the sparkles. One
 * helper draws a piece of clothing around its own origin, and another hangs five of them in a row
 * beside the mirror. Heights follow from `h`, while the places across are fixed for a picture 720
 * wide.
 */
import { glow, sparkles } from './backdrops';
import { each, floor, type Place, plant, rect, shape } from './placeParts';
import { icon, round, shade } from './svg';

const clothes = ['#ff7fa8', '#8f7bff', '#5fc3f0', '#ffc04d', '#6fd6a4', '#ff9a6c', '#f7f0ff', '#d36be0'];

/** A dress or a coat on its hanger. */
const garment = (x: number, y: number, color: string, isLong: boolean) => {
  const hem = isLong ? 178 : 120;
  const width = isLong ? 46 : 34;
  // The creases end halfway to the corners of the hem: 23 from the middle on a long piece, 17 on a
  // short one.
  const fold = `M-10 44L${-width / 2} ${hem - 6}M10 44L${width / 2} ${hem - 6}`;
  return `<g transform="translate(${round(x)} ${round(y)})"><path d="M0 -12C8 -16 8 -4 0 0L-26 16H26L0 0" fill="none" stroke="#6a4a8a" stroke-width="4" stroke-linejoin="round"/><path d="M-26 14Q0 28 26 14L20 52L${width} ${hem}Q0 ${hem + 12} ${-width} ${hem}L-20 52Z" fill="${color}" stroke="${shade(color, -0.4)}" stroke-width="3" stroke-linejoin="round"/><path d="${fold}" stroke="${shade(color, -0.2)}" stroke-width="3"/></g>`;
};

/** A mirror with lamps around it, between rails full of clothes. */
export const dressingRoom: Place = (h, random) => {
  const ground = h * 0.62;
  // The right rails start with a short piece where the left ones start with a long one. Colours
  // come from the same `random` as the sparkles, so another number of garments can move those too.
  const rail = (x: number, y: number) => [
    rect(x - 16, y - 40, 214, 330, ['#6a3a8f/.5', '#b06ac0/.25'], 20),
    rect(x - 8, y - 16, 198, 10, ['#ffe9b0', '#d99a3c'], 5),
    each(5, (i) => garment(x + 16 + i * 37, y, random.pick(clothes), (i + (x > 300 ? 1 : 0)) % 2 === 0)),
  ];
  const top = h * 0.2;
  return [
    rect(0, 0, 720, h, ['#7a4fc8', '#b973d8', '#ffb0cf', '#ffd9c4']),
    each(9, (i) => rect(i * 84 - 12, 0, 34, ground, '#fff', 0, 'opacity=".07"')),
    ...rail(16, top + 40),
    ...rail(524, top + 40),
    ...rail(16, top + 390),
    ...rail(524, top + 390),
    glow(360, h * 0.4, 360, '#fff6d8', 0.8),
    shape(
      `M232 ${ground}V${top + 130}A128 128 0 0 1 488 ${top + 130}V${ground}Z`,
      ['#ffe9a8', '#f0a83c'],
      'stroke="#a85f08" stroke-width="4"',
    ),
    shape(`M250 ${ground}V${top + 132}A110 110 0 0 1 470 ${top + 132}V${ground}Z`, [
      '#f6f0ff',
      '#c9d6ff',
      '#ffe0f0',
    ]),
    shape(`M270 ${ground}L420 ${top + 60}L456 ${top + 100}L320 ${ground}Z`, ['#fff/.75', '#fff/.1']),
    each(6, (i) => {
      // Six lamps stand from top + 150 to ground - 40: with h = 1000 that is 350 to 580 in steps
      // of 46.
      const y = top + 150 + i * ((ground - top - 190) / 5);
      const bulb = (x: number) =>
        `${glow(x, y, 44, '#fff4c0', 0.95)}<circle cx="${x}" cy="${round(y)}" r="9" fill="#fff"/>`;
      // These are the middles of the golden strips, 232 to 250 and 470 to 488.
      return bulb(241) + bulb(479);
    }),
    floor(ground, h, ['#ffdcc8', '#e08fb0'], '#a0487c'),
    `<ellipse cx="360" cy="${round(ground + 70)}" rx="250" ry="52" fill="#d8487c"/><ellipse cx="360" cy="${round(ground + 62)}" rx="246" ry="50" fill="#ff7fa8"/><ellipse cx="360" cy="${round(ground + 62)}" rx="196" ry="38" fill="#ffb0cc"/>`,
    plant(58, ground + 90, 1),
    icon('high-heeled-shoe', 622, ground + 60, 84),
    icon('handbag', 680, ground + 110, 92),
    sparkles(random, 26, 720, ground, 12),
  ].join('');
};
