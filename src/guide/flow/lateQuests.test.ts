/*
 * Takes three stretches of late quests through followHand. The second begins at 116, where the
 * first ends, but does not need it: each account is named after its first quest and prepared anew.
 */
import { afterAll, beforeAll, beforeEach, test, vi } from 'vitest';
import { TestGame } from '../../testing/TestGame';
import { followHand } from './followHand';

vi.setConfig({ testTimeout: 600_000, hookTimeout: 120_000 });
let game: TestGame;
beforeAll(async () => {
  game = await TestGame.start();
});
beforeEach(() => game.open());
afterAll(() => game?.close());

test.each([
  [115, 116, 'to his first song at the music festival'],
  [116, 120, 'to his first plane, its first flight and its next level'],
  [265, 266, 'to the card that begins the listing of his company'],
])('the hand leads him from quest %i to %i, %s', (from, until) => followHand(game, from, until));
