/*
 * Confirms making one kind of car in bulk. The count is taken from the car manager once, on
 * opening, and serves for the title, the costs shown and the request that the button sends.
 * setData has to come before onOpen, which reads the car's id.
 */
import { app } from '../../../core/app';
import { TemplateStore } from '../../../templates/TemplateStore';
import { CostItemGrid } from '../../../ui/page/cells/CostItemGrid';
import { PageBase } from '../../../ui/page/PageBase';
import { showCar } from '../showCar';

const COSTS = [0, 1, 2, 3] as const;

/** Makes as many cars of a kind as the parts allow. */
export class CarKszzPage extends PageBase {
  override readonly viewName = 'QiangCheWei_KSZZUI';
  private car = 0;

  /** A row of `tb_car`. */
  setData(car: number): void {
    this.car = car;
  }

  protected override onOpen(): void {
    const { view, scope, car } = this;
    const row = TemplateStore.getCarTempById(car);
    if (!row) return;
    const count = app.carMgr.getCarMakeNumById(car);
    showCar(view, car, true);
    view.label_count.text = `${count}辆${row.name}`;
    for (const i of COSTS) {
      const place = view[`view_cost${i}`];
      // The costs are a flat list of item and amount in turn: place 1 reads entries 2 and 3. Past
      // the end of the list there is no item, so the place is hidden.
      const [item, needed] = row.synthesis_item.slice(2 * i, 2 * i + 2);
      place.visible = !!item;
      if (!item) continue;
      const cell = new CostItemGrid(place);
      cell.setData(item, needed * count);
      scope.add(() => cell.destroy());
    }
    scope.tap(view.btn_sure, () => {
      app.network.call_mount_compound(car, count);
      this.close();
    });
  }
}
