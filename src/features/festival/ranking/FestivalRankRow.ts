/*
 * Shows one company's place, picture, name and sales in a ranking list.
 */
import { TextHelper } from '../../../core/text/TextHelper';
import { isMe } from '../../../objects/player/isMe';
import { headOf } from '../../../ui/display/headPicture';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { showPlace } from '../../social/rankings/showPlace';
import type { Member } from '../festivalDay';

export interface FestivalPlace {
  /** From 0. */
  readonly index: number;
  /**
   * Only these four fields are needed, so a ranking that keeps its sales in another field can
   * supply them too.
   */
  readonly data: Pick<Member, 'guid' | 'head' | 'name' | 'sale'>;
}

/** A company and what it has sold. */
export class FestivalRankRow extends ItemViewBase {
  override readonly viewName = 'component.YinYueJieT_PHBUI';

  override set dataSource(place: FestivalPlace | null) {
    if (!place) return;
    const { view } = this;
    const { guid, head, name, sale } = place.data;
    // Index 0 is shown as place 1, and isMe tells showPlace whether the row is the player's own.
    showPlace(view, place.index + 1, isMe(guid), String);
    view.image_head.skin = headOf(guid, head);
    view.txt_name.text = TextHelper.getPlayerName(name);
    view.txt_value.text = TextHelper.sampleNum(sale);
  }
}
