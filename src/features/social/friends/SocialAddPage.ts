/*
 * Joins two tabs on one view, the people to apply to and the people who have applied, and hands
 * that view to both panels. The page itself looks after the red dot alone, which shows while at
 * least one application is there and follows the event of `SocialMgr` whichever tab is open.
 */
import { app } from '../../../core/app';
import { TabbedPageBase } from '../../../ui/page/TabbedPageBase';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { FriendApplyPanel } from './FriendApplyPanel';
import { FriendRecommendPanel } from './FriendRecommendPanel';
import { SocialMgr } from './SocialMgr';

/** Where the player finds friends, and is found. */
export class SocialAddPage extends TabbedPageBase {
  static readonly TAB_TJ = 0;
  static readonly TAB_SQ = 1;
  static readonly MAX_TAB = 2;

  override readonly viewName = 'HaoYou_TJHYUI';
  protected override _asset = [`${AssetPath.atlas_ui}haoyou.atlas`, `${AssetPath.atlas_ui}chenghao.atlas`];

  protected override initTab(): void {
    this.addTabPage(SocialAddPage.TAB_TJ, new FriendRecommendPanel(this.view));
    this.addTabPage(SocialAddPage.TAB_SQ, new FriendApplyPanel(this.view));
  }

  protected override onOpen(): void {
    this.scope.listen(app.socialMgr, SocialMgr.APPLY_COUNT_CHANGED, this.showDot);
    // The event tells of later changes only, so the state at opening has to be drawn once by hand.
    this.showDot();
    this.useTabs(this.view.btn_tab);
  }

  protected override selectHandel(tab: number): void {
    ButtonTween.BtnTween(this.view.btn_tab.items[tab]);
    super.selectHandel(tab);
  }

  private showDot(): void {
    this.view.image_red.visible = app.socialMgr.friendApplyArr.length > 0;
  }
}
