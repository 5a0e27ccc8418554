/*
 * Builds trees and flowers as SVG strings for other pictures to place. `tree` looks up a kind,
 * which draws itself around its foot at the origin, and then moves and scales the whole. Shade,
 * trunk and leaves are joined in that order, as later shapes cover earlier ones. Trees come out
 * the same for the same arguments, while flowers depend on the `Random` they are given.
 */
import type { Random } from '../random';
import { round } from '../svg';
import { edge, tone } from './solid';

export type TreeKind = 'round' | 'tall' | 'pine' | 'palm' | 'bush';

const puff = (x: number, y: number, r: number, color: string): string =>
  `<circle cx="${round(x)}" cy="${round(y)}" r="${round(r)}" fill="${color}"/>`;

/** A crown of soft balls: dark below, light where the sun falls, a few leaves in the light. */
function crown(balls: readonly (readonly [number, number, number])[], color: string): string {
  // One layer paints all balls before the next layer starts. Ball by ball, the dark rim of one
  // would cut through its neighbour.
  const all = (dx: number, dy: number, grow: number, paint: string) =>
    balls.map(([x, y, r]) => puff(x + dx, y + dy, r * grow, paint)).join('');
  const leaves = balls.flatMap(([x, y, r], i) =>
    [0, 1, 2, 3].map((n) => {
      // Fixed steps in radians scatter the leaves without chance: leaf 2 of ball 1 points to 2.1 +
      // 3.4 = 5.5.
      const turn = i * 2.1 + n * 1.7;
      return `M${round(x + Math.cos(turn) * r * 0.6)} ${round(y + Math.sin(turn) * r * 0.6)}q1.6 -2.4 3.6 -1.2`;
    }),
  );
  // For a ball of radius 13 the layers shrink from a rim of 14.04 to a light of 7.15, moving up
  // and left.
  return (
    all(0, 0.6, 1.08, tone(color, -0.5)) +
    all(0, 0, 1, tone(color, -0.18)) +
    all(-1.6, -2.8, 0.85, color) +
    all(-3.6, -6, 0.55, tone(color, 0.16)) +
    `<path d="${leaves.join('')}" fill="none" stroke="${tone(color, 0.42)}" stroke-width="1.3" stroke-linecap="round" opacity="0.8"/>`
  );
}

const trunk = (high: number, wide: number): string =>
  `<path d="M${-wide} 1Q${-wide * 0.5} ${-high * 0.4} ${-wide * 0.55} ${-high}H${wide * 0.55}Q${wide * 0.5} ${-high * 0.4} ${wide} 1Q0 ${wide * 0.8} ${-wide} 1Z" fill="#9a6a42" ${edge('#9a6a42')}/><path d="M${wide * 0.2} 0L${wide * 0.25} ${-high}" stroke="#6d4630" stroke-width="${round(wide * 0.6)}" opacity="0.5"/>`;

const fallen = (wide: number): string =>
  `<ellipse cx="5" cy="2" rx="${wide}" ry="${wide * 0.4}" fill="#2c1a52" opacity="0.12"/><ellipse cx="4" cy="2" rx="${wide * 0.72}" ry="${wide * 0.28}" fill="#2c1a52" opacity="0.14"/>`;

const kinds: Record<TreeKind, (color: string) => string> = {
  round: (color) =>
    fallen(27) +
    trunk(26, 4.5) +
    crown(
      [
        [-15, -32, 13],
        [14, -31, 13],
        [0, -27, 12],
        [-9, -47, 14],
        [10, -48, 13],
        [0, -60, 11],
      ],
      color,
    ),
  tall: (color) =>
    fallen(20) +
    trunk(24, 3.6) +
    crown(
      [
        [-8, -30, 10],
        [8, -30, 10],
        [-6, -46, 11],
        [7, -47, 10],
        [0, -62, 10],
        [0, -74, 7],
      ],
      color,
    ),
  // Four tiers from the bottom up, each over the one below: the first at -10 with half width 22,
  // the last at -55 with 8.2.
  pine: (color) =>
    `${fallen(22)}${trunk(14, 3.6)}${[0, 1, 2, 3]
      .map((i) => {
        const [y, w] = [-10 - i * 15, 22 - i * 4.6];
        return `<path d="M${-w} ${y}Q${-w * 0.5} ${y + 6} 0 ${y + 5}Q${w * 0.5} ${y + 6} ${w} ${y}Q${w * 0.35} ${y - 12} 0 ${y - 25}Q${-w * 0.35} ${y - 12} ${-w} ${y}Z" fill="${tone(color, i * 0.06 - 0.1)}" ${edge(color)}/><path d="M${-w * 0.75} ${y - 1}Q${-w * 0.35} ${y - 12} -1 ${y - 21}L-${w * 0.2} ${y}Z" fill="${tone(color, 0.25)}" opacity="0.8"/>`;
      })
      .join('')}`,
  // One frond is turned around the top of the stem at 8, -60. Its tint steps through -0.12, 0.18,
  // 0.08 and -0.02, so neighbours differ.
  palm: (color) =>
    `${fallen(22)}<path d="M-4 1C-6 -24 0 -44 6 -60L10 -59C6 -42 2 -22 4 1Q0 3 -4 1Z" fill="#c49a6a" ${edge('#c49a6a')}/><path d="M-3.600 -10h7M-3.600 -20h7M-2 -30h7M0 -40h7M3 -50h6" stroke="#8a6238" stroke-width="1.200"/>${[
      -168, -140, -100, -60, -28, 2, 24, 158,
    ]
      .map(
        (turn, i) =>
          `<path d="M0 0C12 -9 27 -8 36 5C26 1 12 2 0 3Z" transform="translate(8 -60) rotate(${turn})" fill="${tone(color, ((i * 3) % 4) * 0.1 - 0.12)}" ${edge(color, 0.9)}/>`,
      )
      .join(
        '',
      )}<circle cx="5" cy="-57" r="3.400" fill="#a86a38"/><circle cx="11" cy="-56" r="3.200" fill="#8a5228"/>`,
  bush: (color) =>
    fallen(17) +
    crown(
      [
        [-10, -7, 8],
        [9, -7, 8],
        [0, -11, 10],
      ],
      color,
    ),
};

export const tree = (x: number, y: number, kind: TreeKind, color: string, scale = 1): string =>
  `<g transform="translate(${round(x)} ${round(y)}) scale(${round(scale)})">${kinds[kind](color)}</g>`;

/** Small flowers around a place. */
export function flowers(
  x: number,
  y: number,
  wide: number,
  count: number,
  colors: readonly string[],
  random: Random,
): string {
  // Places are drawn by chance first, then sorted by y so that nearer flowers cover farther ones.
  // Colours are picked after the sort; another order of calls would change the picture for the
  // same random numbers.
  return Array.from({ length: count }, () => {
    const turn = random.range(0, Math.PI * 2);
    // The root spreads flowers evenly over the area: 0.25 gives half of the way out. Without it
    // they would crowd in the middle.
    const far = Math.sqrt(random.next());
    return [x + Math.cos(turn) * far * wide, y + Math.sin(turn) * far * wide * 0.5] as const;
  })
    .sort(([, one], [, other]) => one - other)
    .map(([fx, fy]) => {
      const color = random.pick(colors);
      const [cx, cy] = [round(fx), round(fy)];
      return `<path d="M${cx} ${cy}v5" stroke="#4f9a4a" stroke-width="1.300"/><path d="M${cx} ${cy}m-3.200 0a2.200 2.200 0 1 1 3.200 -2.200a2.200 2.200 0 1 1 3.200 2.200a2.200 2.200 0 1 1 -3.200 2.200a2.200 2.200 0 1 1 -3.200 -2.200Z" fill="${color}" stroke="${tone(color, -0.35)}" stroke-width="0.600"/><circle cx="${cx}" cy="${cy}" r="1.200" fill="#ffe27a"/>`;
    })
    .join('');
}
