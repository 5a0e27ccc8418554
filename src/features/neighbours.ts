import { app } from '../core/base/app';
import type { EventDispatcher } from '../engine/events/EventDispatcher';
import type { BagItem } from './items/BagItem';

/** What features ask of managers that the game does not have yet. */
export interface Neighbours {
  activityMgr: {
    /** Seconds until the market occupation opens. */
    getSczlOpen(): number;
  };
  bumenMgr: { getBuildExtendRateEffectFun(department: number, place?: number): number };
  carMgr: {
    getCarNumById(car: number): number;
    /** What all showrooms earn in an hour. */
    getAllRoomXiaoYi(): number;
  };
  collectionMgr: { getCollectionCountByLevel(level: number): number };
  equipMgr: {
    getEquipCountByLevel(level: number): number;
    getEquipByIdx(record: number): Equipment | null | undefined;
    /** Whether a free piece of a type is better than the worn one. */
    haveUnwearEquipHigher(type: number, record: number, artist: object): boolean;
    havaUnwearEquipByType(type: number): boolean;
    /** The pieces that nobody wears. */
    getUnwearEquip(): readonly Equipment[];
  };
  faxingMgr: { readonly overseaPublishList: readonly { readonly workerID: number }[] };
  groupMgr: {
    GetFund(): number;
    /** The genres that count in the guild battle of this season. */
    getGroupBattleStyle(): readonly number[];
  };
  musicMgr: { readonly isOpenMusicBox: boolean };
  musicRecordMgr: EventDispatcher & {
    GetMusicMaxSale(index: number): number;
    GetMusicTotalSale(index: number): number;
    isGetRecordById(record: number): boolean;
    /** Whether the player had a record already, and got something else for it. */
    checkRepeatRecord(record: number): boolean;
    getRecordById(record: number): { readonly starLv: number } | null | undefined;
  };
  pveMgr: {
    /** What all stores earn in a minute. */
    GetStoreAllXiaoYi(): number;
    GetStorePveId(): number;
    GetChuanDanCount(): number;
  };
  teamMgr: { readonly teams: readonly { readonly lv: number }[] };
  tutorMgr: {
    readonly tutors: readonly Tutor[];
    readonly TutorMaxForce: readonly Tutor[];
    /** The best ones. */
    readonly sortTutorCompany: readonly Tutor[];
    /** Parts of tutors as they lie in the bag. */
    itemTutorDebrisList(): readonly BagItem[];
    getTutorById(tutor: number): Tutor | null | undefined;
    getTutorCountByLevel(level: number): number;
  };
}

/** A piece that artists wear. */
export interface Equipment {
  /** Its row in `tb_equip`. */
  readonly id: number;
  readonly _lv: number;
  readonly _grade: number;
  readonly _quality: number;
}

export interface Tutor {
  readonly id: number;
  readonly name: string;
  readonly temp: { readonly name: string; readonly icon: string } | null;
  readonly force: number;
  readonly debris: number;
}

export const neighbours = (): Partial<Neighbours> => app as Partial<Neighbours>;
