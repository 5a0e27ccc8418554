import { app } from '../../core/app';
import { MathUtil } from '../../core/math/MathUtil';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';
import { BuildingId } from '../../ui/registry/BuildingId';
import type { CityMap } from '../CityMap';
import { ask, isCompanyShown } from '../company';
import { type KeyPoint, KeyPointUse } from '../config/mapRecords';
import type { Vec2 } from '../path/Vec2';
import { Unit } from '../units/Unit';
import type { Worker } from '../units/Worker';
import { findTip, hasTask } from './buildingRules';
import { WorkPoint } from './WorkPoint';

// In seconds.
const DOOR_STAYS_OPEN = 1;
const VALUE_BUILDING_UPDATE_TIME = 5;
const VALUE_MAP_TIME_UPDATE_TIME = 1;

/** A building of the premises, with its door, its seats and what it has to tell the player. */
export class CompanyBuilding extends Unit {
  static readonly DOOR_STATE_CHANGGE = 'DOOR_STATE_CHANGGE';
  static readonly BUILD_UPGRADE = 'BUILD_UPGRADE';

  readonly id: number;
  /** Of the department, 0 for none. */
  readonly type: number;
  isOpen = false;
  lvTemplate: Row<'tb_bumen_lv'> | null = null;
  /** Furniture ids by slot, which counts from 1. */
  readonly furnituresDic: number[] = [];

  /** Seats by number, which counts from 1, and places to wait. */
  readonly workPoint = new Map<number, WorkPoint>();
  readonly stopPoint = new Map<number, WorkPoint>();
  leavePoint: KeyPoint | undefined;
  private hangPoints: readonly KeyPoint[] = [];
  private bornPoints: readonly KeyPoint[] = [];

  /** The cars in the car park. */
  car_info: readonly number[] = [];
  /** Which plane stands on the apron, 0 for none. */
  planeIndex = 0;
  /** The picture of the company tree, empty without one. */
  treeState = '';
  /** Seconds until the tree's fruit is ripe. */
  remainPickTime = 0;

  private departmentLevel = 0;
  private tip = 0;
  private untilTips = 0;
  private untilClock = 0;
  private isDoorOpen = false;
  private untilDoorCloses = 0;

  constructor(readonly template: Row<'tb_bumen'>) {
    super();
    this.id = template.id;
    this.type = template.type;
  }

  get level(): number {
    return this.departmentLevel;
  }
  set level(level: number) {
    if (level === this.departmentLevel) return;
    this.departmentLevel = level;
    this.lvTemplate = TemplateStore.getBumen_lvTempById(level);
    this.event(CompanyBuilding.BUILD_UPGRADE);
  }

  /** Who sits here. */
  get workers(): Worker[] {
    return [...this.workPoint.values()].flatMap(({ user }) => user ?? []);
  }
  get workerPosCount(): number {
    return this.workPoint.size;
  }
  get curWorkerCount(): number {
    return this.workers.length;
  }

  get avatarDoorIsOpen(): boolean {
    return this.isDoorOpen;
  }

  override intoMap(map: CityMap): void {
    if (!map.conf) throw new Error('the building needs the record of its map');
    super.intoMap(map);
    map.buildings.push(this);
    const points = map.conf.keyPoints.filter(({ id }) => id === this.id);
    const pointsFor = (use: number) => points.filter(({ value_type }) => value_type & use);
    for (const point of pointsFor(KeyPointUse.WORK)) this.workPoint.set(point.index, new WorkPoint(point));
    for (const point of pointsFor(KeyPointUse.STOP)) this.stopPoint.set(point.index, new WorkPoint(point));
    this.leavePoint = pointsFor(KeyPointUse.LEAVE).at(-1);
    this.hangPoints = pointsFor(KeyPointUse.HANG);
    this.bornPoints = pointsFor(KeyPointUse.BORN);
  }

  override leaveMap(map: CityMap): void {
    super.leaveMap(map);
    map.buildings.splice(map.buildings.indexOf(this), 1);
    for (const seat of this.workPoint.values()) seat.user = undefined;
    this.workPoint.clear();
    this.stopPoint.clear();
  }

  /** Gives a seat to somebody, who leaves any other that he has here. False if there is no such seat. */
  addWorker(worker: Worker, index: number): boolean {
    const seat = this.workPoint.get(index);
    if (!seat) return false;
    if (seat.user !== worker) this.removeWorker(worker);
    seat.user = worker;
    return true;
  }

  removeWorker(worker: Worker): void {
    for (const seat of this.workPoint.values()) if (seat.user === worker) seat.user = undefined;
  }

  /** Whether there is anything to do for those who work here. */
  hasTask(): boolean {
    return hasTask(this.id);
  }

  randomHangKeyPoints(): Vec2 | undefined {
    return this.hangPoints[MathUtil.randomRange(0, this.hangPoints.length - 1)]?.pos;
  }

  randomBornPoint(): Vec2 | undefined {
    return this.bornPoints[MathUtil.randomRange(0, this.bornPoints.length - 1)]?.pos;
  }

  /** To be called as long as somebody stands in the door. */
  OpenDoor(): void {
    this.untilDoorCloses = DOOR_STAYS_OPEN;
    this.moveDoor(true);
  }

  CloseDoor(): void {
    this.moveDoor(false);
  }

  /** The `TipType` to show above the building, 0 for none. */
  getTipsType(): number {
    return this.tip;
  }

  override update(delta: number): void {
    if (this.isDoorOpen) {
      this.untilDoorCloses -= delta;
      if (this.untilDoorCloses <= 0) this.CloseDoor();
    }
    this.untilTips -= delta;
    if (this.untilTips <= 0) {
      this.untilTips = VALUE_BUILDING_UPDATE_TIME;
      if (isCompanyShown()) this.updateTips();
    }
    if (this.id !== BuildingId.BUILD_TREE) return;
    this.untilClock -= delta;
    if (this.untilClock > 0) return;
    this.untilClock = VALUE_MAP_TIME_UPDATE_TIME;
    if (isCompanyShown()) this.remainPickTime = this.isOpen ? ask(() => app.carMgr.getPickTime(), 0) : 0;
  }

  private updateTips(): void {
    this.tip = findTip(this.id);
    if (this.id === BuildingId.BUILD_PARKING) this.car_info = ask(() => app.carMgr.getHudCar(), []);
  }

  private moveDoor(isOpen: boolean): void {
    if (isOpen === this.isDoorOpen) return;
    this.isDoorOpen = isOpen;
    this.event(CompanyBuilding.DOOR_STATE_CHANGGE, isOpen);
  }
}
