/*
 * Walks through the picker of artists once, from opening it with one artist already placed to
 * taking that artist off again.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../core/app';
import { openFeature } from '../../testing/openFeature';
import { press } from '../../testing/press';
import { PageId } from '../../ui/registry/PageId';
import type { StarPickRow } from './StarPickRow';
import { TonggaoSelectStarPage } from './TonggaoSelectStarPage';

test('who is placed can be hidden, replaced or taken off', async () => {
  const { tell, open } = await openFeature({ TonggaoSelectStarPage });
  tell(({ stars }) => {
    // Artist 16 lies between the others in strength, so its place in the list shows the sorting
    // too.
    for (const [id, force] of [
      [5, 100],
      [15, 900],
      [16, 500],
    ]) {
      stars.SetStarId(id - 1, id);
      stars.SetStarForce(id - 1, force);
      stars.SetStarStars(id - 1, 1);
    }
  });
  const chosen = vi.fn();
  const choice = { data: app.starMgr.starList, starIds: [16, 0, 0], pos: 0 };
  const page = await open(PageId.TONGGAO_SELECT_STAR_PAGE, (picker) =>
    picker.setData(choice, 0, true, '列表按能力数值进行排序', -1, chosen, true, false),
  );
  const { view } = page;
  const ids = () => view.list.array.map(({ id }) => id);
  // Artist 16 holds place 0 and is left out at first; 900 comes before 100.
  expect([ids(), view.btn_use.label]).toEqual([[15, 5], '替 换']);
  press(view.box_check);
  expect(ids()).toEqual([15, 16, 5]);
  // Row 1 is now the placed artist, which turns the button from replacing to taking off.
  view.list.mouseHandler!.runWith({ type: 'click' }, 1);
  const placed = (view.list.cells[1] as StarPickRow).view;
  expect([view.btn_use.label, placed.image_lining.visible, placed.image_sel_1.visible]).toEqual([
    '下 阵',
    true,
    true,
  ]);
  press(view.btn_use);
  // Taking off reports the artist's own id, and the page closes itself.
  expect([chosen.mock.calls, page.isOpened]).toEqual([[[16]], false]);
});
