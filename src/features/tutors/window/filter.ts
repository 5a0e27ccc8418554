import { app } from '../../../core/app';
import type { Tutor } from '../Tutor';

/** The quality that each tab of the list shows; -1 is all of them. */
const qualities = [-1, 6, 5, 4, 3];

/** Those whom a tab of the list shows, in its order. */
export const tutorsOf = (tab: number): Tutor[] => app.tutorMgr.getTutorsByQuality(qualities[tab] ?? -1);
