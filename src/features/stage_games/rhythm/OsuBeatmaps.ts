import maps from '../../../../content/sounds/beatMaps.ts?made';

export const GUIDE_MAP = 999;

/** One note of each kind, for the first time. */
const guide = [
  [2000, 0, 1, 1, 0, [360, 564.5]],
  [4500, 2, 2, 1, 0, [184, 564, 549, 564]],
  [7000, 1, 3, 1, 3000, [360, 564.5]],
].flat();

type Value = number | readonly number[];

/**
 * When which notes come in the songs that are played to, by the map that a record names. All notes of a map stand in a
 * row: time, type, group, index, how long it is held, and a list of places.
 */
export const OsuBeatmaps = {
  MAX_INDEX: 6,
  Data: { ...maps, [GUIDE_MAP]: guide } as Readonly<Record<number, readonly Value[]>>,
} as const;
