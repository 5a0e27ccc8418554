/*
 * Tests the dispatcher with pages that write their names into a shared list, which then shows who
 * was called and in what order. The list keeps growing through a test, so slice(n) leaves only the
 * calls after the first n. A table is keyed by number unless its constructor is told otherwise.
 */
import { expect, test } from 'vitest';
import { logging } from '../../core/log';
import { UpdateMask } from '../sync/UpdateMask';
import { NetEventDispatcher } from './NetEventDispatcher';

/** Listeners that write their name down, and may do something else. */
class Page {
  constructor(
    private readonly name: string,
    private readonly heard: string[],
    private readonly act?: () => void,
  ) {}

  hear(): void {
    this.heard.push(this.name);
    this.act?.();
  }

  alsoHear(): void {
    this.heard.push(`${this.name}'`);
  }
}

function rangeOf(from: number, to: number): UpdateMask {
  const mask = new UpdateMask();
  for (let slot = from; slot <= to; slot++) mask.SetBit(slot);
  return mask;
}

test('the newest listener of a key is called first, and each only once', () => {
  const heard: string[] = [];
  const [a, b] = ['a', 'b'].map((name) => new Page(name, heard));
  const table = new NetEventDispatcher();
  table.AddListenInt(5, a, a.hear);
  table.AddListenInt(5, b, b.hear);
  table.AddListenInt(5, a, a.hear);
  table.AddListenInt(5, a, a.alsoHear);
  table.AddListenInt(6, a, a.hear);
  table.DispatchInt(5, undefined);
  // Registered were a, b, a again and a's second method. The repeat is dropped and a keeps its old
  // place, so from the newest back it is a', b, a.
  expect(heard).toEqual(["a'", 'b', 'a']);
  table.removeListenerInt(5, a, a.hear);
  // b never listened to 6. Its hear is the same function as a's, so only the caller keeps a's
  // registration from being removed.
  table.removeListenerInt(6, b, b.hear);
  table.DispatchInt(5, undefined);
  expect(heard.slice(3)).toEqual(["a'", 'b']);
  table.removeListenerInt(5);
  table.DispatchInt(5, undefined);
  expect(heard).toHaveLength(5);
});

test('listeners may come and go while others are called', () => {
  const heard: string[] = [];
  const table = new NetEventDispatcher();
  const oldest = new Page('oldest', heard);
  const older = new Page('older', heard);
  const late = new Page('late', heard);
  const closing: Page = new Page('closing', heard, () => {
    table.removeListenerInt(1, closing, closing.hear);
    table.removeListenerInt(1, older, older.hear);
    // Takes over the records of those two, and must not be called in their place.
    table.AddListenInt(1, late, late.hear);
    table.AddListenInt(1, late, late.alsoHear);
  });
  // closing is added last and so runs first. It removes older, which this dispatch then skips
  // though it is still in its list, and adds late, which is heard only from the next dispatch on.
  for (const page of [oldest, older, closing]) table.AddListenInt(1, page, page.hear);
  table.DispatchInt(1, undefined);
  expect(heard).toEqual(['closing', 'oldest']);
  table.DispatchInt(1, undefined);
  expect(heard.slice(2)).toEqual(["late'", 'late', 'oldest']);
});

test('a display node hears only while it has a view', () => {
  const heard: string[] = [];
  const page = Object.assign(new Page('page', heard), { removeSelf: () => {}, view: {} as object | null });
  const cell = Object.assign(new Page('cell', heard), { removeSelf: () => {} });
  const table = new NetEventDispatcher(NetEventDispatcher.KEY_TYPE_STRING);
  table.AddListenString('s', page, page.hear);
  table.AddListenString('s', cell, cell.hear);
  table.DispatchString('s', undefined);
  page.view = null;
  table.DispatchString('s', undefined);
  // The dispatch without a view removed the registration, so a new view does not bring it back.
  page.view = {};
  table.DispatchString('s', undefined);
  expect(heard).toEqual(['page']);
});

test('a range hears once of all its changes, the newest range first', () => {
  const heard: string[] = [];
  const [wide, high, other] = ['wide', 'high', 'other'].map((name) => new Page(name, heard));
  const table = new NetEventDispatcher(NetEventDispatcher.KEY_TYPE_INT_MASK);
  table.AddListenIntMask(rangeOf(10, 200), wide, wide.hear);
  table.AddListenIntMask(rangeOf(10, 200), wide, wide.hear);
  table.AddListenIntMask(rangeOf(150, 160), high, high.hear);
  table.AddListenIntMask(rangeOf(21, 30), other, other.hear);
  const changed = new UpdateMask();
  // Slots 12 and 20 fall in the block 0 to 31, and 155 in 128 to 159. wide covers all three and is
  // still called once; other shares the first block, but its slots 21 to 30 did not change.
  for (const slot of [12, 20, 155]) changed.SetBit(slot);
  table.DispatchIntMask(changed, undefined);
  expect(heard).toEqual(['high', 'wide']);
  // The mask must equal the registered one: 10 to 199 is not 10 to 200, so wide stays.
  table.removeListenerUpdateMask(rangeOf(10, 199), wide, wide.hear);
  table.removeListenerUpdateMask(rangeOf(150, 160));
  table.DispatchIntMask(changed, undefined);
  expect(heard.slice(2)).toEqual(['wide']);
});

test('what one listener does wrong is no matter of the others', () => {
  logging.level = 0;
  const heard: string[] = [];
  const table = new NetEventDispatcher();
  const last = new Page('last', heard);
  const broken = new Page('broken', heard, () => {
    throw new Error('no such page');
  });
  // broken is added after last and so runs first; last is heard only if the dispatch goes on after
  // the error.
  table.AddListenInt(1, last, last.hear);
  table.AddListenInt(1, broken, broken.hear);
  table.DispatchInt(1, undefined);
  expect(heard).toEqual(['broken', 'last']);
  logging.level = 4;
});

test('callbacks get numbers, and a test may choose the keys', () => {
  const heard: string[] = [];
  const [a, b] = ['a', 'b'].map((name) => new Page(name, heard));
  const table = new NetEventDispatcher<string>();
  expect([table.AddCallback(a, a.hear), table.AddCallback(b, b.hear)]).toEqual([1, 2]);
  table.Dispatch('x', (key) => key > 0);
  // The keys are the numbers that AddCallback returned, so 1 is a alone.
  table.Dispatch('x', (key) => key === 1);
  expect(heard).toEqual(['b', 'a', 'a']);
  expect(() => table.AddListenString('s', a, a.hear)).toThrow('AddListenString');
});
