import type { PointData } from 'pixi.js';
import { MathUtil } from '../../../core/math/MathUtil';
import { pairsOf } from '../../../core/pairs';

/** How a running game stands; times in server seconds. */
export interface Standing {
  readonly now: number;
  readonly end: number;
  readonly bullets: number;
  /** Purchases of bullets, made and allowed. */
  readonly bought: number;
  readonly purchases: number;
  /** A bullet is on its way, or an answer. */
  readonly isBusy: boolean;
}

/** The time is over, or nothing can be fired any more. */
export const isOver = ({ now, end, bullets, bought, purchases, isBusy }: Standing): boolean =>
  end - now <= 0 || (bullets === 0 && bought >= purchases && !isBusy);

/** The direction of a shot, one pixel long; straight up from the pivot itself. */
export function aimAt(pivot: PointData, target: PointData): PointData {
  const [x, y] = [target.x - pivot.x, target.y - pivot.y];
  const length = Math.hypot(x, y);
  return length ? { x: x / length, y: y / length } : { x: 0, y: -1 };
}

/** How far the cannon, which points up by itself, is turned for that: from 90 to 450 degrees. */
export const turnOf = ({ x, y }: PointData): number =>
  90 + (((Math.atan2(y, x) * 180) / Math.PI + 360) % 360);

export interface Won {
  readonly item: number;
  readonly count: number;
}

/** What has been won, "item|count|item|count", with everything once and the best of it first. */
export function listWon(text: string, qualityOf: (item: number) => number): Won[] {
  const parts = text ? text.split('|').map(Number) : [];
  return pairsOf(MathUtil.clearUpReward(parts))
    .map(([item, count]) => ({ item, count }))
    .sort((a, b) => qualityOf(b.item) - qualityOf(a.item) || a.item - b.item);
}
