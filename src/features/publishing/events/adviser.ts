import { app } from '../../../core/app';

/** Who has an idea, and his picture. */
export interface Adviser {
  readonly icon: string;
  readonly name: string;
}

/** Without any staff the guard has ideas too. */
const guard: Adviser = { icon: 'yg_ba', name: '保安' };

/** The most able of the staff, or the first one. */
export function adviser(isBest: boolean): Adviser {
  const { staffMgr } = app;
  const staff = isBest ? staffMgr.getMaxStaffAbility() : staffMgr.getStaffList()[0];
  return staff?.temp ?? guard;
}
