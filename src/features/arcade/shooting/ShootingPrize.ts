import type { Row } from '../../../templates/rows';
import { type LineNumber, lines } from './lines';
import { type ObjectShow, ShootingObject } from './ShootingObject';

export type PrizeRow = Pick<Row<'tb_game_reward'>, 'id' | 'reward_goods'>;

export interface PrizeShow extends ObjectShow {
  init(gameType: number, line: LineNumber, row: PrizeRow): void;
  /** Swings on the rope, is shaken, or lets the item fall. */
  play(state: number, isFrozen: boolean): void;
  freeze(isFrozen: boolean): void;
}

/** An item that rides along a rope. */
export class ShootingPrize extends ShootingObject<PrizeShow> {
  static readonly STATE_IDLE = 0;
  static readonly STATE_HIT = 1;
  static readonly STATE_GET = 2;

  /** 0 once it has left play. */
  line: LineNumber | 0 = 0;
  config: PrizeRow | undefined;
  /** The server has not told yet what a touch has brought. */
  isWaitResult = false;
  private isFrozen = false;
  protected override radius = 60;
  protected override offsetX = 60;
  protected override offsetY = 100;

  constructor(override readonly show: PrizeShow) {
    super(ShootingObject.TYPE_AWARD, show);
  }

  get configID(): number {
    return this.config?.id ?? 0;
  }

  initItem(gameType: number, line: LineNumber, row: PrizeRow): void {
    const { start, direction, speed } = lines[line];
    this.line = line;
    this.config = row;
    this.isWaitResult = false;
    this.isFrozen = false;
    this.show.init(gameType, line, row);
    this.initData(direction, speed, start.x, start.y);
    this.setState(ShootingPrize.STATE_IDLE);
  }

  override update(dt: number): void {
    if (this.line) this.updatePosition(dt);
  }

  setState(state: number): void {
    this.show.play(state, this.isFrozen);
  }

  /** A touch that has won nothing. */
  hit(): void {
    this.setState(ShootingPrize.STATE_HIT);
  }

  /** The item is won; the empty hook rides on. */
  hitFall(): void {
    this.isCanCollide = false;
    this.setState(ShootingPrize.STATE_GET);
  }

  freeze(): void {
    this.isFrozen = true;
    this.speed = 0;
    this.show.freeze(true);
  }

  unfreeze(): void {
    if (!this.line) return;
    this.isFrozen = false;
    this.speed = lines[this.line].speed;
    this.show.freeze(false);
  }

  override checkInView(): boolean {
    if (!this.line) return false;
    const { start, end } = lines[this.line];
    return this.x >= Math.min(start.x, end.x) && this.x <= Math.max(start.x, end.x);
  }

  override clear(): void {
    this.line = 0;
    this.isWaitResult = false;
    super.clear();
  }
}
