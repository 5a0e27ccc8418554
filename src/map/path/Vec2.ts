const NEARLY = 1e-6;

/** A point or direction. The operations change the vector itself and return it. */
export class Vec2 {
  static readonly TowardCount = 8;
  static readonly zero: Readonly<Vec2> = new Vec2();
  /** For values that are used up at once. */
  static readonly temp = new Vec2();
  static readonly vec2 = new Vec2();

  constructor(
    public x = 0,
    public y = 0,
  ) {}

  static sub(out: Vec2 | null | undefined, a: Readonly<Vec2>, b: Readonly<Vec2>): Vec2 {
    const result = out ?? Vec2.vec2;
    result.x = a.x - b.x;
    result.y = a.y - b.y;
    return result;
  }

  get len(): number {
    return Math.hypot(this.x, this.y);
  }
  set len(length: number) {
    this.normalize().mul(length);
  }

  normalize(): this {
    const { len } = this;
    if (len > 0) {
      this.x /= len;
      this.y /= len;
    }
    return this;
  }

  equal({ x, y }: Readonly<Vec2>): boolean {
    return Math.abs(this.x - x) < NEARLY && Math.abs(this.y - y) < NEARLY;
  }

  dist({ x, y }: Readonly<Vec2>): number {
    return Math.hypot(this.x - x, this.y - y);
  }

  add({ x, y }: Readonly<Vec2>): this {
    this.x += x;
    this.y += y;
    return this;
  }

  sub({ x, y }: Readonly<Vec2>): this {
    this.x -= x;
    this.y -= y;
    return this;
  }

  mul(factor: number): this {
    this.x *= factor;
    this.y *= factor;
    return this;
  }

  set({ x, y }: Readonly<Vec2>): this {
    this.x = x;
    this.y = y;
    return this;
  }

  clone(): Vec2 {
    return new Vec2(this.x, this.y);
  }

  lerp({ x, y }: Readonly<Vec2>, part: number): this {
    this.x += (x - this.x) * part;
    this.y += (y - this.y) * part;
    return this;
  }

  /** Points in direction `toward` of `count`, counted from the right by way of down. */
  fromToward(toward: number, count = Vec2.TowardCount): this {
    const angle = (2 * Math.PI * toward) / count;
    this.x = Math.cos(angle);
    this.y = Math.sin(angle);
    return this;
  }

  /** The nearest of `count` directions. */
  getToward(count = Vec2.TowardCount): number {
    const turn = Math.atan2(this.y, this.x) / (2 * Math.PI);
    return Math.floor((turn < 0 ? turn + 1 : turn) * count + 0.5) % count;
  }
}
