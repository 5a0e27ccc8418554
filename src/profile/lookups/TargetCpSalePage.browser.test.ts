/*
 * Opens the record page with sales made up for each test and checks its layout and texts. The data
 * goes in as JSON through setData while the page is being opened, the same form in which the
 * server's answer reaches it.
 */
import { expect, test } from 'vitest';
import { openFeature } from '../../testing/openFeature';
import { PageId } from '../../ui/registry/PageId';
import { pages } from '../pages';

const sale = {
  id: 3,
  star: 2,
  max_sale: 12_800,
  max_state: 3,
  vip: 2,
  player_name: 'x_1,name',
  star_list: [],
};

async function openSale(data: object) {
  const { open } = await openFeature(pages);
  const page = await open(PageId.TARGET_CP_SALE, (opened) => opened.setData(JSON.stringify(data)));
  return page.view;
}

test('parts that a record does not have leave no gap', async () => {
  const view = await openSale({ ...sale, album_id: [], tutor: [] });
  // With album and tutors hidden, the artists move up to 278, where the first visible part begins.
  expect([view.box_album.visible, view.box_tutor.visible, view.box_star.y]).toEqual([false, false, 278]);
  const full = await openSale({ ...sale, album_id: [1], tutor: [1] });
  expect(full.box_star.y).toBeGreaterThan(full.box_tutor.y);
});

test('heads stand in the middle, however many there are', async () => {
  // Id 0 stands for an empty place between two tutors, so the middle head is hidden and the outer
  // two close up.
  const view = await openSale({ ...sale, tutor: [2, 0, 7] });
  const { box_ds0, box_ds1, box_ds2, box_tutor } = view;
  expect([box_ds0.visible, box_ds1.visible, box_ds2.visible]).toEqual([true, false, true]);
  // The x of the first head is the left margin. Added to the right edge of the last head, it gives
  // the full width only if both margins are equal.
  expect(box_ds0.x + box_ds2.x + box_ds2.width).toBe(box_tutor.width);
});

test('a record that nobody knows has no texts', async () => {
  // The sale still has a name and a number, but without a template row for its id they are not
  // shown.
  const view = await openSale({ ...sale, id: 9999 });
  expect([view.lab_name.text, view.lab_sale.text, view.lab_player.text]).toEqual(['', '', '']);
});
