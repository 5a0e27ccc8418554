/*
 * Celebrates a new star by setting the department before its latest extension beside the
 * department as it is now. Both sides are derived from the current extension and the one below it,
 * so the page needs no more than the type, set before it opens. It fills itself twice, at once and
 * again after a short delay, when the fireworks start.
 */
import { timer } from '../../../engine';
import { extensionOf } from '../../../objects/company/extensionOf';
import { PlayerData } from '../../../objects/player/PlayerData';
import { showArtistStars } from '../../../ui/display/stars';
import { FireworksEffect } from '../../../ui/effects/FireworksEffect';
import { PageBase } from '../../../ui/page/PageBase';
import { showExtension } from './showExtension';

/** The ability may arrive a little later than the star. */
const REFRESH = 200;

/** A department has got another star. */
export class BumenBuildSuccessPage extends PageBase {
  override readonly viewName = 'BuMen_KJCGUI';
  private type: number = PlayerData.BM_TYPE_LYP;
  private readonly fireworks = new FireworksEffect();

  setData(type: number): void {
    this.type = type;
  }

  protected override onOpen(): void {
    this.view.addChild(this.fireworks);
    this.updataInfo();
    timer.once(REFRESH, this, this.celebrate);
  }

  protected override onClose(): void {
    this.fireworks.clear();
  }

  private celebrate(): void {
    this.updataInfo();
    this.fireworks.Play();
  }

  private updataInfo(): void {
    const { view, type } = this;
    // At extension 8 these are rows 7 and 8. If either is lacking there is nothing to compare and
    // the box is hidden.
    const [before, now] = [extensionOf(type, -1), extensionOf(type)];
    view.box_info.visible = !!before && !!now;
    if (!before || !now) return;
    showExtension(view, type, before, now, true);
    showArtistStars(view.view_stars0, before.star, false, true);
    showArtistStars(view.view_stars1, now.star, false, true);
  }
}
