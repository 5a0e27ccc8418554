import { itemIds } from '../ids';
import { numbered, table } from '../table';

const { diamond, coin, banknote, disk, pen, training, carCoin } = itemIds;

/** The prices of the golden and the red funds in `tb_recharge`, and in yuan. */
export const prices = [
  { recharge_id: 80, pay: 98 },
  { recharge_id: 81, pay: 198 },
] as const;

/**
 * The kinds of funds: the item that is whom it is for, something that he learns or drives with, and by issue the ids to
 * choose from in the golden and the red fund.
 */
const kinds: readonly {
  self: number;
  goods(id: number): readonly [item: number, count: number];
  issues: readonly (readonly [gold: readonly number[], red: readonly number[]])[];
}[] = [
  {
    self: itemIds.staff,
    goods: () => [pen, 10],
    issues: [
      [
        [14, 15, 16],
        [17, 18],
      ],
      [[13, 14], [19]],
    ],
  },
  {
    self: itemIds.artist,
    goods: (id) => [itemIds.artistContract + id, 4],
    issues: [
      [
        [15, 16, 17],
        [21, 20, 22],
      ],
      [
        [18, 19],
        [22, 20],
      ],
    ],
  },
  {
    self: itemIds.tutor,
    goods: (id) => [itemIds.tutorPart + id, 4],
    issues: [
      [
        [5, 6],
        [7, 8],
      ],
      [[6], [8, 7]],
    ],
  },
  {
    self: itemIds.car,
    goods: () => [carCoin, 60],
    issues: [
      [
        [3, 4],
        [5, 6],
      ],
      [[4], [6, 5]],
    ],
  },
];
export const ISSUES = 2;

/** What the 14 days bring after the first: so many times the goods of the kind, or something else. */
const plan = [
  [diamond, 60],
  1,
  [disk, 8],
  1,
  [banknote, 6000],
  1,
  [training + 4, 6],
  2,
  [coin, 5000],
  2,
  [diamond, 100],
  3,
  5,
] as const;

type Day = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 | 12 | 13 | 14;

const sumOf = (rewards: readonly (readonly number[])[], item: number): number =>
  rewards.reduce((sum, [found, count]) => sum + (found === item ? count : 0), 0);

export const tb_star_jijin = table(
  numbered(
    kinds.flatMap(({ self, goods, issues }, kind) =>
      issues.flatMap((grades, issue) =>
        grades.flatMap((ids, grade) =>
          ids.map((star_id, order) => {
            const [item, count] = goods(star_id);
            const times = grade + 1;
            const later = plan.map((step) =>
              typeof step === 'number' ? [item, step * count * times] : [step[0], step[1] * times],
            );
            const rewards = [[self + star_id, 1, item, 3 * count * times], ...later];
            return {
              time: issue + 1,
              type: kind + 1,
              star_type: grade + 1,
              order,
              star_id,
              ...prices[grade],
              show_reward1: [self + star_id, 1, item, sumOf(later, item), diamond, sumOf(later, diamond)],
              ...(Object.fromEntries(rewards.map((reward, i) => [`reward${i + 1}`, reward])) as Record<
                `reward${Day}`,
                number[]
              >),
            };
          }),
        ),
      ),
    ),
  ),
  {
    star_id: 'tb_artist',
    show_reward1: 'pairs',
    reward1: 'pairs',
    reward2: 'pairs',
    recharge_id: 'tb_recharge',
  },
);
