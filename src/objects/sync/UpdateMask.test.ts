/*
 * Checks UpdateMask through its public methods: the byte layout, reading over old content, range
 * searches and comparisons. Masks are built slot by slot or read from bytes, and both ways must
 * give the same set.
 */
import { expect, test } from 'vitest';
import { ByteArray } from '../../core/ByteArray';
import { UpdateMask } from './UpdateMask';

function maskOf(...slots: number[]): UpdateMask {
  const mask = new UpdateMask();
  for (const slot of slots) mask.SetBit(slot);
  return mask;
}

function overTheWire(bytes: number[]): UpdateMask {
  // Starts with two slots set, so that a read which leaves old bits behind shows up.
  const mask = maskOf(7, 90);
  mask.ReadFrom(new ByteArray(Uint8Array.from([bytes.length, 0, ...bytes])));
  return mask;
}

test('a slot is a bit, the lowest of a byte first', () => {
  const stream = new ByteArray();
  maskOf(9).WriteTo(stream);
  // Slot 9 is bit 1 of byte 1, so the two length bytes are followed by 0 and 2.
  expect([...stream.buffer]).toEqual([2, 0, 0, 2]);
  expect(maskOf(9).GetCount()).toBe(16);
});

test('a mask that is read replaces what was there', () => {
  const empty = overTheWire([]);
  expect([empty.GetCount(), empty.empty, empty.GetBit(7), empty.test(maskOf(90))]).toEqual([
    0,
    true,
    false,
    false,
  ]);
  const mask = overTheWire([0, 0, 8]);
  // The 8 in byte 2 is bit 3: 2 * 8 + 3 = 19.
  expect([mask.next(0), mask.next(20), mask.GetBit(90)]).toEqual([19, -1, false]);
});

test('a group of bits is found wherever it lies, and never beyond the mask', () => {
  const mask = maskOf(3, 17, 40);
  // Each pair is a start and a count: 4 and 13 end at slot 16, just before 17, while a count of 14
  // includes it.
  const found = [
    [0, 3],
    [0, 4],
    [4, 13],
    [4, 14],
    [17, 1],
    [18, 22],
    [18, 23],
    [41, 500],
  ].map(([from, count]) => mask.GetBits(from, count));
  expect(found).toEqual([false, true, false, true, true, false, true, false]);
  // Slot 40 needs six bytes, and searching past them does not make the mask longer.
  expect(mask.GetCount()).toBe(48);
});

test('masks are equal if they flag the same slots, and meet if they share one', () => {
  expect(maskOf(3).equals(overTheWire([8, 0, 0]))).toBe(true);
  // All four slots lie in byte 125, so only the bits can tell the masks apart.
  expect(maskOf(1003, 1004).equals(maskOf(1006, 1007))).toBe(false);
  expect(maskOf(3).test(maskOf(3, 1500))).toBe(true);
  expect(maskOf(3).test(maskOf(1500))).toBe(false);
  const copy = maskOf(5).clone();
  copy.Clear();
  copy.SetBit(2);
  expect(copy.equals(maskOf(2))).toBe(true);
});
