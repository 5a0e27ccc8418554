/*
 * Shows the prize of a lot that the player has won, with fireworks. Calling setData keeps the
 * result, and opening reads it once to fill the grid, so setData has to come first. What opening
 * creates is handed to the scope for its cleanup.
 */
import { TemplateStore } from '../../../../templates/TemplateStore';
import { FireworksEffect } from '../../../../ui/effects/FireworksEffect';
import { ItemTipGrid } from '../../../../ui/page/cells/ItemTipGrid';
import { PageBase } from '../../../../ui/page/PageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import type { LotResult } from '../room';

const VALUABLE = 1;

/** The player has won a lot. */
export class BusinessAuctionResultPage extends PageBase {
  override readonly viewName = 'JingPai_JSUI';
  protected override _asset = [`${AssetPath.atlas_ui}shengji.atlas`];
  private result: LotResult | undefined;

  setData(result: LotResult): void {
    this.result = result;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const [item, count] = this.result?.reward ?? [];
    const fireworks = new FireworksEffect();
    view.addChild(fireworks);
    fireworks.Play();
    scope.add(() => fireworks.clear());
    const grid = new ItemTipGrid(view.view_item);
    // Without a result the destructuring of the empty array leaves item undefined, and the grid
    // stays hidden.
    grid.visible = item !== undefined;
    grid.setData(item, count, true);
    scope.add(() => grid.destroy());
    view.box_exchange.visible =
      TemplateStore.getAuction_goodsTempById(this.result?.id ?? 0)?.tupe === VALUABLE;
  }
}
