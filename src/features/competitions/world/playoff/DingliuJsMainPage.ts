/*
 * Joins the bracket, the target awards and the shop as the tabs of one window. initTab hides their
 * parts, builds a panel for each and registers it under its tab number; opening then begins with
 * the tab control and refreshes the HUD tips. The bracket is also kept in a field, because the
 * close button has to ask it first.
 */
import { app } from '../../../../core/app';
import { WorldDraftShopPanel } from '../WorldDraftShopPanel';
import { WorldDraftTargetAwardPanel } from '../WorldDraftTargetAwardPanel';
import { WorldDraftWindow } from '../WorldDraftWindow';
import { WorldDraftBracketPanel } from './WorldDraftBracketPanel';

/** The world draft after its auditions. */
export class DingliuJsMainPage extends WorldDraftWindow {
  static readonly TAB_MATCH = 0;
  static readonly TAB_JF = 1;
  static readonly TAB_SHOP = 2;
  static readonly MAX_TAB = 3;

  override readonly viewName = 'DingLiuZhiZhan_PlayoffUI';
  protected override _asset = WorldDraftWindow.assetsWith('dingliuzhizhan_js');

  /**
   * Assigned in initTab, which must have run before the close button is tapped.
   */
  private bracket!: WorldDraftBracketPanel;

  protected override initTab(): void {
    const { view } = this;
    const { view_result, view_reward, view_shop } = view;
    for (const part of [view_result, view_reward, view_shop]) part.visible = false;
    this.bracket = new WorldDraftBracketPanel(view);
    this.addTabPage(DingliuJsMainPage.TAB_MATCH, this.bracket);
    this.addTabPage(DingliuJsMainPage.TAB_JF, new WorldDraftTargetAwardPanel(view_reward));
    this.addTabPage(DingliuJsMainPage.TAB_SHOP, new WorldDraftShopPanel(view_shop));
  }

  protected override onOpen(): void {
    this.begin(this.view.tab_final);
    app.dingliuMgr.updateHudTipsType();
  }

  protected override onCloseTap(): void {
    // A true answer means that the bracket has used the tap for a step back of its own, so the
    // window stays open. Otherwise the usual closing follows.
    if (!this.bracket.stepBack()) super.onCloseTap();
  }
}
