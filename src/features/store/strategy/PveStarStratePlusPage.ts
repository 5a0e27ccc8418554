/*
 * Lets the player raise the multiplier step by step and pay for the added steps at once. Opening
 * starts the choice at the step already held; both buttons move it through change, and refresh
 * then redraws cost, colour and button states from the choice and the player's data. Buying checks
 * the diamonds, sends the request and closes the page.
 */
import { app } from '../../../core/app';
import { itemIds } from '../../../objects/player/itemIds';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import { multiplierPrices, vipForMore } from './board';

const MULTIPLY = 2;
/** Raises the multiplier for what the strategy game brings today. */
export class PveStarStratePlusPage extends PageBase {
  override readonly viewName = 'MingXingGongLue_JLFBUI';
  protected override _asset = [`${AssetPath.atlas_ui}mingxinggonglue.atlas`];
  private chosen = 1;

  private get prices(): readonly number[] {
    return multiplierPrices(app.player.GetStarGongLueID());
  }
  /**
   * Sums only the steps between the one held and the one chosen. Holding 1 and choosing 3 adds the
   * prices at indexes 1 and 2; choosing the held step costs 0.
   */
  private get price(): number {
    const now = app.player.GetStarGongLueDoubleCount();
    return this.prices.slice(now, this.chosen).reduce((sum, price) => sum + price, 0);
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    this.chosen = app.player.GetStarGongLueDoubleCount();
    scope.tap(view.btn_more, this.raise);
    scope.tap(view.btn_less, this.change, [-1]);
    scope.tap(view.btn_buy, this.buy);
    scope.watch(app.player, ['Vip', 'Diamond'], this.refresh);
    this.refresh();
  }

  private raise(): void {
    // The VIP level is asked for only on the move from 2 to 3; other moves go straight to change.
    if (this.chosen === 2 && app.player.GetVip() < vipForMore()) app.uiRoot.alertOpen(vipForMore());
    else this.change(1);
  }

  private change(by: number): void {
    this.chosen += by;
    this.refresh();
  }

  private refresh(): void {
    const { view, chosen, price, prices } = this;
    view.txt_num.text = `${chosen}`;
    view.btn_less.disabled = view.btn_buy.disabled = chosen <= app.player.GetStarGongLueDoubleCount();
    view.btn_more.disabled = chosen >= prices.length;
    view.txt_cost.text = `${price}`;
    const isAffordable = app.player.GetDiamond() >= price;
    view.txt_cost.color = isAffordable ? UIColor.COLOR_WHITE : UIColor.COLOR_COST_RED;
  }

  private buy(): void {
    if (!app.itemMgr.checkItemCount([itemIds.ITEM_DIAMOND, this.price])) return;
    // Sends the step to reach, not the number of steps added.
    app.network.call_star_gonglue(MULTIPLY, `${this.chosen}`);
    this.close();
  }
}
