/*
 * Runs the main screen in a browser test and checks how its edge groups, the picture cache and the
 * mail mark react to pages and presses. Each test builds its own screen with openHud, drives it
 * through root and view, and moves on with wait, so the sums of the waits matter as much as the
 * calls. STAR_MAIN_PAGE serves as the page that covers the screen.
 */
import { expect, test } from 'vitest';
import { app } from '../../core/app';
import { timer } from '../../engine';
import { openHud } from '../../testing/openHud';
import { press } from '../../testing/press';
import { PageId } from '../../ui/registry/PageId';

const groups = ['box_top', 'box_bottom', 'box_right', 'box_left', 'box_Chat', 'box_left_bottom'] as const;

test('while a page is open the edges are away, and come back as they were', async () => {
  const { root, view, wait } = await openHud();
  wait(500);
  // Read before the page opens, because the groups leave the view later and have to return to the
  // same places among its children.
  const order = view.children.map(({ label, name }: any) => name ?? label);
  const places = groups.map((name) => [view[name].x, view[name].y]);
  root.general.open(PageId.STAR_MAIN_PAGE);
  wait(200);
  // After 200 the groups are still children of the view; by 200 + 300 = 500 they have been taken
  // out of it.
  expect(groups.map((name) => view[name].parent === view)).toEqual(groups.map(() => true));
  wait(300);
  expect(groups.map((name) => view[name].parent)).toEqual(groups.map(() => null));
  root.general.close(PageId.STAR_MAIN_PAGE);
  // No wait comes before this: the order of the children is back at once on closing, while the
  // positions are compared only 500 later.
  expect(view.children.map(({ label, name }: any) => name ?? label)).toEqual(order);
  wait(500);
  expect(groups.map((name) => [view[name].x, view[name].y])).toEqual(places);
});

test('edges that are away belong to the screen still: they go with it', async () => {
  const { root, view, wait } = await openHud();
  const { box_top, box_Chat } = view;
  root.general.open(PageId.STAR_MAIN_PAGE);
  wait(500);
  root.HUD.close(PageId.HUD_PAGE);
  expect([box_top.destroyed, box_Chat.destroyed]).toEqual([true, true]);
});

test('on a taller screen the edges keep to its top and its foot, also those that are away', async () => {
  const { root, view, wait } = await openHud();
  root.general.open(PageId.STAR_MAIN_PAGE);
  wait(500);
  // Both offsets are set before the resize and while the groups are out of the view, so the places
  // expected below show that detached groups are laid out too.
  app.top_offsetY = 140;
  app.bottom_offsetY = 140;
  root.resize(720, 1560);
  root.general.close(PageId.STAR_MAIN_PAGE);
  wait(500);
  const { box_top, box_bottom, box_Chat, box_left } = view;
  expect([box_top, box_bottom, box_Chat, box_left].map(({ y }) => y)).toEqual([-140, 1298, 1209, -35]);
});

test('pictures are thrown away some time after the last page, unless another one opens', async () => {
  const { root, wait } = await openHud();
  root.general.open(PageId.STAR_MAIN_PAGE);
  root.general.close(PageId.STAR_MAIN_PAGE);
  wait(5000);
  root.general.open(PageId.STAR_MAIN_PAGE);
  wait(1000);
  // By now 5000 + 1000 = 6000 have passed since the first close without a call, so the second
  // opening has called the clearing off. The 5600 after the last close are enough for exactly one.
  expect(app.localStorageMgr.deleteBigCache).not.toHaveBeenCalled();
  root.general.close(PageId.STAR_MAIN_PAGE);
  wait(5600);
  expect(app.localStorageMgr.deleteBigCache).toHaveBeenCalledTimes(1);
});

test('the mark of new mail is there as long as the menu is folded', async () => {
  // One check that answers true is enough for hasMail, so the mark depends on the folding alone
  // here.
  const mailMgr = { on() {}, off() {}, isHaveCheckMail: () => true, isHaveAttachmentCanReceive: () => false };
  const { view } = await openHud({ managers: { mailMgr } });
  const isMarked = () => view.image_mail_red.visible;
  const seen = [isMarked()];
  press(view.btn_more);
  seen.push(isMarked());
  press(view.btn_more);
  seen.push(isMarked());
  expect(seen).toEqual([true, false, true]);
  expect(timer.size).toBeGreaterThan(0);
});
