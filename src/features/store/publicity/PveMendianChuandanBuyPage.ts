/*
 * Sells a batch of flyers for diamonds, up to a daily limit. The limit and the prices come from
 * printing(), the number of purchases from pveMgr, and draw() runs again when either the stores or
 * the diamonds change. While flyers are missing, a timer keeps the bar of the next one moving.
 * buy() checks the limit, then the diamonds, and only then asks the server.
 */
import { app } from '../../../core/app';
import { timer } from '../../../engine';
import { itemIds } from '../../../objects/player/itemIds';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import { PveMgr } from '../PveMgr';
import { flyerCount, hasAllFlyers, nextFlyer, printing } from './flyers';

const FLYERS = 12;

/** Hurries the printers a few times a day. */
export class PveMendianChuandanBuyPage extends PageBase {
  override readonly viewName = 'MenDianJingYing_CDYSUI';
  protected override _asset = [`${AssetPath.atlas_ui}mendianjingying_xc.atlas`];

  private get remaining(): number {
    return Math.max(printing().leaflet_cd - app.pveMgr.GetChuanDanBuyCount(), 0);
  }
  /**
   * Each purchase has its own price. With a limit of 3, the first costs entry 0 and the third
   * entry 2. After that the index stays at 2, so the last price remains on show.
   */
  private get price(): number {
    const { leaflet_cd, leaflet_cd_cost } = printing();
    return leaflet_cd_cost[Math.min(app.pveMgr.GetChuanDanBuyCount(), leaflet_cd - 1)] ?? 0;
  }

  protected override onOpen(): void {
    this.scope.tap(this.view.btn_buy, this.buy);
    this.scope.listen(app.pveMgr, PveMgr.CHANGED, this.draw);
    this.scope.watch(app.player, 'Diamond', this.draw);
    this.draw();
  }

  private draw(): void {
    const { view, price, remaining } = this;
    view.txt_count.text = flyerCount();
    view.txt_limit.text = `限购${remaining}/${printing().leaflet_cd}`;
    view.txt_desc.text = `${price}快速印刷`;
    view.txt_cost.text = `${price}`;
    const isAffordable = app.player.GetDiamond() >= price;
    view.txt_cost.color = isAffordable ? UIColor.COLOR_WHITE : UIColor.COLOR_COST_RED;
    view.pro.value = 1;
    // draw() runs many times, so the old timer is cleared before another may start. With all
    // flyers in hand none is started and the bar stays full.
    timer.clear(this, this.wait);
    if (hasAllFlyers()) return;
    this.scope.everySecond(this.wait);
  }

  private wait(): void {
    const next = nextFlyer();
    if (next) this.view.pro.value = next.part;
  }

  private buy(): void {
    if (this.remaining === 0) app.showTip('当前购买次数不足~');
    else if (app.player.GetDiamond() < this.price) app.uiRoot.gotoRechage(itemIds.ITEM_DIAMOND, this.price);
    else {
      app.network.call_buy_add_timer(FLYERS, 0);
      this.close();
    }
  }
}
