import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import type { ByteArray } from '../core/ByteArray';
import { settings } from '../core/settings';

/**
 * Scrambles the packets of one connection with a key that moves on after each of them. The server does the
 * same to read them: scrambling twice gives the packet back.
 */
export class PacketEncipher {
  /** The text that the first key is made of. */
  static PROTO_TEA_C2S = settings.packetKey;
  /** What is added to the key after each packet. */
  static KEY_STEP = settings.packetStep;

  private xor_key_c2s = PacketEncipher.encipher_init();

  /** Changes the packet in place. One of two bytes stays as it is and leaves the key alone. */
  encipher_encode(packet: ByteArray): 0 {
    if (packet.length === 2) return 0;
    const words = packet.length >> 2;
    for (let i = 0; i < words; i++) packet.setInt32(i, packet.getInt32(i) ^ this.xor_key_c2s);
    this.xor_key_c2s = (this.xor_key_c2s + PacketEncipher.KEY_STEP) | 0;
    return 0;
  }

  /** The first four characters of the digest, as a little-endian word. */
  private static encipher_init(): number {
    const digest = bytesToHex(md5(utf8ToBytes(PacketEncipher.PROTO_TEA_C2S)));
    return [0, 1, 2, 3].reduce((key, i) => key | (digest.charCodeAt(i) << (8 * i)), 0);
  }
}
