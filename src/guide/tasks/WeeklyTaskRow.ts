/*
 * Draws one task of the week, with its progress, rewards and the state that TaskRow picks. The
 * buttons are bound on creation and act on whatever task the row holds when tapped.
 */
import { HtmlTextHelper } from '../../ui/display/HtmlTextHelper';
import { TaskRow } from './TaskRow';
import { progressText, type Task } from './tasks';

const CELL = 82;
const GAP = 8;

export class WeeklyTaskRow extends TaskRow {
  override readonly viewName = 'component.RenWuT_MZUI';

  protected override onCreate(): void {
    this.initGridView('item{0}', 0, 3);
    this.scope.tap(this.view.btn_get, this.claim);
    this.scope.tap(this.view.btn_go, this.go);
  }

  protected show({ row, val }: Task): void {
    const { label_name, label_desc, label_num, box_reward, image_ywc, btn_get, btn_go } = this.view;
    if (row.name) label_name.text = row.name;
    label_desc.text = row.describe;
    HtmlTextHelper.setHtmlText(label_num, progressText(val, row.target));
    this.updateGridView(row.award);
    // The award takes two entries per cell, and the last cell has no gap: four entries give 2 * 82
    // - 8 = 156.
    box_reward.width = (row.award.length / 2) * CELL - GAP;
    this.showState(image_ywc, btn_get, btn_go);
  }
}
