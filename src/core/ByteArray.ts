import { unzlibSync, zlibSync } from 'fflate';
import { decodeUtf8, encodeUtf8, maxUtf8Length, utf8Length } from './utf8';

export const Endian = { LITTLE_ENDIAN: 'littleEndian', BIG_ENDIAN: 'bigEndian' } as const;
export type Endian = (typeof Endian)[keyof typeof Endian];

const EMPTY = new Uint8Array(0);
/** Blocks up to this size are far cheaper to make than larger ones. */
const SMALLEST_BLOCK = 64;

/** A copy also of Node's buffers, whose own `slice` shares the block. */
const copyOf = (bytes: Uint8Array, start: number, end: number): Uint8Array =>
  Uint8Array.prototype.slice.call(bytes, start, end);

const double = new Float64Array(1);
const doubleBytes = new Uint8Array(double.buffer);

/**
 * The one byte stream of the game: packets, object updates and data files. Reads and writes happen at
 * `position`, little-endian unless told otherwise. A read past the end throws a RangeError and moves nothing.
 */
export class ByteArray {
  static readonly SIZE_OF_BOOLEAN = 1;
  static readonly SIZE_OF_INT8 = 1;
  static readonly SIZE_OF_UINT8 = 1;
  static readonly SIZE_OF_INT16 = 2;
  static readonly SIZE_OF_UINT16 = 2;
  static readonly SIZE_OF_INT32 = 4;
  static readonly SIZE_OF_UINT32 = 4;
  static readonly SIZE_OF_FLOAT32 = 4;
  static readonly SIZE_OF_FLOAT64 = 8;

  private little = true;
  /** The content, then spare room, which is always zero. */
  private bytes: Uint8Array = EMPTY;
  private size = 0;
  private at = 0;

  /** Wraps a block without copying it. */
  constructor(block?: Uint8Array | ArrayBuffer) {
    if (block) this.setdata(block);
  }

  setdata(block: Uint8Array | ArrayBuffer | ByteArray): void {
    if (block instanceof ByteArray) this.bytes = block.buffer;
    else this.bytes = block instanceof Uint8Array ? block : new Uint8Array(block);
    this.size = this.bytes.length;
    this.at = 0;
  }

  /** Forgets the content. Its block is not used again, so whoever got `buffer` keeps what he has. */
  clear(): void {
    this.bytes = EMPTY;
    this.size = 0;
    this.at = 0;
  }

  reset(): void {
    this.clear();
  }

  get endian(): Endian {
    return this.little ? Endian.LITTLE_ENDIAN : Endian.BIG_ENDIAN;
  }

  set endian(order: Endian) {
    this.little = order !== Endian.BIG_ENDIAN;
  }

  get position(): number {
    return this.at;
  }

  /** A position past the end lengthens the content with zeros. */
  set position(position: number) {
    if (position > this.size) this.length = position;
    this.at = position;
  }

  get length(): number {
    return this.size;
  }

  set length(length: number) {
    if (length < this.size) this.bytes = copyOf(this.bytes, 0, length);
    else this.reserve(length);
    this.size = length;
    this.at = Math.min(this.at, length);
  }

  get bytesAvailable(): number {
    return this.size - this.at;
  }

  /** The block of the content, exactly as long as that. */
  get buffer(): Uint8Array {
    if (this.bytes.length !== this.size) this.bytes = copyOf(this.bytes, 0, this.size);
    return this.bytes;
  }

  /** A copy of the bytes from `start` up to `end`. */
  slice(start: number, end: number): Uint8Array {
    this.inside(start, end - start);
    return copyOf(this.bytes, start, end);
  }

  getByte(index: number): number {
    return this.bytes[this.inside(index, 1)];
  }

  setByte(index: number, value: number): void {
    this.bytes[this.inside(index, 1)] = value;
  }

  /** The signed word number `index`, counted in words of four bytes. */
  getInt32(index: number): number {
    return this.word(this.inside(index * 4, 4));
  }

  setInt32(index: number, value: number): void {
    this.setWord(this.inside(index * 4, 4), value);
  }

  toString(): string {
    return `[ByteArray] length:${this.length}, bytesAvailable:${this.bytesAvailable}`;
  }

  readUint8(): number {
    return this.bytes[this.take(1)];
  }

  readInt8(): number {
    return (this.bytes[this.take(1)] << 24) >> 24;
  }

  readUint16(): number {
    return this.half(this.take(2));
  }

  readInt16(): number {
    if (this.at >= this.size) console.log('readShort');
    return (this.half(this.take(2)) << 16) >> 16;
  }

  readUint32(): number {
    return this.word(this.take(4)) >>> 0;
  }

  readInt32(): number {
    return this.word(this.take(4));
  }

  readDouble(): number {
    const at = this.take(8);
    for (let i = 0; i < 8; i++) doubleBytes[this.little ? i : 7 - i] = this.bytes[at + i];
    return double[0];
  }

  writeUint8(value: number): void {
    const at = this.room(1);
    this.bytes[at] = value;
  }

  writeUint16(value: number): void {
    this.setHalf(this.room(2), value);
  }

  writeUint32(value: number): void {
    this.setWord(this.room(4), value);
  }

  writeDouble(value: number): void {
    const at = this.room(8);
    double[0] = value;
    for (let i = 0; i < 8; i++) this.bytes[at + i] = doubleBytes[this.little ? i : 7 - i];
  }

  /** Copies the next `count` bytes into another array, which is long enough and keeps its position. */
  readBytes(target: ByteArray, offset = 0, count = 0): void {
    target.inside(offset, count);
    const from = this.take(count);
    target.bytes.set(this.bytes.subarray(from, from + count), offset);
  }

  /** Writes `count` bytes of another array's content from `offset` on; 0 means all that follow. */
  writeBytes(source: ByteArray, offset = 0, count = 0): void {
    if (offset < 0 || count < 0) return;
    const rest = source.size - offset;
    const length = count === 0 ? rest : Math.min(count, rest);
    if (length <= 0) return;
    const block = source.bytes;
    const at = this.room(length);
    this.bytes.set(block.subarray(offset, offset + length), at);
  }

  writeUTFBytes(text: string): void {
    this.writeText(text, 0, 0, Number.POSITIVE_INFINITY);
  }

  readUTFBytes(count: number): string {
    const from = this.take(count);
    return decodeUtf8(this.bytes, from, from + count);
  }

  /** A counted text as object updates hold it. */
  writeUTF(text: string): void {
    this.writeText(text, 2, 0, 0xffff);
  }

  /** A counted text with a zero behind it, which the count includes: the texts of packets. */
  writeString(text: string): void {
    this.writeText(text, 2, 1, 0xffff);
  }

  /** Reads both forms of counted texts, since the decoder drops zeros. */
  readString(): string {
    const start = this.at;
    const count = this.readUint16();
    if (count > this.size - this.at) {
      this.at = start;
      throw outside(start, 2 + count, this.size);
    }
    const from = this.take(count);
    return decodeUtf8(this.bytes, from, from + count);
  }

  /** Inflates the whole content, a zlib stream. */
  uncompress(): void {
    this.setdata(unzlibSync(this.buffer));
  }

  compress(): void {
    this.setdata(zlibSync(this.buffer));
  }

  // The same reads and writes under the names that other callers use.

  readUnsignedByte(): number {
    return this.readUint8();
  }

  readByte(): number {
    return this.readInt8();
  }

  readUnsignedShort(): number {
    return this.readUint16();
  }

  readShort(): number {
    return this.readInt16();
  }

  readUnsignedInt(): number {
    return this.readUint32();
  }

  readInt(): number {
    return this.readInt32();
  }

  writeByte(value: number): void {
    this.writeUint8(value);
  }

  writeInt8(value: number): void {
    this.writeUint8(value);
  }

  writeUnsignedShort(value: number): void {
    this.writeUint16(value);
  }

  writeShort(value: number): void {
    this.writeUint16(value);
  }

  writeInt16(value: number): void {
    this.writeUint16(value);
  }

  writeUnsignedInt(value: number): void {
    this.writeUint32(value);
  }

  writeInt(value: number): void {
    this.writeUint32(value);
  }

  writeInt32(value: number): void {
    this.writeUint32(value);
  }

  readUTF(): string {
    return this.readString();
  }

  private writeText(text: string, prefix: 0 | 2, suffix: 0 | 1, longest: number): void {
    const start = this.at;
    const most = maxUtf8Length(text) + suffix;
    if (most > longest && utf8Length(text) + suffix > longest) {
      throw new RangeError(`a text of ${utf8Length(text)} bytes does not fit its count`);
    }
    this.reserve(start + prefix + most);
    const end = encodeUtf8(text, this.bytes, start + prefix) + suffix;
    const count = end - start - prefix;
    if (prefix) this.setHalf(start, count);
    if (suffix) this.bytes[end - 1] = 0;
    this.at = end;
    if (end > this.size) this.size = end;
  }

  private half(at: number): number {
    const bytes = this.bytes;
    return this.little ? bytes[at] | (bytes[at + 1] << 8) : (bytes[at] << 8) | bytes[at + 1];
  }

  private setHalf(at: number, value: number): void {
    this.bytes[this.little ? at : at + 1] = value;
    this.bytes[this.little ? at + 1 : at] = value >> 8;
  }

  private word(at: number): number {
    const first = this.half(at);
    const second = this.half(at + 2);
    return this.little ? first | (second << 16) : (first << 16) | second;
  }

  private setWord(at: number, value: number): void {
    this.setHalf(this.little ? at : at + 2, value);
    this.setHalf(this.little ? at + 2 : at, value >> 16);
  }

  private inside(index: number, width: number): number {
    if (index < 0 || index + width > this.size) throw outside(index, width, this.size);
    return index;
  }

  /** Moves on over `width` bytes to read and returns where they begin. */
  private take(width: number): number {
    const at = this.at;
    if (at + width > this.size || width < 0) throw outside(at, width, this.size);
    this.at = at + width;
    return at;
  }

  /** Moves on over `width` bytes to write and returns where they begin. */
  private room(width: number): number {
    const at = this.at;
    const end = at + width;
    if (end > this.size) {
      this.reserve(end);
      this.size = end;
    }
    this.at = end;
    return at;
  }

  private reserve(capacity: number): void {
    if (capacity <= this.bytes.length) return;
    const block = new Uint8Array(Math.max(capacity, this.size * 2, SMALLEST_BLOCK));
    block.set(this.bytes);
    this.bytes = block;
  }
}

function outside(at: number, width: number, size: number): RangeError {
  return new RangeError(`bytes ${at} to ${at + width} of ${size}`);
}
