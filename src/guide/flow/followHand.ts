import { expect } from 'vitest';
import { TestClient } from '../../../server/game/TestClient';
import { doQuests } from '../../../server/testing/doQuests';
import type { TestGame } from '../../testing/TestGame';
import { Newcomer } from './Newcomer';

/** Lets somebody who has done so many quests tap what he sees, until he has done some more. */
export async function followHand(game: TestGame, from: number, until: number): Promise<void> {
  const account = `quest${from}`;
  const client = await TestClient.enter(game.server, account);
  await doQuests(client, from);
  // What takes days otherwise.
  client.company.data.SetBanknote(1e6);
  client.company.data.SetDiamond(1e4);
  client.close();
  await client.closed();
  await game.enterAgain(account);
  await new Newcomer(game).playsUntil(until);
  expect(game.errors).toEqual([]);
}
