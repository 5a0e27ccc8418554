import { app } from '../../core/app';
import { highestFirst } from '../../core/highestFirst';
import { EngineEvent } from '../../engine/events/EngineEvent';
import { PlaneData } from '../../objects/company/PlaneData';
import { SharedDefs } from '../../objects/SharedDefs';
import { ObjectManager } from '../../objects/sync/ObjectManager';
import { SyncEvent } from '../../objects/sync/SyncEvent';
import type { UpdateMask } from '../../objects/sync/UpdateMask';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';
import { affordable } from '../../ui/root/affordable';
import { DESTINATIONS, flightsOf, isReachable, Opening, type PlaneOrder, readOrder } from './flightRules';
import { companyLevelFor, riseOf } from './growth';
import { hangarOf, PLANES, type PlaneRecord } from './PlaneRecord';

const { MAX_PLANE_INI, MAX_PLANE_STR, PLANE_INT_PLANE_UINT160, PLANE_STR_PLANE_ITEMS } = PlaneData;

const byWorth = highestFirst<PlaneRecord>(
  ({ temp }) => temp?.quality ?? 0,
  ({ lv }) => lv,
);

/** The private planes. Fires `CHANGE` after an update, with the places of the planes that changed. */
export class PlaneMgr extends PlaneData {
  static readonly MAX_NUM = PLANES;
  /** The player has chosen a plane for a flight. Value: its kind. */
  static readonly PLANE_SEL_PLANE = 'plane_sel_plane';
  /** Time alone has changed what there is to do. */
  static readonly PLANE_RED_STATE_CHANGE = 'plane_red_state_change';

  readonly planes: readonly PlaneRecord[] = hangarOf(this);
  /** What was read of the destinations, by their place. */
  private readonly orders: { text: string; order: PlaneOrder | undefined }[] = [];
  private hasArrived = false;

  constructor() {
    super();
    this.outlivesLines = true;
    this._after_update = this.onUpdate;
  }

  getPlanes(): PlaneRecord[] {
    return this.planes.filter(({ planeId }) => planeId !== 0);
  }
  /** By its kind. */
  getPlaneById(id: number): PlaneRecord | null {
    return (id > 0 && this.planes.find(({ planeId }) => planeId === id)) || null;
  }
  /** The best first. */
  getSortedPlanes(): PlaneRecord[] {
    return this.getPlanes().sort(byWorth);
  }
  getUnusePlanes(): PlaneRecord[] {
    return this.getPlanes().filter(({ map }) => map === 0);
  }
  getUnusingCount(): number {
    return this.getUnusePlanes().length;
  }

  /** What is known of a destination, by its place from 0. */
  getOrder(place: number): PlaneOrder | undefined {
    const text = this.GetPlaneMall(place);
    if (this.orders[place]?.text !== text) this.orders[place] = { text, order: readOrder(text) };
    return this.orders[place].order;
  }
  /** The plane of an order that has come back and waits to be unloaded. */
  getArrived(order: PlaneOrder | undefined): PlaneRecord | null {
    const plane = this.getPlaneById(order?.plane_id ?? 0);
    return plane && plane.endTime <= app.now ? plane : null;
  }

  /** The kind of the plane on the apron, 0 for none: one that waits to be unloaded, else the best that is idle. */
  getScenePlane(): number {
    for (let place = 0; place < DESTINATIONS; place++) {
      const arrived = this.getArrived(this.getOrder(place));
      if (arrived) return arrived.planeId;
    }
    return this.getUnusePlanes().sort(byWorth)[0]?.planeId ?? 0;
  }

  /** An order waits to be unloaded. */
  checkRewardState(): boolean {
    for (let place = 0; place < DESTINATIONS; place++) if (this.getArrived(this.getOrder(place))) return true;
    return false;
  }
  /** A plane could leave now. */
  checkDisPatchState(): boolean {
    return (
      this.canLeave() &&
      destinations().some((row, place) => isCounted(row) && !this.getOrder(place)?.plane_id)
    );
  }
  /** Either of them: the red dot of the flights. */
  mainRedPoint(): boolean {
    const canLeave = this.canLeave();
    return destinations()
      .slice(0, DESTINATIONS)
      .some((row, place) => {
        const order = this.getOrder(place);
        return isCounted(row) && (order?.plane_id ? !!this.getArrived(order) : canLeave);
      });
  }
  /** A plane can be raised. */
  strengRedPoint(): boolean {
    return this.getPlanes().some((plane) => {
      const { isStar, isLast, cost } = riseOf(plane);
      return !isLast && (isStar || !this.checkQiyeLimit(plane.lv)) && affordable(cost);
    });
  }
  /** The level that the company needs before a plane of this level can rise, 0 for none. */
  checkQiyeLimit(level: number): number {
    return companyLevelFor(level, app.player.GetCompanyLv());
  }

  private canLeave(): boolean {
    return flightsOf(app.player).left > 0 && this.getUnusingCount() > 0;
  }

  /** The first time everything is new; on a new line only what has changed meanwhile matters. */
  private onUpdate(flags: number, ints: UpdateMask, strs: UpdateMask): void {
    const isFirst = !this.hasArrived && (flags & SyncEvent.OBJ_OPT_NEW) !== 0;
    this.hasArrived = true;
    if (isFirst) return;
    const changed = this.planes.filter(
      ({ index }) =>
        ints.GetBits(PLANE_INT_PLANE_UINT160 + MAX_PLANE_INI * index, MAX_PLANE_INI) ||
        strs.GetBits(PLANE_STR_PLANE_ITEMS + MAX_PLANE_STR * index, MAX_PLANE_STR),
    );
    this.event(
      EngineEvent.CHANGE,
      changed.map(({ index }) => index),
    );
  }
}

const destinations = () => TemplateStore.data.tb_tjp_map ?? [];

/** Those that the stock exchange opens are no reason for a red dot. */
const isCounted = (row: Row<'tb_tjp_map'>): boolean =>
  row.open[0] !== Opening.LISTING && isReachable(app.player, row);

ObjectManager.own(SharedDefs.TYPE_PLANE, () => app.planeMgr);
