/*
 * Plays the guide, main quests, daily tasks, achievements and goals through test clients, and
 * checks the company's data after each request. The tests enter companies of their own, new ones
 * with `enter` and grown ones with `enterGrown`, except the last, which only compares tables.
 * State that would take long to earn is written straight into the data. A new day comes from
 * lowering `memory.day` rather than from moving the clock, and the next update or request then has
 * to notice it.
 */
import { expect, test } from 'vitest';
import { TemplateStore } from '../../game/tables';
import { enter, enterGrown } from '../../game/testServer';

const [ACTIVITY, FIRST_CHEST] = [40, 1];
test('a company gets its first artist once, and a guide that is done brings nothing', async () => {
  const anna = await enter('anna');
  const { data } = anna;
  // This choice is refused, so both values must still be zero before the valid choice is made.
  await anna.ask('yindao_star', 20);
  expect([data.GetFirstStarId(), data.GetForce()]).toEqual([0, 0]);
  expect(await anna.ask('yindao_star', 4)).toEqual(['OPRATE_STAR_NEW_ADD_SUCCESS', [1004, 1]]);
  // The choice was already made with 4, so asking for 5 must not replace it.
  await anna.ask('yindao_star', 5);
  expect(data.GetFirstStarId()).toBe(4);

  await anna.ask('complete_yindao', 2, 0, 0);
  expect([data.GetYinDaoBit(2), data.GetTotalRecord(), data.GetZhuXianVal()]).toEqual([true, 0, 0]);
});

test('quests are claimed in their order, and tasks and chests once', async () => {
  const ben = await enter('ben');
  const { data } = ben;
  // Both requests come too early: the quest has no progress yet and no activity points have been
  // earned, so neither may change anything.
  await ben.ask('complete_zhuxian', 1);
  await ben.ask('daily_task_award', FIRST_CHEST);
  expect([data.GetZhuXianId(), data.GetDailyTaskBit(FIRST_CHEST)]).toEqual([1, false]);

  // Parses the stored text again on each call, so `login` below stays a snapshot from before the
  // claim.
  const tasks = () => JSON.parse(data.GetDailyTask());
  const [login] = tasks();
  expect(login).toEqual({ id: 1, val: 1, state: 0 });
  await ben.ask('complete_daily_task', login.id);
  // The second claim meets state 1 and is dropped; otherwise the points would be 80 instead of 40.
  await ben.ask('complete_daily_task', login.id);
  expect([tasks()[0].state, data.GetDailyTaskExp()]).toEqual([1, ACTIVITY]);

  // The first quest is the first record.
  ben.company.data.SetTotalRecord(1);
  // `complete_zhuxian` looks at the stored progress, not at the records themselves, so that
  // progress has to catch up with the new total before the claim.
  await ben.ask('complete_yindao', 2, 0, 0);
  expect((await ben.ask('complete_zhuxian', 1))[0]).toBe('OPRATE_ZHUXIAN_SUCCESS');
  expect([data.GetZhuXianId(), data.GetZhuXianVal(), data.GetZhuXianBit(1), tasks()[1].val]).toEqual([
    2,
    0,
    true,
    1,
  ]);
  const before = data.GetDiamond();
  await ben.ask('daily_task_award', FIRST_CHEST);
  // Opening the chest counts as a deed, and that moves the second quest from 0 to 1.
  expect([data.GetZhuXianVal(), data.GetDiamond() - before]).toEqual([1, 10]);

  // A chest that he has left behind follows him into the next day.
  const { company } = ben;
  // 80 points reach the second chest. The first is already opened, so only the award of the second
  // is due by mail.
  company.data.SetDailyTaskExp(2 * ACTIVITY);
  company.memory.day!--;
  company.update();
  expect(company.mails.GetMailItems(1)).toBe(`${TemplateStore.getActivity_awardTempById(2)!.award}`);
});

test('no task asks for more main quests than are left', async () => {
  const { company } = await enter('dora');
  // Standing at the last quest leaves exactly one to do, so a task that asks for two must not be
  // dealt.
  company.data.SetZhuXianId(TemplateStore.data.tb_task.at(-1)!.id);
  // Seven days back lies in an earlier week, so weekly tasks are dealt anew along with the daily
  // ones.
  company.memory.day! -= 7;
  company.update();
  const tasks: { id: number }[] = JSON.parse(company.data.GetDailyTask());
  const rows = tasks.map(({ id }) => TemplateStore.getDaily_taskTempById(id)!);
  expect(rows.filter(({ counts }) => counts === 'quests').map(({ target }) => target)).toEqual([1]);
});

test('whoever has trained and built all there is can still open the last chest of a day', async () => {
  const { company } = await enterGrown('emil');
  const { data, stars } = company;
  const { tb_artist, tb_train, tb_bumen_lv, tb_activity_award } = TemplateStore.data;
  for (const { id } of tb_artist) {
    // Ids begin at 1 and places at 0, hence `id - 1`.
    stars.SetStarLv(id - 1, tb_train.length);
    stars.SetStarCoreFans(id - 1, stars.GetStarTotalFans(id - 1));
  }
  for (const department of [0, 1, 2, 3]) data.SetbuildLv(department, tb_bumen_lv.length);
  company.memory.day!--;
  company.update();
  const tasks: { id: number }[] = JSON.parse(data.GetDailyTask());
  const daily = tasks
    .map(({ id }) => TemplateStore.getDaily_taskTempById(id)!)
    .filter(({ classify }) => classify === 1);
  expect(daily.map(({ counts }) => counts)).toEqual(['days', 'gigs', 'festival', 'chests']);
  const chests = tb_activity_award.filter(({ classify }) => classify === 1);
  // An award is a flat list of items and counts, so `award[1]` is the count of its first item,
  // here the activity points.
  const points = daily.reduce((sum, { award }) => sum + award[1], 0);
  expect(points).toBeGreaterThanOrEqual(chests.at(-1)!.target_activity);
});

test('achievements, levels and goals pay for what a grown company has done', async () => {
  const carl = await enterGrown('carl');
  const { data, company } = carl;
  expect([data.GetZhuXianId() > 3, data.GetAchievementVal(3)]).toEqual([true, 120]);
  // No task asks for main quests that are all done.
  const tasks: { id: number }[] = JSON.parse(data.GetDailyTask());
  expect(tasks.filter(({ id }) => TemplateStore.getDaily_taskTempById(id)!.counts === 'quests')).toEqual([]);
  const [told, { id, reward }] = await carl.ask('achievement_award', 2, 0);
  expect([told, id.length > 0, reward.length > 0]).toEqual([
    'OPRATE_ACHIEVEMENT_ALL_AWARD_SUCCESS',
    true,
    true,
  ]);
  await carl.ask('achievement_award', 2, 0);
  expect(await carl.ask('achievement_award', 1, 1)).toEqual(['OPRATE_ACHIEVEMENT_SUCCESS', [1, 50, 2, 2000]]);
  // A slot with a count of 0 is needed, so that the 1 expected below proves exactly one claim.
  const slot = [0, 1, 2, 3, 4].find((one) => company.data.GetJieQuTaskCount(one) === 0)!;
  company.data.SetJieQuTaskVal(slot, 100);
  company.data.SetForce(1e9);
  expect((await carl.ask('complete_jiequ', slot))[0]).toBe('OPRATE_ZHUXIAN_JIEQU_SUCCESS');
  expect((await carl.ask('sale_target_award'))[0]).toBe('OPRATE_ITEM_USE_SUCCESS');
  await carl.ask('sale_target_award');
  expect([data.GetJieQuTaskCount(slot), data.GetSaleTargetCount()]).toEqual([1, 1]);
  // Targets count by the day.
  company.memory.day!--;
  await carl.ask('sale_target_award');
  expect(data.GetSaleTargetCount()).toBe(0);
});

test('no achievement and no honour asks for more than there is', () => {
  const { data } = TemplateStore;
  const [artists, cities] = [data.tb_artist.length, data.tb_mdjy_city.length];
  const achievements: Readonly<Record<number, number>> = {
    1: data.tb_jiequ.length,
    2: artists,
    6: cities,
    12: data.tb_daoshi.length,
    17: data.tb_changpian.length,
    22: data.tb_staff.length,
    30: data.tb_starlight.length,
  };
  const honours: Readonly<Record<number, number>> = { 2: artists, 5: cities };
  // A type without an entry gives `undefined`, and a comparison with that is false, so only the
  // listed types are held to a limit.
  expect(data.tb_achievement_task.filter(({ type, target }) => target > achievements[type])).toEqual([]);
  expect(data.tb_guanghui.filter(({ type, target }) => target > honours[type])).toEqual([]);
});
