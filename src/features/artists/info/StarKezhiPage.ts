/*
 * Shows one of two boxes on opening: an all-rounder gets box_qn, and any other identity gets
 * box_pt and a picture chosen by its number.
 */
import { ALL_ROUNDER } from '../../../objects/artists';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

/** Explains against whom an artist of an identity has the upper hand. */
export class StarKezhiPage extends PageBase {
  override readonly viewName = 'YiRen_SFKZUI';
  protected override _asset = [`${AssetPath.atlas_ui}yiren_kezhi.atlas`];
  private identity = 1;

  setData(identity: number): void {
    this.identity = identity;
  }

  protected override onOpen(): void {
    const { box_pt, box_qn, image_shadow, btn_sure } = this.view;
    const isAllRounder = this.identity === ALL_ROUNDER;
    box_pt.visible = !isAllRounder;
    box_qn.visible = isAllRounder;
    // Identity 2 loads tu_kz_2.png, so a further identity needs a picture of that name.
    if (!isAllRounder) image_shadow.skin = `${AssetPath.ui}yiren_kezhi/tu_kz_${this.identity}.png`;
    this.scope.tap(btn_sure, this.close);
  }
}
