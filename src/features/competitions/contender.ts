import { app } from '../../core/app';
import type { StarData } from '../artists/StarData';
import type { Contender } from './abilities';

/** What counts of the player's own artist when he competes. */
export function contenderOf({
  starId,
  starForce,
  starSpellLv,
  starLearnId,
  guideTutorId,
}: StarData): Contender {
  return {
    id: starId,
    force: starForce,
    skills: starSpellLv,
    lessons: starLearnId,
    tutor: guideTutorId,
    tutorStars: app.tutorMgr.getTutorById(guideTutorId)?.stars ?? 0,
  };
}
