const MOST_LATE = 1000;

/**
 * The time of the current frame in milliseconds since the epoch: the same value all through a frame.
 * It never runs backwards when the device's clock is set back, and follows when that is ahead, as after sleep.
 */
export class Clock {
  now: number;
  /** Milliseconds that the current frame lasted. */
  delta = 0;
  /** The frames so far, and the milliseconds that they lasted together. */
  frame = 0;
  elapsed = 0;
  /** How long the two frames before lasted. */
  private readonly before = [0, 0];
  private source: () => number;

  constructor(source = monotonicEpoch()) {
    this.source = source;
    this.now = source();
  }

  /** All taps until then have reached the game: after a slow frame two others may come before its touches. */
  get heard(): number {
    return this.now - this.delta - this.before[0] - this.before[1];
  }

  /** Begins a new frame. */
  tick(): void {
    this.advanceTo(Math.max(this.now, this.source()));
  }

  /** The moment of a browser's event, which lies between two frames, or further back when the device was busy. */
  timeOf(timeStamp: number): number {
    const age = performance.now() - timeStamp;
    // Some web views count from another start.
    return this.source() - (age > 0 && age < MOST_LATE ? age : 0);
  }

  /** Takes the clock into the hands of a test: from now on time moves only by `step`. */
  manual(now = this.now): void {
    this.now = now;
    this.source = () => this.now;
  }

  step(ms: number): void {
    this.advanceTo(this.now + ms);
  }

  /** Back to the time of the device. */
  automatic(): void {
    this.source = monotonicEpoch();
    this.now = this.source();
  }

  private advanceTo(now: number): void {
    this.before[1] = this.before[0];
    this.before[0] = this.delta;
    this.delta = now - this.now;
    this.now = now;
    this.elapsed += this.delta;
    this.frame++;
  }
}

function monotonicEpoch(): () => number {
  let offset = Date.now() - performance.now();
  return () => {
    const monotonic = performance.now() + offset;
    const wall = Date.now();
    // A device that slept holds its counter: catch up. A wall clock set back is ignored.
    if (wall - monotonic > 1000) offset += wall - monotonic;
    return Math.max(monotonic, performance.now() + offset);
  };
}

/** The one clock of the running game. */
export const clock = new Clock();
