/*
 * Draws one contact in the list of the phone. The list hands an entry to dataSource, which looks
 * its type up in a small table: a hit gives a fixed icon and name, a miss means an artist, whose
 * head, name and latest line come from the thread in info.
 */
import { app } from '../../../core/app';
import { StarMessage } from '../../../profile/phone/StarMessage';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { FriendshipValueView } from './FriendshipValueView';
import { friendshipOf } from './phoneSpeakers';

const { TYPE_CALL, TYPE_FRIEND } = StarMessage;

/** A contact on the phone: an artist with his thread, the posts of all, or the calls. */
export interface StarPhoneEntry {
  readonly type: number;
  readonly redCount: number;
  readonly info?: StarMessage;
}

const others: Readonly<Record<number, readonly [icon: string, name: string]>> = {
  [TYPE_FRIEND]: ['tu_pyq1_1', '朋友圈'],
  [TYPE_CALL]: ['tu_pyq1_2', '通话记录'],
};

export class ArtistFriendTab extends ItemViewBase {
  override readonly viewName = 'component.HaoYouT_YRHYUI';
  private head!: FriendshipValueView;

  protected override onCreate(): void {
    this.head = new FriendshipValueView(this.scope, this.view.view_head);
  }

  override set dataSource(entry: StarPhoneEntry | null) {
    if (!entry) return;
    const { view_head, image_icon, txt_name, txt_desc, image_red, txt_red } = this.view;
    const { type, redCount, info } = entry;
    const other = others[type];
    // Both flags are set for each entry, and the description is emptied below, so a row that is
    // used again keeps nothing of the contact it showed before.
    view_head.visible = !other;
    image_icon.visible = !!other;
    image_red.visible = redCount > 0;
    txt_red.text = `${redCount}`;
    txt_desc.text = '';
    if (other) {
      image_icon.skin = `ui/haoyou_pyq/${other[0]}.png`;
      txt_name.text = other[1];
    } else if (info) {
      this.head.setStar(info.starID, friendshipOf(info.starID));
      txt_name.text = app.starMgr.getStarById(info.starID)?.starName ?? '';
      // The last id is the newest line; an empty thread asks for id 0 and shows no text if there
      // is no such row.
      txt_desc.text = TemplateStore.getMessageTempById(info.nextArr.at(-1) ?? 0)?.content ?? '';
    }
  }
}
