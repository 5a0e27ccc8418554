/*
 * Checks the order of a handler's arguments, its single run with `once`, and its reuse through the
 * pool that all handlers share.
 */
import { expect, test } from 'vitest';
import { Handler } from './Handler';

class Sum {
  values: unknown[] = [];
  add(...values: unknown[]) {
    this.values.push(...values);
    return this.values.length;
  }
}

test('runs the method of its caller with its own arguments first', () => {
  const sum = new Sum();
  const handler = Handler.create(sum, sum.add, [1]);
  expect(handler.run()).toBe(1);
  // The own 1 comes first, then 2 and the unspread list: three values after the one already there
  // make 4.
  expect(handler.runWith(2, [3])).toBe(4);
  expect(sum.values).toEqual([1, 1, 2, [3]]);
});

test('a handler for one call stays silent afterwards, also when it calls itself', () => {
  const loop = {
    count: 0,
    next() {
      this.count++;
      handler.run();
    },
  };
  const handler = Handler.create(loop, loop.next, null, true);
  // The handler is cleared before its method runs, so the inner `run` does nothing.
  handler.run();
  handler.run();
  expect(loop.count).toBe(1);
});

test('a recycled handler is reused by one holder only, even when it is given back twice', () => {
  const sum = new Sum();
  const old = Handler.create(sum, sum.add);
  old.recycle();
  // The second call adds nothing to the pool; otherwise `first` and `second` would be the same
  // object.
  old.recycle();
  const [first, second] = [Handler.create(sum, sum.add, ['first']), Handler.create(sum, sum.add, ['second'])];
  expect(first).toBe(old);
  expect(second).not.toBe(first);
  first.run();
  expect(sum.values).toEqual(['first']);
});
