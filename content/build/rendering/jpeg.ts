import { Bits } from '../Bits';
import type { Pixels } from './pictures';

/** Side of the squares that a picture is cut into, and the numbers of one. */
const SIDE = 8;
const AREA = SIDE * SIDE;
const LONGEST_CODE = 16;
/** No number is written with this one: the format forbids its code. */
const NOBODY = 256;
const FIRST = 256;
const END_OF_BLOCK = 0;
const SIXTEEN_ZEROS = 0xf0;

/** From coarse to fine: the order in which the numbers of a square are written. */
const order = Array.from({ length: AREA }, (_, i) => i).sort((a, b) => {
  const [line, other] = [diagonalOf(a), diagonalOf(b)];
  return line - other || (line % 2 ? a - b : b - a);
});
function diagonalOf(index: number): number {
  return (index % SIDE) + Math.floor(index / SIDE);
}

/** The waves that a row of eight is made of. */
const waves = Float32Array.from({ length: AREA }, (_, i) => {
  const [wave, x] = [Math.floor(i / SIDE), i % SIDE];
  return (wave ? 0.5 : Math.SQRT1_2 / 2) * Math.cos(((2 * x + 1) * wave * Math.PI) / 16);
});

/** How coarsely brightness and colour are kept: fine detail more coarsely, as eyes do. */
const steps = [(line: number) => 4 + 3 * line, (line: number) => 6 + 8 * line].map((step) =>
  Uint8Array.from({ length: AREA }, (_, i) => Math.round(step(diagonalOf(i)))),
);

/**
 * What is written of the squares: the name of every number and its bits. Names from 256 on are those of a square's first
 * number, which have codes of their own.
 */
interface Written {
  names: number[];
  values: number[];
  counts: Uint32Array;
}

/** Packs a picture without holes at about a fifth of its size as PNG. */
export function encodeJpeg(pixels: Pixels): Buffer {
  const written = writeSquares(pixels);
  const codes = [FIRST, 0].map((from) => makeCodes(written.counts.subarray(from, from + FIRST)));
  const byName = [codes[1], codes[0]].flatMap((kind) =>
    Array.from({ length: FIRST }, (_, i) => kind.get(i)!),
  );
  const bits = new Bits();
  const { names, values } = written;
  for (let i = 0; i < names.length; i++) {
    const { code, length } = byName[names[i]];
    bits.write(code, length);
    const width = names[i] & 15;
    if (width) bits.write(values[i], width);
  }
  // Ones fill the last byte.
  bits.write(0x7f, 7);

  const { width, height } = pixels;
  const size = [height >> 8, height & 255, width >> 8, width & 255];
  return Buffer.concat([
    Buffer.from([0xff, 0xd8]),
    part(0xe0, [...Buffer.from('JFIF\0'), 1, 1, 0, 0, 1, 0, 1, 0, 0]),
    ...steps.map((step, i) => part(0xdb, [i, ...order.map((at) => step[at])])),
    part(0xc0, [8, ...size, 3, ...[1, 0x11, 0], ...[2, 0x11, 1], ...[3, 0x11, 1]]),
    ...codes.map((code, i) => part(0xc4, [i << 4, ...describe(code)])),
    part(0xda, [3, 1, 0, 2, 0, 3, 0, 0, 63, 0]),
    marked(bits.from(0)),
    Buffer.from([0xff, 0xd9]),
  ]);
}

function part(type: number, body: readonly number[]): Buffer {
  const length = body.length + 2;
  return Buffer.from([0xff, type, length >> 8, length & 255, ...body]);
}

/** A byte of ones would begin a new part, if no zero followed. */
function marked(bytes: Uint8Array): Buffer {
  const found = bytes.reduce((count, byte) => count + Number(byte === 255), 0);
  const result = Buffer.alloc(bytes.length + found);
  let at = 0;
  for (const byte of bytes) {
    result[at++] = byte;
    if (byte === 255) at++;
  }
  return result;
}

function writeSquares(pixels: Pixels): Written {
  const written: Written = { names: [], values: [], counts: new Uint32Array(2 * FIRST) };
  const { names, values, counts } = written;
  const put = (kind: number, value: number) => {
    const length = 32 - Math.clz32(Math.abs(value));
    names.push(kind | length);
    values.push(value < 0 ? value + (1 << length) - 1 : value);
    counts[kind | length]++;
  };
  const before = [0, 0, 0];
  const square = new Float32Array(AREA);
  for (let y = 0; y < pixels.height; y += SIDE) {
    for (let x = 0; x < pixels.width; x += SIDE) {
      for (let channel = 0; channel < 3; channel++) {
        read(pixels, x, y, channel, square);
        transform(square);
        const step = steps[Math.min(channel, 1)];
        const first = Math.round(square[0] / step[0]);
        put(FIRST, first - before[channel]);
        before[channel] = first;
        let zeros = 0;
        for (let i = 1; i < AREA; i++) {
          const at = order[i];
          const value = Math.round(square[at] / step[at]);
          if (!value) {
            zeros++;
            continue;
          }
          for (; zeros > 15; zeros -= 16) put(SIXTEEN_ZEROS, 0);
          put(zeros << 4, value);
          zeros = 0;
        }
        if (zeros) put(END_OF_BLOCK, 0);
      }
    }
  }
  return written;
}

/** Brightness, blueness and redness of a square; the border goes on beyond the edge. */
const mixes = [
  [0.299, 0.587, 0.114, -128],
  [-0.168736, -0.331264, 0.5, 0],
  [0.5, -0.418688, -0.081312, 0],
];
function read({ width, height, data }: Pixels, left: number, top: number, channel: number, to: Float32Array) {
  const [red, green, blue, base] = mixes[channel];
  for (let i = 0; i < AREA; i++) {
    const x = Math.min(left + (i % SIDE), width - 1);
    const y = Math.min(top + (i >> 3), height - 1);
    const at = 4 * (y * width + x);
    to[i] = red * data[at] + green * data[at + 1] + blue * data[at + 2] + base;
  }
}

const half = new Float32Array(AREA);
/** Turns a square into the strengths of its waves. */
function transform(square: Float32Array): void {
  multiply(square, half);
  multiply(half, square);
}
/** Rows become waves, and columns rows. */
function multiply(from: Float32Array, to: Float32Array): void {
  for (let row = 0; row < SIDE; row++) {
    for (let wave = 0; wave < SIDE; wave++) {
      let sum = 0;
      for (let x = 0; x < SIDE; x++) sum += from[row * SIDE + x] * waves[wave * SIDE + x];
      to[wave * SIDE + row] = sum;
    }
  }
}

type Codes = Map<number, { code: number; length: number }>;

/** Gives short codes to what is frequent. */
function makeCodes(found: Uint32Array): Codes {
  const counts = new Map([[NOBODY, 0]]);
  found.forEach((count, name) => {
    if (count) counts.set(name, count);
  });
  let lengths = measure(counts);
  while (Math.max(...lengths.values()) > LONGEST_CODE) {
    for (const [name, count] of counts) if (count > 1) counts.set(name, count >> 1);
    lengths = measure(counts);
  }
  const codes: Codes = new Map();
  let [next, last] = [0, 0];
  for (const [name, length] of [...lengths].sort(([a, one], [b, other]) => one - other || a - b)) {
    next <<= length - last;
    last = length;
    codes.set(name, { code: next++, length });
  }
  codes.delete(NOBODY);
  return codes;
}

/** The two rarest groups become one, until there is a single one: with each step their codes grow. */
function measure(counts: ReadonlyMap<number, number>): Map<number, number> {
  const lengths = new Map([...counts.keys()].map((name) => [name, 0]));
  const groups = [...counts].map(([name, count]) => ({ names: [name], count }));
  while (groups.length > 1) {
    groups.sort((a, b) => b.count - a.count);
    const [one, other] = [groups.pop()!, groups.pop()!];
    const names = [...one.names, ...other.names];
    for (const name of names) lengths.set(name, lengths.get(name)! + 1);
    groups.push({ names, count: one.count + other.count });
  }
  return lengths;
}

/** How many codes there are of every length, and what they stand for. */
function describe(codes: Codes): number[] {
  const counts = Array.from({ length: LONGEST_CODE }, () => 0);
  for (const { length } of codes.values()) counts[length - 1]++;
  return [...counts, ...codes.keys()];
}
