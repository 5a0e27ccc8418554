/*
 * Fills one cell of the rival list with a company's picture, name, jiequ name, force and vip
 * number.
 */
import { TextHelper } from '../../../core/text/TextHelper';
import { headOf } from '../../../ui/display/headPicture';
import { getJiequName } from '../../../ui/display/texts';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import type { Member } from '../festivalDay';

/** A company that the player competes with at the festival. */
export class FestivalRivalCell extends ItemViewBase {
  override readonly viewName = 'component.YinYueJieT_BCJZDSUI';

  override set dataSource(rival: Member | null) {
    // Null leaves the cell as it was last filled.
    if (!rival) return;
    const { view } = this;
    const { guid, head, name, jiequ, force, vip } = rival;
    view.img_head.skin = headOf(guid, head);
    view.label_name.text = TextHelper.getPlayerName(name);
    view.label_jiequ.text = getJiequName(jiequ);
    view.label_force.text = TextHelper.sampleNum(force);
    // The number is turned into text for font_lv.
    view.view_vip.font_lv.value = `${vip}`;
  }
}
