/*
 * Celebrates a star that a plane has just gained, showing its stars and total bonus before and
 * after. `setData` only stores the kind and `onOpen` reads it once, so the kind has to be set
 * before the page opens. A kind without a record or template closes the page before anything is
 * drawn.
 */
import { app } from '../../../core/app';
import { FireworksEffect } from '../../../ui/effects/FireworksEffect';
import { PageBase } from '../../../ui/page/PageBase';
import { levelBonus, starBonus } from '../growth';
import { bonusText, planeAssets, showPrivileges, showStars } from '../showPlane';

/** Between the parts of the window. */
const GAP = 20;

/** A plane has another star. */
export class PlaneUpgradePage extends PageBase {
  override readonly viewName = 'TingJiPing_JSUI';
  protected override _asset = planeAssets;
  private kind = 0;

  /** A row of `tb_tjp_plan`. */
  setData(kind: number): void {
    this.kind = kind;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const plane = app.planeMgr.getPlaneById(this.kind);
    if (!plane?.temp) {
      this.close();
      return;
    }
    const fireworks = view.addChild(new FireworksEffect());
    scope.add(() => fireworks.clear());
    fireworks.Play();
    // The record already counts the new star, so the old state is worked out for one less: at
    // grade 1 that is 0 stars, drawn as empty places.
    const before = plane.grade - 1;
    showStars(view.view_upgrade_star_0, plane, before);
    showStars(view.view_upgrade_star_1, plane);
    view.txt_upgrade_all_0.text = bonusText(levelBonus(plane) + starBonus(plane, before));
    view.txt_upgrade_all_1.text = bonusText(levelBonus(plane) + starBonus(plane));
    showPrivileges(view, plane, [view.txt_pr_name_0, view.txt_pr_name_1]);
    const { box_pri, img_sheet } = view;
    box_pri.visible = plane.temp.privilege.length > 0;
    // The sheet also gives up one gap, or an empty strip would stay where the box was.
    if (!box_pri.visible) img_sheet.height -= box_pri.height + GAP;
  }
}
