/*
 * Drives a registry of red dots by hand and counts the dots as children of one node. A pass runs
 * only when the registry's wait of 1000 is used up, so the tests choose when checks happen by what
 * they hand to update().
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Box, stage } from '../../engine';
import { openUi } from '../../testing/openUi';
import { RedPoint } from './RedPoint';

let registry: RedPoint;
let target: Box;
/**
 * Shared by all tests, so a test that closes it relies on the reset in beforeEach.
 */
const page = { isOpened: true };

beforeEach(async () => {
  await openUi();
  registry = new RedPoint();
  target = stage.addChild(new Box());
  target.setSize(100, 50);
  page.isOpened = true;
});

/** Lets the registry run its next pass. */
const pass = () => registry.update(1000);
const dots = () => target.numChildren;

test('a dot comes and goes with its check, which runs at first and then by its period or when it is asked for', () => {
  const check = vi.fn((..._args: unknown[]) => true);
  const index = registry.addCheckInfo(page, target, page, check, undefined, 3600, null, ['a']);
  // A new registry has no wait, so 16 is enough for the first pass; the 900 after it leave 100 to
  // go and run nothing.
  registry.update(16);
  registry.update(900);
  // The default offset is 100 - 38 = 62 across and 0 down; the dot is then moved by -10 and +10,
  // to 52 and 10.
  expect([dots(), target.children[0].x, target.children[0].y]).toEqual([1, 52, 10]);
  expect(check.mock.calls).toEqual([['a', target]]);
  pass();
  pass();
  expect(check).toHaveBeenCalledTimes(1);
  check.mockReturnValue(false);
  registry.checkTargetNow(index);
  expect(dots()).toBe(0);
  check.mockReturnValue(true);
  registry.checkTargetNow(index);
  // Asking twice adds no second dot, as an entry reuses its own.
  registry.checkTargetNow(index);
  expect(dots()).toBe(1);
});

test('a hidden or covered node has no dot; it is checked again once it can be seen', () => {
  const check = vi.fn(() => true);
  const cover = stage.addChild(new Box());
  // A box is visible from the start and would keep the dot away.
  cover.visible = false;
  registry.addCheckInfo(page, target, page, check, undefined, 3600, cover);
  pass();
  for (const [hide, show] of [
    [() => (target.visible = false), () => (target.visible = true)],
    [() => (cover.visible = true), () => (cover.visible = false)],
  ]) {
    check.mockClear();
    hide();
    pass();
    expect([dots(), check.mock.calls.length]).toEqual([0, 0]);
    show();
    pass();
    // Hiding resets the countdown, so the check runs at once despite its period of 3600.
    expect([dots(), check.mock.calls.length]).toEqual([1, 1]);
  }
});

test('the same check at the same place exists once; at another place it is a second one', () => {
  const check = () => true;
  const first = registry.addCheckInfo(page, target, page, check, { x: 5, y: 5 });
  // Page and caller do not count in the comparison, and offsets are compared by value.
  expect(registry.addCheckInfo(null, target, null, check, { x: 5, y: 5 })).toBe(first);
  expect(registry.addCheckInfo(page, target, page, check, { x: 5, y: 6 })).toBe(first + 1);
});

test('the checks of a closed page go, and skip no other', () => {
  const check = vi.fn(() => true);
  // Two separate functions make two entries, although they look alike.
  registry.addCheckInfo(page, target, page, () => true);
  registry.addCheckInfo(page, target, page, () => true);
  registry.addCheckInfo(null, target, page, check);
  pass();
  expect(dots()).toBe(3);
  page.isOpened = false;
  check.mockClear();
  pass();
  // Two entries are deleted while the pass goes through them; the one without a page must still be
  // reached.
  expect([dots(), check.mock.calls.length]).toEqual([1, 1]);
});

test('a check that fails shows no dot and keeps none of the others from running', () => {
  const error = vi.spyOn(console, 'error').mockReturnValue();
  // Added first, so the dot of the next entry proves that the pass went on.
  registry.addCheckInfo(page, target, page, () => {
    throw new Error('broken');
  });
  registry.addCheckInfo(page, target, page, () => true);
  pass();
  expect([dots(), error.mock.calls.length]).toEqual([1, 1]);
});
