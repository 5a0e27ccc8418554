import type { PointData } from 'pixi.js';
import { pairsOf } from '../../../core/pairs';
import { type LineNumber, lines } from './lines';
import { type BulletShow, FIRE_TYPE_NORMAL, FIRE_TYPE_SUPER, ShootingBullet } from './ShootingBullet';
import { ShootingObject } from './ShootingObject';
import { type PrizeRow, type PrizeShow, ShootingPrize } from './ShootingPrize';

/** Objects that touch each other are looked for this often. */
const CHECK_COLLIDE_TIME = 100;
/** The shots of a shotgun are this far apart. */
const SPECIAL_FIRE_ANGLE = Math.PI / 6;
const CHANCES = 10_000;
const STOPPED = -1;
const lineNumbers: readonly LineNumber[] = [1, 2];

/** What rides on a rope: [quality, chance, quality, chance …], and the rows of each quality. */
export interface Stock {
  readonly chances: readonly number[];
  readonly rows: ReadonlyMap<number, readonly PrizeRow[]>;
}

export interface GalleryEvents {
  showPrize(): PrizeShow;
  showBullet(): BulletShow;
  /** A bullet has left the scene. */
  missed(): void;
  touched(prize: ShootingPrize, rate: number): void;
}

/** The prizes on the ropes and the bullets between them. A frame of it allocates nothing. */
export class Gallery {
  /** What is in play, in the order in which it came. */
  readonly list: ShootingObject[] = [];
  private readonly spare: ShootingObject[] = [];
  private readonly timers: Record<LineNumber, number> = { 1: STOPPED, 2: STOPPED };
  private readonly exploding: ShootingBullet[] = [];
  private readonly touched: ShootingPrize[] = [];
  private readonly rates: number[] = [];
  private sinceCheck = 0;
  private gameType = 1;
  private stock: Partial<Record<LineNumber, Stock>> = {};

  constructor(
    private readonly events: GalleryEvents,
    private readonly random: () => number = Math.random,
  ) {}

  setStock(gameType: number, stock: Record<LineNumber, Stock>): void {
    this.gameType = gameType;
    this.stock = stock;
  }

  /** The first prize of each rope comes with the next frame. */
  startLines(): void {
    for (const line of lineNumbers) this.timers[line] = lines[line].interval;
  }
  stopLines(): void {
    for (const line of lineNumbers) this.timers[line] = STOPPED;
  }

  /** Whether something can still change how the game stands. */
  get isBusy(): boolean {
    for (const object of this.list)
      if (object instanceof ShootingBullet || (object as ShootingPrize).isWaitResult) return true;
    return false;
  }

  find(oid: number): ShootingPrize | undefined {
    const found = this.list.find((object) => object.oid === oid);
    return found instanceof ShootingPrize ? found : undefined;
  }

  move(dt: number): void {
    const { list } = this;
    for (let i = 0; i < list.length; i++) {
      const object = list[i];
      if (object.checkInView()) object.update(dt);
      else {
        if (object.type === ShootingObject.TYPE_BULLET) this.events.missed();
        this.free(object);
        i--;
      }
    }
  }

  spawn(dt: number): void {
    for (let i = 0; i < lineNumbers.length; i++) {
      const line = lineNumbers[i];
      if (this.timers[line] === STOPPED) continue;
      this.timers[line] += dt;
      if (this.timers[line] < lines[line].interval) continue;
      this.timers[line] = 0;
      this.createAwardItem(line);
    }
  }

  /** Every bullet explodes once, and asks for each prize that it touches. */
  checkCollide(dt: number): void {
    this.sinceCheck += dt;
    if (this.sinceCheck < CHECK_COLLIDE_TIME) return;
    this.sinceCheck = 0;
    const { list, exploding, touched, rates } = this;
    exploding.length = touched.length = rates.length = 0;
    for (let i = 0; i < list.length; i++) {
      const bullet = list[i];
      if (bullet.type !== ShootingObject.TYPE_BULLET) continue;
      for (let k = 0; k < list.length; k++) {
        if (!bullet.checkCollide(list[k])) continue;
        if (exploding.at(-1) !== bullet) exploding.push(bullet as ShootingBullet);
        touched.push(list[k] as ShootingPrize);
        rates.push((bullet as ShootingBullet).rate);
      }
    }
    for (const bullet of exploding) bullet.boom(() => this.free(bullet));
    for (let i = 0; i < touched.length; i++) {
      touched[i].isWaitResult = true;
      this.events.touched(touched[i], rates[i]);
    }
  }

  /** Fires from a point along a direction, which is one pixel long; `reach` is the length of the barrel. */
  fire(from: PointData, aim: PointData, reach: number, isSuper: boolean, rate: number): void {
    const x = from.x + aim.x * reach;
    const y = from.y + aim.y * reach;
    if (!isSuper) {
      this.shoot(FIRE_TYPE_NORMAL, aim, x, y, rate);
      return;
    }
    for (const turn of [-SPECIAL_FIRE_ANGLE, 0, SPECIAL_FIRE_ANGLE])
      this.shoot(FIRE_TYPE_SUPER, turned(aim, turn), x, y, rate);
  }

  setFreeze(isFrozen: boolean): void {
    for (const object of this.list)
      if (object instanceof ShootingPrize) isFrozen ? object.freeze() : object.unfreeze();
  }

  clear(): void {
    while (this.list.length) this.free(this.list[0]);
    this.stopLines();
    this.sinceCheck = 0;
  }

  private shoot(fireType: number, aim: PointData, x: number, y: number, rate: number): void {
    const bullet = this.take(ShootingObject.TYPE_BULLET) ?? new ShootingBullet(this.events.showBullet());
    (bullet as ShootingBullet).initItem(fireType, aim, x, y, rate);
    this.list.push(bullet);
  }

  private createAwardItem(line: LineNumber): void {
    const row = this.draw(this.stock[line]);
    if (!row) return;
    const prize = this.take(ShootingObject.TYPE_AWARD) ?? new ShootingPrize(this.events.showPrize());
    (prize as ShootingPrize).initItem(this.gameType, line, row);
    this.list.push(prize);
  }

  /** Nothing, where the chances leave a gap or a quality has no rows. */
  private draw(stock: Stock | undefined): PrizeRow | undefined {
    if (!stock) return undefined;
    let drawn = 1 + Math.floor(this.random() * CHANCES);
    for (const [quality, chance] of pairsOf(stock.chances)) {
      if (drawn <= chance) {
        const rows = stock.rows.get(quality) ?? [];
        return rows[Math.floor(this.random() * rows.length)];
      }
      drawn -= chance;
    }
    return undefined;
  }

  private take(type: number): ShootingObject | undefined {
    const place = this.spare.findIndex((object) => object.type === type);
    return place < 0 ? undefined : this.spare.splice(place, 1)[0];
  }

  private free(object: ShootingObject): void {
    const place = this.list.indexOf(object);
    if (place < 0) return;
    this.list.splice(place, 1);
    object.clear();
    this.spare.push(object);
  }
}

const turned = ({ x, y }: PointData, angle: number): PointData => {
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  return { x: x * cos - y * sin, y: x * sin + y * cos };
};
