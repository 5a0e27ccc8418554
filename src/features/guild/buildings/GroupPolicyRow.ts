/*
 * Draws a policy in the overview from a state that the page has put together, and checks its
 * condition here against the current building levels. The row publishes nothing itself: its button
 * opens the policy tab of the building page and closes the overview.
 */
import { app } from '../../../core/app';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { StringUtil } from '../../../core/text/StringUtil';
import type { Row } from '../../../templates/rows';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import { allows } from '../rules/posts';
import { isMet, POLICY } from './steps';

export interface PolicyState {
  readonly row: Row<'tb_jt_policy'>;
  readonly isPublished: boolean;
  /** The player's own post. */
  readonly post: number | undefined;
}

/** A policy in the overview. Whoever may publish it is led to where he can. */
export class GroupPolicyRow extends ItemViewBase {
  override readonly viewName = 'component.JiTuanT_ZCTCUI';

  protected override onCreate(): void {
    this.scope.tap(this.view.btn_go, this.go);
  }

  override set dataSource(state: PolicyState | null) {
    if (!state) return;
    const { view } = this;
    const { row, isPublished, post } = state;
    const isOpen = isMet(row.condition);
    const mayPublish = allows(post, 'manage');
    view.label_name.text = row.name;
    // The award is kept in hundredths, so 250 reads as 2.5.
    const value = HtmlUtil.addHtmlColor(row.award / 100, UIColor.COLOR_GREEN);
    HtmlTextHelper.setHtmlText(view.label_desc, StringUtil.substitute(row.describe, value));
    view.image_icon.skin = `${AssetPath.ui}jituan/${row.icon}.png`;
    view.image_black.visible = !isOpen;
    view.image_state.visible = isPublished;
    view.btn_go.visible = !isPublished && isOpen && mayPublish;
    // Just one of the three shows: the mark when published, the button when this player can
    // publish it now, and the label otherwise.
    view.label_state.visible = !isPublished && !(isOpen && mayPublish);
    // `condition[1]` is read only for an unmet condition; [0, 5] gives the text for level 5.
    view.label_state.text = isOpen ? '未开启' : `集团${row.condition[1]}级解锁`;
  }

  private go(): void {
    app.open(PageId.GROUP_BUILD_POLICY_PAGE, POLICY);
    app.uiRoot.general.close(PageId.GROUP_ZHENGCE);
  }
}
