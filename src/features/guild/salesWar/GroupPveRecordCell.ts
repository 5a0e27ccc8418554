/*
 * Fills a record card for records that the guild can sell. onCreate prepares the view, building
 * the icon and hiding the parts not used here; after that each row assigned to dataSource refills
 * the same view. The icon has to exist before the first row comes in.
 */
import { TextHelper } from '../../../core/text/TextHelper';
import { escapeMarkup } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getMusicLabelSkin, getRecordQualitySkinByType } from '../../../ui/display/pictures';
import { RecordIcon } from '../../../ui/page/cells/RecordIcon';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';

/** A record that can be sold for the guild. */
export interface SalesRecord {
  /** By which the server knows it. */
  readonly code_id: number;
  /** The song. */
  readonly id: number;
  readonly name: string;
  readonly sale: number;
  /** How well it sells, from 1 to 6. */
  readonly state: number;
}

const LINE = 22;

interface RecordRow {
  readonly record: SalesRecord;
  readonly isSelected: boolean;
}

export class GroupPveRecordCell extends ItemViewBase {
  override readonly viewName = 'component.MenDianJingYingT_CPKUI';
  private icon!: RecordIcon;

  /**
   * The shift of txt_sale is relative, so a second run on the same view would raise it by another
   * 22.
   */
  protected override onCreate(): void {
    const { view } = this;
    this.icon = new RecordIcon(view.view_cp);
    for (const unused of [view.txt_add, view.btn_select, view.box_shop, view.view_star])
      unused.visible = false;
    // In the place of the stars.
    view.txt_sale.y -= LINE;
  }

  override set dataSource(row: RecordRow | null) {
    if (!row) return;
    const { view } = this;
    const { record, isSelected } = row;
    this.icon.setData(record.id);
    // A record without a template or without labels gets the skin for label 0.
    view.image_label.skin = getMusicLabelSkin(TemplateStore.getChangpianTempById(record.id)?.label[0] ?? 0);
    // The name goes into an HTML field, so markup characters in it must be escaped or they would
    // be parsed.
    view.txt_name.innerHTML = escapeMarkup(record.name);
    view.txt_sale.innerHTML = `销量：${TextHelper.sampleNum(record.sale)}`;
    view.image_state.skin = getRecordQualitySkinByType(record.state);
    view.image_sel.visible = isSelected;
  }

  protected override onDestroy(): void {
    // The optional call covers a cell that is destroyed before onCreate has built the icon.
    this.icon?.clear();
    super.onDestroy();
  }
}
