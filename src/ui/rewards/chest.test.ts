/*
 * Checks the plain rules behind the chest and the ability text without opening a page. Item rows
 * are put straight into TemplateStore, and the tap rules get bare state objects.
 */
import { expect, test } from 'vitest';
import { TemplateStore } from '../../templates/TemplateStore';
import { abilityText } from './abilityText';
import { ChestState, readChest, revealState, type Tap, tapAction } from './chest';

const { WAITING, FIRST, SUMMARY, CHANGE, FURTHER } = ChestState;

// The order of the rules matters here: a double tap leads to the summary only in FIRST and
// FURTHER, even while something moves; in SUMMARY and CHANGE the running animation is finished
// instead.
test.each<[string, ChestState, Partial<Tap>, ReturnType<typeof tapAction>]>([
  ['nothing is shown yet', WAITING, { isDouble: true }, undefined],
  ['the chest opens', FIRST, { isMoving: true }, 'finish'],
  ['the first thing is there', FIRST, {}, 'reveal'],
  ['twice while the chest opens', FIRST, { isMoving: true, isDouble: true }, 'summary'],
  ['a further thing comes out', FURTHER, { isMoving: true }, 'finish'],
  ['a further thing is there', FURTHER, { hasNext: true }, 'reveal'],
  ['twice on a further thing', FURTHER, { isDouble: true }, 'summary'],
  ['everything appears', SUMMARY, { isMoving: true, isDouble: true, hasNext: true }, 'finish'],
  ['everything is there, and another chest waits', SUMMARY, { hasNext: true }, 'claim'],
  ['everything is there', SUMMARY, { isDouble: true }, 'close'],
  ['the chests change', CHANGE, { isMoving: true, isDouble: true }, 'finish'],
  ['the chests have changed', CHANGE, {}, undefined],
])('a tap when %s', (_, state, tap, action) => {
  expect(tapAction({ state, isDouble: false, isMoving: false, hasNext: false, ...tap })).toBe(action);
});

test('a chest is opened once, and anew after a change', () => {
  expect([WAITING, CHANGE, FIRST, FURTHER].map(revealState)).toEqual([FIRST, FIRST, FURTHER, FURTHER]);
});

test('frames show the quality, or what the special layout says; unknown things are left out', () => {
  const rows = [
    { type: 5, quality: 3 },
    { type: 11, quality: 4 },
  ].map((row, i) => ({ id: i + 1, ...row }));
  // The leading undefined puts each row at the index that equals its id.
  TemplateStore.tb_item_copy = [undefined, ...rows] as any;
  const read = (...chest: Parameters<typeof readChest>) =>
    readChest(...chest).map(({ item, count, frame }) => [item.id, count, frame]);
  expect(read([99, 1, 1, 20, 2, 1])).toEqual([
    [1, 20, 3],
    [2, 1, 4],
  ]);
  // In threes, 99 is skipped with its whole step. Thing 2 of type 11 shows 3 + 2 = 5, while thing
  // 1 keeps its 6.
  expect(read([1, 20, 6, 99, 1, 1, 2, 1, 3], true)).toEqual([
    [1, 20, 6],
    [2, 1, 5],
  ]);
});

// 123456 / 10000 = 12.3456 is cut to 12.3, not rounded. 500,000,000 stops at 50000, which is not
// above 99999; 1,000,000,000 is still 100000 there and is divided once more.
test.each([
  [1300.9, '1300'],
  [99999, '99999'],
  [123456, '12.3万'],
  [500_000_000, '50000万'],
  [1_000_000_000, '10亿'],
])('the ability %d reads %s', (ability, text) => {
  expect(abilityText(ability)).toBe(text);
});
