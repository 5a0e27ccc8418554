/*
 * Tells the player how many banknotes are missing for a salary and offers to go and get more. The
 * amount is kept by setData and read once when the page opens, so it has to be set before that; a
 * later change would not reach the text.
 */
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { StringUtil } from '../../../core/text/StringUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';

/** The banknotes do not cover a salary: the player can get more. */
export class BanknoteTipPage extends PageBase {
  override readonly viewName = 'RiBaoZhouBao_RBYGXZUI';
  protected override _asset = [`${AssetPath.atlas_ui}ribaozhoubao.atlas`];
  private missing = 0;

  setData(missing: number): void {
    this.missing = missing;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    // Only the number is coloured red, which is why the whole sentence is set as HTML below.
    const missing = HtmlUtil.addHtmlColor(TextHelper.sampleNum(this.missing), UIColor.COLOR_RED);
    const text = '当前拥有钞票不足，无法支付员工薪资。缺少{0}，是否前往获取？';
    HtmlTextHelper.setHtmlText(view.txt_desc, StringUtil.substitute(text, missing));
    scope.tap(view.btn_go, this.getBanknotes);
  }

  private getBanknotes(): void {
    this.openOtherPage(PageId.EXCHANGE_DOLLAR_PAGE);
    this.close();
  }
}
