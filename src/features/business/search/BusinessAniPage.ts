/*
 * Loops three animations for a random moment, then opens the page that shows the found brand and
 * closes itself. Nothing is asked of the server here: the brand is already known, and the wait is
 * only for show.
 */
import { app } from '../../../core/app';
import { MathUtil } from '../../../core/math/MathUtil';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';

/** The search for a brand, which takes a moment. */
export class BusinessAniPage extends PageBase {
  override readonly viewName = 'ShangWuBu_FJUI';
  protected override _asset = [`${AssetPath.atlas_ui}shangwubu.atlas`];
  protected override _isTweenOpen = false;

  private get animations() {
    const { guang, wenzi, fdj } = this.view;
    return [guang, wenzi, fdj];
  }

  protected override onOpen(): void {
    for (const animation of this.animations) animation.play(0, true);
    // The draw is in seconds and the delay in milliseconds, so a draw of 2 keeps the animations
    // running for 2000 ms.
    this.scope.play([[1000 * MathUtil.randomRange(1, 3), this.showBrand]]);
  }

  private showBrand(): void {
    for (const animation of this.animations) animation.stop();
    app.uiRoot.general.open(PageId.BUSINESS_SEEK_PAGE);
    this.close();
  }
}
