/*
 * Opens the entrance page on a chosen server day and compares the opening texts of its three rows.
 * It then taps a closed row, which must give a tip, and the open one, which must lead to the quiz.
 */
import { expect, test } from 'vitest';
import { app } from '../../../core/app';
import { DAY } from '../../../core/time';
import { openGame } from '../../../testing/openGame';
import { pass } from '../../../testing/openUi';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from '../pages';

const DAY_NAMES = ['周天', '周一', '周二', '周三', '周四', '周五', '周六'];

test('the park opens the game of these two days and tells when the others follow', async () => {
  const game = await openGame(pages);
  // The third day of the server is the second one of its first game.
  app.globalMgr.globalConfigObj.SetOpenTime(app.now - 2 * DAY);
  game.tell(({ player }) => player.SetCurGameType(1));
  const { view } = await game.open(PageId.PARK_ENTER_PAGE);
  const today = new Date(app.now * 1000).getDay();
  // Names two days in a row, counted from today. Adding 7 keeps the index from going negative: on
  // a Sunday (0), first −1 gives 6 and then 0, so Saturday and Sunday.
  const days = (first: number) =>
    `${[0, 1].map((i) => DAY_NAMES[(today + first + i + 7) % 7]).join('，')}开启`;
  const rows = [0, 1, 2].map((i) => view.list.getCell(i)!.view.label_limit.text);
  expect(rows).toEqual([days(-1), days(1), days(3)]);
  // The rows have come in.
  pass(1000);
  await game.tap('list.1');
  expect(game.tips).toEqual(['活动尚未开启！~']);
  await game.tap('list.0');
  expect(game.root.general.isOpened(PageId.PARK_RESPOND_MAIN_PAGE)).toBe(true);
});
