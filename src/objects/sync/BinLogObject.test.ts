/*
 * Pins down how blocks change a synced object, whom the object tells and in which order. The tests
 * build blocks with TestBlock, apply them to a fresh table, and compare the object's values with
 * the lines that the listeners in log pushed into heard. Create and update blocks carry new values
 * by slot, while records carry an operation, a type and sometimes a part of a slot. applyTo
 * returns whether the block was applied to its end, which the failure tests rely on.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { logging } from '../../core/log';
import type { BinLogObject } from './BinLogObject';
import type { BinLogStru } from './BinLogStru';
import { ObjectTable } from './ObjectTable';
import { SyncEvent } from './SyncEvent';
import { TestBlock } from './testBlock';

const { OPT_ADD, OPT_SET, OPT_SUB, OPT_UNSET } = SyncEvent;
const { TYPE_BIT, TYPE_DOUBLE, TYPE_FLOAT, TYPE_INT16, TYPE_INT32, TYPE_INT8 } = SyncEvent;
const { TYPE_STRING, TYPE_UINT16, TYPE_UINT32, TYPE_UINT8 } = SyncEvent;

const GUID = 'star.1001';
let table: ObjectTable;
let object: BinLogObject;
let heard: string[];

/** Writes down everything that an object tells. */
const log = {
  hook: (flags: number) => heard.push(`hook ${flags}`),
  slot: ({ index, value, old_value }: BinLogStru) => heard.push(`slot ${index}: ${old_value} -> ${value}`),
  text: ({ index, str, old_str }: BinLogStru) => heard.push(`text ${index}: ${old_str} -> ${str}`),
  range: () => heard.push('range'),
  fail: () => {
    throw new Error('a page is broken');
  },
};

const block = () => new TestBlock();

// Hooks and listeners stay on the object, so a new table and object keep one test's listeners out
// of the next. The create comes before any listener is added and leaves heard empty.
beforeEach(() => {
  heard = [];
  table = new ObjectTable();
  block().create(GUID).applyTo(table);
  object = table.Get(GUID)!;
});

// One test sets the level to 0, which would otherwise carry over to the tests after it.
afterEach(() => {
  logging.level = 4;
});

test('an update tells the hook, then slots, then texts, then ranges', () => {
  object._after_update = log.hook;
  object.AddListensSeq(0, 20, log, log.range);
  object.AddListenString(1, log, log.text);
  for (const slot of [2, 9, 10]) object.AddListen(slot, log, log.slot);
  block().update(GUID, { 9: 5, 2: 7 }, { 1: 'new' }).applyTo(table);
  // Slot 10 has a listener but did not change, so it is silent. The range covers both changed
  // slots and is still told once.
  expect(heard).toEqual(['hook 4', 'slot 2: 0 -> 7', 'slot 9: 0 -> 5', 'text 1:  -> new', 'range']);
  expect([object.GetUInt32(9), object.GetUInt32(10), object.GetStr(1)]).toEqual([5, 0, 'new']);
});

test('records are told once per slot, with the last change, in the order of the first', () => {
  object._after_update = log.hook;
  for (const slot of [3, 7]) object.AddListen(slot, log, log.slot);
  object.AddListens(3, log, log.range, 0, 4);
  block()
    .records(
      GUID,
      { index: 7, value: 1 },
      { index: 3, value: 9 },
      { opt: OPT_ADD, index: 7, value: 2 },
      { opt: OPT_ADD, index: 7, value: 3 },
    )
    .applyTo(table);
  // Slot 7 goes 0, 1, 3, 6. Its listener gets the last record as it was sent: old value 3 and
  // operand 3, not the sum 6. It comes before slot 3 because its first record did.
  expect(heard).toEqual(['hook 8', 'slot 7: 3 -> 3', 'slot 3: 0 -> 9', 'range']);
  expect(object.GetUInt32(7)).toBe(6);
  expect([object._tmpBinlog.index, object._tmpBinlog.opt]).toEqual([7, OPT_ADD]);
});

test('a create tells only the hook and the ranges, and leaves nothing of the old values', () => {
  // This runs before the hook and listeners are added, so it only leaves old values for the create
  // to clear.
  block().update(GUID, { 5: 1, 30: 2 }, { 4: 'old' }).applyTo(table);
  object._after_update = log.hook;
  object.AddListen(5, log, log.slot);
  object.AddListenString(4, log, log.text);
  object.AddListensSeq(5, 6, log, log.range);
  block().create(GUID, { 5: 3 }).applyTo(table);
  // Slot 5 goes from 1 to 3, yet its own listener stays silent: after a create, a page that needs
  // the new values has to listen through the hook or a range.
  expect(heard).toEqual(['hook 1', 'range']);
  expect([object.GetUInt32(5), object.GetUInt32(30), object.GetStr(4)]).toEqual([3, 0, '']);
});

test('one broken hook or listener loses nothing for the others', () => {
  logging.level = 0;
  object._after_update = log.fail;
  object.AddListen(1, log, log.slot);
  // The failing listener shares slot 1 with a working one and comes before slot 2, so hearing slot
  // 2 proves that telling goes on after a throw.
  object.AddListen(1, log, log.fail);
  object.AddListen(2, log, log.slot);
  object.AddListensSeq(1, 2, log, log.range);
  object.AddListensSeq(2, 3, log, log.fail);
  // The create follows in the same block, so item.1 exists only if the errors did not stop the
  // reading.
  const whole = block().update(GUID, { 1: 1, 2: 2 }).create('item.1', { 0: 4 }).applyTo(table);
  expect(whole).toBe(true);
  expect(heard).toEqual(['slot 1: 0 -> 1', 'slot 2: 0 -> 2', 'range']);
  expect(table.Get('item.1')?.GetUInt32(0)).toBe(4);
});

// Each case starts from slot value 0 and checks the raw 32 bits. Parts count from the low end: u16
// part 1 is the upper half, u8 part 3 the top byte. Subtracting 1 from a part wraps inside it, so
// i16 part 0 gives 0xffff and leaves the upper half at 0. Bit 31 must read back as a positive
// number, although JavaScript's 1 << 31 is negative.
test.each([
  ['u32 wraps around', { opt: OPT_SUB, typ: TYPE_UINT32, index: 0, value: 1 }, 0xffffffff],
  ['i32 is set as it stands', { opt: OPT_SET, typ: TYPE_INT32, index: 0, value: -2 }, 0xfffffffe],
  ['u32 is not unset', { opt: OPT_UNSET, typ: TYPE_UINT32, index: 0, value: 1 }, 0],
  ['floats add their bits', { opt: OPT_ADD, typ: TYPE_FLOAT, index: 0, value: 0x3f800000 }, 0x3f800000],
  ['u16 part 1', { opt: OPT_SET, typ: TYPE_UINT16, index: 0, value: 500, part: 1 }, 500 * 0x10000],
  ['i16 below zero', { opt: OPT_SUB, typ: TYPE_INT16, index: 0, value: 1, part: 0 }, 0xffff],
  ['u8 part 0', { opt: OPT_ADD, typ: TYPE_UINT8, index: 0, value: 0xff, part: 0 }, 0xff],
  ['u8 part 3', { opt: OPT_SUB, typ: TYPE_UINT8, index: 0, value: 1, part: 3 }, 0xff000000],
  ['bit 31', { opt: OPT_SET, typ: TYPE_BIT, index: 0, value: 31 }, 0x80000000],
])('%s', (_, change, result) => {
  block().records(GUID, change).applyTo(table);
  expect(object.GetUInt32(0)).toBe(result);
});

test('doubles take two slots and bits go on in the next one', () => {
  block()
    .records(
      GUID,
      { typ: TYPE_DOUBLE, index: 7, value: 1.5 },
      { typ: TYPE_DOUBLE, opt: OPT_ADD, index: 7, value: 0.25 },
      { typ: TYPE_BIT, index: 10, value: 37 },
    )
    .applyTo(table);
  expect([object.GetDouble(7), object.GetDouble(15)]).toEqual([1.75, 0]);
  // Bit 37 counted from slot 10 is bit 5 of slot 11, as 37 = 32 + 5, so slot 11 reads 32.
  expect([object.GetBit(10, 37), object.GetUInt32(11)]).toEqual([true, 32]);
  block().records(GUID, { opt: OPT_UNSET, typ: TYPE_BIT, index: 10, value: 37 }).applyTo(table);
  expect(object.GetBit(10, 37)).toBe(false);
});

test.each([
  ['BinLogObject_BIT:op type is error.', { opt: OPT_ADD, typ: TYPE_BIT, index: 5, value: 1 }],
  ['BinLogObject_UINT16:unknow OP type', { opt: OPT_UNSET, typ: TYPE_UINT16, index: 5, value: 1 }],
  ['BinLogObject_UINT8:op type is error.', { opt: OPT_UNSET, typ: TYPE_UINT8, index: 5, value: 1 }],
  ['BinLogObject:op type is error.', { typ: TYPE_INT8, index: 5, value: 1 }],
  ['BinLogObject:slot -1 is out of range.', { index: -1, value: 1 }],
  ['BinLogObject:slot 134217732 is out of range.', { typ: TYPE_BIT, index: 5, value: 0xffffffff }],
])('a record that makes no sense ends the block: %s', (message, change) => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  object.AddListen(1, log, log.slot);
  object.AddListen(5, log, log.slot);
  const whole = block().records(GUID, { index: 1, value: 8 }, change).create('item.1').applyTo(table);
  expect(whole).toBe(false);
  expect(error.mock.lastCall?.at(-1)).toEqual(expect.objectContaining({ message }));
  error.mockRestore();
  // The record before the bad one keeps its effect, but nobody is told yet, and the create behind
  // it is not reached.
  expect([object.GetUInt32(1), table.Get('item.1'), heard]).toEqual([8, undefined, []]);
  block().records(GUID, { index: 5, value: 1 }).applyTo(table);
  // The change of slot 1 was still waiting, so the next block that ends well tells it first, with
  // its old value 0.
  expect(heard).toEqual(['slot 1: 0 -> 8', 'slot 5: 0 -> 1']);
});

test.each([
  [TYPE_UINT32, 0, 3, 4],
  [TYPE_DOUBLE, 0, 3.5, 4.5],
  [TYPE_STRING, '', 'mine', 'yours'],
])('a request of type %i applies only while the old value holds', (typ, empty, first, second) => {
  const listener = vi.fn();
  if (typ === TYPE_STRING) object.AddListenString(2, log, listener);
  else object.AddListen(2, log, listener);
  const current = () =>
    typ === TYPE_STRING ? object.GetStr(2) : typ === TYPE_DOUBLE ? object.GetDouble(2) : object.GetUInt32(2);
  // Both requests claim that the slot is still empty. That holds for the first one only, since it
  // fills the slot.
  const request = { opt: OPT_SET, typ, index: 2, state: SyncEvent.ATOMIC_OPT_RESULT_TRY, old: empty };
  block()
    .records(GUID, { ...request, value: first })
    .applyTo(table);
  block()
    .records(GUID, { ...request, value: second })
    .applyTo(table);
  expect(current()).toBe(first);
  expect(listener).toHaveBeenCalledTimes(1);
  // A refused request swaps the two values: for u32, content is the 3 that stands and oldContent
  // the 4 that was turned down.
  expect(object._tmpBinlog).toMatchObject({
    atomic_opt: SyncEvent.ATOMIC_OPT_RESULT_FAILED,
    content: first,
    oldContent: second,
  });
});

test('an ended object takes values but tells nobody', () => {
  object._after_update = log.hook;
  object.AddListen(1, log, log.slot);
  object.AddListensSeq(0, 9, log, log.range);
  object.dispose();
  // Ending an object twice must do no harm.
  object.dispose();
  // The table still finds the ended object, so the value arrives although its hook and listeners
  // are silent.
  block().update(GUID, { 1: 6 }).applyTo(table);
  expect([object.GetUInt32(1), heard]).toEqual([6, []]);
});
