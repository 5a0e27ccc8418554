import { app } from '../../../core/app';
import { pairsOf } from '../../../core/pairs';
import { TextHelper } from '../../../core/text/TextHelper';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { ItemData } from '../../../objects/player/ItemData';
import { itemIds } from '../../../objects/player/itemIds';
import { PlayerData } from '../../../objects/player/PlayerData';
import { TemplateStore } from '../../../templates/TemplateStore';
import { TabbedPageBase } from '../../../ui/page/TabbedPageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { openPage } from '../../../ui/root/openPage';
import { prepareHall } from '../result/DrawHall';
import { showDraw } from '../result/showDraw';
import { RecruitPanel } from './RecruitPanel';

const { ITEM_TYPE_STAR: ARTIST, ITEM_TYPE_BEAD: BEAD } = ItemData;
const FAMOUS = 5;
const SIGNED = 0;
const CONTRACT_SHOP = 1;

/** The hall where artists are drawn, with the shops for what the draws leave over. */
export class SelectCardPage extends TabbedPageBase {
  static readonly TAB_SUPER = 0;
  static readonly MAX_TAB = 1;

  override readonly viewName = 'ChouKaUI';
  protected override _asset = [`${AssetPath.atlas_ui}chouka.atlas`];
  protected override _isTweenOpen = false;
  /** Points whose gain the player has seen. */
  private points = 0;
  /** Famous artists who came while the window was open: the news tell of them. */
  private news: number[] = [];

  /** Others may name a pool; the window begins with the first. */
  setData(_pool?: unknown): void {}

  protected override initTab(): void {
    this.view.box_super.removeSelf();
    this.addTabPage(SelectCardPage.TAB_SUPER, new RecruitPanel(this.view));
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const player = app.player;
    this.initMoneyView();
    this.news = [];
    scope.add(prepareHall());
    scope.tap(view.btn_shop, this.openContracts);
    scope.tap(view.btn_shop1, this.openShop);
    scope.tap(view.box_chouka, this.openSources);
    scope.result('OPRATE_STAR_ZHAOMU_SUCCESS', this.onOptHandler);
    scope.watch(player, 'ChoukaJiFen', this.updatePoints);
    this.selectTab(SelectCardPage.TAB_SUPER);
    this.points = player.GetChoukaJiFen();
    this.updatePoints();
  }

  protected override onClose(): void {
    const { news } = this;
    if (news.length) app.open(PageId.NEWS_NOTICE_PAGE, SIGNED, news);
  }

  private updatePoints(): void {
    const points = app.player.GetChoukaJiFen();
    this.view.lab_dollar.text = TextHelper.sampleNum(points);
    // What was spent is no gain that would still have to be made up for.
    this.points = Math.min(this.points, points);
  }

  private onOptHandler(result: OperationResult): void {
    for (const [id, count] of pairsOf(showDraw(result, () => this.showPoints()))) {
      const item = TemplateStore.getItemTempById(id);
      // Whoever comes without a count had signed before.
      if (count > 0 && item && (item.type === ARTIST || item.type === BEAD) && item.quality >= FAMOUS)
        this.news.push(item.pos);
    }
  }

  /** The player has read what he drew: the points of all draws since come together. */
  private showPoints(): void {
    const isConfirmed = app.starMgr.chouka_jifen_flag;
    app.starMgr.chouka_jifen_flag = false;
    const points = app.player.GetChoukaJiFen();
    if (!this.isOpened || !isConfirmed || points <= this.points) return;
    app.uiRoot.topUnder.showReward([itemIds.CHOUKA_JIFEN, points - this.points]);
    this.points = points;
  }

  private openContracts(): void {
    if (app.player.GetbuildLv(PlayerData.BM_TYPE_RSB - 1) === 0) app.showTip('请先建设人事部');
    else openPage<number>(PageId.RECYCLE_MAIN_PAGE, (page) => page.setData(CONTRACT_SHOP));
  }

  private openShop(): void {
    app.uiRoot.general.open(PageId.ZHAOMU_SHOP, null, null, this.view);
  }

  private openSources(): void {
    app.uiRoot.topUnder.open(PageId.ITEM_GET_TUJING, (page) => page.setData(itemIds.CHOUKA_JIFEN));
  }
}
