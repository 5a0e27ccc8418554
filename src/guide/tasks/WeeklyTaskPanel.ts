/*
 * Lists the tasks of the week under a bar of chests that points open. Opening hands the widgets to
 * the chests, starts watching the player, fills the list and lets its cells grow in one after
 * another. A change of points or tasks goes through updateList, which reads everything anew, while
 * a newly opened chest concerns the chests alone.
 */
import { app } from '../../core/app';
import { type Node, timer, tween } from '../../engine';
import { TabPanelBase } from '../../ui/page/TabPanelBase';
import { ActivityChests, CHESTS, type ChestBar } from './ActivityChests';
import { readTasks, sortTask, WEEKLY } from './tasks';
import { WeeklyTaskRow } from './WeeklyTaskRow';

/** The main quest that is about this very tab. */
const WEEKLY_QUEST = 226;

/** The tasks of the week. */
export class WeeklyTaskPanel extends TabPanelBase<'RenWu_RCUI'> {
  private chests!: ActivityChests;

  protected override onOpen(): void {
    const player = app.player;
    const { view } = this;
    const { box_mz, list_mz } = view;
    box_mz.visible = true;
    list_mz.itemRender = WeeklyTaskRow;
    const bar: ChestBar = {
      bar: view.progressBar_mz,
      points: view.lab_mz_desc,
      chests: CHESTS.map((i) => ({
        box: view[`box_mz_reward${i}`],
        chest: view[`view_mz_award${i}`],
        threshold: view[`label_mz_jd_${i}`],
      })),
      previews: [view.preview_mz_1],
      previewY: 85,
      catcher: view.box_mz_click,
    };
    this.chests = new ActivityChests(bar, WEEKLY);
    this.scope.watch(player, 'WeekTaskExp', this.updateLater);
    this.scope.watch(player, 'DailyTask', this.updateLater);
    this.scope.watch(player, 'DailyTaskBit', () => this.chests.show());
    this.updateList();
    list_mz.cells.forEach((cell, i) => {
      cell.scaleBoth(0);
      // Cells start 80 ms apart: the first after 150 ms, the third after 310 ms.
      timer.once(150 + 80 * i, this, this.grow, [cell], false);
    });
    if (player.GetZhuXianId() === WEEKLY_QUEST) app.network.call_complete_type_task(0);
  }

  protected override onClose(): void {
    this.chests.end();
    // A tween cut off halfway would leave its cell small, so the full size is set by hand.
    for (const cell of this.view.list_mz.cells) {
      tween.clearAll(cell);
      cell.scaleBoth(1);
    }
    this.view.box_mz.visible = false;
  }

  private grow(cell: Node): void {
    tween.to(cell, { scaleX: 1, scaleY: 1 }, 300, 'sineOut');
  }

  private updateLater(): void {
    // Both watchers share this one deferred call.
    timer.callLater(this, this.updateList);
  }

  private updateList(): void {
    const tasks = readTasks(WEEKLY);
    // Without weekly tasks the list keeps its content and the chests do not roll.
    if (tasks.length === 0) return;
    this.view.list_mz.array = sortTask(tasks);
    this.chests.roll();
  }
}
