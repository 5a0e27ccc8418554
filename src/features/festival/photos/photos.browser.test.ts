/*
 * Runs the photo pages in a game opened with the festival's pages and checks what their views
 * show. Each test first sets the player's photo bits through openAlbum, then opens a page by its
 * PageId and hands it data through setData. Taps and elapsed time are simulated, so the tests can
 * also check when a page may be closed.
 */
import { expect, test } from 'vitest';
import { openGame } from '../../../testing/openGame';
import { pass } from '../../../testing/openUi';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from '../pages';

/** Bits of the pieces: photo 1 has 3, photo 2 has 4, photo 3 has 6 and photo 4 has 8. */
async function openAlbum(...bits: number[]) {
  const game = await openGame(pages);
  game.tell(({ player }) => {
    for (const bit of bits) player.SetPhotosBit(bit, true);
  });
  return game;
}

// Bits 10 and 12 are pieces 0 and 2 of photo 2, so pieces 1 and 3 stay covered. The photo has four
// pieces, hence box_mask4.
test('a photo shows what its pieces help, and covers those that are missing', async () => {
  const game = await openAlbum(10, 12);
  const { view } = await game.open(PageId.PVE_YZ_ALBUM_XQ_PAGE, (page) => page.setData(2));
  const covers = [0, 1, 2, 3].map((i) => view[`image_mask_4_${i}`].visible);
  expect([covers, view.box_mask4.visible, view.box_mask3.visible]).toEqual([
    [false, true, false, true],
    true,
    false,
  ]);
  expect([view.lab_desc.text, view.box_limit.visible]).toEqual(['全部艺人舞蹈属性+2%', false]);
});

test('a chest shows each photo once, and closes when it has opened', async () => {
  // One piece of the first photo is there already.
  const game = await openAlbum(0, 1, 2, 10);
  const page = await game.open(PageId.GET_XC_DEBRIS_PAGE, (opened) => opened.setData([1, 1, 1, 2, 2, 0]));
  const { view } = page;
  expect(view.list.array.map(({ photo, last }) => [photo.id, last])).toEqual([
    [1, 2],
    [2, 0],
  ]);
  // 10 and 15 are new, and one per cent of that.
  expect([view.label_attr0.innerHTML, view.label_attr1.innerHTML]).toEqual([
    expect.stringMatching(/^声线：0\(.*\+0/),
    expect.stringMatching(/^舞蹈：30\(.*\+25/),
  ]);
  // Too early: btn_close is still hidden, so the tap is ignored.
  await game.tap('box_bx');
  expect(page.isOpened).toBe(true);
  pass(3000);
  await game.tap('box_bx');
  expect(page.isOpened).toBe(false);
});

test('many pieces are counted, with those that were found twice', async () => {
  const game = await openAlbum();
  // Gives [3, 0, 3, 1 …], 18 pairs in which the last piece, 5, comes three times. That is why 3
  // photos count as complete.
  const pieces = Array.from({ length: 18 }, (_, i) => [3, i % 6]).flat();
  const open = (money_award: number[]) =>
    game.open(PageId.GET_XC_DEBRIS_PAGE2, (page) => page.setData({ photo_award: pieces, money_award }));
  const { view } = await open([2, 50, 7]);
  expect([view.label_sp.text, view.label_xp.text, view.lab_zh.text, view.lab_count.text]).toEqual([
    '18张相片碎片',
    '3张相片已集齐',
    '7张重复碎片，已转化相应道具',
    'X50',
  ]);
  await game.tap('btn_sure');
  const alone = await open([]);
  expect([alone.view.box_zh.visible, alone.view.label_sp.y]).toEqual([false, 100]);
});
