import { app } from '../../core/app';
import type { AnyView } from '../../engine';
import { setCarNameById } from '../../ui/display/composites';
import { getCarGradeSkinById } from '../../ui/display/pictures';

/** Fills a car card: picture, grade and name of a row of `tb_car`. */
export function showCar(view: AnyView, car: number, centred = false): void {
  view.image_car.skin = app.carMgr.getCarSkin(car);
  view.image_grade.skin = getCarGradeSkinById(car);
  setCarNameById(view as never, car, centred);
}
