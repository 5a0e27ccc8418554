import { loge } from '../../core/log';
import { EngineEvent } from '../../engine/events/EngineEvent';
import type { EventDispatcher } from '../../engine/events/EventDispatcher';
import type { StaffMember } from '../../features/staff/StaffMember';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';
import type { CompanyBuilding } from '../buildings/CompanyBuilding';
import type { CityMap } from '../CityMap';
import type { KeyPoint } from '../config/mapRecords';
import type { GameMgr } from '../GameMgr';
import { AvatarAction } from './AvatarAction';
import type { Action } from './actions/Action';
import { ActionWorker } from './actions/ActionWorker';
import { Creature } from './Creature';
import { WorkerStatus, WorkStatus } from './workerStates';

const PACE = 40;

/** What the map asks of one of the staff. */
export type Employee = Pick<StaffMember, 'tempID' | 'job'> & Pick<EventDispatcher, 'on' | 'off'>;

/** One of the staff on the company map: works at the seat of his job, rests, or strolls about. */
export class Worker extends Creature {
  readonly temp: Row<'tb_staff'>;
  status: WorkerStatus = WorkerStatus.STROLL;
  workStatus: WorkStatus = WorkStatus.NONE;
  workBuildingID = 0;
  /** His seat there, counted from 1. */
  workPos = 0;
  declare avatar: { speakString: string } | undefined;

  private job = 0;
  /** The furniture that his job takes, 0 for none. */
  private furniture = 0;
  private reward = 0;

  constructor(
    readonly staff: Employee,
    private readonly company: GameMgr,
  ) {
    super();
    const temp = TemplateStore.getStaffTempById(staff.tempID);
    if (!temp) throw new Error('Worker temp is null!');
    this.temp = temp;
    this.speed = PACE;
    this.checkJob();
    staff.on(EngineEvent.CHANGE, this, this.onUpdateStaff);
  }

  get id(): number {
    return this.staff.tempID;
  }
  get asset(): string {
    return this.temp.asset;
  }
  get name(): string {
    return this.temp.name;
  }
  get workBuilding(): CompanyBuilding | undefined {
    return this.company.getBuilding(this.workBuildingID);
  }

  /** The reward that waits with him, 0 for none. */
  get eventID(): number {
    return this.reward;
  }
  set eventID(id: number) {
    const isTaken = this.reward !== 0 && !id;
    this.reward = id || 0;
    if (isTaken) this.company.onAwardTaken();
  }

  override intoMap(map: CityMap): void {
    super.intoMap(map);
    map.workers.push(this);
    if (this.pos.x !== 0 || this.pos.y !== 0) return;
    const place = map.randomHungKeyPoints();
    if (place) this.setPos(place.x, place.y);
  }

  override leaveMap(map: CityMap): void {
    super.leaveMap(map);
    map.workers.splice(map.workers.indexOf(this), 1);
  }

  /** Leaves the company for good. */
  clear(): void {
    this.staff.off(EngineEvent.CHANGE, this, this.onUpdateStaff);
    this.workBuilding?.removeWorker(this);
    this.eventID = 0;
  }

  /** Goes to work, or on strolling, as the staff list says. */
  checkJob(): void {
    const { job } = this.staff;
    if (job !== this.job) this.changeJob(job);
    if (job > 0) this.work();
  }

  /** Leaves his seat for a break. */
  rest(): void {
    this.workBuilding?.removeWorker(this);
    this.status = WorkerStatus.REST;
    this.workStatus = WorkStatus.NONE;
  }

  sitDown({ value_x, value_y, direction, action = 0 }: KeyPoint): void {
    this.moveStop();
    this.setPos(value_x, value_y);
    if (direction >= 0) this.toward = direction;
    this.pose = action;
    this.isHidden = action === AvatarAction.HIDDEN;
  }

  standUp({ value_x, value_y }: KeyPoint): void {
    this.setPos(value_x, value_y);
    this.pose = 0;
    this.isHidden = false;
    this.status = WorkerStatus.STROLL;
  }

  protected override baseAction(): Action {
    return new ActionWorker(this);
  }

  /** A raise or a new star does not call anybody back from his break. */
  private onUpdateStaff(): void {
    if (this.staff.job !== this.job || this.status !== WorkerStatus.REST) this.checkJob();
  }

  private changeJob(job: number): void {
    this.workBuilding?.removeWorker(this);
    this.job = job;
    const row = job > 0 ? TemplateStore.getJobTempById(job) : undefined;
    if (job > 0 && !row) loge('no such job:', job);
    this.workBuildingID = (row && this.company.getBuildingByType(row.type)?.id) ?? 0;
    this.workPos = this.workBuildingID > 0 ? row!.pos + 1 : 0;
    this.furniture = row?.show ?? 0;
    // He may be on a break, or on the way to his old seat.
    if (this.map) this.resetAction();
    if (job > 0) return;
    this.status = WorkerStatus.STROLL;
    this.workStatus = WorkStatus.NONE;
    this.eventID = 0;
  }

  /** Takes his seat. Without one, or before its furniture stands, he walks about on duty. */
  private work(): void {
    const building = this.workBuilding;
    const isFurnished = this.furniture === 0 || !!building?.furnituresDic[this.furniture];
    if (isFurnished && building?.addWorker(this, this.workPos)) this.status = WorkerStatus.WORKING;
    else {
      building?.removeWorker(this);
      this.status = WorkerStatus.WORKING_NO_POS;
    }
    this.workStatus = WorkStatus.NONE;
  }
}
