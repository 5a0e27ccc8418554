/*
 * Tests the weekly album chart through clients of a test server: the order of the songs, the
 * tasks, the places and the reward at the end of a week. Sales are mostly written straight into
 * the company's data instead of being earned by recordings. Tests that need another week move the
 * date, and the real clock comes back after each test.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { chartAlbum, chartTasks } from '../../../src/features/festival/chart/chart';
import { PlayerData } from '../../../src/objects/player/PlayerData';
import { DAY } from '../../game/clock';
import { enterGrown } from '../../game/testServer';
import { listCover } from './chart';

const { BIT_IS_ZHUANJIDABANG, MUSIC_STATE_REST } = PlayerData;

afterEach(() => vi.useRealTimers());

test('the songs of the album are sung in their order, one a day', async () => {
  const client = await enterGrown('chart order');
  const { company, data } = client;
  const songs = chartAlbum(data)!.contain_record;
  // Asks to sing the song at an index and tells whether that very song was begun. The state goes
  // back to rest afterwards, so that a recording left open cannot spoil the next call.
  const sing = async (index: number) => {
    await client.ask('zhuanji_dabang', index, '我们的歌');
    const isBegun = data.GetRecordMusicState() !== MUSIC_STATE_REST;
    company.data.SetRecordMusicState(MUSIC_STATE_REST);
    return isBegun && data.GetRecordingMusicId() === songs[index];
  };
  // Song 1 has to wait for song 0, and 99 lies beyond the album. The calls run in this order, so
  // the refusals are seen before a song begins.
  expect([await sing(1), await sing(99), await sing(0)]).toEqual([false, false, true]);
  listCover(company, { id: songs[0], name: 'a', sale: 100 });
  // Listing a cover sets the bit that holds back the next song; the test clears it below to let
  // song 1 begin.
  expect([company.data.GetZhuanJiDaBangSale(), await sing(1)]).toEqual([100, false]);
  company.data.SetPlayerBit(BIT_IS_ZHUANJIDABANG, false);
  expect([await sing(0), await sing(1)]).toEqual([false, true]);
  // A song of another album.
  listCover(company, { id: 9999, name: 'b', sale: 100 });
  expect(company.data.GetZhuanJiDaBangSale()).toBe(100);
});

test('a task pays once, and only what was done', async () => {
  const client = await enterGrown('chart tasks');
  const { company, data } = client;
  const [daily, first, second] = chartTasks(data).map(({ row }) => row);
  // Exactly the target of the first task: reaching it is enough, while the second task stays
  // undone.
  company.data.SetZhuanJiDaBangMaxSale(first.target);
  const claim = (id: number) => client.ask('zhuanji_dabang_task', id);
  expect([await claim(daily.id), await claim(second.id), await claim(9999)]).toEqual([[], [], []]);
  expect(await claim(first.id)).toEqual(['OPRATE_ITEM_USE_SUCCESS', first.award]);
  expect(await claim(first.id)).toEqual([]);
});

test('whoever sells more stands higher on the chart', async () => {
  const client = await enterGrown('chart places');
  // Returns how many rows the chart shows and the player's own place.
  const placeWith = async (sale: number) => {
    client.company.data.SetZhuanJiDaBangSale(sale);
    client.call('get_rank_info', 35, 1, 50);
    const { data } = await client.next('get_rank_info_result');
    const { rank, my_rank } = JSON.parse(data);
    return [rank.length, my_rank];
  };
  // Without sales the place is 0, which means unranked, yet the rivals still fill the 50 rows.
  expect(await placeWith(0)).toEqual([50, 0]);
  const [, low] = await placeWith(1000);
  // The rivals are measured by a best sale of at least 3000, so after one song the first of them
  // has 5400 or more, well above 1000.
  expect(low).toBeGreaterThan(1);
  expect(await placeWith(1e9)).toEqual([50, 1]);
});

test('a neighbour who has not been there since Monday is not ranked with last week’s sale', async () => {
  const [anna, berta] = [await enterGrown('chart now'), await enterGrown('chart before')];
  anna.company.data.SetZhuanJiDaBangSale(2e9);
  berta.company.data.SetZhuanJiDaBangSale(4e9);
  const place = async () => {
    anna.call('get_rank_info', 35, 1, 50);
    return JSON.parse((await anna.next('get_rank_info_result')).data).my_rank;
  };
  expect(await place()).toBe(2);
  berta.close();
  // The clock may move only when the server has dropped Berta's connection, since she has to miss
  // the change of week.
  await vi.waitFor(() => expect(berta.company.line).toBeUndefined());
  // Only Date is faked; timers go on running, so the messages still arrive.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 7 * DAY * 1000 });
  await anna.ask('update_friend');
  // The end of the week has set Anna's sale to 0, so it is entered again. Berta's old 4e9 is
  // larger, but must not count.
  anna.company.data.SetZhuanJiDaBangSale(2e9);
  expect(await place()).toBe(1);
});

test('when the week is over, each company is rewarded for the place that it had', async () => {
  const clients = [await enterGrown('chart first'), await enterGrown('chart second')];
  // Sales that differ by one make the places certain: 4e9 is first, 4e9 - 1 second.
  clients.forEach(({ company }, i) => {
    company.data.SetZhuanJiDaBangSale(4e9 - i);
  });
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 7 * DAY * 1000 });
  // One request is enough for both companies to get their letters. The second place must hold
  // although the same change of week sets both sales to 0.
  await clients[0].ask('update_friend');
  const letters = clients.map(({ company: { mails } }) =>
    Array.from({ length: 30 }, (_, i) => mails.GetMailDetail(i)).filter((text) => text.includes('专辑打榜')),
  );
  expect(letters).toEqual([[expect.stringContaining('第1名')], [expect.stringContaining('第2名')]]);
});
