import { BinLogObject } from '../sync/BinLogObject';
import type { FieldClass, Fields, Kind, Layout } from './fieldTypes';

interface Access {
  /** How many values fit into a slot. */
  perSlot: number;
  /** Whether a field takes an index even if it has no length. */
  indexed?: true;
  get(object: BinLogObject, slot: number, index: number): number | boolean | string;
  set(object: BinLogObject, slot: number, index: number, value: any): void;
}

/** Where the value number `index` of a field lies that begins at `slot`. */
const access: Record<Kind, Access> = {
  u32: {
    perSlot: 1,
    get: (object, slot, index) => object.GetUInt32(slot + index),
    set: (object, slot, index, value) => object.SetUInt32(slot + index, value),
  },
  i32: {
    perSlot: 1,
    get: (object, slot, index) => object.GetInt32(slot + index),
    set: (object, slot, index, value) => object.SetInt32(slot + index, value),
  },
  float: {
    perSlot: 1,
    get: (object, slot, index) => object.GetFloat(slot + index),
    set: (object, slot, index, value) => object.SetFloat(slot + index, value),
  },
  double: {
    perSlot: 0.5,
    get: (object, slot, index) => object.GetDouble(slot + 2 * index),
    set: (object, slot, index, value) => object.SetDouble(slot + 2 * index, value),
  },
  u16: {
    perSlot: 2,
    indexed: true,
    get: (object, slot, index) => object.GetUInt16(slot + (index >> 1), index & 1),
    set: (object, slot, index, value) => object.SetUInt16(slot + (index >> 1), index & 1, value),
  },
  i16: {
    perSlot: 2,
    indexed: true,
    get: (object, slot, index) => object.GetInt16(slot + (index >> 1), index & 1),
    set: (object, slot, index, value) => object.SetInt16(slot + (index >> 1), index & 1, value),
  },
  u8: {
    perSlot: 4,
    indexed: true,
    get: (object, slot, index) => object.GetByte(slot + (index >> 2), index & 3),
    set: (object, slot, index, value) => object.SetByte(slot + (index >> 2), index & 3, value),
  },
  bits: {
    perSlot: 32,
    indexed: true,
    get: (object, slot, index) => object.GetBit(slot, index),
    set: (object, slot, index, value) => object.SetBit(slot, index, value),
  },
  string: {
    perSlot: 1,
    get: (object, slot, index) => object.GetStr(slot + index),
    set: (object, slot, index, value) => object.SetStr(slot + index, value),
  },
};

/** A field from its text: "u8[40]", "u8 Sex Vip" or "u16[60] as buildLv". */
const HOLDING = /^(\w+)(?:\[(\d+)\])?(?: as (\w+)| (.+))?$/;

/**
 * Makes the class of a replicated object out of the table of its fields. Slots follow from the order of the fields;
 * a field runs up to the next one.
 */
export function fieldClass<
  const Prefix extends string,
  const L extends Layout,
  const Constants = unknown,
  Derived = unknown,
>(
  prefix: Prefix,
  { fields = {}, record = {}, recordSize = [0, 0] }: L,
  constants?: Constants,
  _derived?: Derived,
): FieldClass<Prefix, L, Constants, Derived> {
  const Class = class extends BinLogObject {};
  const next = { INT: 0, STR: 0 };

  const define = (table: Fields, slots: number, texts: number) => {
    for (const [name, holding] of Object.entries(table)) {
      const type = name.startsWith('INT') ? 'INT' : 'STR';
      const slot = next[type];
      const [, kind, length, ownName, parts] = HOLDING.exec(holding)!;
      const field = access[kind as Kind];
      const count = Number(length ?? (field.indexed ? field.perSlot : 1));
      next[type] += count / field.perSlot;
      Object.defineProperty(Class, `${prefix}_${name}`, { value: slot });

      const step = type === 'INT' ? slots : texts;
      const index = field.indexed || length ? undefined : 0;
      addAccessors(Class.prototype, ownName ?? camelCase(name.slice(4)), field, slot, step, index);
      parts?.split(' ').forEach((part, i) => {
        addAccessors(Class.prototype, part, field, slot, step, i);
      });
    }
  };
  define(fields, 0, 0);
  define(record, ...recordSize);
  return Object.assign(Class, constants) as unknown as FieldClass<Prefix, L, Constants, Derived>;
}

/**
 * `step` is the distance between two records, 0 outside of records. `fixed` is the index of a single value; without
 * it the accessors take one, after the number of the record.
 */
function addAccessors(
  prototype: any,
  name: string,
  { get, set }: Access,
  slot: number,
  step: number,
  fixed: number | undefined,
): void {
  const inRecord = step > 0 && fixed === undefined;
  const isFlag = name.startsWith('Is');
  prototype[isFlag ? name : `Get${name}`] = inRecord
    ? function (this: BinLogObject, record: number, index: number) {
        return get(this, slot + step * record, index);
      }
    : function (this: BinLogObject, at = 0) {
        return get(this, slot + step * at, fixed ?? at);
      };
  if (isFlag) return;
  prototype[`Set${name}`] = inRecord
    ? function (this: BinLogObject, record: number, index: number, value: unknown) {
        set(this, slot + step * record, index, value);
      }
    : step === 0 && fixed !== undefined
      ? function (this: BinLogObject, value: unknown) {
          set(this, slot, fixed, value);
        }
      : function (this: BinLogObject, at: number, value: unknown) {
          set(this, slot + step * at, fixed ?? at, value);
        };
}

const camelCase = (name: string): string =>
  name
    .toLowerCase()
    .split('_')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join('');
