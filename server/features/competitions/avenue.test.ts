/*
 * Plays the star avenue and the daily fight for the centre as a client would, sending requests and
 * comparing the answers with the company's data. Start times in `company.memory` are moved back so
 * that fights and half a day pass without waiting; only the midnight test replaces the clock. An
 * empty array means that the server gave no answer.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { artistsOf } from '../../game/artists';
import { HOUR } from '../../game/clock';
import type { TestClient } from '../../game/TestClient';
import { TemplateStore } from '../../game/tables';
import { enter, enterGrown } from '../../game/testServer';

const [WON, LOST] = [1, 0];

afterEach(() => vi.useRealTimers());

/** The best artists by what the current stage asks for. */
async function lineUp(player: TestClient, count = 5): Promise<void> {
  const { stars, data } = player.company;
  // The stage's row leads to another one that names the attribute it counts, so the line-up has to
  // be chosen again whenever the stage changes.
  const { highest_id } = TemplateStore.getStarlightTempById(data.GetAosId())!;
  const { attr_type } = TemplateStore.getStarlight_highestTempById(highest_id)!;
  const value = (id: number) => stars.GetStarAttr(id - 1, attr_type);
  const team = artistsOf(player.company).map(({ id }) => id);
  await player.ask(
    'aos_select_team',
    JSON.stringify(team.sort((a, b) => value(b) - value(a)).slice(0, count)),
    '',
  );
}

test('a stage is won by a fight that took its time, once, and raises the income', async () => {
  const player = await enterGrown('avenue1');
  const { data, company } = player;
  const stage = data.GetAosId();
  const income = data.GetXingHuiBiShouYi();
  const row = TemplateStore.getStarlightTempById(stage)!;
  expect(await player.ask('aos_challenge')).toEqual([]);
  await lineUp(player);
  expect((await player.ask('aos_challenge'))[0]).toBe('OPRATE_AOS_AOS_CHALLENGE');
  // Claimed right after the challenge, this victory has taken almost no time and is refused. The
  // fight is over all the same, so the next `aos_end` finds none begun and gets no answer.
  expect((await player.ask('aos_end', WON))[0]).toBe('OPRATE_AOS_AOS_FAIL');
  expect(await player.ask('aos_end', LOST)).toEqual([]);

  await player.ask('aos_challenge');
  // Fights keep their start in milliseconds, so this one now seems to have begun 20 seconds
  // earlier.
  company.memory.avenueFight! -= 20_000;
  expect(await player.ask('aos_end', WON)).toEqual([
    'OPRATE_AOS_AOS_SUCCESS',
    { award_1: row.award, award_2: row.stage_award, add_award: row.add_award },
  ]);
  expect([data.GetAosId(), data.GetXingHuiBiShouYi()]).toEqual([stage + 1, income + row.add_award]);
});

test('only whoever is far stronger wins without a fight', async () => {
  const player = await enterGrown('avenue2');
  const { data, company } = player;
  company.data.SetAosId(1);
  // No challenge comes first, so `aos_end` asks to skip the fight. Two artists do not get past
  // stage 1, five do, and at stage 100 even the best five change nothing.
  await lineUp(player, 2);
  expect(await player.ask('aos_end', WON)).toEqual([]);
  await lineUp(player);
  expect((await player.ask('aos_end', WON))[0]).toBe('OPRATE_AOS_AOS_SUCCESS');
  company.data.SetAosId(100);
  await lineUp(player);
  expect(await player.ask('aos_end', WON)).toEqual([]);
  expect(data.GetAosId()).toBe(100);
});

test('the income grows for half a day, and is paid once', async () => {
  const player = await enter('avenue3');
  const { data, company } = player;
  // A new company counts as paid up to its founding. The 20 hours are cut to 12, which bring 1200
  // at 100 an hour; the second request follows within ten minutes and brings 0.
  company.memory.avenuePaid! -= 20 * HOUR;
  const [, paid] = await player.ask('goto_aos');
  expect([paid, data.GetCurrencyXhb()]).toEqual([{ time: 12 * HOUR, award: 1200 }, 1200]);
  expect((await player.ask('goto_aos'))[1].award).toBe(0);
});

test('the centre of the stage is fought for once a day, in its order', async () => {
  const player = await enterGrown('centre1');
  const { data, company } = player;
  const [REDRAW, KEEP, REVEAL] = [0, 1, 2];
  await player.ask('c_buff', REVEAL, 1);
  await player.ask('c_challenge');
  await player.ask('c_select_team', '[2,3,4,5]', '');
  expect([data.GetCState(), data.GetCBuffId()]).toEqual([1, 0]);
  await player.ask('c_select_team', '[2,3,4,5,6]', '');
  const diamonds = data.GetDiamond();
  await player.ask('c_buff', REVEAL, 1);
  await player.ask('c_buff', REVEAL, 2);
  // Redrawing the buff already held, or 99, changes nothing and costs nothing; only the redraw to
  // 3 takes 20 diamonds.
  await player.ask('c_buff', REDRAW, 1);
  await player.ask('c_buff', REDRAW, 99);
  expect([data.GetCBuffId(), data.GetDiamond()]).toEqual([1, diamonds]);
  await player.ask('c_buff', REDRAW, 3);
  expect([data.GetCBuffId(), data.GetDiamond()]).toEqual([3, diamonds - 20]);
  await player.ask('c_buff', KEEP, 3);
  expect(await player.ask('c_end', 7000)).toEqual([]);
  company.memory.centreOpen! -= 50_000;
  // A score this high is turned down without ending the game, so the 7000 after it still counts.
  expect(await player.ask('c_end', 4_000_000_000)).toEqual([]);
  const [result, { pop, award }] = (await player.ask('c_end', 7000)) as [string, any];
  expect([result, pop, award]).toEqual([
    'OPRATE_AOS_C_END',
    7000,
    // With what his VIP level adds.
    TemplateStore.getCarry_debut_awardTempById(3)!.value1_award.map((value, i) =>
      i % 2 ? Math.floor(1.08 * value) : value,
    ),
  ]);
  expect(await player.ask('c_end', 9000)).toEqual([]);
  expect([data.GetTodayCWeiScore(), data.GetCState()]).toEqual([7000, 4]);
});

test('a game for the centre that midnight interrupts still counts, and the new day has its own', async () => {
  // Only `Date` is faked, so waiting for answers goes on as usual. The clock passes midnight to
  // 00:00:10, and at the end the game is a minute old.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 4, 20, 23, 59, 30) });
  const player = await enterGrown('centre2');
  const { data } = player;
  await player.ask('c_challenge');
  await player.ask('c_select_team', '[2,3,4,5,6]', '');
  await player.ask('c_buff', 2, 1);
  await player.ask('c_buff', 1, 1);
  vi.setSystemTime(Date.now() + 40_000);
  await player.ask('ping_pong');
  vi.setSystemTime(Date.now() + 20_000);
  expect((await player.ask('c_end', 7000))[0]).toBe('OPRATE_AOS_C_END');
  expect([data.GetTodayCWeiScore(), data.GetCState()]).toEqual([0, 0]);
});
