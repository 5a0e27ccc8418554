/*
 * Joins two panels, the ranking and its rewards, as tabs of one page. Both work on this page's
 * view, and each shows its own box on opening and hides it on closing.
 */
import { TabbedPageBase } from '../../../ui/page/TabbedPageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { followGuild } from '../followGuild';
import { GroupPveRankPanel } from './GroupPveRankPanel';
import { GroupPveRankRewardPanel } from './GroupPveRankRewardPanel';

/** Which guild sells best, and what its place brings. */
export class GroupPveGroupRankPage extends TabbedPageBase {
  static readonly TAB_RANK = 0;
  static readonly TAB_REWARD = 1;
  static readonly MAX_TAB = 2;

  override readonly viewName = 'JiTuanXiaoShouZhan_PHBUI';
  protected override _isTweenOpen = false;
  protected override _asset = [
    `${AssetPath.atlas_ui}jituan_xsz.atlas`,
    `${AssetPath.atlas_ui}groupIcon.atlas`,
  ];

  protected override initTab(): void {
    const { view } = this;
    // Both boxes start hidden, because a panel hides its box only when it is closed itself;
    // otherwise the tab not yet opened would show through.
    view.box_rank.visible = view.box_reward.visible = false;
    this.addTabPage(GroupPveGroupRankPage.TAB_RANK, new GroupPveRankPanel(view));
    this.addTabPage(GroupPveGroupRankPage.TAB_REWARD, new GroupPveRankRewardPanel(view));
  }

  protected override onOpen(): void {
    followGuild(this, this.scope);
    this.initMoneyView();
    this.useTabs(this.view.btn_tab);
  }
}
