/*
 * Plays the grid game through a test client. An end is answered for the difficulty in play and a
 * score within reach, and the first such end closes the game.
 */
import { expect, test } from 'vitest';
import { rewardOf } from '../../../src/features/arcade/grid/score';
import { enterGrown } from '../../game/testServer';
import { openPark } from './testPark';

const [NORMAL, DIFFICULT] = [2, 3];

test('a game on the grid pays once, as much as it can have brought', async () => {
  const player = await enterGrown('grid');
  const { data } = player.company;
  openPark(player.company, 2);
  const end = (type: number, score: number) => player.ask('game_jzds_end', type, score);
  expect([await end(0, 0), await end(NORMAL, 2000)]).toEqual([[], []]);
  // Types 0 and 4 lie outside 1 to 3 and use up no play, so three requests leave the counter at 1.
  for (const type of [0, 4, NORMAL]) await player.ask('game_jzds_start', type);
  expect(data.GetGameCenterCount(2)).toBe(1);
  expect([await end(DIFFICULT, 2000), await end(NORMAL, 4_000_000_000)]).toEqual([[], []]);
  // Past 1900 points.
  expect(await end(NORMAL, 2000)).toEqual(['OPRATE_YXZX_END_JZDS', { reward: rewardOf(2, NORMAL - 1) }]);
  expect(await end(NORMAL, 2000)).toEqual([]);
  await player.ask('game_jzds_start', NORMAL);
  expect(await end(NORMAL, 10)).toEqual(['OPRATE_YXZX_END_JZDS', { reward: [] }]);
});
