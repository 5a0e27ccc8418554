/*
 * Draws one scene, the award hall, as SVG text for a width of 720 and whatever height it is given.
 * Upright positions are mostly shares of that height, so wall, stage and curtains stretch
 * together. The parts are listed from back to front: wall and lamps, light, stage and steps,
 * curtains, and at last the crowd. Sparkles and both rows of the crowd are handed the same random.
 */
import { beams, crowd, glow, sparkles } from './backdrops';
import { each, type Place, rect, shape, WIDTH } from './placeParts';
import { icon, round, star } from './svg';

/** Folds of velvet that hang at the left edge; the right side is their mirror image. */
const curtain = (h: number): string => {
  // The folds start 30 apart and are 34 wide at the top, so each covers the border of the one
  // before it and no gap opens there.
  const folds = each(5, (i) => {
    const [x, w] = [-30 + i * 30, 34];
    // The right edge swings inwards at 0.6 of the height, further for each fold: that of the last
    // goes from 124 at the top to 46 there and back to 118 at the bottom.
    return shape(
      `M${x} 0H${x + w}C${x + w - 4} ${round(h * 0.34)} ${x + w - i * 7} ${round(h * 0.52)} ${x + w - 18 - i * 15} ${round(h * 0.6)}C${x + w - i * 7} ${round(h * 0.7)} ${x + w} ${round(h * 0.84)} ${x + w - 6} ${h}H${x - 8}Z`,
      i % 2 ? ['#d8325c', '#8c1644', '#5c0c34'] : ['#f0527a', '#b02250', '#74103e'],
    );
  });
  // The cord lies around 0.6 of the height, where the folds are drawn in. Move the two together.
  const tie = `<path d="M-10 ${round(h * 0.585)}Q40 ${round(h * 0.62)} 74 ${round(h * 0.588)}L72 ${round(h * 0.612)}Q40 ${round(h * 0.648)} -10 ${round(h * 0.615)}Z" fill="#ffd45a" stroke="#a8641c" stroke-width="3"/>`;
  return folds + tie;
};

/** The hall where the awards are given: gold, velvet and light around a stage. */
export const gala: Place = (h, random) => {
  // Wall, stage, steps, carpet and the lower limit of the sparkles all hang on this line.
  const ground = h * 0.74;
  // Thirteen lamps make twelve gaps, so both ends of the half circle get one.
  const arch = each(13, (i) => {
    const angle = Math.PI * (i / 12);
    // The centre and the radii 268 and 190 repeat the arc of the wall below, which keeps the lamps
    // on its golden rim: the first stands at x = 92, the seventh at the top at 360, the last at
    // 628.
    const [x, y] = [360 - 268 * Math.cos(angle), h * 0.3 - 190 * Math.sin(angle)];
    return `${glow(x, y, 30, '#fff3b0', 0.9)}<circle cx="${round(x)}" cy="${round(y)}" r="8" fill="#fffbe0"/>`;
  });
  // Used twice. The mirrored copy turns x into 720 - x, so the end of the cord at 74 lands at 646.
  const side = curtain(h);
  return [
    rect(0, 0, WIDTH, h, ['#1c0838', '#43125c', '#7a1c62', '#54124e']),
    // The wall behind the stage, with the sign of the evening.
    `<path d="M92 ${round(ground)}V${round(h * 0.3)}A268 190 0 0 1 628 ${round(h * 0.3)}V${round(ground)}Z" fill="#35104c" stroke="#ffc845" stroke-width="16"/>`,
    shape(`M104 ${round(ground)}V${round(h * 0.3)}A256 180 0 0 1 616 ${round(h * 0.3)}V${round(ground)}Z`, [
      '#5a1c7c',
      '#3c1464',
      '#8a2a78',
    ]),
    arch,
    glow(360, h * 0.32, 250, '#ffb0e0', 0.5),
    `<path d="${star(360, h * 0.3, 150, 0.52)}" fill="#ffe27a" opacity=".16"/>`,
    icon('trophy', 360, h * 0.31, 170, 'opacity=".5"'),
    ...[70, 250, 470, 650].map((x, i) =>
      beams(x, -30, h * 0.78, [['#ffe27a', '#ff9ae0', '#9ae0ff'][i % 3], '#ffffff'], 2, 0.7),
    ),
    // The stage and the steps that lead up to it.
    shape(`M60 ${round(ground)}H660L760 ${h}H-40Z`, ['#ffb86a', '#c25a5a', '#5c1a4c']),
    each(4, (i) => {
      // Each step is 34 lower and 76 wider than the last, from 340 to 568. Its height of 36
      // overlaps the next by 2, which hides the seam.
      const [y, half] = [ground + 20 + i * 34, 170 + i * 38];
      return rect(360 - half, y, 2 * half, 36, ['#fff0c8', '#e09a50'], 8);
    }),
    shape(`M292 ${round(ground + 8)}H428L540 ${h}H180Z`, ['#ff5a7c', '#a8184c']),
    sparkles(random, 46, WIDTH, ground, 10),
    side,
    `<g transform="translate(${WIDTH} 0) scale(-1 1)">${side}</g>`,
    shape(
      `M0 0H720V${round(h * 0.05)}Q660 ${round(h * 0.1)} 600 ${round(h * 0.055)}Q540 ${round(h * 0.1)} 480 ${round(h * 0.055)}Q420 ${round(h * 0.1)} 360 ${round(h * 0.055)}Q300 ${round(h * 0.1)} 240 ${round(h * 0.055)}Q180 ${round(h * 0.1)} 120 ${round(h * 0.055)}Q60 ${round(h * 0.1)} 0 ${round(h * 0.05)}Z`,
      ['#c2264e', '#f0527a', '#8c1644'],
      'stroke="#ffd45a" stroke-width="6"',
    ),
    crowd(random, WIDTH, h - 120, 52, '#3a1450'),
    crowd(random, WIDTH, h - 50, 66, '#1c0930'),
  ].join('');
};
