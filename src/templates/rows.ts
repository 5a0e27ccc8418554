import type { tableNames } from './tableNames';

/** A row of a table that the sample game does not have. */
export interface AnyRow {
  id: number;
  [field: string]: any;
}

/** The rows of the tables, whose columns the build of the sample game declares. */
// biome-ignore lint/suspicious/noEmptyInterface: other files add to it
export interface TemplateRows {}

type Words<Text extends string, Found = never> = Text extends `${infer Word} ${infer Rest}`
  ? Words<Rest, Found | Word>
  : Found | Text;
type WithLookup = Words<(typeof tableNames)[number]>;
/** Tables that are only read whole, and those in files of their own. */
type Others = 'kf_czxg' | 'bf_report' | 'guojia' | 'item' | 'message';
export type TableName = `tb_${WithLookup | Others}`;

/** What the lookup of a table is called, as "getArtistTempById". */
export type Lookups = {
  readonly [Name in WithLookup as `get${Capitalize<Name>}TempById`]: (id: Id) => Row<`tb_${Name}`> | null;
};

export type Row<Name> = Name extends keyof TemplateRows ? TemplateRows[Name] : AnyRow;

/** The columns of a table that hold such values, as `Column<'tb_vip', number>`. */
export type Column<Name extends keyof TemplateRows, Value> = keyof {
  [Key in keyof Row<Name> as Row<Name>[Key] extends Value ? Key : never]: true;
};

/** Ids come as numbers or as the decimal text of one. */
export type Id = number | string;
