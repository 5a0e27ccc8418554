interface Point {
  x: number;
  y: number;
}

/** The grid of slanted blocks that gives the order of depth. Conversions change the given point and return it. */
export class TiledGrid {
  static readonly ANGLE = -45;
  static readonly BLOCK_WIDTH = 32;
  static readonly BLOCK_HEIGHT = 16;

  constructor(
    /** Where block (0, 0) lies. */
    readonly x: number,
    readonly y: number,
  ) {}

  static blockToPx<T extends Point>(point: T): T {
    const { x, y } = point;
    point.x = ((x + y) * TiledGrid.BLOCK_WIDTH) / 2;
    point.y = ((y - x) * TiledGrid.BLOCK_HEIGHT) / 2;
    return point;
  }

  static pxToBlock<T extends Point>(point: T): T {
    const right = point.x / TiledGrid.BLOCK_WIDTH;
    const down = point.y / TiledGrid.BLOCK_HEIGHT;
    point.x = right - down;
    point.y = right + down;
    return point;
  }

  blockToPx<T extends Point>(point: T): T {
    TiledGrid.blockToPx(point);
    point.x += this.x;
    point.y += this.y;
    return point;
  }

  pxToBlock<T extends Point>(point: T): T {
    point.x -= this.x;
    point.y -= this.y;
    return TiledGrid.pxToBlock(point);
  }
}
