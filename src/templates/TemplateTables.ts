import type { IndexedRow, IndexName } from './indexes';
import type { Id, Lookups, Row, TableName } from './rows';
import { tableNames } from './tableNames';

/** The tables and indexes by name. Tables whose rows are found by their own id have holes. */
export type TableSet = { [Name in TableName]: Row<Name>[] } & {
  [Name in Exclude<IndexName, 'tb_open_rank_sort'>]: Record<Id, IndexedRow<Name>[]>;
} & { tb_open_rank_sort: Record<Id, Row<'tb_open_rank_time'>> };

const lookups = tableNames
  .join(' ')
  .split(' ')
  .map((name) => [
    `get${name.charAt(0).toUpperCase()}${name.slice(1)}TempById`,
    (id: Id) => TemplateTables.getSingeTempDataById(`tb_${name}` as TableName, id),
  ]);
const WithLookups = Object.assign(class {}, Object.fromEntries(lookups)) as (new () => object) & Lookups;

/** The configuration tables, and a lookup by id for each of them: "tb_artist" has `getArtistTempById`. */
export class TemplateTables extends WithLookups {
  private static tables = {} as TableSet;

  static get data(): TableSet {
    return TemplateTables.tables;
  }

  static setData(tables: TableSet): void {
    TemplateTables.tables = tables;
  }

  /** The row with an id, which counts from 1 in the order of the table. */
  static getSingeTempDataById<Name extends TableName>(table: Name, id: Id): Row<Name> | null {
    return (TemplateTables.data[table] as Row<Name>[] | undefined)?.[Number(id) - 1] ?? null;
  }
}
