/*
 * Drives the guide page in a browser from an empty list to the request that it sends. It covers
 * the tip without a choice, the order of artists, the mark of an existing tutor and the selection.
 */
import { expect, test } from 'vitest';
import { PageId } from '../../../ui/registry/PageId';
import { openTutors } from '../testTutors';
import type { GuideStarRow } from './GuideStarRow';

test('an artist is chosen before a tutor guides him, also one who has a tutor', async () => {
  const { open, tap, tips, tell, sent } = await openTutors({ 3: {}, 4: { name: '老麦', artist: 5 } });
  const page = await open(PageId.TUTOR_GUIDE_STAR_PAGE, (opened) => opened.setData(3));
  expect([page.view.view_empty.visible, page.view.txt_bonus.text]).toEqual([true, '8%']);
  await tap('btn_use');
  expect([tips, page.isOpened]).toEqual([['还没有选择指导艺人哦~'], true]);
  // The artists arrive while the page is open, so the rows below also prove that it redraws on a
  // change.
  tell(({ stars }) => {
    for (const [id, force] of [
      [5, 100],
      [15, 900],
    ]) {
      stars.SetStarId(id - 1, id);
      stars.SetStarForce(id - 1, force);
    }
  });
  // Only the weaker one sings what the tutor knows: he comes first.
  const rows = () => (page.view.list.cells as readonly GuideStarRow[]).map((cell) => cell.view);
  // Artist 5 leads with a force of 100 against 900, and tutor 4 already guides him; artist 15 is
  // free.
  expect(rows().map(({ image_limit }) => image_limit.visible)).toEqual([true, false]);
  expect(rows()[0].txt_tutor.text).toBe('老麦');
  await tap('list.0.txt_ability');
  expect(rows().map(({ image_select }) => image_select.visible)).toEqual([true, false]);
  await tap('btn_use');
  expect([sent, page.isOpened]).toEqual([[['tutor_cheer', 3, 5]], false]);
});
