/*
 * Draws one line of the ranking from a place and the company that holds it. The page supplies the
 * rank, and the bonus is worked out from that rank, not read from the company.
 */
import { TextHelper } from '../../../core/text/TextHelper';
import { isMe } from '../../../objects/player/isMe';
import { headOf } from '../../../ui/display/headPicture';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { showPlace } from '../../social/rankings/showPlace';
import { bonusAt, type ListedRankRow } from './ranking';

const NAME_WIDTH = 10;

/** A listed company, and how much more its place lets it gain. */
export class HonourRow extends ItemViewBase {
  override readonly viewName = 'component.ZhengJiaoHui2T_RYHYUI';

  override set dataSource(place: { readonly rank: number; readonly company: ListedRankRow } | null) {
    // Null leaves the last contents standing, so the row does not clear itself.
    if (!place) return;
    const { view } = this;
    const { rank, company } = place;
    showPlace(view, rank, isMe(company.guid), String);
    view.img_head.skin = headOf(company.guid, company.head);
    // The full player name is built first and then cut to the width.
    view.label_name.text = TextHelper.getLimitStr(TextHelper.getPlayerName(company.name), NAME_WIDTH);
    view.label_val.text = TextHelper.sampleNum(company.val);
    view.label_add.text = `${bonusAt(rank)}%`;
  }
}
