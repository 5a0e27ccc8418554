import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { TestGame } from '../../testing/TestGame';
import { comeBack } from './comeBack';

vi.setConfig({ testTimeout: 600_000, hookTimeout: 120_000 });
let game: TestGame;
beforeAll(async () => {
  game = await TestGame.start();
});
beforeEach(() => game.open());
afterAll(() => game?.close());

test('whoever leaves once his first record is made can go on when he is back', async () => {
  const { left, company } = await comeBack(game, { from: 'MUSIC_SCORE' });
  expect(left).toEqual(expect.arrayContaining(['MUSIC_SCORE', 'LOCK_MASK', 'COMMON_REWARD_PAGE']));
  expect(company).toMatchObject({ artists: 1, records: 1, hasSold: true, hasChest: true });
});
