import { expect, test, vi } from 'vitest';
import { app } from '../../../core/app';
import { ClientData } from '../../../core/platform/ClientData';
import type { Server } from '../../../testing/connect';
import { openFeature } from '../../../testing/openFeature';
import { pass } from '../../../testing/openUi';
import { Told, toldTo } from '../../../testing/Told';
import { PageId } from '../../../ui/registry/PageId';
import { goalsOf } from '../journey';
import { pages } from './pages';

/**
 * These two pages only record what they are opened with, which told() reads back later.
 */
const others = { PveEnterMapPage: class extends Told {}, PveEditTeamPage: class extends Told {} };

async function open() {
  const notes = new Map<number, number>();
  const game = await openFeature(
    pages,
    {
      clientDataRemoteMgr: {
        // A slot that was never written reads as 0, so each test starts without any notes.
        getIntFieldData: (slot: number) => notes.get(slot) ?? 0,
        setIntFieldData: (slot: number, value: number) => notes.set(slot, value),
        // With every common bit set, one-time hints count as seen and open no talk over the page
        // under test.
        getCommonBit: () => true,
      },
    },
    others,
  );
  const told = (page: number) => toldTo(game.root.general, page);
  return { ...game, notes, told };
}

/** The company stands in the first city of a province. */
const arrive =
  (sale: number, ...claimed: number[]) =>
  ({ stores }: Server) => {
    // The returned function is meant for game.tell(). It only ever sets goal bits to true, so
    // goals claimed by an earlier call stay claimed.
    stores.SetStoreProvinceId(3);
    stores.SetStorePveId(1);
    stores.SetStorePveCityId(1);
    stores.SetStoreSale(sale);
    for (const goal of claimed) stores.SetStorePveTargetBit(goal, true);
  };

test('the first province is asked for once, and noted before the stores open', async () => {
  const game = await open();
  const page = await game.open(PageId.PVE_SELECT_LIST);
  pass(1000);
  const offered = page.view.list0.array;
  expect([page.sirst_id, offered[0].id, offered.length, offered.some(({ last }) => last)]).toEqual([
    2,
    2,
    24,
    false,
  ]);
  await game.tap('list0.0.btn_select');
  expect(game.sent).toEqual([['store_select_province', 2]]);
  game.tell(({ stores }) => stores.SetStoreProvinceId(2));
  // The page may have closed by now and the tap may fail. The catch lets the test go on to check
  // that there is still just one request.
  await game.tap('list0.1.btn_select').catch(() => {});
  expect(game.sent).toHaveLength(1);
  expect([game.notes.get(ClientData.CLIENTDATA_FIRST_PVE_ID), page.isOpened]).toEqual([2, false]);
  expect(game.root.general.isOpened(PageId.PVE_ENTER_MAP)).toBe(true);
});

test('only the next goal of the city can be claimed, once; the boss waits for his turn', async () => {
  const game = await open();
  const [first, , , boss] = goalsOf(1);
  // The sales meet the demand of the first goal exactly, which must already be enough to claim it.
  game.tell(arrive(first.award.sell_demand));
  await game.open(PageId.PVE_MENDIAN_REWARD);
  pass(1500);
  expect([game.sees('当前目标'), game.sees('目标2'), game.sees('btn_go')]).toEqual([true, true, false]);
  await game.tap('btn_get');
  // The server has not answered the first tap, so this one must not send a second request.
  await game.tap('btn_get');
  expect(game.sent).toEqual([['store_complete', 0]]);

  // With goals 0, 1 and 2 claimed, the boss at index 3 is next, and his button leads to the team
  // page instead of a claim.
  game.tell(arrive(boss.award.sell_demand, 0, 1, 2));
  pass(1500);
  await game.tap('btn_go');
  expect(game.told(PageId.PVE_EDIT_TEAM_PAGE)).toEqual([
    {
      boss_artist: [boss.award.boss_ability, boss.award.boss_show],
      boss_sex: 0,
      boss_name: boss.award.boss_name,
      index: 3,
    },
  ]);
});

test('whoever has claimed what he could is shown the way back to his store', async () => {
  const CITY_QUEST = 120;
  const game = await open();
  const [{ award }] = goalsOf(1);
  game.tell((server) => {
    server.player.SetZhuXianId(CITY_QUEST);
    arrive(award.sell_demand)(server);
  });
  const page = await game.open(PageId.PVE_MENDIAN_REWARD);
  const hand = vi.spyOn(page, 'addGuideEffect');
  pass(1500);
  // The reward can still be claimed, so the hand must not point to the way out yet.
  expect(hand).not.toHaveBeenCalled();
  // The sales stay the same and only goal 0 becomes claimed, which leaves nothing to claim and
  // brings the hand to the close button.
  game.tell(arrive(award.sell_demand, 0));
  expect(hand.mock.lastCall).toEqual(['btn_close']);
});

test('several changes at once leave the current city open, and a later city stays closed', async () => {
  const game = await open();
  game.tell(arrive(0));
  await game.open(PageId.PVE_MENDIAN_REWARD);
  game.tell(arrive(1));
  // The second change arrives only 100 ms after the first, while the page may still be moving from
  // it.
  pass(100);
  game.tell(arrive(2));
  pass(1500);
  expect(game.sees('当前目标')).toBe(true);
  const [here, next] = app.pveMgr.getCityInfoByID(3);
  // The current city is open, so a tap on its name folds it. The next one answers with a tip
  // instead of opening.
  await game.tap(here.city_name);
  expect(game.sees('当前目标')).toBe(false);
  await game.tap(next.city_name);
  expect(game.tips).toEqual(['通关上一城市后解锁！']);
});

test('a claimed goal lets the bar of its city grow, also to its end', async () => {
  const game = await open();
  // One claimed goal fills a quarter of the bar, 0.25 or 25%. Further down, is_pass alone brings
  // it to 100%, although target_count is still 1.
  const result = { pve_type: 1, pve_id: 1, city_id: 7, is_pass: false, target_count: 1, award: [1, 20] };
  const page = await game.open(PageId.PVE_MENDIAN_CITY_INFO, (opened) =>
    opened.setData(JSON.stringify(result)),
  );
  pass(1000);
  expect([page.view.box_city.pro.value, page.view.box_city.txt_rate.text]).toEqual([0.25, '25%']);
  page.close();
  const last = await game.open(PageId.PVE_MENDIAN_CITY_INFO, (opened) =>
    opened.setData(JSON.stringify({ ...result, is_pass: true })),
  );
  pass(1000);
  expect(last.view.box_city.txt_rate.text).toBe('100%');
});

test('a province that has just been reached lights up on the map', async () => {
  const game = await open();
  game.tell((server) => {
    arrive(0)(server);
    server.stores.SetStoreProvinceBit(1, true);
  });
  const { view } = await game.open(PageId.PVE_MENDIAN_MAP, (page) =>
    page.setData(1, { p_id: 3, is_complete: true, pve_id: 1 }),
  );
  const marker = view.view_3;
  // Right after opening, the province is not marked yet. The sign of the new province shows at 800
  // ms and is gone at 1800 ms, when the marker has taken over.
  expect([view.txt_rate.text, marker.box_cur.visible, view.image_new.visible]).toEqual(['25%', false, false]);
  pass(800);
  expect(view.image_new.visible).toBe(true);
  pass(1000);
  expect([marker.box_cur.visible, marker.txt_pro.text, view.image_new.visible]).toEqual([
    true,
    '省份进度：0%',
    false,
  ]);
});

test('all sales: the newest store is open, others are locked with the province that opens them', async () => {
  const game = await open();
  game.tell((server) => {
    arrive(0)(server);
    server.stores.SetStoreId(0, 1);
    server.stores.SetStoreMusicOpen(0, 0, 1);
  });
  await game.open(PageId.PVE_MENDIAN_MAP);
  pass(500);
  expect(game.sees('空闲货架')).toBe(true);
  // The newest store starts unfolded, so this tap folds it and its empty shelf disappears.
  await game.tap('街角唱片铺');
  expect(game.sees('空闲货架')).toBe(false);
  await game.tap('民谣小馆');
  expect(game.tips[0]).toMatch(/^开启.*后可解锁$/);
});

test('a photo tells what it adds up to; as a preview it has no title', async () => {
  const game = await open();
  const page = await game.open(PageId.XIANG_CHE_GET, (opened) => opened.setData(1, false));
  expect([page.view.image_title.visible, page.view.btn_go.visible]).toEqual([false, false]);
  // Sign and amount are wrapped in colour markup, so the tags are removed before the text is
  // compared with a name, a space, a plus and digits.
  expect(page.view.txt_attr0.innerHTML.replace(/<[^>]*>/g, '')).toMatch(/^\S+ \+\d+/);
});
