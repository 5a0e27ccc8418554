/*
 * Fills the invitation tab with the friends or guild members who can be asked, and with the people
 * who have already given a blessing. The two halves are redrawn separately, each by a watch on its
 * own list of the player. The chosen kind decides which people are shown, and the page around the
 * panel reads it when everybody is to be invited at once.
 */
import { app } from '../../../../core/app';
import { readObject } from '../../../../core/readJson';
import { TextHelper } from '../../../../core/text/TextHelper';
import { Handler, type ViewOf } from '../../../../engine';
import { headPicture } from '../../../../ui/display/headPicture';
import { InsertedPanel } from '../../../../ui/page/InsertedPanel';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { chanceOf } from '../musicBoxes';
import { Bless, BlessFriendRow, Kind } from './BlessFriendRow';
import { isInvited, isOther } from './blessings';

/** Whom the player can ask for a blessing, and who has given one. */
export class BlessInvitePanel extends InsertedPanel<'HuanQiuXHS_YQUI'> {
  /** Friends, or members of the guild; kept while the other tab is open. */
  kind: number = Kind.FRIEND;

  constructor(view: ViewOf<'HuanQiuXHS_YQUI'>) {
    super(view, view.box_tab, view.view_invite);
  }

  protected override onOpen(): void {
    const { btn_tab0: tabs, list } = this.view.view_invite;
    const player = app.player;
    list.itemRender = BlessFriendRow;
    list.selectEnable = false;
    // The handler is taken off while the index is set, so that restoring the old choice does not
    // run choose; showPeople is called below anyway. The index can be used as a kind because
    // FRIEND is 0 and MEMBER is 1.
    tabs.selectHandler = undefined;
    tabs.selectedIndex = this.kind;
    tabs.selectHandler = Handler.create(this, this.choose, undefined, false);
    this.scope.watch(player, 'MingQuBoxSendInviteList', this.showPeople);
    this.scope.watch(player, 'MingQuBoxGetZhuFuList', this.showBlessings);
    this.showPeople();
    this.showBlessings();
    super.onOpen();
  }

  private choose(kind: number): void {
    this.kind = kind;
    this.showPeople();
  }

  private showPeople(): void {
    const { view_invite: view } = this.view;
    const members = app.groupMgr.allMember;
    const isgroup = this.kind === Kind.MEMBER;
    // The built-in friend, the player himself and entries without a guid are dropped here, so the
    // empty notice can appear although the source list has entries.
    const people = (isgroup ? members : app.socialMgr.friendInfoArr)
      .filter(({ guid }) => isOther(guid))
      .map((data) => ({ data, type: Bless.INVITE, isgroup, isDone: isInvited(data.guid) }));
    // The strip for choosing between friends and guild appears only if the guild list has members.
    view.btn_tab0.visible = members.length > 0;
    view.list.array = people;
    view.box_jj_empty.visible = people.length === 0;
  }

  private showBlessings(): void {
    const { view_man_0, view_man_1, view_man_2, view_man_3, lab_add } = this.view.view_invite;
    const places = [view_man_0, view_man_1, view_man_2, view_man_3];
    const list = readObject(app.player.GetMingQuBoxGetZhuFuList()) ?? {};
    // No more people count than there are places. With two blessings the first two places get a
    // head and a name, the other two the empty picture, and the chance is that for 2.
    const friends = Object.values(list).slice(0, places.length);
    places.forEach(({ img_head, label_name }, i) => {
      const { head, name } = friends[i] ?? {};
      img_head.skin = friends[i] ? headPicture(`${head}`) : `${AssetPath.ui}huanqiuxunhuisai_mq/tu_kong.png`;
      label_name.text = friends[i] ? TextHelper.getPlayerName(`${name}`) : '';
    });
    lab_add.text = `额外获得一件相同装备的概率+${chanceOf(friends.length)}%`;
  }
}
