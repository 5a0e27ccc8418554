/*
 * Celebrates a won province with fireworks, its name, description and picture, all looked up by
 * the id from setData, which has to be called before the page opens.
 */
import { TemplateStore } from '../../../templates/TemplateStore';
import { FireworksEffect } from '../../../ui/effects/FireworksEffect';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

/** Every city of a province has been won. */
export class PveProvinceCompletePage extends PageBase {
  override readonly viewName = 'MenDianJingYing_SFWCUI';
  protected override _asset = ['mendianjingying', 'shichangzhanling_tm'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  private province = 0;

  setData(province: number): void {
    this.province = province;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const fireworks = view.box_eff.addChild(new FireworksEffect());
    fireworks.Play();
    // Ends the fireworks together with the page's scope.
    scope.add(() => fireworks.clear());
    const row = TemplateStore.getMdjy_provinceTempById(this.province);
    // An unknown province still gets its fireworks, but the texts and the picture stay unset.
    if (!row) return;
    view.txt_name.text = row.name;
    view.txt_desc.text = row.describe;
    view.image_photo.skin = `${AssetPath.ui}shichangzhanling_tm/${row.photo_show}.jpg`;
  }
}
