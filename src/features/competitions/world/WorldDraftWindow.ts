import { app } from '../../../core/base/app';
import { TextHelper } from '../../../core/base/text/TextHelper';
import type { AnyView, Tab } from '../../../engine';
import { itemIds } from '../../../objects/player/itemIds';
import { TemplateStore } from '../../../templates/TemplateStore';
import { TabbedPageBase } from '../../../ui/page/TabbedPageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';

const { ITEM_DINGLIU_MONEY: COIN } = itemIds;
const RULES = 189;

/** What both windows of the world draft have: that of the auditions, and that of the knock-out. */
export abstract class WorldDraftWindow extends TabbedPageBase {
  protected override _isTweenOpen = false;

  /** The atlases of both, and one of its own. */
  protected static assetsWith(own: string): string[] {
    return ['dingliuzhizhan', own, 'yinyueshangcheng'].map((name) => `${AssetPath.atlas_ui}${name}.atlas`);
  }

  protected begin(tabs: Tab, first = 0): void {
    const view: AnyView = this.view;
    const player = app.objectMgr.mainPlayerData;
    this.initMoneyView();
    this.useTabs(tabs, first);
    this.scope.watch(player, 'WorldDraftMoney', this.showCoins);
    this.scope.watch(player, ['WorldDraftMaxRank', 'WorldDraftAwardBit'], this.showRewardDot);
    this.scope.tap(view.btn_tips, this.showRules);
    this.scope.tap(view.box_item, this.openSource);
    this.showCoins();
    this.showRewardDot();
  }

  private showCoins(): void {
    const coins = app.objectMgr.mainPlayerData.GetWorldDraftMoney();
    (this.view as AnyView).label_item.text = TextHelper.sampleNum(coins);
  }

  private showRewardDot(): void {
    (this.view as AnyView).image_rp_1.visible = app.dingliuMgr.getJfJlRed();
  }

  private showRules(): void {
    const { word } = TemplateStore.getPhb_goodTempById(RULES) ?? {};
    if (word) app.uiRoot.general.open(PageId.TONGYONG_TIPS, (page) => page.setData(word));
  }

  private openSource(): void {
    app.uiRoot.topUnder.open(PageId.ITEM_GET_TUJING, (page) => page.setData(COIN));
  }
}
