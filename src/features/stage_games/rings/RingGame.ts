export const MISS = 0;
export const GOOD = 1;
export const PERFECT = 2;
export type Judgement = typeof MISS | typeof GOOD | typeof PERFECT;

// Radius of a ring in pixels: where it begins, where it counts, and where it is lost.
const MAX_RADIUS = 370;
export const RANGE_1 = 250;
const RANGE_2 = 130;
const RANGE_3 = 30;
/** Pixels that a ring shrinks at most in a sixtieth of a second, and what that grows by in each second. */
const MAX_SPEED = 6.3;
const ADD_SPEED = 7.7;
/** Milliseconds from one ring to the next. */
export const INTERVAL = 1200;

const RATE = 60;
const SPEED_UP = MAX_SPEED / ADD_SPEED;

/** The radius so many milliseconds after a ring has begun. */
export function radiusAt(ms: number): number {
  const seconds = Math.max(ms, 0) / 1000;
  const faster = Math.min(seconds, SPEED_UP);
  const way = RATE * ((ADD_SPEED * faster ** 2) / 2 + MAX_SPEED * (seconds - faster));
  return Math.max(MAX_RADIUS - way, 0);
}

/** When a ring has shrunk to a radius, for any beyond the time in which it gets faster. */
const timeOf = (radius: number): number => 1000 * (SPEED_UP / 2 + (MAX_RADIUS - radius) / RATE / MAX_SPEED);

/** Milliseconds after which a hit is perfect, and after which there is none. */
export const PERFECT_FROM = timeOf(RANGE_2);
export const LOST_AFTER = timeOf(RANGE_3);

export function judge(radius: number): Judgement {
  if (radius <= RANGE_3 || radius > RANGE_1) return MISS;
  return radius <= RANGE_2 ? PERFECT : GOOD;
}

/** Rings that shrink one after another. Times count from the start of the game, whatever frames there are. */
export class RingGame {
  readonly judged: Judgement[] = [];

  constructor(readonly count: number) {}

  get isOver(): boolean {
    return this.judged.length >= this.count;
  }

  /** The radius of a ring; none before it begins. */
  radius(ring: number, time: number): number | undefined {
    const age = time - INTERVAL * ring;
    return age < 0 ? undefined : radiusAt(age);
  }

  /** When the next ring will be perfect. */
  get nextPerfect(): number {
    return INTERVAL * this.judged.length + PERFECT_FROM;
  }

  /** Rings that have been lost by a time are missed. Returns how many. */
  advance(time: number): number {
    let lost = 0;
    while (!this.isOver && time - INTERVAL * this.judged.length > LOST_AFTER) {
      this.judged.push(MISS);
      lost++;
    }
    return lost;
  }

  /** A tap takes the oldest ring, even one that has not begun. None is left after the last. */
  tap(time: number): Judgement | undefined {
    if (this.isOver) return undefined;
    const judgement = judge(this.radius(this.judged.length, time) ?? MAX_RADIUS);
    this.judged.push(judgement);
    return judgement;
  }
}
