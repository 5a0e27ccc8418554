/*
 * Plays the shops through a test server: a player asks as a client would, and the test then reads
 * what the company holds and what its data say. One test looks at the tables alone, to see that
 * the tailor sells nothing less than a whole outfit.
 */
import { expect, test } from 'vitest';
import { itemIds } from '../../../content/tables/ids';
import { countOf, give, pay } from '../../game/goods';
import { TemplateStore } from '../../game/tables';
import { enter, enterGrown } from '../../game/testServer';

const [BUY, REDRAW] = [1, 0];
const VELVET = 664;

test('drawn goods are sold once, and other ones come for a price', async () => {
  const anna = await enterGrown('anna');
  const count = (item: number) => countOf(anna.company, item);
  const goods = () => JSON.parse(anna.data.GetAosShop());
  const [coins, diamonds] = [count(itemIds.starCoin), count(itemIds.diamond)];
  const { price } = goods()[2];
  // Place 2 is asked for twice and place 99 is beyond the goods, yet only one price may be gone.
  for (const place of [2, 2, 99]) await anna.ask('aos_shop', BUY, place);
  expect([goods()[2].state, count(itemIds.starCoin)]).toEqual([1, coins - price]);
  await anna.ask('aos_shop', REDRAW, 0);
  expect([goods().every(({ state }: { state: number }) => state === 0), count(itemIds.diamond)]).toEqual([
    true,
    diamonds - 30,
  ]);
});

test('an outfit is sold once, for its own cloth', async () => {
  const ben = await enter('ben');
  const count = (item: number) => countOf(ben.company, item);
  const outfit = itemIds.clothes + 1;
  await ben.ask('cloth_shop', 1, 1);
  expect(count(outfit)).toBe(0);
  give(ben.company, [VELVET, 500]);
  const held = count(VELVET);
  for (let i = 0; i < 2; i++) await ben.ask('cloth_shop', 1, 1);
  expect([count(outfit), count(VELVET)]).toEqual([1, held - 50]);
  // It goes from the bag into the wardrobe.
  pay(ben.company, [outfit, 1]);
  // With the bag empty, only this bit shows that the outfit is owned, so the last request tests
  // the other half of the check.
  ben.company.data.SetStarClotheBit(TemplateStore.getItemTempById(outfit)!.shop_id, true);
  await ben.ask('cloth_shop', 1, 1);
  expect([count(outfit), count(VELVET)]).toEqual([0, held - 50]);
});

test('whatever the tailor sells is enough for an outfit', () => {
  const { tb_cloth_shop, tb_cloth_shop1, tb_clothe } = TemplateStore.data;
  // Lists are compared as text, since equal arrays are not the same object: [5, 1] becomes "5,1".
  const whole = tb_clothe.flatMap(({ wupin_id, suipian_id }) => [`${[wupin_id, 1]}`, `${suipian_id}`]);
  for (const { prop } of [...tb_cloth_shop, ...tb_cloth_shop1]) expect(whole).toContain(`${prop}`);
});

test('the assortments of outfits take turns', async () => {
  const clara = await enter('clara');
  const { data } = clara;
  expect(data.GetClothShopNum()).toBe(1);
  // A time long past makes the next assortment due. The request after it names a place without
  // goods, so it buys nothing and merely gives the server something to handle.
  clara.company.data.SetClothShopTime(1);
  await clara.ask('friend_shop', 99);
  expect([data.GetClothShopNum(), data.GetClothShopTime() > Date.now() / 1000]).toEqual([2, true]);
});
