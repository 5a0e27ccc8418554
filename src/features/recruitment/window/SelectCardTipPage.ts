/*
 * Asks whether diamonds should fill up the missing tickets, and on consent sends the request for
 * ten draws. The opener must hand over pool and price through setData before onOpen runs, as
 * onOpen closes the page when either is unusable. The table `pools` supplies both the ticket's
 * name for the question and the request for the answer.
 */
import { app } from '../../../core/app';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { itemIds } from '../../../objects/player/itemIds';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { PageBase } from '../../../ui/page/PageBase';
import { UIColor } from '../../../ui/registry/UIColor';
import { Pool } from '../rules/costs';

/**
 * The value the request takes for ten draws, not a number of draws.
 */
const TEN = 1;

/** Each pool by the name of its ticket, and what draws ten times from it. */
const pools: Readonly<Record<number, readonly [ticket: string, draw: () => void]>> = {
  [Pool.BASIC]: ['招募券', () => app.network.call_star_zhaomu(Pool.BASIC, TEN)],
  [Pool.THEMED]: ['指定曲风招募券', () => app.network.call_star_zhaomu(Pool.THEMED, TEN)],
  [Pool.WISH]: ['指定艺人招募券', () => app.network.call_zhiding_zhaomu(2, 0)],
};

/** Some tickets for ten draws are missing: diamonds can make up for them. */
export class SelectCardTipPage extends PageBase {
  override readonly viewName = 'Tips_1UI';
  private pool: number = Pool.NONE;
  private price = 0;

  setData(pool: number, price: number): void {
    this.pool = pool;
    this.price = price;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    // Written as a negation so that NaN is turned away too, which `price <= 0` would let through.
    // Past this point showPrice and draw can rely on a row in `pools`.
    if (!pools[this.pool] || !(this.price > 0)) {
      this.close();
      return;
    }
    view.btn_next.visible = view.btn_sure.visible = view.label_limit.visible = false;
    view.btn_receive.visible = view.box_price.visible = true;
    view.btn_receive.label = '立即补齐';
    this.showPrice();
    scope.watch(app.player, 'Diamond', this.showPrice);
    scope.tap(view.btn_receive, this.draw);
  }

  private showPrice(): void {
    const { view, price } = this;
    const isEnough = app.player.GetDiamond() >= price;
    const color = isEnough ? UIColor.COLOR_GREEN : UIColor.COLOR_COST_RED;
    view.label_price.text = TextHelper.sampleNum(price);
    view.label_price.color = color;
    // When the diamonds suffice, the sentence uses a darker green than the label; when they fall
    // short, both are red.
    const text = `抱歉，您的${pools[this.pool][0]}不足。是否花费${HtmlUtil.addHtmlColor(price, isEnough ? UIColor.COLOR_DARK_GREEN : color)}钻石立即补齐`;
    HtmlTextHelper.setHtmlText(view.lb_content, text);
  }

  private draw(): void {
    // The price serves for display and for this check; the requests themselves do not carry it. If
    // the check fails, the page stays open.
    if (!app.itemMgr.checkItemCount([itemIds.ITEM_DIAMOND, this.price])) return;
    pools[this.pool][1]();
    this.close();
  }
}
