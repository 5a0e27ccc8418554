import type { Action } from './Action';

/** The actions of a creature. Only the last one runs; when it ends, the one before goes on. */
export class ActionStack {
  private readonly actions: Action[] = [];
  /** Changes that were asked for while an action ran, so that it is not removed under itself. */
  private readonly deferred: (() => void)[] = [];
  private isRunning = false;

  get top(): Action | undefined {
    return this.actions.at(-1);
  }
  get length(): number {
    return this.actions.length;
  }
  get isEmpty(): boolean {
    return this.actions.length === 0;
  }

  updateActions(delta: number): void {
    const { top } = this;
    if (!top) throw new Error('action is null');
    this.isRunning = true;
    try {
      if (top.update(delta)) this.actions.pop()?.finalize();
    } finally {
      this.isRunning = false;
    }
    while (this.deferred.length > 0) this.deferred.shift()?.();
    if (this.isEmpty) throw new Error('after update , action is null');
  }

  push(action: Action): void {
    if (this.isRunning) this.deferred.push(() => this.push(action));
    else this.actions.push(action);
  }

  /** Breaks off all actions but the first few, the last one first. */
  clear(keep = 0): void {
    if (this.isRunning) this.deferred.push(() => this.clear(keep));
    else while (this.actions.length > Math.max(keep, 0)) this.actions.pop()?.finalize();
  }
}
