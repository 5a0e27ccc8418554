import type { BinLogObject } from '../sync/BinLogObject';
import type { Watchable } from './watchFields';

/**
 * A table of fields in slot order: `INT_` and `STR_` names with what each one holds.
 *
 * - `u32`, `i32`, `float`, `double`, `string`: one value; `u32[24]`: 24 of them
 * - `u16`, `i16`, `u8`, `bits`: as many values as fit into one slot; `u8[40]`: 40 of them
 * - `u8 Sex Vip`: the first bytes of the slot also have names of their own, as has a `bits IsTouring`
 * - `u16[60] as buildLv`: the accessors are not named after the field
 */
export type Fields = { readonly [name: `${'INT' | 'STR'}_${string}`]: Holding };
export type Kind = 'u32' | 'i32' | 'u16' | 'i16' | 'u8' | 'bits' | 'float' | 'double' | 'string';
type Holding = `${Kind}${'' | `[${number}]`}${'' | ` ${string}`}`;

export interface Layout {
  readonly fields?: Fields;
  /** Fields that repeat in every record, and the slots and texts that a record takes. */
  readonly record?: Fields;
  readonly recordSize?: readonly [slots: number, texts: number];
}

type Words<Text> = Text extends `${infer Word} ${infer Rest}` ? Word | Words<Rest> : Text;
type CamelCase<Text> = Text extends `${infer Word}_${infer Rest}`
  ? `${Capitalize<Lowercase<Word>>}${CamelCase<Rest>}`
  : Text extends string
    ? Capitalize<Lowercase<Text>>
    : never;

type AccessorName<Name, S> = S extends `${string} as ${infer Own}`
  ? Own
  : Name extends `${'INT' | 'STR'}_${infer Field}`
    ? CamelCase<Field>
    : never;
type PartNames<S> = S extends `${string} as ${string}`
  ? never
  : S extends `${string} ${infer Parts}`
    ? Words<Parts>
    : never;

type ValueOf<S> = S extends `string${string}` ? string : S extends `bits${string}` ? boolean : number;
type IndexOf<S> = S extends `${string}[${string}` | `${'u16' | 'i16' | 'u8' | 'bits'}${string}`
  ? [index: number]
  : [];

type Accessors<F, Record extends number[]> = {
  [Name in keyof F as `Get${AccessorName<Name, F[Name]>}`]: (
    ...at: [...Record, ...IndexOf<F[Name]>]
  ) => ValueOf<F[Name]>;
} & {
  [Name in keyof F as `Set${AccessorName<Name, F[Name]>}`]: (
    ...at: [...Record, ...IndexOf<F[Name]>, value: ValueOf<F[Name]>]
  ) => void;
} & {
  [Part in PartNames<F[keyof F]> as Part extends `Is${string}` ? never : `Get${Part}`]: (
    ...at: Record
  ) => number;
} & {
  [Part in PartNames<F[keyof F]> as Part extends `Is${string}` ? never : `Set${Part}`]: (
    ...at: [...Record, value: number]
  ) => void;
} & {
  [Flag in PartNames<F[keyof F]> as Flag extends `Is${string}` ? Flag : never]: (...at: Record) => boolean;
};

/** What the fields are called, as after the `Get` of their getters. */
type FieldNames<F> = {
  [Name in keyof F]: AccessorName<Name, F[Name]> | PartNames<F[Name]>;
}[keyof F];

type Names<Prefix extends string, F> = { readonly [Name in keyof F as `${Prefix}_${Name & string}`]: number };

/**
 * An object whose slots have names: a getter and a setter for each field, and its first slot as a constant.
 * `Derived` are getters that a subclass replaces. They have to be methods, since TypeScript lets no method override
 * a property, which is what a table of names can give.
 */
export type FieldObject<L extends Layout, Derived = unknown> = Watchable<FieldNames<L['fields']> & string> &
  Omit<Accessors<L['fields'], []> & Accessors<L['record'], [record: number]>, keyof Derived> &
  Derived;

export type FieldClass<
  Prefix extends string,
  L extends Layout,
  Constants,
  Derived = unknown,
> = (new () => FieldObject<L, Derived>) &
  Omit<typeof BinLogObject, 'prototype'> &
  Names<Prefix, L['fields']> &
  Names<Prefix, L['record']> &
  Readonly<Constants>;
