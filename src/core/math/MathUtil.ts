import { host } from '../../engine/platform/host';
import { pairsOf } from '../pairs';

// biome-ignore lint/complexity/noStaticOnlyClass: the game calculates through these names
export class MathUtil {
  /** A random whole number from `min` to `max`, both included. */
  static randomRange(min: number, max: number): number {
    return Math.floor((max - min + 1) * host.random()) + min;
  }

  /** `count` different numbers from `from` up to `to`, which is not among them, in random order. */
  static randomRangeArr(from: number, to: number, count: number): number[] {
    const list = range(from, to);
    for (let i = list.length - 1; i > 0; i--) {
      const other = MathUtil.randomRange(0, i);
      [list[i], list[other]] = [list[other], list[i]];
    }
    list.length = count;
    return list;
  }

  /** One of the numbers from `from` up to `to`, which is not among them, but not `excluded`. */
  static randomRangeNum(from: number, to: number, excluded: number): number | undefined {
    return MathUtil.randomRangeArr2(from, to, [excluded]);
  }

  static randomRangeArr2(from: number, to: number, excluded: readonly number[]): number | undefined {
    const left = range(from, to).filter((value) => !excluded.includes(value));
    return left[MathUtil.randomRange(0, left.length - 1)];
  }

  static randomBoolen(): boolean {
    return host.random() < 0.5;
  }

  static parseInt(value: number): number {
    return Math.trunc(value);
  }

  /** The value as a signed word of 32 bits. */
  static toInt(value: number): number {
    return value | 0;
  }

  static getDistance(x1: number, y1: number, x2: number, y2: number): number {
    return Math.hypot(x2 - x1, y2 - y1);
  }

  /** The direction from the first point to the second, 0 up to 2π. */
  static getAngle(x1: number, y1: number, x2: number, y2: number): number {
    const angle = Math.atan2(y2 - y1, x2 - x1);
    return angle < 0 ? angle + 2 * Math.PI : angle;
  }

  /** Whole degrees. */
  static getRotation(radians: number): number {
    return Math.round((180 * radians) / Math.PI);
  }

  static getRadiusByBox(width: number, height: number): number {
    return Math.hypot(width, height) / 2;
  }

  /** Adds up what a list of rewards, [id, count, id, count …], names more than once. */
  static clearUpReward(rewards: readonly number[]): number[] {
    const counts = new Map<number, number>();
    for (const [item, count] of pairsOf(rewards)) counts.set(item, (counts.get(item) ?? 0) + count);
    return [...counts].flat();
  }
}

const range = (from: number, to: number) =>
  Array.from({ length: Math.max(to - from, 0) }, (_, i) => from + i);
