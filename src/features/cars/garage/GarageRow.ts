/*
 * Draws a car as a row of the garage list and opens the car's page when tapped. The list hands
 * over cars through `dataSource`, which stores the car for the tap handler.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { PageId } from '../../../ui/registry/PageId';
import type { Car } from '../Car';
import { showCar } from '../showCar';
import { driverName, levelText } from './rules';

export class GarageRow extends ItemViewBase {
  override readonly viewName = 'component.QiangCheWeiT_CKUI';
  private car: Car | undefined;

  protected override onCreate(): void {
    // Bound once, but reads the car at the moment of the tap, so a reused row opens the car it
    // shows now.
    this.scope.tap(this.view, () => {
      const { car } = this;
      if (car) app.open(PageId.CAR_UP_PAGE, car.index);
    });
  }

  override set dataSource(car: Car | null) {
    if (!car) return;
    this.car = car;
    const { view } = this;
    showCar(view, car.id);
    // A car without a template gets the frame `pzk_1.png`.
    view.image_quality.skin = `ui/tongyong/pzk_${car.temp?.quality ?? 1}.png`;
    view.label_force.text = `座驾能力：${TextHelper.sampleNum(car.force)}`;
    view.label_lv.text = levelText(car);
    view.label_driver.text = driverName(car);
    view.image_red.visible = app.carMgr.checkUpByIndex(car.index);
  }
}
