import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { buyForMoney } from '../../../ui/root/buyForMoney';

/** The price of the diamond fund. */
const FUND = 10;

/** What the diamond fund brings in all, and how much of it the company could have already. */
export class HuodongdatingStocktipPage extends PageBase {
  override readonly viewName = 'activity.ZuanShiJiJin_DWCZJJUI';

  protected override onOpen(): void {
    const { lab_count_0, lab_count_1, btn_buy } = this.view;
    const level = app.player.GetCompanyLv();
    lab_count_0.text = TextHelper.sampleNum(diamondsUpTo(Number.POSITIVE_INFINITY));
    lab_count_1.text = TextHelper.sampleNum(diamondsUpTo(level));
    btn_buy.label = `￥ ${TemplateStore.getRechargeTempById(FUND)?.cost ?? 0} 购买`;
    this.creatRechargeEffect(btn_buy, -5, 12);
    this.scope.tap(btn_buy, () => buyForMoney(FUND));
  }
}

const diamondsUpTo = (highest: number): number =>
  TemplateStore.data.tb_jijin.reduce((sum, { level, reward }) => sum + (level <= highest ? reward[1] : 0), 0);
