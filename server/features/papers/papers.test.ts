/*
 * Drives the papers and salaries through a client's requests and compares the answers and the
 * client's data with what is expected. The tests reach into the server's own company to give it
 * money or records and to move its day back. Such a change shows in the client's data after the
 * next request, so a harmless `sync_mstime` follows it.
 */
import { expect, test } from 'vitest';
import { PlayerData } from '../../../src/objects/player/PlayerData';
import { TemplateStore } from '../../game/tables';
import { enter, enterGrown } from '../../game/testServer';
import { reportRecord } from './books';

const { BIT_IS_SEE_QIYE_RIBAO, BIT_IS_SEE_QIYE_ZHOUBAO } = PlayerData;
const [HIT, GOOD] = [2, 3];
const STUDIO = 1;

test('a company has its first papers after its first day, and reads each once', async () => {
  const client = await enter('editor');
  const { company, data } = client;
  expect([data.GetQiYeRiBao(), data.GetQiYeZhouBao()]).toEqual(['', '']);
  company.data.SetBanknote(data.GetBanknote() + 700);
  // The books compare the money with the last look, so the 700 must be seen before the 500 go. In
  // a single look both would count as a gain of 200.
  await client.ask('sync_mstime', 0, 0, 0);
  company.data.SetBanknote(data.GetBanknote() - 500);
  reportRecord(company, '晨光', 900, HIT);
  reportRecord(company, '夜雨', 400, HIT);
  // Seven days back is a new day and has a Monday in between on whatever day the test runs, so
  // both papers are printed.
  company.memory.day! -= 7;
  await client.ask('sync_mstime', 0, 0, 0);
  const [day, week] = [data.GetQiYeRiBao(), data.GetQiYeZhouBao()].map((text) => JSON.parse(text));
  expect(day).toMatchObject({ chaopiao: 700, yinyuebi: 0, record: { name: '晨光', sale: 900 }, rank: 0 });
  expect(week).toMatchObject({ chaopiao: 700, record: { sale: 900 }, rank_1: 0, is_query: false });
  const isRead = () => [BIT_IS_SEE_QIYE_RIBAO, BIT_IS_SEE_QIYE_ZHOUBAO].map((bit) => data.GetPlayerBit(bit));
  expect(isRead()).toEqual([false, false]);
  await client.ask('buy_add_timer', 14, 0);
  await client.ask('qiye_zhoubao', 0, 0);
  expect([...isRead(), JSON.parse(data.GetQiYeZhouBao()).is_query]).toEqual([true, true, true]);
});

test('the papers of a grown company know all that it earns, from the first day on', async () => {
  const client = await enterGrown('heir');
  const { company, data } = client;
  // The income is per minute and the paper tells it per hour. As nothing raises it here, the
  // lowest and the highest figure are the same.
  const hourly = 60 * data.GetBanknoteBenefit();
  for (let i = 0; i < 2; i++) {
    expect(JSON.parse(data.GetQiYeRiBao())).toMatchObject({ xiaoyi_min: hourly, xiaoyi_max: hourly });
    company.memory.day! -= 1;
    await client.ask('sync_mstime', 0, 0, 0);
  }
});

test('good records lead to the target of the week, which is chosen once and pays once', async () => {
  const client = await enterGrown('aims');
  const { company, data } = client;
  const { target, award } = TemplateStore.getZmbTempById(1)!;
  // 99 is no target, 1 is taken, and 2 comes too late because a target is already chosen.
  for (const id of [99, 1, 2]) await client.ask('qiye_zhoubao', 1, id);
  expect(data.GetWeekTaskType()).toBe(1);
  const diamonds = data.GetDiamond();
  // The first record is a mere hit and does not count. Of the `target + 1` good ones after it, the
  // last is one too many and must not pay again.
  for (let i = 0; i < target + 2; i++) reportRecord(company, '晨光', 100, i ? GOOD : HIT);
  await client.ask('sync_mstime', 0, 0, 0);
  expect([data.GetWeekTaskCount(), data.GetDiamond()]).toEqual([target, diamonds + award[1]]);
});

test('salaries are paid for the day, later only what is added, and nobody loses any of his', async () => {
  const client = await enterGrown('payer');
  const { company, data } = client;
  // Gives the answer and what the company has paid, which is 0 when the request is refused.
  const pay = async (types: number[], steps: number[]) => {
    const before = company.data.GetBanknote();
    const [result] = await client.ask('staff_grant_salary', JSON.stringify(types), JSON.stringify(steps));
    return [result, before - data.GetBanknote()] as const;
  };
  const force = data.GetBuMenFight(STUDIO - 1);
  const [result, whole] = await pay([1, 2, 3, 4], [1, 0, 0, 0]);
  expect([result, whole > 0, data.GetBuildSalaryRate(0), data.GetBuildSalaryRateBit(0)]).toEqual([
    'OPRATE_BUILD_SALARY',
    true,
    1,
    true,
  ]);
  expect(data.GetBuMenFight(STUDIO - 1)).toBeGreaterThan(force);
  expect((await pay([1, 2, 3, 4], [1, 0, 0, 0]))[1]).toBe(0);
  // Refused are, among others, a step below the present one, a department named twice, a fifth
  // department and an empty list.
  for (const [types, steps] of [
    [
      [1, 2, 3, 4],
      [0, 0, 0, 0],
    ],
    [[1], [0]],
    [[1], [3]],
    [
      [1, 1],
      [2, 2],
    ],
    [[5], [1]],
    [[], []],
  ])
    expect(await pay(types, steps)).toEqual([undefined, 0]);
  // A single department pays the difference between steps 1 and 2, which is less than the whole
  // day's wages before.
  const [, added] = await pay([1], [2]);
  expect(added > 0 && added < whole).toBe(true);
  company.data.SetBanknote(0);
  expect(await pay([2], [2])).toEqual([undefined, 0]);
  // Nobody gets more, and so nothing is due.
  expect(await pay([1, 2, 3, 4], [2, 0, 0, 0])).toEqual(['OPRATE_BUILD_SALARY', 0]);
  // A new day takes the steps back to 0, and the force that came with them goes too.
  company.memory.day! -= 1;
  await client.ask('sync_mstime', 0, 0, 0);
  expect([data.GetBuildSalaryRate(0), data.GetBuildSalaryRateBit(0), data.GetBuMenFight(0)]).toEqual([
    0,
    false,
    force,
  ]);
});

test('who is paid better has not got his salary of the day by that', async () => {
  const client = await enterGrown('raiser');
  const { company, data } = client;
  company.data.SetBanknote(1e9);
  const [result] = await client.ask('staff_grant_salary', '[2]', '[1]');
  expect([result, data.GetBanknote() < 1e9, data.GetBuildSalaryRateBit(1)]).toEqual([
    'OPRATE_BUILD_SALARY',
    true,
    false,
  ]);
});
