/*
 * Plays the store feature in a test game: the tests change the server's data, tap named parts of
 * the view and check what was sent, told or opened. The open helper gives most of them a common
 * start, one store with one open shelf and three records, and lets a test alter it before the page
 * opens. Game time has to be moved on with pass wherever a result comes after a delay.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../core/app';
import { Sprite } from '../../engine';
import type { Server } from '../../testing/connect';
import { openFeature } from '../../testing/openFeature';
import { pass } from '../../testing/openUi';
import { PageBase } from '../../ui/page/PageBase';
import { PageId } from '../../ui/registry/PageId';
import { PveCustomer } from './floor/PveCustomer';
import { StoreFloor } from './floor/StoreFloor';
import { pages as notices } from './notices/pages';
import { PveMgr } from './PveMgr';
import { pages } from './pages';
import { pages as slots } from './slots/pages';

/**
 * An almost empty page for screens whose content the tests do not look at; setData ignores what it
 * is given.
 */
class Other extends PageBase {
  override readonly viewName = 'LaoBanShi_XinUI';
  setData(): void {}
}
const others = {
  PveMendianRewardPage: class extends Other {},
  PveMendianBossPage: class extends Other {},
  PveMendianCityInfoPage: class extends Other {},
  PveProvinceCompletePage: class extends Other {},
  PveMendianMapPage: class extends Other {},
};
const [BEST, GOOD, WEAK] = [1, 2, 3];
const CITY = 3;

async function open(change: (server: Server) => void = () => {}) {
  const game = await openFeature(
    { ...pages, ...slots, ...notices },
    { clientDataRemoteMgr: { getIntFieldData: () => 3, getCommonBit: () => true, setCommonBit() {} } },
    others,
  );
  game.tell((server) => {
    const { stores, music } = server;
    for (const [id, sale] of [
      [BEST, 9000],
      [GOOD, 6000],
      [WEAK, 10],
    ]) {
      // Places in the music data count from 0 and record ids from 1, hence id - 1.
      music.SetMusicId(id - 1, id);
      music.SetMusicMaxSale(id - 1, sale);
    }
    stores.SetStoreProvinceId(3);
    stores.SetStorePveId(1);
    stores.SetStorePveCityId(1);
    stores.SetStoreCityId(CITY);
    stores.SetStoreId(0, 1);
    stores.SetStoreXiaoYi(0, 3000);
    stores.SetStoreMusicOpen(0, 0, 1);
    // Runs last in the same tell, so that a test's own values replace the defaults before the page
    // is opened.
    change(server);
  });
  app.pveMgr.is_show = true;
  const page = await game.open(PageId.PVE_ENTER_MAP);
  pass(500);
  // Drops what was sent during opening, so that a test can compare game.sent as a whole.
  game.sent.length = 0;
  return { ...game, page };
}
/**
 * Makes the change that puts a record on the first shelf of the first store. Shelf, store total
 * and the record's own store must agree; the total equals the record's sale because no other shelf
 * is filled.
 */
const shelve =
  (record: number, sale: number) =>
  ({ stores, music }: Server) => {
    stores.SetStoreMusicId(0, 0, record);
    stores.SetStoreMusicSale(0, 0, sale);
    stores.SetStoreSale(sale);
    music.SetMusicStore(record - 1, 1);
  };
const isOpened = (page: number) => app.uiRoot.general.isOpened(page);

test('a record goes onto a shelf, and the rise is told once the picker is closed', async () => {
  const game = await open();
  expect(game.page.view.txt_xiaoyi.text).toBe('1800/小时');
  await game.tap('view_0.image_add');
  // Two of the three records are offered; WEAK, with sales of 10, is the one that falls short.
  expect(game.root.general.getPage(PageId.PVE_MENDIAN_CPK)!.view.cp_list.array).toHaveLength(2);
  await game.tap('btn_add');
  expect([game.tips.pop(), game.sent]).toEqual(['请先选择唱片~', []]);
  await game.tap('cp_list.0');
  await game.tap('btn_add');
  expect(game.sent).toEqual([['store_add_music', 1, 0, BEST]]);
  game.tell(shelve(BEST, 9000));
  pass(1000);
  // The store had no sales set before, so the rise is the whole 9000.
  expect(game.sees('+9000')).toBe(true);
});

test('a shelf is bought once, and only with enough money', async () => {
  const game = await open();
  const goto = vi.spyOn(game.root, 'gotoRechage').mockReturnValue();
  await game.tap('view_1.box_buy');
  expect([game.sent, goto.mock.calls]).toEqual([[], [[19, 2000]]]);
  game.tell(({ player }) => player.SetBanknote(5000));
  await game.tap('view_1.box_buy');
  // The second tap comes before the server has answered, and must not send a second purchase.
  await game.tap('view_1.box_buy');
  expect(game.sent).toEqual([['store_buy_pos', 1, 1]]);
  await game.tap('view_3.image_lock');
  expect(game.tips.pop()).toContain('上海浦东');
});

test('a shelf with a record shows its levels, or first that the record has become better', async () => {
  const game = await open((server) => {
    shelve(GOOD, 6000)(server);
    // Enough for the first goal.
    server.stores.SetStoreSale(200_000);
  });
  expect(isOpened(PageId.PVE_MENDIAN_REWARD)).toBe(true);
  // The reached goal has opened its reward page by itself; it is closed to get back to the shelf.
  game.root.general.close(PageId.PVE_MENDIAN_REWARD);
  await game.tap('view_0.image_cp');
  expect(isOpened(PageId.PVE_MENDIAN_CP_INFO)).toBe(true);
  await game.tap('btn_up');
  expect([game.tips.pop(), game.sent]).toEqual(['当前材料不足，进行门店宣传可获得材料~', []]);
  await game.tap('btn_close');
  // The shelf still holds GOOD at 6000 while its best is now 7000. That difference makes the same
  // tap open the change page instead of the info page.
  game.tell(({ music }) => music.SetMusicMaxSale(GOOD - 1, 7000));
  pass(1000);
  await game.tap('view_0.image_cp');
  expect(isOpened(PageId.PVE_MENDIAN_CP_CHANGE)).toBe(true);
  await game.tap('btn_sure');
  expect(game.sent).toEqual([['store_add_music', 1, 0, GOOD]]);
});

test('an arrow calls to another store only for a record that can stand there', async () => {
  const game = await open((server) => {
    shelve(BEST, 9000)(server);
    server.music.SetMusicMaxSale(GOOD - 1, 1999);
    server.stores.SetStoreId(1, 2);
    server.stores.SetStoreMusicOpen(1, 0, 1);
  });
  await game.tap('btn_pre');
  const { img_red_next } = game.page.view;
  expect(img_red_next.visible).toBe(false);
  // 1999 and 2000 lie on either side of what the second store asks for, so one more sale turns the
  // mark on. BEST cannot serve, as it already stands on a shelf.
  game.tell(({ music }) => music.SetMusicMaxSale(GOOD - 1, 2000));
  expect(img_red_next.visible).toBe(true);
});

test('the quest for a city leads to a record that sells better, and then to the goal that it reaches', async () => {
  const CITY_QUEST = 120;
  const { tell, page } = await open((server) => {
    server.player.SetZhuXianId(CITY_QUEST);
    shelve(GOOD, 6000)(server);
  });
  const hand = vi.spyOn(page, 'addGuideEffect');
  // 6001 reaches no goal, so the hand points to the shelf, where BEST with 9000 would beat GOOD
  // with 6000. 200,000 reaches the goal and moves the hand to btn_get.
  tell(({ stores }) => stores.SetStoreSale(6001));
  tell(({ stores }) => stores.SetStoreSale(200_000));
  expect(hand.mock.calls).toEqual([['view_0,image_cp'], ['btn_get']]);
});

test('a won city leads on page by page, also when its result got lost', async () => {
  const game = await open();
  // The spy calls through, so the pages really open and their order can be read at the end.
  const map = vi.spyOn(game.root.general, 'openAndWait');
  // The win and the move to the next city arrive together as plain data, without a result, so the
  // page has to notice the win from the data alone.
  game.tell(({ stores }) => {
    stores.SetStoreProvinceBit(3, true);
    stores.SetStoreProvinceId(1);
    stores.SetStorePveId(4);
    stores.SetStoreCityId(1);
  });
  // The old province stays on display although the data already name the next; the name changes
  // after both pages are closed.
  expect(game.page.view.txt_province.text).toBe('上海');
  pass(3100);
  await vi.waitFor(() => expect(isOpened(PageId.PVE_PROVINCE_COMPLETE)).toBe(true));
  game.root.general.close(PageId.PVE_PROVINCE_COMPLETE);
  // Each retry lets another 300 ms pass, so that steps waiting on promises and steps waiting on
  // game time can both go on.
  await vi.waitFor(() => {
    pass(300);
    expect(isOpened(PageId.PVE_MENDIAN_MAP)).toBe(true);
  });
  game.root.general.close(PageId.PVE_MENDIAN_MAP);
  await vi.waitFor(() => {
    pass(300);
    expect(game.page.view.txt_province.text).toBe('山东');
  });
  expect(map.mock.calls.map(([page]) => page)).toEqual([
    PageId.PVE_PROVINCE_COMPLETE,
    PageId.XIANG_CHE_GET,
    PageId.PVE_MENDIAN_MAP,
    PageId.PVE_CITY_XUANCHUAN,
  ]);
});

test('customers with a flyer look, pay once and leave; nobody comes to empty shelves', async () => {
  await open();
  const paid = vi.fn();
  app.pveMgr.handel.on(PveMgr.PVE_MEN_DIAN_JIEZHANG, null, paid);
  const floor = new StoreFloor(new Sprite(), new Sprite(), () => 0);
  app.pveMgr.mendian_yuangong = ['erciyuan'];
  floor.enter(5, true);
  // Moves time on in steps of a thirtieth of a second and updates the floor after each, so
  // live(10) makes 300 updates.
  const live = (seconds: number) => {
    for (let i = 0; i < seconds * 30; i++) {
      pass(1000 / 30);
      floor.update();
    }
  };
  live(10);
  expect(floor.customers).toEqual([]);
  floor.shelves = [4];
  live(4);
  const [guest] = floor.customers;
  expect([guest, guest.is_xuanchuan]).toEqual([expect.any(PveCustomer), true]);
  live(40);
  // Other customers may pay in the meantime, so only the payments of this guest are counted.
  const payments = paid.mock.calls.filter(([who]) => who === guest).length;
  expect([payments, floor.customers.includes(guest)]).toEqual([1, false]);
  expect(floor.customers.length).toBeLessThanOrEqual(5);
  floor.clear();
});

test('nobody fights without a line-up, and the strongest take the places that are open', async () => {
  const game = await open(({ player, stars }) => {
    player.SetJieQu(2);
    for (const id of [4, 5, 6]) {
      stars.SetStarId(id - 1, id);
      stars.SetStarForce(id - 1, 100 * id);
    }
  });
  const boss = { boss_artist: [8, 700] as const, boss_sex: 0, boss_name: '', index: 3 };
  await game.open(PageId.PVE_EDIT_TEAM_PAGE, (page) => page.setData(boss));
  // Two zeros are two places with nobody in them, so the challenge is answered with a tip.
  game.tell(({ player }) => player.SetPveStarTeam('[0,0]'));
  await game.tap('btn_challenge');
  await game.tap('list.8');
  expect(game.tips).toEqual(['当前还没上阵！', '暂未开放']);
  await game.tap('btn_onekey');
  // Stars 4, 5 and 6 have forces of 400, 500 and 600. With two places, 6 and 5 are taken, which
  // makes the 1100 shown below.
  expect(game.sent).toEqual([['pve_select_team', 0, '[6,5]']]);
  game.tell(({ player }) => player.SetPveStarTeam('[6,5]'));
  expect(game.sees('明星能力：1100')).toBe(true);
});
