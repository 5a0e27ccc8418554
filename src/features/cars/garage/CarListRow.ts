/*
 * Draws one car of the list to choose from, with its level, driver, force and five attributes. The
 * list sets dataSource, which keeps the choice and redraws the view. A tap hands the kept car back
 * through the choice's own function.
 */
import { TextHelper } from '../../../core/text/TextHelper';
import { getSkinByAttrType } from '../../../ui/display/pictures';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import type { Car } from '../Car';
import { showCar } from '../showCar';
import { driverName, levelText } from './rules';

export interface CarChoice {
  readonly car: Car;
  readonly isSelected: boolean;
  choose(car: Car): void;
}

const TYPES = [0, 1, 2, 3, 4] as const;

/** A car that an artist can drive. */
export class CarListRow extends ItemViewBase {
  override readonly viewName = 'component.YiRenT_ZJLBUI';
  private choice: CarChoice | undefined;

  protected override onCreate(): void {
    // Bound once, while the row may be given other cars later: the choice is read at the time of
    // the tap.
    this.scope.tap(this.view, () => this.choice?.choose(this.choice.car));
  }

  override set dataSource(choice: CarChoice | null) {
    if (!choice) return;
    this.choice = choice;
    const { view } = this;
    const { car, isSelected } = choice;
    showCar(view, car.id);
    view.image_select.visible = isSelected;
    view.label_lv.text = levelText(car);
    view.label_driver.text = `驾驶者：${driverName(car)}`;
    view.label_force.text = TextHelper.sampleNum(car.force);
    for (const type of TYPES) {
      // A car without a template counts as having none of the attributes: their boxes turn gray
      // and show a dash.
      const has = car.temp?.attr.includes(type) ?? false;
      view[`image_icon${type}`].skin = getSkinByAttrType(type);
      view[`box_attr${type}`].gray = !has;
      view[`label_val${type}`].text = has ? TextHelper.sampleNum(car.getAttrByType(type)) : '-';
    }
  }
}
