/*
 * Checks the codec from both ends: fixed hex for what encode writes, and a round trip through
 * readPacket for the messages of layouts. It also holds opcodes in place, which come from the
 * order of the messages, so one inserted in the middle would renumber those behind it.
 */
import { expect, test } from 'vitest';
import { ByteArray } from '../../core/ByteArray';
import { encode, layouts, opcodes, readPacket } from './codec';

const hex = (bytes: Uint8Array) => Buffer.from(bytes).toString('hex');
const read = (packet: Uint8Array) => {
  const bytes = new ByteArray(packet);
  return readPacket(bytes.readUint16(), bytes);
};

test('messages keep their opcodes: new ones come last', () => {
  expect(layouts.length).toBeGreaterThanOrEqual(470);
  expect([opcodes.MSG_NULL_ACTION, opcodes.SMSG_OPERATION_FAILED, opcodes.CMSG_STOCK_USE_ITEM]).toEqual([
    0, 5, 469,
  ]);
  expect(Object.keys(opcodes).filter((name) => name.startsWith('SMSG_')).length).toBe(5);
});

// Numbers are little-endian and keep their low bytes: 300 is 0x012c, so a u8 carries 2c, and -1
// fills a u32 with ff. A text is preceded by a two-byte count that includes its closing zero, so
// "hi" counts 3.
test.each([
  [opcodes.CMSG_LOGOUT, [], '0d00'],
  [opcodes.CMSG_HD_SIGN, [3], '900003'],
  [opcodes.CMSG_HD_SIGN, [300], '90002c'],
  [opcodes.CMSG_HD_SIGN, ['3'], '900003'],
  [opcodes.CMSG_CHAT_SEND, [1, 'hi'], '0e00010300686900'],
  [opcodes.CMSG_SAVE_CLIENTDATA, [0, 1, '8388608'], '0a00000100000008003833383836303800'],
  [opcodes.CMSG_GET_RANK_INFO, [-1, '4294967295', 0], '1c00ffffffffffffffff00000000'],
])('packet of opcode %i with %j', (opcode, values, expected) => {
  expect(hex(encode(opcode, values))).toBe(expected);
});

test('every message reads back what was written', () => {
  const samples = { s: '好 text', u8: 200, u16: 60000, u32: 4000000000 };
  for (const [opcode, { name, fields }] of layouts.entries()) {
    if (!fields) {
      expect(readPacket(opcode, new ByteArray())).toBeUndefined();
      continue;
    }
    const message = Object.fromEntries(fields.map((field) => [field.name, samples[field.type]]));
    const packet = encode(opcode, Object.values(message));
    expect(read(packet), name).toEqual(message);
    // Without fields the last byte belongs to the opcode, so there is no field to cut short.
    if (fields.length > 0) expect(() => read(packet.slice(0, -1)), name).toThrow(RangeError);
  }
});

test('bytes behind the last field are ignored, and a number without a message has no record', () => {
  expect(read(new Uint8Array([13, 0, 9, 9]))).toEqual({});
  expect(read(new Uint8Array([0xff, 0xff]))).toBeUndefined();
});
