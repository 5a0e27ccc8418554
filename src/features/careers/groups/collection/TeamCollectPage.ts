/*
 * Holds two tabs for one group, the members and the archives, each run by its own panel on the
 * same view. The page itself only hides both boxes, registers the panels and keeps the red dots on
 * the tab buttons current. `setData` must come before `onOpen`, because the panels and the dot
 * checks take the index from there and keep it.
 */
import { app } from '../../../../core/app';
import { HOUR } from '../../../../core/time';
import type { Node } from '../../../../engine';
import { TabbedPageBase } from '../../../../ui/page/TabbedPageBase';
import { ButtonTween } from '../../../../ui/page/tools/ButtonTween';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { TeamMemberPanel } from './TeamMemberPanel';
import { TeamRelationPanel } from './TeamRelationPanel';

/** Who could belong to a group, and who of them knows each other. */
export class TeamCollectPage extends TabbedPageBase {
  static readonly TAB_MEMBER = 0;
  static readonly TAB_RELATION = 1;
  static readonly MAX_TAB = 2;

  override readonly viewName = 'TuanTiZhaoShengBan_TTSJUI';
  protected override _asset = [`${AssetPath.atlas_ui}tuantizhaoshengban.atlas`];
  private index = 0;
  /**
   * The handles that `addCheckInfo` returned, kept so that the dots can be checked out of turn.
   */
  private dots: readonly number[] = [];

  setData(tab: number, index: number): void {
    this.index = index;
    this.selectTab(tab);
  }

  protected override onOpen(): void {
    const { view, scope, index } = this;
    // Both start hidden; each panel shows its own box when it opens and hides it when it closes.
    view.box_member.visible = view.box_relation.visible = false;
    this.addTabPage(TeamCollectPage.TAB_MEMBER, new TeamMemberPanel(view, index));
    this.addTabPage(TeamCollectPage.TAB_RELATION, new TeamRelationPanel(view, index));
    this.useTabs(view.btn_tab);
    // Places the dot near the upper right corner, 20 inside the right edge and 15 above the top.
    const add = (tab: Node, check: () => boolean) =>
      app.redPoint.addCheckInfo(this, tab, this, check, { x: tab.width - 20, y: -15 }, HOUR);
    this.dots = [
      add(view.btn_tab.item0, () => app.teamMgr.checkCollectRed(index)),
      add(view.btn_tab.item1, () => app.teamMgr.checkTeamRelationRed(index)),
    ];
    // Opening a chest changes the first field and activating an archive the second, so a dot goes
    // out without waiting for its next regular check.
    scope.watch(app.player, ['TeamStarNumCollect', 'TeamArchiveCollect'], this.checkDots);
    this.checkDots();
  }

  protected override selectHandel(index: number): void {
    super.selectHandel(index);
    ButtonTween.BtnTween(this.view.btn_tab[`item${index}`]);
  }

  private checkDots(): void {
    for (const dot of this.dots) app.redPoint.checkTargetNow(dot);
  }
}
