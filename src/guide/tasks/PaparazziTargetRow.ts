/*
 * Draws one Haul as a row with name, note, progress and item cell. onCreate makes the cell, so it
 * has to run before dataSource is set.
 */
import { TextHelper } from '../../core/text/TextHelper';
import type { Row } from '../../templates/rows';
import { ItemTipGrid } from '../../ui/page/cells/ItemTipGrid';
import { ItemViewBase } from '../../ui/page/ItemViewBase';

/** What the paparazzi bring in of an item. */
export interface Haul {
  item: Row<'tb_item'>;
  note: string;
  /** Follows from the targets themselves. */
  isFromTargets: boolean;
  most: number;
  gathered: number;
}

const GAP = 10;

export class PaparazziTargetRow extends ItemViewBase {
  override readonly viewName = 'component.RenWuT_GZUI';
  private cell!: ItemTipGrid;

  override set dataSource(haul: Haul | undefined) {
    // Undefined leaves the row as it was.
    if (!haul) return;
    const { lab_task, lab_des, lab_jd, pro, img_md } = this.view;
    const { item, note, isFromTargets, most, gathered } = haul;
    lab_task.text = item.name;
    lab_des.text = note;
    // The width is that of the name just set, so the text must be assigned first.
    lab_des.x = lab_task.x + lab_task.textWidth + GAP;
    lab_jd.text = `${TextHelper.sampleNum(gathered)}/${TextHelper.sampleNum(most)}`;
    // A limit of 0 gives an empty bar; more than the limit fills it, while the label shows the
    // real amount.
    pro.value = most > 0 ? Math.min(gathered / most, 1) : 0;
    img_md.visible = isFromTargets;
    this.cell.setData(item, 0);
  }

  protected override onCreate(): void {
    this.cell = new ItemTipGrid(this.view.view_reward);
    this.scope.add(() => this.cell.destroy());
  }
}
