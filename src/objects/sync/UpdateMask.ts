import type { ByteArray } from '../../core/ByteArray';

const EMPTY = new Uint8Array(0);

/** A set of slot numbers: which slots an update carries or changed, or which ones a listener watches. */
export class UpdateMask {
  /** Bit i lies in byte i >> 3. Behind `length` all is zero. */
  private bytes = EMPTY;
  private length = 0;
  /** No byte before this one has a bit: a mask costs what it flags, however high the slots are. */
  private start = 0;

  Clear(): void {
    this.bytes.fill(0, this.start, this.length);
    this.length = 0;
    this.start = 0;
  }

  SetBit(index: number): void {
    const byte = index >> 3;
    this.start = this.length === 0 ? byte : Math.min(this.start, byte);
    this.reserve(byte + 1);
    this.bytes[byte] |= 1 << (index & 7);
  }

  GetBit(index: number): boolean {
    return (this.bytes[index >> 3] & (1 << (index & 7))) !== 0;
  }

  /** Whether any of `count` bits from `index` on is set. */
  GetBits(index: number, count = 1): boolean {
    return this.next(index, index + count) >= 0;
  }

  /** How many slots the mask covers, not how many it flags. */
  GetCount(): number {
    return this.length * 8;
  }

  get empty(): boolean {
    return this.next(0) < 0;
  }

  /** The first set bit from `from` on and before `end`, or -1. */
  next(from: number, end = Number.POSITIVE_INFINITY): number {
    const first = Math.max(from >> 3, this.start);
    const stop = Math.min(this.length, Math.ceil(end / 8));
    for (let byte = first; byte < stop; byte++) {
      const bits = byte === from >> 3 ? this.bytes[byte] & (0xff << (from & 7)) : this.bytes[byte];
      if (bits === 0) continue;
      const index = byte * 8 + 31 - Math.clz32(bits & -bits);
      return index < end ? index : -1;
    }
    return -1;
  }

  /** Whether both masks flag a slot in common. */
  test(other: UpdateMask): boolean {
    const end = Math.min(this.length, other.length);
    for (let i = Math.max(this.start, other.start); i < end; i++) {
      if (this.bytes[i] & other.bytes[i]) return true;
    }
    return false;
  }

  /** Whether both masks flag the same slots, whatever their lengths. */
  equals(other: UpdateMask): boolean {
    const end = Math.max(this.length, other.length);
    for (let i = Math.min(this.start, other.start); i < end; i++) {
      if ((this.bytes[i] ?? 0) !== (other.bytes[i] ?? 0)) return false;
    }
    return true;
  }

  clone(): UpdateMask {
    const copy = new UpdateMask();
    copy.bytes = this.bytes.slice(0, this.length);
    copy.length = this.length;
    copy.start = this.start;
    return copy;
  }

  ReadFrom(stream: ByteArray): true {
    this.Clear();
    const length = stream.readUint16();
    this.reserve(length);
    this.start = length;
    for (let i = 0; i < length; i++) {
      const bits = stream.readUint8();
      this.bytes[i] = bits;
      if (bits !== 0 && i < this.start) this.start = i;
    }
    return true;
  }

  WriteTo(stream: ByteArray): true {
    stream.writeUint16(this.length);
    for (let i = 0; i < this.length; i++) stream.writeUint8(this.bytes[i]);
    return true;
  }

  private reserve(length: number): void {
    if (length > this.bytes.length) {
      const bytes = new Uint8Array(Math.max(length, this.bytes.length * 2));
      bytes.set(this.bytes);
      this.bytes = bytes;
    }
    if (length > this.length) this.length = length;
  }
}
