import { loge } from '../core/log';
import { MathUtil } from '../core/math/MathUtil';
import { clock } from '../engine/time/Clock';
import type { CompanyBuilding } from './buildings/CompanyBuilding';
import type { MapConf } from './config/mapRecords';
import type { MapManager } from './MapManager';
import { MapObject } from './MapObject';
import type { Vec2 } from './path/Vec2';
import type { Boss } from './units/Boss';
import type { Robot } from './units/Robot';
import type { Security } from './units/Security';
import type { Unit } from './units/Unit';
import type { Worker } from './units/Worker';

/** After a pause of the game, nobody makes up for more than this many seconds. */
const LONGEST_STEP = 5;

const randomOf = (places: readonly { readonly pos: Vec2 }[] = []): Vec2 | undefined =>
  places[MathUtil.randomRange(0, places.length - 1)]?.pos;

/** The premises of one company size, with everybody on them. While they are not shown, time passes in whole seconds. */
export class CityMap extends MapObject {
  static readonly ADD_UNIT = 'ADD_UNIT';
  static readonly DEL_UNIT = 'DEL_UNIT';
  static readonly BLUR_UPDATE_TIME = 1000;

  // Events of the `MapManager`.
  static readonly LOAD_CONF_COMPLETE = 'LOAD_CONF_COMPLETE';
  static readonly MAP_LOAD_COMPLETE = 'MAP_LOAD_COMPLETE';
  static readonly CLICK_BUILDING = 'CLICK_BUILDING';
  static readonly CLICK_BUILDING_PART = 'CLICK_BUILDING_PART';
  static readonly CLICK_UNIT = 'CLICK_UNIT';
  static readonly CLICK_UNIT_TITLE = 'CLICK_UNIT_TITLE';
  /** Event of the `GameMgr`. */
  static readonly MAP_BUILD_COMPLETE = 'MAP_BUILD_COMPLETE';

  /** The record of the map, once it is loaded. */
  conf: MapConf | undefined;

  // Kept by the units themselves as they come and go.
  readonly buildings: CompanyBuilding[] = [];
  readonly workers: Worker[] = [];
  security: Security | undefined;
  robot: Robot | undefined;
  boss: Boss | undefined;

  private units: readonly Unit[] = [];
  /** Came before the record. */
  private waiting: readonly Unit[] = [];
  private blurred = true;
  private isOutdated = false;
  private nextUpdate = 0;
  private lastUpdate = clock.now;

  constructor(
    readonly id: number,
    private readonly manager: MapManager,
  ) {
    super();
  }

  get isBlur(): boolean {
    return this.blurred;
  }
  set isBlur(isBlur: boolean) {
    if (isBlur === this.blurred) return;
    this.blurred = isBlur;
    this.reload();
  }

  /** Has the record read anew with the next update. */
  reload(): void {
    this.isOutdated = true;
  }

  /** False if the unit cannot be here. */
  addUnit(unit: Unit): boolean {
    if (!this.conf) {
      if (!this.waiting.includes(unit)) this.waiting = [...this.waiting, unit];
      return true;
    }
    if (this.units.includes(unit)) return true;
    try {
      unit.intoMap(this);
    } catch (error) {
      loge('a unit cannot enter the map:', error);
      return false;
    }
    this.units = [...this.units, unit];
    this.event(CityMap.ADD_UNIT, unit);
    return true;
  }

  delUnit(unit: Unit): void {
    this.waiting = this.waiting.filter((other) => other !== unit);
    if (!this.units.includes(unit)) return;
    this.units = this.units.filter((other) => other !== unit);
    try {
      unit.leaveMap(this);
    } catch (error) {
      loge('a unit cannot leave the map in order:', error);
    }
    this.event(CityMap.DEL_UNIT, unit);
  }

  getBuilding(id: number): CompanyBuilding | undefined {
    return this.buildings.find((building) => building.id === id);
  }

  forEachUnit(visit: (unit: Unit) => void): void {
    this.units.forEach(visit);
  }

  override update(): void {
    const { now } = clock;
    if (this.blurred) {
      if (this.nextUpdate > now) return;
      this.nextUpdate = now + CityMap.BLUR_UPDATE_TIME;
    }
    const delta = Math.min((now - this.lastUpdate) / 1000, LONGEST_STEP);
    this.lastUpdate = now;
    if (this.isOutdated) this.loadConf();
    for (const unit of this.units) if (!unit.hasFailed) updateUnit(unit, delta);
  }

  getRobotPoint(): Vec2 | undefined {
    return this.conf?.robotPoints[0]?.pos;
  }
  getBossPoint(): Vec2 | undefined {
    return this.conf?.bossPoints[0]?.pos;
  }
  getBossDirection(): number {
    return this.conf?.bossPoints[0]?.direction ?? 0;
  }
  getSecurityBornPoint(): Vec2 | undefined {
    return this.conf?.securityBornPoint?.pos;
  }
  randomHungKeyPoints(): Vec2 | undefined {
    return randomOf(this.conf?.hungKeyPoints);
  }
  randomBornPoint(): Vec2 | undefined {
    return randomOf(this.conf?.bornKeyPoints);
  }
  randomLeavelPoint(): Vec2 | undefined {
    return randomOf(this.conf?.leaveKeyPoints);
  }
  randomSecurityHungPoint(): Vec2 | undefined {
    return randomOf(this.conf?.securityHungPoints);
  }

  private loadConf(): void {
    this.isOutdated = false;
    this.conf = this.manager.getMapConf(this.id);
    const { waiting } = this;
    this.waiting = [];
    for (const unit of waiting) this.addUnit(unit);
    if (!this.blurred) this.manager.event(CityMap.LOAD_CONF_COMPLETE, this);
  }
}

/** One that fails stands still until it is taken off the map; the others go on. */
function updateUnit(unit: Unit, delta: number): void {
  try {
    unit.update(delta);
  } catch (error) {
    loge('a unit of the map failed:', error);
    unit.hasFailed = true;
    unit.removeSelfFromMap();
  }
}
