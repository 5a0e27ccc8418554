/** A point of the map. The operations change the point itself and return it. */
export class MapPoint {
  private static readonly along = new MapPoint();
  private static readonly offset = new MapPoint();

  constructor(
    public x = 0,
    public y = 0,
  ) {}

  add({ x, y }: MapPoint): this {
    this.x += x;
    this.y += y;
    return this;
  }

  sub({ x, y }: MapPoint): this {
    this.x -= x;
    this.y -= y;
    return this;
  }

  multiply(factor: number): this {
    this.x *= factor;
    this.y *= factor;
    return this;
  }

  dotProduct({ x, y }: MapPoint): number {
    return this.x * x + this.y * y;
  }

  length(): number {
    return Math.hypot(this.x, this.y);
  }

  moveTo({ x, y }: MapPoint): this {
    this.x = x;
    this.y = y;
    return this;
  }

  /** The foot of the perpendicular from here to the segment a–b, or none if it lies outside of that. */
  projectionPoint(a: MapPoint, b: MapPoint, out = new MapPoint()): MapPoint | undefined {
    const along = MapPoint.along.moveTo(b).sub(a);
    const part = MapPoint.offset.moveTo(this).sub(a).dotProduct(along) / along.dotProduct(along);
    return part >= 0 && part <= 1 ? out.moveTo(along).multiply(part).add(a) : undefined;
  }
}

/** A crossing or bend of the roads. */
export class TrunkPoint extends MapPoint {
  constructor(
    readonly id: number,
    x: number,
    y: number,
    /** Where its neighbours lie. */
    readonly nextPoints: readonly MapPoint[] = [],
  ) {
    super(x, y);
  }
}

export interface TrunkLine {
  readonly a: TrunkPoint;
  readonly b: TrunkPoint;
}
