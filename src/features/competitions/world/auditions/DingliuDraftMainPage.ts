/*
 * Assembles the audition window from four tabs and keeps the red dot of the first one up to date.
 * `setData` chooses the tab before the window opens, `initTab` builds the panels, and `onOpen`
 * hands the tabs to `begin`, which adds what this window shares with that of the knock-out.
 */
import { app } from '../../../../core/app';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { WorldDraftShopPanel } from '../WorldDraftShopPanel';
import { WorldDraftTargetAwardPanel } from '../WorldDraftTargetAwardPanel';
import { WorldDraftWindow } from '../WorldDraftWindow';
import { WorldDraftAuditionPanel } from './WorldDraftAuditionPanel';
import { WorldDraftRankPanel } from './WorldDraftRankPanel';

/**
 * In the order of the tab numbers, as the chosen tab is the index.
 */
const titles = ['bt_dlzz', 'bt_jfpm', 'bt_jfjl', 'bt_sd'];

/** The world draft during its auditions. */
export class DingliuDraftMainPage extends WorldDraftWindow {
  static readonly TAB_XXRk = 0;
  static readonly TAB_RANK = 1;
  static readonly TAB_REWARD = 2;
  static readonly TAB_SHOP = 3;
  static readonly MAX_TAB = 4;

  override readonly viewName = 'DingLiuZhiZhanUI';
  protected override _asset = WorldDraftWindow.assetsWith('dingliuzhizhan_hx');
  private first = DingliuDraftMainPage.TAB_XXRk;

  setData(tab: number): void {
    // A number past the end leads to the last tab: 7 becomes 3.
    this.first = Math.min(tab, DingliuDraftMainPage.MAX_TAB - 1);
  }

  protected override initTab(): void {
    const { view } = this;
    const { view_draft, view_rank, view_reward, view_shop } = view;
    // The panels show their own part on opening, so all parts have to start hidden.
    for (const part of [view_draft, view_rank, view_reward, view_shop]) part.visible = false;
    // This panel takes the whole view, as it passes it on when it opens the page before a fight.
    // The reward and shop panels get just their own part.
    this.addTabPage(DingliuDraftMainPage.TAB_XXRk, new WorldDraftAuditionPanel(view));
    this.addTabPage(DingliuDraftMainPage.TAB_RANK, new WorldDraftRankPanel(view));
    this.addTabPage(DingliuDraftMainPage.TAB_REWARD, new WorldDraftTargetAwardPanel(view_reward));
    this.addTabPage(DingliuDraftMainPage.TAB_SHOP, new WorldDraftShopPanel(view_shop));
  }

  protected override onOpen(): void {
    this.begin(this.view.btn_tab, this.first);
    // These fields decide whether a challenge is left or a chest can be claimed.
    this.scope.watch(
      app.player,
      ['WorldDraftBuyCount', 'WorldDraftFightCount', 'WorldDraftWeekFightCount', 'WorldDraftBoxBit'],
      this.showAuditionDot,
    );
    // The dot goes out when the stage leaves the auditions, whatever the fields say.
    this.scope.listen(app.dingliuMgr.info, 'STAGE_CHANGE', this.showAuditionDot);
    this.showAuditionDot();
  }

  protected override selectHandel(index: number): void {
    this.view.image_title.skin = `${AssetPath.ui}dingliuzhizhan/${titles[index]}.png`;
    super.selectHandel(index);
  }

  private showAuditionDot(): void {
    this.view.image_rp_0.visible = app.dingliuMgr.getHxRed();
  }
}
