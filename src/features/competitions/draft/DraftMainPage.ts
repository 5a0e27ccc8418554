/*
 * Holds the challenge, rank and shop tabs of the draft in one view and takes care of what they
 * share: title, counters, red dot and guides. initTab builds the three panels on that view, and
 * onOpen starts with the tab chosen by setData. Each change of tab goes through selectHandel,
 * which adapts the title and the parts that belong to the challenge alone. Watched player values
 * and item changes redraw the counters and check the dot. While a fight is played, the page is
 * made invisible instead of being closed.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { HOUR } from '../../../core/time';
import { EngineEvent, timer } from '../../../engine';
import { itemIds } from '../../../objects/player/itemIds';
import { TabbedPageBase } from '../../../ui/page/TabbedPageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { QuestType } from '../../../ui/registry/QuestType';
import { PageState, UIEvent } from '../../../ui/registry/UIEvent';
import type { PageLayer } from '../../../ui/root/PageLayer';
import { showRules } from '../../../ui/root/showRules';
import { DraftShopPanel } from '../../items/mall/DraftShopPanel';
import { tickets } from './chances';
import { DraftChallengePanel } from './DraftChallengePanel';
import { DraftRankPanel } from './DraftRankPanel';

const RULES = 34;
/**
 * In the order of the tab numbers, since selectHandel reads them by index.
 */
const titles = ['bt_qmxx', 'bt_phb', 'bt_sd'];

/** The draft of the whole country. */
export class DraftMainPage extends TabbedPageBase {
  static readonly TAB_XXRk = 0;
  static readonly TAB_RANK = 1;
  static readonly TAB_SHOP = 2;
  /**
   * The number of tabs, one more than the last index.
   */
  static readonly MAX_TAB = 3;

  override readonly viewName = 'JingJiChangUI';
  protected override _asset = ['jingjichang', 'yinyueshangcheng', 'chenghao'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;
  private first = DraftMainPage.TAB_XXRk;
  private shop!: DraftShopPanel;

  /**
   * Takes effect if called before the page opens. Numbers that are too high end at the last tab: 5
   * becomes 2, the shop.
   */
  setData(tab: number): void {
    this.first = Math.min(tab, DraftMainPage.MAX_TAB - 1);
  }

  protected override initTab(): void {
    const { view } = this;
    // The boxes of all tabs lie in the same view, so they are hidden first; a panel such as the
    // challenge shows its own when it opens.
    for (const box of [view.box_qmxx, view.box_rank, view.box_shop]) box.visible = false;
    this.addTabPage(DraftMainPage.TAB_XXRk, new DraftChallengePanel(view));
    this.addTabPage(DraftMainPage.TAB_RANK, new DraftRankPanel(view));
    // Kept in a field, because onOpen needs it again for the guide to the shop.
    this.shop = new DraftShopPanel(view);
    this.addTabPage(DraftMainPage.TAB_SHOP, this.shop);
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const player = app.player;
    const { uiRoot, itemMgr, redPoint } = app;
    const { item0 } = view.btn_tab;
    this.useTabs(view.btn_tab, this.first);
    scope.watch(player, 'CurrencyDraft', this.showCoins);
    // The ticket count can change with the items, and the coins are a value of the player; hence
    // two sources for one method.
    scope.listen(itemMgr, EngineEvent.CHANGE, this.showCoins);
    scope.listen(uiRoot, UIEvent.PAGE_OPEN_CLOSE, this.onPage);
    scope.tap(view.box_item, this.openSource, [itemIds.ITEM_CURRENCY_DRAFT]);
    scope.tap(view.box_dj, this.openSource, [tickets().item]);
    scope.tap(view.btn_tips, showRules, [RULES]);
    const dot = redPoint.addCheckInfo(
      this,
      item0,
      this,
      () => app.pvpMgr.haveDraftCount,
      { x: item0.width - 34, y: -15 },
      HOUR,
    );
    // Fights, bought chances and the daily gift can alter whether something is left to do, so the
    // dot is checked as soon as one of these values changes.
    const check = () => redPoint.checkTargetNow(dot);
    scope.watch(
      player,
      ['DraftFightCount', 'DraftFightBuyCount', 'DailyDraftFightCount', 'PlayerBit'],
      check,
    );
    this.showCoins();
    this.addWeakGuide(QuestType.DRAFTS, false, 'view_player0');
    // The path names the third tab by its index, which is the shop.
    this.shop.guideFrom(this, 'btn_tab,2');
    this.updateTask();
  }

  protected override selectHandel(index: number): void {
    const { view } = this;
    const isChallenge = index === DraftMainPage.TAB_XXRk;
    // Tickets and rules concern the challenge, so the other two tabs hide them.
    view.box_dj.visible = view.btn_tips.visible = isChallenge;
    view.image_title.skin = `${AssetPath.ui}jingjichang/${titles[index]}.png`;
    super.selectHandel(index);
    this.updateTask();
  }

  private showCoins(): void {
    const { view } = this;
    view.label_item.text = TextHelper.sampleNum(app.player.GetCurrencyDraft());
    view.label_dj.text = TextHelper.sampleNum(tickets().count);
  }

  private openSource(item: number): void {
    app.uiRoot.topUnder.open(PageId.ITEM_GET_TUJING, (page) => page.setData(item));
  }

  /** A fight is watched alone. */
  private onPage(_layer: PageLayer, pageId: number, state: number): void {
    // The event comes for other pages too, and those leave this one as it is.
    if (pageId !== PageId.SHANGYEYANCHU_BATTLE_PAGE) return;
    // Hides the page 100 milliseconds after the fight has opened and shows it again as long after
    // any other state. Since it stays open, the chosen tab and its subscriptions remain.
    timer.once(100, this, this.setVisible, [state !== PageState.OPENED]);
  }

  private setVisible(isVisible: boolean): void {
    this.visible = isVisible;
  }
}
