import type { Row } from '../../../templates/rows';

// Collections that give more when a tutor wears them together.

export type CollectionSet = Row<'tb_group'>;
/** Sets by the ids of their members, written one after the other from any of them on. */
export type SetMap = ReadonlyMap<string, CollectionSet>;

const SIZES = [2, 3, 4];

export function mapSets(rows: readonly CollectionSet[]): SetMap {
  return new Map(
    rows.flatMap((row) =>
      row.lottery.map(
        (_, i) => [[...row.lottery.slice(i), ...row.lottery.slice(0, i)].join(''), row] as const,
      ),
    ),
  );
}

/** Every choice of `count` values in every order; without `isDistinct` only in the order of the list. */
function getNumbers(list: readonly number[], count: number, isDistinct = true): number[][] {
  if (count === 1) return list.map((one) => [one]);
  return list.flatMap((one, i) => {
    const rest = isDistinct ? list.filter((other) => other !== one) : list.slice(i + 1);
    return getNumbers(rest, count - 1, isDistinct).map((others) => [one, ...others]);
  });
}

/** Different ids can read alike when nothing stands between them. */
const isMadeOf = ({ lottery }: CollectionSet, ids: readonly number[]) =>
  lottery.length === ids.length && ids.every((id) => lottery.includes(id));

/** The sets that are complete. Of those of one size the best for each attribute counts. */
export function activeSets(sets: SetMap, worn: readonly number[]): CollectionSet[] {
  return SIZES.flatMap((size) => {
    const best = new Map<number, CollectionSet>();
    for (const ids of getNumbers(worn, size)) {
      const set = sets.get(ids.join(''));
      if (!set || !isMadeOf(set, ids)) continue;
      const [type, value] = set.attr_1;
      if (value > (best.get(type)?.attr_1[1] ?? Number.NEGATIVE_INFINITY)) best.set(type, set);
    }
    return [...best].sort(([a], [b]) => a - b).map(([, set]) => set);
  });
}

export const setsValue = (sets: readonly CollectionSet[]): number =>
  sets.reduce((sum, { attr_1 }) => sum + attr_1[1], 0);
