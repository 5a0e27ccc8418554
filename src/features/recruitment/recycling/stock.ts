import { app } from '../../../core/app';
import type { StarEquip } from '../../artists/equipment/StarEquip';

/** Parts of contracts of the company's own artists, as items and their counts, the simplest ones first. */
export const partsHeld = (): Map<number, number> =>
  new Map(
    app.starMgr.starListRecycle.flatMap(({ starTemp, starDebris }): [number, number][] =>
      starTemp && starDebris > 0 ? [[starTemp.contract, starDebris]] : [],
    ),
  );

/** Equipment that nobody wears. */
export const idlePieces = (): StarEquip[] => app.equipMgr.getUnwearEquip();
