/*
 * Shows what the week's stocks were turned into, as capital and a second item counted from it by
 * keysFor(). The button only sends the settlement; the page closes when the player's
 * StockFinalCapital changes.
 */
import { app } from '../../../../core/app';
import { TextHelper } from '../../../../core/text/TextHelper';
import { itemIds } from '../../../../objects/player/itemIds';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { ItemTipGrid } from '../../../../ui/page/cells/ItemTipGrid';
import { PageBase } from '../../../../ui/page/PageBase';
import { PageId } from '../../../../ui/registry/PageId';
import { StockRedEnvelopeItem } from '../../records';
import { keysFor } from '../rules';

const { ITEM_STOCK_CAPITAL: CAPITAL } = itemIds;

/** What the stocks of a week have become. */
export class Zhengjiaohui3ResultPage extends PageBase {
  override readonly viewName = 'ZhengJiaoHui3_JGJLUI';

  protected override onOpen(): void {
    const { view, scope } = this;
    const player = app.player;
    const capital = player.GetStockFinalCapital();
    const name = TemplateStore.getItemTempById(CAPITAL)?.name ?? '';
    view.label_desc.text = `股市今日休市，您的股票已全数交割，并获得${name}：${TextHelper.sampleNum(capital)}`;
    const won = [
      [CAPITAL, capital, view.view_item0, view.label_name0],
      [StockRedEnvelopeItem.HBMY, keysFor(capital), view.view_item1, view.label_name1],
    ] as const;
    for (const [item, count, place, label] of won) {
      const cell = new ItemTipGrid(place);
      cell.setData(item, count, true);
      label.text = TemplateStore.getItemTempById(item)?.name ?? '';
      // The cells are made here by hand, so they are tied to the page's scope to be destroyed with
      // it.
      scope.add(() => cell.destroy());
    }
    scope.watch(player, 'StockFinalCapital', this.close);
    scope.tap(view.btn_use, () => app.network.call_stock_settlement());
  }

  protected override onClose(): void {
    // A value other than 0 means that the page was left before settling, and then the market page
    // behind it closes too. Once it is 0, the market page stays.
    if (app.player.GetStockFinalCapital() !== 0) app.uiRoot.general.close(PageId.ZHENGJIAOHUI3_PAGE);
  }
}
