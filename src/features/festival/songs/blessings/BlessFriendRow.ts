/*
 * Draws one person in the lists of invitations and of blessings, and sends the request behind his
 * button. The panels build BlessFriend records and the list hands them to the dataSource setter,
 * which keeps the record for a later tap. The type in the record decides label, stamp and request
 * alike.
 */
import { app } from '../../../../core/app';
import { TextHelper } from '../../../../core/text/TextHelper';
import { headPicture } from '../../../../ui/display/headPicture';
import { ItemViewBase } from '../../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import type { Inviter } from './blessings';

/** What a row is good for: to ask for a blessing, or to give one. */
export const Bless = { INVITE: 0, RETURN: 1 } as const;
/** Whom the player asks, as the server numbers them. */
export const Kind = { FRIEND: 0, MEMBER: 1 } as const;
/**
 * ONE goes out together with the guid of a single person; ALL is for the buttons that address
 * everybody at once.
 */
export const [ONE, ALL] = [0, 1];

export interface BlessFriend {
  readonly data: Inviter;
  readonly type: number;
  /**
   * Shows the guild mark and, for an invitation, selects Kind.MEMBER; when a blessing is returned
   * the request does not use it.
   */
  readonly isgroup: boolean;
  /** He has been asked, or blessed. */
  readonly isDone: boolean;
}

export class BlessFriendRow extends ItemViewBase {
  override readonly viewName = 'component.HuanQiuXHST_HYYQUI';
  private friend!: BlessFriend;

  /**
   * The tap is bound once, and ask reads the record at the time of the tap, so a row that has been
   * given another person acts on the new one.
   */
  protected override onCreate(): void {
    this.scope.tap(this.view.btn_zf, this.ask);
  }

  override get dataSource(): BlessFriend {
    return this.friend;
  }
  override set dataSource(friend: BlessFriend | undefined) {
    // An empty value leaves the row as it was, with the last person still in it.
    if (!friend) return;
    this.friend = friend;
    const { view } = this;
    const { data, type, isgroup, isDone } = friend;
    const isInvitation = type === Bless.INVITE;
    view.view_head.img_head.skin = headPicture(data.head);
    view.lab_name.text = TextHelper.getPlayerName(data.name);
    view.view_vip.font_lv.value = `${data.vip}`;
    view.lab_force.text = `能力:${TextHelper.sampleNum(data.force)}`;
    view.lab_cy.visible = isgroup;
    view.btn_zf.visible = !isDone;
    view.btn_zf.label = isInvitation ? '邀请' : '祝福';
    view.img_state.visible = isDone;
    view.img_state.skin = `${AssetPath.ui}huanqiuxunhuisai_mq/${isInvitation ? 'tu_yyq' : 'tu_yzf'}.png`;
  }

  /**
   * Nothing is marked as done here: isDone is worked out by the panels from the player's lists,
   * and they redraw when those lists change.
   */
  private ask(): void {
    const { data, type, isgroup } = this.friend;
    const { network } = app;
    if (type === Bless.RETURN) network.call_mingqu_zhufu(ONE, data.guid);
    else network.call_mingqu_invite_zhufu(isgroup ? Kind.MEMBER : Kind.FRIEND, ONE, data.guid);
  }
}
