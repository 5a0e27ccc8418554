/*
 * Plays both first-days pages in an opened game: state changes stand in for the server's answers,
 * taps for the player, and the recorded requests and tips are compared.
 */
import { expect, test } from 'vitest';
import { app } from '../../../core/app';
import { DAY } from '../../../core/time';
import { openGame } from '../../../testing/openGame';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from '../pages';

/**
 * A moment that many days before the server's present time.
 */
const day = (count: number) => app.sync.serverTimeBys - count * DAY;

test('the package that the player has chosen is asked for, and then the days that have come', async () => {
  const game = await openGame(pages);
  game.tell(({ activity }) => activity.SetActShouChongTime(day(2)));
  await game.open(PageId.FIRST_RECHARGE_PAGE);
  // Tab index 1, hence package 2 in the request.
  await game.tap('btn_tab.item1');
  // Another change must not throw the choice away.
  game.tell(({ activity }) => activity.SetActShouChong(1));
  // Three days have come, yet the first request asks for day 1 alone.
  await game.tap('box_go');
  game.tell(({ activity, player }) => {
    activity.SetActShouChongFlag(0, true);
    player.SetFirstRechargeAwardId(2);
  });
  await game.tap('box_go');
  // With all three days marked, the last tap sends nothing and only brings the tip.
  game.tell(({ activity }) => {
    for (const one of [1, 2]) activity.SetActShouChongFlag(one, true);
  });
  await game.tap('box_go');
  expect([game.sent.filter(([name]) => name === 'first_charge'), game.tips]).toEqual([
    [
      ['first_charge', 2, '[1]'],
      ['first_charge', 2, '[2,3]'],
    ],
    ['已领完~'],
  ]);
});

test("tomorrow's gift is shown once today's is taken, and no longer after the last day", async () => {
  const game = await openGame(pages);
  // Registered one day ago, so today has index 1 and is asked for as 2.
  game.tell(({ player }) => player.SetRegTime(day(1)));
  const { view } = await game.open(PageId.ACTIVITY_FIRST_GIFT_PAGE);
  await game.tap('btn_get');
  // Brings the progress to the target; the tap before it got only the tip.
  game.tell(({ activity }) => activity.SetActNewPlayer(1, 2));
  await game.tap('btn_get');
  expect([game.sent, game.tips]).toEqual([[['act_new_player_gift', 2]], ['目标尚未达成~']]);
  game.tell(({ activity }) => activity.SetActNewPlayerBit(1, true));
  expect(view.txt_pro.text).toBe('明日开启');
  game.tell(({ player }) => player.SetRegTime(day(6)));
  // Index 6 is the last gift, so taking it closes the page.
  game.tell(({ activity }) => activity.SetActNewPlayerBit(6, true));
  expect(game.tips.at(-1)).toBe('活动已结束');
});
