/*
 * Plays the record sales through a test server: one test sells records and opens the chests of the
 * goals, the other moves the clock a week ahead and looks at the letters and the reset. Both send
 * messages as a client would, then compare the answers with the tables and the guild's data.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { DAY } from '../../game/clock';
import { TemplateStore } from '../../game/tables';
import { enterGrown } from '../../game/testServer';
import { world } from '../../game/world';
import { placeOf } from './members';

// Gives the real clock back even if a test fails halfway, so that a shifted date does not reach
// the next one.
afterEach(() => vi.useRealTimers());

test('each record is sold once a day, brings more if it fits the theme, and so the guild reaches its goals', async () => {
  const anna = await enterGrown('anna');
  const { company } = anna;
  const guild = company.guild!;
  const records = async () => {
    anna.call('jituan_pve_record_list', '');
    return JSON.parse((await anna.next('jituan_pve_record_list')).data) as {
      code_id: number;
      sale: number;
    }[];
  };
  const { song_id, add } = TemplateStore.getJt_pve_titleTempById(world.global.GetJiTuanPveGenre())!;
  // The same comparison as the server makes for the bonus: first label of the record against first
  // entry of the theme.
  const fits = ({ code_id }: { code_id: number }) =>
    TemplateStore.getChangpianTempById(code_id)!.label[0] === song_id[0];
  const all = await records();
  const other = all.find((one) => !fits(one))!;
  const fitting = all.find(fits)!;
  // Read before the sale, because the answer reports the progress from before it.
  const before = guild.data.GetPveExp();
  const [name, told] = await anna.ask('jituan_pve_record', other.code_id);
  expect([name, told.exp, told.old_exp]).toEqual(['OPRATE_JITUAN_PVE_LZ_REWARD', other.sale, before]);
  expect((await anna.ask('jituan_pve_record', other.code_id))[0]).toBe('OPRATE_JITUAN_PVE_LZ_FAILURE');
  expect((await records()).length).toBe(all.length - 1);
  const [, better] = await anna.ask('jituan_pve_record', fitting.code_id);
  expect(better.exp).toBe(Math.floor((fitting.sale * (100 + add)) / 100));
  // Two records are sold by now, and the refused repeat did not count. Three more make five, after
  // which the next is refused although it is still listed.
  for (const { code_id } of (await records()).slice(0, 3)) await anna.ask('jituan_pve_record', code_id);
  const next = (await records())[0];
  expect((await anna.ask('jituan_pve_record', next.code_id))[0]).toBe('OPRATE_JITUAN_PVE_LZ_FAILURE');

  const reached = guild.data.GetPveJinDu();
  const goal = TemplateStore.data.tb_jt_pve[0];
  expect(reached).toBeGreaterThan(0);
  expect(await anna.ask('jituan_pve_reward')).toEqual(['OPRATE_JITUAN_PVE_LV_REWARD', goal.target_reward]);
  // Starts at 1 because the first chest is open already: with 3 goals reached, two more requests
  // follow. The one after them gets no answer.
  for (let i = 1; i < reached; i++) await anna.ask('jituan_pve_reward');
  expect(await anna.ask('jituan_pve_reward')).toEqual([]);
  expect(guild.data.GetMemberPveJinDuReward(placeOf(guild, `${company.id}`))).toBe(reached);
});

test('on Mondays guilds are rewarded for their place, and begin anew', async () => {
  const ben = await enterGrown('ben');
  const { mails, data } = ben.company;
  const guild = ben.company.guild!;
  ben.call('jituan_pve_record_list', '');
  const [{ code_id }] = JSON.parse((await ben.next('jituan_pve_record_list')).data);
  await ben.ask('jituan_pve_record', code_id);
  const letters = () =>
    Array.from({ length: 20 }, (_, i) => mails.GetMailTitle(i)).filter((title) => title === '唱片销售战奖励')
      .length;
  const sold = guild.data.GetPveTotalExp();
  expect(letters()).toBe(0);
  // Sets three goals as reached, so that the chests do not depend on how much was sold.
  guild.data.SetPveJinDu(3);
  await ben.ask('jituan_pve_reward');
  // Replaces the date alone; timers keep running, so waiting for answers still works.
  vi.useFakeTimers({ toFake: ['Date'] });
  // The system clock counts milliseconds and DAY seconds, hence the 1000. Seven days lead into the
  // next week from whatever weekday the test runs on.
  vi.setSystemTime(Date.now() + 7 * 1000 * DAY);
  await ben.ask('jituan_pve_reward');
  expect([letters(), guild.data.GetPveJinDu(), data.GetJtPveCount()]).toEqual([1, 0, 0]);
  // Less than before but not compared with 0, since the server's members sell again right after
  // the reset.
  expect(guild.data.GetPveTotalExp()).toBeLessThan(sold);
  // He has opened two of three chests: the last one comes by letter.
  const { target_reward } = TemplateStore.data.tb_jt_pve[2];
  expect(Array.from({ length: 20 }, (_, i) => mails.GetMailItems(i))).toContain(`${target_reward}`);
});
