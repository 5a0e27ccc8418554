import { app } from '../../../core/app';
import { ItemGrid } from '../../../ui/page/cells/ItemGrid';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';

/** A day of the week. */
export interface SevenDay {
  /** Today, and the day that is meant, both from 1. */
  cur: number;
  day: number;
  /** What can be won on it. */
  item: number;
  /** The group of its tasks. */
  week: number;
}

/** A day whose tasks can be looked at once it has come. */
export class SevendayDayCell extends ItemViewBase {
  override readonly viewName = 'activity.activity_c.QiRiZhuLi_T4UI';
  private grid!: ItemGrid;

  protected override onCreate(): void {
    this.grid = new ItemGrid(this.view.view_reward, false);
  }

  override set dataSource(data: SevenDay | null) {
    if (!data) return;
    const { box_suo, img_day, img_red } = this.view;
    const { cur, day, item, week } = data;
    box_suo.visible = cur < day;
    img_day.value = `${day}`;
    img_red.visible = app.activityMgr.checkQiriTask(week, day, cur);
    this.grid.setData(item);
  }

  set selected(isSelected: boolean) {
    this.view.box_select.visible = isSelected;
  }

  protected override onDestroy(): void {
    this.grid?.destroy();
    super.onDestroy();
  }
}
