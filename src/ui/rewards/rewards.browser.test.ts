import { beforeEach, expect, test, vi } from 'vitest';
import { app } from '../../core/app';
import { type Image, Label, type Node, stage, type ViewOf } from '../../engine';
import { OprateCode } from '../../net/protocol/OprateCode';
import { Protocol } from '../../net/protocol/Protocol';
import { openPopups } from '../../testing/openPopups';
import { loaded, pass } from '../../testing/openUi';
import { press } from '../../testing/press';
import { PageBase } from '../page/PageBase';
import { PageId } from '../registry/PageId';
import { ChestState } from './chest';
import { pages } from './pages';
import type { RewardCell } from './RewardCell';

const NOTEBOOK = 100;
/** The first of some things that follow one another. */
const THINGS = 120;
const RECORD = 2001;
const TUTOR = 3001;
const OUTFIT = 5001;

/** What pages of other features were told. */
let told: unknown[][] = [];
/**
 * Keeps the key of the page before its arguments, so `told` shows both which page was opened and
 * in what order.
 */
class Other extends PageBase {
  override readonly viewName: string = 'Tips_XiaLaUI';
  setData(...data: unknown[]): void {
    told.push([this._key, ...data]);
  }
}
const others = {
  GetRecordPage: class extends Other {},
  GetRepeatRecordPage: class extends Other {},
  GetNewTutorPage: class extends Other {},
  StarDressRepeatPage: class extends Other {},
};

/**
 * A test that needs a manager of its own calls this again with it and puts the result into `ui`.
 */
async function start(services: object = {}) {
  const opened = await openPopups(services, { ...pages, ...others });
  // Drawn small: nobody looks, and frames of the whole size take long.
  stage.setSize(90, 160);
  opened.root.scaleBoth(1 / 8);
  return opened;
}
let ui: Awaited<ReturnType<typeof start>>;
let done: ReturnType<typeof vi.fn<() => void>>;

beforeEach(async () => {
  told = [];
  done = vi.fn();
  ui = await start();
  // sky reads this page without checking for it, so it has to be open before anything flies.
  ui.root.top.open(PageId.COMMON_EFF_PAGE);
});

const popup = () => ui.root.topUnder.getPage(PageId.COMMON_REWARD_PAGE)!;
/**
 * With keepMoney false, money is left out of the popup.
 */
const show = (list: readonly number[], keepMoney = true) =>
  ui.root.topUnder.showReward(list, null, true, done, keepMoney);
/**
 * pairs(2) is [120, 1, 121, 2]. The ids start again after seven, but the counts go on, so the
 * first count is 1.
 */
const pairs = (count: number) => Array.from({ length: count }, (_, i) => [THINGS + (i % 7), i + 1]).flat();

// Icons on their way.

const sky = () => ui.root.top.getPage(PageId.COMMON_EFF_PAGE)!.view;
/**
 * The first child holds the cost and is no flying icon. Of each skin only the name of the picture
 * is kept.
 */
const flying = () =>
  sky()
    .children.slice(1)
    .map((icon) => (icon as Image).skin.replace(/.*\//, ''));

test('money flies in five, and each call keeps its own end and its own word', () => {
  const { top } = ui.root;
  const playSound = vi.spyOn(app.soundMgr, 'playSound');
  top.moneyCommonEffect([1, 60], 0, { x: 0, y: 0 }, { x: 700, y: 700 }, done, 400);
  top.moneyCommonEffect([14, 1], 0, { x: 0, y: 0 }, null, null, 400);
  // No time has passed yet: `done` does not wait for the icons of this call.
  expect(done).toHaveBeenCalledOnce();
  pass(560);
  // The first diamond has arrived, the star coin too.
  expect(flying()).toEqual(Array(4).fill('item_1.png'));
  // The icon started at 0, so a greater x shows that it is on its way.
  expect(sky().children.at(-1)!.x).toBeGreaterThan(0);
  const before = playSound.mock.calls.length;
  // That makes 1160 ms in all; the other four diamonds arrive in this stretch with a single sound.
  pass(600);
  expect([flying(), playSound.mock.calls.length - before]).toEqual([[], 1]);
});

test('star coins have a place of their own, whatever flew before them', () => {
  for (const money of [2, 14]) ui.root.top.moneyCommonEffect([money, 1], 0, { x: 0, y: 0 }, null, null, 100);
  pass(112);
  const star = sky().children[2] as Node;
  // Child 0 is the cost and child 1 the other money. From 0, 0 the ratio of x to y gives the
  // direction, however far the coin has come.
  expect(star.x / star.y).toBeCloseTo(390 / 83);
});

test('things leave for the bag one after another, and the last one tells', () => {
  ui.root.top.itemCommonEffect([NOTEBOOK, 1, 101, 1, 102, 1], { x: 0, y: 0 }, done);
  // Two of the three have left by now, and the third still waits.
  pass(208);
  expect(flying().length).toBe(2);
  pass(1056);
  expect(done).not.toHaveBeenCalled();
  // The end is told between 1264 and 1328 ms after the start, together with the last arrival.
  pass(64);
  expect([done.mock.calls.length, flying()]).toEqual([1, []]);
});

test('a cost takes the place of the one before', () => {
  const cost = () =>
    (sky().children[0] as Node).children.map((part) => (part instanceof Label ? part.text : ''));
  ui.root.top.moneyCommonEffect([2, 5000], 1, { x: 0, y: 0 });
  pass(100);
  ui.root.top.moneyCommonEffect([2, 200000], 1, { x: 0, y: 0 });
  // The empty text is the part that is no label. Only the second cost is left, not both.
  expect(cost()).toEqual(['', '-20万']);
  pass(600);
  expect(cost()).toEqual([]);
});

// The popup.

test.each([
  [5, 318, 106, 490, 111],
  [6, 404, 192, 590, 61],
  [13, 490, 278, 590, 61],
  [99, 748, 536, 590, 61],
])('the popup has room for %i rewards, also when it held more before', (count, paper, list, width, x) => {
  // Seventy rewards come first, so any size that is not worked out anew would show. For 5 there is
  // one row: the list is 86 + 20 = 106 high, the box 5 * 98 = 490 wide, and x is 61 + (590 - 490)
  // / 2 = 111. Six already count as two rows, since floor(6 / 6) + 1 = 2, and 99 stop at six rows:
  // 318 + 86 * 5 = 748.
  show(pairs(70));
  const { view } = popup();
  popup().setData(pairs(count));
  expect([view.img_bg1.height, view.list.height, view.box_reward.width, view.box_reward.x]).toEqual([
    paper,
    list,
    width,
    x,
  ]);
  // The cells are filled 200 ms after setData, so they can't be read earlier.
  pass(224);
  expect((view.list.cells[0] as RewardCell).viewUI.label_count.text).toBe('1');
});

test('a reward that follows from a popup has one of its own, and both fly as they were', () => {
  const fly = vi.spyOn(ui.root.top, 'itemCommonEffect');
  // Only the first call opens a further popup; the second just counts, or this would never end.
  done.mockImplementationOnce(() => show([101, 2]));
  show([NOTEBOOK, 1]);
  const first = popup();
  first.close();
  // Closing the first popup runs `done`, which opens the second at once. It must be another page,
  // and only the first list may have flown so far.
  expect([popup() === first, fly.mock.calls.map(([list]) => list)]).toEqual([false, [[NOTEBOOK, 1]]]);
  popup().close();
  expect(fly.mock.calls.map(([list]) => list)).toEqual([
    [NOTEBOOK, 1],
    [101, 2],
  ]);
  expect(done).toHaveBeenCalledTimes(2);
});

test('whoever waits for a reward goes on, whatever was shown', () => {
  // Nothing is left to show.
  show([1, 20], false);
  expect(done).toHaveBeenCalledTimes(1);
  // A record has a page of its own; a repeated one comes before a new one.
  show([RECORD, 1, RECORD + 1, 0]);
  const page = ui.root.top.getPage(PageId.GET_REPEAT_RECORD_PAGE)!;
  // Only the page for the repeated record, the one with count 0, has been told so far, and `done`
  // still stands at one call.
  expect([told, done.mock.calls.length]).toEqual([[[PageId.GET_REPEAT_RECORD_PAGE, [2]]], 1]);
  page.close();
  expect(done).toHaveBeenCalledTimes(2);
  // Two rewards in one popup.
  show([NOTEBOOK, 1]);
  show([101, 1]);
  popup().close();
  // The second call joined the open popup, yet both callers are told when it closes: 2 + 2 = 4.
  expect(done).toHaveBeenCalledTimes(4);
});

test('a guide with rewards of its own holds the popup back, and whoever waits for it', async () => {
  ui = await start({ guideMgr: { guid_id: 96, getSysopen: () => true } });
  show([NOTEBOOK, 1]);
  // Neither the popup nor `done` comes while this guide is on.
  expect([popup(), done.mock.calls.length]).toEqual([undefined, 0]);
});

test('tutors come one by one, a known one with what it turns into, and then the rest', () => {
  const { topUnder } = ui.root;
  const tutor = () => topUnder.getPage(PageId.GET_NEW_TUTOR_PAGE);
  show([TUTOR, 1, TUTOR + 1, 0, NOTEBOOK, 3]);
  tutor()!.close();
  tutor()!.close();
  // The count decides: 1 tells the page that the tutor is new, 0 that he is known.
  expect(told).toEqual([
    [PageId.GET_NEW_TUTOR_PAGE, 0, true],
    [PageId.GET_NEW_TUTOR_PAGE, 1, false],
  ]);
  pass(224);
  // What the known tutor turns into gets a popup to itself, before the rest of the list.
  expect(popup().view.list.array).toEqual([[3102, 15]]);
  popup().close();
  pass(224);
  expect(popup().view.list.array).toEqual([[NOTEBOOK, 3]]);
  // `done` belongs to the whole list and waits for its last popup.
  expect(done).not.toHaveBeenCalled();
  popup().close();
  expect(done).toHaveBeenCalledOnce();
});

test('an outfit that the player has turns into something else', () => {
  ui.player.SetStarClotheBit(1, true);
  show([OUTFIT, 1]);
  // An owned outfit by itself needs no popup, so its own page opens straight away.
  expect([popup(), told]).toEqual([undefined, [[PageId.STAR_DRESS_REPEAT_PAGE, OUTFIT]]]);
  ui.root.general.getPage(PageId.STAR_DRESS_REPEAT_PAGE)!.close();
  show([NOTEBOOK, 1, OUTFIT, 1]);
  popup().close();
  // Next to another reward the popup does open, and its onClose then opens the outfit's page: the
  // second entry.
  expect(told.length).toBe(2);
});

test('one thing is told below the rewards; what the company is worth waits for its turn', async () => {
  const zhengjiaohuiMgr = { val: 5000, diff: 20, showListeUI: vi.fn() };
  ui = await start({ zhengjiaohuiMgr });
  const shown = () => {
    const { box_gz, box_value, box_tl } = popup().view;
    return [box_gz, box_value, box_tl].map((box) => box.visible);
  };
  // The extra reward comes before the worth in showNote, so val stays at 5000 for the next popup.
  ui.root.topUnder.showReward(pairs(1), null, true, null, true, 0, 0, 0, [2, 500]);
  expect([shown(), popup().view.lab_reward.text]).toEqual([[true, false, false], 'x500']);
  popup().close();
  show(pairs(1));
  // Showing the worth sets val back to 0, so it is told once.
  expect([shown(), zhengjiaohuiMgr.val]).toEqual([[false, true, false], 0]);
});

// Chests.

const chest = (...data: unknown[]) =>
  ui.open(PageId.COMMON_ITEM_PAGE, (page) => (page as any).setData(...data));
const stateOf = (page: object) => (page as { state: ChestState }).state;
/** Two taps far enough from each other. */
const tapOn = (page: { view: ViewOf<'T_HDWP2UI'> }) => {
  // Presses without this pause count as a double tap, which would skip to the summary.
  pass(512);
  press(page.view.box_click);
};

test('a chest shows its things one by one, then all of them, and goes; unknown ones are passed over', async () => {
  const page = await chest(0, [999999, 1, NOTEBOOK, 3, 1, 60], 4);
  const { view } = page;
  const shown = () => [stateOf(page), view.label_name.text, view.label_count.text, view.btn_close.visible];
  // 999999 is dropped, which leaves two things. The label counts what is still to come out, so it
  // reads 2 until the chest is open.
  expect(shown()).toEqual([ChestState.FIRST, '乐理笔记', '2', false]);
  // The opening still runs, so this tap only finishes it: the chest stands open and the count
  // falls to 1.
  press(view.box_click);
  expect([shown(), view.image_box.skin]).toEqual([
    [ChestState.FIRST, '乐理笔记', '1', false],
    'ui/baoxiang/tu_bx4_1.png',
  ]);
  tapOn(page);
  // The animation has to end first, or the next tap would finish it instead of going on.
  pass(900);
  expect(shown()).toEqual([ChestState.FURTHER, '钻石', '0', false]);
  tapOn(page);
  // Nothing further is left, so the tap leads to the summary of both things.
  expect([stateOf(page), view.list.array.length, view.btn_close.visible]).toEqual([2, 2, true]);
  pass(600);
  tapOn(page);
  expect(page.isOpened).toBe(false);
});

test('two quick taps show everything at once', async () => {
  const page = await chest(0, pairs(5));
  press(page.view.box_click);
  // The first press finishes the opening; the second follows at once and counts as double.
  press(page.view.box_click);
  expect([stateOf(page), page.view.list.array.length]).toEqual([ChestState.SUMMARY, 5]);
});

test('a chest of nothing known can be left', async () => {
  const page = await chest(0, [999999, 1]);
  // With no thing to reveal the page goes straight to the summary, where it can be closed.
  expect([stateOf(page), page.view.btn_close.visible]).toEqual([ChestState.SUMMARY, true]);
});

test('releases are opened one chest after another, each once', async () => {
  const can_getList = [
    { index: 2, state: 3 },
    { index: 5, state: 9 },
  ];
  const checkShowContract = vi.fn();
  ui = await start({ faxingMgr: { can_getList }, businessMgr: { checkShowContract } });
  const page = await chest(3);
  const { view } = page;
  press(view.box_click);
  // The tap asks the server for the release with index 2. The chest keeps its shut picture until
  // the answer comes, and box_nex tells that another one waits.
  expect([ui.sent, view.box_nex.visible, view.image_box.skin]).toEqual([
    [['faxing_end', 2, 3]],
    true,
    'ui/baoxiang/tu_bx4.png',
  ]);
  // The manager is a plain object here, so the claimed release is taken off its list by hand.
  can_getList.shift();
  ui.answer('OPRATE_FAXING_REWARD', { reward: [NOTEBOOK, 1] });
  pass(1200);
  tapOn(page);
  pass(600);
  // There is no close button while another chest waits; a tap claims that one instead.
  expect([stateOf(page), view.btn_close.visible]).toEqual([ChestState.SUMMARY, false]);
  tapOn(page);
  tapOn(page);
  // Two taps, one request: the second finds the claim already under way.
  expect(ui.sent.slice(1)).toEqual([['faxing_end', 5, 3]]);
  ui.answer('OPRATE_FAXING_REWARD', { reward: [101, 1] });
  expect(stateOf(page)).toBe(ChestState.CHANGE);
  // This finishes the change, and the new chest starts again at FIRST. No release follows it, so
  // box_nex goes.
  press(view.box_click);
  expect([stateOf(page), view.image_box.skin, view.box_nex.visible]).toEqual([
    1,
    'ui/baoxiang/tu_bx6.png',
    false,
  ]);
  page.close();
  expect(checkShowContract).toHaveBeenCalledWith(true);
});

test('a chest that the server keeps shut can be left', async () => {
  const faxingMgr = { can_getList: [{ index: 2, state: 3 }] };
  ui = await start({ faxingMgr });
  const page = await chest(3);
  pass(2900);
  // Without an answer the button comes between 2900 and 3100 ms after opening.
  expect(page.view.btn_close.visible).toBe(false);
  pass(200);
  expect(page.view.btn_close.visible).toBe(true);
  page.close();
  const next = await chest(3);
  const refused = { type: OprateCode.OPRATE_FAXING, reason: OprateCode.OPRATE_FAXING_EVENT, data: '' };
  app.network.disptchHanlder(Protocol.SMSG_OPERATION_FAILED, refused);
  // A refusal brings the button at once, with no time passed.
  expect(next.view.btn_close.visible).toBe(true);
});

test('whoever has won a place reads it first', async () => {
  const page = await chest(0, [1, 60], 5, 0, 3);
  // The last argument is the place. The chest stays in WAITING while it is read, and goes on by
  // itself.
  expect([page.view.label_rank.text, stateOf(page)]).toEqual(['第3名', ChestState.WAITING]);
  pass(2400);
  expect(stateOf(page)).toBe(ChestState.FIRST);
});

// Gains.

test('the ability counts up and goes; a new rise begins it anew', async () => {
  const { topUnder } = ui.root;
  topUnder.showAbility(1234, 1290);
  await loaded();
  const page = topUnder.getPage(PageId.ABILITY_UP_PAGE)!;
  pass(400);
  topUnder.showAbility(1290, 1300);
  // The second rise starts from its own 1290 and shows only its own gain, 1300 - 1290 = 10.
  expect([page.view.txt_ability.text, page.view.txt_add.text]).toEqual(['1290', '+10']);
  pass(1000);
  expect(page.view.txt_ability.text).toBe('1300');
  pass(2000);
  expect(page.isOpened).toBe(false);
});

test('the income is told for a second after its last rise, in its place', async () => {
  const { topUnder } = ui.root;
  topUnder.showDollarSpeed(1, 1000);
  const page = topUnder.getPage(PageId.DOLLAR_SPEED_UP_PAGE)!;
  pass(200);
  topUnder.showDollarSpeed(1000, 123456);
  pass(900);
  // The first call was 1100 ms ago, longer than the notice lasts, but the second has restarted the
  // wait. The box is back at its resting y.
  expect([page.view.txt_xy.text, page.view.box_view.y]).toEqual(['12.3万/时', 234]);
  pass(200);
  expect(page.isOpened).toBe(false);
});
