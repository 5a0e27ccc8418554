/*
 * Shows a rise in sales beside the total and the demand of the current goal. setData has to come
 * before the opening; onOpen then writes the final numbers but leaves the bar where it stood
 * before the rise, and celebrate moves it on.
 */
import { app } from '../../../core/app';
import { ratio, whole } from '../../../core/math/rounding';
import { StringUtil } from '../../../core/text/StringUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { tween } from '../../../engine';
import { FireworksEffect } from '../../../ui/effects/FireworksEffect';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { currentGoal } from '../journey';

/** By how much the stores sell more than before, and what that means for the city. */
export class PveMendianSaleAddPage extends PageBase {
  override readonly viewName = 'MenDianJingYing_XLZJUI';
  protected override _asset = [`${AssetPath.atlas_ui}mendianjingying.atlas`];
  private rise = 0;

  setData(rise: number): void {
    this.rise = rise;
  }

  protected override onOpen(): void {
    const { view, rise, scope } = this;
    const sales = app.pveMgr.GetStoreSale();
    const demand = currentGoal(app.pveMgr)?.award.sell_demand;
    // Without a demand the page shows 100%, repeats the total as its own goal and skips the
    // celebration.
    const part = demand === undefined ? 1 : ratio(sales, demand);
    const numbers = [sales, demand ?? sales].map(TextHelper.sampleNum);
    view.txt_add.text = `+${TextHelper.sampleNum(rise)}`;
    view.txt_sale.text = StringUtil.substitute('总销量：{0}/{1}', ...numbers);
    view.txt_rate.text = `${whole(100 * part)}%`;
    // With sales of 500, a rise of 100 and a demand of 1000, the bar starts at 0.4 and slides to
    // 0.5.
    view.pro.value = demand === undefined ? 1 : ratio(sales - rise, demand);
    if (demand !== undefined) scope.play([[200, () => this.celebrate(part)]]);
  }

  private celebrate(part: number): void {
    const { view, scope } = this;
    const fireworks = view.box_eff.addChild(new FireworksEffect());
    fireworks.Play();
    // Ends the effect and the running tween together with the scope.
    scope.add(() => {
      fireworks.clear();
      tween.clearAll(view.pro);
    });
    tween.to(view.pro, { value: part }, 200, 'sineOut');
  }
}
