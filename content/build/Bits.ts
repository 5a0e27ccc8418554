/** Writes numbers of up to 24 bits, the highest first. */
export class Bits {
  private bytes = new Uint8Array(1 << 16);
  private length = 0;
  private held = 0;
  private count = 0;

  get size(): number {
    return this.length;
  }

  /**
   * Up to 7 bits may still be held, so 24 more make 31 and fit the 32 bits of a shift. `value`
   * must be below 2 ** width, or its upper bits run into those held.
   */
  write(value: number, width: number): void {
    this.held = (this.held << width) | value;
    this.count += width;
    while (this.count >= 8) {
      this.count -= 8;
      this.push((this.held >>> this.count) & 255);
    }
    this.held &= (1 << this.count) - 1;
  }

  /** So many zeros and a one. */
  zeros(count: number): void {
    let left = count;
    for (; left > 23; left -= 23) this.write(0, 23);
    this.write(1, left + 1);
  }

  align(): void {
    if (this.count) this.write(0, 8 - this.count);
  }

  /**
   * A view of the whole bytes from `start`, not a copy; bits still held are missing until `align`
   * has run.
   */
  from(start: number): Uint8Array {
    return this.bytes.subarray(start, this.length);
  }

  private push(byte: number): void {
    if (this.length === this.bytes.length) {
      const larger = new Uint8Array(2 * this.length);
      larger.set(this.bytes);
      this.bytes = larger;
    }
    this.bytes[this.length++] = byte;
  }
}
