import { expect } from 'vitest';
import type { TestGame } from '../../testing/TestGame';
import type { PageName } from '../../ui/registry/PageId';
import { Newcomer } from './Newcomer';

/**
 * Lets a player leave the game at each new kind of page that he sees, and go on when he is back. He stops at a page, or
 * when he has done some quests. The answer is where he has left, and what he has at the end.
 */
export async function comeBack(game: TestGame, account: string, until?: PageName) {
  const player = new Newcomer(game);
  // Without a company there is nothing to come back to, and a hand only points.
  const seen = new Set(['', 'CREATE_ROLE', 'hand']);
  const left: string[] = [];
  await player.playsUntil(3, async ({ name, page }) => {
    if (name === until) return 'stops';
    const fresh = [name, page].filter((one) => !seen.has(one));
    if (!fresh.length) return false;
    for (const one of fresh) seen.add(one);
    left.push(...fresh);
    await game.open();
    await game.enterAgain(account);
    await game.see('HUD_PAGE');
    return true;
  });
  expect(game.errors).toEqual([]);
  return { left, company: await player.company() };
}
