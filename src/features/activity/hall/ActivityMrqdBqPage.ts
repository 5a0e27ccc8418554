/*
 * Shows the reward of one missed day with the diamond price of making it up, and sends the request
 * to buy it. setData has to store the day before onOpen draws it. A press on the button does not
 * close the page; it closes when the player's sign-in bits change, and stays open until then.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { itemIds } from '../../../objects/player/itemIds';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemGrid } from '../../../ui/page/cells/ItemGrid';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import { signReward } from './signIn';

/** Makes up for a day on which the player did not sign in. */
export class ActivityMrqdBqPage extends PageBase {
  override readonly viewName = 'MeiRiQianDao_BQUI';
  protected override _asset = [`${AssetPath.atlas_ui}meiriqiandao.atlas`];
  private index = 0;

  /** The day, from 0. */
  setData(index: number): void {
    this.index = index;
  }

  protected override onOpen(): void {
    const { view, scope, price } = this;
    const { view_ka, btn_sure, btn_buy, lab_cost } = view;
    const player = app.player;
    const day = this.index + 1;
    for (const mark of [view_ka.img_mask, view_ka.img_bu, view_ka.img_already, view_ka.img_twice, btn_sure])
      mark.visible = false;
    view_ka.lab_day.text = `第${day}天`;
    // A day without a reward gives an empty pair, and then no grid is made.
    const [item, count] = signReward(day) ?? [];
    if (item) {
      const grid = new ItemGrid(view_ka.view_item);
      grid.setData(item, count, true);
      scope.add(() => grid.destroy());
    }
    lab_cost.text = TextHelper.sampleNum(price);
    lab_cost.color = player.GetDiamond() >= price ? UIColor.COLOR_WHITE : UIColor.COLOR_COST_RED;
    scope.tap(btn_buy, this.buy);
    scope.watch(player, 'SignInGetBit', this.close);
  }

  private get price(): number {
    return TemplateStore.getConfigTempById(1)?.qiandao ?? 0;
  }

  private buy(): void {
    // The price is read anew here, and the request goes out only after the diamond check has
    // passed. Index 4 asks for day 5.
    if (app.itemMgr.checkItemCount([itemIds.ITEM_DIAMOND, this.price]))
      app.network.call_hd_sign(this.index + 1);
  }
}
