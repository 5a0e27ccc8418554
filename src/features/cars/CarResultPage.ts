/*
 * Celebrates a new car: `setData` stores its id, and `onOpen` shows its picture, grade and
 * description with an animation and fireworks.
 */
import { app } from '../../core/app';
import { TemplateStore } from '../../templates/TemplateStore';
import { getCarGradeSkinById } from '../../ui/display/pictures';
import { FireworksEffect } from '../../ui/effects/FireworksEffect';
import { PageBase } from '../../ui/page/PageBase';
import { AssetPath } from '../../ui/registry/AssetPath';

/** The company has a new car. */
export class CarResultPage extends PageBase {
  override readonly viewName = 'QiangCheWei_GMJSUI';
  protected override _asset = [`${AssetPath.atlas_ui}shengji.atlas`];
  private car = 0;

  /** A row of `tb_car`. */
  setData(car: number): void {
    this.car = car;
  }

  protected override onOpen(): void {
    const { view, scope, car } = this;
    const fireworks = view.addChild(new FireworksEffect());
    // Registered before the check of the row, so the effect is cleared even when the id is unknown
    // and the fireworks never play.
    scope.add(() => fireworks.clear());
    view.ani1.play(0, false);
    const row = TemplateStore.getCarTempById(car);
    if (!row) return;
    view.image_car.skin = app.carMgr.getCarSkin(car);
    view.image_grade.skin = getCarGradeSkinById(car);
    view.label_desc.text = row.describe;
    fireworks.Play();
  }
}
