import { app } from '../../../core/app';
import { highestFirst } from '../../../core/highestFirst';
import { EngineEvent } from '../../../engine/events/EngineEvent';
import { CangpinData } from '../../../objects/company/CangpinData';
import { SharedDefs } from '../../../objects/SharedDefs';
import { ObjectManager } from '../../../objects/sync/ObjectManager';
import { SyncEvent } from '../../../objects/sync/SyncEvent';
import type { UpdateMask } from '../../../objects/sync/UpdateMask';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getAttrTetByType } from '../../../ui/display/texts';
import type { Tutor } from '../Tutor';
import { CollectionItem } from './CollectionItem';
import {
  BABY,
  babyExp,
  chooseCopies,
  chooseFood,
  feedExp,
  lastLevel,
  lastStage,
  levelGate,
  stageGate,
} from './growth';
import { mapSets, type SetMap } from './sets';

const { MAX_CANGPING_INI, MAX_CANGPING_STR } = CangpinData;
/** Where the records begin, behind the babies and what is kept free. */
const RECORDS = 12;
/** Simpler ones are only good to be fed to others. */
const WEARABLE = 3;

/** The collections of the company. Fires `CHANGE` after each update. */
export class CollectionMgr extends CangpinData {
  static readonly CP_MAX_NUM = 1000;
  /** The player has tapped something that can be fed. Values: its record, -1 for a baby, and whether one more is meant. */
  static readonly EVENT_SELECT_CP = 'event_select_cp';

  readonly group: SetMap = mapSets(TemplateStore.data.tb_group ?? []);
  private items = Array.from({ length: CollectionMgr.CP_MAX_NUM }, (_, i) => new CollectionItem(i));
  /** Red dots ask for them for each place of each tutor. */
  private owned: readonly CollectionItem[] | undefined;

  constructor() {
    super();
    this._after_update = this.onUpdate;
  }

  private get district(): number {
    return app.player.GetJieQu();
  }

  getCpByIndex(record: number): CollectionItem {
    return this.items[record];
  }
  get cpListUnsorted(): CollectionItem[] {
    this.owned ??= this.items.filter(({ index, id }) => index > 0 && id > 0);
    return [...this.owned];
  }
  get cpListUnWear(): CollectionItem[] {
    return this.cpListUnsorted.filter(({ tutorId }) => tutorId === 0);
  }
  getCpListById(id: number, list: readonly CollectionItem[]): CollectionItem[] {
    return list.filter((one) => one.id === id);
  }
  getCollectionCountByLevel(level: number): number {
    return this.cpListUnsorted.filter(({ lv }) => lv >= level).length;
  }

  /** What a tutor could wear in a place, counted from 0, the strongest first. */
  getCpListWear(tutor: Tutor, place: number, skipOthers = false, onlyBest = false): CollectionItem[] {
    const fitting = this.cpListUnsorted
      .filter(
        ({ temp, star, attrType, tutorId }) =>
          temp?.pos === place + 1 &&
          star >= WEARABLE &&
          attrType === tutor.major_attr &&
          !(skipOthers && tutorId && tutorId !== tutor.id),
      )
      .map((one) => ({ one, value: one.getCurAttr() }))
      .sort(highestFirst(({ value }) => value))
      .map(({ one }) => one);
    return onlyBest
      ? fitting.filter(({ id }, i) => fitting.findIndex((one) => one.id === id) === i)
      : fitting;
  }

  /** The tutors of the company who could wear a collection, the strongest first. */
  getWearTutorsById(id: number): number[] {
    const row = id === BABY ? null : TemplateStore.getDaoshi_cangpinTempById(id);
    if (!row) return [];
    return app.tutorMgr.tutors
      .filter(({ temp }) => temp?.major_attr === row.tips)
      .sort(highestFirst(({ force }) => force))
      .map((tutor) => tutor.id);
  }

  /** The set that a collection belongs to, 0 for none. */
  getPartnerIdByIndex(record: number): number {
    const { id } = this.items[record];
    return (id && TemplateStore.data.tb_group?.find(({ lottery }) => lottery.includes(id))?.id) || 0;
  }

  getAttrTypeByIndex(code: number): string {
    return getAttrTetByType(code);
  }

  // Feeding.

  getAddSjExpByCps(records: readonly number[]): number {
    return feedExp(this.at(records));
  }
  getAddSjExpByBabyNum(count: number): number {
    return babyExp(count);
  }
  getAddJjExpByCps(records: readonly number[]): number {
    return records.length;
  }

  /** Whether all that lies idle is enough for another level. */
  getUpLevelStateByIndex(record: number): boolean {
    const one = this.items[record];
    if (one.lv >= lastLevel() || this.district < levelGate(one.lv)) return false;
    const given =
      feedExp(this.cpListUnWear.filter(({ index }) => index !== record)) + babyExp(this.GetCangPinBaby());
    return given > 0 && given >= one.getSjNeedExp();
  }
  /** Whether there are copies enough for another stage. */
  getUpStageStateByIndex(record: number): boolean {
    const one = this.items[record];
    if (one.stage >= lastStage() || this.district < stageGate(one.stage + 1)) return false;
    const copies = this.getCpListById(one.id, this.cpListUnWear).filter(({ index }) => index !== record);
    return copies.length >= one.getJjExp();
  }

  /** What to feed to a collection out of these, for as many levels as the player can reach. */
  getSjCpListByIndex(record: number, candidates: readonly number[]): { babyNum: number; indexs: number[] } {
    const { babies, food } = chooseFood(
      this.items[record],
      this.GetCangPinBaby(),
      this.at(candidates),
      this.district,
    );
    return { babyNum: babies, indexs: food.map(({ index }) => index) };
  }
  /** The same for copies and stages. */
  getJjCpListByIndex(record: number, candidates: readonly number[]): number[] {
    return chooseCopies(this.items[record], candidates, this.district);
  }

  selectCp(record: number, add = true): void {
    this.event(CollectionMgr.EVENT_SELECT_CP, [record, add]);
  }

  private at(records: readonly number[]): CollectionItem[] {
    return records.map((record) => this.items[record]);
  }

  override dispose(): void {
    this.items = [];
    this.owned = undefined;
    super.dispose();
  }

  private onUpdate(flags: number, ints: UpdateMask, texts: UpdateMask): void {
    this.owned = undefined;
    if (flags & SyncEvent.OBJ_OPT_NEW) {
      for (const [i, one] of this.items.entries()) one.read(this, i);
      this.event(EngineEvent.CHANGE, [this.items.map(({ index }) => index)]);
      return;
    }
    for (const [i, one] of this.items.entries()) {
      const isChanged =
        ints.GetBits(RECORDS + i * MAX_CANGPING_INI, MAX_CANGPING_INI) ||
        texts.GetBits(i * MAX_CANGPING_STR, MAX_CANGPING_STR);
      if (!isChanged) continue;
      this.updateTutor(one, i);
      one.event(EngineEvent.CHANGE, one);
    }
    this.event(EngineEvent.CHANGE);
  }

  updateTutor(one: CollectionItem, record: number): void {
    one.read(this, record);
  }
}

ObjectManager.own(SharedDefs.TYPE_CANG_PIN, () => app.collectionMgr);
