/*
 * Runs a page with two tabs whose panels draw into separate boxes of one shared view. The page
 * itself keeps what both tabs need: the funds, the red dots on the tab buttons, the title and the
 * rules text. `setData` has to come before `onOpen`, which reads the first tab from it.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { HOUR } from '../../../core/time';
import { itemIds } from '../../../objects/player/itemIds';
import { TabbedPageBase } from '../../../ui/page/TabbedPageBase';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { itemPicture } from '../../../ui/popups/purchase/itemPicture';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { showRules } from '../../../ui/root/showRules';
import { followGuild } from '../followGuild';
import { GroupBuildPanel } from './GroupBuildPanel';
import { GroupPolicyPanel } from './GroupPolicyPanel';

/** By tab: the title, and the text with the rules. */
const titles = ['bt_jtjs', 'bt_jtzc'] as const;
const rules = [25, 26] as const;

/** The buildings of the guild and its policies. */
export class GroupBuildPolicyPage extends TabbedPageBase {
  static readonly TAB_BUILD = 0;
  static readonly TAB_POLITY = 1;
  static readonly MAX_TAB = 2;

  override readonly viewName = 'JiTuan_JTJSUI';
  protected override _isTweenOpen = false;
  protected override _asset = [`${AssetPath.atlas_ui}jituan.atlas`];
  private firstTab = GroupBuildPolicyPage.TAB_BUILD as number;
  private dots: readonly number[] = [];

  setData(tab: number): void {
    this.firstTab = tab;
  }

  protected override initTab(): void {
    const { view } = this;
    // Both boxes start hidden, because a panel shows only its own box on opening and hides only
    // that one on closing.
    view.box_build.visible = view.box_policy.visible = false;
    this.addTabPage(GroupBuildPolicyPage.TAB_BUILD, new GroupBuildPanel(view));
    this.addTabPage(GroupBuildPolicyPage.TAB_POLITY, new GroupPolicyPanel(view));
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const { groupMgr, redPoint } = app;
    followGuild(this, scope);
    scope.watch(groupMgr, 'Fund', this.showFund);
    scope.watch(groupMgr, ['PolicyFlag', 'JiTuanBuildLv', 'Fund'], this.checkDots);
    scope.tap(view.box_fund, this.showWays);
    scope.tap(view.btn_tip, this.showRules);
    this.useTabs(view.btn_tab, this.firstTab);
    // The order counts: the first check belongs to `item0`, the buildings, and the second to
    // `item1`, the policies.
    this.dots = [() => groupMgr.checkGroupBuildRed(), () => groupMgr.checkGroupPolicyRed()].map(
      (isDue, i) => {
        const button = view.btn_tab[`item${i}`];
        // The dot sits 28 in from the right edge, so on a button 120 wide it stands at x = 92.
        return redPoint.addCheckInfo(this, button, this, isDue, { x: button.width - 28, y: 2 }, HOUR);
      },
    );
    // Has to follow the assignment of `dots`, since the loop in `checkDots` runs over that field,
    // which starts out empty.
    this.checkDots();
    this.showFund();
  }

  /**
   * The index picks the button as well as the title, so `titles` and `rules` must keep the order
   * of the `TAB_` constants.
   */
  protected override selectHandel(index: number): void {
    super.selectHandel(index);
    ButtonTween.BtnTween(this.view.btn_tab[`item${index}`]);
    this.view.image_title.skin = `${AssetPath.ui}jituan/${titles[index]}.png`;
  }

  private checkDots(): void {
    for (const dot of this.dots) app.redPoint.checkTargetNow(dot);
  }

  private showFund(): void {
    const { image_fund, label_fund } = this.view;
    image_fund.skin = itemPicture(itemIds.ITEM_JT_ZIJIN);
    label_fund.text = TextHelper.sampleNum(app.groupMgr.GetFund());
  }

  private showWays(): void {
    app.open(PageId.ITEM_GET_TUJING, itemIds.ITEM_JT_ZIJIN);
  }

  private showRules(): void {
    showRules(rules[this.selectIdx]);
  }
}
