/*
 * Fills one row of the avenue ranking with place, head, name and the stage reached, and marks the
 * player's own row by its guid.
 */
import { TextHelper } from '../../../core/text/TextHelper';
import { isMe } from '../../../objects/player/isMe';
import { stageName } from '../../../templates/avenueStages';
import { headOf } from '../../../ui/display/headPicture';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { showPlace } from '../../social/rankings/showPlace';

export interface AvenuePlace {
  readonly guid: string;
  readonly rank: number;
  readonly head: string;
  readonly name: string;
  /** The stage that the company has come to. */
  readonly val: number;
}

export class AvenueRankRow extends ItemViewBase {
  override readonly viewName = 'component.YinYueJieT_PHBUI';

  override set dataSource(place: AvenuePlace | null) {
    // Without a place the row keeps what it showed.
    if (!place) return;
    const { view } = this;
    const { guid, rank, head, name, val } = place;
    showPlace(view, rank, isMe(guid), String);
    view.image_head.skin = headOf(guid, head);
    view.txt_name.text = TextHelper.getPlayerName(name);
    // A value that has no stage name is shown as a shortened number.
    view.txt_value.text = stageName(val) ?? TextHelper.sampleNum(val);
  }
}
