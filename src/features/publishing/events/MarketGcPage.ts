/*
 * Stays up for one second and closes itself through a timer bound to the page, without any input
 * from the player.
 */
import { timer } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

const TIME = 1000;

/** The staff puts its heads together. */
export class MarketGcPage extends PageBase {
  override readonly viewName = 'FaXingBu_LGGCUI';
  protected override _asset = [`${AssetPath.atlas_ui}faxingbu.atlas`];
  protected override _isCloseLoading = true;

  protected override onOpen(): void {
    timer.once(TIME, this, this.close);
  }
}
