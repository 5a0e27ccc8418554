/*
 * Plays the quiz through a test client: an end without a start, or with a round beyond the table,
 * gets no answer, and one start pays one time.
 */
import { expect, test } from 'vitest';
import { sum } from '../../game/goods';
import { TemplateStore } from '../../game/tables';
import { enterGrown } from '../../game/testServer';
import { openPark } from './testPark';

const { tb_dt_reward } = TemplateStore.data;

test('a quiz pays once for the rivals who were beaten, and only after it was started', async () => {
  const guesser = await enterGrown('guesser');
  const { data } = guesser.company;
  openPark(guesser.company, 0);
  expect(await guesser.ask('game_tnwz_end', 1, 5)).toEqual([]);
  expect(await guesser.ask('game_tnwz_start')).toEqual(['OPRATE_YXZX_START_TNWZ', { round: 1 }]);
  expect(await guesser.ask('game_tnwz_end', 1, 200)).toEqual([]);
  // Round 3 was lost, so two rivals were beaten and the first two rows make up the reward.
  const reward = sum(tb_dt_reward.slice(0, 2).flatMap(({ reward1 }) => reward1)).flat();
  expect(await guesser.ask('game_tnwz_end', 0, 3)).toEqual([
    'OPRATE_YXZX_END_TNWZ',
    { reward, win: 0, round: 3 },
  ]);
  expect([await guesser.ask('game_tnwz_end', 1, 5), data.GetGameCenterCount(0)]).toEqual([[], 1]);
});
