import type { Node } from '../display/Node';
import { stage } from '../display/Stage';
import { timer } from '../time/Timer';

export interface Animated {
  /** Moves on by some milliseconds of game time. */
  advance(ms: number): void;
}

const loopsOf = new WeakMap<Node, Set<StageLoop>>();

/** Moves an animation on, each frame that its node is on the stage. Time elsewhere does not count. */
export class StageLoop {
  private last = 0;
  private isAwake = false;

  constructor(
    private readonly node: Node,
    private readonly animated: Animated,
  ) {}

  start(): void {
    this.stop();
    if (this.node.destroyed) return;
    const loops = loopsOf.get(this.node) ?? new Set();
    loopsOf.set(this.node, loops.add(this));
    // PixiJS calls it before drawing whatever is on the stage: only so does a node learn that it has come there.
    this.node.onRender = () => {
      for (const loop of loops) loop.wake();
    };
    if (stage.holds(this.node)) this.wake();
  }

  stop(): void {
    this.sleep();
    const loops = loopsOf.get(this.node);
    if (loops?.delete(this) && loops.size === 0 && !this.node.destroyed) this.node.onRender = null;
  }

  private wake(): void {
    if (this.isAwake) return;
    this.isAwake = true;
    this.last = timer.elapsed;
    timer.frameLoop(1, this, this.run);
  }

  private sleep(): void {
    if (!this.isAwake) return;
    this.isAwake = false;
    timer.clear(this, this.run);
  }

  private run(): void {
    if (!stage.holds(this.node)) {
      this.sleep();
      return;
    }
    const now = timer.elapsed;
    const ms = now - this.last;
    this.last = now;
    this.animated.advance(ms);
  }
}
