/*
 * Lets the player leaf through the premises with two arrows. Opening and both taps go through
 * turn, which clamps the level and redraws the page from it.
 */
import { TemplateStore } from '../../templates/TemplateStore';
import { showJieQu } from '../../ui/display/composites';
import { PageBase } from '../../ui/page/PageBase';
import { AssetPath } from '../../ui/registry/AssetPath';

const LAST = 4;

/** The premises that a company moves through, each with the scale from which it lives there. */
export class FurnitureLtPage extends PageBase {
  override readonly viewName = 'ZhuangXiu_QYLTUI';
  protected override _asset = [`${AssetPath.atlas_ui}zhuangxiu.atlas`];
  /**
   * Counted from 1. It is not reset on opening, so the page comes back at the premises last looked
   * at.
   */
  private sceneLevel = 1;

  protected override onOpen(): void {
    const { view, scope } = this;
    scope.tap(view.btn_left, this.turn, [-1]);
    scope.tap(view.btn_right, this.turn, [1]);
    this.turn(0);
  }

  private turn(step: number): void {
    const { view } = this;
    this.sceneLevel = Math.min(Math.max(this.sceneLevel + step, 1), LAST);
    const { sceneLevel } = this;
    // The first match in table order stands for the starting scale, so this relies on rows sorted
    // by rising scale.
    const first = TemplateStore.data.tb_qiye?.find(({ scene_lv }) => scene_lv === sceneLevel);
    showJieQu(view.view_dw0, first?.id ?? 0);
    // Pictures count from 0: level 1 shows tu_yl_0.jpg.
    view.image_lt.skin = `${AssetPath.ui}zhuangxiu/tu_yl_${sceneLevel - 1}.jpg`;
    view.btn_left.visible = sceneLevel > 1;
    view.btn_right.visible = sceneLevel < LAST;
  }
}
