// Many lists of the game hold pairs one after the other: [item, count, item, count …], or kinds and their values.

/** The pairs of a list. A last one that is not whole is none. */
export const pairsOf = <Value>(list: readonly Value[] = []): [Value, Value][] =>
  Array.from({ length: list.length >> 1 }, (_, i) => [list[2 * i], list[2 * i + 1]]);

/** The same items with other counts. */
export const withCounts = (
  list: readonly number[],
  change: (count: number, item: number) => number,
): number[] => pairsOf(list).flatMap(([item, count]) => [item, change(count, item)]);

/** What the pairs of a kind have together. */
export const totalOf = (list: readonly number[] | undefined, kind: number): number =>
  pairsOf(list).reduce((sum, [key, value]) => (key === kind ? sum + value : sum), 0);

/** The price of what lasts so long, in a list of [longest, price, …]. The last price covers all the rest. */
export function priceOf(length: number, steps: readonly number[] = []): number {
  const price = pairsOf(steps).find(([longest]) => longest >= length)?.[1];
  return price || (steps.at(-1) ?? 0);
}
