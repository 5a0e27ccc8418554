/*
 * Runs pages on a real UI root, with small scenes whose round sizes make each expected number easy
 * to work out. Before each test the scenes and page classes are registered and a new root and
 * player are taken. A test then opens pages by ID, lets time go by with pass(), taps at points of
 * the screen, and reads the nodes of the view. Reading straight after open() shows the start of an
 * animation, reading after pass() its middle or end.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { app } from '../../core/app';
import { type SceneMap, sceneMap } from '../../engine';
import { tap } from '../../engine/display/testStage';
import { PlayerData } from '../../objects/player/PlayerData';
import { TemplateStore } from '../../templates/TemplateStore';
import { openUi, pass } from '../../testing/openUi';
import { PageClass } from '../registry/PageClass';
import { PageId } from '../registry/PageId';
import type { UIRoot } from '../root/UIRoot';
import { PageBase } from './PageBase';

const node = (type: string, name: string, props: object = {}, children: object[] = []) => ({
  type,
  name,
  props,
  children,
});
const size = (width: number, height: number) => ({ width, height });

/**
 * The keys lack the ending that the pages use: viewName "PopupUI" shows the scene "Popup".
 */
const scenes = {
  Popup: {
    type: 'View',
    props: size(720, 1280),
    children: [
      node('Image', 'img_paper', { x: 100, y: 300, ...size(520, 600), mouseEnabled: true }),
      node('Box', 'box_top', size(720, 100)),
      node('Box', 'box_body', size(720, 1280), [
        node('Box', 'box_rest', { ...size(720, 1080), top: 150, bottom: 50 }),
      ]),
      node('Box', 'box_bottom', { y: 1180, ...size(720, 100) }),
      node('Box', 'box_dollar', size(200, 50), [
        node('Label', 'label_dollar', { x: 50, y: 10, ...size(100, 30) }),
      ]),
      node('Tab', 'btn_tab', { y: 200, ...size(400, 60), labels: ['一', '二'] }),
      node('List', 'list', { y: 300, ...size(100, 400), cell: 'CellUI' }),
      { type: 'View', name: 'grid0', scene: 'Cell' },
      { type: 'View', name: 'grid1', scene: 'Cell', props: { x: 100 } },
      node('Button', 'btn_close', { y: 1000, ...size(80, 80) }),
    ],
  },
  Rows: {
    type: 'View',
    props: size(720, 1280),
    children: [
      node('Box', 'box_window', { x: 100, y: 300, ...size(520, 600) }, [
        node('Image', 'img_sheet', size(520, 600)),
        node('List', 'list', { y: 50, ...size(100, 400), cell: 'CellUI' }),
        node('Button', 'btn_sure', { y: 500, ...size(80, 80) }),
      ]),
    ],
  },
  Whole: {
    type: 'View',
    props: size(720, 1280),
    children: [
      node('Image', 'img_place', { y: -160, ...size(720, 1600) }),
      node('Button', 'btn_close', size(720, 1280)),
      node('Label', 'txt_close', { y: 1200 }),
    ],
  },
  Cell: {
    type: 'View',
    props: size(80, 80),
    children: [node('Image', 'image_item'), node('Image', 'img_quality'), node('Label', 'label_count')],
  },
  'component/XinShouYinDao_Shou': {
    type: 'View',
    props: size(100, 100),
    animations: { ani1: { fps: 30, length: 2, tracks: [] } },
  },
} as unknown as SceneMap;

/** A popup. */
class TipsPage extends PageBase {
  override readonly viewName: string = 'PopupUI';
  protected override _isClick_black = true;
}
/** Fills the screen. */
class NoticePage extends TipsPage {
  /**
   * Makes it a full page: it slides in, hides its opener and, on the general layer, the city after
   * 200 ms.
   */
  protected override _isTweenOpen = false;
}
/** Fills the screen and shows the city. */
class NpcTalkPage extends NoticePage {}
/** Is closed by a tap anywhere. */
class MailPage extends PageBase {
  override readonly viewName: string = 'WholeUI';
}
/** Shows two rows in a window for more. */
class OnebuttonealertPage extends PageBase {
  override readonly viewName = 'RowsUI';
  protected override onOpen(): void {
    // The rows must be set in onOpen, because the page fits its window to the list right after
    // that hook.
    (this.view as any).list.array = [1, 2];
  }
}
/**
 * Same view as MailPage; only the ID it is opened with differs, and that ID exempts its close
 * button from the delay.
 */
class BeiBaoPage extends MailPage {}

let root: UIRoot;
let player: PlayerData;

beforeEach(async () => {
  sceneMap.set(scenes);
  PageClass.init([{ TipsPage, NoticePage, NpcTalkPage, MailPage, BeiBaoPage, OnebuttonealertPage }]);
  root = await openUi();
  player = app.objectMgr.mainPlayerData;
});

/**
 * The view can be read at once: these pages name no files in _asset, so they are loaded and built
 * before open() returns.
 */
function open(pageId: number, layer = root.general) {
  const page = layer.open(pageId)!;
  return { page, view: page.view as any };
}

test('the view stands in the middle; its top, bottom, backdrop and closing area reach the edges of a taller screen', () => {
  Object.assign(app, { top_offsetY: 82, bottom_offsetY: 140 });
  root.resize(720, 1560);
  const { view } = open(PageId.TIPS);
  const whole = open(PageId.MAIL_PAGE).view;
  pass(250);
  for (let i = 0; i < 2; i++) {
    // The view of 1280 is centred on 1560, so it begins at (1560 - 1280) / 2 = 140.
    expect([view.scaleX, view.localToGlobal({ x: 0, y: 0 })]).toMatchObject([1, { x: 0, y: 140 }]);
    expect([view.box_top.y, view.box_bottom.y]).toEqual([-82, 1320]);
    // The body grows by both offsets to 1280 + 82 + 140 = 1502; less the margins of 150 and 50,
    // box_rest keeps 1302.
    expect([view.box_body.y, view.box_rest.y, view.box_rest.height]).toEqual([-82, 150, 1302]);
    expect([whole.txt_close.y, whole.btn_close.y, whole.btn_close.height]).toEqual([1340, -82, 1502]);
    // Once more, from the places that the scene gives.
    root.resize(720, 1560);
  }
  const { img_place: place } = whole;
  root.resize(720, 2000);
  // The picture of 1600 must cover 2000, hence the scale 1.25. It is then 900 wide and stays
  // centred: x is (720 - 900) / 2 = -90, y is 640 - 1000 = -360.
  expect([place.x, place.y, place.scaleX, place.scaleY]).toEqual([-90, -360, 1.25, 1.25]);
  root.resize(960, 1280);
  expect([place.x, place.y, place.scaleX, place.scaleY]).toEqual([0, -160, 1, 1]);
  // A wider screen only moves the view, by (960 - 720) / 2 = 120.
  expect(view.localToGlobal({ x: 0, y: 0 })).toMatchObject({ x: 120, y: 0 });
});

test('a popup pops in; a page that fills the screen slides in and hides city and main screen, on its layer only', () => {
  const mainScene = { visible: true };
  Object.assign(app, { mainScene });
  const shown = () => [mainScene.visible, root.HUD.visible];

  const { view } = open(PageId.TIPS);
  expect(view.scaleX).toBe(0.1);
  pass(250);
  expect([view.scaleX, ...shown()]).toEqual([1, true, true]);
  // Neither page may hide the scene: the first is listed as transparent, the second is not on the
  // general layer. The 250 ms go beyond the 200 ms after which hiding would happen.
  open(PageId.NPC_TALK_PAGE);
  open(PageId.NOTICE_PAGE, root.top as any);
  pass(250);
  expect(shown()).toEqual([true, true]);
  root.closeAllPages();

  const { page, view: whole } = open(PageId.NOTICE_PAGE);
  // Before the slide begins both bars are outside the view: the top one by its own height of 100,
  // the bottom one below 1280.
  expect([whole.box_top.y, whole.box_bottom.y]).toEqual([-100, 1310]);
  // Closed before its 200 ms are over, the page must not hide the scene afterwards.
  page.close();
  pass(250);
  expect(shown()).toEqual([true, true]);
  open(PageId.NOTICE_PAGE);
  pass(250);
  expect(shown()).toEqual([false, false]);
  root.general.close(PageId.NOTICE_PAGE);
  expect(shown()).toEqual([true, true]);
});

test('a closing area over the whole page comes late and fades in, but not that of the bag', () => {
  const { page, view } = open(PageId.MAIL_PAGE);
  // The button covers this point, but does not take taps yet. MailPage leaves _isClick_black off,
  // so only the button could close it.
  tap(360, 400);
  expect([page.isOpened, view.btn_close.renderable]).toEqual([true, false]);
  pass(208);
  expect([view.btn_close.renderable, view.btn_close.alpha]).toEqual([true, expect.closeTo(0, 1)]);
  pass(420);
  expect(view.btn_close.alpha).toBe(1);
  tap(360, 400);
  expect(page.isOpened).toBe(false);
  expect(open(PageId.BEI_BAO).view.btn_close.renderable).toBe(true);
});

test('a tap beside the view closes the page if it wants that, and never reaches what lies below', () => {
  const below = vi.fn();
  root.HUD.listen('click', null, below);
  // Lets the HUD take taps on its empty parts. Otherwise the listener would stay silent even if a
  // tap came through.
  root.HUD.mouseThrough = false;
  const { page } = open(PageId.TIPS);
  pass(250);
  // The flag is read at each tap, so changing it on an open page takes effect at once.
  (page as any)._isClick_black = false;
  tap(20, 900);
  expect(page.isOpened).toBe(true);
  (page as any)._isClick_black = true;
  // Hits img_paper, which takes the mouse, so the tap counts as one on the view. The point (20,
  // 900) lies left of it and on no other control.
  tap(360, 600);
  expect(page.isOpened).toBe(true);
  tap(20, 900);
  expect([page.isOpened, below.mock.calls.length]).toEqual([false, 0]);
});

test('a page that fills the screen hides its opener meanwhile, a window does not', () => {
  const first = open(PageId.TIPS);
  // The last argument is the view of the opener; the page to hide is the parent of that view.
  const second = root.general.open(PageId.NOTICE_PAGE, null, null, first.view)!;
  expect(first.page.visible).toBe(false);
  second.close();
  expect(first.page.visible).toBe(true);
  // This page keeps _isTweenOpen, so it counts as a window and leaves its opener in sight.
  root.general.open(PageId.MAIL_PAGE, null, null, first.view);
  expect(first.page.visible).toBe(true);
});

test('an amount of money rolls to its new value and its label pulses; a closed page hears nothing', () => {
  player.SetBanknote(99998);
  const { page, view } = open(PageId.TIPS);
  page.initMoneyView();
  const label = view.label_dollar;
  expect([label.text, label.localToGlobal({ x: 0, y: 0 }).x]).toEqual(['99998', expect.any(Number)]);
  page.delayDollarTime = 100;
  player.SetBanknote(250000);
  // Any object will do as the change: its presence alone makes the amount roll instead of being
  // set at once.
  page.updateDollar(player);
  pass(96);
  expect(label.text).toBe('99998');
  pass(400);
  // In the middle of the roll the text may be in full or shortened with 万; parseFloat reads the
  // leading number of either.
  expect(Number.parseFloat(label.text)).toBeGreaterThan(10);
  expect(label.scaleX).toBeGreaterThan(1);
  // Now 912 ms have gone by, more than the delay of 100 and the roll of 800 together. The delay is
  // back at 0, since it holds for one roll only.
  pass(416);
  expect([label.text, label.scaleX, page.delayDollarTime]).toEqual(['25万', 1, 0]);
  page.close();
  player.AddListen(PlayerData.PLAYERDATA_INT_BANKNOTE, page, () => expect.unreachable());
});

test('the guide finds controls, tabs and what is in the cells of lists, and points at them', () => {
  const { page, view } = open(PageId.TIPS);
  pass(250);
  view.list.array = [1, 2, 3];
  const cell = view.list.getCell(1);
  // Indexes count from 0. Paths without a target here must give undefined, whether the name, the
  // row or the tab is missing.
  for (const [path, target] of [
    ['btn_tab,1', view.btn_tab.item1],
    ['list,1', cell],
    ['list,1,image_item', cell.image_item],
    ['grid0,label_count', view.grid0.label_count],
    ...['none', 'list,9', 'list,9,image_item', 'btn_tab,7', ''].map((wrong) => [wrong]),
  ])
    expect([path, page.getGuideTarget(path) === target]).toEqual([path, true]);

  page.addGuideEffect('btn_close');
  const hand = view.children.at(-1);
  // The hand points at the middle of the button: half of 80 added to (0, 1000).
  expect([hand.x, hand.y, hand.angle]).toEqual([40, 1040, 0]);
  // Called directly, this keeps the hand and moves it; addGuideEffect would destroy it and make a
  // new one.
  page.onLoadGuideAssetOver(view.box_bottom);
  expect([view.children.at(-1) === hand, hand.x, hand.y, hand.angle]).toEqual([
    true,
    360,
    1230,
    expect.closeTo(210),
  ]);
  view.box_bottom.visible = false;
  pass(16);
  expect(hand.visible).toBe(false);
  // The old hand goes before the new target is looked up, so a path that leads nowhere leaves none
  // behind.
  page.addGuideEffect('none');
  expect(hand.destroyed).toBe(true);
});

test('the weak guide points at the close button once the main quest of its kind is fulfilled', () => {
  vi.spyOn(TemplateStore, 'getTaskTempById').mockReturnValue({ id: 7, type: 84, target: 3 } as any);
  const { page } = open(PageId.TIPS);
  const point = vi.spyOn(page, 'addGuideEffect');
  // No control is given, so below the target of 3 there is nothing to point at; at 3 the close
  // button is chosen.
  page.addWeakGuide(84);
  player.SetZhuXianVal(2);
  page.updateTask();
  expect(point).not.toHaveBeenCalled();
  player.SetZhuXianVal(3);
  page.updateTask();
  expect(point).toHaveBeenCalledWith('btn_close');
});

test('a reward row shows as many items as it has cells, and tells where the last one ends', () => {
  const { page, view } = open(PageId.TIPS);
  expect(page.updateGridView([1, 5])).toBeUndefined();
  // Asks for four cells though the scene has only grid0 and grid1; the row works with those it
  // finds.
  page.initGridView('grid{0}', 0, 4);
  // The visibility is read first, before the update in the same array shows the cell.
  expect([view.grid0.visible, page.updateGridView([1, 120000])]).toEqual([false, 80]);
  expect([view.grid0.label_count.text, view.grid1.visible]).toEqual(['12万', false]);
  // Three items meet two cells: the third is dropped, and the end is that of grid1, 100 + 80 =
  // 180.
  expect(page.updateGridView([1, 5, 2, 5, 3, 5])).toBe(180);
  page.initGridView('grid{0}', 0, 4, true);
  // The row is 180 wide, so one cell of 80 starts at (180 - 80) / 2 = 50. The second round shows
  // that the shift does not add up.
  for (const x of [50, 50]) expect([page.updateGridView([1, 5]), view.grid0.x]).toEqual([x + 80, x]);
});

test('a window with few rows is only as high as they are, and stays in the middle', () => {
  const { box_window, img_sheet, list, btn_sure } = open(PageId.ONEBUTTONEALERT).view;
  // Two rows of 80 need 160 of the list's 400, so the window loses 240: its height falls from 600
  // to 360, and y moves by half, from 300 to 420.
  expect([box_window.y, box_window.height]).toEqual([420, 360]);
  expect([img_sheet.height, list.y, list.height, btn_sure.y]).toEqual([360, 50, 160, 260]);
});

test('cells slide in one after the other, and stand in place when that is interrupted', () => {
  const { page, view } = open(PageId.TIPS);
  view.list.array = [1, 2];
  page.openEffList(view.list);
  const xs = () => view.list.cells.map((cell: { x: number }) => cell.x);
  expect(xs()).toEqual([-720, -720]);
  pass(430);
  expect(xs()).toEqual([0, expect.any(Number)]);
  // Starts again after the first cell has arrived. Both must still end at 0, wherever the
  // interruption met them.
  page.openEffList(view.list);
  pass(600);
  expect(xs()).toEqual([0, 0]);
});

test('the one recharge glow moves to the button that asked last', () => {
  const { page, view } = open(PageId.TIPS);
  page.creatRechargeEffect(view.btn_close);
  page.creatRechargeEffect(view.box_top, 5, 6);
  // Adding the glow to box_top takes it away from btn_close. The given 5 is used as it is; only 0,
  // 0 stands for the default place.
  expect([view.btn_close.numChildren, view.box_top.children.at(-1).x]).toEqual([1, 5]);
});
