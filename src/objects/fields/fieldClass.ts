import { BinLogObject } from '../sync/BinLogObject';
import { type Access, access } from './access';
import type { FieldClass, Fields, Kind, Layout } from './fieldTypes';
import type { FieldPlace } from './watchFields';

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
  const places: Record<string, FieldPlace> = {};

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
      const place = { kind: kind as Kind, slot, first: 0, count };
      if (step === 0) places[ownName ?? camelCase(name.slice(4))] = place;
      parts?.split(' ').forEach((part, i) => {
        addAccessors(Class.prototype, part, field, slot, step, i);
        if (step === 0) places[part] = { ...place, first: i, count: 1 };
      });
    }
  };
  define(fields, 0, 0);
  define(record, ...recordSize);
  Object.defineProperty(Class.prototype, 'fieldPlaces', { value: places });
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
