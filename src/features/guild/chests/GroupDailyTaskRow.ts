/*
 * Draws a daily task and offers either the way to where it is done or the claim of its reward. A
 * claim changes nothing in the row itself; the page watches the player's flags and builds the list
 * anew when they change.
 */
import { app } from '../../../core/app';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { StringUtil } from '../../../core/text/StringUtil';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { PageId } from '../../../ui/registry/PageId';
import { SystemId } from '../../../ui/registry/SystemId';
import { UIColor } from '../../../ui/registry/UIColor';
import { isOpen } from '../../../ui/root/gates';
import { openPage } from '../../../ui/root/openPage';
import type { DailyTask } from './daily';

/**
 * Second argument of `call_jituan_daily`; the page sends 1 there for a chest.
 */
const TASK = 0;
const PLANTING = 3;
/** Where a task is done, by its type. */
const places: Readonly<Record<number, number>> = {
  1: PageId.GROUP_PVE_MAIN_PAGE,
  2: PageId.GROUP_INVEST_PAGE,
  [PLANTING]: PageId.PLANT_FRIENDS_PAGE,
  4: PageId.GROUP_TALK,
  5: PageId.GROUP_ACTIVITY_BANQUET,
};

/** Something to do for the guild today. */
export class GroupDailyTaskRow extends ItemViewBase {
  override readonly viewName = 'component.JiTuanT_HYBXUI';
  private task: DailyTask | undefined;

  protected override onCreate(): void {
    this.scope.tap(this.view.btn_go, this.go);
    this.scope.tap(this.view.btn_get, this.claim);
  }

  override set dataSource(task: DailyTask | null) {
    if (!task) return;
    this.task = task;
    const { view } = this;
    const { row, progress, isDone, isClaimed } = task;
    const color = isDone ? UIColor.COLOR_DARK_GREEN : UIColor.COLOR_COST_RED;
    view.label_name.text = row.name;
    view.label_point.text = `活跃度+${row.award}`;
    const words = StringUtil.substitute(row.describe, row.target);
    // `dailyTasks` caps the progress at the target, so 7 of 5 reads (5/5).
    view.label_desc.innerHTML = `${words}${HtmlUtil.addHtmlColor(`(${progress}/${row.target})`, color)}`;
    // One of the three shows: on the way, ready to claim, or claimed.
    view.btn_go.visible = !isDone;
    view.btn_get.visible = isDone && !isClaimed;
    view.image_got.visible = isDone && isClaimed;
  }

  private claim(): void {
    if (this.task) app.network.call_jituan_daily(this.task.row.id, TASK);
  }

  private go(): void {
    const type = this.task?.row.type ?? 0;
    const page = places[type];
    // Without a task the type is 0, which has no place, so the tap does nothing. A closed planting
    // system also stops here, before this page would be closed.
    if (page === undefined || (type === PLANTING && !isOpen(SystemId.SYS_QYZS))) return;
    openPage(page);
    app.uiRoot.general.close(PageId.GROUP_HYBX);
  }
}
