import { app } from '../../core/base/app';
import type { EventDispatcher } from '../../engine';

/** What the pages of the artists ask of managers that the game does not have yet. */
interface Neighbours {
  /** What artists wear. */
  equipMgr: EventDispatcher;
  carMgr: EventDispatcher & {
    getCarByIndex(index: number): Car | null | undefined;
    getCarSkin(car: number): string;
    getAttrSkinByType(type: number): string;
    /** Whether a car can rise. */
    checkUpByIndex(index: number): boolean;
  };
  musicRecordMgr: {
    /** The stars of a record; places count from 0. */
    GetMusicStar(place: number): number;
    /** Whether the player had a record already, and got something else for it. */
    checkRepeatRecord(record: number): boolean;
  };
  tutorMgr: { getTutorById(tutor: number): TutorParts | null | undefined };
}

/** What a tutor costs to rise. */
export interface TutorParts {
  readonly stars: number;
  readonly quality: number;
  /** His own material, and what can stand in for it. */
  readonly fragment_id: number;
  readonly compose_item: number;
}

export interface Car {
  /** Its row in `tb_car`, 0 for none. */
  readonly id: number;
  readonly lv: number;
  getAttrByType(type: number): number;
}

export const neighbours = (): Partial<Neighbours> => app as Partial<Neighbours>;
