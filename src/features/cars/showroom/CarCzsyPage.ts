/*
 * Shows an income that the caller hands over, and closes on a tap.
 */
import { TextHelper } from '../../../core/text/TextHelper';
import { itemIds } from '../../../objects/player/itemIds';
import { PageBase } from '../../../ui/page/PageBase';
import { itemPicture } from '../../../ui/popups/purchase/itemPicture';

/** What the showroom has earned while the player was away. */
export class CarCzsyPage extends PageBase {
  override readonly viewName = 'QiangCheWei_CZSYUI';
  private income = 0;

  /**
   * To be called before the page opens: the number is written to the label once, in onOpen, and a
   * later call would not change what is seen. Without a call it shows 0.
   */
  setData(income: number): void {
    this.income = income;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    view.label_tip.text = '您好，这是您离开的这段时间里，车辆展览所带来的总收益请查收！';
    view.image_icon.skin = itemPicture(itemIds.ITEM_GAIZHUANGBI);
    view.label_num.text = TextHelper.sampleNum(this.income);
    scope.tap(view.btn_sure, this.close);
  }
}
