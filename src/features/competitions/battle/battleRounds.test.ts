/*
 * Checks how a record of a fight becomes the rounds that are seen and the times at which their
 * moments happen. Small builders fill in a whole record, so that a test names just what matters to
 * it. Unless told otherwise, a fighter wins and loses 10.
 */
import { expect, test } from 'vitest';
import type { BattleFighter, BattleRecord, BattleSide } from '../../guild/battle/battleRecord';
import { momentsOf, roundsOf } from './battleRounds';

type Member = Partial<BattleFighter>;
/**
 * With `hp` 0 and `sub_hp` 10 he had 10 before the round, so the loss of 10 counts in full.
 */
const fighter = (more: Member): BattleFighter => ({
  id: 4,
  name: '',
  stars: 1,
  hp: 0,
  sub_hp: 10,
  win: 1,
  ...more,
});
const side = (hp: number, count: number, more: Partial<BattleSide> = {}): BattleSide => ({
  hp,
  max_hp: hp,
  star_list: Array.from({ length: count }, () => fighter({})),
  ...more,
});

const fight = (
  my_info: BattleSide,
  target_info: BattleSide,
  ...rounds: [Member, Member][]
): BattleRecord => ({
  result: 1,
  award: [],
  fightData: {
    total_round: rounds.length,
    my_info,
    target_info,
    fight: rounds.map(([mine, rival]) => ({ self_member: fighter(mine), rival_member: fighter(rival) })),
  },
});
const LOST = { win: 0 };

test('whoever loses makes room for the next, and the fight ends with the force of a side', () => {
  // The rival's force goes from 20 to 10 to 0, so the third round is in the record but is not
  // seen.
  const rounds = roundsOf(fight(side(40, 2), side(20, 2), [{}, LOST], [{}, LOST], [{}, {}]));
  expect(rounds.map(({ called, leaves, after: { force } }) => [called, leaves, force])).toEqual([
    [
      [1, 1],
      [false, true],
      [30, 10],
    ],
    [
      [1, 2],
      [false, true],
      [20, 0],
    ],
  ]);
});

test('a shield takes what its venue is hit by, and only that', () => {
  // Two hits of 10 take the shield from 15 to 5 and then to 0. The 5 left over from the second hit
  // do not reach the force, which falls to 40 when a fighter is hit.
  const venue = side(50, 2, { shield: 15, max_shield: 20 });
  const rounds = roundsOf(fight(side(90, 1), venue, [{}, { id: 0 }], [{}, { id: 0, ...LOST }], [{}, {}]));
  expect(rounds.map(({ after }) => [after.shield, after.force[1]])).toEqual([
    [5, 50],
    [0, 50],
    [0, 40],
  ]);
});

test('after three victories in a row a guild sends somebody else', () => {
  const record = fight(side(90, 2), side(90, 2), [{ win_count: 3 }, LOST], [{ win_count: 1 }, {}]);
  expect(roundsOf(record, 3).map(({ called }) => called)).toEqual([
    [1, 1],
    [2, 2],
  ]);
  // Without a limit the same fighter stays on after three victories.
  expect(roundsOf(record).map(({ called }) => called[0])).toEqual([1, 1]);
});

test('a record that ends too early ends the fight, and does not hold it', () => {
  // The only fighter of the first side loses, so nobody can come on for the second round.
  const noQueue = fight(side(90, 1), side(90, 2), [LOST, {}], [{}, {}]);
  expect(roundsOf(noQueue)).toHaveLength(1);
  const noRounds = fight(side(90, 1), side(90, 2));
  expect(momentsOf(roundsOf(noRounds))).toEqual([{ ms: 0 }]);
  // An entry that is null stops the rounds there instead of throwing.
  (noQueue.fightData.fight as unknown[])[0] = null;
  expect(roundsOf(noQueue)).toEqual([]);
});

test('a genre that beats the other takes its time', () => {
  const times = (kezhi_type: number) =>
    momentsOf(roundsOf(fight(side(90, 1), side(90, 1), [{ kezhi_type }, {}]))).map(({ ms }) => ms);
  // The last number is the end of the fight, 800 ms after `hurt`: 1850 + 800 = 2650.
  expect(times(0)).toEqual([0, 1000, 1300, 1350, 1850, 2150, 2650]);
  // The strike waits 1800 ms after `face` instead of 50, which moves all that follows by 1750.
  expect(times(2)).toEqual([0, 1000, 1300, 3100, 3600, 3900, 4400]);
});
