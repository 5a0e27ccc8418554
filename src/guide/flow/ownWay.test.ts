/*
 * Checks that a player who has not kept to the usual order can still go on by tapping. A bare
 * client does some quests, acts, does more and acts again; then the browser takes over the
 * account. For the first row that is quest 8, draw, quest 17, takeOff, and taps until quest 19.
 */
import { afterAll, beforeAll, beforeEach, test, vi } from 'vitest';
import { signArtist } from '../../../server/game/artists';
import { piecesOf } from '../../../server/game/equipment';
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

type Act = (client: TestClient) => Promise<unknown>;
const draw: Act = (client) => client.ask('star_zhaomu', 0, 0);
const takeOff: Act = async (client) => {
  for (const { record, artist } of piecesOf(client.company))
    await client.ask('star_equip_wear', 1, record, artist);
};
/** Better ones than his first: the list shows them before. */
const signOthers: Act = async ({ company }) => {
  // Signed directly in the company that the server holds, without a request of the client.
  for (const id of [2, 3, 10, 19, 20, 21, 22, 23, 24]) signArtist(company, id);
};
const takeOffCollection: Act = (client) => client.ask('cangpin_off', 3, 0);
const improveSecondShelf: Act = async (client) => {
  for (let level = 0; level < 5; level++) await client.ask('store_music_lv', 1, 1);
};
/** The client ends a trip soon after it has begun: he has closed the game in between. */
const sendOff: Act = async (client) => {
  // A trip is kept as JSON; of its artists only the first is named in the request.
  const [artist] = JSON.parse(client.data.GetTripList(0)).artist_list;
  await client.ask('gongguan_trip_star', JSON.stringify([artist, 0, 0]));
};

test.each<[who: string, early: number, first: Act, from: number, then: Act, until: number]>([
  ['has drawn his second artist, and takes off what the first one wears', 8, draw, 17, takeOff, 19],
  ['has left his artists on their first trip', 21, async () => {}, 22, sendOff, 23],
  ['has improved his second shelf first', 49, improveSecondShelf, 51, async () => {}, 52],
  ['has more artists than he sees at once', 16, async () => {}, 17, signOthers, 18],
  ['takes off what his tutor wears', 68, async () => {}, 71, takeOffCollection, 74],
])('the hand also leads on whoever %s', async (_, early, first, from, then, until) => {
  // Named by both ends of the stretch, as own17.19: two rows begin at 17 and would share an
  // account otherwise.
  const account = `own${from}.${until}`;
  const client = await TestClient.enter(game.server, account);
  await doQuests(client, early);
  await first(client);
  // What `first` has done is already there while these quests are done.
  await doQuests(client, from);
  await then(client);
  client.close();
  await client.closed();
  await game.enterAgain(account);
  // The test passes when this returns: playsUntil throws if the taps lead nowhere.
  await new Newcomer(game).playsUntil(until);
});
