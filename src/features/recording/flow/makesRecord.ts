import { expect } from 'vitest';
import { Newcomer } from '../../../guide/flow/Newcomer';
import type { TestGame } from '../../../testing/TestGame';
import type { PageName } from '../../../ui/registry/PageId';

/** More than it takes: on a busy machine some taps come before a page is there. */
const MOST_TAPS = 300;

const records = (game: TestGame) =>
  game.page.evaluate(() => window.game.app.objectMgr.mainPlayerData.GetTotalRecord());
/** What the entry of the studio does. */
export const enterStudio = (game: TestGame) =>
  game.page.evaluate(() => window.game.app.musicMgr.updateMusicProcess());

/** What a player does once at a page instead of what it invites to. */
type Plan = Partial<Record<PageName, () => Promise<void>>>;

/** Taps on until the record is made. */
export async function makesRecord(game: TestGame, plan: Plan = {}): Promise<void> {
  const player = new Newcomer(game);
  const before = await records(game);
  const left = new Map(Object.entries(plan));
  for (let i = 0; (await records(game)) === before; i++) {
    const sight = await player.sees();
    if (i > MOST_TAPS) throw new Error(`tapping leads nowhere: ${JSON.stringify(sight)}`);
    const act = left.get(sight.name);
    left.delete(sight.name);
    if (act) await act();
    else await player.taps(sight);
  }
  expect([...left.keys()]).toEqual([]);
  expect(game.errors).toEqual([]);
}

/** Enters a grown company in which nothing opens by itself. */
export async function enter(game: TestGame, account: string): Promise<void> {
  await game.enterGrown(account);
  await game.settle(account);
}
