import { app } from '../../core/app';
import { ratio } from '../../core/math/rounding';
import { ClientData } from '../../core/platform/ClientData';
import { HOUR } from '../../core/time';
import { EngineEvent } from '../../engine/events/EngineEvent';
import {
  hasPicksLeft,
  isGone,
  isRipe,
  memberTrees,
  ownTree,
  pickLimit,
  stageOf,
} from '../../map/premises/tree/treeRules';
import { Sync } from '../../net/Sync';
import { MountData } from '../../objects/company/MountData';
import { SharedDefs } from '../../objects/SharedDefs';
import { ObjectManager } from '../../objects/sync/ObjectManager';
import { SyncEvent } from '../../objects/sync/SyncEvent';
import type { UpdateMask } from '../../objects/sync/UpdateMask';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';
import { AssetPath } from '../../ui/registry/AssetPath';
import { PageId } from '../../ui/registry/PageId';
import { SystemId } from '../../ui/registry/SystemId';
import { isOpen } from '../../ui/root/gates';
import { Car } from './Car';
import { byStrength, canRefit, canRise, isGarageFull, makeable, mostToMake } from './garage/rules';
import { hasPoints, ownGrade, racesToday } from './racing/grades';
import { ShowroomHall } from './showroom/ShowroomHall';

const { MAX_MOUNT, MOUNT_INT_MOUNT_UINT162: FIRST_CAR, MOUNT_INT_SHOW_ROOM_ID: FIRST_HALL } = MountData;
const CAR_SLOTS = 20;
const PARKED = 4;
/** The icons of attribute types 0 to 4, which then repeat; two more share the last one. */
const attributeIcons = [3, 2, 4, 1, 5, 3, 2, 4, 1, 5, 6, 6];

const partNames = ['轮胎', '车架', '引擎', '底盘', '悬挂'];

/** The company's cars, and its tree. Fires `CHANGE`, after an update with the places of the cars that changed. */
export class CarMgr extends MountData {
  /** A hall was rented, or shows other cars. */
  static readonly EVENT_UPDATE_ROOM_INFO = 'event_update_room_info';
  static readonly EVENT_SELECT_CAR = 'event_select_car';

  private readonly all = Array.from({ length: MAX_MOUNT }, (_, index) => new Car(this, index));
  private halls: readonly ShowroomHall[] | undefined;
  /** The strongest cars, until something changes. */
  private parked: readonly number[] | undefined;

  constructor() {
    super();
    this.outlivesLines = true;
    this._after_update = this.onUpdate;
  }

  // Cars.

  get cars(): Car[] {
    return this.all.filter(({ id }) => id > 0);
  }
  getCarByIndex(index: number): Car | null {
    const car = this.all[index];
    return car?.id ? car : null;
  }
  getCarNumById(id: number): number {
    return this.cars.filter((car) => car.id === id).length;
  }
  calcCarForce(): number {
    return this.cars.reduce((sum, { force }) => sum + force, 0);
  }

  /** In the order in which they are improved. */
  get qhCars(): Car[] {
    return byStrength(this.cars);
  }
  get refitCars(): Car[] {
    return this.qhCars.filter(({ temp }) => temp?.refit.length);
  }
  getCarMakeNumById(id: number): number {
    const row = TemplateStore.getCarTempById(id);
    return row ? mostToMake(row) : 0;
  }
  getMaxLvByIndex(index: number): number {
    return this.getCarByIndex(index)?.temp?.level_limit ?? 0;
  }

  getCarAttrByType(index: number, type: number): number {
    return this.getCarByIndex(index)?.getAttrByType(type) ?? 0;
  }
  getCarRefitLvByType(index: number, part: number): number {
    return this.getCarByIndex(index)?.getRefitLv(part) ?? 0;
  }
  /** How far a part has been refitted, from 0 to 1. */
  getCarRefitRateByType(index: number, part: number): number {
    const last = TemplateStore.data.tb_car_refit.at(-1)?.id ?? 0;
    return ratio(this.getCarRefitLvByType(index, part), last);
  }

  /** The strongest cars, which stand in the car park. */
  getHudCar(): readonly number[] {
    this.parked ??= this.cars
      .sort((a, b) => b.force - a.force)
      .slice(0, PARKED)
      .map(({ id }) => id);
    return this.parked;
  }

  /** The picture of a car, as it stands there or from above. */
  getCarSkin(id: number, isFromAbove = false): string {
    const row = TemplateStore.getCarTempById(id);
    return row ? `${AssetPath.ui}chezi/${isFromAbove ? row.photo_1 : row.photo}.png` : '';
  }
  getAttrSkinByType(type: number): string {
    const icon = attributeIcons[type];
    return icon ? `${AssetPath.ui}tongyong/item_${icon}.png` : '';
  }

  getRefitNameByType(part: number): string {
    return partNames[part] ?? '';
  }

  // The showroom: halls with four places each.

  get rooms(): readonly ShowroomHall[] {
    this.halls ??= (TemplateStore.data.tb_parking ?? []).map((row) => new ShowroomHall(this, row));
    return this.halls;
  }
  getRoomById(id: number): ShowroomHall | null {
    return this.rooms.find((hall) => hall.id === id) ?? null;
  }
  /** By one of its places. */
  getRoomByPos(place: number): ShowroomHall | null {
    return this.rooms.find(({ pos }) => pos.includes(place)) ?? null;
  }
  /** The last one that is rented, or the first of all. */
  getMaxRoom(): ShowroomHall | undefined {
    return this.rooms.filter(({ lock }) => !lock).at(-1) ?? this.rooms[0];
  }

  /** What a hall earns in an hour. */
  getRoomXyByRoom(hall: ShowroomHall | null): number {
    if (!hall || hall.lock) return 0;
    const { basics, multiple } = hall.temp;
    const profits = hall.carIndex.map(
      (index) => (this.getCarByIndex(index)?.temp?.profit[1] ?? 0) * multiple,
    );
    return profits.reduce((sum, profit) => sum + Math.floor(profit / 100), basics);
  }
  getRoomXyById(id: number): number {
    return this.getRoomXyByRoom(this.getRoomById(id));
  }
  getAllRoomXiaoYi(): number {
    return this.rooms.reduce((sum, hall) => sum + this.getRoomXyByRoom(hall), 0);
  }

  /** Tells what the showroom has earned since the player left it. */
  checkCarShowSy(): void {
    const left = app.clientDataRemoteMgr.getIntFieldData(ClientData.CLIENTDATA_LEAVE_CARSHOW_TIME);
    const hours = left ? Math.floor((app.now - left) / HOUR) : 0;
    const income = hours * this.getAllRoomXiaoYi();
    if (income > 0) app.open(PageId.CAR_CZSY_PAGE, income);
  }

  /** The player has chosen a car from his list: for the showroom, or for a race. */
  selectCar(index: number, mode: number): void {
    this.event(CarMgr.EVENT_SELECT_CAR, [index, mode]);
  }

  // What can be done.

  /** Whether a car can rise, or be refitted. */
  checkLvByIndex(index: number): boolean {
    const car = this.getCarByIndex(index);
    return !!car && isOpen(SystemId.SYS_CAR_UP) && canRise(car);
  }
  checkRefitByIndex(index: number): boolean {
    const car = this.getCarByIndex(index);
    return !!car && isOpen(SystemId.SYS_CAR_UP) && canRefit(car);
  }
  checkUpByIndex(index: number): boolean {
    return this.checkLvByIndex(index) || this.checkRefitByIndex(index);
  }
  checkUpRed(): boolean {
    return this.cars.some(({ index }) => this.checkUpByIndex(index));
  }

  checkMakeById(id: number): boolean {
    const row = TemplateStore.getCarTempById(id);
    return row?.synthesis === 1 && isOpen(SystemId.SYS_CAR_HC) && mostToMake(row) > 0;
  }
  /** Whether a car of a quality, or any, can be made now. */
  checkMakeByQuality(quality?: number): boolean {
    return !isGarageFull() && makeable(quality).some(({ id }) => this.checkMakeById(id));
  }
  checkMakeRed(): boolean {
    return this.checkMakeByQuality();
  }
  checkCKRed(): boolean {
    return isOpen(SystemId.SYS_CAR_UP) && (this.checkUpRed() || this.checkMakeRed());
  }

  // Races.

  checkRacingRed(): boolean {
    if (!isOpen(SystemId.SYS_CAR_BS)) return false;
    const hasRaces = (racesToday()?.left ?? 1) > 0;
    return hasRaces && this.cars.some(({ fightCount, temp }) => fightCount < (temp?.times ?? 0));
  }
  /** Enough races for the gift of the day. */
  checkRacingGiftRed(): boolean {
    const grade = ownGrade();
    return (
      isOpen(SystemId.SYS_CAR_BS) &&
      this.GetMountFightAward() === 0 &&
      !!grade &&
      this.GetMountTodayFightCount() >= grade.day_condition
    );
  }
  /** The team can rise to the next grade, and the player wants to hear of it today. */
  checkRacingUpgradeRed(): boolean {
    const grade = ownGrade();
    if (!isOpen(SystemId.SYS_CAR_BS) || !grade || !hasPoints()) return false;
    const hidden = app.clientDataRemoteMgr.getIntFieldData(ClientData.CLIENTDATA_RACING_TIPS_TIME);
    return (
      hidden < Sync.getDayZeroTime(app.now) &&
      this.cars.filter(({ force }) => force >= grade.nedd_attr).length >= grade.need_car
    );
  }

  /** A car waits for a free place in the showroom. */
  checkCarShowRed(): boolean {
    const hasRoom = this.rooms.some(({ lock, carIndex }) => !lock && carIndex.includes(0));
    return hasRoom && this.cars.some(({ pos }) => pos === 0);
  }
  /** Something waits in the showroom, at the races or in the garage. */
  chechCarRedHud(): boolean {
    return (
      this.checkCarShowRed() ||
      this.checkRacingRed() ||
      this.checkRacingUpgradeRed() ||
      this.checkRacingGiftRed() ||
      this.checkCKRed()
    );
  }

  // The company's tree.

  /** The picture of the tree, empty without one. */
  getTreeState(): string {
    return hasTree() ? (stageOf(ownTree())?.show ?? '') : '';
  }
  getTreeInfo(growth: number, quality: number): Row<'tb_tree'> | null {
    return stageOf({ growth, quality }) ?? null;
  }

  isPlantTree(): boolean {
    return !hasTree();
  }
  isTreeNurse(): boolean {
    return !ownTree().isWatered;
  }
  isPickTree(): boolean {
    const tree = ownTree();
    return hasTree() && isRipe(tree) && !tree.isPicked && hasPicksLeft();
  }
  /** Seconds until the tree is gone. */
  getPickTime(): number {
    return hasTree() ? Math.floor(ownTree().end - app.now) : 0;
  }

  /** Whether somebody else in the guild has a tree to water, or fruit to pick. */
  isKeyWater(): boolean {
    return memberTrees().some(({ tree }) => !isRipe(tree) && !tree.isWatered);
  }
  isKeyPick(): boolean {
    const hasPicks = app.player.GetTreeExtract() < (pickLimit() ?? 0);
    return hasPicks && memberTrees().some(({ tree }) => isRipe(tree) && !tree.isPicked);
  }
  updateTreeRed(): boolean {
    return this.isKeyWater() || this.isKeyPick();
  }

  private onUpdate(flags: number, ints: UpdateMask): void {
    this.parked = undefined;
    const isNew = flags & SyncEvent.OBJ_OPT_NEW;
    const changed = isNew
      ? []
      : this.all.filter(({ index }) => ints.GetBits(FIRST_CAR + CAR_SLOTS * index, CAR_SLOTS));
    this.event(
      EngineEvent.CHANGE,
      changed.map(({ index }) => index),
    );
    if (isNew || ints.GetBits(FIRST_HALL, FIRST_CAR - FIRST_HALL)) this.event(CarMgr.EVENT_UPDATE_ROOM_INFO);
  }
}

function hasTree(): boolean {
  const tree = ownTree();
  return tree.quality > 0 && !isGone(tree);
}

ObjectManager.own(SharedDefs.TYPE_MOUNT, () => app.carMgr);
