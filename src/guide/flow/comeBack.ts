import { expect } from 'vitest';
import type { TestGame } from '../../testing/TestGame';
import { Newcomer } from './Newcomer';

interface Stretch {
  /** The page from which on he leaves; before it he only plays. */
  from?: string;
  /** The page at which he stops for good. */
  until?: string;
}

/**
 * Lets a new player leave the game at each new kind of page on a stretch of his first quests, and go on when he is back.
 * The answer is where he has left, and what he has at the end.
 */
export async function comeBack(game: TestGame, { from, until }: Stretch) {
  const account = 'wanderer';
  const player = new Newcomer(game);
  await game.login(account);
  await game.tap('LOGIN_SERVER_LIST', 'server_list.1');
  // Without a company there is nothing to come back to, and a hand only points.
  const seen = new Set(['CREATE_ROLE', 'hand']);
  const left: string[] = [];
  let leaves = !from;
  await player.playsUntil(3, async ({ name }) => {
    if (name === until) return 'stops';
    leaves ||= name === from;
    if (!leaves || seen.has(name)) return false;
    seen.add(name);
    left.push(name);
    await game.open();
    await game.enterAgain(account);
    await game.see('HUD_PAGE');
    return true;
  });
  expect(game.errors).toEqual([]);
  return { left, company: await player.company() };
}
