/*
 * Draws one list row from the entry that OverseaRankPanel puts into its array. An undefined entry
 * gives an empty row.
 */
import { TextHelper } from '../../../../core/text/TextHelper';
import { ItemViewBase } from '../../../../ui/page/ItemViewBase';
import { UIColor } from '../../../../ui/registry/UIColor';
import type { OverseaRankEntry } from './OverseaRankEntry';

/** A place below the podium; without data it is free. */
export class OverseaRankRow extends ItemViewBase {
  override readonly viewName = 'component.FaXingHaiWaiT_SCPHUI';

  override set dataSource(entry: OverseaRankEntry | undefined) {
    const { view } = this;
    view.img_Title_icon.visible = false;
    view.view_head.visible = !!entry;
    view.view_head.label_name.text = '';
    view.lb_Title_icon_num.text = entry?.rank ?? '';
    view.lb_playerName.text = entry?.getName() ?? '';
    view.lb_piaofang.text = entry ? `总销量：${TextHelper.sampleNum(entry.sale)}` : '';
    // Picture and colours may keep old values here, because the head is hidden and the texts are
    // empty.
    if (!entry) return;
    view.view_head.img_head.skin = entry.getHeadStr();
    // White is set explicitly, so a row that showed the player before does not stay orange.
    const color = entry.isMine() ? UIColor.COLOR_ORANGE : UIColor.COLOR_WHITE;
    for (const label of [view.lb_playerName, view.lb_piaofang]) label.color = color;
  }
}
