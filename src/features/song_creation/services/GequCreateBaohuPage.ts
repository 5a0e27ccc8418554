/*
 * Sells protection for one place: the player picks a duration, sees its price and buys. setData
 * keeps the place for the purchase, and select keeps the choice from which the price is worked
 * out. A new choice and a change of diamonds both end in showPrice.
 */
import { app } from '../../../core/app';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import { settings } from '../creationRules';

const OPTIONS = [0, 1, 2];
const DIAMOND = 1;

/** Keeps others away from a place of the music box for some hours. */
export class GequCreateBaohuPage extends PageBase {
  override readonly viewName = 'GeQuChuangZuo_QMBHUI';
  protected override _asset = [`${AssetPath.atlas_ui}gequchuangzuo.atlas`];
  private place = 0;
  private selected = 0;

  setData(slot: number): void {
    this.place = slot;
  }

  private get price(): number {
    // Each option takes two numbers in protect_cost, the second being the price: option 0 reads
    // index 1, option 2 reads index 5.
    return settings()?.protect_cost[2 * this.selected + 1] ?? 0;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const hours: readonly number[] = settings()?.protect_time ?? [];
    for (const i of OPTIONS) {
      const option = view[`view${i}`];
      // Fewer than three durations in the settings hide the options left over.
      option.visible = i < hours.length;
      option.txt_time.text = `${hours[i]}小时保护`;
      option.image_bg.skin = `${AssetPath.ui}gequchuangzuo/tu_hd_${i + 1}.png`;
      scope.tap(option, this.select, [i]);
    }
    scope.watch(app.player, 'Diamond', this.showPrice);
    scope.tap(view.btn_buy, this.buy);
    // Marks the first option at each opening and draws the price for the first time.
    this.select(0);
  }

  private select(i: number): void {
    this.selected = i;
    for (const k of OPTIONS) this.view[`view${k}`].image_select.visible = k === i;
    this.showPrice();
  }

  private showPrice(): void {
    const { txt_cost } = this.view;
    const isAffordable = app.player.GetDiamond() >= this.price;
    txt_cost.text = `${this.price}`;
    txt_cost.color = isAffordable ? '#ffffff' : UIColor.COLOR_RED;
  }

  private buy(): void {
    if (!app.itemMgr.checkItemCount([DIAMOND, this.price])) return;
    // Options count from 0 here but from 1 in the message.
    app.network.call_gqcz_baohu(this.place, this.selected + 1);
    this.close();
  }
}
