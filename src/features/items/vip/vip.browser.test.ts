import { expect, test, vi } from 'vitest';
import { app } from '../../../core/app';
import { EventDispatcher, type ViewOf } from '../../../engine';
import { point } from '../../../engine/display/testStage';
import { WXTool } from '../../../net/WXTool';
import { ActivityData } from '../../../objects/player/ActivityData';
import { TemplateStore } from '../../../templates/TemplateStore';
import { openFeature } from '../../../testing/openFeature';
import { pass } from '../../../testing/openUi';
import { press } from '../../../testing/press';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from '../pages';

const [VIP, RECHARGE] = [0, 1];
const HIGHEST = 16;

async function openVip(tab: number, vip = 3, points = 90) {
  // A real `ActivityData` keeps the purchase bits and counts; only the activity is made up. It
  // triples offer 2 for one purchase, and its end at 0 means that it does not run until a test
  // moves it.
  const activityMgr = Object.assign(new ActivityData(), {
    activity: { endTime: 0, temp: [{ recharge_id: 2, count: 1, rate: 3 }] },
    getActivityInfoByType(): unknown {
      // Read through `this`, so a new `endTime` set by a test is seen at the next call.
      return this.activity;
    },
  });
  const wxTool = {
    handel: new EventDispatcher(),
    gotoRecharge: vi.fn(),
    senMsgToPlatform() {},
    TADataInfo() {},
  };
  const game = await openFeature(pages, { activityMgr, wxTool });
  game.tell(({ player }) => {
    player.SetVip(vip);
    player.SetVipJiFen(points);
  });
  const page = await game.open(PageId.VIP_PAGE, (opened) => opened.setData(tab));
  // Long enough for the level panel, which waits 250 ms and then slides for 200 ms before it rests
  // on the player's own level.
  pass(1200, 50);
  return { ...game, activityMgr, wxTool, page, view: page.view };
}

/**
 * The word VIP is coloured by tags inside the text; without them it can be compared as plain
 * words.
 */
const plain = (label: { innerHTML: string }) => label.innerHTML.replaceAll(/<[^>]+>/g, '');

test('the way to the next level is told in money, until there is none', async () => {
  const { view, tell } = await openVip(RECHARGE, 3, 55);
  const text = () => plain(view.label_charge_desc);
  expect([view.clip_charge_vip.value, text()]).toEqual(['3', '再充1元可升至 VIP 4']);
  tell(({ player }) => {
    player.SetVip(HIGHEST);
    player.SetVipJiFen(99_999);
  });
  expect([view.clip_charge_vip.value, text()]).toEqual(['16', '已满级']);
});

test('an offer brings more the first time, or while an activity runs', async () => {
  const { view, activityMgr } = await openVip(RECHARGE);
  const bonus = (place: number) => {
    const { label_first_tip, label_zs_num, image_first } = view.list.getCell(place).view;
    return image_first.visible && [label_first_tip.text, label_zs_num.text];
  };
  // Bit 0 belongs to offer 1, which has been bought before and is not in the activity, so its cell
  // shows no bonus.
  activityMgr.SetFirstRechargeBit(0, true);
  activityMgr.activity.endTime = app.sync.serverTimeBys + 100;
  view.list.refresh();
  expect([0, 1, 2].map(bonus)).toEqual([false, ['充值3倍', '600'], ['首购双倍', '680']]);
  // Offer 2 has used up its one multiplied purchase (1 > 1 is false) and falls back to the
  // doubling of the first one.
  activityMgr.SetActMultipleCount(1, 1);
  view.list.refresh();
  expect(bonus(1)).toEqual(['首购双倍', '300']);
});

test('a double tap buys once, and a purchase shows what it brought once', async () => {
  const { view, wxTool, root } = await openVip(RECHARGE);
  const reward = vi.spyOn(root.topUnder, 'showReward').mockReturnValue();
  const offer = view.list.getCell(1).view.box_view;
  press(offer);
  // The second press comes at once and has to be swallowed; after the wait below, a press buys
  // again.
  press(offer);
  expect(wxTool.gotoRecharge.mock.calls).toEqual([[2, '']]);
  pass(2100, 100);
  press(offer);
  expect(wxTool.gotoRecharge).toHaveBeenCalledTimes(2);

  const paid = { id: 2, reward: [1, 600] };
  // The same `paid` object comes twice: the first event empties its reward, so the second shows
  // nothing. No purchase at all and the unknown offer 99 show nothing either.
  for (const purchase of [undefined, paid, paid, { id: 99, reward: [1, 5] }])
    wxTool.handel.event(WXTool.EVENT_RECHARGE_SUCCESS, purchase && [purchase]);
  expect(reward.mock.calls).toEqual([[[1, 600]]]);
});

/** The levels on the pages that can be seen, from left to right. */
const shown = ({ view_0, view_1, view_2 }: ViewOf<'VIPUI'>) =>
  [view_0, view_1, view_2]
    .filter(({ visible }) => visible)
    .sort((a, b) => a.x - b.x)
    .map(({ x, clip_vip }) => [x, clip_vip.value]);

test('the pages begin at the own level, and a finger takes them on and back', async () => {
  const { view, tell } = await openVip(VIP, 3);
  // The places where the pages rest, from left to right; with two levels given, the right place
  // stays unused.
  const rest = (...levels: number[]) => levels.map((level, i) => [[-450, 100, 650][i], `${level}`]);
  expect(shown(view)).toEqual(rest(2, 3, 4));
  const swipe = (by: number) => {
    point('pointerdown', 360, 600);
    // Two moves, because each adds only the way since the last one; together they have to make up
    // the whole distance.
    for (const part of [0.5, 1]) point('pointermove', 360 + by * part, 600);
    point('pointerup', 360 + by, 600);
    // Outlasts the slide of 300 ms, so the pages are at rest when they are read.
    pass(400, 50);
  };
  // From 100 to -150, beyond the limit of -100: the next level comes.
  swipe(-250);
  expect(shown(view)).toEqual(rest(3, 4, 5));
  // From 100 to -50, which is not far enough, so the pages slide back.
  swipe(-150);
  expect(shown(view)).toEqual(rest(3, 4, 5));
  // From 100 to 350, beyond the limit of 300: the level before returns.
  swipe(250);
  expect(shown(view)).toEqual(rest(2, 3, 4));
  // Level 6 is the highest that he may look at.
  for (let i = 0; i < 5; i++) swipe(-250);
  // Three of the five swipes lead from 3 to 6, the other two slide back. The page for level 7
  // stays hidden, so only two are seen.
  expect(shown(view)).toEqual(rest(5, 6));
  tell(({ player }) => player.SetVip(1));
  pass(400, 50);
  // There is no level 0 to go back to: the page returns to the middle, and the left one is hidden.
  swipe(250);
  expect(shown(view)).toEqual([
    [100, '1'],
    [650, '2'],
  ]);
});

test('the gift of a level is for those who have reached it, once', async () => {
  const { view, tell, tips, sent } = await openVip(VIP, 2);
  // More than the gift costs, so that only level and award bit decide what the button does.
  tell(({ player }) => player.SetDiamond(1000));
  expect([view.btn_get.visible, view.lab_price.text, view.view_item3.visible]).toEqual([
    true,
    '原价：300',
    false,
  ]);
  press(view.btn_get);
  // Bits count from 0, so bit 1 stands for the gift of level 2.
  tell(({ player }) => player.SetVipAwardBit(1, true));
  // A taken gift makes the button gray but not disabled: the press still gets through and is
  // answered with a tip, and nothing more is sent.
  press(view.btn_get);
  expect([sent, tips, view.btn_get.gray, view.btn_get.disabled]).toEqual([
    [['vip_award', 2]],
    ['已购买~'],
    true,
    false,
  ]);
  tell(({ player }) => player.SetVip(1));
  pass(400, 50);
  const { vip_gift } = TemplateStore.getVipTempById(1)!;
  // The gift of level 1 costs nothing, so the button for free gifts takes the place of the price.
  expect([view.btn_lingqu.visible, view.box_price.visible, vip_gift.length]).toEqual([true, false, 6]);
});
