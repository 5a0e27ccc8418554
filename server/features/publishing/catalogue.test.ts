/*
 * Tests the rewards for a song collection through the requests a client sends. Each test hands
 * songs straight to a company with takeSong, asks, and then compares the reply with the stored
 * levels, flags and counters. An empty reply means that the request was refused.
 */
import { expect, test } from 'vitest';
import { itemIds } from '../../../content/tables/ids';
import { singleSongs } from '../../../src/features/publishing/catalogue/collection';
import { TemplateStore } from '../../game/tables';
import { enter } from '../../game/testServer';
import { takeSong } from '../recording/ownSongs';

test('an album rises by the stars and the share of its songs, and pays once they are all there', async () => {
  const client = await enter('collector');
  const { company } = client;
  const { data, music } = company;
  const { id, contain_record: songs, collect_reward1 } = TemplateStore.getAlbumTempById(7)!;
  const level = () => data.GetAlbumLevel(id - 1);
  takeSong(company, songs[0]);
  // One song is not enough for a rise, and album 200 gets no answer either, so the level stays 1.
  expect([await client.ask('music_album_up', id), await client.ask('music_album_up', 200), level()]).toEqual([
    [],
    [],
    1,
  ]);
  takeSong(company, songs[1]);
  expect(await client.ask('music_album_up', id)).toEqual(['OPRATE_ALBUM_LEVEL', { id, old: 1, lv: 2 }]);

  const diamonds = data.GetDiamond();
  for (const song of songs) takeSong(company, song);
  company.update();
  // The list holds each id followed by its amount, so the diamonds stand one place after their id.
  const paid = collect_reward1[collect_reward1.indexOf(itemIds.diamond) + 1];
  company.update();
  expect([data.GetDiamond() - diamonds, data.GetAlbumRewadFlag(id)]).toEqual([paid, true]);
  for (const song of songs) music.SetMusicStar(song - 1, 6);
  // Seven requests start from level 2 but only four succeed: the level stops at 6.
  for (let grade = 2; grade < 9; grade++) await client.ask('music_album_up', id);
  expect(level()).toBe(6);
});

test('each number of singles is rewarded once', async () => {
  const client = await enter('single');
  const { data } = client.company;
  const [first] = TemplateStore.data.tb_danqu;
  const songs = singleSongs();
  // One song short of the first threshold.
  for (const song of songs.slice(0, first.shouji - 1)) takeSong(client.company, song);
  expect(await client.ask('music_count_reward')).toEqual([]);
  takeSong(client.company, songs[first.shouji - 1]);
  expect(await client.ask('music_count_reward')).toEqual(['OPRATE_ITEM_USE_SUCCESS', first.award]);
  expect([await client.ask('music_count_reward'), data.GetMusicCountReward()]).toEqual([[], 1]);
});
