/*
 * Takes a grown company through certification, ceremony, levels and rewards by messages, then
 * calls the valuing functions directly to see its listed value move. A new company is the
 * counterpart that is refused. Messages are awaited one after another, since a claim depends on
 * the phase that earlier ones have reached, and a refused claim shows as an empty answer.
 */
import { expect, test } from 'vitest';
import { ClientData } from '../../../src/core/platform/ClientData';
import { Rank } from '../../../src/features/competitions/award/contest';
import { MusicData } from '../../../src/objects/company/MusicData';
import type { TestClient } from '../../game/TestClient';
import { TemplateStore } from '../../game/tables';
import { enter, enterGrown } from '../../game/testServer';
import { valueAward, valueRecord, valueScale } from './value';

const { SALES_TYPE_ZHIXIAO: FLOP, SALES_TYPE_CHAOMAI: HIT } = MusicData;
const CEREMONY = 0;
const tasks = () => TemplateStore.data.tb_shangshi_open;

/**
 * Asks for every task in table order and for the ceremony last, as that is refused while phases
 * are open. Tasks that are already flagged just get no answer, so this also works halfway through.
 */
async function list(client: TestClient): Promise<void> {
  for (const { id } of tasks()) await client.ask('listed_task', id);
  await client.ask('listed_task', CEREMONY);
  client.company.clientData.SetUInt32(ClientData.CLIENTDATA_ZJH_STATE, 1);
}

test('a company is certified step by step, gets each reward once and is then listed', async () => {
  const client = await enterGrown('lin');
  const { data, company } = client;
  const [first, second, third, fourth] = tasks();
  // Phases are still open, so there is no ceremony, and the step of the third task lies beyond the
  // current phase.
  expect(await client.ask('listed_task', CEREMONY)).toEqual([]);
  expect(await client.ask('listed_task', third.id)).toEqual([]);
  const diamonds = data.GetDiamond();
  expect(await client.ask('listed_task', first.id)).toEqual(['OPRATE_LISTED_TASK_AWARD', first.reward]);
  // A claim before the last phase flags all tasks of its phase, so the second is done without
  // being asked for.
  expect([data.GetListedTaskFlag(first.id), data.GetListedTaskFlag(second.id)]).toEqual([true, true]);
  expect(await client.ask('listed_task', first.id)).toEqual([]);
  expect(data.GetDiamond() - diamonds).toBe(first.reward[1]);
  await client.ask('listed_task', third.id);
  await client.ask('listed_task', fourth.id);
  // The last ones are claimed one by one.
  expect(tasks().map(({ id }) => data.GetListedTaskFlag(id))).toEqual([true, true, true, true, false, false]);
  // Read before the ceremony, which adds to the income and updates the artists.
  const [income, force] = [company.data.GetBanknoteBenefit(), data.GetForce()];
  await list(client);
  expect([data.GetListedTaskFlag(CEREMONY), data.GetListedId(), data.GetListedValue()]).toEqual([
    true,
    1,
    10_000,
  ]);
  expect(company.data.GetBanknoteBenefit()).toBeGreaterThan(income);
  expect(data.GetForce()).toBeGreaterThan(force);
});

test('a new company has to grow first', async () => {
  const client = await enter('lan');
  for (const { id } of tasks()) expect(await client.ask('listed_task', id)).toEqual([]);
  await client.ask('listed_up');
  await client.ask('listed_reward', 1);
  expect([client.data.GetListedId(), client.data.GetListedTaskFlag(1)]).toEqual([0, false]);
  client.call('listed_task_rank', '');
  const ranks: { guid: string; val: number }[] = JSON.parse((await client.next('listed_task_rank')).result);
  expect(ranks.map(({ val }) => val)).toEqual(ranks.map(({ val }) => val).sort((a, b) => b - a));
  // The twentieth rival has about 180000 * 0.62 ** 19 = 20 fans, and an artist with fewer falls
  // off the list of twenty.
  expect(ranks.some(({ guid }) => guid === `${client.company.id}`)).toBe(false);
});

test('records, the award show and a larger scale change what a company is worth', async () => {
  const client = await enterGrown('mei');
  const { company } = client;
  const record = (state: number) =>
    valueRecord(company, { name: '夏天|的风', state }) as { listed_diff?: number };
  // Before the listing a record has no value to change.
  expect(record(HIT)).toEqual({});
  await list(client);
  const { data } = company;
  const hit = record(HIT);
  expect(hit).toEqual({ listed_val: data.GetListedValue(), listed_diff: data.GetListedValue() - 10_000 });
  expect(hit.listed_diff).toBeGreaterThan(0);
  expect(record(FLOP).listed_diff).toBeLessThan(0);
  // The bar separates the fields, so it is dropped from the name; kept, it would make seven fields
  // of six.
  const fields = data.GetListedInfo(1).split('|');
  expect([fields.length, fields[1], Number(fields[3]), fields[5]]).toEqual([
    6,
    '1',
    hit.listed_diff,
    '夏天的风',
  ]);
  const before = data.GetListedValue();
  valueAward(company, Rank.RANK_1);
  const afterAward = data.GetListedValue();
  valueScale(company);
  expect(afterAward).toBeGreaterThan(before);
  expect(data.GetListedValue()).toBeGreaterThan(afterAward);
});

test('a level is over when all of its rewards are taken, and lost when the value falls too far', async () => {
  const client = await enterGrown('yu');
  await list(client);
  const { data } = client.company;
  const [first, second] = TemplateStore.data.tb_shangshi_run;
  const own = TemplateStore.data.tb_shangshi_reward.filter(({ guban }) => guban === first.id);
  const other = TemplateStore.data.tb_shangshi_reward.find(({ guban }) => guban === second.id)!;
  expect(await client.ask('listed_reward', own[0].id)).toEqual([]);
  data.SetListedValue(first.condition);
  // The value is high enough now, but the level stays because its rewards are still open.
  await client.ask('listed_up');
  expect(data.GetListedId()).toBe(1);
  for (const { id, reward } of own)
    expect(await client.ask('listed_reward', id)).toEqual(['OPRATE_ITEM_USE_SUCCESS', reward]);
  expect(await client.ask('listed_reward', own[0].id)).toEqual([]);
  expect(await client.ask('listed_reward', other.id)).toEqual([]);
  // The first call reaches level 2; the second changes nothing, as the rewards of that level are
  // still open.
  await client.ask('listed_up');
  await client.ask('listed_up');
  expect(data.GetListedId()).toBe(2);
  client.call('listed_rank', '');
  const { ranks, sids } = JSON.parse((await client.next('listed_rank')).result);
  expect([ranks[data.GetListedRank() - 1].guid, sids]).toEqual([`${client.company.id}`, [2, '大公司']]);
  // From the lower limit of level 2, the loss of one flop is enough to fall back to level 1.
  data.SetListedValue(second.limit[0]);
  valueRecord(client.company, { name: '雨停了', state: FLOP });
  expect(data.GetListedId()).toBe(1);
});
