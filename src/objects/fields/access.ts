/*
 * Turns a value's position in a field into the slot, or the slot and part, that the object's own
 * getters and setters take. fieldClass picks an entry by the kind in a field's text, uses perSlot
 * to find where the next field begins, and builds its accessors on get and set. Callers keep the
 * index within the field, as no bounds are checked here.
 */
import type { BinLogObject } from '../sync/BinLogObject';
import type { Kind } from './fieldTypes';

/**
 * A field's length divided by perSlot has to give whole slots, since the next field starts right
 * after: u16[80] takes 40.
 */
export interface Access {
  /** How many values fit into a slot. */
  perSlot: number;
  /** Whether a field takes an index even if it has no length. */
  indexed?: true;
  get(object: BinLogObject, slot: number, index: number): number | boolean | string;
  set(object: BinLogObject, slot: number, index: number, value: any): void;
}

/** Where the value number `index` of a field lies that begins at `slot`. */
export const access: Record<Kind, Access> = {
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
    // With perSlot at 0.5 a double takes two slots, so number 5 of a double[6] begins 10 slots on.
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
    // Index 5 becomes slot + 1, part 1.
    get: (object, slot, index) => object.GetByte(slot + (index >> 2), index & 3),
    set: (object, slot, index, value) => object.SetByte(slot + (index >> 2), index & 3, value),
  },
  bits: {
    perSlot: 32,
    indexed: true,
    // The index is passed on whole, because GetBit itself moves on by a slot for every 32 bits.
    get: (object, slot, index) => object.GetBit(slot, index),
    set: (object, slot, index, value) => object.SetBit(slot, index, value),
  },
  string: {
    perSlot: 1,
    // Here slot is a text number, which fieldClass counts apart from the 32-bit slots.
    get: (object, slot, index) => object.GetStr(slot + index),
    set: (object, slot, index, value) => object.SetStr(slot + index, value),
  },
};
