/** Single bits of words of 32 bits. */
// biome-ignore lint/complexity/noStaticOnlyClass: flags are read and set through these names
export class BitUtil {
  static readonly MAX_UINT_BIT = 32;
  static readonly MAX_UINT_BYTE = 4;
  static readonly MAX_UINT_UINT16 = 2;
  static readonly MAX_INDEX_BIT = 31;
  static readonly MAX_INDEX_BYTE = 3;
  static readonly MAX_INDEX_UINT16 = 1;
  static readonly MASK_BIT = 1;
  static readonly MASK_BYTE = 0xff;
  static readonly MASK_UINT16 = 0xffff;
  static readonly MASK_UINT32 = 0xffffffff;

  static GetBit(word: number, bit: number): boolean {
    return ((word >>> bit) & 1) === 1;
  }

  /** The word with the bit set or cleared, as a signed number. */
  static SetBit(word: number, bit: number, isSet: boolean): number {
    return isSet ? word | (1 << bit) : word & ~(1 << bit);
  }
}
