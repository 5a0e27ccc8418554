import { expect } from 'vitest';
import { TestClient } from '../../../server/game/TestClient';
import { doQuests } from '../../../server/testing/doQuests';
import type { TestGame } from '../../testing/TestGame';
import { Newcomer } from './Newcomer';

/**
 * Lets somebody who has done so many quests tap what he sees, until he has done some more. At a step of the guide, if one is
 * given, he leaves the game and comes back.
 */
export async function followHand(
  game: TestGame,
  from: number,
  until: number,
  leavesAt = Number.POSITIVE_INFINITY,
): Promise<void> {
  const account = `quest${from}.${leavesAt}`;
  const client = await TestClient.enter(game.server, account);
  await doQuests(client, from);
  // What takes days otherwise.
  client.company.data.SetBanknote(1e6);
  client.company.data.SetDiamond(1e4);
  client.close();
  await client.closed();
  await game.enterAgain(account);
  const isThere = () => game.page.evaluate((step) => window.game.app.guideMgr.guid_step === step, leavesAt);
  let hasLeft = false;
  await new Newcomer(game).playsUntil(until, async () => {
    if (hasLeft || !(await isThere())) return false;
    hasLeft = true;
    await game.open();
    await game.enterAgain(account);
    return true;
  });
  expect(hasLeft).toBe(leavesAt < Number.POSITIVE_INFINITY);
  expect(game.errors).toEqual([]);
}
