/*
 * Shows one material with its picture, the amount owned, its name and the taste it adds. The row
 * keeps no selection of its own: the owner passes isSelected and a select callback with each
 * Material, and has to hand over new data for a changed selection to show.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemTipGrid } from '../../../ui/page/cells/ItemTipGrid';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';

/**
 * The template row together with the state of the choice, which the list's owner holds.
 */
export interface Material {
  readonly row: Row<'tb_jt_material'>;
  readonly isSelected: boolean;
  readonly select: () => void;
}

/** Something for the hotpot. */
export class GroupBanquetMaterialRow extends ItemViewBase {
  override readonly viewName = 'component.JiTuanYanXiT_YXCBUI';
  private cell: ItemTipGrid | undefined;

  protected override onCreate(): void {
    this.cell = new ItemTipGrid(this.view.view_grid);
    // The cell is made by hand from a part of the view, so its destruction is tied to the row's
    // scope.
    this.scope.add(() => this.cell?.destroy());
  }

  /**
   * A reused row sets all its fields anew, so nothing of the material before stays behind.
   */
  override set dataSource(material: Material | null) {
    if (!material) return;
    const { view } = this;
    const { row, isSelected, select } = material;
    const { item_id, add_exp } = row;
    // The first tap on its picture selects it, the next one tells about it.
    this.cell?.setData(item_id, 0, false, false, isSelected ? null : select);
    view.label_haveNum.text = `拥有:${TextHelper.sampleNum(app.itemMgr.getMaterialCount(item_id))}`;
    view.label_desc.text = TextHelper.getLimitStr(TemplateStore.getItemTempById(item_id)?.name, 12);
    view.label_add.text = `美味值：+${add_exp}`;
    view.image_select.visible = isSelected;
  }
}
