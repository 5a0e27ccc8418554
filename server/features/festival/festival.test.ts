/*
 * Tests the festival from joining to the reward of the next day, through the messages that a
 * client sends. A player has to join before songs and artists are accepted, so the tests begin
 * with the join helper or first show the refusal. Finished songs are written straight into the
 * company's data where the recording itself does not matter. The date is fixed before each test,
 * and the last test moves it to bring on a new day.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { itemIds } from '../../../content/tables/ids';
import { PlayerData } from '../../../src/objects/player/PlayerData';
import { artistsOf } from '../../game/artists';
import { DAY } from '../../game/clock';
import { countOf, give } from '../../game/goods';
import type { TestClient } from '../../game/TestClient';
import { TemplateStore } from '../../game/tables';
import { enter, enterGrown } from '../../game/testServer';
import { canSingAgain, theme } from './themes';

const {
  BIT_IS_QUANMIN_K_GE: JOINED,
  BIT_IS_QUANMIN_K_GE_STAR: CHOSEN,
  BIT_IS_K_GE_COUNT,
  MUSIC_STATE_REST,
  MUSIC_STATE_SELECT_STAR,
} = PlayerData;
/** A Wednesday. */
const NOON = new Date(2024, 4, 8, 12).getTime();

// Only Date stands still; real timers keep the exchange with the server going.
beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'], now: NOON }));

/**
 * Joins by asking for the festival's data, then chooses an artist, and returns the answer to the
 * first message. The default 0 means no artist, but it still uses up the choice.
 */
async function join(client: TestClient, artist = 0): Promise<any> {
  client.call('quanming_k_ge_data', '');
  const { data } = await client.next('quanming_k_ge_data');
  await client.ask('quanming_k_ge_star', artist);
  return JSON.parse(data);
}

/** Puts songs into the list as a recording does. */
function sing({ company: { data } }: TestClient, sale: number): void {
  // One entry for each song of the theme. The sum below counts three of them, so a sale of 1e6
  // gives 3e6.
  theme().song.forEach((id, i) => {
    data.SetQuanMinKGeInfo(i, JSON.stringify({ id, sale, star_lv: 1, name: '歌', star_list: [1] }));
  });
  data.SetQuanMinKGeSale(3 * sale);
}

test('whoever joins stands in a group, and chooses an artist of the theme once', async () => {
  const client = await enterGrown('singer');
  const { company, data } = client;
  // An artist of the theme whom the company has: ids begin at 1, their places in the company's
  // data at 0.
  const artist = theme().star.find((id) => company.stars.GetStarId(id - 1) === id)!;
  const stranger = TemplateStore.data.tb_artist.find(({ id }) => !theme().star.includes(id))!.id;
  // Refused, because the player has not joined yet.
  await client.ask('quanming_k_ge_star', artist);
  expect(data.GetPlayerBit(CHOSEN)).toBe(false);
  // Joining works, but the stranger is not taken, so the choice stays open.
  const { player_info, music, music_score } = await join(client, stranger);
  // Five rivals and the player himself, who stands last.
  expect([player_info.length, player_info.at(-1).guid, music, data.GetPlayerBit(JOINED)]).toEqual([
    6,
    `${company.id}`,
    theme().song,
    true,
  ]);
  expect(data.GetPlayerBit(CHOSEN)).toBe(false);
  await client.ask('quanming_k_ge_star', artist);
  // A second choice changes nothing, not even a 0.
  await client.ask('quanming_k_ge_star', 0);
  expect(data.GetQuanMinKGeStarId()).toBe(artist);
  const again = await join(client);
  expect(again.player_info).toEqual(player_info);
  // The rivals are the same on a second look, while the chosen artist has raised the first score.
  expect(again.music_score[0]).toBeGreaterThan(music_score[0]);
});

test('only songs of the day are recorded, each once', async () => {
  const client = await enterGrown('programme');
  const { company, data } = client;
  const [song, next] = theme().song;
  // Before joining, even a song of the day is answered with a request to refresh, just like the
  // song outside the programme below.
  expect(await client.ask('quanming_k_ge', song, '歌')).toEqual(['OPRATE_MUSIC_FESTIVAL_NEED_REFRESH', '']);
  await join(client);
  expect(await client.ask('quanming_k_ge', 12, '歌')).toEqual(['OPRATE_MUSIC_FESTIVAL_NEED_REFRESH', '']);
  // Fills the first place as if this song had been recorded, so asking for it again is refused
  // without starting a recording.
  company.data.SetQuanMinKGeInfo(0, JSON.stringify({ id: song }));
  await client.ask('quanming_k_ge', song, '歌');
  expect(data.GetRecordMusicState()).toBe(MUSIC_STATE_REST);
  await client.ask('quanming_k_ge', next, '歌');
  expect([data.GetRecordMusicState(), data.GetQuanMinKGeState()]).toEqual([MUSIC_STATE_SELECT_STAR, 1]);
});

test('an artist sings only so often a day', async () => {
  const client = await enterGrown('tired');
  const { company, data } = client;
  await join(client);
  await client.ask('quanming_k_ge', theme().song[0], '歌');
  const song = TemplateStore.getChangpianTempById(theme().song[0])!;
  const { id } = artistsOf(company).find(({ identity }) => identity === song.star_pos[0])!;
  // The tired artist takes the first position and artist 1 the others, so a refusal can be traced
  // to him.
  const lineUp = JSON.stringify(song.star_pos.map((_, i) => (i === 0 ? id : 1)));
  // Counters lie at the id minus one. Nine songs are too many for the day; set back to 0, the same
  // line-up is accepted.
  company.stars.SetQuanMinKGeCount(id - 1, 9);
  expect([canSingAgain(company, id), canSingAgain(company, 1)]).toEqual([false, true]);
  await client.ask('record_select_star', lineUp, 0, 0);
  expect(data.GetRecordMusicState()).toBe(MUSIC_STATE_SELECT_STAR);
  company.stars.SetQuanMinKGeCount(id - 1, 0);
  await client.ask('record_select_star', lineUp, 0, 0);
  expect(data.GetRecordMusicState()).toBeGreaterThan(MUSIC_STATE_SELECT_STAR);
});

test('three songs bring a chest, and the place in the group a reward on the next day', async () => {
  const client = await enter('winner');
  const { company, data } = client;
  await join(client);
  // Nothing has been sung yet, so there is no chest.
  expect(await client.ask('quanming_k_ge_count_award')).toEqual([]);
  sing(client, 1e6);
  const { award } = TemplateStore.data.tb_box_award[0];
  expect(await client.ask('quanming_k_ge_count_award')).toEqual(['OPRATE_ITEM_USE_SUCCESS', award]);
  expect(await client.ask('quanming_k_ge_count_award')).toEqual([]);

  vi.setSystemTime(NOON + 1000 * DAY);
  give(company, [itemIds.coin, 1]);
  // This request meets the new day: the day's songs and bits are cleared, while the reward for the
  // place waits to be fetched.
  await client.ask('quanming_k_ge_count_award');
  expect([JOINED, CHOSEN, BIT_IS_K_GE_COUNT].map((bit) => data.GetPlayerBit(bit))).toEqual([
    false,
    false,
    false,
  ]);
  expect([data.GetQuanMinKGeInfo(0), data.GetQuanMinKGeSale()]).toEqual(['', 0]);
  // To join now would lose the reward.
  await client.ask('quanming_k_ge_data', '');
  expect(data.GetPlayerBit(JOINED)).toBe(false);
  const coins = countOf(company, itemIds.festivalCoin);
  const { award1 } = TemplateStore.data.tb_folk_rankaward[0];
  // Sales of 3e6 beat all five rivals, which makes the rank 1.
  expect(await client.ask('quanming_k_ge_award')).toEqual([
    'OPRATE_MUSIC_FESTIVAL_AWARD',
    { rank: 1, reward: award1 },
  ]);
  expect(await client.ask('quanming_k_ge_award')).toEqual([]);
  // An award is a list of item and count, so award1[1] is the number of festival coins.
  expect(countOf(company, itemIds.festivalCoin)).toBe(coins + award1[1]);
  // With the reward fetched, joining is possible again.
  expect((await join(client)).music).toEqual(theme().song);
});
