import { app } from '../../core/app';
import { SystemId } from '../../ui/registry/SystemId';
import { affordable } from '../../ui/root/affordable';
import { isOpen } from '../../ui/root/gates';
import { hasBetter, hasWork } from './collections/wearing';
import { lessons } from './growth';
import { missingParts, starPrice } from './starPrice';
import type { Tutor } from './Tutor';

export const isTutorSystemOpen = (): boolean => isOpen(SystemId.SYS_DS);

/** What the player can do for a tutor right now. */
export const chances = {
  level: (tutor: Tutor): boolean => tutor.isjinxiu() && affordable([lessons()[0][0], 1]),
  study: (tutor: Tutor): boolean =>
    !tutor.isjinxiu() && !tutor.isJxMax && tutor.isShenzao() && affordable(tutor.getShenzaoItems()),
  star(tutor: Tutor): boolean {
    const price = starPrice(tutor);
    return !!price && missingParts(price) <= price.spare;
  },
  /** An artist whom he could guide. */
  artist: ({ guideStarId }: Tutor): boolean =>
    !guideStarId && app.starMgr.starList.some(({ guideTutorId }) => !guideTutorId),
  /** Something to wear, or to be made of what he wears. */
  collection: (tutor: Tutor): boolean => hasWork(tutor) || hasBetter(tutor),
};
export type Chance = keyof typeof chances;
