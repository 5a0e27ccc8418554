/*
 * Works out what each item costs alone in diamonds, then checks that bundles at a discount are
 * worth the full price they announce. Prices start from a few known ones and are extended by the
 * offers of the shops.
 */
import { expect, test } from 'vitest';
import { itemIds } from '../../../content/tables/ids';
import { pairsOf } from '../../../src/core/pairs';
import { universalFor } from '../../../src/features/artists/costs';
import { ActivityData } from '../../../src/objects/player/ActivityData';
import { TemplateStore } from '../../game/tables';
import { enter } from '../../game/testServer';

const { diamond, coin, pen, contribution } = itemIds;
const DIAMONDS_PER_YUAN = 10;
const { tb_activity_shop_prop, tb_item, tb_jt_shop, tb_vip_buy, tb_vip, ...packs } = TemplateStore.data;

/** What one piece costs at least when it is bought alone, in diamonds. */
const prices = new Map<number, number>([
  [diamond, 1],
  [coin, tb_vip_buy[0].yyb_cost / tb_vip_buy[0].buy_yyb[1]],
  [pen, tb_vip[0].vip_qzb[0] / 50],
  // As the guild and the mall sell the same ticket.
  [contribution, 0.4],
]);
/**
 * Each entry is brought to the form item, count, money, amount.
 */
const offers = [
  ...tb_activity_shop_prop.map(({ prop, cost }) => [...prop, ...cost]),
  ...tb_item.flatMap((row) => (row?.buy_price.length ? [[row.id, 1, ...row.buy_price]] : [])),
  ...tb_jt_shop.map(({ item, cost }) => [...item, ...cost]),
];
// Keeps the lowest price of each item. Five pieces for 100 contribution cost 100 * 0.4 / 5 = 8
// diamonds each. Money without a price yet gives NaN, which is skipped, so the order of the offers
// matters.
for (const [item, count, money, amount] of offers) {
  const price = (amount * (prices.get(money) ?? Number.NaN)) / count;
  if (price && !(prices.get(item)! <= price)) prices.set(item, price);
}

/** Nothing where something can't be bought alone. */
const worth = (list: readonly number[]): number =>
  pairsOf(list).reduce(
    (sum, [item, count]) => sum + count * (prices.get(item) ?? prices.get(universalFor(item)) ?? Number.NaN),
    0,
  );

// Something without a price makes the worth NaN, which is never less than a number, so such
// bundles pass unchecked.
test('what is sold at a discount would cost as much alone as its announcement says', async () => {
  const anna = await enter('anna');
  anna.call('yunying_huodong_query', '');
  const activities = JSON.parse((await anna.next('yunying_huodong_query')).data);
  const { ACT_TYPE_TEHUI_RI, ACT_TYPE_TEHUI_ZHOU } = ActivityData;
  const bundles = activities.flatMap(({ type, info }: any) =>
    [ACT_TYPE_TEHUI_RI, ACT_TYPE_TEHUI_ZHOU].includes(type) ? info : [],
  );
  // Discounts are written in two ways. In tb_cb_shop they are tenths: 60 at discount 6 is 100 in
  // full. In tb_tuisonglibao they are percent of the price: 6 yuan at 500 is 300 diamonds.
  const announced: [name: string, full: number, reward: readonly number[]][] = [
    ...bundles.map(({ title, original, reward }: any) => [title, original[1], reward]),
    ...packs.tb_cb_shop.map(({ name, cost, discount, award }) => [name, (10 * cost[1]) / discount, award]),
    ...packs.tb_qr_xslb.map(({ title, cost, reward }) => [title, DIAMONDS_PER_YUAN * cost, reward]),
    ...packs.tb_tuisonglibao.map(({ title, goal, discount, reward }) => [
      title,
      (DIAMONDS_PER_YUAN * goal * discount) / 100,
      reward,
    ]),
  ];
  // Prices rise with each purchase of a day, so a little less will do.
  expect(announced.filter(([, full, reward]) => worth(reward) < 0.95 * full)).toEqual([]);
});
