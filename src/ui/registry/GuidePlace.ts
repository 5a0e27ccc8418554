/** Places to which `gotoPage` of the guide leads, by their numbers: those that somebody speaks of. */
export const GuidePlace = {
  ARTISTS: 1,
  STUDIO: 3,
  RELEASES: 4,
  RECRUITMENT: 6,
  STUDIO_LEVEL: 10,
  STORES: 12,
  SONGS: 15,
  GIGS: 17,
  CONTESTS: 19,
  FESTIVAL: 20,
  AVENUE: 23,
  /** The building comes with the call. */
  CHOSEN_BUILDING: 24,
  /** The bag opens on its first tab. */
  BAG: 27,
  SYNTHESIZER: 33,
  OVERSEAS: 35,
  OFFICE: 36,
  EXCHANGE: 46,
  STOCK_MARKET: 47,
} as const;
