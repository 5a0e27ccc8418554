/*
 * Follows the hand through three stretches of quests, and through the last one again with a break
 * in it.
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
  [60, 74, 'from an old song to his first tutor and what she wears'],
  [110, 111, 'to a song that the whole world knows'],
  [111, 112, 'to the music box that it has brought'],
])('the hand leads him from quest %i to %i, %s', (from, until) => followHand(game, from, until));

// The 7 is the step of the guide at which he leaves, once. It is also part of the account's name,
// quest111.7, so the row above that begins at 111 does not share it.
test('whoever leaves before he takes what is in the box takes it when he is back, and is led out', () =>
  followHand(game, 111, 112, 7));
