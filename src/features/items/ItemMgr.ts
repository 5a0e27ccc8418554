import { app } from '../../core/app';
import { MathUtil } from '../../core/math/MathUtil';
import { pairsOf } from '../../core/pairs';
import { EngineEvent } from '../../engine/events/EngineEvent';
import { BagItem } from '../../objects/player/BagItem';
import { currencies, isCurrency } from '../../objects/player/currencies';
import { ItemData } from '../../objects/player/ItemData';
import { itemIds } from '../../objects/player/itemIds';
import { SharedDefs } from '../../objects/SharedDefs';
import { ObjectManager } from '../../objects/sync/ObjectManager';
import { SyncEvent } from '../../objects/sync/SyncEvent';
import type { UpdateMask } from '../../objects/sync/UpdateMask';
import { TemplateStore } from '../../templates/TemplateStore';
import { canCompose } from './canCompose';

const { MAX_BAG_SIZE_1, MAX_BAG_SIZE_3, BAG_TYPE_PACK, BAG_TYPE_CAILIAO, BAG_TYPE_CLOTHE } = ItemData;
/** A place in a bag takes four slots of the object. */
const SLOTS = 4;
/** Money that may lie in the bag too: discs, and the heat of the media. */
const alsoInBag: readonly number[] = [4, 34];

const artist = (id: number) => (id > 0 ? app.starMgr.getStarById(id) : null);

/** What the player has, and whether it is enough. Fires `CHANGE` when it has become more or less. */
export class ItemMgr extends Object.assign(class extends ItemData {}, itemIds) {
  /** The tab of the bag that shows contracts. Its number selects no places. */
  static readonly BAG_TYPE_HETONG = 2;
  /** Another special offer has come, or the one that there was is hidden. */
  static readonly EVENT_THBX = 'event_thbx';

  /** Chests that are offered for a short time. */
  readonly thbx_ids: readonly number[] = [6506, 6507, 6508, 6509, 6510];
  /** Whether the main screen may show the offer. */
  thbx_show = true;

  private places = Array.from(
    { length: MAX_BAG_SIZE_3 },
    (_, i) => new BagItem(Math.floor(i / MAX_BAG_SIZE_1), i % MAX_BAG_SIZE_1, i),
  );
  /** The places of each bag that it shows, once somebody has asked. */
  private listed: (readonly BagItem[] | undefined)[] = [];
  private offer: BagItem | undefined;
  /** The chest that was offered last, 0 before the first. */
  private lastOffer = 0;
  private isOfferKnown = false;

  constructor() {
    super();
    this._after_update = this.onUpdate;
  }

  /** How much the player has of an item or of some money. Things that can be used are not counted. */
  getMaterialCount(item: number): number {
    if (!item) return 0;
    const { pveMgr, groupMgr, tutorMgr, carMgr } = app;
    if (item === itemIds.ITEM_JT_ZIJIN) return groupMgr.GetFund() ?? 0;
    if (item === itemIds.ITEM_CHUANDAN) return pveMgr.GetChuanDanCount() ?? 0;
    const money = isCurrency(item) ? app.player[`Get${currencies[item]}`]() : 0;
    if (isCurrency(item) && !alsoInBag.includes(item)) return money;
    const held = money + this.getItemCount(BAG_TYPE_CAILIAO, item);
    const { type, pos = 0 } = TemplateStore.getItemTempById(item) ?? {};
    switch (type) {
      case ItemMgr.ITEM_TYPE_STAR_SUIPIAN:
        return artist(pos)?.starDebris ?? held;
      case ItemMgr.ITEM_TYPE_BEAD:
        return artist(pos)?.starBall ?? held;
      case ItemMgr.ITEM_TYPE_TUTOR_SUIP:
        return tutorMgr.getTutorById(pos)?.debris ?? held;
      case ItemMgr.ITEM_TYPE_CLOTHE:
        return this.getItemCount(BAG_TYPE_CLOTHE, item);
      case ItemMgr.ITEM_TYPE_CAR:
        return carMgr.getCarNumById(pos);
      default:
        return held;
    }
  }

  /**
   * Whether the player has everything on a list of [item, count …], so many times. If not, `showSources` leads him to
   * where he gets the first thing that is missing, and `report` tells the server, which may offer him a gift.
   */
  checkItemCount(cost: readonly number[], times = 1, showSources = true, report = true): boolean {
    const missing = pairsOf(MathUtil.clearUpReward(cost))
      .map(([item, count]) => [item, count * times, this.getMaterialCount(item)] as const)
      .filter(([, need, held]) => held < need);
    if (missing.length === 0) return true;
    if (showSources) app.uiRoot.gotoRechage(missing[0][0], missing[0][1]);
    if (report) app.network.call_cost_push_gift(0, 0, 0, JSON.stringify(missing.flat()));
    return false;
  }

  /** How many of an item lie in a bag; without an item, how many places of the bag are taken. */
  getItemCount(bag: number, item?: number): number {
    const places = this.getItems(bag);
    if (item === undefined) return places.length;
    let count = 0;
    for (const place of places) if (place.oid === item) count += place.count;
    return count;
  }

  getItems(bag: number): readonly BagItem[] {
    this.listed[bag] ??= this.places
      .slice(bag * MAX_BAG_SIZE_1, (bag + 1) * MAX_BAG_SIZE_1)
      .filter(({ isListed }) => isListed);
    return this.listed[bag];
  }
  getMaterialItems(withoutType: number): BagItem[] {
    return this.getItems(BAG_TYPE_CAILIAO).filter((item) => item.getT()?.type !== withoutType);
  }
  getItemByEntry(bag: number, item: number): BagItem | undefined {
    return this.getItems(bag).find(({ oid }) => oid === item);
  }

  /** Whether enough parts of something have come together. */
  haveCanHeCheng(): boolean {
    return (
      this.getItems(BAG_TYPE_PACK).some(canCompose) ||
      app.starMgr.itemStarSuiPianList(1).some(canCompose) ||
      (app.tutorMgr.itemTutorDebrisList().some(canCompose) ?? false)
    );
  }

  /** The chest that is on offer. One that has ended since stays the answer until the bag changes. */
  getThbxItem(): BagItem | undefined {
    if (this.isOfferKnown) return this.offer;
    const now = app.now;
    this.offer = this.getItems(BAG_TYPE_PACK).find(
      ({ oid, failTime }) => this.thbx_ids.includes(oid) && failTime > now,
    );
    this.isOfferKnown = true;
    if (!this.offer) return undefined;
    const { oid } = this.offer;
    const isOther = this.lastOffer !== 0 && this.lastOffer !== oid;
    this.lastOffer = oid;
    if (isOther) {
      this.thbx_show = true;
      this.event(ItemMgr.EVENT_THBX);
    }
    return this.offer;
  }

  /** Puts equal items of [item, count …] together, those with the lowest ids first. */
  dealPack(list: readonly (number | string)[]): number[] {
    const whole = (value: number | string) => Number.parseInt(`${value}`, 10) || 0;
    const sums = pairsOf(MathUtil.clearUpReward(list.map(whole)));
    return sums.sort(([a], [b]) => a - b).flat();
  }

  override dispose(): void {
    this.places = [];
    this.listed = [];
    this.offer = undefined;
    super.dispose();
  }

  private onUpdate(flags: number, ints: UpdateMask): void {
    const isNew = (flags & SyncEvent.OBJ_OPT_NEW) !== 0;
    const changed = isNew ? this.places : this.places.slice(0, Math.ceil(ints.GetCount() / SLOTS));
    this.listed = [];
    this.isOfferKnown = false;
    for (const place of changed) {
      place.oid = this.GetEntry(place.index);
      place.count = this.GetItemCount(place.index);
      place.failTime = this.GetFailTime(place.index);
    }
    if (isNew) {
      this.event(EngineEvent.CHANGE);
      return;
    }
    for (const place of changed) place.__event(BagItem.ITEM_CHANGED);
    this.event(EngineEvent.CHANGE, [changed.map(({ index }) => index)]);
  }
}

ObjectManager.own(SharedDefs.TYPE_ITEM, () => app.itemMgr);
