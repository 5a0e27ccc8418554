import type { PointData } from 'pixi.js';

/** Shows an object of the gallery. */
export interface ObjectShow {
  place(x: number, y: number): void;
  /** The object has left play. */
  clear(): void;
}

/** What flies or rides through the gallery. Speeds are in pixels a second, times in milliseconds. */
export class ShootingObject<Show extends ObjectShow = ObjectShow> {
  static readonly TYPE_AWARD = 0;
  static readonly TYPE_BULLET = 1;
  /** Where bullets are in play; the gallery keeps the lower edge. */
  static readonly ACTIVE_LEFT = 0;
  static readonly ACTIVE_RIGHT = 720;
  static readonly ACTIVE_TOP = 0;
  static ACTIVE_BOTTOM = 1280;
  /** The last number that was given. */
  private static ID_NUM = 0;

  /** A new one each time that the object is used: answers may come after that. */
  oid = 0;
  x = 0;
  y = 0;
  speed = 0;
  isCanCollide = false;
  isShown = false;
  /** The circle that touches others, around a point beside the position. */
  protected radius = 0;
  protected offsetX = 0;
  protected offsetY = 0;
  private directionX = 0;
  private directionY = 0;

  constructor(
    readonly type: number,
    protected readonly show: Show,
  ) {}

  initData(direction: PointData, speed: number, x: number, y: number): void {
    this.oid = ++ShootingObject.ID_NUM;
    this.directionX = direction.x;
    this.directionY = direction.y;
    this.speed = speed;
    this.isCanCollide = true;
    this.isShown = true;
    this.moveTo(x, y);
  }

  update(_dt: number): void {}

  updatePosition(dt: number): void {
    const way = (this.speed * dt) / 1000;
    if (way !== 0) this.moveTo(this.x + this.directionX * way, this.y + this.directionY * way);
  }

  checkInView(): boolean {
    const { ACTIVE_LEFT, ACTIVE_RIGHT, ACTIVE_TOP, ACTIVE_BOTTOM } = ShootingObject;
    const { x, y } = this;
    return x >= ACTIVE_LEFT && x <= ACTIVE_RIGHT && y >= ACTIVE_TOP && y <= ACTIVE_BOTTOM;
  }

  checkCollide(other: ShootingObject): boolean {
    if (other.type === this.type || !this.isCanCollide || !other.isCanCollide) return false;
    const x = this.x + this.offsetX - other.x - other.offsetX;
    const y = this.y + this.offsetY - other.y - other.offsetY;
    const reach = this.radius + other.radius;
    return x * x + y * y <= reach * reach;
  }

  clear(): void {
    this.directionX = this.directionY = this.speed = 0;
    this.isShown = false;
    this.show.clear();
  }

  private moveTo(x: number, y: number): void {
    this.x = x;
    this.y = y;
    this.show.place(x, y);
  }
}
