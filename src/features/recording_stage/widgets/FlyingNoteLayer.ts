/*
 * Moves small nodes over a page and keeps them for later use. `take` brings a node into `flying`,
 * and `freeNode` moves it on to `free`. Nodes from `showNode` return by themselves on arrival,
 * while those from `dropNode` stay until the caller frees them or `clear` runs.
 */
import { app } from '../../../core/app';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import type { Sound } from '../../../core/assets/sounds';
import { MathUtil } from '../../../core/math/MathUtil';
import { Box, host, tween } from '../../../engine';
import type { FlyingNode } from './FlyingNode';

const DROP = 30;

/** Lets notes or banknotes fly over a page. They are used again. */
export class FlyingNoteLayer<T extends FlyingNode = FlyingNode> extends Box {
  private readonly flying = new Set<T>();
  private readonly free: T[] = [];

  constructor(private readonly kind: new () => T) {
    super();
    // Taps go through to the page below.
    this.mouseEnabled = false;
  }

  /** A node falls onto a point, and stays there for whoever dropped it. */
  dropNode(x: number, y: number): T {
    const node = this.take(x, y - DROP);
    tween.to(node, { y }, 300, 'bounceOut');
    return node;
  }

  /** Some nodes burst from a point, in any direction by default, and fly to another; `onEach` runs as each arrives. */
  showNode(
    count: number,
    radius: number,
    x: number,
    y: number,
    toX: number,
    toY: number,
    angle = -1,
    onEach?: (() => void) | null,
    sound: Sound | null = SoundMgr.SOUND_20,
  ): void {
    for (let i = 0; i < count; i++) {
      const node = this.take(x, y);
      // -1 means a random direction, so it cannot serve as an angle in radians.
      const way = angle === -1 ? 2 * Math.PI * host.random() : angle;
      const wait = MathUtil.randomRange(0, 120);
      // The flight begins 200 to 350 ms after the burst does. A node thus arrives between 600 and
      // 1270 ms after the call.
      const start = wait + 200 + MathUtil.randomRange(0, 150);
      const ms = MathUtil.randomRange(400, 800);
      const near = { x: x + radius * Math.cos(way), y: y + radius * Math.sin(way) };
      tween.to(node, near, 250, 'sineOut', undefined, wait);
      tween.to(node, { x: toX }, ms, 'sineIn', undefined, start);
      const land = () => {
        // Freed first, so `onEach` may already use the node again.
        this.freeNode(node);
        onEach?.();
      };
      // Linear here and eased in x, which bends the path.
      tween.to(node, { y: toY }, ms, 'linear', land, start);
    }
    if (sound) app.soundMgr.playSound(sound);
  }

  freeNode(node: T): void {
    // A second call for the same node does nothing; otherwise it would be in `free` twice and be
    // given out twice.
    if (!this.flying.delete(node)) return;
    tween.clearAll(node);
    node.removeSelf();
    this.free.push(node);
  }

  clear(): void {
    // Their flights are cut short, so `onEach` does not run for them.
    for (const node of [...this.flying]) this.freeNode(node);
  }

  protected override onDestroy(): void {
    // Free nodes are no longer children of the layer, so they must be destroyed here.
    for (const node of this.free) node.destroy();
    this.free.length = 0;
    super.onDestroy();
  }

  private take(x: number, y: number): T {
    const node = this.free.pop() ?? new this.kind();
    node.init();
    node.position.set(x, y);
    this.flying.add(node);
    return this.addChild(node);
  }
}
