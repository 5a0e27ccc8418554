/*
 * Asks whether to pay for one more challenge. On opening, the page reads how many were bought, how
 * many the VIP level allows and what the next one costs, and keeps these values. A tap on the
 * button tests limit and funds against them, then hands the purchase to musicMgr and closes.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getItemIcon } from '../../../ui/display/pictures';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { priceOf } from '../rules/priceOf';

/** Sells another golden challenge for today. */
export class MusicBuyGoldPage extends PageBase {
  override readonly viewName = 'Tips_GMUI';
  private bought = 0;
  private limit = 0;
  private cost: readonly number[] = [];

  protected override onOpen(): void {
    const { view } = this;
    const player = app.player;
    this.bought = player.GetRecordGoldBuyCount();
    this.limit = TemplateStore.getVipTempById(player.GetVip())?.gold_record ?? 0;
    this.cost = priceOf('buy_gold_record', this.bought + 1);
    const [item, count] = this.cost;

    view.grid.visible = view.label_limit.visible = false;
    // The question takes the room of the item as well.
    const { grid, label_name, label_desc } = view;
    // From the left edge of the grid to the right edge of the name: a grid at 40 and a name at 150
    // that is 200 wide give 310.
    const width = label_name.x + label_name.width - grid.x;
    const wide = { x: grid.x, width, fontSize: 26, align: 'center', wordWrap: true };
    Object.assign(label_name, wide, { height: 90 });
    Object.assign(label_desc, wide, { y: label_name.y + 98, height: 40 });
    view.label_name.text = '金曲挑战次数不足，是否花费钻石购买一次挑战次数？';
    view.label_desc.text = `限购：${this.bought}/${this.limit}`;
    // An empty price leaves item undefined: the button is disabled, and picture and price stay as
    // they were.
    view.btn_buy.disabled = !item;
    if (item) {
      view.image_cost.skin = `${AssetPath.icon}${getItemIcon(item)}.png`;
      view.label_price.text = TextHelper.sampleNum(count);
    }
    this.scope.tap(view.btn_buy, this.buy);
  }

  private buy(): void {
    if (this.bought >= this.limit) app.showTip('今日购买次数已用完！~');
    else if (app.itemMgr.checkItemCount(this.cost)) {
      app.musicMgr.buyGoldChallenge();
      this.close();
    }
  }
}
