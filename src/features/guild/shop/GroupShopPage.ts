/*
 * Shows the goods of the guild shop, the player's contribution and a countdown to the next
 * restock. New goods replace the list, while a change in the member's own entry or in the
 * contribution just redraws the cells that are there. Goods and member changes also start the
 * slide again, and both go through slideIn so that one slide runs at a time.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent } from '../../../engine';
import { Sync } from '../../../net/Sync';
import { itemIds } from '../../../objects/player/itemIds';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { slideInCells } from '../../../ui/page/services/slideInCells';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { ShopGoodsCell } from '../../items/goods/ShopGoodsCell';
import { nextHour } from '../../items/mall/nextHour';
import { followGuild } from '../followGuild';

/** Sells to members, for what they have done for the guild. */
export class GroupShopPage extends PageBase {
  override readonly viewName = 'JiTuan_SDUI';
  protected override _isTweenOpen = false;
  protected override _asset = [`${AssetPath.atlas_ui}yinyueshangcheng.atlas`];
  private nextDraw = 0;
  private endSlide: (() => void) | undefined;

  protected override onOpen(): void {
    const { view, scope } = this;
    const { groupMgr } = app;
    const player = app.player;
    followGuild(this, scope);
    scope.watch(groupMgr, 'JiTuanShopInfo', this.showGoods);
    scope.watch(player, 'JiTuanGongXian', this.showContribution);
    const own = groupMgr.getMyMemberInfo();
    if (own) scope.listen(own, EngineEvent.CHANGE, this.showBought);
    scope.tap(view.box_gx, this.showWays);
    // Wrapped in a function because endSlide changes: the close must end the latest slide, not the
    // one that ran at the opening.
    scope.add(() => this.endSlide?.());
    view.list.itemRender = ShopGoodsCell;
    this.showGoods();
    this.showContribution();
    // A page opened again may hold an old time; 0 makes the next tick look up the hour afresh.
    this.nextDraw = 0;
    scope.everySecond(this.tick);
  }

  private showGoods(): void {
    this.view.list.array = app.groupMgr.getShopInfo();
    this.slideIn();
  }

  private showBought(): void {
    this.view.list.refresh();
    this.slideIn();
  }

  private slideIn(): void {
    // The slide before must end first, or two would move the same cells.
    this.endSlide?.();
    this.endSlide = slideInCells(this.view.list, 100, 50);
  }

  private showContribution(): void {
    this.view.label_gx.text = TextHelper.sampleNum(app.player.GetJiTuanGongXian());
    this.view.list.refresh();
  }

  private tick(): void {
    const now = app.now;
    // Without a config row the shop is taken to restock at hour 0.
    const hours = TemplateStore.getJt_configTempById(1)?.jt_shop_refresh ?? [0];
    // Looked up only when the time is reached. At that very second the following restock is taken
    // before the label is written, so the countdown starts over.
    if (this.nextDraw <= now) this.nextDraw = nextHour(hours, now);
    this.view.label_time.text = `下次刷新时间:${Sync.getTimeShortStr2(this.nextDraw - now)}`;
  }

  private showWays(): void {
    app.open(PageId.ITEM_GET_TUJING, itemIds.ITEM_JT_GONGXIAN);
  }
}
