/*
 * Shows one province of the choice and asks the server for it when tapped. Nothing changes here
 * after the request.
 */
import { app } from '../../../core/app';
import type { Row } from '../../../templates/rows';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';

/** A province to begin in. */
export class PveProvinceCell extends ItemViewBase {
  override readonly viewName = 'component.MenDianJingYingT_XZUI';
  private province = 0;

  protected override onCreate(): void {
    this.scope.tap(this.view.btn_select, this.choose);
  }

  override set dataSource(row: Row<'tb_mdjy_province'> | null | undefined) {
    const { view } = this;
    this.province = row?.id ?? 0;
    // An empty cell is hidden and its province falls back to 0.
    view.visible = !!row;
    if (!row) return;
    view.image_icon.skin = `${AssetPath.ui}shichangzhanling_dt/tu_${row.province_icon}.png`;
    view.txt_name.text = row.name;
    // The list page must know its recommended province before it fills the cells, as the mark is
    // worked out just here.
    view.image_hot.visible = app.uiRoot.general.getPage(PageId.PVE_SELECT_LIST)?.sirst_id === row.id;
  }

  private choose(): void {
    // Once a province is set, further taps send nothing.
    if (app.pveMgr.proviceId === 0) app.network.call_store_select_province(this.province);
  }
}
