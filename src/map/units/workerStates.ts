export const WorkerStatus = { STROLL: 1, WORKING: 2, REST: 3, WORKING_NO_POS: 4 } as const;
export type WorkerStatus = (typeof WorkerStatus)[keyof typeof WorkerStatus];

/** How the work goes: as usual, in a burst, or not at all for want of anything to do. */
export const WorkStatus = { NONE: 0, FIRE: 1, LAZY: 2 } as const;
export type WorkStatus = (typeof WorkStatus)[keyof typeof WorkStatus];
