/*
 * Drives the experience bar and the layer of flying notes in a real UI, with time moved on by pass
 * instead of waiting. The bar is checked by the level, text and callbacks it ends with, the layer
 * by its landings and the nodes it uses again.
 */
import { expect, test, vi } from 'vitest';
import { Label, ProgressBar } from '../../../engine';
import { openUi, pass } from '../../../testing/openUi';
import { ExpLevelBar } from './ExpLevelBar';
import { NoteFlyNode } from './FlyingNode';
import { FlyingNoteLayer } from './FlyingNoteLayer';

/**
 * Crossing a level uses up its need: 50 + 100 at level 1 leaves 50 of the 200 for level 2.
 */
const needs = { 1: 100, 2: 200, 3: 300 };

test.each([
  ['stays in its level', 1, 10, [50], 1, '60/100'],
  ['crosses a level', 1, 50, [100], 2, '50/200'],
  ['ends exactly between two levels', 1, 0, [100], 2, '0/200'],
  ['ends at the last level, whatever is left', 1, 0, [250, 900], 3, 'Max'],
  ['changes nothing at the last level', 3, 0, [50], 3, 'Max'],
])('experience %s', async (_, level, exp, additions, reached, text) => {
  await openUi();
  const [label, done] = [new Label(), vi.fn()];
  const bar = new ExpLevelBar(new ProgressBar(), level, exp, needs, label);
  for (const amount of additions) bar.addExp(amount, done);
  pass(2000);
  expect([bar.curLv, label.text, done.mock.calls.length]).toEqual([reached, text, additions.length]);
  bar.clear();
});

test('notes that have arrived fly again, and those of a skipped show never arrive', async () => {
  const root = await openUi();
  const layer = root.addChild(new FlyingNoteLayer(NoteFlyNode));
  const landed = vi.fn();
  layer.showNode(5, 50, 0, 0, 100, 100, -1, landed);
  const first = [...layer.children];
  pass(1400);
  expect([landed.mock.calls.length, layer.children.length]).toEqual([5, 0]);
  layer.showNode(5, 50, 0, 0, 100, 100, -1, landed);
  // The second show must use the very node objects of the first.
  expect(layer.children.every((node) => first.includes(node))).toBe(true);
  layer.clear();
  pass(1400);
  expect(landed).toBeCalledTimes(5);
  layer.destroy();
});
