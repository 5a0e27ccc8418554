/*
 * Shows the orders that have a plane, and builds the whole list again whenever the manager reports
 * a change. Nothing is kept between two updates, so the list and the sign for an empty one follow
 * from the manager's present state.
 */
import { app } from '../../../core/app';
import { highestFirst } from '../../../core/highestFirst';
import { EngineEvent } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';
import { DESTINATIONS, type PlaneOrder } from '../flightRules';
import { planeAssets } from '../showPlane';
import { PlaneOrderRow } from './PlaneOrderRow';

/** All orders, those that have come first. */
export class PlaneOrderListPage extends PageBase {
  override readonly viewName = 'TingJiPing_XCGLUI';
  protected override _asset = planeAssets;

  protected override onOpen(): void {
    const { view, scope } = this;
    view.list.itemRender = PlaneOrderRow;
    scope.watch(app.planeMgr, 'PlaneMall', this.update);
    scope.listen(app.planeMgr, EngineEvent.CHANGE, this.update);
    this.update();
  }

  private update(): void {
    const { planeMgr } = app;
    // Places without an order, or with one that has no plane yet, drop out. The rest sort by 1 for
    // arrived and 0 for under way.
    const orders = Array.from({ length: DESTINATIONS }, (_, place) => planeMgr.getOrder(place))
      .filter((order): order is PlaneOrder => !!order?.plane_id)
      .sort(highestFirst((order) => Number(!!planeMgr.getArrived(order))));
    this.view.list.array = orders;
    this.view.view_empty.visible = orders.length === 0;
  }
}
