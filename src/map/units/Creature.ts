import { loge } from '../../core/log';
import { MathUtil } from '../../core/math/MathUtil';
import { tween } from '../../engine/time/Tween';
import type { CompanyBuilding } from '../buildings/CompanyBuilding';
import type { CityMap } from '../CityMap';
import { Vec2 } from '../path/Vec2';
import { AvatarAction } from './AvatarAction';
import { ACTION_INTERVAL, Action } from './actions/Action';
import { ActionStack } from './actions/ActionStack';
import { Unit } from './Unit';

/** Less time than this to the target means being there. */
const ARRIVED = 0.001;
const JUMP_HEIGHT = 20;
const NO_PATH: readonly number[] = [];

/** A unit that walks, and that acts while it is on a map. Without one it only follows the paths it is given. */
export class Creature extends Unit {
  isMoving = false;
  /** One of the `AvatarAction` from `SIT` on, 0 for none. */
  pose = 0;

  private readonly actions = new ActionStack();
  private actionTimer = 0;
  private pixelsPerSecond = 50;
  private readonly target = new Vec2();
  private hasTarget = false;
  private targetTime = 0;
  private path = NO_PATH;
  private pathIndex = 0;
  /** Where the last `goto` leads; not a number when the creature goes nowhere. */
  private readonly goal = new Vec2(Number.NaN, Number.NaN);
  private idleTime = 0;
  private isJumping = false;

  get speed(): number {
    return this.pixelsPerSecond;
  }
  set speed(speed: number) {
    if (speed === this.pixelsPerSecond) return;
    this.pixelsPerSecond = speed;
    if (this.hasTarget) this.aim();
  }

  /** How it is drawn: one of `AvatarAction`. */
  get action(): number {
    return this.pose || (this.isMoving ? AvatarAction.WALK : AvatarAction.STAND);
  }

  override intoMap(map: CityMap): void {
    super.intoMap(map);
    this.resetAction();
  }

  override leaveMap(map: CityMap): void {
    super.leaveMap(map);
    this.land();
    this.actions.clear();
  }

  override setPos(x: number, y: number): void {
    this.land();
    super.setPos(x, y);
  }

  pushAction(action: Action): void {
    this.actions.push(action);
  }

  /** Back to what this kind of creature always does. */
  resetAction(): void {
    this.actions.clear();
    this.pushAction(this.baseAction());
  }

  protected baseAction(): Action {
    return new Action(this);
  }

  override update(delta: number): void {
    if (this.map?.conf) {
      this.actionTimer += delta;
      if (this.actionTimer >= ACTION_INTERVAL) {
        this.actions.updateActions(this.actionTimer);
        this.actionTimer -= ACTION_INTERVAL;
      }
    }
    if (!this.isMoving) return;
    if (this.path.length > 0 && this.updateLocal(delta)) this.moveToPath(this.path, this.pathIndex + 2);
    if (this.path.length === 0) this.moveStop();
  }

  /** Walks to a place of the map along the roads. */
  goto(x: number, y: number): void {
    const { pos, goal } = this;
    const roads = this.map?.conf?.trunkPath;
    if (!roads || (goal.x === x && goal.y === y)) return;
    const path = roads.find(pos.x, pos.y, x, y);
    if (path.length < 2) {
      loge(`goto find path fail, ${pos.x},${pos.y},${x},${y}`);
      return;
    }
    goal.x = x;
    goal.y = y;
    this.moveToPath(path);
  }

  /** Now and then goes for a walk: to a place of the map where idle people stand, or to one of a building. */
  randomMove(delta: number, building?: CompanyBuilding): void {
    if (this.isMoving) return;
    this.idleTime -= delta;
    if (this.idleTime > 0) return;
    this.idleTime = MathUtil.randomRange(500, 1000) / 1000;
    const place = building ? building.randomHangKeyPoints() : this.map?.randomHungKeyPoints();
    if (place) this.goto(place.x, place.y);
  }

  /** Walks through the points x, y, x, y … from an index on. True if it is at the last one already. */
  moveToPath(path: readonly number[], from = 0): boolean {
    for (let i = from; i < path.length; i += 2) {
      if (this.moveTo(path[i], path[i + 1])) continue;
      this.path = path;
      this.pathIndex = i;
      return false;
    }
    this.path = NO_PATH;
    return true;
  }

  moveStop(): void {
    this.isMoving = false;
    this.path = NO_PATH;
    this.goal.x = Number.NaN;
    this.deleteTarget();
  }

  /** A target at (0, 0) is none. */
  setTarget(x: number, y: number): void {
    this.target.x = x;
    this.target.y = y;
    this.hasTarget = x !== 0 || y !== 0;
  }

  deleteTarget(): void {
    this.setTarget(0, 0);
    this.targetTime = 0;
  }

  /** Hops on the spot. Until it has landed, it does not hop again. */
  jump(ms = 150): void {
    if (this.isJumping) return;
    this.moveStop();
    this.toward = 0;
    this.isJumping = true;
    const { y } = this.pos;
    tween.to(this.pos, { y: y - JUMP_HEIGHT }, ms, 'sineOut', () =>
      tween.to(this.pos, { y }, ms, 'sineIn', () => {
        this.isJumping = false;
      }),
    );
  }

  private land(): void {
    if (!this.isJumping) return;
    tween.clearAll(this.pos);
    this.isJumping = false;
  }

  private moveTo(x: number, y: number): boolean {
    const { pos, target } = this;
    this.setTarget(x, y);
    if ((Math.floor(pos.x) === x && Math.floor(pos.y) === y) || pos.equal(target)) return true;
    this.isMoving = true;
    this.aim();
    return false;
  }

  private aim(): void {
    const { orientation, pos, target } = this;
    Vec2.sub(orientation, target, pos).normalize();
    this.facing = Math.floor(orientation.getToward() / 2);
    this.targetTime = pos.dist(target) / this.speed;
  }

  /** Goes on towards the target and says whether it is there. */
  private updateLocal(delta: number): boolean {
    if (!this.hasTarget) return true;
    const step = Math.min(delta, this.targetTime);
    this.targetTime -= step;
    if (this.targetTime < ARRIVED) {
      this.pos.set(this.target);
      return true;
    }
    this.pos.x += this.orientation.x * this.speed * step;
    this.pos.y += this.orientation.y * this.speed * step;
    return false;
  }
}
