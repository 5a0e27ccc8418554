/*
 * Fills a list with the cars from `carMgr.qhCars` and shows `view_empty` when there are none. The
 * scroll position is reset only on opening, so later changes of cars or items replace the array
 * without this jump.
 */
import { app } from '../../../core/app';
import { EngineEvent } from '../../../engine';
import { InsertedPanel } from '../../../ui/page/InsertedPanel';
import { GarageRow } from './GarageRow';

/** The cars of the company, the strongest first. */
export class GaragePanel extends InsertedPanel<'QiangCheWei_CKUI'> {
  protected override onOpen(): void {
    super.onOpen();
    const { view, scope } = this;
    view.list.itemRender = GarageRow;
    view.list.scrollTo(0);
    scope.listen(app.carMgr, EngineEvent.CHANGE, this.update);
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.update);
    this.update();
    // Comes after the first update, when the list has its cars.
    this.openEffList(view.list);
  }

  private update(): void {
    const cars = app.carMgr.qhCars;
    this.view.list.array = cars;
    this.view.view_empty.visible = cars.length === 0;
  }
}
