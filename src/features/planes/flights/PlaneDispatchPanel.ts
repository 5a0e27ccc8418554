/*
 * Takes the player from a map of destinations to the detail of one of them and sends a plane
 * there, with selMap holding the destination in play. A tap on the map is checked in onDestination
 * and opens an info popup, whose callback calls showDetail. There a plane is picked on another
 * page and comes back as an event that sets _selPlaneId, while the goods are rebuilt whenever
 * PlaneMall changes. Sending and refreshing are requests that ask opens and answered closes. Once
 * a send succeeds, onSent returns to the map after a delay and opens the new order.
 */
import { app } from '../../../core/app';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { EngineEvent, type PointerInput, timer } from '../../../engine';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { itemIds } from '../../../objects/player/itemIds';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ArtistFigure } from '../../../ui/effects/ArtistFigure';
import { InsertedPanel } from '../../../ui/page/InsertedPanel';
import { BuyTimes } from '../../../ui/popups/purchase/buyTypes';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import { flightsOf, hoursOf, isReachable, Opening, readOrder } from '../flightRules';
import { privilegesOf } from '../growth';
import { PlaneMgr } from '../PlaneMgr';
import { riseIn } from '../riseIn';
import { planeNames, showPlane, showPrivilege } from '../showPlane';
import { DestinationInfoRow } from './DestinationInfoRow';
import { FlightMap, places } from './FlightMap';
import { type PlaneGoods, PlaneGoodsRow } from './PlaneGoodsRow';
import { PlaneSkillRow } from './PlaneSkillRow';

const NOWHERE = -1;
const GOODS = 6;
const TAKE_OFF = 1000;
const PRIVILEGES = [0, 1] as const;
/** The popup hangs below its destination, or stands on the other side where the screen ends. */
const hanging = { x: 8, y: 153, right: 360, left: -336, bottom: 790, up: -332 };
/**
 * The popup is aligned by its right edge and moves down by step for each place: place 1 stands at
 * y = 426 + 120 = 546.
 */
const skillPlace = { right: 620, y: 426, step: 120 };
/** Any figure that is no artist of the player. */
const NOBODY = 1;

const config = () => TemplateStore.getTjp_configTempById(1);
const openPicker = (kinds: readonly number[]) => app.open(PageId.PLANE_DISPATCH_PAGE, kinds);
const openOrders = () => app.uiRoot.general.open(PageId.PLANE_ORDER_LIST_PAGE);

/** Sends planes to their destinations: first the map, then what one of them sells. */
export class PlaneDispatchPanel extends InsertedPanel<'TingJiPing_PQUI'> {
  /** The destination that is shown, by its place from 0; -1 while the map is. */
  selMap = NOWHERE;
  /**
   * 0 while no plane is chosen. It is reset whenever an info popup opens, so a choice made for one
   * destination does not carry over to the next.
   */
  private _selPlaneId = 0;
  /**
   * The state announced last. updateMap compares with it, so that the event goes out on a change
   * and not every second.
   */
  private _redState = false;
  private goods: PlaneGoods[] = [];
  private map: FlightMap | undefined;
  private figure: ArtistFigure | undefined;
  private info: DestinationInfoRow | undefined;
  private skill: PlaneSkillRow | undefined;
  private endEntry: (() => void) | undefined;
  private readonly sending = this.scope.asking();
  private readonly refreshing = this.scope.redrawing();

  protected override onOpen(): void {
    super.onOpen();
    const { view, scope } = this;
    const { planeMgr } = app;
    this.map = new FlightMap(view);
    this.figure = view.image_plane.addChild(new ArtistFigure());
    view.list.itemRender = PlaneGoodsRow;
    for (const place of places) scope.tap(this.map.destinationAt(place), this.onDestination, [place]);
    for (const place of PRIVILEGES) scope.tap(view[`view_pri_${place}`], this.showSkill, [place]);
    scope.tap(view.box_add, this.choosePlane);
    scope.tap(view.btn_sure, this.send);
    scope.tap(view.btn_refresh, this.refreshGoods);
    scope.tap(view.btn_manage, openOrders);
    scope.tap(view.btn_add_times, this.buyFlights);
    // A click that reaches the view closes the popups. Destinations and privileges stop the
    // propagation of their taps, otherwise the popup they have just opened would be closed again
    // by this listener.
    view.listen(EngineEvent.CLICK, this, this.closePopups);
    // This listener is not registered through the scope, so its removal has to be handed to the
    // scope separately.
    scope.add(() => view.unlisten(EngineEvent.CLICK, this, this.closePopups));
    scope.listen(planeMgr, PlaneMgr.PLANE_SEL_PLANE, this.onPlane);
    scope.listen(planeMgr, EngineEvent.CHANGE, this.updateIdle);
    scope.watch(planeMgr, 'PlaneMall', this.updateGoods);
    scope.watch(app.player, ['PlaneFlight', 'BuyPlaneFlight'], this.updateFlights);
    scope.watch(app.player, 'Diamond', this.updatePrice);
    scope.result('OPRATE_PANEL_TRANSPORT', this.onSent);
    this.map.reveal();
    this.showMap();
    this.updateIdle();
    this.updateFlights();
    this.updatePrice();
    scope.everySecond(this.updateMap);
  }

  protected override onClose(): void {
    // Popups and the entry animation are ended while the view is still there. Clearing map and
    // figure lets the optional calls elsewhere do nothing, and resetting the two selections makes
    // the next opening start on the map without a plane.
    this.closePopups();
    this.endEntry?.();
    this.map?.end();
    this.figure?.destroy();
    this.map = this.figure = undefined;
    this._selPlaneId = 0;
    this.selMap = NOWHERE;
    super.onClose();
  }

  /** Goes back from a destination to the map; false if that is shown already. */
  goBack(): boolean {
    // Asks the view and not selMap: after a successful send selMap is already -1 while the detail
    // stays visible until the delay is over.
    if (!this.view.box_detail.visible) return false;
    this.closePopups();
    this.showMap();
    return true;
  }

  // The map.

  private showMap(): void {
    const { box_tab, box_detail } = this.view;
    this.selMap = NOWHERE;
    box_tab.visible = true;
    box_detail.visible = false;
  }

  private updateMap(): void {
    const isWanted = this.map?.update() ?? false;
    if (isWanted === this._redState) return;
    this._redState = isWanted;
    app.planeMgr.event(PlaneMgr.PLANE_RED_STATE_CHANGE);
  }

  private updateIdle(): void {
    const { planeMgr } = app;
    const [idle, all] = [planeMgr.getUnusingCount(), planeMgr.getPlanes().length];
    this.view.txt_idle.text = `空闲飞机：${idle}/${all}`;
  }

  private updateFlights(): void {
    if (!config()) return;
    const { left, total } = flightsOf(app.player);
    const text = `今日可派遣${left}/${total}`;
    this.view.txt_time.text = this.view.txt_shop_times.text = text;
  }

  /**
   * The order of the checks decides what the player sees: an unmet requirement first, then a plane
   * already on its way or arrived, then no flights left, then no idle plane. An order without a
   * plane_id counts as free, since it may merely hold the goods on offer.
   */
  private onDestination(place: number, event: PointerInput): void {
    event.stopPropagation();
    // Places count from 0 and the table rows from 1, so place 2 reads row 3. The requests add the
    // same 1.
    const row = TemplateStore.getTjp_mapTempById(place + 1);
    if (this.selMap !== NOWHERE || !row) return;
    this.closePopups();
    const { planeMgr } = app;
    const order = planeMgr.getOrder(place);
    if (!isReachable(app.player, row)) app.showTip(requirementOf(row));
    else if (order?.plane_id) {
      if (planeMgr.getArrived(order)) openOrders();
      else app.open(PageId.PLANE_SHOPING_PAGE, order);
    } else if (flightsOf(app.player).left <= 0) {
      app.showTip('可派遣次数不足');
      this.buyFlights();
    } else if (planeMgr.getUnusingCount() === 0) {
      app.showTip('当前没有空闲的飞机');
      openOrders();
    } else this.showInfo(place);
  }

  private showInfo(place: number): void {
    const { view, map } = this;
    this._selPlaneId = 0;
    this.info = view.addChild(new DestinationInfoRow());
    this.info.name = 'view_info';
    const { x: left, y: top } = map!.destinationAt(place);
    // Adds the offset of the map to that of the destination, then flips each axis on its own. With
    // the map at 0, left = 300 gives x = 308, which stays; left = 400 gives 408, which is beyond
    // 360 and becomes 408 - 336 = 72. Likewise top = 700 gives y = 853, beyond 790, and so 853 -
    // 332 = 521.
    const x = view.box_map.x + left + hanging.x;
    const y = view.box_map.y + top + hanging.y;
    this.info.position.set(x > hanging.right ? x + hanging.left : x, y > hanging.bottom ? y + hanging.up : y);
    this.info.setData(place + 1, () => {
      this.showDetail(place);
      this.closePopups();
    });
  }

  /**
   * Destroys whichever popup is open and forgets it, so calling this twice, or with none open,
   * does nothing more.
   */
  private closePopups(): void {
    this.info?.destroy();
    this.skill?.destroy();
    this.info = this.skill = undefined;
  }

  private buyFlights(): void {
    app.open(PageId.TONGYONG_BUY_TIMES, BuyTimes.TYPE_PLANE_BUY_TIMES);
  }

  // A destination.

  private get destination(): Row<'tb_tjp_map'> | null {
    return TemplateStore.getTjp_mapTempById(this.selMap + 1);
  }
  private get plane() {
    return app.planeMgr.getPlaneById(this._selPlaneId);
  }

  private showDetail(place: number): void {
    const { view } = this;
    // Has to be set before destination is read, because that getter looks its row up by selMap.
    this.selMap = place;
    const row = this.destination;
    if (!row) return;
    view.box_tab.visible = false;
    view.box_detail.visible = true;
    view.txt_fly.text = `派遣时间：${hoursOf(row.time)}小时`;
    view.txt_plane.text = planeNames(row.have_load);
    // Ends an entry animation that may still be running before the same boxes are animated anew.
    this.endEntry?.();
    this.endEntry = riseIn(view.box_act, [view.box_act_0, view.box_act_1, view.box_act_2]);
    this.updateGoods();
    this.updatePlane();
  }

  /**
   * Rebuilds the goods from the order, which clears all ticks. It does nothing on the map or while
   * a send is waiting, so the ticks that were sent stay on screen until the reply.
   */
  private updateGoods(): void {
    if (this.selMap === NOWHERE || this.sending.isWaiting) return;
    // Arriving goods are also the reply to a refresh, so the waiting request is closed here.
    this.refreshing.answered();
    const goods = app.planeMgr.getOrder(this.selMap)?.item_list ?? [];
    // Pads the list to at least six places: 4 goods give 6 entries, the last two with item 0,
    // while 8 goods stay 8.
    this.goods = Array.from({ length: Math.max(goods.length, GOODS) }, (_, i) => {
      const [item, count] = goods[i]?.reward ?? [0, 0];
      return { item, count, isSelected: false, toggle: this.toggle };
    });
    this.updateSel();
  }

  /** How many goods the chosen plane carries. */
  get selMax(): number {
    return this.plane?.temp?.have_load ?? 0;
  }
  private get selected(): PlaneGoods[] {
    return this.goods.filter(({ isSelected }) => isSelected);
  }

  updateSel(): void {
    const { view, selected, selMax } = this;
    // The ticks are changed inside the goods objects themselves, so the array is assigned again to
    // have the rows draw them.
    view.list.array = this.goods;
    view.txt_load.text = `当前载重：${selected.length}/${selMax}`;
  }

  /** Leads to the planes if none has been chosen yet. */
  checkPlaneNon(): boolean {
    if (this.plane) return false;
    this.choosePlane();
    app.showTip('尚未派遣飞机');
    return true;
  }

  /**
   * An arrow function, because it is handed to the rows as a plain property and still needs this
   * panel. Both checks apply to ticking alone; a tick can be taken away without a plane or with a
   * full load. With a load of 3 and three goods ticked, a fourth tap only shows the tip.
   */
  private readonly toggle = (goods: PlaneGoods): void => {
    if (!goods.isSelected && this.checkPlaneNon()) return;
    if (!goods.isSelected && this.selected.length >= this.selMax) {
      app.showTip('已达到最大载重');
      return;
    }
    goods.isSelected = !goods.isSelected;
    this.updateSel();
  };

  private choosePlane(): void {
    this.closePopups();
    // The picker is given the kinds of planes that this destination accepts.
    if (this.destination) openPicker(this.destination.have_load);
  }

  /** A smaller plane leaves behind what was chosen last. */
  private onPlane(kind: number): void {
    // Must come first, as selMax and plane are both derived from it.
    this._selPlaneId = kind;
    // Keeps the first goods in list order, whatever order they were tapped in: with five ticked
    // and a load of 3, the fourth and fifth in the list lose their ticks. The selected getter
    // builds a new array, so changing the flags does not disturb the loop.
    for (const goods of this.selected.slice(this.selMax)) goods.isSelected = false;
    this.updateSel();
    this.updatePlane();
  }

  private updatePlane(): void {
    const { view, figure, plane } = this;
    const temp = plane?.temp;
    // Without a plane the invitation to add one is shown, and the parts describing a plane are
    // hidden; with one it is the other way round.
    for (const part of [view.image_add, view.image_click_tip]) part.visible = !temp;
    for (const part of [view.image_plane, view.box_plane, view.box_load, view.box_pri]) part.visible = !!temp;
    // The old figure is removed before the early return, so none is left standing when there is no
    // plane.
    figure?.clear();
    if (!plane || !temp) return;
    figure?.loadSkeleton(NOBODY, 170, 270, false, ArtistFigure.STAND, false, temp.figure, 1);
    view.txt_name.text = temp.name;
    view.txt_lv.text = `Lv.${plane.lv}`;
    showPlane(view, { temp, lv: plane.lv, grade: plane.grade });
    this.showPrivileges();
  }

  private showPrivileges(): void {
    const { view, plane } = this;
    const rows = plane ? privilegesOf(plane) : [];
    view.box_pri.visible = rows.length > 0;
    // Goes through both places even if the plane has fewer privileges, so that those left over
    // from a former plane are hidden.
    for (const i of PRIVILEGES) {
      const row = rows[i];
      view[`view_pri_${i}`].visible = view[`txt_pri_${i}`].visible = !!row;
      if (!row) continue;
      showPrivilege(view[`view_pri_${i}`], row);
      view[`txt_pri_${i}`].text = row.name;
    }
  }

  private showSkill(place: number, event: PointerInput): void {
    event.stopPropagation();
    // Comes before the check for a plane, because the stopped tap no longer reaches the listener
    // that would close the popups.
    this.closePopups();
    if (!this.plane) return;
    this.skill = this.view.addChild(new PlaneSkillRow());
    this.skill.setData(this.plane, place);
    const { right, y, step } = skillPlace;
    // Needs the width of the row's view, so the row has to exist first. A width of 200 puts it at
    // x = 620 - 200 = 420.
    this.skill.position.set(right - this.skill.view.width, y + step * place);
  }

  // Requests.

  private updatePrice(): void {
    const price = config()?.renovate_cost[1];
    const { label_cost } = this.view;
    if (price === undefined) return;
    label_cost.text = `${price}`;
    label_cost.color = app.player.GetDiamond() >= price ? UIColor.COLOR_WHITE : UIColor.COLOR_COST_RED;
  }

  private refreshGoods(): void {
    // Kept in a local, so that the request names the destination shown at the tap even if selMap
    // changes later.
    const { selMap } = this;
    const price = config()?.renovate_cost[1] ?? 0;
    if (selMap === NOWHERE || !app.itemMgr.checkItemCount([itemIds.ITEM_DIAMOND, price])) return;
    this.refreshing.ask(true, () => app.network.call_aircraft_mall_refresh(selMap + 1));
  }

  private send(): void {
    const { selMap, plane, goods } = this;
    // The server gets positions counted from 1 and not item ids: ticks on the first and third
    // goods become [1,3].
    const matters = goods.flatMap(({ isSelected }, i) => (isSelected ? [i + 1] : []));
    if (selMap === NOWHERE) return;
    if (!plane) app.showTip('选择一架飞机作为运输工具吧');
    else if (!matters.length) app.showTip('请选择要采购的物品');
    else
      this.sending.ask(true, () =>
        app.network.call_aircraft_transport(plane.planeId, selMap + 1, JSON.stringify(matters)),
      );
  }

  /**
   * Setting selMap to -1 at once makes updateGoods, refreshGoods and send return early while the
   * detail stays up for the take-off. The order is read from the reply; if there is none, the
   * player simply ends up on the map.
   */
  private onSent({ text }: OperationResult): void {
    const order = readOrder(text);
    this.sending.answered();
    this.selMap = NOWHERE;
    if (this.figure) this.figure.action = ArtistFigure.POSE;
    timer.once(TAKE_OFF, this, () => {
      this.showMap();
      if (order) app.open(PageId.PLANE_SHOPING_PAGE, order);
    });
  }
}

/** What the player has to reach before planes may go there. */
function requirementOf({ open: [type, value] }: Row<'tb_tjp_map'>): string {
  const marked = (text: string) => HtmlUtil.addHtmlColor(text, UIColor.COLOR_ORANGE);
  if (type === Opening.LISTING) {
    const board = TemplateStore.getShangshi_runTempById(value)?.name ?? '';
    return `证交会板块达到${marked(board)}开启`;
  }
  // For a type other than LISTING or VIP, the value is looked up among the company levels and
  // shown by name.
  const goal = type === Opening.VIP ? `VIP ${value}` : (TemplateStore.getQiyeTempById(value)?.name ?? '');
  return `达到${marked(goal)}开启！`;
}
