/*
 * Checks the byte stream by the bytes it holds: writes are compared as hex text, and reads start
 * from hex. After numbers and texts come the cases about the block itself, when it is shared,
 * copied, replaced or cut to length. Refused texts, failed inflating and reads past the end are
 * also checked for what they leave behind, because content and position must stay as they were.
 */
import { describe, expect, test } from 'vitest';
import { ByteArray, Endian } from './ByteArray';

const written = (write: (bytes: ByteArray) => void): string => {
  const bytes = new ByteArray();
  write(bytes);
  return hex(bytes);
};
/**
 * `buffer` cuts off the spare room first, so the hex shows the content alone.
 */
const hex = (bytes: ByteArray) => Buffer.from(bytes.buffer).toString('hex');
const of = (text: string) => new ByteArray(new Uint8Array(Buffer.from(text.replaceAll(' ', ''), 'hex')));

describe('numbers', () => {
  // Little-endian, low bits kept: 70000 is 0x11170, of which 0x1170 stays and is stored as 70 11.
  test.each([
    ['a u16 beyond its range wraps', (b) => b.writeUint16(70000), '7011'],
    ['a negative u32 is its two’s complement', (b) => b.writeUint32(-1), 'ffffffff'],
    ['2^31 as a signed word', (b) => b.writeInt(2 ** 31), '00000080'],
    ['a fraction is cut off toward zero', (b) => b.writeInt(-1.7), 'ffffffff'],
    ['what is no finite number is 0', (b) => b.writeUint32(Number.NaN), '00000000'],
    ['a u8 beyond its range wraps', (b) => b.writeUint8(300), '2c'],
    ['a double', (b) => b.writeDouble(1.5), '000000000000f83f'],
  ] as [string, (b: ByteArray) => void, string][])('%s', (_, write, expected) => {
    expect(written(write)).toBe(expected);
  });

  test('are read signed and unsigned, in either byte order', () => {
    const bytes = of('ff ffff 00000080 000000000000f83f');
    expect([bytes.readByte(), bytes.readUnsignedShort(), bytes.readInt(), bytes.readDouble()]).toEqual([
      -1,
      0xffff,
      -(2 ** 31),
      1.5,
    ]);
    const big = of('0102');
    big.endian = Endian.BIG_ENDIAN;
    expect(big.readUint16()).toBe(0x0102);
  });
});

describe('texts', () => {
  // The count includes the closing zero, so 'A' gives 02 00, 41, 00. Half a surrogate pair becomes
  // the three bytes of U+FFFD: with 'x' and the zero that makes 5.
  test.each([
    ['', '010000'],
    ['A', '02004100'],
    ['中', '0400e4b8ad00'],
    ['\u{1f600}', '0500f09f988000'],
    ['\ud83dx', '0500efbfbd7800'],
  ])('packet form of %j', (text, expected) => {
    expect(written((b) => b.writeString(text))).toBe(expected);
  });

  // Zeros inside the count are dropped from the text but still consumed: a count of 3 over 41 00
  // 42 gives 'AB' and ends at 2 + 3 = 5, before any ff.
  test.each([
    ['010000', '', 3],
    ['0000', '', 2],
    ['0300410042', 'AB', 5],
    ['0300410042ff', 'AB', 5],
  ])('counted text %s reads as %j', (bytes, text, consumed) => {
    const stream = of(bytes);
    expect(stream.readUTF()).toBe(text);
    expect(stream.position).toBe(consumed);
  });

  // These results differ from a default `TextDecoder`, which gives one mark for each byte of
  // eda080 and drops a leading byte order mark. Putting it in place of the decoder would change
  // what is read.
  test.each([
    ['c080', '\ufffd\ufffd'],
    ['e441', '\ufffdA'],
    ['eda080', '\ufffd'],
    ['e4b8', '\ufffd'],
    ['f4908080', '\ufffd'],
    ['f0808080', '\ufffd'],
    ['efbbbf41', '\ufeffA'],
  ])('malformed bytes %s never fail', (bytes, text) => {
    expect(of(bytes).readUTFBytes(bytes.length / 2)).toBe(text);
    // Long texts take another road and must read alike.
    const long = of('41'.repeat(100) + bytes);
    expect(long.readUTFBytes(long.length)).toBe('A'.repeat(100) + text);
  });

  test('long texts go there and back', () => {
    // One round is 20 bytes, so 500 make 10000, well within a two-byte count.
    const text = '好的 company \u{1f600} '.repeat(500);
    const bytes = new ByteArray();
    bytes.writeString(text);
    bytes.writeUTF(text);
    bytes.position = 0;
    expect([bytes.readString(), bytes.readString(), bytes.bytesAvailable]).toEqual([text, text, 0]);
  });

  test('a text too long for its count is refused and changes nothing', () => {
    const bytes = of('0102');
    bytes.position = 2;
    // The closing zero counts too: 65535 + 1 is one more than the count can hold. Below, 21846
    // characters of three bytes make 65538. Both are refused before any room is reserved.
    expect(() => bytes.writeString('x'.repeat(65535))).toThrow(RangeError);
    expect(() => bytes.writeUTF('好'.repeat(21846))).toThrow(RangeError);
    expect([hex(bytes), bytes.position]).toEqual(['0102', 2]);
    bytes.writeString('x'.repeat(65534));
    expect(bytes.length).toBe(2 + 65537);
  });
});

describe('the block', () => {
  test('is exactly as long as what was written, and new after a reset', () => {
    const bytes = new ByteArray();
    for (const value of [1, 2]) {
      bytes.reset();
      bytes.writeUint16(value);
      bytes.writeUint8(value);
      bytes.writeUint32(value);
    }
    expect([bytes.length, bytes.buffer.length]).toEqual([7, 7]);
    // Taken in the second round, so it begins with 2. The reset lets go of this block, and the 9
    // lands in a new one.
    const sent = bytes.buffer;
    bytes.reset();
    bytes.writeUint16(9);
    expect(sent[0]).toBe(2);
  });

  test('grows with zeros through position and length, and shrinks', () => {
    const bytes = of('01ff');
    // Shrinking copies the one byte that stays, so the old ff can't come back when the length
    // grows again.
    bytes.length = 1;
    bytes.length = 3;
    expect(hex(bytes)).toBe('010000');
    bytes.position = 5;
    bytes.writeUint8(7);
    expect(hex(bytes)).toBe('010000000007');
  });

  test('is shared when wrapped, until it has to grow', () => {
    const block = new Uint8Array(4);
    const bytes = new ByteArray(block);
    bytes.setInt32(0, -2);
    expect([...block]).toEqual([254, 255, 255, 255]);
    bytes.position = 4;
    // The fifth byte doesn't fit the wrapped block, so the content moves to a larger one and later
    // writes no longer reach `block`.
    bytes.writeUint8(1);
    expect(block.length).toBe(4);
    expect(bytes.length).toBe(5);
  });

  test('is copied in part from and to other arrays', () => {
    const source = of('01020304');
    const target = new ByteArray();
    target.length = 3;
    source.readBytes(target, 1, 2);
    expect([hex(target), source.position, target.position]).toEqual(['000102', 2, 0]);
    target.position = 3;
    // A count of 0 takes all from the offset on, here 03 04. The last two calls, with an offset
    // past the end or below zero, write nothing and don't throw.
    target.writeBytes(source, 2);
    target.writeBytes(source, 0, 1);
    target.writeBytes(source, 9);
    target.writeBytes(source, -1);
    expect(hex(target)).toBe('000102030401');
  });

  test('is never shared with a part that was copied, also when it is a Node buffer', () => {
    const bytes = new ByteArray(Buffer.from([1, 2, 3]));
    const part = bytes.slice(1, 3);
    bytes.setByte(1, 9);
    expect([...part]).toEqual([2, 3]);
    expect(() => bytes.slice(1, 4)).toThrow(RangeError);
  });

  test('copies itself onto its end', () => {
    const bytes = of('0102');
    bytes.position = 2;
    // The number of bytes is settled before the stream grows; otherwise the source would lengthen
    // along with the target.
    bytes.writeBytes(bytes);
    expect(hex(bytes)).toBe('01020102');
  });

  test('inflates, and stays as it is when it is no zlib stream', () => {
    const bytes = new ByteArray();
    bytes.writeUTFBytes('abc');
    bytes.compress();
    bytes.uncompress();
    expect([hex(bytes), bytes.position]).toEqual(['616263', 0]);
    // 'abc' has no zlib header, so inflating throws before the content is replaced.
    expect(() => bytes.uncompress()).toThrow();
    expect(hex(bytes)).toBe('616263');
  });
});

test('a read past the end fails and moves nothing', () => {
  const bytes = of('05');
  // The reads run in turn on the same stream, so one that moved the position would show below.
  // `readBytes` fails on its empty target, before it takes the one byte there is.
  const reads = [
    () => bytes.readUint16(),
    () => bytes.readDouble(),
    () => bytes.readString(),
    () => bytes.readUTFBytes(2),
    () => bytes.readUTFBytes(-1),
    () => bytes.readBytes(new ByteArray(), 0, 1),
    () => bytes.getByte(1),
    () => bytes.getByte(-1),
    () => bytes.getInt32(0),
  ];
  for (const read of reads) expect(read).toThrow(RangeError);
  expect(bytes.position).toBe(0);
  expect(() => of('0500 41').readString()).toThrow(RangeError);
});
