/*
 * Introduces a city with its name, two texts and two pictures. setData() has to supply the city
 * before the page opens, otherwise onOpen() closes it again. The button stores the id of the city
 * through clientDataRemoteMgr and closes the page.
 */
import { app } from '../../../core/app';
import type { Row } from '../../../templates/rows';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

/** A city that the stores have just come to. */
export class PveCityXuanchuanPage extends PageBase {
  override readonly viewName = 'MenDianJingYing_CSZLUI';
  protected override _asset = ['mendianjingying', 'mendianjingying_mao'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  private city: Row<'tb_mdjy_details'> | undefined;

  setData(city: Row<'tb_mdjy_details'>): void {
    this.city = city;
  }

  protected override onOpen(): void {
    const { view, city } = this;
    if (!city) {
      this.close();
      return;
    }
    view.txt_city.text = city.city_name;
    view.txt_empty.text = '';
    // Texts and pictures are lists joined by "|". Only the first two entries are shown, and a
    // missing one leaves its place empty: "a" alone gives "a" and "".
    const words = city.describe.split('|');
    const pictures = city.picture.split('|');
    for (const i of [0, 1] as const) {
      view[`txt_desc${i}`].text = words[i] ?? '';
      view[`image_${i}`].skin = pictures[i] ? `${AssetPath.ui}mendianjingying_mao/${pictures[i]}.png` : '';
    }
    this.scope.tap(view.btn_go, this.go);
  }

  private go(): void {
    app.clientDataRemoteMgr.setPveCSXCState(this.city!.id);
    this.close();
  }
}
