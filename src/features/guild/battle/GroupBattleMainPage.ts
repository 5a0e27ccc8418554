/*
 * Holds the two tabs of the guild battle, one panel for the battle and one for the rewards.
 * initTab registers the panels under their numbers, and onOpen sets up the money display and the
 * rules button before it hands the tab buttons to useTabs.
 */
import { TabbedPageBase } from '../../../ui/page/TabbedPageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { showRules } from '../../../ui/root/showRules';
import { followGuild } from '../followGuild';
import { GroupBattlePanel } from './GroupBattlePanel';
import { GroupBattleRewardPanel } from './GroupBattleRewardPanel';

const RULES = 182;

/** The battle between guilds: the line-up before it, the result after it, and the ranking. */
export class GroupBattleMainPage extends TabbedPageBase {
  /**
   * These numbers are the keys under which the panels are registered, so they have to match the
   * order of the buttons.
   */
  static readonly TAB_SHZ = 0;
  static readonly TAB_JL = 1;
  static readonly MAX_TAB = 2;

  override readonly viewName = 'JiTuanZhanUI';
  protected override _isTweenOpen = false;
  protected override _asset = [
    `${AssetPath.atlas_ui}jituan_shz.atlas`,
    `${AssetPath.atlas_ui}groupIcon.atlas`,
  ];

  protected override initTab(): void {
    const { view } = this;
    // Both parts lie in the same view and start hidden, so that they do not show on top of each
    // other before a tab is chosen.
    view.view_shz.visible = view.view_jl.visible = false;
    // Each panel gets the whole view of the page, not just its own part.
    this.addTabPage(GroupBattleMainPage.TAB_SHZ, new GroupBattlePanel(view));
    this.addTabPage(GroupBattleMainPage.TAB_JL, new GroupBattleRewardPanel(view));
  }

  protected override onOpen(): void {
    followGuild(this, this.scope);
    this.initMoneyView();
    this.scope.tap(this.view.btn_tip, showRules, [RULES]);
    this.useTabs(this.view.btn_tab);
  }
}
