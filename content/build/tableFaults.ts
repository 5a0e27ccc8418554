/*
 * Holds the rows of all tables against a list of rules and returns the faults as text; an empty
 * list means that none was found. A rule gets a row with its place and answers with messages, or
 * false where a check held. tableFaults drops the false ones and puts the table's name and the
 * row's id before the rest. Only refersToWhatExists is made anew for each call, because it looks
 * things up in the other tables and remembers them.
 */
import { idsByClassName } from '../../src/ui/registry/pageNames';
import type { Link, Table } from '../tables/table';
import { choices, kinds } from './kinds';
import { pageClasses } from './sources';
import type { Tables } from './tables';

type Row = Readonly<Record<string, unknown>> & { readonly id: number };

/** The table that a row stands in. */
interface Place {
  name: string;
  table: Table;
  /** From 1. */
  position: number;
}

/** Tells what is wrong with a row. */
type Rule = (row: Row, place: Place) => (string | false)[];

/** Every wrong row, as "tb_item row 5: …". */
export function tableFaults(tables: Tables): string[] {
  const rules: Rule[] = [standsAtItsId, refersToWhatExists(tables), isGoodForSomething, sellsSinglePieces];
  return Object.entries(tables).flatMap(([name, table]) =>
    table.rows.flatMap((row, i) =>
      rules
        .flatMap((rule) => rule(row as Row, { name, table, position: i + 1 }))
        .flatMap((fault) => (fault ? [`${name} row ${row.id}: ${fault}`] : [])),
    ),
  );
}

/**
 * Lets rules treat a single value like a list of one, and a missing column like an empty list.
 */
const listed = (value: unknown): unknown[] =>
  Array.isArray(value) ? value : value === undefined ? [] : [value];
/**
 * The first value of each group: [5, 10, 30, 4, 10, 70] in threes gives 5 and 4.
 */
const each = (values: readonly unknown[], size: number): unknown[] => values.filter((_, i) => i % size === 0);

/** The game finds rows by their place. */
const standsAtItsId: Rule = ({ id }, { table, position }) => [
  !table.sparse && id !== position && `stands at position ${position}`,
];

/** Lists with such names hold items and counts unless their table says otherwise. */
const GOODS = /award|reward|cost|price/;

function refersToWhatExists(tables: Tables): Rule {
  // A missing table is remembered as undefined, which is why has, not get, decides whether a
  // target was looked up already.
  const known = new Map<string, Set<unknown> | undefined>();
  /** What can be named of a table, or of a column of it. */
  const idsOf = (target: string) => {
    // "tb_gift.way" means the values in the column way; "tb_gift" alone means the ids.
    const [name, column = 'id'] = target.split('.');
    if (!known.has(target))
      known.set(target, tables[name] && new Set((tables[name].rows as Row[]).map((row) => row[column])));
    return known.get(target);
  };
  const pages = new Set(pageClasses().map((name) => idsByClassName.get(name)));
  const missing = (target: string, id: unknown): string | false => {
    const ids = idsOf(target);
    if (!ids) return `there is no table ${target}`;
    // 0 stands for nothing named and passes, provided that the table itself exists.
    return id !== 0 && !ids.has(id) && `${id} is no row of ${target}`;
  };
  const check = (link: Link, values: unknown[]): (string | false)[] => {
    if (link === 'plain' || link.includes('{0}')) return [];
    if (link === 'page')
      return [values.length > 0 && !pages.has(values[0] as number) && `${values[0]} is no page`];
    // Any link without a size here is taken as the name of a table or column, and all its values
    // are looked up there.
    const size = { pairs: 2, chances: 3 }[link as string];
    if (!size) return values.map((id) => missing(link, id));
    return [
      values.length % size > 0 && `holds ${size === 2 ? 'half a pair' : 'no whole threes'}`,
      ...each(values, size).map((id) => missing('tb_item', id)),
    ];
  };
  /** The table that another column of the row decides on. */
  const chosen = (name: string, row: Row) => {
    const { by, tables: known } = choices[name] ?? { tables: {} };
    // Picks the table whose list contains the value of the deciding column; if none does, the link
    // falls back to the implied one.
    return Object.keys(known).find((target) => known[target].includes(row[by] as number)) as Link | undefined;
  };
  return (row, { name, table }) =>
    Object.entries(row).flatMap(([column, value]) => {
      const implied = GOODS.test(column) && Array.isArray(value) ? 'pairs' : 'plain';
      // What the table says itself comes first, then the choice by another column, then the guess
      // from the name. A single number called "price" stays plain, since only lists are guessed to
      // be pairs.
      const link =
        (table.links as Record<string, Link>)[column] ?? chosen(`${name}.${column}`, row) ?? implied;
      return check(link, listed(value)).map((fault) => fault && `${column}: ${fault}`);
    });
}

const isGoodForSomething: Rule = (row, { name }) =>
  Object.entries(row).flatMap(([column, value]) => {
    // Under the plain key, kinds alternate with other values, so [2, 77, 99, 5] has 2 and 99
    // checked. Under the key with "[]", each value is a kind. A column with neither key is
    // skipped.
    const [pairs, all] = [kinds[`${name}.${column}`], kinds[`${name}.${column}[]`]];
    const known = pairs ?? all;
    return each(known ? listed(value) : [], pairs ? 2 : 1).map(
      (kind) => !known.includes(kind as number) && `${column}: no rule of the game reads ${kind}`,
    );
  });

/** The window of a purchase counts single pieces, and shows the price of each. */
const sellsSinglePieces: Rule = ({ prop, cost }, { name }) => {
  if (name !== 'tb_activity_shop_prop') return [];
  // Both are pairs of item and count: pieces[1] is the count, and two entries in prices make one
  // price.
  const [pieces, prices] = [listed(prop), listed(cost)];
  return [
    pieces[1] !== 1 && `prop: sells ${pieces[1]} at once, but players are shown the price of one`,
    prices.length !== 2 && 'cost: players are shown a single price',
  ];
};
