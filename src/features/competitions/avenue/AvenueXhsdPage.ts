/*
 * Gives the shared shop panel a page of its own, together with the coin display. The panel works
 * on this page's view but is no part of it.
 */
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { AvenueShopPanel } from '../../items/mall/AvenueShopPanel';
import { showCoins } from './showCoins';

/** The shop of the star avenue. The mall has the same one. */
export class AvenueXhsdPage extends PageBase {
  override readonly viewName = 'XingGuangDaDao_XHSDUI';
  protected override _asset = [`${AssetPath.atlas_ui}yinyueshangcheng.atlas`];
  protected override _isTweenOpen = false;

  protected override onOpen(): void {
    const panel = new AvenueShopPanel(this.view);
    showCoins(this.scope, this.view);
    panel.open();
    // The page does not own the panel otherwise, so its scope has to take it down.
    this.scope.add(() => panel.destory());
  }
}
