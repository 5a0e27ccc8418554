/** The row of a company: the first whose levels it has not outgrown, or the last if it has outgrown them all. */
export const rowOfLevel = <T extends { level_limit: readonly number[] }>(
  rows: readonly T[] = [],
  level: number,
): T | undefined => rows.find(({ level_limit: [, last] }) => last >= level) ?? rows.at(-1);
