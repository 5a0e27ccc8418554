/*
 * Draws up to two kinds of planes side by side, each with its price or a mark that it is owned. A
 * tap on the button asks the server to buy, and a tap elsewhere on the card opens the detail page.
 * Both handlers get the index of the card and look the kind up in pair, which dataSource replaces
 * whenever the row is used for other planes.
 */
import { app } from '../../../core/app';
import type { PointerInput } from '../../../engine';
import type { Row } from '../../../templates/rows';
import { getArtistRateImg } from '../../../ui/display/pictures';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { showPrice } from '../../../ui/popups/purchase/showPrice';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { planePicture } from '../showPlane';

const CARDS = [0, 1] as const;

/** Two kinds of planes, or the last one alone. */
export type PlanePair = readonly Row<'tb_tjp_plan'>[];

export class PlaneShopRow extends ItemViewBase {
  override readonly viewName = 'component.TingJiPingT_FJSC2UI';
  private pair: PlanePair = [];

  protected override onCreate(): void {
    for (const i of CARDS) {
      const card = this.view[`view_item_${i}`];
      this.scope.tap(card.btn_buy, this.buy, [i]);
      this.scope.tap(card, this.openDetail, [i]);
    }
  }

  override set dataSource(pair: PlanePair | null) {
    if (!pair) return;
    this.pair = pair;
    for (const i of CARDS) {
      const card = this.view[`view_item_${i}`];
      const row = pair[i];
      // With a single kind in the pair, the second card is hidden, and the rest is skipped as
      // there is no row to read.
      card.visible = !!row;
      if (!row) continue;
      const isOwned = !!app.planeMgr.getPlaneById(row.id);
      card.image_bg.skin = `${AssetPath.ui}tingjiping/tu_sdpz${row.quality}.png`;
      card.image_quality2.skin = getArtistRateImg(row.quality);
      card.image_car.skin = planePicture(row);
      card.txt_name.text = row.name;
      card.image_have.visible = isOwned;
      card.btn_buy.visible = !isOwned;
      showPrice(card.image_cost, card.txt_cost, row.buy_cost1);
    }
  }

  private buy(i: number, event: PointerInput): void {
    // The button lies on the card, so without this the same tap would also open the detail page.
    event.stopPropagation();
    const row = this.pair[i];
    if (row && app.itemMgr.checkItemCount(row.buy_cost1)) app.network.call_aircraft_buy(row.id, 0);
  }

  private openDetail(i: number): void {
    const kind = this.pair[i]?.id ?? 0;
    app.open(PageId.PLANE_DETAIL_PAGE, kind);
  }
}
