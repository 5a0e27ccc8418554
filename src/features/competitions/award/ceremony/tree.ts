import type { SingerFight, SingerPlayer } from '../contest';

/** How the companies of a stage stand in each column: how many, from where on, and how far apart. */
export interface TreeLayout {
  readonly rows: number;
  readonly top: number;
  readonly step: number;
  /** The light behind the player's own pair. */
  readonly light: number;
}

/** By stage; the semi-finals have cards of their own. */
export const layouts: readonly TreeLayout[] = [
  { rows: 8, top: 0, step: 96, light: 196 },
  { rows: 4, top: 45, step: 180, light: 280 },
  { rows: 2, top: 90, step: 450, light: 550 },
];

export const [CELL_WIDTH, CELL_HEIGHT, RIGHT_COLUMN] = [210, 84, 423];
const TWIG = 15;

/** A place in the tree, and the way from there to the middle, as corners. */
export interface Seat {
  readonly player: SingerPlayer;
  readonly x: number;
  readonly y: number;
  readonly isRight: boolean;
  readonly way: readonly (readonly [x: number, y: number])[];
}

/** Half of the fights stand in the left column, the others in the right one. */
export function seatsOf(fights: readonly SingerFight[], { rows, top, step }: TreeLayout): Seat[] {
  const middle = top + ((rows - 1) * step + CELL_HEIGHT) / 2;
  return [false, true].flatMap((isRight) =>
    Array.from({ length: rows }, (_, row) => row).flatMap((row): Seat[] => {
      const fight = fights[(isRight ? rows / 2 : 0) + Math.floor(row / 2)];
      if (!fight) return [];
      const isSecond = row % 2 === 1;
      const y = top + row * step;
      const inwards = isRight ? -TWIG : TWIG;
      const start = isRight ? RIGHT_COLUMN : CELL_WIDTH;
      const [from, to] = [y + CELL_HEIGHT / 2, y + CELL_HEIGHT / 2 + (isSecond ? -step : step) / 2];
      const way: [number, number][] = [
        [start, from],
        [start + inwards, from],
        [start + inwards, to],
        [start + 2 * inwards, to],
      ];
      if (rows > 2) way.push([start + 2 * inwards, middle], [start + 3 * inwards, middle]);
      return [
        {
          player: isSecond ? fight.player2 : fight.player1,
          x: isRight ? RIGHT_COLUMN : 0,
          y,
          isRight,
          way,
        },
      ];
    }),
  );
}

export type Line = readonly [x: number, y: number, width: number, height: number];
const THICK = 5;

/** The straight pieces of a way up to a part of its length, as rectangles. */
export function linesOf(way: Seat['way'], part = 1): Line[] {
  const lengths = way.slice(1).map(([x, y], i) => Math.abs(x - way[i][0]) + Math.abs(y - way[i][1]));
  let left = part * lengths.reduce((sum, length) => sum + length, 0);
  return lengths.flatMap((length, i): Line[] => {
    const drawn = Math.min(left, length);
    left -= drawn;
    if (drawn <= 0) return [];
    const [[x, y], [nextX, nextY]] = [way[i], way[i + 1]];
    const [dx, dy] = [Math.sign(nextX - x) * drawn, Math.sign(nextY - y) * drawn];
    return [
      [
        Math.min(x, x + dx) - THICK / 2,
        Math.min(y, y + dy) - THICK / 2,
        Math.abs(dx) + THICK,
        Math.abs(dy) + THICK,
      ],
    ];
  });
}
