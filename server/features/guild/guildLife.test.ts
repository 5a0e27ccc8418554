/*
 * Plays what members do inside a guild: building, investing, studying, shopping, sharing red
 * packets, lending artists and daily tasks. Nearly every test starts with a chairman who has
 * 10,000 contribution and a fund of 100,000, so the amounts expected later are exact differences
 * from these. Limits and times are often written straight into the data, which saves playing up to
 * them.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { TICKET } from '../../../src/features/guild/shop/investment';
import { HOUR, now } from '../../game/clock';
import { countOf, pay } from '../../game/goods';
import type { TestClient } from '../../game/TestClient';
import { TemplateStore } from '../../game/tables';
import { enter, enterGrown } from '../../game/testServer';
import { split } from './packets';

// Nobody leaves his guild while it fights.
beforeEach(() => vi.useFakeTimers({ toFake: ['Date'], now: Date.UTC(2026, 4, 4, 12, 30) }));
afterEach(() => vi.useRealTimers());

/**
 * FUND and CONTRIBUTION are goods as they appear in lists of rewards, PACKET is an item. The
 * values of an artist are stored one place lower than his number, hence ARTIST - 1 below.
 */
const [FUND, CONTRIBUTION, PACKET, ARTIST] = [71, 10, 606, 15];

/** A chairman with some money for himself and his guild. */
async function chairman(name: string) {
  // A grown company leads a guild from the start, so the guild is there without founding one.
  const client = await enterGrown(name);
  const { data, guild } = client.company;
  data.SetJiTuanGongXian(10_000);
  guild!.data.SetFund(100_000);
  return { client, data, guild: guild! };
}

test('buildings and policies are paid from the fund, by those who may, one step at a time', async () => {
  const { client, guild } = await chairman('anna');
  const { data } = guild;
  const [HALL, DORMITORY] = [0, 1];
  // Read before it is overwritten, to show that the guild came with a dormitory.
  const level = data.GetJiTuanBuildLv(DORMITORY);
  // One below the hall, which has level 4, so exactly one more step is allowed.
  data.SetJiTuanBuildLv(DORMITORY, 3);
  expect(level).toBeGreaterThan(0);
  await client.ask('jituan_buid', DORMITORY);
  // The step from 3 to 4 took 16,000 from the fund.
  expect([data.GetJiTuanBuildLv(DORMITORY), data.GetFund()]).toEqual([4, 84_000]);
  // No building gets ahead of the hall, nobody pays for a policy twice.
  await client.ask('jituan_buid', DORMITORY);
  // There is no such building, so nothing is paid.
  await client.ask('jituan_buid', 99);
  await client.ask('jituan_policy', 2);
  await client.ask('jituan_policy', 2);
  await client.ask('jituan_policy', 5);
  // Just 8000 less than before: the second request for policy 2 was free of charge and without
  // effect, and so were the refused building steps and policy 5.
  expect([data.GetJiTuanBuildLv(DORMITORY), data.GetFund()]).toEqual([4, 76_000]);
  expect([data.GetPolicyFlag(2), data.GetPolicyFlag(5)]).toEqual([true, false]);
  // Too little for the hall, so the request below must fail for want of money.
  data.SetFund(100);
  await client.ask('jituan_buid', HALL);
  data.SetFund(100_000);
  // The chairman has the first seat. Without his post even a full fund does not let him build.
  data.SetMemberZhiWei(0, 0);
  await client.ask('jituan_buid', HALL);
  expect([data.GetJiTuanBuildLv(HALL), data.GetFund()]).toEqual([4, 100_000]);
});

test('an investment brings its rewards to both, with the share of the policy, so many times a day', async () => {
  const { client, data, guild } = await chairman('ben');
  data.SetBanknote(0);
  // Enough for exactly one investment of the first kind, with no banknotes to help out.
  data.SetDollar(5000);
  const fund = guild.data.GetFund();
  // No policy is published yet, so these are the plain amounts.
  expect(await client.ask('jituan_donate', 1)).toEqual([
    'OPRATE_JITUAN_DONATE_SUCCESS',
    [CONTRIBUTION, 100, FUND, 500],
  ]);
  expect([data.GetDollar(), data.GetJiTuanGongXian(), guild.data.GetFund() - fund]).toEqual([0, 10_100, 500]);
  // The money is gone after the first time, while the daily limit is not yet reached.
  expect((await client.ask('jituan_donate', 1))[0]).toBe('OPRATE_JITUAN_DONATE_COST_NOT_ENOUGH');
  expect((await client.ask('jituan_donate', 9))[0]).toBe('OPRATE_JITUAN_DONATE_PARMS_ERROR');
  // Once this policy is published, an investment brings more to the member and to the fund.
  await client.ask('jituan_policy', 1);
  // He has a ticket, and then pays with diamonds.
  pay(client.company, [TICKET, countOf(client.company, TICKET) - 1]);
  data.SetDiamond(150);
  expect((await client.ask('jituan_donate', 3))[1]).toEqual([CONTRIBUTION, 880, FUND, 4400]);
  // The last ticket has paid for it, so the diamonds are untouched. The next one takes all 150.
  expect(data.GetDiamond()).toBe(150);
  await client.ask('jituan_donate', 3);
  expect(data.GetDiamond()).toBe(0);
  // Sets the counter to the limit of his VIP level. The limit is checked before the price, so this
  // answer comes although he has no money left.
  data.SetJiTuanGongXianCount(TemplateStore.getVipTempById(data.GetVip())!.jt_investment_num);
  expect((await client.ask('jituan_donate', 1))[0]).toBe('OPRATE_JITUAN_DONATE_MAX_COUNT');
});

test('a skill makes all artists better, as far as the science building allows', async () => {
  const { client, data, guild } = await chairman('carl');
  const { stars } = client.company;
  const before = stars.GetStarForce(ARTIST - 1);
  // The science building allows two levels at this height, so the third request below is refused.
  guild.data.SetJiTuanBuildLv(2, 2);
  await client.ask('jituan_study', 5);
  await client.ask('jituan_study', 5);
  await client.ask('jituan_study', 5);
  // There is no such skill.
  await client.ask('jituan_study', 200);
  // Two levels cost 600 together; the refused requests cost nothing.
  expect([data.GetJiTuanSkillLv(5), data.GetJiTuanGongXian()]).toEqual([2, 9400]);
  expect(stars.GetStarForce(ARTIST - 1)).toBeGreaterThan(before);
});

test('the shop sells so much to each member until it has other goods', async () => {
  const { client, data, guild } = await chairman('dora');
  const read = () => JSON.parse(guild.data.GetJiTuanShopInfo());
  // Nothing is sold under this number, but after the request the shop has its goods.
  await client.ask('jituan_buy_shop', 0);
  const [goods] = read();
  expect(read()).toHaveLength(6);
  // Buys the first goods as often as one member may. The attempt after the loop is one too many.
  for (let i = 0; i < goods.limit; i++)
    expect((await client.ask('jituan_buy_shop', goods.id))[1]).toEqual([goods.item_id, goods.item_count]);
  expect((await client.ask('jituan_buy_shop', goods.id))[0]).toBe('OPRATE_JITUAN_BUY_SHOP_NOT_COUNT');
  expect(data.GetJiTuanGongXian()).toBe(10_000 - goods.limit * goods.cost[1]);
  // A time long past, so the next request brings new goods.
  guild.memory.goodsUntil = 1;
  data.SetJiTuanGongXian(0);
  await client.ask('jituan_buy_shop', 0);
  // New goods also clear what each member has bought of the old ones.
  expect(guild.data.GetMemberBuyStop(0)).toBe('');
  expect((await client.ask('jituan_buy_shop', read()[0].id))[0]).toBe(
    'OPRATE_JITUAN_BUY_SHOP_COST_NOT_ENOUGH',
  );
});

test('a red packet is shared among those who come first, each once, and only so many a day', async () => {
  // The shares are drawn at random, so the sum is checked twenty times: nothing of the 300 may be
  // lost or added.
  expect([...Array(20)].every(() => split(300).reduce((a, b) => a + b) === 300)).toBe(true);
  const { client, data, guild } = await chairman('emil');
  // Reads the places for packets and leaves out the empty ones.
  const packets = () =>
    Array.from({ length: 50 }, (_, i) => guild.data.GetJiTuanRedPackeInfo(i))
      .filter(Boolean)
      .map((text) => JSON.parse(text));
  // Leaves him one packet, so the second attempt to send one finds nothing to send.
  pay(client.company, [PACKET, countOf(client.company, PACKET) - 1]);
  expect((await client.ask('jituan_send_red_envelope', 2))[0]).toBe('OPRATE_JITUAN_SEND_SUCCESS');
  expect(await client.ask('jituan_send_red_envelope', 2)).toEqual([]);
  const own = packets().find(({ own_info }) => own_info.guid === `${client.company.id}`);
  const diamonds = data.GetDiamond();
  // The same packet is named twice in one request and must still give a single share.
  const [result, share] = await client.ask('jituan_grab_red_envelope', `[${own.index},${own.index}]`);
  expect([result, share]).toEqual(['OPRATE_JITUAN_GRAB_SUCCESS', own.reward[0]]);
  expect(data.GetDiamond()).toBe(diamonds + share[1]);
  expect(await client.ask('jituan_grab_red_envelope', `[${own.index}]`)).toEqual([]);
  // He has reached his limit for the day, so even packets he has not touched give him nothing.
  data.SetJtGrabCount(TemplateStore.getJt_configTempById(1)!.award_number_times);
  const others = packets().map(({ index }) => index);
  expect(await client.ask('jituan_grab_red_envelope', JSON.stringify(others))).toEqual([]);
  // Text that is not JSON is ignored and must not make the server fail.
  expect(await client.ask('jituan_grab_red_envelope', 'x')).toEqual([]);
  // His mates take the rest, minute by minute.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 11 * 60_000 });
  await client.ask('jituan_send_red_envelope', 9);
  // All ten shares are taken, his own among them.
  expect(packets().find(({ index }) => index === own.index).list).toHaveLength(10);
});

test('a lent artist earns by the hour until he is called back, or his boss leaves the guild', async () => {
  const { client, data, guild } = await chairman('fritz');
  // There is no such artist, so not even a refusal comes back.
  expect((await client.ask('star_rent', 9999))[0]).toBeUndefined();
  expect((await client.ask('star_rent', ARTIST))[0]).toBe('OPRATE_STAR_RENT_RENT_SUCCESS');
  // Kept as a pattern, so that the start of the rent can be moved back later.
  const rent = JSON.parse(data.GetStarRentInfo());
  // His mates lend artists too, so offers are told apart by the guid of their owner.
  const ownOffers = () =>
    Array.from({ length: 20 }, (_, i) => guild.data.GetJiTuanStarRentInfo(i)).filter((text) =>
      text.includes(`"player_guid":"${client.company.id}"`),
    );
  const offers = () => ownOffers().length;
  expect([rent.id, offers()]).toEqual([ARTIST, 1]);
  // The underscore and the comma must come through unchanged in the offer.
  data.SetName('12_1,Friedrich');
  await client.ask('jituan_daily', 9, 0);
  expect(JSON.parse(ownOffers()[0]).owner).toBe('12_1,Friedrich');
  // The others see what he learns meanwhile.
  const { stars, mails } = client.company;
  stars.SetStarLv(ARTIST - 1, 99);
  // Moves the start back by ten hours, with five seconds to spare so that the tenth is surely
  // complete.
  const tenHours = () => data.SetStarRentInfo(JSON.stringify({ ...rent, time: now() - 10 * HOUR - 5 }));
  tenHours();
  client.company.update();
  expect(JSON.parse(guild.data.GetJiTuanStarRentInfo(5)).lv).toBe(99);
  await client.ask('over_star_rent', ARTIST);
  expect([data.GetStarRentInfo(), offers()]).toEqual(['', 0]);
  // What he earned, beyond the 10,000 he began with. It is compared below with the letter for an
  // equally long rent.
  const income = data.GetJiTuanGongXian() - 10_000;
  expect(income).toBeGreaterThan(0);
  await client.ask('star_rent', ARTIST);
  tenHours();
  // A chairman may not leave while others remain, so he loses his post first.
  guild.data.SetMemberZhiWei(0, 0);
  await client.ask('jituan_exit');
  expect([data.GetStarRentInfo(), offers()]).toEqual(['', 0]);
  const letters = Array.from({ length: 10 }, (_, i) => mails.GetMailItems(i));
  // After leaving, the income of the same ten hours reaches him as a letter and not directly.
  expect(letters).toContain(`${CONTRIBUTION},${income}`);
});

test('daily tasks and chests are taken once, and only when they are due', async () => {
  const { client, guild } = await chairman('gina');
  const points = guild.data.GetJtDailyTask();
  // The task is not done yet, so asking for its points changes nothing.
  await client.ask('jituan_daily', 2, 0);
  expect(guild.data.GetJtDailyTask()).toBe(points);
  // An investment is what this task counts.
  await client.ask('jituan_donate', 2);
  await client.ask('jituan_daily', 2, 0);
  await client.ask('jituan_daily', 2, 0);
  // Asked twice, paid once.
  expect(guild.data.GetJtDailyTask()).toBe(points + 20);
  const [first] = TemplateStore.data.tb_jt_mrlb_award;
  expect((await client.ask('jituan_daily', 1, 1))[1]).toEqual(first.award);
  expect(await client.ask('jituan_daily', 1, 1)).toEqual([]);
  // The shared activity is still too low for this chest.
  expect(await client.ask('jituan_daily', 4, 1)).toEqual([]);
});

test('whoever has no guild gets nothing from one', async () => {
  const hans: TestClient = await enter('hans');
  const before = hans.company.data.GetDiamond();
  expect((await hans.ask('jituan_donate', 2))[0]).toBe('OPRATE_JITUAN_DONATE_NOT_JITUAN');
  expect((await hans.ask('jituan_buy_shop', 1))[0]).toBe('OPRATE_JITUAN_BUY_SHOP_NOT_JITUAN');
  // These requests are dropped without an answer, unlike the two above, which name the reason.
  for (const name of ['jituan_buid', 'jituan_policy', 'jituan_study', 'star_rent'] as const)
    expect(await hans.ask(name, 1)).toEqual([]);
  expect(hans.company.data.GetDiamond()).toBe(before);
});
