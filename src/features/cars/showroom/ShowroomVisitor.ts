/*
 * Moves one visitor from the door to the counter, on to cars picked at random, and to the exit.
 * `update` runs each frame: it moves the avatar, advances the thoughts above its head and, while
 * it stands still, lets `stand` count down until `goOn` picks the next goal. ShowroomVisitors
 * removes the visitor as soon as he is at the exit.
 */
import { EffectTable } from '../../../core/assets/EffectTable';
import type { Node, Sprite } from '../../../engine';
import type { SceneCamera } from '../../../map/camera/SceneCamera';
import { Creature } from '../../../map/units/Creature';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { PveCustomerAvatar } from '../../store/floor/PveCustomerAvatar';
import { COUNTER, DOOR, EXIT, isAt, VIEWS, ways } from './floor';

const SPEED = 140;
const AT_COUNTER = 1000;
const EACH_THOUGHT = 800;
const PHOTO = '7';
/** What visitors have in mind while they take photos; some just look. */
const trains = [[], [PHOTO], ['7_1', PHOTO], [PHOTO, '8', '8_1'], [PHOTO, '8_2', '8_3']];

export type Dice = () => number;
/**
 * Both ends are included, provided the dice stay below 1: from 1 to 3, a throw of 0.5 gives 1 +
 * floor(1.5) = 2.
 */
const between = (dice: Dice, from: number, to: number) => from + Math.floor(dice() * (to - from + 1));

/** Somebody who pays at the counter, looks at a car or two, takes photos and leaves. */
export class ShowroomVisitor {
  readonly ava: PveCustomerAvatar;
  /**
   * Stops before the exit. The counter uses up one of them, so 3 means the counter and two cars,
   * and 1 means the counter alone.
   */
  private left: number;
  private standTime = 0;
  /**
   * True once `standTime` is set for the current stop. It starts as true with no time left, so a
   * new visitor sets off at once.
   */
  private isWaiting = true;
  private hasPaid = false;
  private thoughts: readonly string[] = [];
  private thoughtTime = 0;
  private hasLooked = false;
  private flash: EffectSprite | undefined;

  constructor(
    asset: string,
    camera: SceneCamera,
    /** Lies over the hall and shows the flashes. */
    private readonly lights: Node,
    private readonly onPaid: () => void,
    private readonly dice: Dice = Math.random,
  ) {
    const creature = new Creature();
    creature.speed = SPEED;
    creature.setPos(...DOOR);
    this.ava = new PveCustomerAvatar(creature, asset, camera);
    this.left = between(dice, 1, 3);
  }

  /** `shown` are the places of the hall that have a car. */
  update(ms: number, layer: Sprite, shown: readonly number[]): void {
    const { ava } = this;
    ava.update(ms, layer);
    this.think(ms);
    if (!ava.creature.isMoving) this.stand(ms, shown);
  }

  clear(): void {
    // The flash hangs on `lights` and not on the avatar, so it needs to be removed by itself.
    this.flash?.destroy();
    this.flash = undefined;
    this.ava.clear();
  }

  private stand(ms: number, shown: readonly number[]): void {
    const { ava, dice } = this;
    if (!this.hasPaid && isAt(ava, COUNTER)) {
      this.hasPaid = true;
      this.onPaid();
    } else if (!this.hasLooked && VIEWS.some((place) => isAt(ava, place))) {
      this.hasLooked = true;
      this.thoughts = trains[between(dice, 0, trains.length - 1)];
      this.thoughtTime = 0;
    }
    // Time at a stop is drawn on arrival, 2 to 4 seconds. The counter is the exception: goOn sets
    // its 1000 ms beforehand, and they don't run while he walks, since `stand` is not called then.
    if (!this.isWaiting) {
      this.standTime = between(dice, 2000, 4000);
      this.isWaiting = true;
    }
    this.standTime -= ms;
    if (this.standTime > 0) return;
    this.isWaiting = false;
    this.goOn(shown);
  }

  private goOn(shown: readonly number[]): void {
    const { ava, dice, left } = this;
    if (left <= 0) {
      this.walkTo(EXIT);
      return;
    }
    if (shown.length === 0) {
      // With no car left to see he stands for one more pause and then takes the way to the exit.
      this.left = 0;
      return;
    }
    this.left -= 1;
    this.hasLooked = false;
    this.thoughts = [];
    ava.clearHead();
    // The throw picks from `shown`, whose entries are indices into VIEWS: with [0, 2] he goes to
    // the first or the third car, perhaps the same one again.
    if (this.hasPaid) this.walkTo(VIEWS[shown[between(dice, 0, shown.length - 1)]]);
    else {
      this.standTime = AT_COUNTER;
      this.isWaiting = true;
      this.walkTo(COUNTER);
    }
  }

  private walkTo([x, y]: readonly [number, number]): void {
    const { ava } = this;
    const way = ways.find(ava.x, ava.y, x, y);
    // A way of more than two entries loses the first two; a shorter one is passed on whole, as
    // cutting it would leave nothing to walk.
    ava.creature.moveToPath(way.length > 2 ? way.slice(2) : way);
  }

  /** One thought after the other; the camera flashes. */
  private think(ms: number): void {
    const { thoughts, ava } = this;
    if (thoughts.length === 0) return;
    const before = this.thoughtTime;
    this.thoughtTime += ms;
    const at = Math.floor(this.thoughtTime / EACH_THOUGHT);
    // Acts just when the next thought is due: from 790 to 806 ms the index goes from 0 to 1. A
    // time of 0 passes too, so the first thought appears without waiting 800 ms.
    if (before > 0 && at === Math.floor(before / EACH_THOUGHT)) return;
    const thought = thoughts[at];
    if (thought === undefined) {
      this.thoughts = [];
      ava.clearHead();
      return;
    }
    ava.setHead1(`ui/qiangchewei_qczl/tu_czt${thought}.png`);
    if (thought !== PHOTO) return;
    // One flash per visitor is made at his first photo and then used again at his later positions.
    this.flash ??= this.lights.addChild(new EffectSprite(EffectTable.FLASH_LAMP, true));
    this.flash.position.set(ava.x, ava.y - 60);
    this.flash.play();
  }
}
