/*
 * Opens two pages of the diamond fund with prepared data and checks what they show: the states of
 * the server-wide rewards, and the sums that the fund pays.
 */
import { expect, test } from 'vitest';
import { app } from '../../../core/app';
import { TemplateStore } from '../../../templates/TemplateStore';
import { openFeature } from '../../../testing/openFeature';
import { press } from '../../../testing/press';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from '../pages';

test('everybody is rewarded once enough funds have been bought, and once only', async () => {
  const game = await openFeature(pages);
  app.globalMgr.globalObj.SetJiJinBuyTatalCount(100);
  // Flag 0 belongs to the row with id 1, so the first reward counts as taken.
  app.activityMgr.SetActJiJinCountFlag(0, true);
  const { view } = await game.open(PageId.HUODONGDATING_QMFL);
  const shown = [0, 1, 2].map((i) => {
    const { lab_limit, btn_get, img_got } = view.list_profit.getCell(i)!.view;
    return [lab_limit, btn_get, img_got].map(({ visible }) => visible);
  });
  // By row: taken, ready to take, and not reached with 100 sold. Just one of the three marks is
  // visible in each.
  expect(shown).toEqual([
    [false, false, true],
    [false, true, false],
    [true, false, false],
  ]);
  press(view.list_profit.getCell(1)!.view.btn_get);
  expect(game.sent).toEqual([['jijin_num', 2]]);
});

test('the fund tells what it brings in all, and at the level of the company', async () => {
  const game = await openFeature(pages);
  // Rows for the levels 3 and 9 pay 300 and 900: together 1200, but at level 8 only the 300 of
  // level 3.
  const rows = [3, 9].map((level) => ({ id: level / 3, level, reward1: [], reward: [1, 100 * level] }));
  TemplateStore.data.tb_jijin = rows;
  game.tell(({ player }) => player.SetCompanyLv(8));
  const { view } = await game.open(PageId.HUODONGDATING_STOCKTIP);
  expect([view.lab_count_0.text, view.lab_count_1.text]).toEqual(['1200', '300']);
});
