/*
 * Checks the life of pooled objects through the log each one keeps of being prepared, returned and
 * destroyed. The pool is static and outlives a single test, so tests keep apart by using their own
 * class and pool name, and the mode is put back after each.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { type IPoolsObject, ObjectPool } from './ObjectPool';

/** A fresh class for each test, with a pool of its own. */
const poolable = () =>
  class Thing implements IPoolsObject {
    /**
     * Buckets are found by this name when an object is returned, so the test's name gives each
     * test its own.
     */
    readonly poolName = expect.getState().currentTestName!;
    readonly log: unknown[] = [];
    intoPool() {
      this.log.push('in');
    }
    outPool(...values: unknown[]) {
      this.log.push(values);
    }
    destroy() {
      this.log.push('destroyed');
    }
  };

/** The first call trims at once, later ones after a minute. */
const trim = () => {
  // Exactly one trim results either way: with a full minute left, the first call only uses it up
  // and the second trims; with none left, the first trims and the second changes nothing.
  ObjectPool.update(60000);
  ObjectPool.update(0);
};

afterEach(() => {
  ObjectPool.mold = ObjectPool.MOLD_RELEASE_FAIL_SAFE;
  vi.restoreAllMocks();
});

test('an object is made, returned and handed out again, each time prepared', () => {
  const Thing = poolable();
  const first = ObjectPool.malloc(Thing, null, 1, 2);
  ObjectPool.free(first);
  expect(ObjectPool.malloc(Thing, [], 3)).toBe(first);
  expect(first.log).toEqual([[1, 2], 'in', [3]]);
  expect(ObjectPool.malloc(Thing)).not.toBe(first);
});

test('a trim keeps what was lately spare and two more, then two, then none', () => {
  const Thing = poolable();
  ObjectPool.update(0);
  const things = [new Thing(), new Thing(), new Thing(), new Thing(), new Thing()];
  for (const thing of things) ObjectPool.free(thing);
  // Leaves four idle, which the first trim takes as its measure.
  ObjectPool.malloc(Thing);
  const destroyed = () => things.filter((thing) => thing.log.includes('destroyed')).length;
  const counts = [1, 2, 3].map(() => {
    trim();
    return destroyed();
  });
  // The limits are 4 + 2, then 0 + 2, then 0 at the third trim without a take. The object handed
  // out is never destroyed.
  expect(counts).toEqual([0, 2, 4]);
});

test('a pool can be emptied by name', () => {
  const Thing = poolable();
  const thing = new Thing();
  ObjectPool.free(thing);
  ObjectPool.destory(thing.poolName);
  ObjectPool.destory('no such pool');
  expect(thing.log).toEqual(['in', 'destroyed']);
  expect(ObjectPool.malloc(Thing)).not.toBe(thing);
});

test('an object returned twice is kept once, and reported in strict mode', () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  const Thing = poolable();
  const thing = new Thing();
  ObjectPool.free(thing);
  ObjectPool.free(thing);
  expect(error).not.toHaveBeenCalled();
  ObjectPool.mold = ObjectPool.MOLD_DEBUG_STRICT;
  ObjectPool.free(thing);
  expect(error.mock.lastCall?.at(-1)).toBe(`error: free IPoolsObject in pool ${thing.poolName}`);
  expect(ObjectPool.malloc(Thing)).toBe(thing);
  // A second entry in the pool would hand out the same object to two owners.
  expect(ObjectPool.malloc(Thing)).not.toBe(thing);
});
