/*
 * Checks how listeners are registered, called and removed through `EventDispatcher`. Every test
 * makes its own dispatcher; most let listeners write to the shared `heard` list, which is emptied
 * before each test, so one comparison covers order and arguments together.
 */
import { beforeEach, expect, test } from 'vitest';
import { EventDispatcher } from './EventDispatcher';

const heard: unknown[][] = [];

class Ear {
  constructor(readonly name: string) {}
  hear(...values: unknown[]) {
    heard.push([this.name, ...values]);
  }
}

/**
 * Both share the one `hear` of the prototype, so only the caller tells their registrations apart.
 */
const [left, right] = [new Ear('left'), new Ear('right')];

beforeEach(() => {
  heard.length = 0;
});

test('a listener that registers again is called once, with its latest arguments', () => {
  const source = new EventDispatcher();
  source
    .on('change', left, left.hear, ['old'])
    .on('change', left, left.hear, ['new'])
    .on('change', right, right.hear);
  // The second registration changed the arguments in place, so `left` also keeps its turn before
  // `right`.
  source.event('change', 5);
  expect(heard).toEqual([
    ['left', 'new', 5],
    ['right', 5],
  ]);
});

test('a list is spread into arguments; without data there are none', () => {
  const source = new EventDispatcher().on('change', left, left.hear);
  // Only the outer list is spread: the listener gets 1 and the list [2].
  source.event('change', [1, [2]]);
  source.event('change');
  expect(heard).toEqual([['left', 1, [2]], ['left']]);
});

test('listeners may come and go while an event runs', () => {
  const source = new EventDispatcher();
  const meddler = {
    swap() {
      source.off('change', left, left.hear).on('change', right, right.hear);
    },
  };
  source.on('change', meddler, meddler.swap).on('change', left, left.hear);
  // `swap` marks `left` as gone, so it is skipped although the running event still walks the old
  // list. `right` went into a new list and hears the next event first.
  source.event('change');
  expect(heard).toEqual([]);
  source.event('change');
  expect(heard).toEqual([['right']]);
});

test('a listener for one event is gone before it runs', () => {
  const source = new EventDispatcher();
  const echo = {
    count: 0,
    again() {
      this.count++;
      source.event('change');
    },
  };
  source.once('change', echo, echo.again);
  // The listener is removed before its method runs, so the inner event finds nobody and the count
  // stays at 1.
  expect(source.event('change')).toBe(true);
  expect(source.event('change')).toBe(false);
  expect(echo.count).toBe(1);
});

test('a caller takes all its listeners away and leaves those of others', () => {
  const source = new EventDispatcher();
  for (const event of ['open', 'close']) source.on(event, left, left.hear).on(event, right, right.hear);
  // `left` leaves both events, then `close` loses `right` too, so only `right` on `open` remains.
  source.offAllCaller(left).offAll('close');
  expect([source.hasListener('open'), source.hasListener('close')]).toEqual([true, false]);
  source.event('open');
  expect(heard).toEqual([['right']]);
});
