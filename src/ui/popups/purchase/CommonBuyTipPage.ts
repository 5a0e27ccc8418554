/*
 * Shows a price and what it buys, and leaves the purchase itself to a callback. `setData` keeps
 * the cost and the callback, and a tap on the button uses them once the player's items have been
 * checked.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { PageBase } from '../../page/PageBase';
import { AssetPath } from '../../registry/AssetPath';
import type { Cost } from './buyTypes';
import { itemPicture } from './itemPicture';

type Confirm = ((page: CommonBuyTipPage) => void) | null;

/** Asks whether the player wants to buy something, with what it costs and what it brings. */
export class CommonBuyTipPage extends PageBase {
  override readonly viewName = 'Tips_GM2UI';
  protected override _asset = [`${AssetPath.atlas_ui}tongyong.atlas`];
  private cost: Cost = [1, 0];
  private confirm: Confirm | undefined;

  setData(text: string, cost: Cost, reward: Cost, confirm?: Confirm): void {
    const { view } = this;
    this.cost = cost;
    this.confirm = confirm;
    view.label_tip.text = text;
    view.image_cost.skin = itemPicture(cost[0]);
    view.label_price.text = TextHelper.sampleNum(cost[1]);
    view.image_icon.skin = itemPicture(reward[0]);
    // A reward of [104, 3] shows the picture of item 104 and "X3".
    view.label_num.text = `X${reward[1]}`;
  }

  protected override init(): void {
    this.view.label_limit.visible = false;
    this.scope.tap(this.view.btn_buy, this.buy);
  }

  private buy(): void {
    // When the check fails the page stays open and the callback does not run.
    if (!app.itemMgr.checkItemCount(this.cost)) return;
    // The callback gets the page before it closes; without a callback the tap just closes it.
    this.confirm?.(this);
    this.close();
  }
}
