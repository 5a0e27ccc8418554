/*
 * Plays the guild's banquet, negotiations and trees through real requests: a test enters a grown
 * company, sends asks by name and then reads the company's and the guild's data to see what
 * changed. Time is moved by hand through one helper, which also lets the world catch up. Many
 * steps ask for the same thing twice and check that the second ask changes nothing, so the order
 * of asks and waits matters.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { DAY, MINUTE } from '../../game/clock';
import { enterGrown } from '../../game/testServer';
import { world } from '../../game/world';

/** Among the daily tasks of the guild. */
const WATERING = 3;
/** What a company asks of its own tree. */
const INVITE = 3;

beforeEach(() => {
  // Faking only Date leaves real timers running, so awaited answers still arrive.
  vi.useFakeTimers({ toFake: ['Date'] });
});
afterEach(() => {
  vi.useRealTimers();
  // Gives back the real Math.random that the negotiations replace.
  vi.restoreAllMocks();
});

/** Time that passes until the server has something to say. */
function wait(ms: number): void {
  // Takes milliseconds, while MINUTE and DAY count seconds, hence the factor 1000 in the calls.
  // The world is updated once after the whole jump, not minute by minute.
  vi.setSystemTime(Date.now() + ms);
  world.update();
}

test('the chairman opens a banquet, all bring something, each eats once, and then there is another one', async () => {
  const anna = await enterGrown('anna');
  const { data } = anna.company;
  const guild = anna.company.guild!.data;
  const fund = guild.GetFund();
  await anna.ask('jituan_atc_hdl_reward');
  await anna.ask('jituan_atc_open_hdl');
  await anna.ask('jituan_atc_open_hdl');
  // Two asks to open cost 3000 once.
  expect(guild.GetFund()).toBe(fund - 3000);

  // Six asks leave a count of three; the others must not add to it.
  for (const id of [1, 1, 0, 99, 5, 1]) await anna.ask('jituan_atc_hdl_add', id);
  expect([data.GetJtHdlCount(), guild.GetJiTuanHdlLv() > 0]).toEqual([3, true]);
  const alone = guild.GetJiTuanHdlLv();
  wait(3 * 1000 * MINUTE);
  // Anna has asked for nothing since, so this rise comes from the others.
  expect(guild.GetJiTuanHdlLv()).toBeGreaterThan(alone);

  const before = data.GetJiTuanGongXian();
  await anna.ask('jituan_atc_hdl_reward');
  expect(data.GetJiTuanGongXian()).toBe(before);
  // Three minutes were too early for the meal; this passes the five-minute mark by two seconds.
  wait(2 * 1000 * MINUTE + 2000);
  expect((await anna.ask('jituan_atc_hdl_reward'))[0]).toBe('OPRATE_JITUAN_ACT_HDL_REWARD');
  const after = data.GetJiTuanGongXian();
  await anna.ask('jituan_atc_hdl_reward');
  expect([after > before, data.GetJiTuanGongXian() - after]).toEqual([true, 0]);

  wait(10 * 1000 * MINUTE);
  expect(guild.GetJiTuanHdlTime()).toBe(0);
  // Nobody of the players opens the next one.
  wait(3 * 1000 * MINUTE);
  expect([guild.GetJiTuanHdlTime() > 0, data.GetJtHdlCount()]).toEqual([true, 0]);
});

test('whoever has eaten in his old guild finds a place at the table of the new one', async () => {
  vi.setSystemTime(Date.UTC(2026, 4, 4, 12, 30));
  const [anna, berta] = [await enterGrown('anna2'), await enterGrown('berta2')];
  const { data, guild } = berta.company;
  await berta.ask('jituan_atc_open_hdl');
  wait(6 * 1000 * MINUTE);
  await berta.ask('jituan_atc_hdl_reward');
  await berta.ask('jituan_edit_zhi_wei', 1, 1);
  await berta.ask('jituan_exit');
  const join = async () => {
    data.SetJiTuanJoinCd(0);
    anna.company.guild!.data.SetVerify(0);
    await berta.ask('jituan_apply', anna.company.guild!.guid);
  };
  await anna.ask('jituan_atc_open_hdl');
  // By the first test a banquet has ended after some fifteen minutes and feeds guests after five,
  // so 20 and then 6 minutes go past both marks.
  wait(20 * 1000 * MINUTE);
  await anna.ask('jituan_atc_open_hdl');
  wait(6 * 1000 * MINUTE);
  await join();
  // `guild` was read before berta left, so it still means her old guild.
  expect([berta.company.guild, berta.company.guild === guild]).toEqual([anna.company.guild, false]);
  expect((await berta.ask('jituan_atc_hdl_reward'))[0]).toBe('OPRATE_JITUAN_ACT_HDL_REWARD');
});

test('three negotiations a day: won hands add up, a lost one stays lost until luck is paid for', async () => {
  const ben = await enterGrown('ben');
  const { data } = ben.company;
  const chance = vi.spyOn(Math, 'random');
  const play = async (part: number, hand = 0) => {
    // The value stays set after the call, so later asks also draw it until the next play.
    chance.mockReturnValue(part);
    return (await ben.ask('jituan_atc_cq', 1, hand))[1];
  };
  const [WON, DRAW, LOST] = [0, 0.4, 0.9];
  expect((await ben.ask('jituan_atc_cq', 1, 0))[0]).toBe('OPRATE_JITUAN_ACT_CQ_FAILURE');
  await ben.ask('jituan_atc_cq', 0, 0);
  expect(await play(WON, 2)).toEqual({ id: 2, state: 0, hand_state: 2 });
  expect(await play(DRAW)).toEqual({ id: 2, state: 1, hand_state: 0 });
  expect(await play(LOST, 1)).toEqual({ id: 2, state: 2, hand_state: 1 });
  // Even a winning draw with another hand returns the lost result unchanged, hand 1 included.
  expect(await play(WON, 0)).toEqual({ id: 2, state: 2, hand_state: 1 });
  const diamonds = data.GetDiamond();
  await ben.ask('jituan_atc_cq', 2, 0);
  await ben.ask('jituan_atc_cq', 2, 0);
  expect(data.GetDiamond()).toBe(diamonds - 20);
  await play(WON);
  const earned = data.GetJiTuanGongXian();
  await ben.ask('jituan_atc_cq_reward');
  await ben.ask('jituan_atc_cq_reward');
  // The 132 is the sum of both reward asks, so the second one paid nothing.
  expect([data.GetJiTuanGongXian() - earned, data.GetJtCaiQuanId()]).toEqual([132, 0]);
  // With the round above, this makes four attempts, yet the count stops at three.
  for (let i = 0; i < 3; i++) {
    await ben.ask('jituan_atc_cq', 0, 0);
    await ben.ask('jituan_atc_cq_reward');
  }
  expect(data.GetJtCaiQuanCount()).toBe(3);
});

test('members help each other with their trees, and talk', async () => {
  const carl = await enterGrown('carl');
  const { data, guild } = carl.company;
  const treeOf = (place: number) => JSON.parse(guild!.data.GetMemberTree(place));
  const places = Array.from({ length: 15 }, (_, i) => i);
  const young = places.find((place) => place > 0 && treeOf(place).jindu < 100)!;
  // A copy of the number from before the watering, since treeOf parses the tree anew at each call.
  const { jindu } = treeOf(young);
  for (const guid of [guild!.data.GetMemberGuid(young), '', 'nobody'])
    await carl.ask('tree_targe_opt', 0, guid);
  expect([treeOf(young).jindu, treeOf(0).water]).toEqual([jindu + 20, {}]);
  // Counted from the trees that bear carl's id, so the expected task value follows the guild's
  // actual trees.
  const watered = places.filter((place) => treeOf(place).water[carl.company.id]);
  expect(data.GetJtDailyTaskVal(WATERING)).toBe(watered.length);

  const grown = data.GetTreeExp();
  for (let i = 0; i < 2; i++) await carl.ask('planting_tree', INVITE);
  expect(data.GetTreeExp()).toBe(grown + 20);

  // Must be read before the harvest, and after the watering, which can bring trees up to 100.
  const ripe = places.filter((place) => place > 0 && treeOf(place).jindu === 100);
  const coins = data.GetDollar();
  const [, rewards] = await carl.ask('tree_targe_opt', 1, '');
  expect([data.GetTreeExtract(), data.GetDollar() - coins]).toEqual([ripe.length, rewards[1]]);
  expect(await carl.ask('tree_targe_opt', 1, '')).toEqual([]);
  wait(2 * 1000 * DAY);
  expect(treeOf(ripe[0])).toMatchObject({ jindu: 0, extracts: {} });

  expect(guild!.chat.GetJiTuanChatMaxId()).toBe(4);
});
