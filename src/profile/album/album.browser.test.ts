/*
 * Checks the photo album by setting the player's piece and award bits and pressing what the page
 * shows. `openAlbum` sets the given pieces before the page opens, and its `collect` adds more
 * while it is open, so the tests also cover how the page follows the player's data.
 */
import { expect, test } from 'vitest';
import { TemplateStore } from '../../templates/TemplateStore';
import { openFeature } from '../../testing/openFeature';
import { pass } from '../../testing/openUi';
import { press } from '../../testing/press';
import { PageId } from '../../ui/registry/PageId';
import { pages } from '../pages';
import { albumBonus } from './photos';

/** Photo 1 has 3 pieces, photo 2 has 4, photo 3 has 6 and photo 4 has 8: the first region. */
async function openAlbum(...held: (readonly [photo: number, pieces: number])[]) {
  const game = await openFeature(pages);
  const collect = (...photos: (readonly [number, number])[]) =>
    game.tell(({ player }) => {
      // Ten bits belong to each photo, so photo 2 with two pieces sets bits 10 and 11, the ones
      // that `heldBits` reads.
      for (const [photo, pieces] of photos)
        for (let i = 0; i < pieces; i++) player.SetPhotosBit(10 * (photo - 1) + i, true);
    });
  collect(...held);
  const page = await game.open(PageId.QIYE_GUIMO_MAIN, (opened) => opened.setData(1));
  pass(1500);
  const album = page.view.view_xc;
  return { ...game, collect, page, album, cell: (i: number) => album.list_photo.getCell(i).view };
}

test('the first regions are the first, the second and the sixth', async () => {
  const { album, page } = await openAlbum();
  expect(album.list_region.array).toEqual([1, 2, 6, 3, 4, 5]);
  expect([album.visible, page.view.view_guimo.visible]).toEqual([true, false]);
});

test('pieces that are missing stay covered', async () => {
  const { album, cell, tips, collect } = await openAlbum([2, 2]);
  album.list_region.selectedIndex = 0;
  pass(50);
  const covers = [0, 1, 2, 3].map((i) => cell(1)[`image_mask_4_${i}`].visible);
  expect([covers, cell(1).box_lock.visible, cell(0).box_lock.visible]).toEqual([
    [false, false, true, true],
    false,
    true,
  ]);
  // The region has 3 + 4 + 6 + 8 = 21 pieces, and 2 of them are 9.5 per cent, rounded down.
  expect([album.lab_progress.text, album.lab_count.text]).toEqual(['收集进度：9%', '2/21']);
  press(cell(0));
  expect(tips).toEqual(['在东部海岸出演时可获得']);
  expect(cell(1).box_eff.children).toHaveLength(0);
  // Pieces 0 and 1 are set again and 2 and 3 are new. Photo 2 is now complete but not activated,
  // which puts the glow into its box.
  collect([2, 4]);
  expect(cell(1).box_eff.children).toHaveLength(1);
  expect(album.lab_count.text).toBe('4/21');
});

test('the award of a region is shown when that region gets it, and never again', async () => {
  const all = [3, 4, 6, 8].map((pieces, i) => [i + 1, pieces] as const);
  const { album, tell, sent, tips, root } = await openAlbum(...all);
  const shown: unknown[] = [];
  root.topUnder.showReward = (list) => void shown.push(list);
  album.list_region.selectedIndex = 0;
  press(album.box_award);
  expect(sent).toEqual([['photos_award', 0]]);
  // Bit 4 is the award of region 5, not of the region on show, so no reward appears.
  tell(({ player }) => player.SetPhotosAwardBit(4, true));
  expect(shown).toEqual([]);
  tell(({ player }) => player.SetPhotosAwardBit(0, true));
  tell(({ player }) => player.SetPhotosAwardBit(5, true));
  expect([shown, album.img_award.skin]).toEqual([[[1, 100, 2, 5000]], 'ui/baoxiang/tu_bx2_1.png']);
  press(album.box_award);
  expect([tips, sent.length]).toEqual([['已领取'], 1]);
});

test('closing leads from the photos to the regions first', async () => {
  const { album, page } = await openAlbum();
  // Index 2 is region 6, as the list starts with 1, 2, 6. The player has no pieces of it, so the
  // press on its award brings up the bubble.
  album.list_region.selectedIndex = 2;
  press(album.box_award);
  pass(400);
  expect([album.box_bubble.alpha, album.box_bubble.y]).toEqual([1, -80]);
  press(page.view.btn_close);
  expect([page.isOpened, album.list_region.visible, album.list_photo.visible]).toEqual([true, true, false]);
  // The same index as before has to open the photos again after the way back.
  album.list_region.selectedIndex = 2;
  expect(album.list_photo.visible).toBe(true);
  press(page.view.btn_close);
  press(page.view.btn_close);
  expect(page.isOpened).toBe(false);
});

test('pieces add to attributes, also by per cent', async () => {
  const { collect } = await openAlbum();
  const rows = TemplateStore.data.tb_album_fragment!;
  const kinds = (...list: [type_add: number, up: number[]][]) => {
    for (const [i, [type_add, up]] of list.entries()) Object.assign(rows[i], { type_add, up });
  };
  collect([1, 2], [2, 1]);
  // Photo 1 gives 10 + 10 per cent to all attributes and photo 2 gives 100 to the first: 100 * 120
  // / 100 = 120.
  kinds([11, [10, 10]], [0, [100]]);
  expect(albumBonus()).toEqual([120, 0, 0, 0, 0]);
  // Kind 6 is the percentage of attribute 1, as 6 % 5 = 1, so the 50 of photo 2 become 60.
  kinds([6, [20, 0]], [1, [50]]);
  expect(albumBonus()).toEqual([0, 60, 0, 0, 0]);
});
