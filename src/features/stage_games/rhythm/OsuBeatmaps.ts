import { maps } from './maps';

export const GUIDE_MAP = 999;

/** One note of each kind, for the first time. */
const guide = `
2000.0 0 1 1 0 360 564.5
4500.0 2 2 1 0 184 564 549 564
7000.0 1 3 1 3000 360 564.5`;

const MAX_INDEX = 6;

type Value = number | readonly number[];

/** The notes of all maps in a row: time, type, group, index, how long it is held, and a list of places. */
function read(text: string): Value[] {
  return text
    .trim()
    .split('\n')
    .flatMap((line): Value[] => {
      const values = line.split(' ').map(Number);
      return [...values.slice(0, MAX_INDEX - 1), values.slice(MAX_INDEX - 1)];
    });
}

/** When which notes come in the songs that are played to, by the map that a record names. */
export const OsuBeatmaps = {
  MAX_INDEX,
  Data: Object.fromEntries(
    Object.entries({ ...maps, [GUIDE_MAP]: guide }).map(([id, text]) => [id, read(text)]),
  ) as Readonly<Record<number, readonly Value[]>>,
} as const;
