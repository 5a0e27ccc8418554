/*
 * Gives one welfare answer more than a day allows and compares rewards, banknotes and the empty
 * reply at the end.
 */
import { expect, test } from 'vitest';
import { enter } from '../../game/testServer';

test('whoever works for the company has something to give, a few times a day', async () => {
  const player = await enter('anna');
  const [EVENT, YES, WORKER, STRANGER] = [3, 1, 1, 9];
  expect(await player.ask('staff_fuli', EVENT, YES, STRANGER)).toEqual([]);
  expect(await player.ask('staff_fuli', EVENT, 3, WORKER)).toEqual([]);
  const notes = player.data.GetBanknote();
  const told = [];
  // Ten answers bring 10 banknotes each, 100 together; the eleventh is over the limit.
  for (let i = 0; i < 11; i++) told.push(await player.ask('staff_fuli', EVENT, YES, WORKER));
  expect(told[0]).toEqual(['OPRATE_YG_WELFARE', { id: WORKER, reward: [19, 10] }]);
  expect([told[9].length, told[10].length, player.data.GetBanknote() - notes]).toEqual([2, 0, 100]);
});
