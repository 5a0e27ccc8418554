/*
 * Draws one reward of the fund event and claims it by its id. The state comes from two places: the
 * number of funds sold decides whether the reward is reached, and the flag of the row whether it
 * is taken. The row is remembered when the data is set, because the tap handler from onCreate
 * needs its id later.
 */
import { app } from '../../../core/app';
import type { Row } from '../../../templates/rows';
import { ItemTipGrid } from '../../../ui/page/cells/ItemTipGrid';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { fundsSold } from '../funds';

/** A reward for everybody. */
export class QmflRow extends ItemViewBase {
  override readonly viewName = 'activity.activity_c.HuoDongDaTingT_QMFLUI';
  private row!: Row<'tb_jijin_fl'>;
  private cells: ItemTipGrid[] = [];

  protected override onCreate(): void {
    const { item_0, item_1, btn_get } = this.view;
    this.cells = [item_0, item_1].map((cell) => new ItemTipGrid(cell));
    this.scope.tap(btn_get, () => app.network.call_jijin_num(this.row.id));
  }

  override set dataSource(row: Row<'tb_jijin_fl'>) {
    const { lab_day, lab_limit, btn_get, img_got } = this.view;
    const { id, num, reward } = row;
    const isReached = fundsSold() >= num;
    // Flags start at 0 and ids at 1: row 1 has flag 0.
    const isTaken = app.activityMgr.GetActJiJinCountFlag(id - 1);
    this.row = row;
    lab_day.text = `本服累计购买次数达到:${num}次`;
    lab_limit.visible = !isReached;
    btn_get.visible = isReached && !isTaken;
    img_got.visible = isReached && isTaken;
    this.cells.forEach((cell, i) => {
      // The reward is a flat list of item and count in turn. With a single pair, cell 1 would need
      // index 3 of a list of length 2, so it is hidden.
      cell.visible = 2 * i + 1 < reward.length;
      cell.setData(reward[2 * i], reward[2 * i + 1]);
    });
  }

  protected override onDestroy(): void {
    // The grids were made by this row in onCreate, so it destroys them itself before its own
    // teardown.
    for (const cell of this.cells) cell.destroy();
    super.onDestroy();
  }
}
