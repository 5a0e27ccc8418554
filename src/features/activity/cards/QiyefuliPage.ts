/*
 * Shows a page with one button; a tap on it asks the general page root to open the SELECT_CARD
 * page and then closes this one.
 */
import { app } from '../../../core/app';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';

/** Invites to recruit artists, once. */
export class QiyefuliPage extends PageBase {
  override readonly viewName = 'activity.QiYeFuLiUI';
  protected override _asset = [`${AssetPath.atlas_ui}qiyefuli.atlas`];

  protected override onOpen(): void {
    this.scope.tap(this.view.btn_go, this.onClick);
  }

  private onClick(): void {
    app.uiRoot.general.open(PageId.SELECT_CARD);
    this.close();
  }
}
