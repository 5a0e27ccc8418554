import { clock } from '../../engine/time/Clock';
import type { CityMap } from '../CityMap';
import { MapObject } from '../MapObject';
import { Vec2 } from '../path/Vec2';

/** Someone or something that stands on a company map. */
export class Unit extends MapObject {
  // The sign above the head.
  static readonly TITLE_NONE = -1;
  static readonly TITLE_NEW = 1;
  static readonly TITLE_FIRE = 2;
  static readonly TITLE_LAZY = 3;
  static readonly TITLE_AWARD = 4;

  mapId = 0;
  map: CityMap | undefined;
  /** At (0, 0) the unit has no place yet. */
  readonly pos = new Vec2();
  isHidden = false;
  /** What it says while a speech lasts. */
  talkStr = '';
  /** Asked to leave the map. */
  waitToRemove = false;
  /** Threw an error: it is not updated any more. */
  hasFailed = false;
  /** The picture that shows it, set by whoever draws the map. */
  avatar: object | undefined;

  protected readonly orientation = new Vec2();
  protected facing = 0;
  private speechEnd = 0;

  /** Four diagonals: 0 down to the right, 1 down to the left, 2 up to the left, 3 up to the right. */
  get toward(): number {
    return this.facing;
  }
  set toward(toward: number) {
    this.facing = toward % 4;
    this.orientation.fromToward(2 * this.facing + 1);
  }

  /** How many seconds a speech lasts that begins now. */
  set speakEndTime(seconds: number) {
    this.speechEnd = clock.now + seconds * 1000;
  }
  get speakRemainTime(): number {
    return Math.max(this.speechEnd - clock.now, 0) / 1000;
  }

  setPos(x: number, y: number): void {
    this.pos.x = x;
    this.pos.y = y;
  }

  intoMap(map: CityMap): void {
    if (this.map) throw new Error('the unit is on a map already');
    this.map = map;
  }

  leaveMap(map: CityMap): void {
    if (this.map !== map) throw new Error('the unit is not on this map');
    this.map = undefined;
  }

  removeSelfFromMap(): void {
    this.waitToRemove = true;
  }
}
