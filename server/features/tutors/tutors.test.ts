/*
 * Checks tutors from end to end: requests go through a test client, and the results are read from
 * the server's own company. The helper engage gives each test a company with one tutor and a stock
 * of goods, written directly and not by request. Because ask waits until the server is done with a
 * request, the company can be read right after it. Setters and getters of tutors and artists take
 * the id minus one, hence the many subtractions.
 */
import { expect, test } from 'vitest';
import { itemIds } from '../../../content/tables/ids';
import { signArtist } from '../../game/artists';
import { countOf, give } from '../../game/goods';
import type { TestClient } from '../../game/TestClient';
import { TemplateStore } from '../../game/tables';
import { enter } from '../../game/testServer';
import { engageTutor, growthOf } from './tutors';

const { tutorNotes, tutorDiploma, tutorContract, tutorPart, coin } = itemIds;
/** A tutor of quality 4. */
const TUTOR = 3;
const ARTIST = 5;

/** A company with one tutor, and with plenty of what tutors take. */
async function engage(name: string, level = 1): Promise<TestClient> {
  const client = await enter(name);
  engageTutor(client.company, TUTOR, level);
  give(client.company, [tutorNotes, 100, tutorDiploma, 100, coin, 100_000]);
  return client;
}
const stateOf = ({ company }: TestClient) => growthOf(company, TUTOR);

test('a tutor comes once, and then as parts of his contract', async () => {
  const { company } = await enter('tina');
  const contract = [itemIds.tutor + TUTOR, 1];
  give(company, contract);
  // Index 2 belongs to tutor 3. The only copy was used to engage him, so no parts are left over.
  expect([company.tutors.GetTutorId(2), company.tutors.GetTutorDebris(2)]).toEqual([TUTOR, 0]);
  give(company, contract);
  expect(company.tutors.GetTutorDebris(2)).toBe(TemplateStore.getDaoshiTempById(TUTOR)!.compose);
});

test('lessons raise a tutor until he must study, and no more of them are taken', async () => {
  const client = await engage('lena', 9);
  const { tutors } = client.company;
  const force = tutors.GetTutorForce(TUTOR - 1);
  // At level 9 this study has no effect: the study level is still 1 below.
  await client.ask('tutor_study', TUTOR);
  // Asks for far more lessons than there are. Three are taken: 600 points less 520 leave 80, and
  // 100 notes become 97.
  await client.ask('tutor_level', TUTOR, 0xffffffff);
  // 520 points to the next level, 200 with each lesson.
  expect([stateOf(client), countOf(client.company, tutorNotes)]).toEqual([
    { lv: 10, szLv: 1, stars: 1, exp: 80 },
    97,
  ]);
  expect(tutors.GetTutorForce(TUTOR - 1)).toBeGreaterThan(force);
  // Level 10 with study level 1 is the limit, so none of these five lessons is taken.
  await client.ask('tutor_level', TUTOR, 5);
  expect(countOf(client.company, tutorNotes)).toBe(97);
  await client.ask('tutor_study', TUTOR);
  await client.ask('tutor_level', TUTOR, 1);
  expect([stateOf(client).szLv, countOf(client.company, tutorNotes)]).toEqual([2, 96]);
});

test('a star takes parts of the own contract first, then universal ones', async () => {
  const client = await engage('stella');
  const { company } = client;
  const need = TemplateStore.getDaoshi_starSort(1, 4)!.cost;
  // Own and universal parts together are one short of the need, so the request tells no result.
  give(company, [tutorPart + TUTOR, need - 3, tutorContract, 2]);
  expect(await client.ask('tutor_star_level', TUTOR)).toEqual([]);
  give(company, [tutorContract, 5]);
  const [result, data] = await client.ask('tutor_star_level', TUTOR);
  expect([result, data.lv, data.attrs.length, data.add_attrs.every((gain: number) => gain >= 0)]).toEqual([
    'OPRATE_TUTOR_STAR',
    2,
    10,
    true,
  ]);
  // All need - 3 own parts are gone, and the missing 3 came out of the 7 universal ones.
  expect([countOf(company, tutorPart + TUTOR), countOf(company, tutorContract)]).toEqual([0, 4]);
});

test('the plan for all is what is carried out, and only for those who guide an artist', async () => {
  const client = await engage('paul');
  const { company } = client;
  // This second tutor never gets an artist, so he must stay out of the plan and at level 1.
  engageTutor(company, 1);
  // Tutor 0 stands for all of them. With 0 as the last argument the server only answers with the
  // plan, with 1 it carries it out.
  const ask = (does: number) => client.ask('tutor_level', 0, does);
  expect((await ask(0))[1]).toEqual({ tutor_list: [], cost: [] });
  signArtist(company, ARTIST);
  await client.ask('tutor_cheer', TUTOR, ARTIST);
  const [, { tutor_list, cost }] = await ask(0);
  const [{ new_lv, new_shenzao }] = tutor_list;
  // The plan includes studying: a level above 10 needs study level 2.
  expect([tutor_list.length, tutor_list[0].id, new_lv > 10, new_shenzao]).toEqual([1, TUTOR, true, 2]);
  // Has to be read before the plan is carried out, since the price is checked as a difference.
  const before = countOf(company, cost[0]);
  await ask(1);
  expect([stateOf(client).lv, stateOf(client).szLv]).toEqual([new_lv, new_shenzao]);
  expect([before - countOf(company, cost[0]), growthOf(company, 1).lv]).toEqual([cost[1], 1]);
});

test('an artist has one tutor, and a tutor one artist', async () => {
  const client = await engage('gus');
  const { tutors, stars } = client.company;
  engageTutor(client.company, 1);
  signArtist(client.company, ARTIST);
  await client.ask('tutor_cheer', TUTOR, ARTIST);
  // The artist changes over to tutor 1, which must also clear him from tutor 3.
  await client.ask('tutor_cheer', 1, ARTIST);
  expect([TUTOR, 1].map((tutor) => tutors.GetTutorSupportStarId(tutor - 1))).toEqual([0, ARTIST]);
  // The test has signed only artist 5. Asking for 40 must leave both sides of the existing pairing
  // as they are.
  await client.ask('tutor_cheer', TUTOR, 40);
  expect([tutors.GetTutorSupportStarId(TUTOR - 1), stars.GetStarAsstTutor(ARTIST - 1)]).toEqual([0, 1]);
});

test('the first new name is a present, and not every name will do', async () => {
  const client = await engage('nora');
  const { company } = client;
  company.data.SetDiamond(50);
  // A refused name does not use up the present: the next name still costs no diamonds.
  expect(await client.ask('tutor_rename', TUTOR, '<b>')).toEqual(['OPRATE_STAR_NAME_FUCK_PINGBI', '']);
  await client.ask('tutor_rename', TUTOR, '若若');
  await client.ask('tutor_rename', TUTOR, '杜若君');
  // The second valid name changes neither the name nor the 50 diamonds.
  expect([company.tutors.GetTutorName(TUTOR - 1), company.data.GetDiamond()]).toEqual(['若若', 50]);
});
