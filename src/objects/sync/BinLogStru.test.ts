/*
 * Pins down how a change record packs its value bits, guards its typed getters, travels through a
 * byte stream and returns to the pool. A small helper sets the raw type and bits, so the getters
 * are tested apart from the typed setters.
 */
import { expect, test } from 'vitest';
import { ByteArray } from '../../core/ByteArray';
import { BinLogStru } from './BinLogStru';
import { SyncEvent } from './SyncEvent';

const { TYPE_DOUBLE, TYPE_INT16, TYPE_STRING, TYPE_UINT8, TYPE_UINT16, TYPE_UINT32 } = SyncEvent;

function record(typ: number, value: number): BinLogStru {
  const made = new BinLogStru();
  made.typ = typ;
  made.value = value;
  return made;
}

test('parts of a slot stand beside their number', () => {
  const u16 = record(TYPE_UINT16, 0x00050001);
  expect([u16.offset, u16.uint16]).toEqual([1, 5]);
  expect(record(TYPE_INT16, 0xfffe0000).int16).toBe(-2);
  expect(record(TYPE_UINT8, 0x00ff0003).byte).toBe(-1);
  // Setting the part number first and the value second must keep both: 1 in the low byte, 500 from
  // bit 16 on. The float then overwrites all 32 bits.
  const written = new BinLogStru();
  written.offset = 1;
  written.uint16 = 500;
  expect([written.typ, written.value]).toEqual([TYPE_UINT16, 1 + 500 * 0x10000]);
  written.float = 1.5;
  expect([written.value, written.float]).toEqual([0x3fc00000, 1.5]);
});

test('a value is only read as what it is', () => {
  const text = record(TYPE_STRING, 0);
  expect(() => text.int32).toThrow('get int32 but _typ != SyncEvent.TYPE_INT32!');
  expect(() => text.byte).toThrow('get uint8 but _typ != SyncEvent.TYPE_UINT8!');
  expect(() => record(TYPE_UINT32, 0).str).toThrow('get str but _typ != SyncEvent.TYPE_STRING!');
});

test('a record travels with its old value only when it compares', () => {
  // Five bytes of head come before the content; a state other than 0 adds a four-byte callback
  // number and the old content. So 'é' takes 5 + 4 + 4 + 4 = 17, its text being a two-byte length
  // and two UTF-8 bytes.
  const cases: [typ: number, content: string | number, state: number, length: number][] = [
    [TYPE_UINT32, 7, 0, 9],
    [TYPE_UINT32, 7, 1, 17],
    [TYPE_UINT32, 7, -1, 17],
    [TYPE_STRING, '', 0, 7],
    [TYPE_STRING, 'é', 2, 17],
    [TYPE_DOUBLE, 0.1, 0, 13],
    [TYPE_DOUBLE, 0.1, 1, 25],
  ];
  for (const [typ, content, state, length] of cases) {
    const sent = record(typ, 0);
    sent.opt = SyncEvent.OPT_SET;
    sent.index = 300;
    sent.atomic_opt = state;
    // A plain record does not carry the callback number, so a 9 would be lost and the comparison
    // fail.
    sent.callback_idx = state && 9;
    sent.content = content;
    if (state) sent.oldContent = content;
    const stream = new ByteArray();
    sent.WriteTo(stream);
    expect(stream.length).toBe(length);
    stream.position = 0;
    const received = new BinLogStru();
    received.ReadFrom(stream);
    expect(received).toEqual(sent);
  }
});

test('a freed record comes back empty', () => {
  const used = record(TYPE_STRING, 5);
  used.str = 'old';
  BinLogStru.free(used);
  const next = BinLogStru.malloc();
  // The pool hands out the record freed last, hence the same instance.
  expect(next).toBe(used);
  expect(next).toEqual(new BinLogStru());
});
