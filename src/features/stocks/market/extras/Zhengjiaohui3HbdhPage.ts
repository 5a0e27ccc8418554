/*
 * Hosts the two red envelopes on a page of their own. Envelopes does the drawing and opening, and
 * its taps end with this page's scope.
 */
import { app } from '../../../../core/app';
import { EngineEvent } from '../../../../engine';
import { PageBase } from '../../../../ui/page/PageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { Envelopes } from '../Envelopes';

/** Red envelopes, on any day of the week. */
export class Zhengjiaohui3HbdhPage extends PageBase {
  override readonly viewName = 'ZhengJiaoHui3_HBDHUI';
  protected override _asset = [`${AssetPath.atlas_ui}zhengjiaohui3.atlas`];
  protected override _isTweenOpen = false;

  protected override onOpen(): void {
    const envelopes = new Envelopes(this.view, this.scope);
    // Opening spends keys, so a change of items must redraw the costs.
    this.scope.listen(app.itemMgr, EngineEvent.CHANGE, () => envelopes.show());
    envelopes.show();
  }
}
