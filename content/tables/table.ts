export type Value = number | string | readonly (number | string)[];

/**
 * What a column's values stand for, so that the build can check them:
 * - a table name: the id of one of its rows, or a list of ids; 0 means none
 * - a table name and a column: what stands there in one of the rows, or in several
 * - "pairs": item id, count, item id, count …, as in all lists whose name tells of a cost or an award
 * - "chances": item id, count, chance, item id, count, chance …
 * - "plain": numbers that are none of this, whatever the column is called
 * - "page": the number of a page, and what it is told
 * - a picture path with "{0}", which the build draws; an empty text means none
 */
export type Link = `tb_${string}` | 'pairs' | 'chances' | 'plain' | 'page' | `${string}{0}${string}`;

export interface Table<Row extends { id: number } = { id: number }> {
  rows: Row[];
  links: Partial<Record<keyof Row, Link>>;
  /** Rows are found by their id wherever they stand, so ids may have gaps. */
  sparse: boolean;
}

export function table<Row extends { id: number }>(
  rows: Row[],
  links: Partial<Record<keyof Row, Link>> = {},
  { sparse = false } = {},
): Table<Row> {
  return { rows, links, sparse };
}

/** Rows 1 to `count`, each made from its id. */
export function rows<Row>(count: number, make: (id: number) => Row): (Row & { id: number })[] {
  return Array.from({ length: count }, (_, i) => ({ id: i + 1, ...make(i + 1) }));
}

/** Gives the listed rows their ids, from 1 upwards. */
export function numbered<Row>(list: readonly Row[]): (Row & { id: number })[] {
  return list.map((row, i) => ({ id: i + 1, ...row }));
}
