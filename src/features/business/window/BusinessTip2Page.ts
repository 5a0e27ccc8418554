/*
 * Asks whether to finish an endorsement for diamonds, and sends the request if the player can pay.
 * The caller names the endorsement by its position in the list and gives the minutes to pay for;
 * this has to happen before the page opens, since opening shows the price. The slot noted then is
 * looked up again at the tap.
 */
import { app } from '../../../core/app';
import { priceOf } from '../../../core/pairs';
import { TextHelper } from '../../../core/text/TextHelper';
import { itemIds } from '../../../objects/player/itemIds';
import { TemplateStore } from '../../../templates/TemplateStore';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { PageBase } from '../../../ui/page/PageBase';
import { UIColor } from '../../../ui/registry/UIColor';

/** Ends an endorsement at once, for diamonds. */
export class BusinessTip2Page extends PageBase {
  override readonly viewName = 'Tips_1UI';
  /** The slot of the endorsement: its place in the list may change meanwhile. */
  private place = -1;
  /**
   * Kept as handed over, so the price shown and the price checked at the tap come from the same
   * number.
   */
  private minutes = 0;

  setData(position: number, minutes: number): void {
    // With nothing at that position the slot is -1.
    this.place = app.businessMgr.brandList[position]?.index ?? -1;
    this.minutes = minutes;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    // The view is a general tip window, so the parts that don't belong to this question are
    // hidden.
    view.btn_sure.visible = view.btn_next.visible = view.label_limit.visible = false;
    view.btn_receive.visible = view.box_price.visible = true;
    view.btn_receive.label = '立即完成';
    HtmlTextHelper.setHtmlText(
      view.lb_content,
      '尊敬的老板，若想您的代言广告快速完成市场投放，得额外花点小钱哦~',
    );
    this.showPrice();
    scope.watch(app.player, 'Diamond', this.showPrice);
    scope.tap(view.btn_receive, this.speedUp);
  }

  private get price(): number {
    return priceOf(this.minutes, TemplateStore.getBusiness_configTempById(1)?.accelerate_cost);
  }

  private showPrice(): void {
    const { label_price } = this.view;
    const { price } = this;
    const isEnough = app.itemMgr.getMaterialCount(itemIds.ITEM_DIAMOND) >= price;
    label_price.text = TextHelper.sampleNum(price);
    label_price.color = isEnough ? UIColor.COLOR_GREEN : UIColor.COLOR_COST_RED;
  }

  private speedUp(): void {
    // The endorsement may have ended or left the list while the page was open. Then only a tip
    // appears and nothing is paid.
    const endorsement = app.businessMgr.brandList.find(({ index }) => index === this.place);
    if (!endorsement || endorsement.end_time <= app.now) app.showTip('投放已完成~');
    else if (app.itemMgr.checkItemCount([itemIds.ITEM_DIAMOND, this.price]))
      app.network.call_swb_rapid(endorsement.index);
    else return;
    // Reached after the tip and after the request. If the diamonds don't suffice, the page stays
    // open.
    this.close();
  }
}
