import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import type { Tab } from '../../../engine';
import { itemIds } from '../../../objects/player/itemIds';
import { TabbedPageBase } from '../../../ui/page/TabbedPageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { openPage } from '../../../ui/root/openPage';
import { showRules } from '../../../ui/root/showRules';
import { DingliuStageInfo } from './DingliuStageInfo';

const { ITEM_DINGLIU_MONEY: COIN } = itemIds;
const RULES = 189;

/** What both windows of the world draft have: that of the auditions, and that of the knock-out. */
export abstract class WorldDraftWindow extends TabbedPageBase {
  abstract override readonly viewName: 'DingLiuZhiZhanUI' | 'DingLiuZhiZhan_PlayoffUI';
  protected override _isTweenOpen = false;

  /** The atlases of both, and one of its own. */
  protected static assetsWith(own: string): string[] {
    return ['dingliuzhizhan', own, 'yinyueshangcheng'].map((name) => `${AssetPath.atlas_ui}${name}.atlas`);
  }

  protected begin(tabs: Tab, first = 0): void {
    const { view } = this;
    const player = app.player;
    this.initMoneyView();
    this.useTabs(tabs, first);
    this.scope.watch(player, 'WorldDraftMoney', this.showCoins);
    this.scope.watch(player, ['WorldDraftMaxRank', 'WorldDraftAwardBit'], this.showRewardDot);
    this.scope.tap(view.btn_tips, showRules, [RULES]);
    this.scope.tap(view.box_item, this.openSource);
    this.scope.listen(app.dingliuMgr.info, DingliuStageInfo.STAGE_CHANGE, this.makeWay);
    this.showCoins();
    this.showRewardDot();
  }

  /** Once the auditions or the knock-out are over, this window has nothing more to show. */
  private makeWay(): void {
    const { mainPage } = app.dingliuMgr;
    if (app.uiRoot.general.getPage(mainPage) === this) return;
    this.close();
    openPage(mainPage);
  }

  private showCoins(): void {
    const coins = app.player.GetWorldDraftMoney();
    this.view.label_item.text = TextHelper.sampleNum(coins);
  }

  private showRewardDot(): void {
    this.view.image_rp_1.visible = app.dingliuMgr.getJfJlRed();
  }

  private openSource(): void {
    app.uiRoot.topUnder.open(PageId.ITEM_GET_TUJING, (page) => page.setData(COIN));
  }
}
