/*
 * Plays the founding, joining, leading and leaving of guilds through test clients. A request goes
 * out with ask, the first element of the answer is compared with the name of a result code, and
 * the state is then read straight from the company and its guild. The clock stands still at a
 * fixed time before each test, so waiting times and the fight are reached by setting it forward.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GlobalWorldMsgData } from '../../../src/objects/global/GlobalWorldMsgData';
import { JituanMainData } from '../../../src/objects/guild/JituanMainData';
import { DAY, HOUR, now } from '../../game/clock';
import type { TestClient } from '../../game/TestClient';
import { enter, enterGrown } from '../../game/testServer';
import { world } from '../../game/world';
import { holdersOf, membersOf, placeOf, seat } from './members';

const { JITUAN_CEO, JITUAN_PS_MANAGER, JITUAN_MEMBER } = JituanMainData;

// While the guilds fight nobody gets another post, and nobody is removed.
beforeEach(() => vi.useFakeTimers({ toFake: ['Date'], now: Date.UTC(2026, 4, 4, 12, 30) }));
afterEach(() => vi.useRealTimers());

/**
 * Guilds keep the guids of their members as text, while the id of a company is a number.
 */
const guidOf = ({ company }: TestClient) => `${company.id}`;

/** A player who has just founded a guild. */
async function founder(name: string, verify = 0): Promise<TestClient> {
  const client = await enter(name);
  // The money has to be there before the request, since a founder who cannot pay is refused.
  client.company.data.SetDiamond(500);
  expect((await client.ask('jituan_create', `${name}的商会`, 3, verify))[0]).toBe(
    'OPRATE_JITUAN_CREATE_SUCCESS',
  );
  return client;
}

test('whoever founds a guild pays and leads it; what makes no sense changes nothing', async () => {
  const anna = await enter('anna');
  const { data } = anna.company;
  data.SetDiamond(250);
  const found = async (name: string, logo = 1) => (await anna.ask('jituan_create', name, logo, 0))[0];
  // The name fails because of its brackets. The next one is a good name, but logo 9 is beyond the
  // last of 8, and both get the same answer.
  expect(await found('<b>')).toBe('OPRATE_JITUAN_CREATE_NAME_ERROR');
  expect(await found('安娜', 9)).toBe('OPRATE_JITUAN_CREATE_NAME_ERROR');
  // This is one of the guilds that the server sets up itself.
  expect(await found('金唱片')).toBe('OPRATE_JITUAN_CREATE_NAME_REPEAT');
  // All three refusals come before the payment, so the 250 diamonds are untouched.
  expect([data.GetDiamond(), data.GetJiTuanGuid()]).toEqual([250, '']);
  expect(await found('安娜')).toBe('OPRATE_JITUAN_CREATE_SUCCESS');
  // Having a guild is checked before anything else, so the new name does not matter here.
  expect(await found('安娜二')).toBe('OPRATE_JITUAN_CREATE_HAS');
  const guild = anna.company.guild!;
  // Founding costs 200 of the 250 diamonds, and the refused second attempt costs nothing.
  expect([data.GetDiamond(), data.GetJiTuanGuid()]).toEqual([50, guild.guid]);
  expect(holdersOf(guild, JITUAN_CEO)).toEqual([placeOf(guild, guidOf(anna))]);
  // The first skill is a quest, and nothing leads to the buildings.
  await anna.ask('jituan_study', 0);
  // This works because founding sets the science building to level 1, which caps the level of
  // skills.
  expect(data.GetJiTuanSkillLv(0)).toBe(1);
  // His client holds the guild under its guid.
  expect(anna.objects.jituanmain.guid).toBe(guild.guid);
  expect(anna.objects.jituanmain.GetStr(0)).toBe('安娜');
});

test('two players meet in a guild: one applies, the other accepts, promotes, hands over and leaves', async () => {
  const ben = await founder('ben', 1);
  const carl = await enter('carl');
  const { guild } = ben.company;
  await carl.ask('jituan_apply', guild!.guid);
  // The guild wants approval and a player leads it, so no timer decides for him and the
  // application waits.
  expect([carl.company.guild, guild!.data.GetApplyCount() > 0]).toEqual([undefined, true]);
  // Who is not asked decides nothing.
  expect((await carl.ask('jituan_agree_apply', guidOf(carl), 1))[0]).toBe(
    'OPRATE_JITUAN_AGREE_APPLY_NOT_JITUAN',
  );
  expect(await ben.ask('jituan_agree_apply', guidOf(carl), 1)).toEqual([
    'OPRATE_JITUAN_AGREE_APPLY_SUCCESS',
    carl.company.id,
  ]);
  expect(carl.company.guild).toBe(guild);
  await carl.ask('jituan_exit');
  expect(carl.company.data.GetJiTuanGuid()).toBe('');
  // HOUR counts seconds and Date milliseconds, hence the factor 1000. This is five seconds before
  // the twelve hours of waiting are over; the six seconds added further down lead just past them.
  vi.setSystemTime(Date.now() + 12 * 1000 * HOUR - 5000);
  expect((await carl.ask('jituan_apply', guild!.guid))[0]).toBe('OPRATE_JITUAN_APPLY_JOIN_CD');
  vi.setSystemTime(Date.now() + 6000);
  // From now on an application is accepted at once, without an answer from ben.
  guild!.data.SetVerify(0);
  await carl.ask('jituan_apply', guild!.guid);
  const place = placeOf(guild!, guidOf(carl));
  // The first number is the place of the member, the second the post he is to get.
  expect((await carl.ask('jituan_edit_zhi_wei', 0, 3))[0]).toBe('OPRATE_JITUAN_ZHIWEI_NOT_MASTER');
  expect((await ben.ask('jituan_edit_zhi_wei', place, JITUAN_PS_MANAGER))[0]).toBe(
    'OPRATE_JITUAN_ZHIWEI_SUCCESS',
  );
  // A vice chairman removes nobody above the elite, the chairman does not just go.
  await carl.ask('jituan_kick', placeOf(guild!, guidOf(ben)));
  // This answer also shows that the removal above has failed: ben is still in the guild and still
  // its chairman.
  expect((await ben.ask('jituan_exit'))[0]).toBe('OPRATE_JITUAN_EXIT_CEO_EXIT');
  await carl.ask('chat_send', GlobalWorldMsgData.CHAT_TYPE_JITUAN, '大家好');
  expect(guild!.chat.GetJiTuanChatMsg(0)).toBe('大家好');
  await ben.ask('jituan_edit_zhi_wei', place, JITUAN_CEO);
  // Handing over moves the post: the new chairman is the sole holder, so ben has lost it.
  expect([guild!.data.GetMemberZhiWei(place), holdersOf(guild!, JITUAN_CEO)]).toEqual([JITUAN_CEO, [place]]);
  // The same request as before now succeeds, because carl has become chairman.
  await carl.ask('jituan_kick', placeOf(guild!, guidOf(ben)));
  expect([ben.company.guild, membersOf(guild!)]).toEqual([undefined, [place]]);
  // As the last member he may go although he is chairman. The guild disappears with him, and he
  // does not have to wait before he joins another.
  await carl.ask('jituan_exit');
  expect([world.guilds.has(guild!), carl.company.data.GetJiTuanJoinCd() > now()]).toEqual([false, false]);
});

test('what a member has taken stays taken when he leaves and comes back', async () => {
  const ben = await founder('benno');
  const carl = await enter('carla');
  const guild = ben.company.guild!;
  // Clears the waiting time that leaving brings, so that he can return at once. The guild was
  // founded without approval, so applying is enough.
  const join = async () => {
    carl.company.data.SetJiTuanJoinCd(0);
    await carl.ask('jituan_apply', guild.guid);
    return placeOf(guild, guidOf(carl));
  };
  const place = await join();
  guild.data.SetPveJinDu(1);
  // Written straight into his seat, as if he had bought something in the shop.
  guild.data.SetMemberBuyStop(place, '{"1":2}');
  expect((await carl.ask('jituan_pve_reward'))[0]).toBe('OPRATE_JITUAN_PVE_LV_REWARD');
  await carl.ask('jituan_exit');
  // His seat is empty now, so what he has taken must be remembered apart from it.
  expect(guild.data.GetMemberGuid(place)).toBe('');
  // He may get another seat than before, so the place is looked up again.
  const again = await join();
  // An empty answer means that the reward is not given a second time.
  expect(await carl.ask('jituan_pve_reward')).toEqual([]);
  expect(guild.data.GetMemberBuyStop(again)).toBe('{"1":2}');
  // While the guilds fight nobody leaves, and nobody is removed.
  vi.setSystemTime(Date.UTC(2026, 4, 4, 14, 45));
  world.update();
  expect((await carl.ask('jituan_exit'))[0]).toBe('OPRATE_JITUAN_EXIT_FIGHT');
  expect((await ben.ask('jituan_kick', again))[0]).toBe('OPRATE_JITUAN_KICK_FIGHT');
  expect(carl.company.guild).toBe(guild);
});

test('a grown company leads a guild with members of all posts, and some who wait outside', async () => {
  const dora = await enterGrown('dora');
  const guild = dora.company.guild!;
  const posts = [JITUAN_CEO, JITUAN_PS_MANAGER, 3, JITUAN_MEMBER].map(
    (post) => holdersOf(guild, post).length,
  );
  // Dora is seated first, so the posts for her mates start with the second of the list: two, then
  // three, and the other nine of the 14 are plain members.
  expect(posts).toEqual([1, 2, 3, 9]);
  const waiting = guild.data.GetApplyCount();
  expect(waiting).toBeGreaterThan(0);
  // An empty guid accepts everybody who waits.
  await dora.ask('jituan_agree_apply', '', 1);
  expect([guild.data.GetApplyCount(), membersOf(guild).length]).toEqual([0, 15 + waiting]);
  // Both places for this post are taken already, as counted above.
  expect((await dora.ask('jituan_edit_zhi_wei', holdersOf(guild, 3)[0], JITUAN_PS_MANAGER))[0]).toBe(
    'OPRATE_JITUAN_ZHIWEI_FULL',
  );
});

test('a guild without players decides by itself; a chairman who stays away is replaced', async () => {
  const emil = await enter('emil');
  // Now setTimeout is faked too, so that the time the leaders take to decide can be skipped.
  vi.useFakeTimers({ toFake: ['setTimeout', 'Date'], now: Date.now() });
  // This guild wants approval and has a chairman whom the server plays.
  const guild = [...world.guilds].find(({ sid, data }) => sid === 1 && data.GetName() === '老友记')!;
  await emil.ask('jituan_apply', guild.guid);
  expect(emil.company.guild).toBeUndefined();
  // Exactly the delay after which such a guild accepts an applicant.
  vi.advanceTimersByTime(5000);
  expect(emil.company.guild).toBe(guild);
  const levels = () => [0, 1, 2, 3, 4].reduce((sum, one) => sum + guild.data.GetJiTuanBuildLv(one), 0);
  const before = levels();
  guild.data.SetFund(1e6);
  // Makes the guild believe that its last day was yesterday, so the next update starts a new one
  // and its chairman spends the fund.
  guild.memory.day!--;
  emil.company.update();
  // However full the fund is, one day brings at most one policy and one level of one building.
  expect([levels(), guild.data.GetPolicyFlag(1)]).toEqual([before + 1, true]);
  const [chairman] = holdersOf(guild, JITUAN_CEO);
  guild.data.SetBit0(chairman, 0, false);
  // The chairman's time of leaving is still the moment when the guild was set up, which is too
  // recent to replace him.
  expect((await emil.ask('jituan_tanhe'))[0]).toBe('OPRATE_JITUAN_TANHE_FAIL');
  guild.data.SetMemberOfflineTm(chairman, now() - 15 * DAY);
  expect((await emil.ask('jituan_tanhe'))[0]).toBe('OPRATE_JITUAN_TANHE_SUCCESS');
  // One day, in milliseconds. The new chairman is looked for after this day and one more request.
  vi.advanceTimersByTime(1000 * DAY);
  await emil.ask('jituan_tanhe');
  expect(holdersOf(guild, JITUAN_CEO)).not.toEqual([chairman]);
});

test('a guild has no more members than its dormitory has room for', async () => {
  const fritz = await founder('fritz');
  const guild = fritz.company.guild!;
  // The founder has the first seat, so nine more, x1 to x9, make it ten. Each guid is taken from
  // the current number of members and is therefore unique.
  while (membersOf(guild).length < 10)
    seat(guild, {
      guid: `x${membersOf(guild).length}`,
      name: 'x',
      head: '',
      sex: 1,
      vip: 0,
      jiequ: 1,
      force: 1,
      titles: 0,
    });
  const gina = await enter('gina');
  // No approval is needed here, so a full house is the sole reason for the refusal.
  expect((await gina.ask('jituan_apply', guild.guid))[0]).toBe('OPRATE_JITUAN_APPLY_MEMBER_FULL');
  expect(gina.company.guild).toBeUndefined();
});
