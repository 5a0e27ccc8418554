import { app } from '../../core/app';
import type { Node } from '../../engine';
import { ItemViewBase } from '../../ui/page/ItemViewBase';
import { isReached, type Task } from './tasks';
import { goToTask } from './taskWays';

/** A task in a list: it is claimed, can be claimed, or leads to where it is done. */
export abstract class TaskRow extends ItemViewBase {
  protected task!: Task;

  override get dataSource(): Task {
    return this.task;
  }
  override set dataSource(task: Task | undefined) {
    if (!task) return;
    this.task = task;
    this.show(task);
  }

  protected abstract show(task: Task): void;

  /** One of the three is seen. */
  protected showState(claimed: Node, claim: Node, go: Node): void {
    const { task } = this;
    claimed.visible = task.isClaimed;
    claim.visible = !task.isClaimed && isReached(task);
    go.visible = !task.isClaimed && !isReached(task);
  }

  protected claim(): void {
    app.network.call_complete_daily_task(this.task.row.id);
  }

  protected go(): void {
    goToTask(this.task.row as Task['row'] & { hud: number });
  }
}
