/*
 * Draws one record that may be put on a shelf: its sales, its stars, and either the shop where it
 * already stands or the gain it would bring. A single value, the shelf entry that counts, decides
 * between these two looks. The selection mark is read from the open picker while drawing, and
 * setSelect can change it later without a redraw.
 */
import { app } from '../../../core/app';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getMusicLabelSkin, getRecordQualitySkinByType } from '../../../ui/display/pictures';
import { showRecordStars } from '../../../ui/display/stars';
import { RecordIcon } from '../../../ui/page/cells/RecordIcon';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import type { ShelvedRecord, StoreEntry } from '../stores';

/** A record of the shelf picker, one of the company's own or one that the server describes. */
export interface ShelfRecordRowData {
  readonly cp: {
    readonly id: number;
    readonly temp: Row<'tb_changpian'> | null;
    readonly max_sale: number;
    readonly max_sale_state: number;
    readonly starLv?: number;
  };
  readonly name?: string;
  readonly is_mendian: boolean;
  /** Where it is sold. */
  readonly shop_info?: ShelvedRecord | null;
  /** By how many per cent it would sell better here. */
  readonly add: number;
  readonly mendian_info?: StoreEntry | null;
  readonly sczl?: boolean;
  readonly pos?: number;
}

/** A record that can be put on a shelf. */
export class PveShelfRecordRow extends ItemViewBase {
  override readonly viewName = 'component.MenDianJingYingT_CPKUI';
  /**
   * Made once in onCreate and refilled for each record, so onCreate has to run before the first
   * dataSource.
   */
  private icon!: RecordIcon;

  protected override onCreate(): void {
    this.icon = new RecordIcon(this.view.view_cp);
  }

  override set dataSource(data: ShelfRecordRowData | null) {
    if (!data) return;
    const { view } = this;
    const { cp, name, add, is_mendian, shop_info } = data;
    view.txt_name.innerHTML = name ?? cp.temp?.name ?? '';
    view.image_label.skin = getMusicLabelSkin(cp.temp?.label[0] ?? 0);
    view.image_state.skin = getRecordQualitySkinByType(cp.max_sale_state);
    this.icon.setData(cp.id);
    // shop_info counts only when is_mendian is set. Otherwise it is ignored even if present, and
    // stars and sales come from cp.
    const shelved = is_mendian ? shop_info : null;
    showRecordStars(view.view_star, shelved?.musicStars ?? cp.starLv ?? 0);
    view.box_shop.visible = !!shelved;
    view.box_root.gray = !!shelved;
    const sales = `销量：${TextHelper.sampleNum(shelved?.musicSale ?? cp.max_sale)}`;
    view.txt_sale.innerHTML = sales;
    // A max_sale of 6000 with an add of 20 gives a gain of 1200. A shelved record, or an add of 0,
    // leaves the text empty.
    const gain = shelved ? 0 : (cp.max_sale * add) / 100;
    view.txt_add.innerHTML =
      gain > 0 ? HtmlUtil.addHtmlColor(`(+${TextHelper.sampleNum(gain)})`, UIColor.COLOR_DARK_GREEN) : '';
    if (shelved) view.txt_shop.innerHTML = TemplateStore.getMdjy_shopTempById(shelved.shop_id)?.name ?? '';
    this.setSelect(chosenRecord() === cp.id);
  }

  setSelect(isSelected: boolean): void {
    this.view.image_sel.visible = isSelected;
  }
}

/** The record that is chosen in the picker that is open. */
function chosenRecord(): number {
  const { general } = app.uiRoot;
  const market = general.getPage(PageId.SHICHANGZHANLING_CPK_PAGE) as { cpId?: number } | undefined;
  // A picker with cpId 0 still wins over the market page, since only a missing page or an
  // undefined cpId falls through.
  return general.getPage(PageId.PVE_MENDIAN_CPK)?.cpId ?? market?.cpId ?? 0;
}
