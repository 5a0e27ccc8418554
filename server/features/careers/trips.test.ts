/*
 * Checks the life of a trip: a finished release brings it, artists are sent for letters, and it is
 * ended with rewards or given up. Trips are JSON strings in numbered places of the player's data,
 * so the tests write them there directly, send requests and parse what is stored afterwards. Each
 * test has a player of its own.
 */
import { expect, test } from 'vitest';
import { itemIds } from '../../../content/tables/ids';
import { countOf, pay } from '../../game/goods';
import type { TestClient } from '../../game/TestClient';
import { TemplateStore } from '../../game/tables';
import { enterGrown } from '../../game/testServer';

const [SINGER, DANCER, GUEST, STRANGER] = [15, 20, 10, 16];
const { invitation, certificate } = itemIds;

/** A trip for three that the first two artists are asked for. */
const festival = (event: number, create_time = 1) =>
  JSON.stringify({
    id: 7,
    music_id: 24,
    state: 5,
    create_time,
    pos: 1,
    artist_list: [SINGER, DANCER],
    star_list: [],
    close: 0,
    event,
  });

async function enter(name: string, ...trips: string[]) {
  const client = await enterGrown(name);
  const { data } = client.company;
  // Writes all ten places, so that no trip of the grown company gets in the way.
  for (let place = 0; place < 10; place++) data.SetTripList(place, trips[place] ?? '');
  return client;
}

/** Ends the trip. Returns what the server tells of it. */
async function end(client: TestClient, helper: number) {
  // Listens for the message with the result, whose text is JSON, and so needs a trip that can
  // really end.
  client.call('gongguan_trip_end', helper, '');
  const { data } = await client.next('gongguan_trip_end');
  return JSON.parse(data);
}

test('artists are sent for letters, with somebody of the staff, and come home with fans', async () => {
  // The trip in place 1 has the earlier create_time, and it is the one that the requests act on,
  // although it stands second.
  const client = await enter('anna', festival(1, 2), festival(1));
  const { company } = client;
  const { data, stars, staff } = company;
  const letters = countOf(company, invitation);
  // An emptied place would not parse, so it is read as an empty object.
  const sent = () => JSON.parse(data.GetTripList(1) || '{}').star_list;
  // Among these are a choice with nobody in it, an artist who was not asked for, the same artist
  // twice, a list that is too short and text that is not JSON.
  const refused = [
    '[0,0,0]',
    `[${STRANGER},0,0]`,
    `[${SINGER},${SINGER},0]`,
    `[${SINGER},0,9]`,
    `[${SINGER}]`,
    'nonsense',
  ];
  for (const choice of refused) await client.ask('gongguan_trip_star', choice);
  // Nobody has been sent yet, so the trip cannot end.
  await client.ask('gongguan_trip_end', 0, '');
  expect([sent(), countOf(company, invitation)]).toEqual([[], letters]);

  await client.ask('gongguan_trip_star', `[${SINGER},0,${GUEST}]`);
  // One for the singer, and three for a guest of his quality.
  expect([sent(), letters - countOf(company, invitation)]).toEqual([[SINGER, 0, GUEST], 4]);

  // Somebody who is in the company, has the title 2 and does not have flag 0 set.
  const helper = TemplateStore.data.tb_staff.find(
    ({ id, title }) => title.includes(2) && staff.GetStaffId(id - 1) === id && !staff.GetStaffFlag(id - 1, 0),
  )!;
  // With all concentration used up the helper cannot take part, so the trip must stay as it is.
  staff.SetStaffConcentration(helper.id - 1, helper.max_action);
  await client.ask('gongguan_trip_end', helper.id, '');
  expect(sent()).toEqual([SINGER, 0, GUEST]);

  staff.SetStaffConcentration(helper.id - 1, 0);
  // Taken just before the end, to be compared with the old and added fans that the server reports.
  const fans = [SINGER, GUEST].map((id) => stars.GetStarTotalFans(id - 1));
  const paper = countOf(company, certificate);
  const { star_list, reward } = await end(client, helper.id);
  // The empty seat between the two artists is left out of the result.
  expect(star_list.map(({ star_id }: any) => star_id)).toEqual([SINGER, GUEST]);
  star_list.forEach(({ star_id, old_fans, add_fans }: any, i: number) => {
    expect([old_fans, stars.GetStarTotalFans(star_id - 1)]).toEqual([fans[i], fans[i] + add_fans]);
    expect(add_fans).toBeGreaterThan(0);
  });
  // The reward is a pair of item and amount, and the amount must have arrived in the stock.
  expect([reward[0], countOf(company, certificate)]).toEqual([certificate, paper + reward[1]]);
  // Ending the trip used one point of the helper's concentration, which had been set to 0.
  expect(staff.GetStaffConcentration(helper.id - 1)).toBe(1);
  // The finished trip leaves its place and is kept as the old trip, marked as closed.
  expect([data.GetTripList(1), JSON.parse(data.GetOldTripInfo()).close]).toEqual(['', 1]);

  // Only the trip in place 0 is left, so this is the one given up.
  await client.ask('gongguan_trip_give_up');
  expect(data.GetTripList(0)).toBe('');
});

test('nobody gains more fans than his company can hold, and nobody goes without letters', async () => {
  const client = await enter('berta', festival(0));
  const { company } = client;
  // Without letters the request below must leave the list of artists empty.
  pay(company, [invitation, countOf(company, invitation)]);
  await client.ask('gongguan_trip_star', `[${SINGER},0,0]`);
  expect(JSON.parse(company.data.GetTripList(0)).star_list).toEqual([]);
  // The artist is written into the trip directly, since he cannot be sent without letters.
  company.data.SetTripList(0, festival(0).replace('"star_list":[]', `"star_list":[${SINGER},0,0]`));
  // He is already at the limit, so the trip still ends but adds 0 fans.
  company.stars.SetStarTotalFans(SINGER - 1, 99_999_999);
  const { star_list } = await end(client, 0);
  expect(star_list).toEqual([{ star_id: SINGER, old_fans: 99_999_999, add_fans: 0 }]);
});

test('a release that has ended brings its singers a trip; too many trips keep the next record back', async () => {
  const client = await enter('cora');
  const { data } = client;
  const COLLECT = 3;
  // Finds the first record whose time is over. An empty place has no sign_time, and comparing
  // undefined gives false, so it is passed over. The stored time is in seconds, hence the
  // division.
  const over = [0, 1, 2, 3, 4, 5].find(
    (place) => JSON.parse(data.GetFaXingRecordList(place) || '{}').sign_time < Date.now() / 1000,
  )!;
  const { star_list, id } = JSON.parse(data.GetFaXingRecordList(over));
  const [, told] = await client.ask('faxing_end', over, COLLECT);
  expect(told.is_trip).toBe(1);
  const trip = JSON.parse(data.GetTripList(0));
  // The trip takes over the record and its singers, and nobody has been sent yet.
  expect([trip.music_id, trip.artist_list, trip.star_list]).toEqual([id, star_list, []]);

  // Together with the trip from the release this makes five, which is enough to hold the next
  // record back.
  for (let place = 1; place < 5; place++) client.company.data.SetTripList(place, festival(0, place));
  await client.ask('faxing_start', 0, 0, 0);
  expect(data.GetFaXingRecordBag(0)).not.toBe('');
  // One trip fewer is enough for the same request to succeed and take the record out of the bag.
  await client.ask('gongguan_trip_give_up');
  await client.ask('faxing_start', 0, 0, 0);
  expect(data.GetFaXingRecordBag(0)).toBe('');
});
