/*
 * Shows a fixed list of item ids, one row each, and hands the list over again whenever the bag or
 * the count of diamond exchanges changes. The rows then read the new amounts themselves.
 */
import { app } from '../../../core/app';
import { EngineEvent } from '../../../engine';
import { itemIds } from '../../../objects/player/itemIds';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { ExchangeDollarRow } from './ExchangeDollarRow';

/** Diamonds, and items that bring hours of income. */
const ways = [itemIds.ITEM_DIAMOND, 619, 617, 618];

/** Brings the company banknotes at once. */
export class ExchangeDollarPage extends PageBase {
  override readonly viewName = 'T_HQMJ1UI';
  protected override _asset = [`${AssetPath.atlas_ui}huoquchaopiao.atlas`];

  protected override onOpen(): void {
    const { view, scope } = this;
    view.list.itemRender = ExchangeDollarRow;
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.updateList);
    scope.watch(app.player, 'ZsToJbCount', this.updateList);
    // The listeners answer only to later changes, so the first filling is done by hand.
    this.updateList();
  }

  private updateList(): void {
    this.view.list.array = ways;
  }
}
