/*
 * Shows one share of an opened red packet: item and amount come from the share, name and head from
 * the member who got it.
 */
import { TextHelper } from '../../../core/text/TextHelper';
import { headPicture } from '../../../ui/display/headPicture';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { itemPicture } from '../../../ui/popups/purchase/itemPicture';
import type { Share } from './packets';

/** Somebody who has a share of a red packet. */
export class GroupPacketRewardRow extends ItemViewBase {
  override readonly viewName = 'component.JiTuanT_JTHB2UI';

  override set dataSource(share: Share | null) {
    // An empty row keeps what it showed before.
    if (!share) return;
    const { view } = this;
    view.image_type.skin = itemPicture(share.item);
    view.txt_num.text = `${share.count}`;
    view.txt_name.text = TextHelper.getPlayerName(share.member.name);
    view.view_head.img_head.skin = headPicture(share.member.head);
    // Rows are used again, so the mark is set both ways.
    view.image_max.visible = share.isBest;
  }
}
