/*
 * Writes one interface for each table, with column types read off the values in its rows, and
 * TemplateRows, which leads from a table's name to its interface. Types are gathered over all
 * rows, so a column that some rows lack also allows undefined.
 */
import type { Tables } from './tables';
import { objectType } from './typeText';

/** Declares the rows of every table, with their columns, by its name. */
export function tableTypes(tables: Tables): string {
  const names = Object.keys(tables);
  // The empty export makes the text a module, so that "declare module" extends the existing one.
  return `export {};

declare module '../../src/templates/rows' {
${names.map((name) => `  interface ${name} ${rowType(tables[name].rows)}\n`).join('')}
  interface TemplateRows {
${names.map((name) => `    ${name}: ${name};\n`).join('')}  }
}
`;
}

function rowType(rows: readonly object[]): string {
  const names = new Set(rows.flatMap(Object.keys));
  const columns = [...names].map((name): [string, string] => {
    const values = rows.map((row) => row[name as keyof typeof row] as unknown);
    return [name, union(new Set(values.map(typeOf)))];
  });
  return objectType(new Map(columns));
}

function typeOf(value: unknown): string {
  if (!Array.isArray(value)) return typeof value;
  const types = new Set(value.map(typeOf));
  // An empty list becomes never[], which union leaves out: [] and [3, 4] together give number[].
  return types.size > 1 ? `(${union(types)})[]` : `${[...types][0] ?? 'never'}[]`;
}

function union(types: ReadonlySet<string>): string {
  // Lists that are empty tell no type.
  const known = [...types].filter((type) => type !== 'never[]');
  return known.some((type) => type !== 'undefined') ? known.sort().join(' | ') : 'any[]';
}
