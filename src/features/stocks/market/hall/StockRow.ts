import { app } from '../../../../core/app';
import { HtmlUtil } from '../../../../core/text/HtmlUtil';
import { HtmlTextHelper } from '../../../../ui/display/HtmlTextHelper';
import { ItemViewBase } from '../../../../ui/page/ItemViewBase';
import { PageId } from '../../../../ui/registry/PageId';
import type { StockRecord } from '../../records';

const CLOSED = HtmlUtil.addHtmlColor('今日停盘', '#a5c7ff');

/** A stock that can be traded while the market is open. The page shows it anew when that changes. */
export abstract class StockRow extends ItemViewBase {
  abstract override readonly viewName: 'component.ZhengJiaoHui3T_JYDTUI' | 'component.ZhengJiaoHui3T_WDZHUI';
  private stock: StockRecord | undefined;

  /** The whole row but the line that changes when the market opens and closes. */
  protected abstract show(stock: StockRecord): void;
  /** What that line says while the market is open. */
  protected abstract changeOf(stock: StockRecord): string;
  /** The same while it is closed. */
  protected rest(): void {}

  protected override onCreate(): void {
    this.scope.tap(this.view.btn_use, this.openStock);
  }

  override set dataSource(stock: StockRecord | null) {
    if (!stock) return;
    this.stock = stock;
    this.show(stock);
    this.showChange(stock);
  }

  private showChange(stock: StockRecord): void {
    const { btn_use, label_change } = this.view;
    const isOpen = app.zhengjiaohuiMgr.isTrade(false);
    btn_use.disabled = !isOpen;
    if (!isOpen) this.rest();
    HtmlTextHelper.setHtmlText(label_change, isOpen ? this.changeOf(stock) : CLOSED);
  }

  private openStock(): void {
    const { stock } = this;
    if (stock && app.zhengjiaohuiMgr.isTrade()) app.open(PageId.ZHENGJIAOHUI3_GGXQ_PAGE, stock.id);
  }
}
