/*
 * Plays recruitment through its real pages, from the window and its prices to the results, the
 * preview and the entrance. openRecruitment sets up the player and returns helpers to change
 * tickets, open the window and read the draws that were asked for. The server is replaced: tell
 * changes its data, answer sends a reply, and sent collects the calls. Time moves only through
 * pass where a test steps through an animation.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../core/app';
import { HOUR } from '../../core/time';
import { ItemData } from '../../objects/player/ItemData';
import { TemplateStore } from '../../templates/TemplateStore';
import { openFeature } from '../../testing/openFeature';
import { loaded, pass } from '../../testing/openUi';
import { press } from '../../testing/press';
import { PageId } from '../../ui/registry/PageId';
import { SystemId } from '../../ui/registry/SystemId';
import type { DrawEntranceRow } from './entrance/DrawEntranceRow';
import { pages } from './pages';
import { CardRewardCell } from './preview/CardRewardCell';

const [TICKET, GOLDEN] = [107, 174];
const [SUGAR, LUO, PARTS] = [1004, 1015, 1109];
/**
 * The last argument of the draw call, which is 0 for a single draw.
 */
const TEN = 1;
/**
 * A press blocks the draw buttons for a while, and this is long enough for them to work again.
 */
const ANSWER_TIME = 2000;

/** A company with so many tickets and diamonds, whose free draw has yet to come. */
async function openRecruitment({ tickets = 0, golden = 0, diamonds = 0, services = {} } = {}) {
  const game = await openFeature(pages, {
    musicRecordMgr: { checkGiftStarRecord: () => false, getSelectCardRepeat: () => [] },
    ...services,
  });
  vi.spyOn(app.uiRoot, 'gotoRechage').mockReturnValue();
  const hold = (ticket: number, count: number) =>
    game.tell(({ items }) => {
      // Each ticket has a place of its own in the bag, so both kinds can be held at once. A count
      // of 0 empties the place.
      const place = ItemData.BAG_TYPE_CAILIAO * 1000 + (ticket === TICKET ? 0 : 1);
      items.SetEntry(place, count ? ticket : 0);
      items.SetItemCount(place, count);
    });
  game.tell(({ player }) => {
    player.SetDiamond(diamonds);
    player.SetJieQu(TemplateStore.getConfigTempById(1)!.open_pool);
    // The free draw is an hour away, so a single draw has a price unless a test changes this.
    player.SetChouKaFreeTime(Math.floor(app.sync.serverTimeBys) + HOUR);
    player.SetZhuTiChouKaId(2);
  });
  hold(TICKET, tickets);
  hold(GOLDEN, golden);
  const window = async () => {
    const page = await game.open(PageId.SELECT_CARD);
    pass(64);
    return page.view;
  };
  // Taking the calls out empties the list, so each use tells only what was asked since the last
  // one. Calls that have nothing to do with drawing are dropped as well.
  const draws = () => game.sent.splice(0).filter(([name]) => `${name}`.includes('zhaomu'));
  return { ...game, hold, window, draws };
}

test('a draw shows what it costs, and is asked for once however often the player taps', async () => {
  // Enough for one draw at 120, too little for ten at 1200.
  const { window, draws, tell, hold } = await openRecruitment({ diamonds: 1000 });
  const view = await window();
  const costs = () => [view.lab_cost_0.text, view.lab_cost_1.text];
  expect([costs(), view.lab_time.text]).toEqual([['120', '1200'], expect.stringContaining('后免费')]);
  press(view.btn_ten);
  // The press on ten cannot be paid, but it still holds back the press that follows, so neither
  // sends anything.
  press(view.btn_one);
  expect(draws()).toEqual([]);
  pass(ANSWER_TIME);
  press(view.btn_one);
  // Comes while the first draw is under way and must not send a second call.
  press(view.btn_one);
  expect(draws()).toEqual([['star_zhaomu', 0, 0]]);
  hold(TICKET, 3);
  // As soon as a ticket is held, both prices change from diamonds to tickets, even where 3 do not
  // suffice for 10.
  expect(costs()).toEqual(['3/1', '3/10']);
  tell(({ player }) => player.SetChouKaFreeTime(0));
  // Only the single draw becomes free, and the countdown disappears with it.
  expect([costs(), view.lab_time.text]).toEqual([['免费', '3/10'], '']);
});

test('tickets that are missing for ten draws can be made up in diamonds', async () => {
  // Three tickets are missing at 120 each, which makes 360, so the player is one diamond short.
  const { window, draws, tell, root } = await openRecruitment({ tickets: 7, diamonds: 359 });
  press((await window()).btn_ten);
  const tip = root.general.getPage(PageId.SELECT_CARD_TIP_PAGE)!;
  expect(tip.view.lb_content.innerHTML).toContain('360');
  press(tip.view.btn_receive);
  // With too few diamonds nothing is sent, and the tip stays open for another try.
  expect([draws(), tip.isOpened]).toEqual([[], true]);
  tell(({ player }) => player.SetDiamond(360));
  press(tip.view.btn_receive);
  expect([draws(), tip.isOpened]).toEqual([[['star_zhaomu', 0, TEN]], false]);
});

test('the themed pool takes its own tickets only, and shows its theme', async () => {
  const { window, draws, tips, tell } = await openRecruitment({ tickets: 99, diamonds: 9999 });
  const view = await window();
  // With this value the themed pool is still closed: the press gives a tip, and the price remains
  // that of the basic pool.
  tell(({ player }) => player.SetJieQu(1));
  press(view.view_type_1);
  expect([view.lab_cost_0.text, tips.length]).toEqual(['99/1', 1]);
  tell(({ player }) => player.SetJieQu(20));
  press(view.view_type_1);
  pass(1000);
  // The 99 basic tickets do not count here, and 9999 diamonds do not stand in for the missing
  // ones.
  expect([view.lab_cost_0.text, view.lab_cost_1.text, view.txt_activity_title.text]).toEqual([
    '0/1',
    '0/10',
    TemplateStore.getPumping_activityTempById(2)!.name,
  ]);
  press(view.btn_one);
  expect([draws(), tips.at(-1)]).toEqual([[], '高级招募券不足！']);
  const sizes = () => [view.box_type_0, view.box_type_1].map(({ scaleX }) => scaleX);
  // The chosen pool has full size and the other one is a little smaller.
  expect(sizes()).toEqual([0.94, 1]);
  press(view.view_type_0);
  pass(1000);
  // The view must take input again once the change of pool has played out.
  expect([sizes(), view.mouseEnabled]).toEqual([[1, 0.94], true]);
});

test('another theme is chosen from the other three and paid', async () => {
  // One short of the 50 that another theme costs.
  const { open, sent, tell } = await openRecruitment({ diamonds: 49 });
  const page = await open(PageId.SELECT_CARD_QF_PAGE);
  press(page.view.image_type_1);
  press(page.view.btn_sure);
  expect(page.isOpened).toBe(true);
  tell(({ player }) => player.SetDiamond(50));
  press(page.view.btn_sure);
  // Theme 2 is running and is left out of the choice, so the second picture leads to theme 3.
  expect([sent.at(-1), page.isOpened]).toEqual([['star_zhaomu_zhuti', 3], false]);
});

test('the last part of a second before the next theme is waited for', async () => {
  const { open, tell } = await openRecruitment();
  // 0.6 seconds remain until the end, which have to be shown as 1 and not as 0.
  const now = vi.spyOn(app.sync, 'serverTimeBys', 'get').mockReturnValue(1_700_000_000.4);
  tell(({ player }) => player.SetZhuTiChouKaEndTime(1_700_000_001));
  const { view } = await open(PageId.SELECT_CARD_QF_PAGE);
  expect(view.txt_time.text).toContain('1秒');
  // The end has passed by 0.4 seconds, and the text must stop at 0.
  now.mockReturnValue(1_700_000_001.4);
  pass(1000);
  expect(view.txt_time.text).toContain('0秒');
});

test('points and famous artists of several draws are told once the player has seen them all', async () => {
  const { window, answer, root, tell, sent } = await openRecruitment({ tickets: 5 });
  // Keeps the reward from opening, so that the test can count when it would have.
  const showReward = vi.spyOn(root.topUnder, 'showReward').mockReturnValue(undefined as never);
  await window();
  const draw = async (award: number[]) => {
    // The points rise before the reply comes, 10 for each draw.
    tell(({ player }) => player.SetChoukaJiFen(player.GetChoukaJiFen() + 10));
    answer('OPRATE_STAR_ZHAOMU_SUCCESS', { type: 0, hd_type: 0, award });
    await loaded();
    const page = root.general.getPage(PageId.SELECT_CARD_ONE_RESULT)!;
    // Skips the animation, then taps the artist away if he is being introduced, so that the result
    // can be used.
    press(page.view.btn_skip);
    press(page.view.box_star_1);
    pass(3000);
    return page;
  };
  const first = await draw([LUO, 1]);
  expect([first.view.view_item_0.x, first.view.view_item_0.y]).toEqual([322, 485]);
  press(first.view.btn_once);
  // Drawing again from the result sends the next call and does not yet tell of the points.
  expect([sent.at(-1), showReward.mock.calls.length]).toEqual([['star_zhaomu', 0, 0], 0]);
  // He is there already: that is no news.
  const second = await draw([LUO, 0]);
  press(second.view.btn_sure);
  // The points of both draws come together: 10 + 10 = 20, in one reward.
  expect(showReward.mock.calls).toEqual([[[37, 20]]]);
  const open = vi.spyOn(root.general, 'open');
  root.general.close(PageId.SELECT_CARD);
  // The news of the artist waits until the window itself is closed.
  expect(open.mock.calls.map(([id]) => id)).toEqual([PageId.NEWS_NOTICE_PAGE]);
  const setData = vi.fn();
  // Runs the callback that would fill the notice. Its list has a single entry, because the second
  // draw brought nobody new.
  open.mock.calls[0][1]?.({ setData } as never);
  expect(setData).toHaveBeenCalledWith(0, [expect.any(Number)]);
});

test('two draws that are answered at once are shown one after the other, before anything else', async () => {
  const { window, answer, root } = await openRecruitment();
  await window();
  answer('OPRATE_STAR_ZHAOMU_SUCCESS', { type: 0, hd_type: 0, award: [LUO, 1] });
  // Whoever draws from a window that lies over the first draw must see that something comes.
  root.general.open(PageId.SELECT_CARD);
  answer('OPRATE_STAR_ZHAOMU_SUCCESS', { type: 0, hd_type: 0, award: [2, 500, SUGAR, 1] });
  // The result has to lie above the window that was opened after it.
  expect(root.general.getTopKey()).toBe(PageId.SELECT_CARD_ONE_RESULT);
  await loaded();
  const place = () => root.general.getPage(PageId.SELECT_CARD_ONE_RESULT)?.view.view_item_0.x;
  // Only a single card lies in the middle.
  expect(place()).toBe(322);
  // The second result waits for the first to close.
  root.general.close(PageId.SELECT_CARD_ONE_RESULT);
  await loaded();
  pass(500);
  // With two cards the first moves left of the middle, which shows that this is the second draw.
  expect(place()).toBeLessThan(322);
});

test('a draw is played to its end: the card of somebody who is there already turns into his parts', async () => {
  const { open, root } = await openRecruitment();
  // Half the parts needed to compose the artist, given as the reward for somebody who is there
  // already.
  const count = TemplateStore.getItemTempById(PARTS)!.compose_need / 2;
  // The award lists pairs of id and number: an item, an artist marked 0 because he is there
  // already, and his parts.
  const page = await open(PageId.SELECT_CARD_ONE_RESULT, (result) =>
    result.setData(0, [2, 500, SUGAR, 0, PARTS, count], false, TICKET),
  );
  const { view } = page;
  pass(1600);
  expect(view.box_click_tip.visible).toBe(true);
  press(view.box_eff);
  // Runs through the steps after the tap, 6200 in all, up to where the artist stands there with
  // his text.
  pass(1000 + 600 + 4600);
  expect([view.box_star_1.visible, view.box_star_1.txt_desc.visible]).toEqual([true, true]);
  pass(3000 + 2000);
  // The second card is on the table, but drawing again has to wait until all of them are.
  expect([view.view_item_1.box_item.visible, view.btn_once.visible]).toEqual([true, false]);
  pass(12_000);
  // At the end the skip button gives way to the one for another draw.
  expect([view.btn_once.visible, view.btn_skip.visible, view.view_item_2.visible]).toEqual([
    true,
    false,
    true,
  ]);
  press(view.btn_sure);
  expect(root.general.isOpened(PageId.SELECT_CARD_ONE_RESULT)).toBe(false);
});

test('songs that came again are shown once the player has seen the last draw, but never within a guide', async () => {
  let songs = [5, 7];
  const musicRecordMgr = {
    checkGiftStarRecord: () => false,
    getSelectCardRepeat: () => songs,
    // Once told, the songs are gone, which is how the last round below finds nothing.
    resetSelectCardRepeat: () => {
      songs = [];
    },
  };
  const { open, root } = await openRecruitment({ services: { musicRecordMgr } });
  const setData = vi.fn();
  const shown = vi.spyOn(root.top, 'open').mockImplementation((_id, fill) => {
    fill?.({ setData } as never);
    return undefined;
  });
  // Within guide 7 the songs are held back, the next round shows them, and the third has none
  // left.
  for (const guide of [7, 0, 0]) {
    Object.assign(app.guideMgr, { guid_id: guide });
    const page = await open(PageId.SELECT_CARD_ONE_RESULT, (result) => result.setData(0, [2, 500], true));
    press(page.view.btn_skip);
    press(page.view.btn_sure);
  }
  expect([shown.mock.calls.map(([id]) => id), setData.mock.calls]).toEqual([
    [PageId.GET_REPEAT_RECORD_PAGE],
    [[[5, 7]]],
  ]);
});

test('an artist is introduced before a tap leads on, with the record that he brings', async () => {
  // Only artist 15 brings a record.
  const { open } = await openRecruitment({
    services: { musicRecordMgr: { checkGiftStarRecord: (id: number) => id === 15 } },
  });
  const page = await open(PageId.SELECT_RESULT_STAR, (result) => result.setData(15));
  const { view } = page;
  const artist = TemplateStore.getArtistTempById(15)!;
  // The way to the record leads over the item he brings, whose pos holds the id of the record.
  const record = TemplateStore.getItemTempById(artist.record_reward)!.pos;
  expect([view.txt_name.text, view.image_first.visible, view.txt_desc.visible]).toEqual([
    artist.name,
    true,
    false,
  ]);
  expect(view.label_record_name.text).toBe(TemplateStore.getChangpianTempById(record)!.name);
  press(view.box_star_1);
  // The first tap comes too early and must not close the page. After 5000 the same tap does.
  expect(page.isOpened).toBe(true);
  pass(5000);
  press(view.box_star_1);
  expect(page.isOpened).toBe(false);
});

test('the preview shows everybody whom the pool can bring, by rank, and leads to each', async () => {
  const { open } = await openRecruitment();
  // Counts the rows of type 2, the theme that openRecruitment sets.
  const themed = TemplateStore.data.tb_artist_random.filter(({ type }) => type === 2).length;
  const everybody = TemplateStore.data.tb_artist.filter((row) => row?.special_artist === 1).length;
  const cells = async (pool: number) => {
    const page = await open(PageId.SELECT_CARD_REWARD, (preview) => preview.setData(pool));
    const { panel_list: panel } = page.view;
    const shown = Array.from({ length: panel.numChildren }, (_, i) => panel.getChildAt(i));
    // The panel holds the titles of the groups too, so only the cells are counted.
    const count = shown.filter((child) => child instanceof CardRewardCell).length;
    // The list is built on opening, so the page is closed before the next pool is asked for.
    page.close();
    return count;
  };
  expect([await cells(0), await cells(1)]).toEqual([everybody, themed]);
});

test('each way to somebody new shows its lock, and opens nothing as long as it is locked', async () => {
  const { open, closed, root } = await openRecruitment();
  // Locks the last of the three ways before the page is opened, because the rows read their locks
  // when they are filled.
  closed.add(SystemId.SYS_DSTX);
  const { list } = (await open(PageId.SELECT_ENTRANCE_PAGE)).view;
  const rows = list.cells as readonly DrawEntranceRow[];
  expect(rows.map((row) => row.view.box_suo.visible)).toEqual([false, false, true]);
  press(rows[2].view.box_click);
  // The press on the locked row must not get in the way of the open one.
  press(rows[0].view.box_click);
  expect(root.general.isOpened(PageId.SELECT_CARD)).toBe(true);
});
