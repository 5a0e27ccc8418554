/** How good artists are: staff, tutors and items have the same qualities. */
export const ArtistQuality = { SR: 4, SSR: 5, SP: 6, UR: 7 } as const;
/** The same ranks of records. */
export const RecordQuality = { SR: 3, SSR: 4, SP: 5 } as const;
