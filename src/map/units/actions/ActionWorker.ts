import { MathUtil } from '../../../core/math/MathUtil';
import { MINUTE } from '../../../core/time';
import { TemplateStore } from '../../../templates/TemplateStore';
import type { Worker } from '../Worker';
import { WorkerStatus, WorkStatus } from '../workerStates';
import { ACTION_INTERVAL, Action } from './Action';
import { ActionMoveTo } from './ActionMoveTo';
import { ActionWorkFire } from './ActionWorkFire';

const CHECK_STATUS_TIME = 5;

/** The day of a worker: work and breaks in turn, or strolling about without a job. */
export class ActionWorker extends Action<Worker> {
  private readonly hours = TemplateStore.getConfigTempById(1)!.hud_worktime;
  private workTime = this.secondsFrom(0);
  private restTime = 0;
  /** Until the next look whether there is anything to do, or whether a seat has become free. */
  private checkTimer = CHECK_STATUS_TIME;

  override update(delta: number): boolean {
    const { owner } = this;
    if (owner.status === WorkerStatus.WORKING) this.work();
    else if (owner.status === WorkerStatus.REST) this.rest(delta);
    else if (owner.status === WorkerStatus.WORKING_NO_POS && this.isCheckDue()) owner.checkJob();
    else owner.randomMove(delta);
    return false;
  }

  private work(): void {
    const { owner } = this;
    this.workTime -= ACTION_INTERVAL;
    if (this.workTime <= 0) {
      this.restTime = this.secondsFrom(2);
      owner.rest();
    } else if (this.isCheckDue()) {
      if (!owner.workBuilding?.hasTask()) owner.workStatus = WorkStatus.LAZY;
      else if (MathUtil.randomRange(1, 10) <= 3) owner.pushAction(new ActionWorkFire(owner));
    }
  }

  private rest(delta: number): void {
    const { owner } = this;
    this.restTime -= ACTION_INTERVAL;
    if (this.restTime > 0) {
      owner.randomMove(delta);
      return;
    }
    const seat = owner.workBuilding?.workPoint.get(owner.workPos);
    if (!seat) {
      this.resume();
      return;
    }
    const walk = new ActionMoveTo(owner, seat.data.pos);
    walk.onFinalize = () => this.resume();
    owner.pushAction(walk);
  }

  /** Back to work. Who has left the map on his way there does not take the seat any more. */
  private resume(): void {
    if (!this.owner.map) return;
    this.workTime = this.secondsFrom(0);
    this.owner.checkJob();
  }

  private isCheckDue(): boolean {
    if (this.checkTimer > 0) {
      this.checkTimer -= ACTION_INTERVAL;
      return false;
    }
    this.checkTimer = CHECK_STATUS_TIME;
    return true;
  }

  /** A random time between two of the set limits, which are in minutes. */
  private secondsFrom(limit: number): number {
    return MathUtil.randomRange(MINUTE * this.hours[limit], MINUTE * this.hours[limit + 1]);
  }
}
