import type { PointData } from 'pixi.js';
import { logd, loge } from '../../core/log';
import { Image, type Node } from '../../engine';

type Check = (...args: any[]) => boolean;

interface RedPointEntry {
  page: { readonly isOpened: boolean } | null | undefined;
  target: Node;
  caller: unknown;
  check: Check;
  offset: PointData;
  /** Passes between two checks, and passes left. */
  period: number;
  countdown: number;
  cover: (Node & { isOpened?: boolean }) | null | undefined;
  args: readonly unknown[];
  dot: Image | undefined;
}

const MIN_CHECKTIME = 1000;
const SKIN = 'ui/hud/tu_tips1.png';

/**
 * Shows red dots where something waits for the player. Pages name a node and a function that tells whether it needs a
 * dot; their checks go when they close.
 */
export class RedPoint {
  private readonly entries = new Map<number, RedPointEntry>();
  private next = 0;
  private wait = 0;

  /**
   * Adds a check and returns its number. It runs soon, then every `period` seconds, and whenever its node appears;
   * pages that ask for it after each change let an hour pass.
   * `offset` is the place of the dot in the node; nothing is shown while `cover` is. `check` gets `args` and the node.
   */
  addCheckInfo(
    page: RedPointEntry['page'],
    target: Node,
    caller: unknown,
    check: Check,
    offset: PointData = { x: target.width - 38, y: 0 },
    period = 1,
    cover: RedPointEntry['cover'] = null,
    args: readonly unknown[] = [],
  ): number {
    for (const [index, entry] of this.entries) {
      const { x, y } = entry.offset;
      if (entry.check !== check || entry.target !== target || x !== offset.x || y !== offset.y) continue;
      logd('addCheckInfo', '该检测数据已存在');
      return index;
    }
    const entry = { page, target, caller, check, offset, period, countdown: 0, cover, args, dot: undefined };
    this.entries.set(this.next, entry);
    return this.next++;
  }

  /** Makes the dot true at once, after something has changed. */
  checkTargetNow(index: number): void {
    const entry = this.entries.get(index);
    if (!entry) return;
    entry.countdown = 0;
    this.checkSingleInfo(index, entry);
  }

  removeCheckInfo(index: number): void {
    this.entries.get(index)?.dot?.destroy();
    this.entries.delete(index);
  }

  /** Runs the checks that are due, once a second. */
  update(elapsed: number): void {
    this.wait -= elapsed;
    if (this.wait > 0) return;
    this.wait = MIN_CHECKTIME;
    for (const [index, entry] of this.entries) this.checkSingleInfo(index, entry);
  }

  dispose(): void {
    for (const index of this.entries.keys()) this.removeCheckInfo(index);
  }

  private checkSingleInfo(index: number, entry: RedPointEntry): void {
    const { page, target, cover } = entry;
    if (page && !page.isOpened) {
      this.removeCheckInfo(index);
      return;
    }
    if (!target.parent || !target.visible || cover?.visible || cover?.isOpened) {
      entry.dot?.removeSelf();
      entry.countdown = 0;
      return;
    }
    if (--entry.countdown > 0) return;
    entry.countdown = entry.period;
    if (isDue(entry)) target.addChild(dotOf(entry));
    else entry.dot?.removeSelf();
  }
}

/** A check that fails shows no dot, and keeps none of the others from running. */
function isDue({ check, caller, args, target }: RedPointEntry): boolean {
  try {
    return check.call(caller, ...args, target);
  } catch (error) {
    loge('the check of a red dot failed', error);
    return false;
  }
}

function dotOf(entry: RedPointEntry): Image {
  entry.dot ??= new Image(SKIN);
  entry.dot.position.set(entry.offset.x - 10, entry.offset.y + 10);
  return entry.dot;
}
