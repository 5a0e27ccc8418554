/*
 * Checks plays, shop, packs and the outfit gift of one timed activity by sending the client's
 * messages and reading the company's state. Each test sets the exact goods or payment flags it
 * needs, so what is left over proves what was charged. Refused requests answer with an empty list.
 */
import { expect, test } from 'vitest';
import { countOf } from '../../game/goods';
import { TemplateStore } from '../../game/tables';
import { enter } from '../../game/testServer';
import { world } from '../../game/world';

const [DECK, POINTS, RARE] = [35, 36, 6];
const [ITEMS, FOR_MONEY] = [1, 3];

test('plays cost decks and bring as many prizes, and points; rare ones are told to everybody', async () => {
  const player = await enter('dj');
  const { company } = player;
  company.data.SetActiveDjzy35(11);
  for (const wrong of [0, 2, 100]) expect(await player.ask('acs_djzy', wrong)).toEqual([]);
  const [result, list] = (await player.ask('acs_djzy', 10)) as [string, number[]];
  // Ten prizes of two numbers each, item and amount, and one more pair for the points make 22.
  expect([result, list.length]).toEqual(['OPRATE_HUODONG_DJ_SUCCESS', 22]);
  // Of 11 decks ten are spent, and ten plays bring 10 points each. The one deck left is too little
  // for the next ten plays.
  expect([countOf(company, DECK), countOf(company, POINTS)]).toEqual([1, 100]);
  expect(await player.ask('acs_djzy', 10)).toEqual([]);
  let rare: number | undefined;
  while (!rare) {
    // Prizes are drawn by chance, so ten plays are paid for again and again until a rare thing is
    // among them.
    company.data.SetActiveDjzy35(10);
    const [, won] = (await player.ask('acs_djzy', 10)) as [string, number[]];
    // The newest is told first.
    const things = won.slice(0, -2).filter((_, i) => i % 2 === 0);
    // Each rare win is put in front of the earlier ones, so the last of these ten plays stands at
    // place 0. Searching from the end finds that one.
    rare = things.reverse().find((id) => TemplateStore.getItemTempById(id)!.quality >= RARE);
  }
  expect(JSON.parse(world.global.GetDjZhiYePaoMaDeng(0)).item_id).toBe(rare);
});

test('goods and packs are had by their place in the period, as often as they say', async () => {
  const player = await enter('dancer');
  const { company, data } = player;
  const [goods] = TemplateStore.data.tb_hy_djshop;
  const [pack] = TemplateStore.data.tb_hy_djlb;
  // Enough for one purchase more than the limit: at a price of 20 and a limit of 3 that is 80
  // points, of which 20 remain. The refusal that follows thus comes from the limit and not from
  // empty pockets.
  company.data.SetActiveDjzy36(goods.cost[1] * (goods.limit_times + 1));
  for (let i = 0; i < goods.limit_times; i++)
    expect(await player.ask('acs_djzy_shop', 1)).toEqual(['OPRATE_ITEM_USE_SUCCESS', goods.award]);
  // Places count from 1: the first is sold out, and 0 and 99 have no row.
  for (const place of [1, 0, 99]) expect(await player.ask('acs_djzy_shop', place)).toEqual([]);
  expect(countOf(company, POINTS)).toBe(goods.cost[1]);
  company.data.SetDiamond(pack.cost[1]);
  expect(await player.ask('acs_djzy_libao', ITEMS)).toEqual(['OPRATE_ITEM_USE_SUCCESS', pack.reward]);
  for (const place of [ITEMS, FOR_MONEY, 0, 99])
    expect(await player.ask('acs_djzy_libao', place)).toEqual([]);
  expect([data.GetDiamond(), data.GetActiveDjzyLiBaoByte(0)]).toEqual([0, 1]);
});

test('an outfit that is paid for is handed out once', async () => {
  const player = await enter('tailor');
  const { data, company } = player;
  const gift = TemplateStore.getHy_pifuTempById(data.GetBackStageByte(9))!;
  expect(await player.ask('acs_pflb')).toEqual([]);
  // The bit stands for the payment: before it is set the same request gives nothing.
  company.data.SetActivePiFuBit(0, true);
  expect(await player.ask('acs_pflb')).toEqual(['OPRATE_ITEM_USE_SUCCESS', gift.reward]);
  expect(await player.ask('acs_pflb')).toEqual([]);
  expect(countOf(company, gift.reward[0])).toBe(1);
});

test('an outfit that is paid for but not fetched follows the player when its week is over', async () => {
  const { company } = await enter('forgetful');
  const gift = TemplateStore.getHy_pifuTempById(company.data.GetBackStageByte(9))!;
  company.data.SetActivePiFuBit(0, true);
  // An end time of 1 lies long in the past, so the week is over. Setting the day back then lets
  // `update` do the daily work that sends the letter.
  company.data.SetBackStageEndTime(9, 1);
  company.memory.day!--;
  company.update();
  const { mails } = company;
  const letter = [0, 1, 2, 3].find((place) => mails.GetMailTitle(place) === '限定皮肤礼包')!;
  // The bit must be cleared with the letter, or the outfit could be had a second time.
  expect([mails.GetMailItems(letter), company.data.GetActivePiFuBit(0)]).toEqual([`${gift.reward}`, false]);
});
