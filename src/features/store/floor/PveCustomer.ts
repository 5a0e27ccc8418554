/*
 * Decides what a customer does from the door to the exit, while `PveCustomerAvatar` moves and
 * draws him. The dice settle at the start how many stops he makes and whether he buys. Each call
 * of `updata` then either adjusts his bubble while he walks or counts down his pause, after which
 * `nextWay` picks the next path and one stop is used up. A buyer's last stop is the till, and
 * leaving it reports the payment.
 */
import { app } from '../../../core/app';
import type { Sprite } from '../../../engine';
import type { SceneCamera } from '../../../map/camera/SceneCamera';
import { Creature } from '../../../map/units/Creature';
import { PveMgr } from '../PveMgr';
import { PveCustomerAvatar } from './PveCustomerAvatar';
import { aisles, BROWSING, DOOR, EXIT, FIRST_WAY, isAt, TILL } from './room';

const SPEED = 140;
const folder = 'ui/mendianjingying/tu_qp';
/** What customers think: they look around, have a flyer, pay, or have made up their minds. */
const Thought = { LOOKS: `${folder}1.png`, FLYER: `${folder}2.png`, PAYS: `${folder}3.png` } as const;
const opinions = [`${folder}4.png`, `${folder}5.png`] as const;
const [BETWEEN_SHELVES, LONG] = [2000, 3000];

export type Dice = () => number;
/**
 * Both ends are included: from 2 to 4, a throw of 0.99 gives 2 + floor(2.97) = 4. The dice must
 * stay below 1, or the result passes `to`.
 */
const between = (dice: Dice, from: number, to: number) => from + Math.floor(dice() * (to - from + 1));

/** Somebody who looks at records, may pay for one, and leaves. Those with a flyer always buy. */
export class PveCustomer {
  readonly ava: PveCustomerAvatar;
  private readonly visits: number;
  private readonly buys: boolean;
  private left: number;
  private standTime = 0;
  /** Whoever has just come in does not stand about. */
  private isWaiting = true;
  private bubbleTime = 0;
  private hasPaid = false;

  constructor(
    asset: string,
    camera: SceneCamera,
    x: number,
    y: number,
    readonly is_xuanchuan = false,
    private readonly dice: Dice = Math.random,
  ) {
    const creature = new Creature();
    creature.speed = SPEED;
    creature.setPos(x, y);
    this.ava = new PveCustomerAvatar(creature, asset, camera);
    this.visits = between(dice, 2, is_xuanchuan ? 3 : 4);
    this.left = this.visits;
    // A flyer decides this without a throw, so given dice are used up one throw later for the
    // others.
    this.buys = is_xuanchuan || dice() < 0.5;
  }

  /** `shelves` are those that hold a record. */
  updata(ms: number, layer: Sprite, shelves: readonly number[]): void {
    this.ava.update(ms, layer);
    // Without a record on the shelves he finishes the walk he has begun, but then stays where he
    // is, and his pause does not run.
    if (shelves.length === 0) return;
    this.bubbleTime -= ms;
    if (this.ava.creature.isMoving) this.walk();
    else this.stand(ms, shelves);
  }

  clear(): void {
    this.ava.clear();
  }

  private walk(): void {
    if (this.bubbleTime >= 0) return;
    if (this.is_xuanchuan) this.ava.setHead1(Thought.FLYER);
    else this.ava.clearHead();
  }

  private stand(ms: number, shelves: readonly number[]): void {
    const { ava, dice } = this;
    if (!isAt(ava, TILL) && !isAt(ava, DOOR)) ava.setHead1(Thought.LOOKS);
    // A new pause is drawn once per stop. At the start `isWaiting` is true and `standTime` is 0,
    // so the first standing call sends him off at once.
    if (!this.isWaiting) {
      this.standTime = between(dice, 1000, this.is_xuanchuan ? 2000 : 3000);
      this.isWaiting = true;
    }
    this.standTime -= ms;
    if (this.standTime > 0) return;
    this.isWaiting = false;
    this.ava.creature.moveToPath(this.nextWay(shelves));
    this.left -= 1;
  }

  private nextWay(shelves: readonly number[]): readonly number[] {
    const { ava, dice, left, visits } = this;
    // `left` is lowered after this method has returned. A buyer with 2 visits browses at 2, goes
    // to the till at 1, and at 0 pays and leaves.
    if (this.buys && left === 1) {
      this.think(Thought.PAYS, LONG);
      return this.wayTo(...TILL);
    }
    if (left <= 0) {
      // He may be asked for a way again after the last stop, so `hasPaid` keeps the payment from
      // being sent twice.
      if (isAt(ava, TILL) && !this.hasPaid) {
        this.hasPaid = true;
        app.pveMgr.sendHandel(PveMgr.PVE_MEN_DIAN_JIEZHANG, this);
      }
      if (!this.buys) this.think(opinions[between(dice, 0, 1)], LONG);
      return this.wayTo(...EXIT);
    }
    const shelf = shelves[between(dice, 0, shelves.length - 1)];
    if (left === visits && shelf === 0) return FIRST_WAY;
    if (left < visits) this.think(opinions[between(dice, 0, 1)], BETWEEN_SHELVES);
    return this.wayTo(...BROWSING[shelf]);
  }

  private think(thought: string, ms: number): void {
    this.ava.setHead1(thought);
    this.bubbleTime = ms;
  }

  /** Whoever stands in the door begins on the nearest aisle. */
  private wayTo(x: number, y: number): readonly number[] {
    const { ava } = this;
    const from = [ava.x === DOOR[0] ? EXIT[0] : ava.x, ava.y === DOOR[1] ? EXIT[1] : ava.y] as const;
    const way = aisles.find(...from, x, y);
    return way.length > 2 ? way.slice(2) : way;
  }
}
