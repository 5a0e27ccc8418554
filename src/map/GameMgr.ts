import { app } from '../core/app';
import { loge } from '../core/log';
import { MathUtil } from '../core/math/MathUtil';
import { ClientData } from '../core/platform/ClientData';
import { EngineEvent } from '../engine/events/EngineEvent';
import { watchFields } from '../objects/fields/watchFields';
import { PlayerData } from '../objects/player/PlayerData';
import { TemplateStore } from '../templates/TemplateStore';
import { BuildingId } from '../ui/registry/BuildingId';
import { isOpen } from '../ui/root/gates';
import { CompanyBuilding } from './buildings/CompanyBuilding';
import { CityMap } from './CityMap';
import { ask, isCompanyShown } from './company';
import { MapObject } from './MapObject';
import { Boss } from './units/Boss';
import { Robot } from './units/Robot';
import { Security } from './units/Security';
import type { Unit } from './units/Unit';
import { type Employee, Worker } from './units/Worker';

const UPDATE_INTERVAL = 5000;
/** Once so many people are on the map, only staff with a job still come. */
const MAX_SCENE_WORKER_COUNT = 15;
const LARGEST_MAP = 3;

const { MAX_BUILD_SPACE } = PlayerData;
const systemSlots = [
  ClientData.CLIENTDATA_FINISH_SYS_BIT_STAR,
  ClientData.CLIENTDATA_FINISH_SYS_BIT_END,
] as const;

const SYSTEM_OPENED = 'evend_sys_open';
/** Buildings that open together with a system of the game. */
const systems: Record<number, number> = {
  [BuildingId.BUILD_PARKING]: 73,
  [BuildingId.BUILD_PLANE]: 55,
  [BuildingId.BUILD_TREE]: 77,
};

/** Fills the company map: the buildings as the player has them, the staff who come and go, and their rewards. */
export class GameMgr extends MapObject {
  /** Asks to place furniture. Values: the department type, and the slot counted from 0. */
  static readonly PLACE_FURNITURE = 'PLACE_FURNITURE';
  /** A cell of the furniture list was pressed. Value: the cell. */
  static readonly DOWN_FURNITURE = 'DOWN_FURNITURE';
  static readonly FURNITURE_CHANGED = 'FURNITURE_CHANGED';
  /** The buildings that a tap opens. */
  static readonly OPEN_BUILD: readonly number[] = Object.values(BuildingId);

  workers: readonly Worker[] = [];
  security: Security | undefined;
  /** Milliseconds until a worker may have another reward. */
  nextAwardTime = 0;

  private buildings: readonly CompanyBuilding[] = [];
  private robot: Robot | undefined;
  private boss: Boss | undefined;
  /** Staff who are to appear on the map. */
  private waiting: readonly Employee[] = [];
  /** There from `init` to `dispose`. */
  private player: PlayerData | undefined;
  private watches: readonly (() => void)[] = [];
  private isRunning = false;
  private untilUpdate = 0;

  /** Shows the company of the player. Only the first call counts, until `dispose`. */
  init(): void {
    if (this.player) return;
    this.player = app.player;
    this.watches = [
      watchFields(this.player, ['buildLv', 'buildJobStaff'], this, this.updateBuildings),
      watchFields(this.player, ['BuildUseFurnitureId', 'BuildDecorateLv'], this, this.onFurnitureChange),
      watchFields(this.player, ['TreeExp', 'TreeQuality', 'TreeTime'], this, this.updateTree),
    ];
    app.clientDataRemoteMgr.AddListensSeq(...systemSlots, this, this.updateBuildings);
    app.mapManager.on(CityMap.LOAD_CONF_COMPLETE, this, this.build);
    app.planeMgr.on(EngineEvent.CHANGE, this, this.updatePlane);
    app.guideMgr.on(SYSTEM_OPENED, this, this.updateBuildings);
    const scene = ask(() => app.qiyeMgr.sceneLv, 1);
    this.changeMap(Math.min(Math.max(scene - 1, 0), LARGEST_MAP));
  }

  dispose(): void {
    if (!this.player) return;
    this.clearAllUnits();
    for (const end of this.watches) end();
    app.clientDataRemoteMgr.removeListenesSeq(...systemSlots, this, this.updateBuildings);
    app.mapManager.off(CityMap.LOAD_CONF_COMPLETE, this, this.build);
    app.planeMgr.off(EngineEvent.CHANGE, this, this.updatePlane);
    app.guideMgr.off(SYSTEM_OPENED, this, this.updateBuildings);
    this.player = undefined;
  }

  /** Moves the company, also to where it is: the premises are built anew. */
  changeMap(index: number): void {
    const map = app.mapManager.getMap(index);
    if (!map) {
      loge('no such company map:', index);
      return;
    }
    this.clearAllUnits();
    app.mapManager.goto(index);
    map.reload();
  }

  getBuilding(id: number): CompanyBuilding | undefined {
    return this.buildings.find((building) => building.id === id);
  }
  getBuildingByType(type: number): CompanyBuilding | undefined {
    return this.buildings.find((building) => building.type === type);
  }
  getWorker(templateId: number): Worker | undefined {
    return this.workers.find((worker) => worker.id === templateId);
  }

  readyToAddWorker(staff: Employee): void {
    if (!this.waiting.includes(staff)) this.waiting = [...this.waiting, staff];
  }
  readyToRemoveWorker(staff: Employee): void {
    this.waiting = this.waiting.filter((other) => other !== staff);
    this.getWorker(staff.tempID)?.removeSelfFromMap();
  }

  /** Rewards that wait with a worker. */
  get eventCount(): number {
    return this.workers.filter(({ eventID }) => eventID !== 0).length;
  }

  /** A worker has given away his reward: the next one takes its time. */
  onAwardTaken(): void {
    const [shortest, longest] = TemplateStore.getConfigTempById(1)!.hud_reward_time;
    this.nextAwardTime = MathUtil.randomRange(shortest, longest);
  }

  override update(ms: number): void {
    if (!this.isRunning) return;
    this.untilUpdate -= ms;
    if (this.untilUpdate > 0 || !isCompanyShown()) return;
    this.untilUpdate = UPDATE_INTERVAL;
    this.addWorker();
    this.checkAward();
    this.removeLeaving();
  }

  private build(map: CityMap): void {
    this.clearAllUnits();
    const rows = TemplateStore.data.tb_bumen;
    if (!map.conf || !rows) {
      loge('the record or the buildings are missing of map', map.id);
      return;
    }
    this.buildings = rows.map((row) => new CompanyBuilding(row));
    for (const building of this.buildings) this.place(building);
    this.updateBuildings();
    this.updateFurniture();
    this.updatePlane();
    this.updateTree();
    if (map.id > 0) {
      this.security = this.place(new Security());
      this.robot = this.place(new Robot());
    }
    this.waiting = [...ask(() => app.staffMgr.getStaffList(false), [])];
    this.onAwardTaken();
    this.nextAwardTime += UPDATE_INTERVAL;
    this.isRunning = true;
    this.event(CityMap.MAP_BUILD_COMPLETE, map);
  }

  private clearAllUnits(): void {
    this.isRunning = false;
    this.untilUpdate = 0;
    this.waiting = [];
    for (const unit of [...this.workers, this.security, this.robot, this.boss]) unit?.removeSelfFromMap();
    this.removeLeaving();
    for (const building of this.buildings) app.mapManager.delUnit(building);
    this.buildings = [];
  }

  /** Puts a unit on the current map; none if it cannot be there. */
  private place<T extends Unit>(unit: T): T | undefined {
    unit.mapId = app.mapManager.curMap!.id;
    return app.mapManager.addUnit(unit) ? unit : undefined;
  }

  /** Levels, and what is open. The boss moves in with his office. */
  private updateBuildings(): void {
    const { player } = this;
    if (!player) return;
    for (const building of this.buildings) {
      const { id, type } = building;
      if (type > 0) building.level = player.GetbuildLv(type - 1);
      building.isOpen = type > 0 ? building.level > 0 : id === BuildingId.BUILD_ZHAODAI || isSystemOpen(id);
      if (id === BuildingId.BUILD_LAOBANSHI && building.isOpen)
        this.boss ??= this.place(new Boss(player.GetSex()));
    }
  }

  private onFurnitureChange(): void {
    this.updateFurniture();
    this.event(GameMgr.FURNITURE_CHANGED);
  }

  private updateFurniture(): void {
    for (const { type, furnituresDic } of this.buildings) {
      if (type === 0) continue;
      const first = (type - 1) * MAX_BUILD_SPACE;
      for (let i = 0; i < MAX_BUILD_SPACE; i++)
        furnituresDic[i + 1] = this.player!.GetBuildUseFurnitureId(first + i);
    }
  }

  private updatePlane(): void {
    const airport = this.getBuilding(BuildingId.BUILD_PLANE);
    const plane = ask(() => app.planeMgr.getScenePlane(), 0);
    if (airport) airport.planeIndex = TemplateStore.getTjp_planTempById(plane)?.scene ?? 0;
  }

  private updateTree(): void {
    const tree = this.getBuilding(BuildingId.BUILD_TREE);
    if (tree) tree.treeState = ask(() => app.carMgr.getTreeState(), '');
  }

  /** Lets the next of the waiting staff appear, the highest job first. */
  private addWorker(): void {
    let next: Employee | undefined;
    for (const staff of this.waiting)
      if (this.canAppear(staff) && !(next && next.job >= staff.job)) next = staff;
    if (!next) return;
    this.waiting = this.waiting.filter((staff) => staff !== next);
    try {
      const worker = new Worker(next, this);
      if (this.place(worker)) this.workers = [...this.workers, worker];
      else worker.clear();
    } catch (error) {
      loge('a worker cannot appear:', error);
    }
  }

  private canAppear({ tempID, job }: Employee): boolean {
    return !this.getWorker(tempID) && (job > 0 || this.workers.length < MAX_SCENE_WORKER_COUNT);
  }

  /** Gives a reward to one of those who have a seat, as long as the day and the map have room for it. */
  private checkAward(): void {
    if (this.nextAwardTime > UPDATE_INTERVAL) {
      this.nextAwardTime -= UPDATE_INTERVAL;
      return;
    }
    const { hud_reward, hud_reward_npc } = TemplateStore.getConfigTempById(1)!;
    const { eventCount } = this;
    if (this.player!.GetStaffFuliCount() + eventCount >= hud_reward || eventCount >= hud_reward_npc) return;
    const free = this.workers.filter(({ eventID, workPos }) => eventID === 0 && workPos > 0);
    const rewards = TemplateStore.data.tb_hud_output?.length ?? 0;
    if (free.length === 0 || rewards === 0) return;
    free[MathUtil.randomRange(0, free.length - 1)].eventID = MathUtil.randomRange(1, rewards);
  }

  private removeLeaving(): void {
    for (const worker of this.workers) {
      if (!worker.waitToRemove) continue;
      app.mapManager.delUnit(worker);
      worker.clear();
    }
    this.workers = this.workers.filter(({ waitToRemove }) => !waitToRemove);
    this.security = stay(this.security);
    this.robot = stay(this.robot);
    this.boss = stay(this.boss);
  }
}

const isSystemOpen = (building: number): boolean =>
  building in systems && ask(() => isOpen(systems[building]), true);

/** Takes a unit off the map if it wants to leave, and gives back who stays. */
function stay<T extends Unit>(unit: T | undefined): T | undefined {
  if (!unit?.waitToRemove) return unit;
  app.mapManager.delUnit(unit);
  return undefined;
}
