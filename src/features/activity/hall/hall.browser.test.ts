/*
 * Plays the hall in an opened game: tell changes the player's data, tap and press act as the
 * player, and answer stands for the server. The checks compare what was sent, which tips came up
 * and which pages are open. The last test needs no game and drives a WheelSpinner by hand.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../../core/app';
import { DAY } from '../../../core/time';
import { Sync } from '../../../net/Sync';
import { itemIds } from '../../../objects/player/itemIds';
import { PlayerData } from '../../../objects/player/PlayerData';
import { openGame } from '../../../testing/openGame';
import { loaded, pass } from '../../../testing/openUi';
import { press } from '../../../testing/press';
import { PageId } from '../../../ui/registry/PageId';
import { pages as rewards } from '../../../ui/rewards/pages';
import { pages } from '../pages';
import { FansProgressBar } from './fans/FansProgressBar';
import { WheelSpinner } from './fans/WheelSpinner';
import { HuodongdatingPage } from './HuodongdatingPage';

test('days can be signed for, made up for and asked for again', async () => {
  const game = await openGame(pages);
  const cell = (day: number) => `list_sign.${day - 1}.box_sign`;
  const midnight = Sync.getDayZeroTime(app.sync.serverTimeBys);
  game.tell(({ player }) => {
    // A cycle begun two midnights ago makes today its third day, so cell 3 can be signed while
    // cell 1 is a missed day.
    player.SetSignInBeginTm(midnight - 2 * DAY);
    player.SetSignId(1);
    player.SetVip(1);
  });
  await game.open(PageId.HUODONGDATING);
  await game.tap(cell(3));
  game.tell(({ player }) => {
    // Day 3 is bit 2. With the recharge bit set too, the same day can be asked for once more;
    // BIT_RECHARGE_SIGN_GET then uses that up, so the third tap sends nothing and brings the tip.
    player.SetSignInGetBit(2, true);
    player.SetPlayerBit(PlayerData.BIT_RECHARGE_SIGN, true);
  });
  await game.tap(cell(3));
  game.tell(({ player }) => player.SetPlayerBit(PlayerData.BIT_RECHARGE_SIGN_GET, true));
  await game.tap(cell(3));
  expect([game.sent, game.tips]).toEqual([
    [
      ['hd_sign', 3],
      ['hd_sign', 3],
    ],
    ['您已领取过了哟~'],
  ]);
  await game.tap(cell(1));
  expect(game.root.general.isOpened(PageId.ACTIVITY_MRQD_BQ)).toBe(true);
  // Once day 1 counts as signed, the page for making up closes without a tap.
  game.tell(({ player }) => player.SetSignInGetBit(0, true));
  expect(game.root.general.isOpened(PageId.ACTIVITY_MRQD_BQ)).toBe(false);
});

test('a free disk tells that the studio can record again', async () => {
  const game = await openGame({ ...pages, ...rewards });
  await game.open(PageId.HUODONGDATING, (page) => page.setData(HuodongdatingPage.TAB_GP));
  pass(16);
  game.answer('OPRATE_HUODONG_DISK', [itemIds.ITEM_DIAMOND, 20]);
  await loaded();
  const popup = game.root.general.getPage(PageId.COMMON_REWARD_PAGE);
  expect(popup?.view.box_tl.visible).toBe(true);
});

test('the way to the wheel leads out of a reward that shows it', async () => {
  const game = await openGame({ ...pages, ...rewards });
  const { general, topUnder } = game.root;
  topUnder.showReward([itemIds.ITEM_DIAMOND, 20]);
  await loaded();
  const bar = topUnder.getPage(PageId.COMMON_REWARD_PAGE)!.view.addChild(new FansProgressBar());
  // A full way, and a fifth of the next one.
  bar.value = 1.2 - 1;
  // In floating point 1.2 - 1 is slightly less than 0.2, so plain rounding down would give 19%.
  expect(bar.view.label_pro.text).toBe('20%');
  press(bar.view);
  expect([topUnder.isHavePage, general.getTopKey()]).toEqual([false, PageId.HUODONGDATING]);
});

test('every turn of the wheel tells what it has won, also if the line was silent for a while', async () => {
  const game = await openGame(pages);
  // An empty function in its place keeps the reward page from opening and records the calls.
  const reward = vi.spyOn(game.root.topUnder, 'showReward').mockImplementation(() => {});
  game.tell(({ player }) => player.SetTaskFskhCount(2));
  await game.open(PageId.HUODONGDATING, (page) => page.setData(HuodongdatingPage.TAB_FANS));
  pass(16);
  for (let i = 0; i < 2; i++) {
    await game.tap('btn_chou');
    pass(3100);
  }
  expect(game.sent).toEqual([['teak_fskh'], ['teak_fskh']]);
  // Both answers come after the second tap; neither may be lost, and their order must hold.
  for (const index of [1, 3]) game.answer('OPRATE_TASK_FSKH_REWARD', { index, reward: [index, 10] });
  pass(6000, 16);
  expect(reward.mock.calls).toEqual([[[1, 10]], [[3, 10]]]);
});

test('a wheel stops in the middle of its slot, after the time that its speed takes', () => {
  for (const [slot, seconds] of [
    [0, 4.55],
    [7, 4.86],
  ]) {
    // Undefined picks the defaults, 1000 degrees a second and 600 more in each second. Slot 7 lies
    // 8 * 360 + 7 * 45 = 3195 degrees away, which takes 1000 / 600 + 3195 / 1000 = 4.86 seconds.
    const wheel = new WheelSpinner(8, 0 || undefined, undefined, 8);
    const stops: number[] = [];
    wheel.play(slot);
    // Ignored, as the wheel already turns: the stop must still be that of the first call.
    wheel.play(3);
    wheel.on(WheelSpinner.EVENT_STOP, null, () => stops.push(1));
    let [ms, last, before] = [0, 0, 0];
    while (wheel.isPlaying) {
      ms += 10;
      last = wheel.getRotation(10);
      expect(last).toBeGreaterThanOrEqual(before);
      before = last;
    }
    expect([last, stops.length]).toEqual([2880 + 45 * slot, 1]);
    expect(ms / 1000).toBeCloseTo(seconds, 1);
  }
});
