/*
 * Follows the creating of songs and boxes, the change of designers and the adapting of songs on
 * companies that have just entered. Requests go through the test client, while items, songs and
 * stored fields are set directly on the company. The answers and the company's state are then
 * compared, and a refused request gives an empty answer.
 */
import { expect, test } from 'vitest';
import { itemIds } from '../../../content/tables/ids';
import { BOX, MADE } from '../../../src/features/song_creation/creationRules';
import { countOf, give } from '../../game/goods';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { enter } from '../../game/testServer';
import { ownsSong, takeSong } from '../recording/ownSongs';
import { creationAt } from './slots';

const PLACES = Array.from({ length: 20 }, (_, i) => i);
/**
 * Places that are empty or already made give nothing, so the list can be shorter than the places.
 */
const creations = (player: Player) => PLACES.flatMap((place) => creationAt(player, place) ?? []);

test('a song is made once, out of all its fragments', async () => {
  const client = await enter('composer');
  const { company } = client;
  const [song] = creations(company);
  // The first request lacks the fragments, and the second names a place that does not exist.
  expect([await client.ask('gqcz_make', 0), await client.ask('gqcz_make', 200)]).toEqual([[], []]);
  give(company, song.fragments);
  const { type } = TemplateStore.getChangpianTempById(song.id)!;
  expect(await client.ask('gqcz_make', 0)).toEqual(['OPRATE_GQCZ_MAKE_SUCCESS', [type, 1]]);
  expect([ownsSong(company, song.id), countOf(company, song.fragments[0])]).toEqual([true, 0]);
  // The fragments are there again, so only the state of the place can refuse the second making.
  give(company, song.fragments);
  expect([await client.ask('gqcz_make', 0), company.data.GetGqczChangPianState(0)]).toEqual([[], MADE]);
});

test('a treasure box brings what is in it', async () => {
  const client = await enter('finder');
  const box = creations(client.company).find(({ type }) => type === BOX)!;
  give(client.company, box.fragments);
  const { award } = TemplateStore.getGqcz_boxTempById(box.id)!;
  expect(await client.ask('gqcz_make', box.place)).toEqual(['OPRATE_GQCZ_MAKE_SUCCESS', award]);
});

test('the next designer comes when he finds enough songs, and draws up only what is new', async () => {
  const client = await enter('patron');
  const { company } = client;
  const { data } = company;
  const [first, second] = TemplateStore.data.tb_designer;
  data.SetDiamond(0);
  expect(await client.ask('gqcz_designer')).toEqual([]);
  // A visit costs what the present designer asks, even if the next one comes with it. Both visits
  // below are therefore paid at the first one's price.
  data.SetDiamond(first.cost[1] * 2 + second.cost[1]);
  await client.ask('gqcz_designer');
  expect([data.GetCurDesignerId(), data.GetDiamond()]).toEqual([1, first.cost[1] + second.cost[1]]);
  // With all songs of the first designer his progress is 100 percent, and none of them is left to
  // be drawn again.
  for (const song of first.changpian_show) takeSong(company, song);
  expect((await client.ask('gqcz_designer'))[0]).toBe('OPRATE_GQCZ_RESET_SUCCESS');
  expect(data.GetCurDesignerId()).toBe(2);
  const songs = creations(company).filter(({ type }) => type !== BOX);
  expect(songs.every(({ id }) => second.changpian_show.includes(id))).toBe(true);
  expect([songs.length, creations(company).length]).toEqual([6, 8]);

  // He goes by himself when his time is over.
  data.SetGqczTime(1);
  company.update();
  expect(data.GetGqczTime()).toBeGreaterThan(1);
});

test('a good song rises by a star for ink, up to the sixth', async () => {
  const client = await enter('arranger');
  const { company } = client;
  const [GOOD, PLAIN, RHYTHM, UNKNOWN] = [18, 12, 25, 500];
  for (const song of [GOOD, PLAIN, RHYTHM]) takeSong(company, song);
  const stars = (song: number) => company.music.GetMusicStar(song - 1);
  await client.ask('music_star', GOOD);
  expect(stars(GOOD)).toBe(1);
  give(company, [itemIds.ink, 900, itemIds.fineInk, 900, itemIds.recordTicket, 900]);
  // PLAIN and RHYTHM are owned but cannot be adapted, UNKNOWN is in no table, and 19 is not owned.
  // Only GOOD rises.
  for (const song of [GOOD, PLAIN, RHYTHM, UNKNOWN, 19]) await client.ask('music_star', song);
  expect([GOOD, PLAIN, RHYTHM, 19].map(stars)).toEqual([2, 1, 1, 0]);
  // From two stars four of the six attempts succeed, and the other two change nothing.
  for (let i = 0; i < 6; i++) await client.ask('music_star', GOOD);
  expect(stars(GOOD)).toBe(6);
});
