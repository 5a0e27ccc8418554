/*
 * Checks how records are placed for the award show, how companies are ranked by them, and how the
 * prizes of the day are nominated, won, congratulated and reported. Records are put straight into
 * a company with `enterRecord` or its memory, and the results are mostly read through a client's
 * requests. What happens depends on the time of day, so tests set the clock before they ask, and
 * it is restored after each one.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { DAY, HOUR } from '../../../game/clock';
import type { TestClient } from '../../../game/TestClient';
import { TemplateStore } from '../../../game/tables';
import { enter, enterGrown } from '../../../game/testServer';
import { world } from '../../../game/world';
import { contest, type Entry, enterRecord, placed } from './entries';

afterEach(() => vi.useRealTimers());

/** Makes it this time of today, as 1930 for 19:30. */
function atTime(time: number): void {
  vi.useFakeTimers({ toFake: ['Date'] });
  // The last two digits are minutes: 1930 gives 19 and 30. The date stays the same, and 30 seconds
  // are added so that the time is clearly past the full minute.
  vi.setSystemTime(new Date().setHours(Math.floor(time / 100), time % 100, 30, 0));
}

async function told(client: TestClient, ...question: ['pingjiang_ranks' | 'get_single_rank', '']) {
  client.call(...question);
  return JSON.parse((await client.next(question[0])).data);
}

/**
 * This answer carries its JSON in `str`, not in `data` as those that `told` reads. An id of 0 asks
 * for the company's own nominations instead of those for one prize.
 */
async function nominees(client: TestClient, id: number) {
  client.call('pingjiang_timing', id, '');
  return JSON.parse((await client.next('pingjiang_timing')).str).nominates;
}

test('the first places are for the genres of the day, whose records count for more', () => {
  const { type, weizhi_2 } = TemplateStore.getGwzb_yirenTempById(world.global.GetPjRecordStyle())!;
  const { genre_sell_add } = TemplateStore.getLz_configTempById(1)!;
  const songOf = (genres: readonly number[]) =>
    TemplateStore.data.tb_changpian.find(({ label }) => genres.includes(label[0]))!.id;
  const other = [1, 2, 3, 4, 5, 6, 7, 8].filter((genre) => ![...type, ...weizhi_2].includes(genre));
  const made = ([genres, sale]: [readonly number[], number]): Entry => ({
    ...{ id: songOf(genres), name: '', sale, star: 1, gold_state: 0, compound_info: [], time: 0 },
  });
  // The genres of the day take the first places with 300 and 200, raised by the bonus: at 20
  // percent, 300 would count as 360. The third `type` record, 100, falls back among the open five
  // without a bonus, between 900 and 50. Places that no record fits stay undefined.
  const list: [readonly number[], number][] = [
    [other, 900],
    [type, 100],
    [other, 50],
    [type, 300],
    [type, 200],
  ];
  const more = (sale: number) => (sale * (100 + genre_sell_add)) / 100;
  expect(placed(list.map(made)).map((entry) => entry?.sale)).toEqual([
    ...[more(300), more(200), undefined],
    ...[900, 100, 50, undefined, undefined],
  ]);
});

test('a company stands in the ranking from its first record on, and overtakes others with the next', async () => {
  const client = await enter('award-ranked');
  const { company, data } = client;
  const before = await told(client, 'pingjiang_ranks', '');
  expect([before.rank, before.ranks.length >= 32]).toEqual([0, true]);
  const record = { id: 1, name: '第一张', gold_state: 0, compound_info: [] };
  const best = before.ranks[0].total_sale;
  // A record entered this late is not taken, however well it sells. It does not count afterwards
  // either: the next one, with a sale of 10, comes last, and only three records are found at the
  // end.
  atTime(2350);
  enterRecord(company, { ...record, sale: 2 * best });
  expect((await told(client, 'pingjiang_ranks', '')).rank).toBe(0);
  vi.useRealTimers();
  enterRecord(company, { ...record, sale: 10 });
  const last = await told(client, 'pingjiang_ranks', '');
  enterRecord(company, { ...record, sale: 2 * best });
  const first = await told(client, 'pingjiang_ranks', '');
  expect([last.rank, last.ranks.at(-1).guid, first.rank]).toEqual([last.ranks.length, `${company.id}`, 1]);
  // Nobody has sold more because the company has grown since.
  company.data.SetCompanyScale(company.data.GetCompanyScale() + 5);
  expect((await told(client, 'pingjiang_ranks', '')).rank).toBe(1);
  enterRecord(company, { ...record, sale: 1 });
  expect((await told(client, 'pingjiang_ranks', '')).rank).toBe(1);
  const [single] = await told(client, 'get_single_rank', '');
  expect(single).toMatchObject({ guid: `${company.id}`, music_name: '第一张', id: 1 });
  const slots = Array.from({ length: 8 }, (_, i) => data.GetMakeRecord(i)).filter((text) => text !== '');
  expect(slots.map((text) => JSON.parse(text).name)).toEqual(['第一张', '第一张', '第一张']);
});

test('five are nominated for a prize, one of them wins, and can be congratulated once it is given', async () => {
  const { nomination_time, prize_time } = TemplateStore.getPrize_configTempById(1)!;
  const client = await enterGrown('award-prizes');
  const { global } = world;
  atTime(nomination_time[1] - 5);
  expect(await nominees(client, global.GetPrizeEventId(1))).toEqual([]);
  atTime(nomination_time[1]);
  const five = await nominees(client, global.GetPrizeEventId(1));
  client.call('pingjiang_dianzan', 1);
  expect([five.length, five.filter((one: { win_flag: number }) => one.win_flag).length]).toEqual([5, 1]);
  // `pingjiang_dianzan` is sent without waiting for an answer. Waiting for the ranking makes sure
  // that it has been handled before the flag is read, which must still be false before the prize
  // is given.
  const { ranks } = await told(client, 'pingjiang_ranks', '');
  expect([ranks.length > 0, client.data.GetPjLikeFlag(1)]).toEqual([true, false]);
  atTime(prize_time[1]);
  // Whoever has been nominated stays so, whatever is sold since.
  enterRecord(client.company, { id: 1, name: '', sale: 1e9, gold_state: 0, compound_info: [] });
  expect(contest(client.company)[0].guid).toBe(`${client.company.id}`);
  expect(await nominees(client, global.GetPrizeEventId(1))).toEqual(five);
  client.call('pingjiang_dianzan', 1);
  // There is no prize 200, so this must leave the flags alone.
  client.call('pingjiang_dianzan', 200);
  await told(client, 'pingjiang_ranks', '');
  expect([1, 2].map((prize) => client.data.GetPjLikeFlag(prize))).toEqual([true, false]);
  const own = await nominees(client, 0);
  expect(own.every((one: { guid: string }) => one.guid === `${client.company.id}`)).toBe(true);
});

test('the papers of the next morning tell of a prize that the company has won', async () => {
  const client = await enterGrown('award-papers');
  const { company, data } = client;
  // Theme ids start at 1, so 0 can stand for no prize won yet and keeps the loop going, for at
  // most 40 days.
  let prize = 0;
  for (let day = 0; day < 40 && !prize; day++) {
    // `new Date()` reads the clock as the last round left it, so each round after the first moves
    // on by one day. `DAY` is in seconds and the clock in milliseconds, hence the 1000.
    vi.useFakeTimers({ toFake: ['Date'], now: new Date().setHours(23, 59, 0, 0) + (day && 1000 * DAY) });
    const time = new Date().setHours(0, 0, 1, 0) / 1000;
    // The day's only record replaces all earlier ones. Its time is one second past midnight, in
    // seconds, so it belongs to the day being tried.
    company.memory.entries = [
      { id: 1, name: '', star: 1, sale: 1e6, gold_state: 0, compound_info: [], time },
    ];
    const own: { win_flag: number; theme_id: number }[] = await nominees(client, 0);
    prize = own.find(({ win_flag }) => win_flag)?.theme_id ?? 0;
  }
  expect(prize).toBeGreaterThan(0);
  // From 23:59 an hour leads to 00:59 of the next day, and the request after it gives the server
  // the occasion to bring out the new papers.
  vi.setSystemTime(Date.now() + 1000 * HOUR);
  await nominees(client, 0);
  expect(JSON.parse(data.GetQiYeRiBao()).prize).toBe(prize);
});
