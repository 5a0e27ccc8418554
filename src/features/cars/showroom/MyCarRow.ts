/*
 * Shows one car of a list, either with its income and place for the showroom or with its races.
 * The owner hands over a choice through `dataSource`, which redraws the row, and a tap gives the
 * car back through `choose`.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { UIColor } from '../../../ui/registry/UIColor';
import type { Car } from '../Car';
import { driverName, levelText } from '../garage/rules';
import { showCar } from '../showCar';

interface CarChoice {
  readonly car: Car;
  readonly isForShow: boolean;
  /** In the showroom. */
  readonly place: number;
  readonly isSelected: boolean;
  choose(car: Car): void;
}

const LEFT = '#98ff6f';

/** A car for the showroom or a race. */
export class MyCarRow extends ItemViewBase {
  override readonly viewName = 'component.QiangCheWeiT_WDZJUI';
  private choice: CarChoice | undefined;

  protected override onCreate(): void {
    // The choice is read at the time of the tap, so a row that was given another car reports the
    // new one.
    this.scope.tap(this.view, () => this.choice?.choose(this.choice.car));
  }

  override set dataSource(choice: CarChoice | null) {
    // Null leaves the row and its last choice as they were.
    if (!choice) return;
    this.choice = choice;
    const { view } = this;
    const { car, isForShow, isSelected, place } = choice;
    showCar(view, car.id);
    view.label_lv.text = levelText(car);
    view.label_driver.text = `驾驶者：${driverName(car)}`;
    view.box_select.visible = isSelected;
    // The animation loops, so it has to be stopped when the same row gets a car that is not
    // selected.
    if (isSelected) view.ani1.play(0, true);
    else view.ani1.stop();
    view.box_zl.visible = isForShow;
    view.box_sc.visible = !isForShow;
    // A position of 0 means that the car is not on show; places count from 1.
    view.box_posInfo.visible = isForShow && car.pos > 0;
    if (isForShow) this.showPlace(car, place);
    else this.showRaces(car);
  }

  private showPlace({ force, temp, pos }: Car, place: number): void {
    const { view } = this;
    view.label_force.text = `座驾能力：${TextHelper.sampleNum(force)}`;
    view.label_profit.text = `${TextHelper.sampleNum(temp?.profit[1] ?? 0)}/小时`;
    // With place 6 to fill, a car at 6 is marked as the current one, and a car at 2 is listed with
    // the name of the hall it stands in.
    view.label_posInfo.text =
      pos === place ? '当前展位展览座驾' : `已在【${app.carMgr.getRoomByPos(pos)?.temp.name ?? ''}】展出`;
  }
  private showRaces({ force, fightCount, temp }: Car): void {
    const { clip_ability, label_count } = this.view;
    const times = temp?.times ?? 0;
    clip_ability.value = `${force}`;
    label_count.text = `${fightCount}/${times}`;
    // A count of 3/5 is green and 5/5 is red. Without a template the limit is 0, which is red as
    // well.
    label_count.color = fightCount < times ? LEFT : UIColor.COLOR_RED;
  }
}
