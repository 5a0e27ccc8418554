/*
 * Opens the album pages in a browser and checks what a player would see. Player state is changed
 * through `tell` while a page stands open, so the tests also cover the redraw that follows a
 * change. Time moves through `pass`, which lets the bubble and a closing page finish without real
 * waiting.
 */
import { expect, test } from 'vitest';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { openFeature } from '../../../../testing/openFeature';
import { pass } from '../../../../testing/openUi';
import { PageId } from '../../../../ui/registry/PageId';
import { TujianAlbumGradeUpPage } from './TujianAlbumGradeUpPage';
import { TujianAlbumJlylPage } from './TujianAlbumJlylPage';
import { TujianAlbumXqPage } from './TujianAlbumXqPage';

const ALBUM = 2;
/**
 * With each song reported as seen, closing the album page has nothing to mark, and so the stub
 * needs no `setNewRecordState`.
 */
const open = () =>
  openFeature(
    { TujianAlbumGradeUpPage, TujianAlbumJlylPage, TujianAlbumXqPage },
    { clientDataRemoteMgr: { getNewPolicyState: () => true, getNewRecordState: () => true } },
  );

test('an album follows its songs, and its chest tells what it holds until all are there', async () => {
  const { tell, open: openPage, tap, sees } = await open();
  const songs: readonly number[] = TemplateStore.getAlbumTempById(ALBUM)!.contain_record;
  const own = (list: readonly number[]) =>
    tell(({ music }) => {
      for (const song of list) music.SetMusicId(song - 1, song);
    });
  // Two of the four songs, which gives the 0.5 expected of the bar.
  own(songs.slice(0, 2));
  const { view } = await openPage(PageId.TUJIAN_ALBUM_XQ_PAGE, (page) => page.setData(ALBUM));
  expect([view.view_zj.label_rate.text, view.view_zj.progressBar.value, sees('（未集齐）')]).toEqual([
    '2/4',
    0.5,
    true,
  ]);
  await tap('view_box');
  // This album's reward fills two places, so the third one stays hidden.
  expect(['view_reward.view0', 'view_reward.view1', 'view_reward.view2'].map(sees)).toEqual([
    true,
    true,
    false,
  ]);
  // Exactly as long as the bubble stays after a tap.
  pass(2000);
  expect(sees('view_reward')).toBe(false);
  own(songs);
  // Owning the songs does not open the chest by itself; the flag is set separately. From here on a
  // tap no longer brings up the bubble.
  tell(({ player }) => player.SetAlbumUnlockFlag(ALBUM, true));
  await tap('view_box');
  expect([sees('（未集齐）'), sees('image_add'), sees('view_reward')]).toEqual([false, true, false]);
  // The page is still open, so the changed picture proves that it watches this flag.
  tell(({ player }) => player.SetAlbumRewadFlag(ALBUM, true));
  expect(view.view_box.image_icon.skin).toContain('tu_bx2_1');
});

test('a reward without anything in it is not shown', async () => {
  const { open: openPage, tips, root, sees } = await open();
  await openPage(PageId.TUJIAN_ALBUM_JLYL_PAGE, (page) => page.setData(ALBUM));
  expect(['view_1', 'box_ewjl', 'image_ylq'].map(sees)).toEqual([true, true, false]);
  root.general.close(PageId.TUJIAN_ALBUM_JLYL_PAGE);
  // There is no album 99, so the page gives its tip and closes itself.
  await openPage(PageId.TUJIAN_ALBUM_JLYL_PAGE, (page) => page.setData(99));
  pass(32);
  expect([tips, root.general.isOpened(PageId.TUJIAN_ALBUM_JLYL_PAGE)]).toEqual([['没有奖励数据'], false]);
});

test('a new grade is shown beside the old one, with what each brings', async () => {
  const { open: openPage } = await open();
  const { zhuanshu_add } = TemplateStore.getAlbumTempById(ALBUM)!;
  const { view } = await openPage(PageId.TUJIAN_ALBUM_GRADE_UP_PAGE, (page) =>
    page.setData(JSON.stringify({ id: ALBUM, old: 2, lv: 3 })),
  );
  // Grades 2 and 3 stand at indices 1 and 2 of the bonus list. The rise was passed as JSON text,
  // so reading it is covered too.
  expect([view.label_old_desc.text, view.label_new_desc.text]).toEqual(
    [1, 2].map((i) => `专属录制时艺人属性+${zhuanshu_add[i]}%`),
  );
});
