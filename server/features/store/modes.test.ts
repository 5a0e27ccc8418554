/*
 * Plays the flyers, promotions, posters, strategy games and the market through a test client, and
 * looks at the company on the server for the outcome. An ask that is refused comes back as an
 * empty list, which is how the tests tell a refusal from a success. Time is not waited for: the
 * tests move the stored times back instead. Some tests use a new company and others a grown one,
 * which already has several stores, artists and records.
 */
import { expect, test } from 'vitest';
import { marketOf, milestoneReward, targetOf } from '../../../src/features/competitions/draft/marketStages';
import { readPrizes } from '../../../src/features/store/strategy/board';
import { countOf, give } from '../../game/goods';
import type { TestClient } from '../../game/TestClient';
import { enter, enterGrown } from '../../game/testServer';

const PARTS = 134;
const [CHOOSE, START, END] = [0, 1, 3];

async function begin(account: string): Promise<TestClient> {
  const client = await enter(account);
  await client.ask('store_select_province', 3);
  return client;
}

test('flyers bring parts, run out, and are printed again in time', async () => {
  const client = await begin('flyers');
  const { stores, data } = client.company;
  const before = countOf(client.company, PARTS);
  const all = stores.GetChuanDanCount();
  // The second store is not open yet, so no flyer is used up.
  expect(await client.ask('store_chuandan', 0, 2)).toEqual([]);
  for (let i = 0; i < all; i++) await client.ask('store_chuandan', 0, 1);
  expect(await client.ask('store_chuandan', 0, 1)).toEqual([]);
  expect([stores.GetChuanDanCount(), data.GetStoreSendFlyerCount()]).toEqual([0, all]);
  // Every fifth flyer brings three parts instead of one: with 10 flyers that is 8 + 2 * 3 = 14.
  expect(countOf(client.company, PARTS) - before).toBe(all - 2 + 2 * 3);
  // The tests shift the time of the last printing, so that exactly two flyers are due.
  stores.SetChuanDanTime(stores.GetChuanDanTime() - 3700);
  await client.ask('store_update_chuandan');
  expect(stores.GetChuanDanCount()).toBe(2);
  data.SetDiamond(20);
  await client.ask('buy_add_timer', 12, 0);
  // Printing at once fills the stack up to its full number, and takes all 20 diamonds.
  expect([stores.GetChuanDanCount(), data.GetDiamond()]).toEqual([all, 0]);
});

test('a promotion takes its flyers and its price, and begins anew when it is over', async () => {
  const client = await begin('promotion');
  const { stores, data } = client.company;
  data.SetBanknote(2500);
  // No flyers have been handed out yet, so this is refused although there is money.
  await client.ask('store_tuiguang');
  expect(data.GetStoreTuiGuangSale()).toBe(0);
  data.SetStoreSendFlyerCount(10);
  // The last step of the promotion sets the flyers handed out back to 0, so the calls left in the
  // loop are refused and cost nothing.
  for (let i = 0; i < 6; i++) await client.ask('store_tuiguang');
  expect([data.GetStoreTuiGuangSale(), data.GetBanknote(), data.GetStoreSendFlyerCount()]).toEqual([
    1000, 0, 0,
  ]);
  // No record is on a shelf, so all these sales come from the promotion.
  expect(stores.GetStoreSale()).toBe(1000);
});

test('nobody advertises two stores, or hangs twice before one', async () => {
  const client = await enterGrown('posters');
  const { stores } = client.company;
  const list = (store: number) => stores.GetStoreStarList(store - 1);
  await client.ask('store_xuanchuan', 1, '[4,5,0,0]');
  // Artist 5 already advertises the first store. The next two lists fail for a double artist and
  // for having two places instead of four.
  await client.ask('store_xuanchuan', 2, '[5,0,0,0]');
  await client.ask('store_xuanchuan', 2, '[6,6,0,0]');
  await client.ask('store_xuanchuan', 2, '[6,0]');
  expect([list(1), list(2)]).toEqual(['[4,5,0,0]', '']);
});

test('a strategy game gives what was found, once, and each artist only so often', async () => {
  const client = await enterGrown('strategy');
  const { data } = client.company;
  const artist = 5;
  // No artist has been chosen yet, so the game does not start.
  await client.ask('star_gonglue', START, '1');
  expect(data.GetStarGongLueReward()).toBe('');
  await client.ask('star_gonglue', CHOOSE, '9999');
  await client.ask('star_gonglue', CHOOSE, `${artist}`);
  for (let game = 1; game <= 3; game++) {
    await client.ask('star_gonglue', START, '1');
    const prizes = readPrizes(data.GetStarGongLueReward());
    // The third game of the same artist brings no prizes, so there is nothing to end.
    if (game > 2) {
      expect(prizes).toEqual([]);
      break;
    }
    // Naming a place twice, or one behind the last prize, is refused and leaves the prizes where
    // they are, so the proper call below still pays.
    expect(await client.ask('star_gonglue', END, '[1,1]')).toEqual([]);
    expect(await client.ask('star_gonglue', END, `[${prizes.length + 1}]`)).toEqual([]);
    const [result, { award }] = await client.ask('star_gonglue', END, '[1]');
    expect([result, award]).toEqual(['OPRATE_PVE_GONGLUE_RESULT', [prizes[0].item, prizes[0].count]]);
    // The game is over after the first payment.
    expect(await client.ask('star_gonglue', END, '[1]')).toEqual([]);
  }
});

test('a record sells once on each stage of the market, and after five stages its leader has to be beaten', async () => {
  const client = await enterGrown('market');
  const { data } = client.company;
  const place = async (index: number) => {
    // The query has to come first, as the server looks up the index in the list it made for it.
    client.call('mark_hold_query', 0, '');
    await client.next('mark_hold_query');
    await client.ask('mark_hold_add', index);
  };
  // Kept from the start, because the market that begins at the end of this test may have another
  // period.
  const { period } = marketOf(data)!;
  // Without a query there is no list, and nothing is sold.
  await client.ask('mark_hold_add', 1);
  expect(data.GetMarkHoldSale()).toBe(0);
  // A stage may take several records. Place 1 is the best one not used yet, since used ones are
  // left out of each new list. The loop relies on there being enough records to reach stage 6.
  while (data.GetMarkHoldId() < 6) await place(1);
  expect(marketOf(data)!.mode).toBe('leader');
  // While a leader waits, records do not sell.
  await place(1);
  expect([data.GetMarkHoldId(), data.GetMarkHoldSale()]).toEqual([6, 0]);
  // An empty team gets no answer. If it got one, the wait for the real fight below would pick up
  // the wrong message.
  client.call('mark_hold_fight', '[]', '');
  client.call('mark_hold_query', 1, '');
  const { force } = JSON.parse((await client.next('mark_hold_query')).data);
  // Looks through the ids from 2 to 41 for artists that the company has.
  const best = Array.from({ length: 40 }, (_, i) => i + 2).filter(
    (id) => client.company.stars.GetStarId(id - 1) === id,
  );
  best.sort(
    (one, other) => client.company.stars.GetStarForce(other - 1) - client.company.stars.GetStarForce(one - 1),
  );
  client.call('mark_hold_fight', JSON.stringify(best.slice(0, 8)), '');
  const record = JSON.parse((await client.next('mark_hold_fight')).data);
  expect([record.result, data.GetMarkHoldBoss(), marketOf(data)!.mode]).toEqual([1, 2, 'stage']);
  // The force shown in the query is also the one the leader fights with.
  expect(record.fightData.target_info.hp).toBe(force);
  const [result] = await client.ask('mark_hold_award', 1);
  expect([result, await client.ask('mark_hold_award', 1)]).toEqual(['OPRATE_ITEM_USE_SUCCESS', []]);
  give(client.company, [19, 10 * targetOf(period, 6)]);
  // The fourth payment is over the limit. Three bring a fifth of the target each, too little to
  // end the stage.
  for (let i = 0; i < 4; i++) await client.ask('mark_hold_money');
  expect([data.GetMarkHoldMoneyCount(), data.GetMarkHoldSale()]).toEqual([
    3,
    3 * Math.floor(targetOf(period, 6) / 5),
  ]);
  // What the player has not taken when the market closes comes by letter.
  const { mails, memory } = client.company;
  // Makes the first milestone wait again, although it was taken above.
  client.company.data.SetMarkHoldAwardBit(0, false);
  // An end time long past closes the market, and the day set to 0 lets the daily tasks run with
  // the next message.
  client.company.data.SetMarkHoldTime(1);
  memory.day = 0;
  await client.ask('ping_pong');
  expect(data.GetMarkHoldId()).toBe(1);
  const letters = Array.from({ length: 10 }, (_, i) => mails.GetMailItems(i));
  expect(letters).toContain(`${milestoneReward(period.id, 1)}`);
});
