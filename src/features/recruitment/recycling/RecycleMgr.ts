import { app } from '../../../core/app';
import type { StarEquip } from '../../artists/equipment/StarEquip';
import type { StarData } from '../../artists/StarData';
import type { StaffMember } from '../../staff/StaffMember';
import type { Tutor } from '../../tutors/Tutor';
import { PRECIOUS } from './refunds';

/** Whoever has no more than these needs them all. */
const [FEW_ARTISTS, FEW_TUTORS, FEW_STAFF] = [8, 5, 8];

/** Tells where the company could get something back: whoever is cheap and idle, once it has enough others. */
export class RecycleMgr {
  checkStarReset(): boolean {
    return app.starMgr.starListUnsort.some((star) => this.isIdleStar(star));
  }
  checkTutorReset(): boolean {
    return app.tutorMgr.tutors.some((tutor) => this.isIdleTutor(tutor));
  }
  checkStaffReset(): boolean {
    return app.staffMgr.getStaffListRecycle().some((staff) => this.isIdleStaff(staff));
  }
  checkEquipRecycle(): boolean {
    return app.equipMgr.getEquipList().some((piece) => this.isIdlePiece(piece));
  }
  getResetRed(): boolean {
    return this.checkStarReset() || this.checkStaffReset() || this.checkTutorReset();
  }

  isIdleStar({ starTemp, starStrengCost }: StarData): boolean {
    const isCheap = !!starTemp && starTemp.quality < PRECIOUS && starStrengCost !== '';
    return isCheap && app.starMgr.starListUnsort.length > FEW_ARTISTS;
  }
  isIdleTutor({ quality, guideStarId, lv, stars }: Tutor): boolean {
    const isCheap = quality < PRECIOUS && guideStarId === 0 && (lv > 1 || stars > 1);
    return isCheap && app.tutorMgr.tutors.length > FEW_TUTORS;
  }
  isIdleStaff({ quality, job, lv, star }: StaffMember): boolean {
    const isCheap = quality < PRECIOUS && job === 0 && (lv > 1 || star > 1);
    return isCheap && app.staffMgr.getStaffList(true).length > FEW_STAFF;
  }
  /** A simple piece that the player has put something into. */
  isIdlePiece({ isIdle, _quality, _lv, _grade }: StarEquip): boolean {
    return isIdle && _quality < PRECIOUS && (_lv !== 1 || _grade !== 0);
  }
}
