import { itemIds } from '../ids';
import { numbered, table } from '../table';

/** The better a record sells, the better the ones must be that go into its mix: qualities and stars, place by place. */
const needs = [
  { rank: 3, limit_quality: [1, 1, 1], limit_stars: [1, 1, 1] },
  { rank: 4, limit_quality: [2, 1, 1], limit_stars: [1, 1, 2] },
  { rank: 5, limit_quality: [2, 2, 1, 1], limit_stars: [1, 2, 2, 3] },
  { rank: 6, limit_quality: [3, 2, 2, 1], limit_stars: [1, 2, 3, 3] },
] as const;
const golden = [
  { rank: 3, limit_quality: [2, 1, 1], limit_stars: [1, 1, 2] },
  { rank: 4, limit_quality: [2, 2, 1, 1], limit_stars: [1, 1, 2, 2] },
  { rank: 5, limit_quality: [3, 2, 2, 1], limit_stars: [1, 2, 2, 3] },
  { rank: 6, limit_quality: [3, 3, 2, 2], limit_stars: [1, 2, 3, 4] },
] as const;

export const tb_changpian_compound = table(
  numbered([needs, golden].flatMap((list, i) => list.map((need) => ({ type: i + 1, ...need })))),
);

/** What a cell of the mixing wheel brings. */
const Outcome = { SALES: 1, THING: 2, TWICE: 3, AGAIN: 4 };
const { mixedSales, mixedTwice, mixedAgain } = itemIds;

const sales = (coefficient: number, quality: number) =>
  [Outcome.SALES, coefficient, quality, mixedSales] as const;
const thing = (place: number, quality: number) => [Outcome.THING, place, quality, 0] as const;

/** Around the wheel, for records of the third grade; those of the next ones gain more. */
const wheel = [
  sales(10, 2),
  thing(2, 3),
  sales(30, 4),
  thing(3, 4),
  sales(15, 3),
  [Outcome.TWICE, 0, 6, mixedTwice] as const,
  sales(20, 3),
  thing(4, 3),
  sales(60, 5),
  thing(1, 4),
  [Outcome.AGAIN, 0, 5, mixedAgain] as const,
  thing(5, 4),
];
const rises = [1, 1.2, 1.4];

export const tb_gqhc_turntable = table(
  numbered(
    rises.flatMap((rise, pool) =>
      wheel.map(([type, coefficient, quality, show]) => ({
        number: pool + 1,
        type,
        coefficient: type === Outcome.SALES ? Math.round(coefficient * rise) : coefficient,
        quality,
        show,
      })),
    ),
  ),
  { show: 'tb_item' },
);
