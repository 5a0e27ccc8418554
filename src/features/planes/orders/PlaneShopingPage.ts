/*
 * Follows one order on a small map until its plane is back and the goods can be fetched. `update`
 * runs on opening and on each change of the manager and decides whether the plane flies; `tick`
 * moves it every second and ends the flight itself when the time is up. `isFlying` links the two:
 * once it is false, `tick` does nothing until `update` finds a flight again. The order has to be
 * set before the page opens, or it closes at once.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { EngineEvent } from '../../../engine';
import { Sync } from '../../../net/Sync';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { ItemTipGrid } from '../../../ui/page/cells/ItemTipGrid';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { PlaneOrder } from '../flightRules';
import { journey, placeOn } from '../routes';
import { planeAssets } from '../showPlane';
import { canSpeedUp, speedPrice } from './speedUp';

const CELLS = [0, 1, 2, 3, 4, 5] as const;
/** The row of cells stands in the middle. */
const [EDGE, HALF] = [18, 44];

/** An order on its way: where its plane is, and what it brings. */
export class PlaneShopingPage extends PageBase {
  override readonly viewName = 'TingJiPing_DDZTUI';
  /**
   * A new array, because `planeAssets` is shared with the other pages.
   */
  protected override _asset = [...planeAssets, `${AssetPath.ui}tingjiping/tu_lx.jpg`];
  private order: PlaneOrder | undefined;
  private sprite: EffectSprite | undefined;
  private isFlying = false;
  private readonly hurrying = this.scope.asking();

  setData(order: PlaneOrder): void {
    this.order = order;
  }

  /**
   * Looked up at each use, so that times changed in the meantime count.
   */
  private get plane() {
    return app.planeMgr.getPlaneById(this.order?.plane_id ?? 0);
  }

  protected override onOpen(): void {
    const { view, scope, order } = this;
    if (!order) {
      this.close();
      return;
    }
    const { box_plane } = view;
    this.sprite = box_plane.addChild(new EffectSprite(EffectTable.EFFECT_SHOPING_PLANE, true));
    // Centred in its box, so the turn in `face` mirrors it around that point.
    this.sprite.position.set(box_plane.width / 2, box_plane.height / 2);
    this.sprite.play(true);
    scope.tap(view.btn_sure, this.collect);
    scope.tap(view.btn_upgrade, this.speedUp);
    scope.listen(app.planeMgr, EngineEvent.CHANGE, this.update);
    view.label_price.text = `${speedPrice()}`;
    this.showGoods(order);
    // Draws the present state at once, whether the plane still flies or not.
    this.update();
    this.scope.everySecond(this.tick);
  }

  private showGoods({ item_list }: PlaneOrder): void {
    const { view, scope } = this;
    // More goods than cells are cut off, as there are only six to show them.
    const goods = item_list.slice(0, CELLS.length);
    for (const i of CELLS) {
      const cell = view[`item_${i}`];
      cell.visible = i < goods.length;
      if (!goods[i]) continue;
      const grid = new ItemTipGrid(cell);
      // Each grid is bound to the scope as soon as it is made, so closing the page destroys those
      // in use.
      scope.add(() => grid.destroy());
      grid.setData(...goods[i].reward);
    }
    // Each missing cell moves the row by 44: six goods start at 18, two at 18 + 44 * 4 = 194.
    view.box_item.x = EDGE + HALF * (CELLS.length - goods.length);
  }

  private update(): void {
    // A change of the manager counts as the answer to a request, so speeding up can be asked for
    // again.
    this.hurrying.answered();
    this.isFlying = (this.plane?.endTime ?? 0) > app.now;
    // Without a plane neither branch runs, and the page keeps what it last showed.
    if (this.isFlying) this.tick();
    else if (this.plane) this.showArrival('订单已送达');
  }

  /** Follows the plane by the clock, there for half of the time and back for the other. */
  private tick(): void {
    const { view, plane } = this;
    if (!this.isFlying || !plane) return;
    const { startTime, endTime } = plane;
    // At least 1, so that equal times do not divide by zero.
    const total = Math.max(endTime - startTime, 1);
    const rest = endTime - app.now;
    if (rest <= 0) {
      // Cleared first, so later ticks leave the arrival as it is.
      this.isFlying = false;
      this.showArrival('已送达');
      return;
    }
    const isLeaving = rest >= total / 2;
    // The share runs from 0 to a half on the way out and back to 0 on the return, and doubling it
    // covers the whole path. With 4.5 of 6 hours left it is 0.25, so the plane is half way along;
    // with 1.5 hours left it is at the same point, facing home.
    const way = isLeaving ? 1 - rest / total : rest / total;
    const { x, y } = placeOn(journey, 2 * way);
    this.face(isLeaving);
    view.box_plane.position.set(x, y);
    view.txt_state_0.text = isLeaving ? '正在前往购买' : '正在返回途中';
    view.txt_state.text = isLeaving ? '前往购买' : '预计送达';
    view.txt_end_time.text = Sync.getTimeShortStr2(rest);
    this.showButtons(false);
  }

  private showArrival(state: string): void {
    const { view } = this;
    // The start of the path is also its end, since the plane comes back the way it went.
    const { x, y } = placeOn(journey, 0);
    this.face(false);
    view.box_plane.position.set(x, y);
    view.txt_state_0.text = state;
    view.txt_state.text = '预计送达';
    view.txt_end_time.text = '已送达';
    this.showButtons(true);
  }

  private face(right: boolean): void {
    if (this.sprite) this.sprite.scale.x = right ? 1 : -1;
  }

  private showButtons(isBack: boolean): void {
    const { btn_sure, btn_upgrade, box_price } = this.view;
    btn_sure.visible = isBack;
    btn_upgrade.visible = box_price.visible = !isBack;
  }

  private speedUp(): void {
    const { order } = this;
    if (order && canSpeedUp())
      this.hurrying.ask(true, () => app.network.call_aircraft_accelerate(order.plane_id));
  }

  private collect(): void {
    // The request counts places from 1, so place 0 is sent as 1.
    if (this.order) app.network.call_aircraft_reward(this.order.pos + 1);
    this.close();
  }
}
