/*
 * Composes a stage scene for a given height: curtains, a star lined with bulbs, light beams, a
 * floor with steps and two rows of crowd. Heights hang on `h` or on the ground line derived from
 * it, while horizontal positions are fixed. Layers are listed from back to front.
 */
import { beams, crowd, glow, sparkles } from './backdrops';
import { each, type Place, rect, shape, WIDTH } from './placeParts';
import { truss } from './stage';
import { round, star } from './svg';

/** Bulbs along a star that hangs over the stage. */
function shiningStar(x: number, y: number, size: number): string {
  // Even corners are tips and odd ones notches at half the size, as in `star` with 0.5, so the
  // bulbs sit on the drawn outline. Corner 10 falls on corner 0 and closes the round.
  const corner = (i: number) => {
    const [angle, r] = [-Math.PI / 2 + (Math.PI * i) / 5, i % 2 ? size * 0.5 : size];
    return [x + r * Math.cos(angle), y + r * Math.sin(angle)] as const;
  };
  const bulbs = each(30, (i) => {
    // Three bulbs for each of ten edges: bulb 4 lies a third of the way from corner 1 to corner 2.
    const [from, to, part] = [corner(Math.floor(i / 3)), corner(Math.floor(i / 3) + 1), (i % 3) / 3];
    const [cx, cy] = [0, 1].map((axis) => round(from[axis] + (to[axis] - from[axis]) * part));
    return `<circle cx="${cx}" cy="${cy}" r="9" fill="#fff" stroke="#ffb52e" stroke-width="3"/>`;
  });
  return `<path d="${star(x, y, size, 0.5)}" fill="#ff4f9a" fill-opacity=".55" stroke="#ffd23f" stroke-width="20" stroke-linejoin="round"/><path d="${star(x, y, size * 0.66, 0.5)}" fill="#fff" opacity=".25"/>${bulbs}`;
}

/** Where the whole country looks for its stars: curtains, a shining star, and steps that lead down to the jury. */
export const talentShow: Place = (h, random) => {
  // Folds are 84 wide at steps of 82, so no gap shows, and they hang 20 below this line, where the
  // floor covers them.
  const ground = h * 0.56;
  const curtain = each(9, (i) =>
    rect(i * 82 - 10, 0, 84, ground + 20, i % 2 ? ['#6a1fa8', '#3a0f78'] : ['#8a35d0', '#4a1590'], 0),
  );
  return [
    rect(0, 0, WIDTH, h, ['#2a0c5c', '#4a1590', '#8a35d0']),
    curtain,
    glow(360, h * 0.3, 460, '#ff7ac8', 0.75),
    shiningStar(360, h * 0.27, 250),
    truss(-10, 150, 730, 150, 30),
    [60, 220, 500, 660]
      .map((x, i) => beams(x, 176, ground * 1.05, [['#ffe27a', '#8fe0ff'][i % 2], '#ffffff'], 3, 0.7))
      .join(''),
    shape(`M-20 ${ground}H740V${h}H-20Z`, ['#c86af4', '#7a35d0', '#3a1488']),
    `<ellipse cx="360" cy="${round(ground + 60)}" rx="420" ry="90" fill="#fff" opacity=".18"/>`,
    each(4, (i) => {
      // Each step lies 74 lower, reaches 20 further out on both sides and is fainter, from 0.75
      // down to 0.33.
      const y = ground + 120 + i * 74;
      return `<path d="M${-40 - i * 20} ${round(y)}Q360 ${round(y + 56)} ${760 + i * 20} ${round(y)}V${round(y + 20)}Q360 ${round(y + 76)} ${-40 - i * 20} ${round(y + 20)}Z" fill="#fff6c8" opacity="${round(0.75 - i * 0.14)}"/>`;
    }),
    sparkles(random, 46, WIDTH, ground, 11),
    crowd(random, WIDTH, h - 190, 50, '#3a1488'),
    crowd(random, WIDTH, h - 110, 66, '#1c0850'),
  ].join('');
};
