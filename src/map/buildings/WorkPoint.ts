import { EventDispatcher } from '../../engine/events/EventDispatcher';
import type { KeyPoint } from '../config/mapRecords';
import type { Worker } from '../units/Worker';

export const SeatState = { FREE: 0, ASSIGNED: 1, IN_USE: 2, RELEASED: 3 } as const;
export type SeatState = (typeof SeatState)[keyof typeof SeatState];

/**
 * A seat of a building. Whoever gets it sits down at once; whoever loses it stands up beside it. The picture that
 * moves while somebody works here follows `USER_STATE_CHANGE`.
 */
export class WorkPoint extends EventDispatcher {
  static readonly USER_CHANGE = 'USER_CHANGE';
  static readonly USER_STATE_CHANGE = 'USER_STATE_CHANGE';

  readonly id: number;
  private worker: Worker | undefined;
  private state: SeatState = SeatState.FREE;

  constructor(readonly data: KeyPoint) {
    super();
    this.id = 100 * data.id + data.index;
  }

  get userState(): SeatState {
    return this.state;
  }

  get user(): Worker | undefined {
    return this.worker;
  }
  set user(worker: Worker | undefined) {
    const previous = this.worker;
    if (worker === previous) return;
    this.worker = worker;
    this.state = SeatState.ASSIGNED;
    this.event(WorkPoint.USER_CHANGE);
    previous?.standUp(this.data);
    worker?.sitDown(this.data);
    this.state = worker ? SeatState.IN_USE : SeatState.RELEASED;
    this.event(WorkPoint.USER_STATE_CHANGE);
  }
}
