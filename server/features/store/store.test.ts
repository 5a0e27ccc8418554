/*
 * Follows a new company through its first store: choosing a province, filling and improving
 * shelves, completing goals, buying a second store and earning money. Requests go through a test
 * client, and the results are read from the company on the server. Most steps first try what must
 * be refused and then what is allowed, so a refusal that changed something would show up in the
 * numbers that follow.
 */
import { expect, test, vi } from 'vitest';
import { goalsOf } from '../../../src/features/store/journey';
import { raised } from '../../../src/features/store/shelves';
import { give } from '../../game/goods';
import type { TestClient } from '../../game/TestClient';
import { enter } from '../../game/testServer';
import { takeSong } from '../recording/ownSongs';

/**
 * The last one stands for the whole country and cannot be chosen as a beginning.
 */
const [HOME, ELSEWHERE, COUNTRY] = [3, 4, 25];
const [SONG, OTHER, WEAK] = [1, 2, 3];

/** A company with its first store, and songs of which the last hardly sells. */
async function begin(account: string): Promise<TestClient> {
  const client = await enter(account);
  const { company } = client;
  for (const [song, sale] of [
    [SONG, 8000],
    [OTHER, 5000],
    [WEAK, 100],
  ]) {
    // The song has to be owned as well as sold, since shelve checks both.
    takeSong(company, song);
    company.music.SetMusicMaxSale(song - 1, sale);
  }
  await client.ask('store_select_province', HOME);
  return client;
}

test('the way begins in a province, once', async () => {
  const client = await enter('way');
  const { stores } = client.company;
  for (const province of [0, COUNTRY, 99]) await client.ask('store_select_province', province);
  expect(stores.GetStoreProvinceId()).toBe(0);
  await client.ask('store_select_province', HOME);
  // The way has already begun, so the second choice changes nothing.
  await client.ask('store_select_province', ELSEWHERE);
  expect([stores.GetStoreProvinceId(), stores.GetStorePveId(), stores.GetStoreId(0)]).toEqual([HOME, 1, 1]);
});

test('a record sells on one open shelf of a store that takes it', async () => {
  const client = await begin('shelves');
  const { stores, music } = client.company;
  // The weak song sells less than the store asks for.
  await client.ask('store_add_music', 1, 0, WEAK);
  await client.ask('store_add_music', 1, 1, SONG); // The shelf is closed.
  await client.ask('store_add_music', 2, 0, SONG); // So is the store.
  // Neither store 0 nor a shelf at place 6 exists.
  await client.ask('store_add_music', 0, 0, SONG);
  await client.ask('store_add_music', 1, 6, SONG);
  expect(stores.GetStoreSale()).toBe(0);

  await client.ask('store_add_music', 1, 0, OTHER);
  // Takes the place of the other song, which is free again afterwards.
  await client.ask('store_add_music', 1, 0, SONG);
  expect([stores.GetStoreMusicId(0, 0), stores.GetStoreSale()]).toEqual([SONG, 8000]);
  expect([music.GetMusicStore(SONG - 1), music.GetMusicStore(OTHER - 1)]).toEqual([1, 0]);

  client.company.data.SetBanknote(2000);
  await client.ask('store_buy_pos', 1, 1);
  // The shelf is open by now, so the second request is refused; the 2000 are spent once.
  await client.ask('store_buy_pos', 1, 1);
  expect([stores.GetStoreMusicOpen(0, 1), client.company.data.GetBanknote()]).toEqual([1, 0]);
  // The song still stands on the first shelf, and a record has one place at a time.
  await client.ask('store_add_music', 1, 1, SONG);
  expect(stores.GetStoreMusicId(0, 1)).toBe(0);
});

test('better shelves sell more, as long as there are parts for them', async () => {
  const client = await begin('levels');
  const { stores } = client.company;
  await client.ask('store_add_music', 1, 0, SONG);
  // There are no parts yet, so the level stays at 0.
  await client.ask('store_music_lv', 1, 0);
  expect(stores.GetStoreMusicLv(0, 0)).toBe(0);
  give(client.company, [134, 1]);
  await client.ask('store_music_lv', 1, 0);
  // The single part went into the first level, and nothing is left for the second.
  await client.ask('store_music_lv', 1, 0);
  expect([stores.GetStoreMusicLv(0, 0), stores.GetStoreSale()]).toEqual([1, raised(8000, 5)]);
});

test('the goals of a city are paid in their order, each once', async () => {
  const client = await begin('goals');
  const [first, second] = goalsOf(1);
  expect(await client.ask('store_complete', first.index)).toEqual([]);
  await client.ask('store_add_music', 1, 0, SONG);
  // Sales of 8000 are still below what the first goal asks for.
  expect(await client.ask('store_complete', first.index)).toEqual([]);
  client.company.music.SetMusicMaxSale(SONG - 1, first.award.sell_demand);
  // The shelf keeps the sales worked out when the song was put there, so it has to be put there
  // again for the new best to count.
  await client.ask('store_add_music', 1, 0, SONG);
  // The sales would do for the first goal, but the second one is not its turn yet.
  expect(await client.ask('store_complete', second.index)).toEqual([]);
  const [result, data] = await client.ask('store_complete', first.index);
  expect([result, data.award, data.is_pass]).toEqual([
    'OPRATE_STORE_COMPLETE',
    first.award.box_reward,
    false,
  ]);
  expect(await client.ask('store_complete', first.index)).toEqual([]);
});

test('the next store waits for a province and for diamonds', async () => {
  const client = await begin('second');
  const { stores, data } = client.company;
  data.SetDiamond(300);
  // Diamonds alone are not enough: store 2 needs a province that has been won.
  for (const id of [0, 1, 2, 3]) await client.ask('store_buy_store', id);
  expect([stores.GetStoreId(1), data.GetDiamond()]).toEqual([0, 300]);
  stores.SetStoreProvinceBit(HOME, true);
  // One province is not enough for store 3, and the diamonds stay for store 2.
  await client.ask('store_buy_store', 3);
  await client.ask('store_buy_store', 2);
  expect([stores.GetStoreId(1), stores.GetStoreId(2), data.GetDiamond()]).toEqual([2, 0, 0]);
});

test('the stores pay by the minute, and tell of an absence once', async () => {
  const client = await begin('money');
  const { company } = client;
  const { line } = company;
  await client.ask('store_update_chuandan');
  const before = company.data.GetBanknote();
  const perMinute = company.stores.GetStoreAllXiaoYi();
  expect(perMinute).toBeGreaterThanOrEqual(30);
  // Pretends that the stores were last paid 20 minutes ago.
  company.memory.storesPaid! -= 20 * 60;
  company.update();
  expect(company.data.GetBanknote() - before).toBe(Math.floor(20 * perMinute));
  expect(company.memory.storeAbsence).toBeUndefined();
  // The clock of the server was set back: nothing is taken away.
  company.memory.storesPaid! += 100 * 60;
  company.update();
  expect(company.data.GetBanknote() - before).toBe(Math.floor(20 * perMinute));

  // Another line is another visit.
  company.line = Object.create(line!);
  // The full 100 minutes below also show that the update before had brought storesPaid back to the
  // present; otherwise this would just cancel the shift made above.
  company.memory.storesPaid! -= 100 * 60;
  company.update();
  // The client listens on the real line, so it is put back before the next request.
  company.line = line;
  expect(company.memory.storeAbsence?.award).toEqual([[19, 100 * perMinute]]);
  // He only goes to his stores an hour later.
  const later = Date.now() + 60 * 60 * 1000;
  const clock = vi.spyOn(Date, 'now').mockReturnValue(later);
  client.call('store_offline_award', '');
  const { data } = await client.next('store_offline_award');
  clock.mockRestore();
  const { start_time, award } = JSON.parse(data);
  // The hour before he asked adds nothing: the award is still for 100 minutes.
  expect(award).toEqual([[19, 100 * perMinute]]);
  // The start is told relative to the moment of asking, so that the client counts 100 minutes and
  // not 160.
  expect(Math.floor((later / 1000 - start_time) / 60)).toBe(100);
  // The absence was told above, so asking again brings an empty answer.
  client.call('store_offline_award', '');
  expect((await client.next('store_offline_award')).data).toBe('');
});
