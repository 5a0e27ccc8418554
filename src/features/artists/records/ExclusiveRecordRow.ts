/*
 * Shows one record of an artist in a list and handles its buttons. Assigning dataSource stores the
 * record and picks one of four states: active, ready to activate, for sale, or only to be looked
 * at. The getters and the press handlers read the stored record, so a press acts on the one
 * assigned last. Activating and buying only send a request; the row changes when its data is
 * assigned again.
 */
import { app } from '../../../core/app';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getMusicLabelSkin, getSkinByAttrType } from '../../../ui/display/pictures';
import { RecordIcon } from '../../../ui/page/cells/RecordIcon';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { showPrice } from '../../../ui/popups/purchase/showPrice';
import { PageId } from '../../../ui/registry/PageId';
import type { StarData } from '../StarData';
import { recordBonuses } from './recordBonuses';

const BOXES = [0, 1];
/** The first source of what is sold for its own price. */
const SOLD = 0;

/** A record that suits an artist, by its place among them. */
export interface ExclusiveRecord {
  star: StarData;
  cpId: number;
  /**
   * Place in the artist's only_collect list, from 0. It selects the activation bit and is sent to
   * the server, so it has to be taken before the records are sorted.
   */
  idx: number;
}

export const isActive = ({ star, idx }: ExclusiveRecord): boolean =>
  app.starMgr.GetStarExclusiveBit(star.index, idx);
export const isOwned = ({ cpId }: ExclusiveRecord): boolean => app.musicRecordMgr.isGetRecordById(cpId);

export class ExclusiveRecordRow extends ItemViewBase {
  override readonly viewName = 'component.YiRenT_ZSCPUI';
  private record!: ExclusiveRecord;
  private icon!: RecordIcon;

  protected override onCreate(): void {
    const { view, scope } = this;
    this.icon = new RecordIcon(view.view_cp);
    scope.tap(view.btn_active, this.activate);
    scope.tap(view.btn_buy, this.buy);
    for (const way of [view.view_cp, view.btn_check]) scope.tap(way, this.showRecord);
  }

  override set dataSource(record: ExclusiveRecord) {
    const { view } = this;
    const { cpId } = record;
    const [active, owned] = [isActive(record), isOwned(record)];
    // Has to come before showTexts and the price getter, which read the record from this field.
    this.record = record;
    this.showTexts();
    // Record ids count from 1 and places from 0: record 1 has its stars at place 0.
    this.icon.setData(cpId, app.musicRecordMgr.GetMusicStar(cpId - 1), false, !owned);
    // An empty price hides the buy button. For a record that is not owned it brings up the check
    // button instead.
    const price = active || owned ? [] : this.price;
    view.image_got.visible = active;
    view.btn_active.visible = !active && owned;
    view.btn_buy.visible = price.length > 0;
    view.btn_check.visible = !active && !owned && price.length === 0;
    if (price.length) showPrice(this.view.image_cost, this.view.label_price, price);
  }

  private get item() {
    return TemplateStore.getItemTempById(TemplateStore.getChangpianTempById(this.record.cpId)?.type ?? 0);
  }

  /** What the record is sold for, nothing if it is not. */
  private get price(): readonly number[] {
    const { item } = this;
    return item?.come[0] === SOLD ? item.buy_price : [];
  }

  private showTexts(): void {
    const { view } = this;
    const { cpId, star } = this.record;
    const row = TemplateStore.getChangpianTempById(cpId);
    const bonuses = row ? recordBonuses(row, star.starTemp!) : [];
    view.txt_name.text = row?.name ?? '';
    view.image_type.skin = row ? getMusicLabelSkin(row.label[0]) : '';
    for (const i of BOXES) {
      // With a single bonus, box 0 is filled and box 1 is hidden, its old contents left as they
      // are.
      view[`box_attr_${i}`].visible = i < bonuses.length;
      if (i >= bonuses.length) continue;
      const [type, add] = bonuses[i];
      view[`image_attr_${i}`].skin = getSkinByAttrType(type);
      view[`txt_attr_${i}`].text = `+${add}`;
    }
  }

  private activate(): void {
    const { record } = this;
    if (isOwned(record)) app.network.call_star_music_exclusive(record.star.starId, record.idx);
    else app.showTip('尚未获得该唱片');
  }

  private buy(): void {
    const { item } = this;
    // The request carries the id of the item that sells the record, not the record's own id.
    if (item && app.itemMgr.checkItemCount(item.buy_price)) app.network.call_buy_music(item.id);
  }

  private showRecord(): void {
    const { general } = app.uiRoot;
    const { cpId } = this.record;
    const page = general.getPage(PageId.STAR_CP_COLLECT_PAGE);
    if (page) general.open(PageId.TUJIAN_RECORD_XQ_PAGE, (opened) => opened.setData(cpId), null, page.view);
  }
}
