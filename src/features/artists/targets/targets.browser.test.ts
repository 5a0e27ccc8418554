/*
 * Opens the page in a test game with three artists of known strength, taps through choices and
 * checks what is shown and sent. One test covers several places over two tabs, the other a single
 * place. The ids and positions expected here rest on the artist table and on the order in which
 * the page sorts it.
 */
import { expect, test } from 'vitest';
import { openFeature } from '../../../testing/openFeature';
import { press } from '../../../testing/press';
import { PageId } from '../../../ui/registry/PageId';
import { ZygzSelectstarPage } from './ZygzSelectstarPage';

async function openTargets(count: number) {
  const game = await openFeature({ ZygzSelectstarPage });
  game.tell(({ stars }) => {
    // The strongest sing rock and dance, but for one of the highest rank, whom nobody can follow.
    for (const [id, force] of [
      [17, 900],
      [15, 800],
      [24, 9000],
    ]) {
      stars.SetStarId(id - 1, id);
      stars.SetStarForce(id - 1, force);
    }
  });
  const page = await game.open(PageId.ZYGZ_SELECTSTAR, (opened) => opened.setData(count));
  const { view } = page;
  const shown = () => view.list_star.array.map(({ row }) => row.id);
  const choose = async (...ids: number[]) => {
    // The position is looked up anew for each tap, as it depends on the tab now shown.
    for (const id of ids) await game.tap(`list_star.${shown().indexOf(id)}`);
  };
  return { ...game, page, view, shown, choose };
}

test('the choice goes on over the tabs and is sent in its order', async () => {
  const { page, view, shown, choose, sent, tips } = await openTargets(5);
  // Artist 17 with 900 beats 15 with 800, so tab 2 opens and the badge stands at 151 + 140 * 2.
  // The 9000 of artist 24 must not count.
  expect([view.tab_style.selectedIndex, view.image_pj.x, shown()]).toEqual([2, 431, [17, 18]]);
  await choose(18, 17);
  view.tab_style.selectedIndex = 3;
  expect(shown()).toEqual([20, 15, 19]);
  await choose(19, 20);
  press(view.btn_add);
  // Four of five are chosen, so the page warns and stays open.
  expect([tips, page.isOpened]).toEqual([['选择的目标数量不足~'], true]);
  // Artist 19 is taken out, 15 joins, and 19 comes back at the end, which turns 18, 17, 19, 20
  // into 18, 17, 20, 15, 19.
  await choose(19, 15, 19);
  expect(view.lab_tip.innerHTML).toContain('0/5');
  press(view.btn_add);
  expect(sent.at(-1)).toEqual(['paparazzi_target', '[18,17,20,15,19]']);
});

test('where one artist is asked for, the last one counts', async () => {
  const { view, choose, sent } = await openTargets(1);
  await choose(17, 18);
  press(view.btn_add);
  expect(sent.at(-1)).toEqual(['paparazzi_target', '[18]']);
});
