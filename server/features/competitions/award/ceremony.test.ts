/*
 * Follows the daily knock-out from the call of 32 companies to the reward, which is taken on the
 * day or sent by letter after midnight. `BIT_PINGJIANG` ties the tests together: while it is unset
 * a reward is waiting, and it is set once that is taken or if the company is not called. Days pass
 * by faking `Date`, and the next request then makes the server settle what was left open.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { Rank } from '../../../../src/features/competitions/award/contest';
import { awardFor } from '../../../../src/features/competitions/award/prizes';
import { MailData } from '../../../../src/objects/player/MailData';
import { PlayerData } from '../../../../src/objects/player/PlayerData';
import { QuestType } from '../../../../src/ui/registry/QuestType';
import { DAY } from '../../../game/clock';
import type { TestClient } from '../../../game/TestClient';
import { TemplateStore } from '../../../game/tables';
import { enter, enterGrown } from '../../../game/testServer';
import { enterRecord } from './entries';

const { BIT_PINGJIANG } = PlayerData;

afterEach(() => vi.useRealTimers());

async function knockOutOf(client: TestClient) {
  client.call('pingjiang', '');
  return JSON.parse((await client.next('pingjiang')).data);
}

test('every day 32 companies meet, and the player takes the reward of his place once', async () => {
  const client = await enterGrown('ceremony-anna');
  const { company, data } = client;
  const { ranks, round_infos, player_ranks } = await knockOutOf(client);
  expect([data.GetPlayerBit(BIT_PINGJIANG), Object.keys(ranks).length]).toEqual([false, 32]);
  // The first round is split into two lists of eight fights, and the following rounds are halved
  // in the same way down to single fights for the last four places.
  const sizes = round_infos.map(({ fights }: { fights: object[] }) => fights.length);
  expect(sizes).toEqual([8, 8, 4, 4, 2, 2, 1, 1, 1, 1]);
  const places = Object.values<{ round: number }>(ranks).map(({ round }) => round);
  // Half of the companies drop out in each of the first three rounds, 16, 8 and 4, and the four
  // left take one place each, which makes 32.
  const counts = Object.values(Rank).map((rank) => places.filter((place) => place === rank).length);
  expect(counts).toEqual([16, 8, 4, 1, 1, 1, 1]);
  expect(player_ranks[company.id]).toBeGreaterThan(0);
  for (const { sex, body } of company.memory.nominees!)
    expect(TemplateStore.getHeadTempById(body)?.gender).toBe(sex - 1);
  // It ends the same however often it is asked for.
  expect((await knockOutOf(client)).round_infos).toEqual(round_infos);

  const before = data.GetDiamond();
  const { reward } = (await client.ask('pingjiang_reward'))[1];
  // A reward is a flat list of ids and amounts in turn, and id 1 is diamonds, so the amount stands
  // right after it.
  expect(data.GetDiamond()).toBe(before + reward[reward.indexOf(1) + 1]);
  await client.ask('pingjiang_reward');
  expect([data.GetDiamond(), data.GetPlayerBit(BIT_PINGJIANG)]).toEqual([before + reward[1], true]);
});

test('whoever has not taken his reward by midnight finds it in a letter', async () => {
  const [late, early] = [await enterGrown('ceremony-late'), await enterGrown('ceremony-early')];
  await early.ask('pingjiang_reward');
  const { ranks, jiequ } = await knockOutOf(late);
  const reward = awardFor(ranks[late.company.id].round, jiequ);
  const letters = ({ mails }: TestClient['company']) =>
    Array.from({ length: MailData.MAX_MAIL }, (_, i) => i)
      .filter((i) => mails.GetMailTitle(i) === '格莱美奖励')
      .map((i) => mails.GetMailItems(i).split(',').length);
  vi.useFakeTimers({ toFake: ['Date'] });
  // Hour 24 rolls over to five past midnight of the next day.
  vi.setSystemTime(new Date().setHours(24, 5, 0, 0));
  // He is told of the next ceremony without asking, or he would go to the last one.
  late.call('ping_pong');
  expect(JSON.parse((await late.next('pingjiang')).data).ranks).not.toEqual(ranks);
  for (const client of [late, early]) await knockOutOf(client);
  // Both companies were called, but the early one had set its bit by taking the reward, so only
  // the late one gets a letter, with the whole reward in it.
  expect([letters(late.company), letters(early.company)]).toEqual([[reward.length], []]);
});

test('the records of a day are judged, also if nobody comes on the next', async () => {
  const client = await enterGrown('ceremony-away');
  const { company } = client;
  await client.ask('pingjiang_reward');
  enterRecord(company, { id: 1, name: '', sale: 1e9, gold_state: 0, compound_info: [] });
  // The reward of the first ceremony is already taken, so the one letter can only come from the
  // ceremony held on the day of absence, about the record entered the day before it.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 2 * DAY * 1000 });
  await client.ask('ping_pong');
  const titles = Array.from({ length: MailData.MAX_MAIL }, (_, i) => company.mails.GetMailTitle(i));
  expect(titles.filter((title) => title === '格莱美奖励')).toHaveLength(1);
});

test('a new company is not called, and its quest rewards the first award show once', async () => {
  const client = await enter('ceremony-bob');
  const { company, data } = client;
  expect([data.GetPlayerBit(BIT_PINGJIANG), await knockOutOf(client)]).toEqual([
    true,
    { ranks: {}, round_infos: [] },
  ]);
  const before = data.GetDisk();
  // Without the award show quest this request brings nothing. With it, the first request pays and
  // sets the quest's progress to 1, and a repeat pays nothing more.
  await client.ask('buy_add_timer', 3, 0);
  expect(data.GetDisk()).toBe(before);
  company.data.SetZhuXianId(
    TemplateStore.data.tb_task.find((quest) => quest?.type === QuestType.AWARD_SHOW)!.id,
  );
  await client.ask('buy_add_timer', 3, 0);
  const after = data.GetDisk();
  await client.ask('buy_add_timer', 3, 0);
  expect([after > before, data.GetDisk(), data.GetZhuXianVal()]).toEqual([true, after, 1]);
});
