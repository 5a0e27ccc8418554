import { app } from '../../core/app';
import { EventDispatcher } from '../../engine/events/EventDispatcher';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';

/** One of the staff, hired or not. Fires `CHANGE` when the server has changed him. */
export class StaffMember extends EventDispatcher {
  temp: Row<'tb_staff'> | null = null;
  quality = 0;
  /** The job that he has been appointed to, 0 for none. */
  job = 0;
  star = 0;
  lv = 0;
  /** Whether he has been dismissed. He keeps what he has learned. */
  isflag = false;
  /** 0 usual, 1 keen, 2 on fire. */
  state = 0;
  max_action = 0;
  /** What is left of it. */
  action = 0;
  private staffId = 0;

  /** The place counts from 0 and belongs to the staff member with the next higher id. */
  constructor(public index: number) {
    super();
  }

  get tempID(): number {
    return this.index + 1;
  }

  /** 0 as long as the company has never had him. */
  get id(): number {
    return this.staffId;
  }
  set id(id: number) {
    this.staffId = id;
    this.temp = TemplateStore.getStaffTempById(this.tempID);
    this.quality = this.temp?.quality ?? 0;
  }

  get isOwned(): boolean {
    return this.staffId > 0;
  }
  /** Whether he is there for work. */
  get isActive(): boolean {
    return this.isOwned && !this.isflag;
  }

  /** Whether he sells records abroad. */
  get isAtWork(): boolean {
    const published = app.faxingMgr.overseaPublishList;
    return this.isOwned && published.some(({ workerID }) => workerID === this.staffId);
  }

  /** Tells the city that he comes or goes. `wasActive` is how it stood before. */
  showOnMap(wasActive: boolean): void {
    if (this.isActive && !wasActive) app.gameMgr.readyToAddWorker(this);
    else if (!this.isActive && wasActive) app.gameMgr.readyToRemoveWorker(this);
  }
}
