/*
 * Draws one row of either ranking, with the type of the row deciding between a record with its
 * sales and a company's total. The list reuses its row views, so each assignment of dataSource
 * sets both halves anew and ends the highlight of the former row before it may start another. Only
 * the player's own row in the company ranking is highlighted, after a short delay.
 */
import { TextHelper } from '../../../../../core/text/TextHelper';
import { timer } from '../../../../../engine';
import { HtmlTextHelper } from '../../../../../ui/display/HtmlTextHelper';
import { showMedal } from '../../../../../ui/display/showMedal';
import { RecordIcon } from '../../../../../ui/page/cells/RecordIcon';
import { HeadNameCell } from '../../../../../ui/page/HeadNameCell';
import { ItemViewBase } from '../../../../../ui/page/ItemViewBase';
import { UIColor } from '../../../../../ui/registry/UIColor';
import { recordTitle } from '../../../../publishing/recordTitle';
import type { SingerRankInfo } from '../../contest';

const [TYPE_DQ, TYPE_XL] = [0, 1];
const [NAME_WIDTH, RECORD_WIDTH] = [8, 7];
const DARK = '#5b3a1e';
const GLOW_AFTER = 300;

/** A place in the rankings: a record, or a company with all that it has sold. */
export class SingerRankRow extends ItemViewBase {
  static readonly TYPE_DQ = TYPE_DQ;
  static readonly TYPE_XL = TYPE_XL;

  override readonly viewName = 'component.PingJiangT_YYDJS1UI';
  private head!: HeadNameCell;
  private record!: RecordIcon;

  protected override onCreate(): void {
    this.head = new HeadNameCell(this.view.view_head);
    this.record = new RecordIcon(this.view.view_cp);
  }

  override set dataSource(row: SingerRankInfo | null) {
    // An empty assignment leaves the view as it was.
    if (!row) return;
    const { view } = this;
    const isRecord = row.type === TYPE_DQ;
    const color = row.isMine ? UIColor.COLOR_ORANGE : DARK;
    // Both boxes are set each time, as the same view may have shown the other type before.
    view.box_cp.visible = isRecord;
    view.box_sale.visible = !isRecord;
    this.head.setData(row.head);
    view.label_name.text = TextHelper.getPlayerName(row.name, false, NAME_WIDTH);
    view.label_name.color = view.label_total.color = color;
    showMedal(row.index, view.image_rank, view.image_bg, view.label_rank);
    // Has to precede the check for the player's own row: a view that moves on from his row to
    // another company would otherwise keep glowing, or start to when the timer fires.
    this.stopGlow();
    if (isRecord) this.showRecord(row);
    else view.label_total.text = `总销量：${TextHelper.sampleNum(row.totalSale)}`;
    if (isRecord || !row.isMine) return;
    view.image_mine.visible = true;
    timer.once(GLOW_AFTER, this, this.glow);
  }

  private showRecord({ cpID, cpName, cpSale, starLv, isGold, compound_info }: SingerRankInfo): void {
    const { label_cpName, label_cpSale } = this.view;
    // Star level and gold mark are passed on here alone; the company rows do not show them.
    this.record.setData(cpID, starLv, isGold, false, compound_info);
    HtmlTextHelper.setHtmlText(label_cpName, recordTitle(cpName, RECORD_WIDTH));
    label_cpSale.text = `销量：${TextHelper.sampleNum(cpSale)}`;
  }

  private glow(): void {
    this.view.ani1.play();
  }

  private stopGlow(): void {
    // The timer is cleared along with the animation, since the row may change within the 300
    // before the glow begins.
    timer.clear(this, this.glow);
    this.view.ani1.stop();
    this.view.image_mine.visible = false;
  }

  protected override onDestroy(): void {
    timer.clearAll(this);
    // The record is created in onCreate, so it may still be unset if the row is destroyed before
    // that.
    this.record?.clear();
    super.onDestroy();
  }
}
