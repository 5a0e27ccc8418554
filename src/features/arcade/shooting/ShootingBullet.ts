import type { PointData } from 'pixi.js';
import { type ObjectShow, ShootingObject } from './ShootingObject';

/** One bullet at a time, or three that spread. */
export const FIRE_TYPE_NORMAL = 1;
export const FIRE_TYPE_SUPER = 2;

const MOVE_SPEED = 1000;
/** The glow around a bullet touches nothing. */
const GLOW = 10;

export interface BulletShow extends ObjectShow {
  /** Its smaller side. */
  readonly size: number;
  init(fireType: number, angle: number): void;
  boom(): void;
}

export class ShootingBullet extends ShootingObject<BulletShow> {
  /** What the shot has cost, whatever the cannon is set to by now. */
  rate = 0;

  constructor(show: BulletShow) {
    super(ShootingObject.TYPE_BULLET, show);
  }

  initItem(fireType: number, direction: PointData, x: number, y: number, rate: number): void {
    this.rate = rate;
    this.show.init(fireType, Math.round((Math.atan2(direction.y, direction.x) * 180) / Math.PI) + 90);
    this.radius = this.show.size / 2 - GLOW;
    this.initData(direction, MOVE_SPEED, x, y);
  }

  override update(dt: number): void {
    this.updatePosition(dt);
  }

  boom(done: () => void): void {
    this.speed = 0;
    this.isCanCollide = false;
    this.show.boom();
    done();
  }
}
