/*
 * Shows the listed policies in a window that grows from nothing to full size. Post and flags are
 * read once on opening, so the rows keep that state while the page is open.
 */
import { app } from '../../../core/app';
import { tween } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { followGuild } from '../followGuild';
import { GroupPolicyRow, type PolicyState } from './GroupPolicyRow';
import { listedPolicies } from './steps';

/** All policies at one glance, as they are now: the published ones first. */
export class GroupZhengcePage extends PageBase {
  override readonly viewName = 'JiTuan_ZCTCUI';
  protected override _isTweenOpen = false;
  protected override _asset = [`${AssetPath.atlas_ui}jituan.atlas`];

  protected override onOpen(): void {
    const { box_root, list } = this.view;
    followGuild(this, this.scope);
    const post = app.groupMgr.getMyMemberInfo()?.post;
    list.itemRender = GroupPolicyRow;
    // Equal states fall back to the id: with 1 and 3 published and 2 not, the order is 1, 3, 2.
    // `map` makes a new array, so sorting leaves the table as it is.
    list.array = listedPolicies()
      .map((row): PolicyState => ({ row, post, isPublished: app.groupMgr.GetPolicyFlag(row.id) }))
      .sort((a, b) => Number(b.isPublished) - Number(a.isPublished) || a.row.id - b.row.id);
    box_root.scaleBoth(0);
    tween.to(box_root, { scaleX: 1, scaleY: 1 }, 200, 'sineOut');
    this.scope.add(() => tween.clearAll(box_root));
  }
}
