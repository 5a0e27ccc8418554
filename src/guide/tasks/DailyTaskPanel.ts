/*
 * Lists the tasks of the day under the titles of their groups, beside a bar of chests. A change of
 * points or tasks rebuilds the whole list and then rolls the bar, while a change of the chest bits
 * only redraws the chests. Both ways end with followGuide.
 */
import { app } from '../../core/app';
import { timer } from '../../engine';
import { TabPanelBase } from '../../ui/page/TabPanelBase';
import { ActivityChests, CHESTS, type ChestBar } from './ActivityChests';
import { DailyTaskRow } from './DailyTaskRow';
import { followGuide } from './followGuide';
import { TaskGroupTitle } from './TaskGroupTitle';
import { DAILY, readTasks, sortTask, type Task } from './tasks';

const LIST_AFTER = 200;
const MARGIN = 10;
const TITLE_HEIGHT = 60;
const ROW_HEIGHT = 140;

/** The tasks of the day in their groups. */
export class DailyTaskPanel extends TabPanelBase<'RenWu_RCUI'> {
  private chests!: ActivityChests;

  protected override onOpen(): void {
    const player = app.player;
    const { view } = this;
    view.box_rc.visible = true;
    const bar: ChestBar = {
      bar: view.progressBar,
      points: view.lab_desc,
      chests: CHESTS.map((i) => ({
        box: view[`box_reward${i}`],
        chest: view[`view_award${i}`],
        threshold: view[`label_jd_${i}`],
      })),
      previews: [view.preview0, view.preview1],
      previewY: 30,
      catcher: view.box_click,
    };
    this.chests = new ActivityChests(bar, DAILY);
    this.scope.watch(player, 'DailyTaskExp', this.updateLater);
    this.scope.watch(player, 'DailyTask', this.updateLater);
    this.scope.watch(player, 'DailyTaskBit', this.updateChests);
    // The chests are drawn at once, the list a little later.
    timer.once(LIST_AFTER, this, this.updateList);
  }

  protected override onClose(): void {
    this.chests.end();
    this.empty();
    this.view.box_rc.visible = false;
  }

  /** Points and tasks change together. */
  private updateLater(): void {
    timer.callLater(this, this.updateList);
  }

  private updateChests(): void {
    this.chests.show();
    followGuide(true);
  }

  private updateList(): void {
    // A Map keeps the order of insertion, so groups appear in the order in which their first tasks
    // are read.
    const groups = new Map<number, Task[]>();
    for (const task of readTasks(DAILY)) {
      const { group } = task.row;
      groups.set(group, [...(groups.get(group) ?? []), task]);
    }
    // With no tasks at all, the rows on the screen stay and the bar does not roll.
    if (groups.size === 0) return;
    this.empty();
    const { panel_list: panel } = this.view;
    // A group of two tasks has its title at 10 and rows at 70 and 210; the next title follows at
    // 350.
    let y = MARGIN;
    let count = 0;
    for (const [group, tasks] of groups) {
      const title = panel.addChild(new TaskGroupTitle());
      title.setData(group);
      title.y = y;
      y += TITLE_HEIGHT;
      for (const task of sortTask(tasks)) {
        const row = panel.addChild(new DailyTaskRow());
        // The guide finds it by this.
        row.name = `row${count++}`;
        row.dataSource = task;
        row.y = y;
        y += ROW_HEIGHT;
      }
    }
    this.chests.roll();
    followGuide(true);
  }

  private empty(): void {
    // Removing children only detaches them, so each is destroyed as well.
    for (const child of this.view.panel_list.removeChildren()) child.destroy();
  }
}
