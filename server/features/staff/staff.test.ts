/*
 * Tests staff from jobs and growth to dismissal and recruiting, mostly with a small company that
 * openAnna sets up. Requests go through the client as in play, while money and extra staff are set
 * directly on the company. Many checks repeat a request or send a wrong one, to show that nothing
 * is paid or given twice.
 */
import { expect, test, vi } from 'vitest';
import { abilityOf, benefitOf } from '../../../src/features/staff/worth';
import type { StaffData } from '../../../src/objects/company/StaffData';
import { timesDone } from '../../game/deeds';
import { TemplateStore } from '../../game/tables';
import { enter, enterGrown } from '../../game/testServer';
import { hire, workerOf } from './staff';

/**
 * ZHAO, ZHEN and WU are ids of staff, the other two are ids of jobs. Getters count from 0, so ZHAO
 * is found at index 0.
 */
const [ZHAO, ZHEN, STUDIO_JOB, LOCKED_JOB, WU] = [1, 2, 1, 2, 8];
const DISMISSED = 0;
const STUDIO = 0;

test('whoever gets a job makes his department better, and only one can have it', async () => {
  const { ask, company, data } = await openAnna('seats');
  const worth = () => [data.GetBuMenFight(STUDIO), data.GetBuildBenefit(STUDIO), data.GetBanknoteBenefit()];
  // The worth before anybody is seated; the last check of this test comes back to exactly these
  // numbers.
  const [force, own, all] = worth();
  // The department of somebody else, a job that is locked, nobody.
  await ask('staff_nominate', ZHEN, STUDIO_JOB);
  await ask('staff_nominate', ZHAO, LOCKED_JOB);
  await ask('staff_nominate', 200, 250);
  expect(worth()).toEqual([force, own, all]);
  await ask('staff_nominate', ZHAO, STUDIO_JOB);
  const [ability, income] = [abilityOf, benefitOf].map((value) => value(workerOf(company, ZHAO)!));
  expect(worth()).toEqual([force + ability, own + income, all + income]);
  // WU takes the job from ZHAO, whose own entry must then be 0.
  hire(company, WU);
  await ask('staff_nominate', WU, STUDIO_JOB);
  expect([data.GetbuildJobStaff(0), ...[ZHAO, WU].map((id) => company.staff.GetStaffJobs(id - 1))]).toEqual([
    WU,
    0,
    STUDIO_JOB,
  ]);
  expect(worth()[1]).toBe(own + benefitOf(workerOf(company, WU)!));
  // Dismissal also empties the seat, and the department loses what he brought.
  await ask('staff_dismissal', WU);
  expect([worth(), data.GetbuildJobStaff(0)]).toEqual([[force, own, all], 0]);
});

test('levels and stars are paid; sending somebody away and winning him back brings nothing', async () => {
  const { ask, company, data } = await openAnna('growth');
  const { staff } = company;
  const { cost } = TemplateStore.getStaff_lvTempSort(1, 2)!;
  // One banknote short of the price, so the first request changes nothing.
  company.data.SetBanknote(cost[1] - 1);
  await ask('staff_level', ZHAO);
  company.data.SetBanknote(cost[1]);
  // The first request spends everything, the second finds no money, and 99 and 0 name nobody, so
  // the level ends at 2.
  for (const id of [ZHAO, ZHAO, 99, 0]) await ask('staff_level', id);
  expect([staff.GetStaffLevel(0), data.GetBanknote()]).toEqual([2, 0]);
  const star = TemplateStore.getStaff_StarTempSort(1, 2)!;
  company.data.SetSignaturePen(star.cost[1]);
  // A cost lists items and counts in turn: entry 1 counts the pens, entry 3 the banknotes.
  company.data.SetBanknote(star.cost[3]);
  await ask('staff_star', ZHAO);
  expect([staff.GetStaffStar(0), data.GetSignaturePen(), data.GetBanknote()]).toEqual([2, 0, 0]);

  // Level and star were both paid in banknotes, and the refund puts them together.
  const banknotes = cost[1] + star.cost[3];
  expect(await ask('staff_dismissal', ZHAO)).toEqual([
    'OPRATE_ITEM_USE_SUCCESS',
    [star.cost[0], star.cost[1], cost[0], banknotes],
  ]);
  expect(await ask('staff_dismissal', ZHAO)).toEqual([]);
  expect(timesDone(company, 'recycling')).toBe(1);
  const diamonds = data.GetDiamond();
  // The second request finds him back already, so the price is paid once.
  for (let i = 0; i < 2; i++) await ask('staff_recover', ZHAO);
  const price = TemplateStore.getConfigTempById(1)!.yg_fapin_cost[1];
  expect([data.GetDiamond(), staff.GetStaffFlag(0, DISMISSED)]).toEqual([diamonds - price, false]);
  // He returns at level 1 with one star, and the refunded banknotes are still there.
  expect([staff.GetStaffLevel(0), staff.GetStaffStar(0), data.GetBanknote()]).toEqual([1, 1, banknotes]);
});

test('somebody is found by interviewers, won over by tasks, and joins with what lies in the chests', async () => {
  // A roll of 0 lies below any chance above 0, so luck does not vary between runs.
  vi.spyOn(Math, 'random').mockReturnValue(0);
  const { ask, company, data } = await openAnna('recruiting');
  company.data.SetDollar(1e6);
  company.data.SetBanknote(1e6);
  const cost = TemplateStore.getStaff_configTempById(1)!.lt_cost[1];
  const diamonds = data.GetDiamond();
  // A small company sends one interviewer, and nobody whom it does not have.
  await ask('staff_task_zhaomu', `[99,${ZHAO},${ZHAO},${ZHEN},0]`);
  const first = data.GetStaffRecruitId();
  expect([data.GetStaffRecruitShangZhen(0), data.GetStaffRecruitShangZhen(1)]).toEqual([ZHAO, 0]);
  // The first search of the day costs nothing; one interviewer gives 5.
  expect([data.GetStaffRecruitJinDu(), data.GetDiamond()]).toEqual([5, diamonds]);
  // Without a list the same interviewer goes again. This search is paid and must find somebody
  // else.
  await ask('staff_task_zhaomu', 'null');
  const id = data.GetStaffRecruitId();
  expect([id === first, data.GetStaffRecruitJinDu(), data.GetDiamond()]).toEqual([false, 5, diamonds - cost]);

  expect(await ask('staff_task_reward', 0)).toEqual([]);
  await ask('staff_do_task');
  const [result, told] = await ask('staff_task_reward', 0);
  // The first task lifts the progress from 5 to 30.
  expect([result, told.complete, data.GetStaffRecruitJinDu()]).toEqual(['OPRATE_YG_TASK', 0, 30]);
  // The second chest is still out of reach; the first opens once and then stays silent.
  await ask('staff_task_jindu_award', 1);
  expect(await ask('staff_task_jindu_award', 0)).toHaveLength(2);
  expect(await ask('staff_task_jindu_award', 0)).toEqual([]);

  // The second task takes time, unless it is paid.
  await ask('staff_do_task');
  // The value is now the end of the wait, in seconds, and so lies ahead of the clock.
  expect(data.GetStaffRecruitTaskVal()).toBeGreaterThan(Date.now() / 1000);
  expect(await ask('staff_task_reward', 0)).toEqual([]);
  let last: any;
  // Three paid tasks lead from 30 over 55 and 80 to 100.
  for (let i = 0; i < 3; i++) [, last] = await ask('staff_task_reward', 1);
  // Four numbers are two pairs of item and count, as many as the page can show.
  expect([last.complete, last.id, last.award.length]).toEqual([1, id, 4]);
  expect([company.staff.GetStaffId(id - 1), data.GetStaffRecruitId()]).toEqual([id, 0]);

  // Whoever wants the last one of all pays nothing to look for somebody else.
  await ask('staff_task_zhaomu', 'null');
  const wanted = data.GetStaffRecruitId();
  // Everybody but the wanted one is hired, so he is the only stranger left. A search leaves him
  // out, finds nobody and takes no diamonds.
  for (const one of TemplateStore.data.tb_staff) if (one.id !== wanted) hire(company, one.id);
  const rest = data.GetDiamond();
  await ask('staff_task_zhaomu', 'null');
  expect([data.GetStaffRecruitId(), data.GetDiamond()]).toEqual([wanted, rest]);
  vi.restoreAllMocks();
});

test('whoever comes by another way while he is wanted keeps what he has learned', async () => {
  const { ask, company, data } = await openAnna('wanted');
  company.data.SetDiamond(1e5);
  await ask('staff_task_zhaomu', `[${ZHAO}]`);
  const id = data.GetStaffRecruitId();
  // He joins at level 5 with two stars while the search for him still runs.
  hire(company, id, 5, 2);
  let last: any;
  // With one interviewer, four tasks are needed to get from 5 to 100.
  for (let i = 0; i < 4; i++) [, last] = await ask('staff_task_reward', 1);
  const { staff } = company;
  expect([last.complete, staff.GetStaffLevel(id - 1), staff.GetStaffStar(id - 1)]).toEqual([1, 5, 2]);
});

test('diamonds finish more tasks than the day has; another time that is bought then begins one', async () => {
  const { ask, company, data } = await openAnna('tireless');
  const STAFF_TASK = 10;
  await ask('staff_task_zhaomu', 'null');
  // The tasks of the day are used up from the start.
  company.data.SetStaffTaskCount(TemplateStore.getStaff_configTempById(1)!.lt_finish_time);
  // Paying for a finish is still possible, but the count stays at the limit instead of passing it.
  await ask('staff_task_reward', 1);
  await ask('staff_do_task');
  expect(data.GetStaffRecruitTaskVal()).toBe(0);
  // One more time lifts the limit above the count, so the next task can begin.
  await ask('buy_add_timer', STAFF_TASK, 0);
  await ask('staff_do_task');
  expect(data.GetStaffRecruitTaskVal()).toBeGreaterThan(0);
});

test('a grown company has jobs to give and people to find', async () => {
  const { company, objects } = await enterGrown('grown');
  const staff = objects.staff as StaffData;
  // The client must hold the staff of the same company as the server.
  expect(staff.guid).toBe(company.staff.guid);
  const jobs = TemplateStore.data.tb_job.map(({ id }) => company.data.GetbuildJobStaff(id - 1));
  expect([jobs.some((id) => id > 0), jobs.includes(0)]).toEqual([true, true]);
});

/**
 * Enters a new company and raises its first department. The diamonds cover later searches and
 * winning people back. ask is bound because the tests call it apart from its client.
 */
async function openAnna(name: string) {
  const client = await enter(name);
  client.company.data.SetDiamond(1000);
  await client.ask('build_level', 1);
  return { ask: client.ask.bind(client), company: client.company, data: client.data };
}
