/*
 * Tests wearing, levels, stages and the combined plan by sending requests through a test client
 * and then reading the company's data. The ids passed to collect fill the records in order, so the
 * numbers in the requests are positions in that list, counted from 1. A refused level or stage
 * request answers with an empty list, and state is compared as well to show that nothing was used
 * up.
 */
import { expect, test } from 'vitest';
import { itemIds } from '../../../content/tables/ids';
import { collections } from '../../../content/tables/people/collections';
import { countOf, give } from '../../game/goods';
import type { TestClient } from '../../game/TestClient';
import { enter, enterGrown } from '../../game/testServer';
import { engageTutor } from './tutors';
import { pieceAt, piecesOf } from './wearing';

/** Both are best at writing songs. The first has three places at most, the second four. */
const [TUTOR, MASTER] = [3, 6];
/**
 * Ids are positions in the table counted from 1, so a name that is not found would give 0.
 */
const idOf = (name: string) => collections.findIndex((one) => one.name === name) + 1;
const [PEN, SCORE, LAMP, TICKET, HARP] = ['老派钢笔', '初版乐谱', '长夜油灯', '褪色票根', '天使竖琴'].map(
  idOf,
);

/** A company with two tutors and these collections, in the records from 1 on. */
async function collect(name: string, ...ids: number[]): Promise<TestClient> {
  const client = await enter(name);
  engageTutor(client.company, TUTOR, 12);
  engageTutor(client.company, MASTER, 1);
  for (const id of ids) give(client.company, [itemIds.collection + id, 1]);
  give(client.company, [itemIds.collectionBaby, 100]);
  return client;
}
/**
 * An empty record gives three undefined values.
 */
const state = ({ company }: TestClient, record: number) => {
  const { lv, stage, tutor } = pieceAt(company, record) ?? {};
  return [lv, stage, tutor];
};
/**
 * Each entry is the record worn at that place, with 0 for nothing.
 */
const wornIn = ({ company }: TestClient, tutor: number) =>
  [0, 1, 2, 3].map((place) => company.tutors.GetTutorWearCangPin(tutor - 1, place));

test('a tutor wears what fits him, and has more force by what it gives', async () => {
  // Records: 1 pen, 2 lamp, 3 harp, 4 ticket, 5 score.
  const client = await collect('wanda', PEN, LAMP, HARP, TICKET, SCORE);
  const { tutors } = client.company;
  const before = tutors.GetTutorForce(TUTOR - 1);
  // Another attribute, another place, not to be worn, nothing there.
  for (const [place, record] of [
    [3, 3],
    [1, 1],
    [0, 4],
    [0, 9],
    [9, 1],
  ])
    await client.ask('cangpin_wear', TUTOR, place, record);
  expect([wornIn(client, TUTOR), tutors.GetTutorForce(TUTOR - 1)]).toEqual([[0, 0, 0, 0], before]);
  // The list goes by place: record 1 into the first, record 2 into the second. A 0 leaves its
  // place as it is.
  await client.ask('cangpin_quick_wear', TUTOR, '[1,2,0,0]');
  // Two simple pieces of 68 each, which belong together.
  expect([wornIn(client, TUTOR), tutors.GetTutorForce(TUTOR - 1) - before]).toEqual([
    [1, 2, 0, 0],
    68 + 68 + 120,
  ]);
  // Another tutor takes one of them; his second place is still shut.
  await client.ask('cangpin_quick_wear', MASTER, '[1,2,0,0]');
  // The pen must vanish from the first tutor's place as it moves, or two tutors would count the
  // same record.
  expect([wornIn(client, TUTOR), wornIn(client, MASTER), state(client, 1)[2]]).toEqual([
    [0, 2, 0, 0],
    [1, 0, 0, 0],
    MASTER,
  ]);
  // With the pen gone to the other tutor, taking off the lamp leaves nothing worn, so the force is
  // back at its starting value.
  await client.ask('cangpin_off', TUTOR, 1);
  expect([tutors.GetTutorForce(TUTOR - 1), state(client, 2)[2]]).toEqual([before, 0]);
});

test('levels take what lies idle, once, and end at the district', async () => {
  const client = await collect('lea', PEN, PEN, TICKET, PEN);
  const { company } = client;
  // Once worn, record 2 is no longer idle, which is why the list [2] is refused below although it
  // is a copy.
  await client.ask('cangpin_wear', TUTOR, 0, 2);
  // Among them are the target itself, a worn piece, one record named twice, an empty record, and
  // one baby more than the 100 that are there.
  const refused: [list: string, babies: number][] = [
    ['[1]', 0],
    ['[2]', 0],
    ['[3,3]', 0],
    ['[77]', 0],
    ['{}', 0],
    ['[]', 101],
    ['[-1]', 1],
  ];
  for (const [list, babies] of refused)
    expect(await client.ask('cangpin_lvup', 1, list, babies), list).toEqual([]);
  // All four pieces and all 100 babies are still there after the refusals.
  expect([state(client, 1), piecesOf(company).length, countOf(company, itemIds.collectionBaby)]).toEqual([
    [1, 0, 0],
    4,
    100,
  ]);
  expect(await client.ask('cangpin_lvup', 1, '[3]', 90)).toEqual(['OPRATE_TUTOR_CP_LV', '']);
  // The first district ends at level 5, whatever it was given.
  expect([state(client, 1)[0], pieceAt(company, 3), countOf(company, itemIds.collectionBaby)]).toEqual([
    5,
    undefined,
    10,
  ]);
  // At level 5 the district's gate stops even a single baby.
  expect(await client.ask('cangpin_lvup', 1, '[]', 1)).toEqual([]);
});

test('stages take copies only', async () => {
  const client = await collect('stan', PEN, PEN, LAMP, PEN);
  // A lamp is no copy of a pen, and an empty list offers nothing.
  expect([await client.ask('cangpin_jinjie', 1, '[3]'), await client.ask('cangpin_jinjie', 1, '[]')]).toEqual(
    [[], []],
  );
  // The second stage is for a later district.
  expect(await client.ask('cangpin_jinjie', 1, '[2,4]')).toEqual([]);
  // One copy alone is accepted, and it is one that the refused request before had named, so that
  // refusal did not consume it.
  expect([await client.ask('cangpin_jinjie', 1, '[4]'), state(client, 1)]).toEqual([
    ['OPRATE_TUTOR_CP_LV', ''],
    [1, 1, 0],
  ]);
});

test('the plan for all that a tutor wears is what is carried out', async () => {
  const client = await collect('paula', PEN, LAMP, PEN, TICKET, SCORE);
  const { company } = client;
  // Records 1 and 2 are worn from here on, which leaves 3, 4 and 5 idle to be offered.
  await client.ask('cangpin_quick_wear', TUTOR, '[1,2,0,0]');
  const offer = '[3,4,5]';
  const [name, plan] = await client.ask('cangpin_fast', TUTOR, offer, 0);
  // Asking with type 0 changes nothing: the level is still 1 and all five pieces are there.
  expect([name, state(client, 1)[0], piecesOf(company).length]).toEqual(['OPRATE_TUTOR_TUTOR_CP_FAST', 1, 5]);
  const force = company.tutors.GetTutorForce(TUTOR - 1);
  await client.ask('cangpin_fast', TUTOR, offer, 1);
  // Record 1 sits at place 0 and record 2 at place 1, hence the record less one. Level and stage
  // must match what the plan announced.
  expect(plan.wear_list.map(({ tutor_pos, lv, jieji }: any) => [tutor_pos, lv, jieji])).toEqual(
    [1, 2].map((record) => [record - 1, ...state(client, record).slice(0, 2)]),
  );
  // What the plan listed is gone, while record 5, offered but not needed, remains.
  expect([
    plan.index_list.every((record: number) => !pieceAt(company, record)),
    !!pieceAt(company, 5),
  ]).toEqual([true, true]);
  expect([countOf(company, itemIds.collectionBaby), company.tutors.GetTutorForce(TUTOR - 1) > force]).toEqual(
    [100 - plan.baby_num, true],
  );
});

test('a plan with 50000 babies takes no time', async () => {
  const client = await enterGrown('betty');
  client.company.collection.SetCangPinBaby(50_000);
  // Worn pieces are left out because a single one would make the server refuse the whole list.
  const idle = JSON.stringify(
    piecesOf(client.company).flatMap(({ record, tutor }) => (tutor ? [] : [record])),
  );
  const began = performance.now();
  const [, plan] = await client.ask('cangpin_fast', 1, idle, 0);
  // Shows that babies were really planned, so that the time measured is not that of an empty plan.
  // The limit below is ten seconds.
  expect(plan.baby_num).toBeGreaterThan(50);
  expect(performance.now() - began).toBeLessThan(10_000);
});
