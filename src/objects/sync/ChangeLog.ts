import type { ByteArray } from '../../core/ByteArray';
import type { BinLogObject } from './BinLogObject';
import { BinLogStru } from './BinLogStru';
import { SyncEvent } from './SyncEvent';
import type { UpdateMask } from './UpdateMask';

const { TYPE_BIT, TYPE_DOUBLE, TYPE_INT16, TYPE_STRING, TYPE_UINT8, TYPE_UINT16 } = SyncEvent;

/**
 * What was written to an object since it was last sent: places only, in the order of their first write. The values
 * are those that the object holds when it is sent, so a value written many times travels once.
 */
export class ChangeLog {
  /** Slot, type and part of each place in one number. */
  private readonly places = new Set<number>();

  /** How often something was written, ever. */
  written = 0;

  get size(): number {
    return this.places.size;
  }

  add(type: number, slot: number, part = 0): void {
    this.written++;
    this.places.add((slot << 9) | (type << 5) | part);
  }

  clear(): void {
    this.places.clear();
  }

  /** Flags the slots that an update has to carry. A double is two of them. */
  flag(ints: UpdateMask, strs: UpdateMask): void {
    for (const place of this.places) {
      const type = (place >> 5) & 15;
      const slot = place >> 9;
      if (type === TYPE_STRING) strs.SetBit(slot);
      else ints.SetBit(slot);
      if (type === TYPE_DOUBLE) ints.SetBit(slot + 1);
    }
  }

  writeRecords(object: BinLogObject, stream: ByteArray): void {
    stream.writeUint16(this.places.size);
    const record = BinLogStru.malloc();
    for (const place of this.places) {
      record.opt = SyncEvent.OPT_SET;
      record.typ = (place >> 5) & 15;
      record.index = place >> 9;
      fill(record, object, place & 31);
      record.WriteTo(stream);
    }
    BinLogStru.free(record);
  }
}

function fill(record: BinLogStru, object: BinLogObject, part: number): void {
  const slot = record.index;
  switch (record.typ) {
    case TYPE_STRING:
      record.str = object.GetStr(slot);
      break;
    case TYPE_DOUBLE:
      record.double = object.GetDouble(slot);
      break;
    case TYPE_BIT:
      record.opt = object.GetBit(slot, part) ? SyncEvent.OPT_SET : SyncEvent.OPT_UNSET;
      record.value = part;
      break;
    case TYPE_UINT16:
    case TYPE_INT16:
      record.value = part | (object.GetUInt16(slot, part) << 16);
      break;
    case TYPE_UINT8:
      record.value = part | (object.GetByte(slot, part) << 16);
      break;
    default:
      record.value = object.GetUInt32(slot);
  }
}
