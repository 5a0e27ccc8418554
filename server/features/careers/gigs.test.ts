/*
 * Plays a period of gigs through the test client: a judge is drawn, a lineup of a tutor and three
 * artists is accepted, and gigs are placed, finished and collected for rewards and score. Requests
 * go out through ask, and the results are read from the company's data. Times and scores are
 * written straight into that data, so that no test has to wait. The order matters: without a judge
 * no lineup can be chosen, and without a lineup there are no offers.
 */
import { expect, test } from 'vitest';
import { chestOf, GigRequest, readOffers, taskOf } from '../../../src/features/careers/gigs/gigs';
import { HOUR, now } from '../../game/clock';
import { timesDone } from '../../game/deeds';
import { countOf } from '../../game/goods';
import type { TestClient } from '../../game/TestClient';
import { TemplateStore } from '../../game/tables';
import { enterGrown } from '../../game/testServer';

const { OPEN, CHANGE_JUDGE, PLACE, REFRESH, RESET, COLLECT, CHEST, FINISH, UPDATE } = GigRequest;
const DIAMOND = 1;
/**
 * The states of a slot: still running, ready to be collected, and collected.
 */
const [WAITING, FINISHED, COMPLETED] = [0, 1, 2];

/**
 * What is sent along travels as a JSON list of one value, or as an empty string if there is none.
 */
const ask = (player: TestClient, request: number, what?: unknown) =>
  player.ask('tonggao_opt', request, what === undefined ? '' : JSON.stringify([what]));
const offers = ({ data }: TestClient) => readOffers(data.GetStarTongGaoTaskList());
/**
 * A slot is in use when it holds the id of a gig, whether that is running or collected.
 */
const filled = ({ data }: TestClient) => [0, 1, 2, 3, 4].filter((slot) => data.GetStarTongGaoId(slot) > 0);

/** A tutor whom the judge lets in, and one whom he does not. */
function tutors({ data }: TestClient): [free: number, barred: number] {
  // Byte 0 holds the judge of the period. He bars tutors whose main attribute is in his limit; the
  // first tutor of each kind is taken, or 0 if there is none. After a change of judge this must be
  // asked again.
  const { limit } = TemplateStore.getAnnouncement_influenceTempById(data.GetStarTongGaoByte(0))!;
  const all = TemplateStore.data.tb_daoshi.filter(({ id }) => id < 8);
  return [false, true].map(
    (isBarred) => all.find(({ major_attr }) => limit.includes(major_attr) === isBarred)?.id ?? 0,
  ) as [number, number];
}
const lineup = (daoshi: number, star: number[]) => JSON.stringify({ daoshi, star });

async function begin(account: string): Promise<TestClient> {
  const player = await enterGrown(account);
  // The judge has to be drawn before tutors can tell whom he lets in.
  await ask(player, OPEN);
  await player.ask('tonggao_sz', lineup(tutors(player)[0], [4, 5, 6]));
  return player;
}

/** Takes the first gig that fits, with other ones if need be. */
async function take(player: TestClient): Promise<void> {
  const before = filled(player).length;
  // Refilled on every call so that new offers can be paid for. A test that counts diamonds has to
  // set or read them afterwards.
  player.company.data.SetDiamond(50_000);
  // Needs an empty slot: with all five in use the number could never change and the loop would not
  // end.
  while (filled(player).length === before) {
    // Places are sent counting from one. The check before each request keeps a second gig from
    // being taken once one has fitted.
    for (const i of offers(player).keys())
      if (filled(player).length === before) await ask(player, PLACE, i + 1);
    if (filled(player).length === before) await ask(player, REFRESH);
  }
}

test('a period begins with a judge, who can be replaced until a lineup that he accepts is there', async () => {
  const player = await enterGrown('judged');
  const { data, company } = player;
  // Nothing has been opened yet, so this must have no effect.
  await ask(player, PLACE, 1);
  await ask(player, OPEN);
  const judge = data.GetStarTongGaoByte(0);
  expect([judge > 0, offers(player)]).toEqual([true, []]);
  const money = data.GetDiamond();
  await ask(player, CHANGE_JUDGE);
  expect([data.GetStarTongGaoByte(0) !== judge, data.GetDiamond()]).toEqual([true, money - 20]);
  // Read after the change, since the new judge may bar others than the old one did.
  const [free, barred] = tutors(player);
  // Somebody barred, missing, there twice, or not of the company.
  for (const wrong of [
    lineup(barred, [4, 5, 6]),
    lineup(free, [4, 5, 0]),
    lineup(free, [4, 4, 5]),
    lineup(free, [4, 5, 9]),
    '[',
  ])
    await player.ask('tonggao_sz', wrong);
  expect([data.GetTongGaoSzInfo(), offers(player)]).toEqual(['', []]);
  await player.ask('tonggao_sz', lineup(free, [4, 5, 6]));
  // With an accepted lineup the judge is fixed: the lineup stays and no further 20 diamonds are
  // taken.
  await ask(player, CHANGE_JUDGE);
  expect([data.GetTongGaoSzInfo(), data.GetDiamond()]).toEqual([lineup(free, [4, 5, 6]), money - 20]);
  expect(offers(player).every(({ score }) => score > 0)).toBe(true);
  company.data.SetDiamond(0);
});

test('a gig runs for its hours, or is paid for by the half hour, and gives its reward once', async () => {
  const player = await begin('worker');
  const { data, company } = player;
  await take(player);
  const { time } = taskOf(data.GetStarTongGaoId(0))!;
  // The end is stored as a time in seconds; a few seconds are allowed for the run of the test.
  expect(Math.abs(data.GetStarTongGaoTime(0) - now() - time * HOUR)).toBeLessThan(5);
  // The privilege makes the next one faster.
  company.data.SetPrivilegeGiftTime(3, 1);
  await take(player);
  const next = taskOf(data.GetStarTongGaoId(1))!;
  // With the privilege a gig lasts 0.8 of its hours, so one of 5 hours would take 4.
  expect(Math.abs(data.GetStarTongGaoTime(1) - now() - 0.8 * next.time * HOUR)).toBeLessThan(5);
  // Slots 0 and 1 are still running, 7 and -1 do not exist; none may be collected.
  for (const slot of [0, 1, 7, -1]) await ask(player, COLLECT, slot);
  expect(data.GetStarTongGaoState(0)).toBe(WAITING);
  // 1830 seconds are half an hour and 30 seconds more, so a second half hour has begun. The price
  // is 10 diamonds: 9 change nothing, and 10 are used up.
  company.data.SetStarTongGaoTime(0, now() + 1830);
  company.data.SetDiamond(9);
  await ask(player, FINISH, 0);
  expect([data.GetStarTongGaoState(0), data.GetDiamond()]).toEqual([WAITING, 9]);
  company.data.SetDiamond(10);
  await ask(player, FINISH, 0);
  expect([data.GetStarTongGaoState(0), data.GetDiamond()]).toEqual([FINISHED, 0]);
  const coins = data.GetDollar();
  const [result, reward] = (await ask(player, COLLECT, 0)) as [string, number[]];
  expect([result, data.GetDollar() - coins]).toEqual(['OPRATE_STAR_TONGGAO_TASK_SUCCESS', reward[1]]);
  // A second request gets no answer at all, and the score has been added just once.
  expect(await ask(player, COLLECT, 0)).toEqual([]);
  expect([data.GetStarTongGaoState(0), data.GetStarTongGaoAllScore()]).toEqual([
    COMPLETED,
    data.GetStarTongGaoScore(0),
  ]);
});

test('five gigs fit into a day, the score opens chests, and a reset keeps it', async () => {
  const player = await begin('busy');
  const { data, company } = player;
  for (const slot of [0, 1, 2, 3, 4]) {
    await take(player);
    // Gigs fill the slots in order, so the one just taken is in this slot and is made to end a
    // second ago.
    company.data.SetStarTongGaoTime(slot, now() - 1);
  }
  expect(filled(player)).toHaveLength(5);
  await ask(player, UPDATE);
  for (const slot of [0, 1, 2, 3, 4]) await ask(player, COLLECT, slot);
  const { score } = chestOf(company.data)!;
  // One point too few leaves the chest shut. The exact score opens it, and the second request
  // opens no other, as the score is not used up but the next chest is not reached.
  company.data.SetStarTongGaoAllScore(score - 1);
  await ask(player, CHEST);
  expect(data.GetTongGaoBoxId()).toBe(0);
  company.data.SetStarTongGaoAllScore(score);
  await ask(player, CHEST);
  await ask(player, CHEST);
  expect([data.GetTongGaoBoxId(), data.GetStarTongGaoAllScore()]).toEqual([1, score]);
  const before = countOf(company, DIAMOND);
  await ask(player, RESET);
  expect([filled(player), before - data.GetDiamond(), data.GetStarTongGaoAllScore()]).toEqual([
    [],
    20,
    score,
  ]);
  // At 200 in this byte the reset is refused. Money cannot be the reason, because take has just
  // set 50,000 diamonds, so the new gig stays in slot 0.
  company.data.SetStarTongGaoByte(3, 200);
  await take(player);
  await ask(player, RESET);
  expect(filled(player)).toEqual([0]);
});

test('with a new day everything begins anew, and rewards that were left come by mail', async () => {
  const player = await begin('late');
  const { data, company } = player;
  await take(player);
  // The last chest is the one with diamonds.
  company.data.SetTongGaoBoxId(2);
  const { score, reward } = chestOf(company.data)!;
  // One point is missing for the chest, and the gig that was not collected has to bring it.
  company.data.SetStarTongGaoAllScore(score - 1);
  // Moves the remembered day back by one, so that the next request finds a new day.
  company.memory.day!--;
  await ask(player, UPDATE);
  expect([filled(player), data.GetStarTongGaoByte(0), data.GetTongGaoSzInfo(), offers(player)]).toEqual([
    [],
    0,
    '',
    [],
  ]);
  const mails = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9].map((place) => company.mails.GetMailTitle(place));
  expect(mails).toContain('艺人通告');
  // A gig that the new day settles counts as performed, although nobody collected it.
  expect(timesDone(company, 'performing')).toBe(1);
  // With the chest that they would have opened.
  const [diamonds, count] = reward;
  // The items are one list with commas, so the pair must begin and end at a comma or an edge;
  // otherwise 1,50 would also be found within 11,500.
  expect(company.mails.GetMailItems(mails.indexOf('艺人通告'))).toMatch(
    new RegExp(`(^|,)${diamonds},${count}(,|$)`),
  );
});
