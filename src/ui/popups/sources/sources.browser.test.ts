/*
 * Opens the pages that list the ways to an item, presses the buttons in their rows and checks
 * which pages are open afterwards and what those were told. The small page classes declared here
 * serve as targets and write each call into `told`. The services read `charged` and `isOpen`
 * whenever they are asked, so a test can change the player's situation while pages are open. All
 * of this is set anew before each test.
 */
import { beforeEach, expect, test } from 'vitest';
import { EngineEvent, EventDispatcher } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { openPopups } from '../../../testing/openPopups';
import { press } from '../../../testing/press';
import { openItemPage } from '../../page/cells/openItemPage';
import { PageBase } from '../../page/PageBase';
import { PageId } from '../../registry/PageId';
import { waysTo } from './itemWays';

/**
 * Numbers come from setData, strings such as 'tab 0' from selectTabOut, so one list shows which of
 * the two was called. The pages look this variable up at each call; a test may therefore assign a
 * new array to forget what was told before.
 */
let told: unknown[];

/** Where ways lead to. */
class VipPage extends PageBase {
  /**
   * The tests look only at whether these pages are open and what they were told, so one view does
   * for all of them.
   */
  override readonly viewName = 'Tips_1UI';
  setData = (tab: number) => told.push(tab);
  selectTabOut = (tab: number) => told.push(`tab ${tab}`);
}
/**
 * A class of its own although it adds nothing: the registry refuses a second ID for none of them,
 * but it finds the ID by the name under which the class is passed to openPopups.
 */
class TonggaoPage extends VipPage {}
/** Where the player taps an item that he has just won. */
class CommonRewardPage extends VipPage {}
class TujianYirenXqPage extends VipPage {}

let popups: Awaited<ReturnType<typeof openPopups>>;
let charged: number;
let isOpen: boolean;

beforeEach(async () => {
  told = [];
  charged = 0;
  isOpen = true;
  // getMaterialCount fixes the stock at 3, the number from which the amounts to buy are worked out
  // below. The item manager is an event dispatcher so that pages can listen to it.
  const services = {
    activityMgr: { GetActShouChong: () => charged },
    guideMgr: { guid_id: 0, getSysopen: () => isOpen },
    itemMgr: Object.assign(new EventDispatcher(), { getMaterialCount: () => 3, thbx_ids: [] }),
  };
  popups = await openPopups(services, { VipPage, TonggaoPage, CommonRewardPage, TujianYirenXqPage });
});

// Both are sold in the activity shop; the last is not.
const [BADGE, TICKET, CRYSTAL] = [104, 27, 105];

/**
 * Without `needed` the page gets undefined, which is not the same call as a need of 0.
 */
const openSource = (item: number, needed?: number, layer?: 'general' | 'topUnder') =>
  popups.open(PageId.ITEM_GET_TUJING, (page) => page.setData(item, null, null, needed), layer);
const rowOf = (page: Awaited<ReturnType<typeof openSource>>, index: number) =>
  page.view.list.getCell(index).view;

test('the shop comes first, or behind the banner of the first recharge, which goes once that is done', () => {
  // Writes the same ways into the templates of both items, then asks for each; the first result
  // belongs to the item that the shop sells.
  const come = (...ways: number[]) =>
    [BADGE, CRYSTAL].map((item) => {
      TemplateStore.getItemTempById(item)!.come = ways;
      return waysTo(item);
    });
  // Way 0 is added for the badge alone: in front of 17, but behind 5. With 17, 33, 4, 33 the badge
  // keeps only the later 33, while the crystal's list stays as it was, duplicate included.
  expect([come(0), come(5, 17, 33), come(17, 33, 4, 33)]).toEqual([
    [[0], []],
    [
      [5, 0, 17, 33],
      [5, 17, 33],
    ],
    [
      [0, 17, 4, 33],
      [17, 33, 4, 33],
    ],
  ]);
  // Way 4 now drops out for both items. Ways passed as the second argument replace those of the
  // template, hence [18].
  charged = 6;
  expect([...come(17, 4), waysTo(CRYSTAL, [18])]).toEqual([[0, 17], [17], [18]]);
});

test('the page tells what the player has and needs, and sells what he lacks', async () => {
  const shown: unknown[] = [];
  for (const needed of [10, 2, 0]) {
    const page = await openSource(BADGE, needed);
    const { txt_have, txt_need } = page.view;
    // A hidden need turns into the text 'false', so visibility and wording are checked in one
    // string.
    shown.push(`${txt_have.text} ${txt_need.visible && txt_need.text}`);
    press(rowOf(page, 0).btn_buy);
    // The press has already filled the shop page. Opening it here without a fill waits for its
    // resources and hands it over with the amount still in place.
    const shop = await popups.open(PageId.ITEM_TIPS_SY);
    shown.push(shop.view.txt_name.text, page.isOpened);
    shop.close();
  }
  // The amount is what is lacking, but at least one: 10 - 3 = 7, while needs of 2 and 0 both give
  // 1.
  expect(shown).toEqual([
    ...['拥有：3 需要：10', '7', false],
    ...['拥有：3 需要：2', '1', false],
    ...['拥有：3 false', '1', false],
  ]);
});

test('with two pages open each sells its own item', async () => {
  const below = await openSource(BADGE);
  // The second page goes to another layer, so both stay open at once, each with its own item.
  const above = await openSource(TICKET, 0, 'topUnder');
  press(rowOf(above, 0).btn_buy);
  const shop = await popups.open(PageId.ITEM_TIPS_SY);
  expect([shop.view.label_name.text, above.isOpened, below.isOpened]).toEqual(['唱片兑换券', false, true]);
});

test('a way leads to its page alone, or to the tab of a page that is open already', async () => {
  const { root } = popups;
  const other = await popups.open(PageId.VIP_PAGE);
  const page = await openSource(CRYSTAL);
  // While the system is closed to the player, the press must leave the page open; the same button
  // works as soon as it is open.
  isOpen = false;
  press(rowOf(page, 0).btn_go);
  expect(page.isOpened).toBe(true);
  isOpen = true;
  press(rowOf(page, 0).btn_go);
  expect([page.isOpened, other.isOpened, root.general.isOpened(PageId.TONGGAO_PAGE)]).toEqual([
    false,
    false,
    true,
  ]);
  const above = await popups.open(PageId.VIP_PAGE);
  // Forgets the call that came when the target was first opened, so that only the second visit is
  // seen.
  told = [];
  press(rowOf(await openSource(CRYSTAL), 0).btn_go);
  // The target is open already, so it is told its tab through selectTabOut and not filled again by
  // setData; the page that lay above it is closed.
  expect([told, root.general.isOpened(PageId.TONGGAO_PAGE), above.isOpened]).toEqual([
    ['tab 0'],
    true,
    false,
  ]);
});

test('a reward does not cover the page to which one of its items leads, nor the shop', async () => {
  const covers = [];
  // The crystal comes twice because its target is not open in the first round, but is in the
  // second.
  for (const [item, button] of [
    [CRYSTAL, 'btn_go'],
    [CRYSTAL, 'btn_go'],
    [BADGE, 'btn_buy'],
  ] as const) {
    const reward = await popups.open(PageId.COMMON_REWARD_PAGE, undefined, 'topUnder');
    press(rowOf(await openSource(item, 0, 'topUnder'), 0)[button]);
    covers.push(reward.isOpened);
  }
  expect(covers).toEqual([false, false, false]);
  // What follows the reward is not taken for something that lay there before.
  const { general } = popups.root;
  const reward = await popups.open(PageId.COMMON_REWARD_PAGE, undefined, 'topUnder');
  // The reward opens another page as it closes, in the middle of the way to the target. That page
  // must survive on top, so the pages to be closed have to be settled before the reward goes.
  reward.listenOnce(EngineEvent.CLOSE, null, () => general.open(PageId.VIP_PAGE));
  press(rowOf(await openSource(CRYSTAL, 0, 'topUnder'), 0).btn_go);
  expect([general.isOpened(PageId.TONGGAO_PAGE), general.getTopKey()]).toEqual([true, PageId.VIP_PAGE]);
});

test('the page of an outfit opens above the reward in which it was tapped, and then that of the next one', async () => {
  const { general, topUnder } = popups.root;
  // Two outfits, so that the second is opened while the page of the first is there. The table may
  // have gaps, hence `row?.`.
  const outfits = TemplateStore.tb_item_copy.filter((row) => row?.type === 26).slice(0, 2);
  openItemPage(outfits[0]);
  expect(general.isOpened(PageId.TUJIAN_YIREN_XQ_PAGE)).toBe(true);
  general.closeAll();
  await popups.open(PageId.COMMON_REWARD_PAGE, undefined, 'topUnder');
  // The page opened in the general layer above has been told something already; only the calls
  // from the reward count.
  told = [];
  for (const outfit of outfits) openItemPage(outfit);
  expect([topUnder.getTopKey(), general.isHavePage]).toEqual([PageId.TUJIAN_YIREN_XQ_PAGE, false]);
  // Positions count from 1 and the page is told an index from 0: a `pos` of 3 arrives as 2.
  expect(told).toEqual(outfits.map(({ pos }) => pos - 1));
});

test('a whole kind of items has ways to go, and ways that are paid', async () => {
  TemplateStore.getItemTempById(5533)!.come = [46, 13, 1];
  const page = await popups.open(PageId.PROP_GET_WAY, (opened) => opened.setData(5533));
  const buttons = [0, 1, 2].map((i) => {
    const { btn_go, btn_buy } = page.view.list.getCell(i).view;
    return [btn_go.visible, btn_buy.visible];
  });
  expect(buttons).toEqual([
    [true, false],
    [true, false],
    [false, true],
  ]);
  press(page.view.list.getCell(2).view.btn_buy);
  // Passes no fill, so the 1 in `told` can only come from the press.
  await popups.open(PageId.VIP_PAGE);
  expect([told, page.isOpened]).toEqual([[1], false]);
});
