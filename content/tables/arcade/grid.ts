/*
 * Lays out the rewards of a game by points and difficulty, one row for each target, with the
 * points rising from 1000 to 2950.
 */
import { itemIds } from '../ids';
import { numbered, table } from '../table';

const { coin, diamond, pen, recordTicket, crystal } = itemIds;

/** Points, and what they bring in an easy game, a normal one and a difficult one. */
const targets: readonly (readonly [number, number[], number[], number[]])[] = [
  [1000, [coin, 1000], [coin, 1500], [coin, 2000]],
  [1500, [coin, 1500, pen, 2], [coin, 2000, pen, 3], [coin, 3000, pen, 4]],
  [1900, [coin, 2000, pen, 4], [coin, 3000, pen, 5], [coin, 4000, pen, 6, recordTicket, 1]],
  [2300, [pen, 5, recordTicket, 2], [pen, 6, recordTicket, 3], [pen, 8, recordTicket, 4, crystal, 1]],
  [
    2700,
    [diamond, 10, pen, 6, recordTicket, 3],
    [diamond, 15, pen, 8, recordTicket, 5, crystal, 1],
    [diamond, 20, pen, 10, recordTicket, 6, crystal, 2],
  ],
  [
    2950,
    [diamond, 20, recordTicket, 5, crystal, 1],
    [diamond, 30, recordTicket, 7, crystal, 2],
    [diamond, 50, recordTicket, 10, crystal, 4],
  ],
];

/**
 * The place in the tuple decides the difficulty: reward1 is easy, reward2 normal and reward3
 * difficult. At 2300 points, for instance, only reward3 holds a crystal, beside 8 pens and 4
 * record tickets.
 */
export const tb_jz_reward = table(
  numbered(
    targets.map(([grade_need, reward1, reward2, reward3]) => ({ grade_need, reward1, reward2, reward3 })),
  ),
  { reward1: 'pairs', reward2: 'pairs', reward3: 'pairs' },
);
