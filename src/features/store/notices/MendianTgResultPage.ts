import { StringUtil } from '../../../core/base/text/StringUtil';
import { TextHelper } from '../../../core/base/text/TextHelper';
import { PageBase } from '../../../ui/page/PageBase';

/** What a promotion has sold. */
export class MendianTgResultPage extends PageBase {
  override readonly viewName = 'MenDianJingYing_HDUI';
  private sales = 0;

  setData(sales: number): void {
    this.sales = sales;
  }

  protected override onOpen(): void {
    this.view.txt_sale.text = StringUtil.substitute('门店总销量：+{0}', TextHelper.sampleNum(this.sales));
  }
}
