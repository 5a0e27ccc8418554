/*
 * Checks the furniture pages against four departments, of which the third isn't built, and seven
 * template rows that differ in price, lock and department. The tests cover the order of the shop,
 * buying, raising a department, the red dot and carrying a piece into a building. Each starts from
 * openFurniture and changes the player through tell; pass lets time go by where lists or delays
 * need it. Outcomes are read from the view, the rules or the requests collected in sent.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../../core/app';
import { Box, clock, EngineEvent, EventDispatcher, stage } from '../../../engine';
import { point } from '../../../engine/display/testStage';
import { TemplateStore } from '../../../templates/TemplateStore';
import { pass } from '../../../testing/openUi';
import { press } from '../../../testing/press';
import { PageId } from '../../../ui/registry/PageId';
import { openPremises } from '../openPremises';
import { shopOffer } from './furnitureRules';

const BANKNOTE = 19;
const DIAMOND = 1;

/** Four pieces of two departments. */
const furniture = (id: number, row: object = {}) => ({
  id,
  build_type: 1,
  pos: 1,
  lv: 1,
  quality: 1,
  name: `f${id}`,
  show: `f1_${id}`,
  open: [1, 0],
  cost: [BANKNOTE, 100],
  add: 2,
  add_show: 5,
  ...row,
});

async function openFurniture(services: object = {}) {
  const game = await openPremises(services);
  // Each row departs from the default in one field: 1 in quality, 2 in currency, 3 and 4 in what
  // unlocks them, 5 has no price, 6 and 7 belong to other departments.
  TemplateStore.data.tb_zhuangxiu = [
    furniture(1, { quality: 2 }),
    furniture(2, { cost: [DIAMOND, 50] }),
    furniture(3, { open: [9, 0] }),
    furniture(4, { open: [1, 3] }),
    furniture(5, { cost: [] }),
    furniture(6, { build_type: 2 }),
    furniture(7, { build_type: 3 }),
  ] as any;
  TemplateStore.AfreshData();
  // Index 2 is the department of type 3; at level 0 it counts as unbuilt, which keeps piece 7 out
  // of the shop.
  game.buildings[2].level = 0;
  game.tell(({ player }) => {
    player.SetCompanyScale(2);
    player.SetBanknote(150);
    for (const type of [1, 2, 3, 4]) player.SetBuildDecorateLv(type - 1, 1);
  });
  return game;
}

test('the shop begins with what can be had, the cheaper qualities first', async () => {
  const { tell } = await openFurniture();
  const order = (type: number) => shopOffer(type).map(({ id }) => id);
  // Pieces 2 and 6 share quality 1, so the lower id leads; 1 follows with quality 2, and 3 and 4
  // come last because they are locked.
  expect([order(0), order(2)]).toEqual([[2, 6, 1, 3, 4], [6]]);
  // Owning piece 2 takes 10000 points off it: 208998 becomes 198998, below the 207999 of piece 1
  // but above the 108997 of the locked piece 3.
  tell(({ player }) => player.SetBuildFurnitureFlag(2, true));
  expect(order(1)).toEqual([1, 2, 3, 4]);
});

test('the second of two taps does not buy what takes the place of the first', async () => {
  const { open, sent, tell } = await openFurniture();
  const { view } = await open(PageId.ZHUANGXIU_MAIN);
  pass(64);
  // The second cell of the first row holds piece 6 at first, then piece 1 once 6 is owned and has
  // sunk below it.
  const buy = () => press((view.view_tab1.list.cells as any[])[0].view.list.cells[1].view.btn_buy);
  const bought = () => sent.filter(([name]) => name === 'build_buy_furniture').map(([, id]) => id);
  buy();
  tell(({ player }) => player.SetBuildFurnitureFlag(6, true));
  pass(64);
  // Piece 1 is now in that cell, 64 ms after the first tap, and this press must send nothing.
  buy();
  expect(bought()).toEqual([6]);
  pass(1000);
  buy();
  expect(bought()).toEqual([6, 1]);
});

test('what another department brings can be bought at once', async () => {
  const { open, sent } = await openFurniture();
  const { view } = await open(PageId.ZHUANGXIU_MAIN);
  pass(64);
  const { list, tab_type } = view.view_tab1;
  tab_type.selectedIndex = 1;
  // Department 1 offers 2, 1, 3 and 4, so this cell holds piece 1. No time passes after the change
  // of tab, so the list must already be redrawn and accept the press.
  press((list.cells as any[])[0].view.list.cells[1].view.btn_buy);
  expect(sent.at(-1)).toEqual(['build_buy_furniture', 1]);
});

test('the shop sells, or says what is missing', async () => {
  const { open, sent, tips } = await openFurniture();
  const gotoRechage = vi.spyOn(app.uiRoot, 'gotoRechage').mockReturnValue();
  const { view } = await open(PageId.ZHUANGXIU_MAIN);
  pass(64);
  const { list, tab_type } = view.view_tab1;
  const cells = (list.cells as any[]).flatMap((row) => row.view.list.cells).map((cell) => cell.view);
  const texts = cells.map(
    ({ btn_buy, label_lock }) => btn_buy.visible || label_lock.innerHTML.replace(/<.*?>/g, ''),
  );
  const scale = TemplateStore.getQiyeTempById(9)!.name;
  const board = TemplateStore.getShangshi_runTempById(3)?.name ?? '';
  expect(texts).toEqual([true, true, true, `${scale}解锁家具`, `${board}后解锁`]);
  // Sending a purchase doesn't lower the 150 banknotes here, so pieces 6 and 1 at 100 each both go
  // through, while piece 2 lacks its 50 diamonds.
  for (const { btn_buy } of cells.slice(0, 3)) press(btn_buy);
  expect(sent.filter(([name]) => name === 'build_buy_furniture')).toEqual([
    ['build_buy_furniture', 6],
    ['build_buy_furniture', 1],
  ]);
  // Diamonds are missing: nobody is sent to the exchange for banknotes.
  expect(gotoRechage.mock.calls).toEqual([[DIAMOND, 50]]);
  tab_type.selectedIndex = 2;
  expect([tips, tab_type.selectedIndex]).toEqual([['完成主线任务开启部门建设！'], 0]);
});

test('a department rises as long as there are levels, and a closed gate keeps its tab shut', async () => {
  const { open, tell, sent, tips, closed, buildings } = await openFurniture();
  buildings[0].furnituresDic[1] = 1;
  closed.add(63);
  const { view } = await open(PageId.ZHUANGXIU_MAIN);
  pass(64);
  view.btn_tab.selectedIndex = 1;
  expect(view.btn_tab.selectedIndex).toBe(0);
  closed.clear();
  view.btn_tab.selectedIndex = 1;
  pass(64);
  const row = () => (view.view_tab2.list_gh.cells as any[])[0].view;
  const level = TemplateStore.data.tb_zhuangxiu_lv.find(({ type }) => type === 1)!;
  Object.assign(level, { cost: [BANKNOTE, 100], limit: 5 });
  press(row().btn_zx);
  level.limit = 1;
  // One press with the limit at 5 and two with it at 1 must leave a single request.
  for (let i = 0; i < 2; i++) press(row().btn_zx);
  expect([tips.length, sent]).toEqual([1, [['build_decoration', 1]]]);
  expect([row().box_empty.visible, row().label_mg.text]).toEqual([false, '美观等级：Lv.1']);
  tell(({ player }) => player.SetBuildDecorateLv(0, 99));
  pass(300);
  expect([row().btn_zx.visible, row().label_mg.text]).toEqual([false, '美观等级：Lv.99']);
});

test('a dot tells of a department that can rise, but not at its last level', async () => {
  const { open, tell } = await openFurniture();
  const levels = TemplateStore.data.tb_zhuangxiu_lv.filter(({ type }) => type === 1);
  // The last row gets the same price as the first, so a missing dot at the last level can't be put
  // down to money.
  for (const row of [levels[0], levels.at(-1)]) Object.assign(row!, { cost: [BANKNOTE, 100], limit: 1 });
  const { view } = await open(PageId.ZHUANGXIU_MAIN);
  const hasDot = (level: number) => {
    tell(({ player }) => player.SetBuildDecorateLv(0, level));
    return view.image_red2.visible;
  };
  expect([1, 2, levels.length].map(hasDot)).toEqual([true, false, false]);
});

/** A building that covers the upper half of the screen. */
function building() {
  const slot = { pos: { x: 300, y: 460 } };
  return {
    conf: { hitarea: [0, 0, 720, 0, 720, 600, 0, 600] },
    furnitures: new Map([[1, [slot]]]),
    focusRightNow: vi.fn(),
    changeFurnitures: vi.fn(),
  };
}

test('furniture is held, carried into the building and set down there', async () => {
  const office = building();
  const camera = { getScenePxByCellX: (x: number) => x, getScenePxByCellY: (y: number) => y };
  const mainScene = Object.assign(new Box(), { camera, avatarLayer: { searchBuilding: () => office } });
  const setSceneScale = vi.fn();
  const game = await openFurniture({
    mainScene,
    setSceneScale,
    mapManager: Object.assign(new EventDispatcher(), { curMap: { id: 0 } }),
    lockScene: false,
  });
  stage.addChildAt(mainScene, 0);
  game.tell(({ player }) => {
    for (const id of [1, 2, 3, 4]) player.SetBuildFurnitureFlag(id, true);
  });
  game.buildings[0].furnituresDic[1] = 2;
  const { view, ...page } = await game.open(PageId.ZHUANGXIU_FZ, (opened) => opened.setData(1, 0));
  pass(112);
  expect([office.focusRightNow.mock.calls, setSceneScale.mock.calls, app.lockScene]).toEqual([
    [[-30, 100]],
    [[0.7]],
    true,
  ]);
  const names = [view.image_name1, view.image_name2];
  expect(names.map(({ visible }) => visible)).toEqual([true, false]);
  // The name is centred on the slot's x of 300, and its lower edge sits 60 above the slot's y of
  // 460.
  expect(names[0].x + names[0].width / 2).toBe(300);
  expect(names[0].y + names[0].height).toBe(400);
  const [mine, placed] = view.list.cells as any[];
  // Presses a cell, moves the pointer, lets ms pass in steps of 50 with a frame after each, and
  // lets go: 500 gives ten steps, 100 gives two. The strip is scrolled between the press and the
  // move.
  const carry = (cell: any, ms: number, x: number, y: number, scrolled = 0) => {
    cell.view.fire(EngineEvent.MOUSE_DOWN);
    view.list.scrollValue = scrolled;
    point('pointermove', x, y);
    for (let left = ms; left > 0; left -= 50) {
      clock.step(50);
      stage.frame();
    }
    stage.fire(EngineEvent.MOUSE_UP);
  };
  // None of these three may send: the piece is placed already, the hold is too short, or y 900
  // lies below the hit area, which ends at 600.
  carry(placed, 500, 300, 300);
  carry(mine, 100, 300, 300);
  carry(mine, 500, 300, 900);
  expect(game.sent).toEqual([]);
  carry(mine, 500, 300, 300);
  expect([game.sent, office.changeFurnitures.mock.calls]).toEqual([
    [['build_furniture_placement', 1]],
    [[1, 1]],
  ]);
  // Whoever scrolls the strip carries nothing.
  carry(mine, 500, 300, 300, 50);
  expect(game.sent).toHaveLength(1);
  expect(page).toBeDefined();
  game.root.general.closeAll();
  expect(app.lockScene).toBe(false);
});
