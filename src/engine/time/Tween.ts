import { type Ease, type EaseName, ease as eases } from './ease';
import { type Timer, timer } from './Timer';

interface Motion {
  target: Record<string, unknown>;
  properties: string[];
  from: number[];
  to: number[];
  start: number;
  ms: number;
  ease: Ease;
  done: (() => void) | undefined;
  step: (() => void) | undefined;
  begun: boolean;
  gone: boolean;
}

/** Moves properties of objects over time. Every motion belongs to its target and ends with it. */
export class Tween {
  private motions: Motion[] = [];

  constructor(private readonly time: Timer = timer) {}

  /**
   * Moves properties from what they are when the delay is over to the given values. `step` runs after each
   * change, `done` once after the last.
   */
  to<T extends object>(
    target: T,
    values: { [K in keyof T]?: number },
    ms: number,
    ease: EaseName | Ease = 'linear',
    done?: () => void,
    delay = 0,
    step?: () => void,
  ): void {
    this.motions.push({
      target: target as Record<string, unknown>,
      properties: Object.keys(values),
      from: [],
      to: Object.values(values) as number[],
      start: this.time.elapsed + delay,
      ms,
      ease: typeof ease === 'string' ? eases[ease] : ease,
      done,
      step,
      begun: false,
      gone: false,
    });
  }

  /** Stops all motions of an object where they are; their `done` does not run. */
  clearAll(target: object): void {
    for (const motion of this.motions) if (motion.target === target) motion.gone = true;
  }

  /** One frame of all motions. An error in one of them ends that one alone. */
  update(): void {
    const { elapsed } = this.time;
    const { motions } = this;
    for (let i = 0, count = motions.length; i < count; i++) {
      const motion = motions[i];
      if (motion.target.destroyed) motion.gone = true;
      if (motion.gone || elapsed < motion.start) continue;
      try {
        move(motion, elapsed);
      } catch (error) {
        motion.gone = true;
        console.error('[E] a tween failed', error);
      }
    }
    if (motions.some(isGone)) this.motions = motions.filter(isAlive);
  }

  get size(): number {
    return this.motions.filter(isAlive).length;
  }
}

const isAlive = (motion: Motion) => !motion.gone;
const isGone = (motion: Motion) => motion.gone;

function move(motion: Motion, now: number): void {
  const { target, properties, from, to, ms } = motion;
  if (!motion.begun) {
    motion.begun = true;
    for (const property of properties) from.push(Number(target[property]));
  }
  const time = now - motion.start;
  const isLast = time >= ms;
  for (let i = 0; i < properties.length; i++) {
    target[properties[i]] = isLast ? to[i] : motion.ease(time, from[i], to[i] - from[i], ms);
  }
  motion.step?.();
  if (!isLast || motion.gone) return;
  motion.gone = true;
  motion.done?.();
}

/** The tweens of the running game. */
export const tween = new Tween();
