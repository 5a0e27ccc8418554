/*
 * Checks the guide mask on a real stage, with taps at screen points and colours read back from it.
 * Before each test a page gets two buttons, and `cover` lays the mask over it with `target` as the
 * control meant. What gets through the mask ends up in `pressed`. Time moves only by `pass`, which
 * the tests use for the frame that follows a moving control and for the delays of the skip button
 * and the explanations.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { app } from '../../core/app';
import { Button, stage } from '../../engine';
import { colorsAt, tap } from '../../engine/display/testStage';
import { openGuide } from '../../testing/openGuide';
import { loaded, pass } from '../../testing/openUi';
import { PageId } from '../../ui/registry/PageId';
import type { UIRoot } from '../../ui/root/UIRoot';
import { Hole } from './Hole';
import { LockMaskPage } from './LockMaskPage';

const { LOCK_MASK, TASK_MAINLINE_PAGE } = PageId;
let root: UIRoot;
let target: Button;
let pressed: string[];

/** A page with two buttons, one of which is meant. */
beforeEach(async () => {
  ({ root } = await openGuide());
  const page = root.general.open(TASK_MAINLINE_PAGE)!;
  await loaded();
  // The main screen lets nobody tap at first.
  pass(1600);
  pressed = [];
  const place = (name: string, x: number, y: number) => {
    const button = page.view.addChild(new Button());
    button.setSize(120, 80);
    button.position.set(x, y);
    button.listen('click', null, () => pressed.push(name));
    return button;
  };
  // Its middle is (360, 340) and that of the other button (560, 340), which are the points the
  // tests tap.
  target = place('target', 300, 300);
  place('other', 500, 300);
});

/**
 * Arguments left out fall back to the defaults of setData: locked, a circle, no explanation.
 */
function cover(...data: [locked?: boolean, circle?: boolean, hint?: number]) {
  const page = root.top.open(LOCK_MASK, (mask) => mask.setData(target, ...data))!;
  pass(16);
  return page;
}

test('only the control in the hole can be tapped, until the player skips the mask after a while', () => {
  cover();
  tap(560, 340);
  tap(360, 340);
  expect(pressed).toEqual(['target']);
  // The circle has a radius of hypot(120, 80) / 2 - 25, about 47, so a point 40 above the middle
  // is still bright.
  const [bright, dark] = colorsAt([360, 300], [100, 100]);
  expect(bright).not.toBe(dark);
  // The skip button lies here but stays hidden for 4000 ms, so this first tap does nothing.
  tap(638, 1200);
  expect(root.top.isOpened(LOCK_MASK)).toBe(true);
  pass(4000);
  tap(638, 1200);
  expect(root.top.isOpened(LOCK_MASK)).toBe(false);
});

test('a control that stands out of the screen leaves the rest evenly dark', () => {
  // The control now ends at 770, 50 past the screen width of 720. The mask reaches 250 past it, so
  // its right half still encloses the hole.
  target.x = 650;
  cover(true, false);
  const [left, right] = colorsAt([5, 100], [715, 100]);
  expect(right).toBe(left);
});

test('the hole goes with a control that moves', () => {
  cover();
  target.x = 100;
  // One frame lets the mask notice the move; the old place is then covered and the new one open.
  pass(16);
  tap(360, 340);
  tap(160, 340);
  expect(pressed).toEqual(['target']);
});

test('without a lock the hand points, and everything can be tapped', () => {
  cover(false);
  tap(560, 340);
  tap(360, 340);
  expect(pressed).toEqual(['other', 'target']);
});

test.each([true, false])('the hand stays on the screen at the lower edge (circle: %s)', (isCircle) => {
  target.y = 1160;
  // `hand` is private in the page, hence the cast.
  const { hand } = cover(true, isCircle) as unknown as { hand: { angle: number } };
  expect(hand.angle).toBeCloseTo(210);
});

test('a rectangle shows the whole control, a circle never closes up', () => {
  const small = Object.assign(new Button(), { x: 100, y: 100 });
  small.setSize(20, 20);
  target.parent!.addChild(small);
  // hypot(20, 20) / 2 - 25 is below zero, so the smallest radius of 20 applies.
  expect(Hole.around(small, true)).toMatchObject({ x: 110, y: 110, radius: 20 });
  expect(Hole.around(target, false)).toMatchObject({ x: 300, y: 300, width: 120, height: 80, radius: 0 });
  // A bare point gets a circle of radius 100, whichever shape is asked for.
  expect(Hole.around({ x: 5, y: 6 }, true)).toMatchObject({ x: 5, y: 6, radius: 100 });
  expect(Hole.around(new Button(), true)).toBeUndefined();
});

test('a mask without a control closes, and one that is closed while it loads never comes', async () => {
  root.top.open(LOCK_MASK, (mask) => mask.setData(undefined));
  pass(16);
  expect(root.top.isOpened(LOCK_MASK)).toBe(false);

  class Slow extends LockMaskPage {
    /**
     * An atlas of its own keeps the page loading while close is called.
     */
    protected override _asset = ['res/atlas/ui/late.atlas'];
  }
  const late = root.top.addChild(new Slow());
  late.open(LOCK_MASK);
  late.close();
  await loaded();
  expect(late.destroyed).toBe(true);
});

test.each([1, 2, 4, 5, 6])(
  'explanation %i stays on the screen beside any place, and never covers it',
  (type) => {
    target.setSize(40, 40);
    // From the left edge to the right one, with 340 putting the middle of the control at 360, the
    // centre of the screen.
    for (const x of [10, 200, 340, 350, 500, 670]) {
      target.position.set(x, 400);
      const page = cover(true, true, type);
      const hint: any = page.view.children.find((child: any) => child.box_0);
      const box = [0, 1, 2, 3, 4, 5].map((i) => hint[`box_${i}`]).find(({ visible }) => visible);
      // x of a box is where its anchor lies, so the left edge is that share of the width before
      // it.
      const left = hint.x + box.x - box.width * box.anchorX;
      const top = hint.y + box.y;
      expect(left).toBeGreaterThanOrEqual(0);
      expect(left + box.width).toBeLessThanOrEqual(720);
      // The control spans x to x + 40 and 400 to 440; being clear of it on one side is enough.
      const isBeside = left >= x + 40 || left + box.width <= x || top >= 440 || top + box.height <= 400;
      expect(isBeside).toBe(true);
      page.close();
      pass(16);
    }
  },
);

test('on a long phone an explanation stands below what lies at the lower edge, too', () => {
  Object.assign(app, { top_offsetY: 140, bottom_offsetY: 140 });
  target.y = 1160;
  const hint: any = cover(true, false, 6).view.children.find((child: any) => child.box_1);
  // Set back before the expectation, so that a failure does not carry the offsets into later
  // tests.
  Object.assign(app, { top_offsetY: 0, bottom_offsetY: 0 });
  expect(hint.y + hint.box_1.y).toBeGreaterThan(target.y + target.height);
});

test('an explanation can be read for a second; then a tap ends it, and with it the step of a guide', () => {
  // The replacement only records the call, so the mask stays open for the last tap.
  const guide = vi.spyOn(app.guideMgr, 'clearMask').mockReturnValue();
  const page = cover(true, false, 2);
  expect(
    page.view.children.some((child: any) => child.txt_desc1?.text === '在这里可以查看格莱美的对应曲风'),
  ).toBe(true);
  // Within the first second the tap is swallowed: it neither reaches the button below nor ends the
  // explanation.
  tap(360, 340);
  expect([pressed, root.top.isOpened(LOCK_MASK)]).toEqual([[], true]);
  pass(1100);
  // An id from 1 to 999 means a running guide, which is told to clear the mask; with 0 the page
  // closes itself.
  vi.spyOn(app.guideMgr, 'guid_id', 'get').mockReturnValue(5);
  tap(360, 340);
  expect(guide).toHaveBeenCalledTimes(1);
  vi.spyOn(app.guideMgr, 'guid_id', 'get').mockReturnValue(0);
  tap(360, 340);
  expect([root.top.isOpened(LOCK_MASK), stage.destroyed]).toEqual([false, false]);
});
