/*
 * Draws a night avenue in perspective: a carpet with inlaid stars, lined by lamps, runs to a lit
 * arch on the horizon. Depth, from 0 at the arch to 1 at the lower edge, is the shared measure
 * from which the height, width and size of things on the ground are worked out. Sky and houses are
 * painted first, then the ground, the arch and what stands nearer.
 */
import { beams, glow, skyline, sparkles } from './backdrops';
import { each, type Place, rect, shape, WIDTH } from './placeParts';
import { round, star } from './svg';

/** A lamp at the side of the avenue. */
const lamp = (x: number, y: number, size: number) =>
  `${glow(x, y - 150 * size, 90 * size, '#ffe6a0', 0.85)}<path d="M${round(x)} ${round(y)}V${round(y - 140 * size)}" stroke="#2a1258" stroke-width="${round(9 * size)}"/><circle cx="${round(x)}" cy="${round(y - 152 * size)}" r="${round(17 * size)}" fill="#fff6d0" stroke="#ffb83a" stroke-width="${round(5 * size)}"/>`;

/** A red way with stars in its ground that leads through the night to a lit arch. */
export const avenue: Place = (h, random) => {
  // The horizon: 544 for a height of 1600, which leaves 1056 for the ground.
  const top = h * 0.34;
  const bottom = h - top;
  /** The half width of the way at a depth from 0, under the arch, to 1. */
  const half = (depth: number) => 96 + 330 * depth;
  const at = (depth: number) => top + bottom * depth;
  const inlaid = each(9, (i) => {
    // The power above 1 widens the gaps towards the viewer: star 0 lies at depth 0.06, star 4 at
    // about 0.32 and star 8 at 0.92.
    const depth = 0.06 + (i / 8) ** 1.7 * 0.86;
    const size = 16 + 66 * depth;
    const x = 360 + (i % 2 ? 0.42 : -0.42) * half(depth);
    // Squeezing the height to 0.42 makes the star look as if it lies flat on the ground.
    return `<g transform="translate(${round(x)} ${round(at(depth))}) scale(1 .42)"><path d="${star(0, 0, size)}" fill="#ffd65a" stroke="#fff4c0" stroke-width="4"/></g>`;
  });
  // The beams helper points down, so its group is flipped about the horizon: y becomes 2 * top -
  // y, and the light rises. The houses end 10 below the top of the ground, which covers their
  // feet.
  return [
    rect(0, 0, WIDTH, h, ['#150a44', '#3c1a8c', '#a83cc0', '#ff7ab0']),
    sparkles(random, 80, WIDTH, top, 9),

    `<g transform="translate(0 ${round(2 * top)}) scale(1 -1)">${beams(120, top, top, ['#8fe0ff', '#ffffff'], 3, 0.7)}${beams(600, top, top, ['#ffb0e0', '#ffffff'], 3, 0.7)}</g>`,
    `<g opacity=".85">${skyline(random, 740, top + 30, h * 0.17, '#35157a', ['#ffe3a0', '#ffb7e0', '#9fe4ff'], 9)}</g>`,
    rect(0, top + 20, WIDTH, h, ['#6a2ca8', '#3a1680', '#1e0c54']),
    glow(360, top, 260, '#fff0b0', 0.9),
    shape(
      `M264 ${top + 24}V${top - 96}A96 96 0 0 1 456 ${top - 96}V${top + 24}H424V${top - 92}A64 64 0 0 0 296 ${top - 92}V${top + 24}Z`,
      ['#fff6c8', '#ffc83a', '#e0801c'],
      'stroke="#7a3a08" stroke-width="4"',
    ),
    `<path d="${star(360, top - 204, 42)}" fill="#fff0a0" stroke="#e0801c" stroke-width="6" stroke-linejoin="round"/>`,
    shape(`M${360 - half(0)} ${top + 20}H${360 + half(0)}L${360 + half(1)} ${h}H${360 - half(1)}Z`, [
      '#ff7a9c',
      '#d0285c',
      '#8a1448',
    ]),
    `<path d="M${360 - half(0)} ${round(top + 20)}L${360 - half(1)} ${h}M${360 + half(0)} ${round(top + 20)}L${360 + half(1)} ${h}" stroke="#ffd65a" stroke-width="12"/>`,
    inlaid,
    each(5, (i) => {
      const depth = 0.05 + (i / 4) ** 1.6 * 0.72;
      const size = 0.35 + 1.05 * depth;
      // Lamps keep outside the carpet. At depth 0.77 the distance is about 415, which puts the
      // left lamp at x -55, so of this nearest pair little but the glow reaches into the picture.
      const away = half(depth) + 34 + 40 * depth;
      return lamp(360 - away, at(depth), size) + lamp(360 + away, at(depth), size);
    }),
    sparkles(random, 30, WIDTH, h, 10),
  ].join('');
};
