import { app } from '../../core/app';
import type { Image, Label, View } from '../../engine';
import { setCarNameById } from '../../ui/display/composites';
import { getCarGradeSkinById } from '../../ui/display/pictures';

interface CarView extends View {
  readonly image_car: Image;
  readonly image_grade: Image;
  readonly label_name: Label;
  readonly label_name2: Label;
}

/** Fills a car card: picture, grade and name of a row of `tb_car`. */
export function showCar(view: CarView, car: number, centred = false): void {
  view.image_car.skin = app.carMgr.getCarSkin(car);
  view.image_grade.skin = getCarGradeSkinById(car);
  setCarNameById(view, car, centred);
}
