/*
 * Checks the scoring rules without opening a page. The functions read the tables at each call, so
 * two reward rows and a whole of 2400 points are put in the store first and taken out at the end.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { TemplateStore } from '../../../templates/TemplateStore';
import { drawGame, GOOD, GridScore, judge, MISS, PERFECT, rewardOf, targetOf } from './score';

const FRACTION = 2400;
beforeAll(() =>
  TemplateStore.setData({
    tb_game_config: [{ id: 1, jz_fraction: FRACTION }],
    tb_jz_reward: [1000, 1920].map((grade_need, i) => ({
      id: i + 1,
      grade_need,
      reward1: [1, i + 1],
      reward2: [2, i + 1],
      reward3: [3, i + 1],
    })),
  } as any),
);
afterAll(() => TemplateStore.setData({} as any));

function play(notes: number, ...results: number[]): GridScore {
  const score = new GridScore(notes);
  for (let i = 0; i < notes; i++) score.add(results[i % results.length]);
  return score;
}

test('a tap is judged by its distance from the moment', () => {
  expect([0, -250, 250, 251, -800, 801].map(judge)).toEqual([PERFECT, PERFECT, PERFECT, GOOD, GOOD, MISS]);
});

test('hits in a row are worth more, and no part of a point gets lost', () => {
  // In tenths, 10 for the first, 5 * 11, 5 * 12 and 35 * 13 make 580, or 58 shares.
  expect(play(46, PERFECT).points).toBe(Math.floor((58 / 46) * FRACTION));
  expect(play(46, GOOD).points).toBe(1920);
  expect([play(46, MISS).points, play(46, MISS).best]).toEqual([960, 0]);
  // Worth 10, 4, 10 and 11 tenths: the first hit after a miss does not raise combo yet.
  const broken = play(4, PERFECT, MISS, PERFECT, PERFECT);
  expect([broken.combo, broken.points]).toEqual([1, Math.floor((3.5 * FRACTION) / 4)]);
  // The good hit keeps the run going: 10 + 11 + 8 + 11 = 40 tenths.
  expect(play(4, PERFECT, PERFECT, GOOD, PERFECT).points).toBe((4 * FRACTION) / 4);
});

test('a target counts from its very points on, and brings what its difficulty has', () => {
  expect([999, 1000, 1920].map(targetOf)).toEqual([0, 1, 2]);
  expect([rewardOf(1, 2), rewardOf(-1, 0), rewardOf(2, 0)]).toEqual([[3, 2], [], []]);
});

test('a quick game never misses', () => {
  expect(drawGame(107, () => 0).points).toBe(1920);
  // 0.99 also sets last to 2, so the first note already counts as following a hit, and 46 notes
  // give a run of 46.
  const best = drawGame(107, () => 0.99);
  expect([best.best, best.points > FRACTION]).toEqual([46, true]);
});
