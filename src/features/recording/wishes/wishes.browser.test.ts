/*
 * Goes through the wish page in one pass: the full list, a refused confirm, a filter by pair, a
 * pair without records, the filter taken back and a confirmed choice.
 */
import { expect, test } from 'vitest';
import { app } from '../../../core/app';
import { openFeature } from '../../../testing/openFeature';
import { pass } from '../../../testing/openUi';
import { press } from '../../../testing/press';
import { PageId } from '../../../ui/registry/PageId';
import { MusicWishListPage } from './MusicWishListPage';

/** Simple, for the rhythm game, three good ones of different genres. */
const owned = [11, 25, 18, 22, 23];

test('the player wishes for a good song that he owns, one of a genre if he likes', async () => {
  const { tell, open, tips, tap } = await openFeature({ MusicWishListPage });
  tell(({ music, stars }) => {
    for (const id of owned) {
      // Slots count from 0 and ids from 1, so record 11 goes to slot 10.
      music.SetMusicId(id - 1, id);
      music.SetMusicStar(id - 1, 1);
    }
    stars.SetStarId(20, 21);
    stars.SetStarForce(20, 500);
  });
  // Owned and good enough, but already wished for, so 23 must stay out of the list below.
  app.musicMgr.tempWishList[0].id = 23;
  const page = await open(PageId.MUSIC_WISH_LIST);
  pass(1000);
  const { view } = page;
  const shown = () => view.list.array.map(({ id }) => id);
  expect(shown()).toEqual([22, 18]);
  press(view.btn_add);
  expect(tips).toEqual(['还未选择唱片！~']);
  await tap('list.1');
  expect(page.tempID).toBe(18);
  // Changing the filter also drops the selection of 18, hence the tempID of 0 that is expected
  // next.
  press(view.item0);
  expect([shown(), page.tempID, view.item0.selected, view.txt_ability.text]).toEqual([
    [22],
    0,
    true,
    // He is good at both genres of the pair.
    '曲风艺人能力总值：1000',
  ]);
  press(view.item1);
  expect([view.view_empty.visible, view.image_tj.visible]).toEqual([true, false]);
  press(view.item1);
  expect(shown()).toEqual([22, 18]);
  view.list.selectedIndex = 0;
  press(view.btn_add);
  // The choice can still be read after the page has closed.
  expect([page.isOpened, page.curSelectID]).toEqual([false, 22]);
});
