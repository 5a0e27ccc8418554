/*
 * Lists the guild members' trees and lets the player act on them together. A change in the guild
 * or in the player's tree counters runs refresh, which hands the list a new array, while the rows
 * act on single trees themselves. The two buttons look at the trees afresh when tapped and send
 * one request, or tell the player why not.
 */
import { app } from '../../../core/app';
import { EngineEvent } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PlantFriendItem } from './PlantFriendItem';
import { MemberTree, offerMorePicks } from './requests';
import { hasPicksLeft, isRipe, memberTrees, pickLimit } from './treeRules';

/** The trees of the other guild members, to water and pick one by one or all at once. */
export class PlantFriendsPage extends PageBase {
  override readonly viewName = 'QiYeZhiSen_QYZSJTUI';
  protected override _asset = ['qiyezhisen', 'chenghao'].map((name) => `${AssetPath.atlas_ui}${name}.atlas`);

  protected override onOpen(): void {
    const { view, scope } = this;
    view.list.itemRender = PlantFriendItem;
    view.list.elasticDistance = 100;
    const { groupMgr } = app;
    // Without a group manager the page still follows the player's own values.
    if (groupMgr) scope.listen(groupMgr, EngineEvent.CHANGE, this.refresh);
    scope.watch(app.player, ['TreeNurse', 'TreeQuality', 'TreeExtract', 'TreeExtracted'], this.refresh);
    scope.tap(view.btn_pick, this.pickAll);
    scope.tap(view.btn_water, this.waterAll);
    this.refresh();
  }

  private refresh(): void {
    const { view } = this;
    const limit = pickLimit();
    // With no limit known, the text and the list stay as they were.
    if (limit === undefined) return;
    view.txt_water_times.text = `今日已采摘${app.player.GetTreeExtract()}/${limit}次`;
    const trees = memberTrees();
    view.list.array = trees;
    view.box_jj_empty.visible = trees.length === 0;
  }

  private pickAll(): void {
    const canPick = memberTrees().some(({ tree }) => isRipe(tree) && !tree.isPicked);
    // Comes first, so a player without picks gets the offer even if no tree is ripe.
    if (!hasPicksLeft()) offerMorePicks();
    else if (canPick) app.network.call_tree_targe_opt(MemberTree.PICK, '');
    else app.showTip('没有可以采摘的果实哟~');
  }

  private waterAll(): void {
    // One unripe tree not yet watered is enough; a single request then goes out, however many
    // qualify.
    const canWater = memberTrees().some(({ tree }) => !isRipe(tree) && !tree.isWatered);
    if (canWater) app.network.call_tree_targe_opt(MemberTree.WATER, '');
    else app.showTip('没有可以浇水的树哟~');
  }
}
