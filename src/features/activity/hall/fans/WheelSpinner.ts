import { EventDispatcher } from '../../../../engine';

const TURN = 360;

/** How a wheel turns: ever faster up to its top speed, and just as evenly down again to the slot on which it stops. */
export class WheelSpinner extends EventDispatcher {
  static readonly EVENT_STOP = 'event_stop';

  /** Degrees to go, 0 at rest. */
  private target = 0;
  private elapsed = 0;

  /** Full turns before the last one, degrees a second, degrees a second more in each second, slots of the same size. */
  constructor(
    private readonly turns = 2,
    private readonly topSpeed = 1000,
    private readonly acceleration = 600,
    private readonly slots = 10,
  ) {
    super();
  }

  get isPlaying(): boolean {
    return this.target > 0;
  }

  play(slot: number): void {
    if (this.isPlaying || !(slot >= 0 && slot < this.slots)) return;
    // Too few turns would leave no way for slowing down.
    const least = this.topSpeed ** 2 / this.acceleration;
    this.target = TURN * this.turns + (TURN * slot) / this.slots;
    while (this.target < least) this.target += TURN;
    this.elapsed = 0;
  }

  /** Lets milliseconds pass and tells how far the wheel has turned, in degrees; -1 at rest. */
  getRotation(ms: number): number {
    if (!this.isPlaying) return -1;
    const { target, topSpeed, acceleration } = this;
    const ramp = topSpeed / acceleration;
    const length = ramp + target / topSpeed;
    this.elapsed += ms / 1000;
    const left = length - this.elapsed;
    if (left <= 0) {
      this.target = 0;
      this.event(WheelSpinner.EVENT_STOP);
      return target;
    }
    if (this.elapsed < ramp) return (acceleration * this.elapsed ** 2) / 2;
    if (left < ramp) return target - (acceleration * left ** 2) / 2;
    return topSpeed * (this.elapsed - ramp / 2);
  }
}
