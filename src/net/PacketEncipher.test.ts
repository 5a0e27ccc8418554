/*
 * Sends one encipher a row of packets of different lengths, so that each expected value also shows
 * how far the key has moved by then.
 */
import { afterEach, expect, test } from 'vitest';
import { ByteArray } from '../core/ByteArray';
import { PacketEncipher } from './PacketEncipher';

const { PROTO_TEA_C2S, KEY_STEP } = PacketEncipher;
afterEach(() => Object.assign(PacketEncipher, { PROTO_TEA_C2S, KEY_STEP }));

const scramble = (encipher: PacketEncipher, hex: string) => {
  const packet = new ByteArray(new Uint8Array(Buffer.from(hex, 'hex')));
  encipher.encipher_encode(packet);
  return Buffer.from(packet.buffer).toString('hex');
};

test('whole words are combined with a key that moves on with each packet longer than its opcode', () => {
  // The digest of "abc" begins with "9001", which is 39 30 30 31 in bytes.
  Object.assign(PacketEncipher, { PROTO_TEA_C2S: 'abc', KEY_STEP: 0xff000002 });
  // Made only after the statics are set, because the first key is computed on construction.
  const encipher = new PacketEncipher();
  // Three bytes hold no whole word but still move the key: 0x3030303b becomes 0x2f30303d, seen as
  // 3d30302f in the next packet.
  const sent = ['0d00', '0e00010300686900', '0d00', '900003', '0000000009', '00000000'];
  expect(sent.map((packet) => scramble(encipher, packet))).toEqual([
    '0d00',
    '3730313239585931',
    '0d00',
    '900003',
    '3d30302f09',
    '3f30302e',
  ]);
});
