/*
 * Takes four stretches of early quests through followHand, each with an account of its own. In the
 * first one a client does 16 quests, then the browser taps on until quest 18 is reached.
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
  [16, 18, 'to what his artist wears'],
  [29, 30, 'to a second shelf in his store'],
  [45, 46, 'to a poster before it'],
  [52, 56, 'to a larger department'],
])('the hand leads him from quest %i to %i, %s', (from, until) => followHand(game, from, until));
