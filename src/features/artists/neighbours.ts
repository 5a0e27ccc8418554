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
}

export interface Car {
  /** Its row in `tb_car`, 0 for none. */
  readonly id: number;
  readonly lv: number;
  getAttrByType(type: number): number;
}

export const neighbours = (): Partial<Neighbours> => app as Partial<Neighbours>;
