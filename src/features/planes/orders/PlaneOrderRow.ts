/*
 * Shows one order with its goods, and either a countdown with a button to speed it up or a button
 * to fetch it. Setting `dataSource` fills the fixed parts and starts the clock; `tick` then
 * chooses between the two states every second until the plane is back. Both buttons only send a
 * request, and the row changes when new data or the clock says so.
 */
import { app } from '../../../core/app';
import { timer } from '../../../engine';
import { Sync } from '../../../net/Sync';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemTipGrid } from '../../../ui/page/cells/ItemTipGrid';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { PlaneOrder } from '../flightRules';
import { canSpeedUp, speedPrice } from './speedUp';

const CELLS = [0, 1, 2, 3] as const;

/** An order in the list of all: how long it takes, or that it can be fetched. */
export class PlaneOrderRow extends ItemViewBase {
  override readonly viewName = 'component.TingJiPingT_XCGLUI';
  private order: PlaneOrder | undefined;
  private cells: readonly ItemTipGrid[] = [];
  /**
   * Holds back a second request to speed up while the first has no answer.
   */
  private readonly hurrying = this.scope.asking();

  protected override onCreate(): void {
    const { view, scope } = this;
    // The four cells are made once and filled again for each order, so they are destroyed with the
    // scope and not when the data changes.
    this.cells = CELLS.map((i) => new ItemTipGrid(view[`view_item_${i}`]));
    scope.add(() => {
      for (const cell of this.cells) cell.destroy();
    });
    scope.tap(view.btn_sure, this.collect);
    scope.tap(view.btn_quick, this.speedUp);
  }

  override set dataSource(order: PlaneOrder | null) {
    // Null leaves the row as it was, with its former order.
    if (!order) return;
    this.order = order;
    const { view } = this;
    // Places of orders count from 0 and rows of the table from 1, so place 0 reads row 1.
    const row = TemplateStore.getTjp_mapTempById(order.pos + 1);
    view.txt_name.text = row?.name ?? '';
    view.image_quality.skin = `${AssetPath.ui}tingjiping/tu_xcpz${row?.quality ?? 1}.png`;
    view.txt_cost.text = `${speedPrice()}`;
    this.cells.forEach((cell, i) => {
      const goods = order.item_list[i];
      cell.viewUI.visible = !!goods;
      if (goods) cell.setData(...goods.reward);
    });
    // New data counts as the answer, so the button works again.
    this.hurrying.answered();
    this.scope.everySecond(this.tick);
  }

  private tick(): void {
    const { view, order } = this;
    const plane = app.planeMgr.getPlaneById(order?.plane_id ?? 0);
    // A plane that is not found has the end time 0, which gives a negative rest and shows the
    // order as ready to fetch.
    const rest = (plane?.endTime ?? 0) - app.now;
    const isFlying = rest > 0;
    view.box_quick.visible = view.txt_remain.visible = isFlying;
    view.btn_sure.visible = !isFlying;
    if (isFlying) view.txt_remain.text = `预计送达：${Sync.getTimeShortStr2(rest)}`;
    else timer.clear(this, this.tick);
  }

  private collect(): void {
    if (this.order) app.network.call_aircraft_reward(this.order.pos + 1);
  }

  private speedUp(): void {
    const { order } = this;
    // The price is checked before asking, so a player who cannot pay leaves no request open.
    if (order && canSpeedUp())
      this.hurrying.ask(true, () => app.network.call_aircraft_accelerate(order.plane_id));
  }
}
