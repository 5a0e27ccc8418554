import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { TestClient } from '../../../server/game/TestClient';
import { doQuests } from '../../../server/testing/doQuests';
import { TestGame } from '../../testing/TestGame';
import { Newcomer } from './Newcomer';

vi.setConfig({ testTimeout: 600_000, hookTimeout: 120_000 });
let game: TestGame;
beforeAll(async () => {
  game = await TestGame.start();
});
beforeEach(() => game.open());
afterAll(() => game?.close());

test('whoever taps what he sees gets from the comic to his first artist, his first quests and a chest of the day', async () => {
  await game.login('newcomer');
  await game.tap('LOGIN_SERVER_LIST', 'server_list.1');
  const player = new Newcomer(game);
  await player.playsUntil(5);
  expect(await player.company()).toEqual({ artists: 1, records: 1, hasSold: true, hasChest: true, scale: 2 });
  expect(game.errors).toEqual([]);
});

test.each([
  [16, 18, 'to what his artist wears'],
  [29, 30, 'to a second shelf in his store'],
  [45, 46, 'to a poster before it'],
  [52, 56, 'to a larger department'],
  [60, 74, 'from an old song to his first tutor and what she wears'],
  [110, 111, 'to a song that the whole world knows'],
  [111, 112, 'to the music box that it has brought'],
  [115, 116, 'to his first song at the music festival'],
  [116, 120, 'to his first plane, its first flight and its next level'],
  [265, 266, 'to the card that begins the listing of his company'],
])('the hand leads him from quest %i to %i, %s', async (from, until) => {
  const account = `quest${from}`;
  const client = await TestClient.enter(game.server, account);
  await doQuests(client, from);
  // What takes days otherwise.
  client.company.data.SetBanknote(1e6);
  client.company.data.SetDiamond(1e4);
  client.close();
  await client.closed();
  await game.login(account);
  await game.tap('NOTICE_PAGE', 'btn_close');
  await game.tap('LOGIN_PAGE', 'btn_enter');
  await new Newcomer(game).playsUntil(until);
  expect(game.errors).toEqual([]);
});
