/*
 * Draws one row of the guild's tree list and handles its two buttons. The list hands in a member
 * with his tree through dataSource, which fills the row and keeps both for the handlers; one
 * button opens the member's tree, the other waters or picks it directly. The icon and the choice
 * made in help follow the same conditions, so a change to one has to be made in the other.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import type { GroupMember } from '../../../features/guild/records/GroupMember';
import { headPicture } from '../../../ui/display/headPicture';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { MemberTree, offerMorePicks } from './requests';
import { type CompanyTree, hasPicksLeft, isRipe } from './treeRules';

const MAN = 1;

/** A guild member and what his tree needs. */
export class PlantFriendItem extends ItemViewBase {
  override readonly viewName = 'component.QiYeZhiSenT_QYZSJTUI';
  /**
   * Unset until dataSource first runs; visit and help rely on it.
   */
  private member!: GroupMember;
  private tree!: CompanyTree;

  protected override onCreate(): void {
    this.scope.tap(this.view.btn_go, this.visit);
    this.scope.tap(this.view.image_state, this.help);
  }

  override set dataSource({ member, tree }: { member: GroupMember; tree: CompanyTree }) {
    this.member = member;
    this.tree = tree;
    const { view } = this;
    const { ui } = AssetPath;
    view.view_head.img_head.skin = headPicture(member.head);
    view.view_head.label_name.visible = false;
    view.image_sex.skin = `${ui}tongyong/tu_${member.sex === MAN ? 'nan' : 'nv'}.png`;
    view.view_vip.font_lv.value = `${member.vip}`;
    view.image_title.skin = `${ui}chenghao/ch_0.png`;
    view.lab_name.text = member.name ? TextHelper.getPlayerName(member.name) : '';
    // A ripe tree counts as done when it is picked or no picks are left, an unripe one when it is
    // watered; done adds _1 to the icon's name.
    const isDone = isRipe(tree) ? tree.isPicked || !hasPicksLeft() : tree.isWatered;
    view.image_state.skin = `${ui}qiyezhisen/${isRipe(tree) ? 'tu_caiz1' : 'tu_shuidi1'}${isDone ? '_1' : ''}.png`;
  }

  private visit(): void {
    app.open(PageId.PLANT_MAIN_PAGE, this.member.guid);
  }

  private help(): void {
    const { tree, member } = this;
    // Checked before isPicked, so with no picks left even a tree already picked leads to the
    // offer.
    if (isRipe(tree) && !hasPicksLeft()) offerMorePicks();
    else if (isRipe(tree) && tree.isPicked) app.showTip('已经采摘过了哟~');
    else if (!isRipe(tree) && tree.isWatered) app.showTip('已经浇水过了哟~');
    else app.network.call_tree_targe_opt(isRipe(tree) ? MemberTree.PICK : MemberTree.WATER, member.guid);
  }
}
