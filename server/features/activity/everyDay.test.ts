/*
 * Exercises the monthly sign-in, the free disks and the wheel of the fans through a test client.
 * Each test enters under a name of its own, sends requests with `ask`, and reads or changes the
 * company's data directly. Days pass by moving the stored start of the sign-in back, hours by a
 * mocked `Date.now`.
 */
import { expect, test, vi } from 'vitest';
import { itemIds } from '../../../content/tables/ids';
import { PlayerData } from '../../../src/objects/player/PlayerData';
import { DAY } from '../../game/clock';
import { countOf } from '../../game/goods';
import { TemplateStore } from '../../game/tables';
import { enter } from '../../game/testServer';
import { pleaseFans } from './everyDay';

test('a day of the month pays once, a second time after a recharge, and a missed one for diamonds', async () => {
  const signs = await enter('signs');
  const { company } = signs;
  const { data } = company;
  const [today, missed] = [3, 1];
  // Two days between the start and now make today day 3, since the starting day counts as 1.
  data.SetSignInBeginTm(data.GetSignInBeginTm() - 2 * DAY);
  expect(await signs.ask('hd_sign', today)).toEqual([
    'OPRATE_ITEM_USE_SUCCESS',
    TemplateStore.getEveryday_signTempById(1)!.reward_3,
  ]);
  const disks = countOf(company, itemIds.disk);
  const [, count] = TemplateStore.getEveryday_signTempById(1)!.reward_3;
  await signs.ask('hd_sign', today);
  await signs.ask('hd_sign', today + 1);
  expect(countOf(company, itemIds.disk)).toBe(disks);
  data.SetPlayerBit(PlayerData.BIT_RECHARGE_SIGN, true);
  // The recharge allows one more payment for today, so two requests add `count` once.
  for (let i = 0; i < 2; i++) await signs.ask('hd_sign', today);
  expect(countOf(company, itemIds.disk)).toBe(disks + count);

  const { qiandao } = TemplateStore.getConfigTempById(1)!;
  // Enough for one missed day: day 1 takes it all, so day 2 cannot be paid for and stays unsigned.
  data.SetDiamond(qiandao);
  await signs.ask('hd_sign', missed);
  await signs.ask('hd_sign', missed + 1);
  expect([
    data.GetDiamond(),
    data.GetRepairSignInCount(),
    data.GetSignInGetBit(0),
    data.GetSignInGetBit(1),
  ]).toEqual([0, 1, true, false]);
});

test('each free disk waits for its hour and comes once', async () => {
  const disks = await enter('disks');
  const { company } = disks;
  const clock = vi.spyOn(Date, 'now');
  // `new Date()` does not go through the mocked `Date.now`, so the hour is set on the real day
  // each time.
  const at = (hour: number) => clock.mockReturnValue(new Date().setHours(hour, 30, 0, 0));
  try {
    at(9);
    expect(await disks.ask('get_disk', 0)).toEqual([]);
    at(13);
    expect((await disks.ask('get_disk', 0))[0]).toBe('OPRATE_HUODONG_DISK');
    expect([
      await disks.ask('get_disk', 0),
      await disks.ask('get_disk', 1),
      await disks.ask('get_disk', 2),
    ]).toEqual([[], [], []]);
    at(20);
    await disks.ask('get_disk', 1);
    expect([0, 1].map((i) => company.data.GetReceiveDiskFlag(i))).toEqual([true, true]);
  } finally {
    clock.mockRestore();
  }
});

test('what is done for the fans turns the wheel, and no turn comes from nothing', async () => {
  const fans = await enter('fans');
  const { company } = fans;
  expect(await fans.ask('teak_fskh')).toEqual([]);
  expect(pleaseFans(company, 70)).toEqual({ fskh_old: 0, fskh_add: 70 });
  pleaseFans(company, 150);
  // 70 and 150 make 220 points: two turns at 100 each, and 20 left over.
  expect([company.data.GetTaskFskhExp(), company.data.GetTaskFskhCount()]).toEqual([20, 2]);
  const [name, { index, reward }] = (await fans.ask('teak_fskh')) as [string, any];
  const prizes = TemplateStore.getFskhTempById(1)!.reward;
  // The index counts prizes from 1 and each takes two entries, so index 3 means `slice(4, 6)`.
  expect([name, reward]).toEqual(['OPRATE_TASK_FSKH_REWARD', prizes.slice(2 * index - 2, 2 * index)]);
});
