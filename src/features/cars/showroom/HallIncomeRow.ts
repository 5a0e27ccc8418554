/*
 * Lists the four places of one hall together with the factor by which the hall multiplies what its
 * cars earn. The row is filled once, on creation, from the hall given to the constructor. A tip
 * explains the formula, and hideTip lets the owner of the row close it.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { ToggleTip } from '../../../ui/page/tools/ToggleTip';
import { itemPicture } from '../../../ui/popups/purchase/itemPicture';
import { showCar } from '../showCar';
import type { ShowroomHall } from './ShowroomHall';

const PLACES = [0, 1, 2, 3] as const;
const TIP_SHOWN = 5000;

/** By how much a hall raises what its cars earn, and what each earns by itself. */
export class HallIncomeRow extends ItemViewBase {
  override readonly viewName = 'component.QiangCheWeiT_ZLXQ4UI';

  private tip: ToggleTip | undefined;

  constructor(private readonly hall: ShowroomHall) {
    super();
  }

  protected override onCreate(): void {
    const { view, hall, scope } = this;
    view.txt_name.text = `座驾展览收益倍率：${hall.temp.multiple}%`;
    view.label_tip.text = '最终展览收益=座驾基础收益*展厅收益倍率';
    view.box_tip.visible = true;
    this.tip = new ToggleTip(view.image_tip, view.box_tip, TIP_SHOWN);
    scope.add(() => this.tip?.clear());
    for (const place of PLACES) this.showPlace(place);
  }

  private showPlace(place: (typeof PLACES)[number]): void {
    const box = this.view[`view${place}`];
    const car = app.carMgr.getCarByIndex(this.hall.carIndex[place]);
    box.box_car.visible = !!car;
    // Filled and empty boxes depend on the car alone, while the frame falls back to quality 1 when
    // there is no car or no template.
    box.box_empty.visible = !car;
    box.image_quality.skin = `ui/tongyong/pzk_${car?.temp?.quality ?? 1}.png`;
    if (!car?.temp) return;
    // This is the car's own income before the hall's factor: a car that earns 100 shows 100 even
    // in a hall with 150%.
    const [item, income] = car.temp.profit;
    showCar(box, car.id, true);
    box.label_force.text = `座驾能力：${TextHelper.sampleNum(car.force)}`;
    box.image_icon.skin = itemPicture(item);
    box.label_profit.text = `${TextHelper.sampleNum(income)}/时`;
  }

  hideTip(): void {
    this.tip?.closeTips();
  }
}
