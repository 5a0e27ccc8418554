/*
 * Shows a single sales total, which setData has to store before onOpen writes it, formatted, into
 * the text.
 */
import { TextHelper } from '../../../core/text/TextHelper';
import { PageBase } from '../../../ui/page/PageBase';

/** What a promotion has sold. */
export class MendianTgResultPage extends PageBase {
  override readonly viewName = 'MenDianJingYing_HDUI';
  private sales = 0;

  setData(sales: number): void {
    this.sales = sales;
  }

  protected override onOpen(): void {
    this.view.txt_sale.text = `门店总销量：+${TextHelper.sampleNum(this.sales)}`;
  }
}
