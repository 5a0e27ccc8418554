/*
 * Builds results from raw texts and checks that readable data comes out in its own shape and the
 * rest comes out empty.
 */
import { expect, test } from 'vitest';
import { OperationResult } from './OperationResult';
import { OprateCode } from './OprateCode';

const { OPRATE_ITEM: type, OPRATE_ITEM_USE_SUCCESS: reason } = OprateCode;
const read = (data: string) => new OperationResult({ type, reason, data });

test('a result is known by its reason and by its type', () => {
  const result = read('');
  expect(result.is('OPRATE_ITEM_USE_SUCCESS')).toBe(true);
  expect(result.is('OPRATE_ITEM')).toBe(true);
  expect(result.is('OPRATE_ITEM_USE_FAIL')).toBe(false);
  // The name depends on type and reason together: a known reason under an unknown type has none.
  expect(new OperationResult({ type: 999, reason, data: '' }).name).toBeUndefined();
});

// The columns are data, object, list and rewards. Rewards need an even count of finite numbers
// once pairs are flattened, so [1,20,7] still reads as a list but gives none.
test.each([
  ['{"lv":3}', { lv: 3 }, [], []],
  ['[1,20,7,3]', {}, [1, 20, 7, 3], [1, 20, 7, 3]],
  [
    '[[1,20],[7,3]]',
    {},
    [
      [1, 20],
      [7, 3],
    ],
    [1, 20, 7, 3],
  ],
  ['[1,20,7]', {}, [1, 20, 7], []],
  ['[1,"many"]', {}, [1, 'many'], []],
  ['null', {}, [], []],
  ['{"lv":', {}, [], []],
  ['', {}, [], []],
])('%s reads as what it is, and as nothing else', (data, object, list, rewards) => {
  const result = read(data);
  expect([result.object, result.list, result.rewards]).toEqual([object, list, rewards]);
});
