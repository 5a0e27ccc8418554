/*
 * Draws one record into a cell, and sends that same record through app.pveMgr when the select
 * button is tapped. The dataSource setter keeps each record before it draws, so the tap handler,
 * set up once in onCreate, sends whichever record the cell holds at that moment.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getMusicLabelSkin } from '../../../ui/display/pictures';
import { RecordIcon } from '../../../ui/page/cells/RecordIcon';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PveMgr } from '../PveMgr';

/** The player's best record of a genre. */
export interface GenreRecord {
  readonly id: number;
  readonly name: string;
  readonly sale: number;
  readonly state: number;
}

export class PveRecordStyleCell extends ItemViewBase {
  override readonly viewName = 'component.MenDianJingYingT_CPDLUI';
  private data: GenreRecord | null = null;

  protected override onCreate(): void {
    this.scope.tap(this.view.btn_select, () => app.pveMgr.sendHandel(PveMgr.DRSC_CPXZ, this.data));
  }

  override set dataSource(data: GenreRecord | null) {
    this.data = data;
    // A null replaces the kept record but leaves the old picture as it was; a tap would then send
    // null.
    if (!data) return;
    const { view } = this;
    new RecordIcon(view.view_cp).setData(data.id);
    view.image_state.skin = `${AssetPath.ui}tongyong/item_pingduan${data.state}.png`;
    view.image_label.skin = getMusicLabelSkin(TemplateStore.getChangpianTempById(data.id)?.label[0] ?? 0);
    view.txt_name.text = data.name;
    view.txt_sale.text = TextHelper.sampleNum(data.sale);
  }
}
