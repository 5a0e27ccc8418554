import { Bits } from './Bits';

const BLOCK = 4096;
const PARTS = 4;
/** Codes of the header for a rate. */
const rates: Readonly<Record<number, number>> = { 22050: 6, 32000: 8, 44100: 9 };

function checksum(bytes: Uint8Array, width: 8 | 16, polynomial: number): number {
  const top = 2 ** (width - 1);
  let sum = 0;
  for (const byte of bytes) {
    sum ^= byte << (width - 8);
    for (let i = 0; i < 8; i++) sum = sum & top ? ((sum << 1) ^ polynomial) & (2 * top - 1) : sum << 1;
  }
  return sum;
}

/**
 * Packs samples from -1 to 1 without loss once they are rounded to `depth` bits. Unlike with other packers no silence is
 * added, so a loop has no seam and a song begins when it should.
 */
export function flacFile(samples: Float32Array, rate: number, depth = 11): Uint8Array {
  const bits = new Bits();
  const header = [
    ...Array.from('fLaC', (char) => [char.charCodeAt(0), 8]),
    // One block of facts, the last one.
    ...[
      [0x80, 8],
      [34, 24],
      [BLOCK, 16],
      [BLOCK, 16],
      [0, 24],
      [0, 24],
    ],
    // One channel of 16 bits.
    ...[
      [rate, 20],
      [0, 3],
      [15, 5],
      [0, 4],
      [samples.length >>> 16, 16],
      [samples.length & 0xffff, 16],
    ],
    // No fingerprint.
    ...Array.from({ length: 8 }, () => [0, 16]),
  ];
  for (const [value, width] of header) bits.write(value, width);
  const highest = 2 ** (depth - 1) - 1;
  const values = Int32Array.from(samples, (value) => Math.round(Math.max(-1, Math.min(1, value)) * highest));
  for (let at = 0; at < values.length; at += BLOCK)
    writeFrame(bits, values.subarray(at, at + BLOCK), at / BLOCK, rates[rate], depth);
  return bits.from(0);
}

function writeFrame(bits: Bits, values: Int32Array, index: number, rate: number, depth: number): void {
  const start = bits.size;
  const isWhole = values.length === BLOCK;
  // What begins a frame, its size, its rate, and that it is one channel of 16 bits.
  bits.write(0xfff8, 16);
  bits.write(isWhole ? 12 : 7, 4);
  bits.write(rate, 4);
  bits.write(0x08, 8);
  if (index < 0x80) bits.write(index, 8);
  else {
    bits.write(0xc0 | (index >> 6), 8);
    bits.write(0x80 | (index & 63), 8);
  }
  if (!isWhole) bits.write(values.length - 1, 16);
  bits.write(checksum(bits.from(start), 8, 0x07), 8);

  const { order, rest } = predict(values);
  bits.write(8 + order, 7);
  // The lowest bits, which are always zero, are left out.
  bits.write(1, 1);
  bits.zeros(15 - depth);
  for (let i = 0; i < order; i++) bits.write(values[i] & (2 ** depth - 1), depth);
  writeRest(bits, rest, order, isWhole ? PARTS : 0);
  bits.align();
  bits.write(checksum(bits.from(start), 16, 0x8005), 16);
}

/** Guesses each sample from those before it, in the way that leaves the least to tell. */
function predict(values: Int32Array): { order: number; rest: Int32Array } {
  let rest = values;
  let best = { order: 0, rest, sum: Number.POSITIVE_INFINITY };
  for (let order = 0; order <= Math.min(4, values.length - 1); order++) {
    if (order) {
      const before: Int32Array = rest;
      rest = before.map((value, i) => (i < order ? value : value - before[i - 1]));
    }
    let sum = 0;
    for (let i = 4; i < rest.length; i++) sum += Math.abs(rest[i]);
    if (sum < best.sum) best = { order, rest, sum };
  }
  return best;
}

/** What the guesses were wrong by: small numbers take few bits. Each part of the block has its own width. */
function writeRest(bits: Bits, rest: Int32Array, order: number, parts: number): void {
  bits.write(0, 2);
  bits.write(parts, 4);
  const size = rest.length >> parts;
  for (let part = 0; part < 1 << parts; part++) {
    const end = (part + 1) * size;
    const from = part ? part * size : order;
    let sum = 0;
    for (let i = from; i < end; i++) sum += Math.abs(rest[i]);
    const mean = sum / Math.max(end - from, 1);
    const width = Math.min(14, Math.max(0, Math.round(Math.log2(mean * 1.4 + 0.01))));
    bits.write(width, 4);
    for (let i = from; i < end; i++) {
      const value = rest[i] >= 0 ? 2 * rest[i] : -2 * rest[i] - 1;
      bits.zeros(value >> width);
      bits.write(value & (2 ** width - 1), width);
    }
  }
}
