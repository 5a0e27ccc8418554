/*
 * Checks the offers on the left and the row of events on a main screen whose managers the tests
 * fill with their own data. The tests change that data, then call an update or let time pass, and
 * read places, texts and visibility from the view. Times are set relative to the server clock, so
 * that the countdowns can be foretold.
 */
import { expect, test } from 'vitest';
import { app } from '../../core/app';
import { DAY } from '../../core/time';
import { EventDispatcher } from '../../engine';
import { BinLogObject } from '../../objects/sync/BinLogObject';
import { NOW, openHud } from '../../testing/openHud';
import { press } from '../../testing/press';
import { PageId } from '../../ui/registry/PageId';

test('offers stand below each other, without gaps for those that are not made', async () => {
  const { hud, activityMgr, view } = await openHud();
  // Quest 31 is the later of the two that `Offers` asks about, so the first recharge and the
  // monthly cards are both open.
  activityMgr.quests = 31;
  activityMgr.xianshiGiftList = [{ time: NOW + 3700 }];
  hud.refresh('firstRecharge', 'pushedGift');
  hud.offers.updateXianshiGiftList();
  hud.offers.initFirstCharge();
  const { btn_first, btn_yk, btn_xslb, btn_push } = view;
  const places = () => [btn_first, btn_yk, btn_xslb, btn_push].map(({ visible, y }) => visible && y);
  // One button and the gap below it. The expected places hold if the four buttons are equally high
  // and anchored at their top.
  const step = btn_first.height + 10;
  expect(places()).toEqual([0, 1, 2, 3].map((i) => 105 + i * step));
  // With all tiers flagged the first button goes, and the other three move up by one step.
  for (const tier of [0, 1, 2]) activityMgr.SetActShouChongFlag(tier, true);
  hud.offers.initFirstCharge();
  expect(places()).toEqual([false, ...[0, 1, 2].map((i) => 105 + i * step)]);
});

test.each([
  ["waits for today's gift", 6, false, true],
  ['has taken it, and another one comes tomorrow', 5, true, true],
  ['has taken the last one', 6, true, false],
  ['comes too late', 7, false, false],
])('a newcomer who %s', async (_, days, isTaken, isShown) => {
  const { hud, activityMgr, view } = await openHud({
    begin: (player) => player.SetRegTime(NOW - days * DAY),
  });
  // A player who registered 6 days ago is on day 7, so the bit is 6 and the row is 7. The cases
  // rest on row 7 being the last: after it there is no gift for tomorrow, and day 8 has none at
  // all.
  activityMgr.SetActNewPlayerBit(days, isTaken);
  hud.offers.updateNewPlayerGiftBtn();
  expect(view.btn_xslb.visible).toBe(isShown);
});

test('a pushed gift counts down by the clock of the server, and the next one takes its place', async () => {
  const { hud, activityMgr, view, wait } = await openHud();
  const now = app.now;
  activityMgr.xianshiGiftList = [{ time: now + 5 }, { time: now + 3605 }];
  hud.offers.updateXianshiGiftList();
  expect(view.btn_push.txt_time.text).toBe('00:00:05');
  wait(3100);
  expect(view.btn_push.txt_time.text).toMatch(/^00:00:0[12]$/);
  // The next gift becomes the first in the list here, but the button keeps the old one until a
  // tick finds that its time is up. About 6 seconds after the start, 3605 leaves a little under an
  // hour.
  activityMgr.xianshiGiftList.shift();
  wait(3000);
  expect(view.btn_push.txt_time.text).toMatch(/^00:59:/);
});

test('new gifts are shown to the player as soon as nothing is in his way', async () => {
  const { root, activityMgr, guideMgr, wait } = await openHud();
  activityMgr.xianshiPush = [{ time: NOW + 60 }];
  // Opens and closes another page, which gives the main screen an occasion to push its gifts, and
  // tells whether the gift page came up.
  const offer = () => {
    root.general.open(PageId.STAR_MAIN_PAGE);
    root.general.close(PageId.STAR_MAIN_PAGE);
    wait(16);
    return root.general.isOpened(PageId.ACTIVITY_TIME_LIMIT_PAGE);
  };
  // While the guide is leading the gift is held back. It stays in `xianshiPush`, so the next
  // attempt can still show it.
  guideMgr.isLeading = true;
  expect(offer()).toBe(false);
  guideMgr.isLeading = false;
  expect(offer()).toBe(true);
});

test('events stand in the middle of the screen; an expired chest leaves the row', async () => {
  const chest = { oid: 6506, failTime: NOW + 3, getT: () => ({ quality: 5 }) };
  const itemMgr = Object.assign(new EventDispatcher(), { thbx_show: true, getThbxItem: () => chest });
  Object.assign(itemMgr, { haveCanHeCheng: () => false, getItemCount: () => 0, checkItemCount: () => false });
  const groupMgr = Object.assign(new BinLogObject(), {
    getRedPacketList: () => [{}, {}],
    GetJiTuanHdlTime: () => 0,
  });
  const { view, tips, wait } = await openHud({ managers: { itemMgr, groupMgr } });
  const { btn_checkPacket: packets, box_thbx: box } = view;
  // Halfway between the left edge of the packets and the right edge of the last visible button;
  // 360 is half of the row's width of 720.
  const centre = () => (packets.x + (box.visible ? box.x + box.width : packets.x + packets.width)) / 2;
  expect([packets.txt_packetCount.text, centre(), box.x]).toEqual(['2', 360, packets.x + packets.width]);
  // One second past the chest's `failTime`, so the countdown has hidden it and the packets have
  // moved to the middle alone.
  wait(4000);
  expect([box.visible, itemMgr.thbx_show, centre()]).toEqual([false, false, 360]);
  press(box);
  expect(tips.at(-1)).toBe('宝箱已失效~');
});

test.each([
  ['is being prepared', { isPrepare: true }, 0, true],
  ['is being prepared, and the player has helped already', { isPrepare: true }, 99, false],
  ['is served', {}, 0, true],
  ['is over', { banquetIsOver: true }, 0, false],
  ['is none', { GetJiTuanHdlTime: () => 0 }, 0, false],
])('the guild invites when its banquet %s', async (_, state, helped, isInvited) => {
  // The case's `state` is merged last and replaces these defaults, which describe a banquet that
  // is being served.
  const groupMgr = Object.assign(
    new BinLogObject(),
    {
      getRedPacketList: () => [],
      GetJiTuanHdlTime: () => NOW,
      isPrepare: false,
      banquetIsOver: false,
      checkGroupBuildRed: () => true,
    },
    state,
  );
  const { view } = await openHud({
    managers: { groupMgr },
    begin: (player) => {
      // Without a guild the button stays hidden whatever the banquet does.
      player.SetJiTuanGuid('jituanmain.1');
      // 99 stands for a player beyond the limit of helps, 0 for one who has not helped yet.
      player.SetJtHdlCount(helped);
    },
  });
  expect(view.btn_yanhui.visible).toBe(isInvited);
  // The button is all that appears; no page opens by itself.
  expect(app.uiRoot.general.isHavePage).toBe(false);
});
