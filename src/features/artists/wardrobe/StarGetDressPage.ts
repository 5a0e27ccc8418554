/*
 * Presents the outfit whose id setData has stored: icon, name, background and grade follow from
 * its template row, and fireworks are added on top. The id must be set before the page opens,
 * since onOpen reads it once and stops at an unknown one.
 */
import { TemplateStore } from '../../../templates/TemplateStore';
import { FireworksEffect } from '../../../ui/effects/FireworksEffect';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { isFirst, OutfitBonus } from './outfits';

const { ui, icon } = AssetPath;

/** An outfit has come into a wardrobe. */
export class StarGetDressPage extends PageBase {
  override readonly viewName = 'YiGui_HDSZUI';
  protected override _asset = [`${AssetPath.atlas_ui}yigui.atlas`];
  private id = 0;

  setData(id: number): void {
    this.id = id;
  }

  protected override onOpen(): void {
    const { view_dress: cell, txt_effect } = this.view;
    const outfit = TemplateStore.getClotheTempById(this.id);
    if (!outfit) return;
    cell.image_icon.skin = `${icon}${outfit.show}.png`;
    cell.txt_name.text = outfit.name;
    cell.image_dressing.visible = false;
    cell.image_bg.skin = `${ui}yigui/tu_ygk_${outfit.skill ? 2 : 1}.png`;
    cell.image_grade.visible = !outfit.skill;
    cell.image_grade.skin = `${ui}yigui/tu_pfdj${isFirst(outfit) ? 1 : 2}.png`;
    // An add of 5 reads +5% for the type PERCENT, and +5 for any other type.
    txt_effect.text = `效果：全属性+${outfit.add}${outfit.type === OutfitBonus.PERCENT ? '%' : ''}`;
    const fireworks = this.view.addChild(new FireworksEffect());
    fireworks.Play();
    // The effect is cleared together with the page's scope.
    this.scope.add(() => fireworks.clear());
  }
}
