import type { ChangeLog } from '../sync/ChangeLog';
import { SyncEvent } from '../sync/SyncEvent';
import type { UpdateMask } from '../sync/UpdateMask';

/** No mask can flag a slot beyond these: what asks for more is broken. */
const MAX_SLOTS = 0xffff * 8;
const scratch = new DataView(new ArrayBuffer(4));

/** Slots are counted in steps of eight. */
const covering = (slot: number) => (slot | 7) + 1;

/**
 * The values of a replicated object: numbered 32-bit slots, which also hold halves, bytes, bits and doubles, and
 * numbered texts. What it keeps is private in the strict sense, so that its many owners are free in their names.
 */
export class SlotValues extends SyncEvent {
  /** Set on the side that writes and sends. */
  changeLog: ChangeLog | undefined;

  #slotCount = 0;
  /** May have more room than there are slots, which is always zero. */
  #slots = new Uint32Array(0);
  #view = new DataView(this.#slots.buffer);
  readonly #texts: string[] = [];

  // Reading: whatever lies beyond the slots is 0, false or empty.

  GetUInt32(slot: number): number {
    return this.#slots[slot] ?? 0;
  }

  GetInt32(slot: number): number {
    return this.#slots[slot] | 0;
  }

  GetUInt16(slot: number, part: number): number {
    return (this.#slots[slot] >>> (part * 16)) & 0xffff;
  }

  GetInt16(slot: number, part: number): number {
    return (this.GetUInt16(slot, part) << 16) >> 16;
  }

  GetByte(slot: number, part: number): number {
    return (this.#slots[slot] >>> (part * 8)) & 0xff;
  }

  GetUInt8(slot: number, part: number): number {
    return this.GetByte(slot, part);
  }

  GetFloat(slot: number): number {
    return slot < this.#slotCount ? this.#view.getFloat32(slot * 4, true) : 0;
  }

  GetDouble(slot: number): number {
    return slot + 1 < this.#slotCount ? this.#view.getFloat64(slot * 4, true) : 0;
  }

  /** Bits are counted on through the slots that follow. */
  GetBit(slot: number, bit: number): boolean {
    return (this.#slots[slot + (bit >>> 5)] & (1 << bit)) !== 0;
  }

  GetStr(slot: number): string {
    return this.#texts[slot] ?? '';
  }

  // Writing lengthens the object where needed and tells no listener.

  SetUInt32(slot: number, value: number): void {
    this.#store(slot, value, SyncEvent.TYPE_UINT32);
  }

  SetInt32(slot: number, value: number): void {
    this.#store(slot, value, SyncEvent.TYPE_INT32);
  }

  SetUInt16(slot: number, part: number, value: number): void {
    this.#storePart(slot, value, 0xffff, part, part * 16, SyncEvent.TYPE_UINT16);
  }

  SetInt16(slot: number, part: number, value: number): void {
    this.#storePart(slot, value, 0xffff, part, part * 16, SyncEvent.TYPE_INT16);
  }

  SetByte(slot: number, part: number, value: number): void {
    this.#storePart(slot, value, 0xff, part, part * 8, SyncEvent.TYPE_UINT8);
  }

  SetBit(slot: number, bit: number, on: boolean): void {
    this.#storePart(slot + (bit >>> 5), on ? 1 : 0, 1, bit & 31, bit, SyncEvent.TYPE_BIT);
  }

  SetFloat(slot: number, value: number): void {
    scratch.setFloat32(0, value);
    this.#store(slot, scratch.getUint32(0), SyncEvent.TYPE_FLOAT);
  }

  SetDouble(slot: number, value: number): void {
    this.#reserve(slot + 1);
    if (Object.is(this.GetDouble(slot), value)) return;
    this.#view.setFloat64(slot * 4, value, true);
    this.changeLog?.add(SyncEvent.TYPE_DOUBLE, slot);
  }

  SetStr(slot: number, text: string): void {
    this.#reserveText(slot);
    if (this.#texts[slot] === text) return;
    this.#texts[slot] = text;
    this.changeLog?.add(SyncEvent.TYPE_STRING, slot);
  }

  AddUInt32(slot: number, value: number): void {
    this.SetUInt32(slot, this.GetUInt32(slot) + value);
  }

  SubUInt32(slot: number, value: number): void {
    this.SetUInt32(slot, this.GetUInt32(slot) - value);
  }

  AddInt32(slot: number, value: number): void {
    this.SetInt32(slot, this.GetInt32(slot) + value);
  }

  SubInt32(slot: number, value: number): void {
    this.SetInt32(slot, this.GetInt32(slot) - value);
  }

  AddUInt16(slot: number, part: number, value: number): void {
    this.SetUInt16(slot, part, this.GetUInt16(slot, part) + value);
  }

  SubUInt16(slot: number, part: number, value: number): void {
    this.SetUInt16(slot, part, this.GetUInt16(slot, part) - value);
  }

  AddInt16(slot: number, part: number, value: number): void {
    this.SetInt16(slot, part, this.GetInt16(slot, part) + value);
  }

  SubInt16(slot: number, part: number, value: number): void {
    this.SetInt16(slot, part, this.GetInt16(slot, part) - value);
  }

  AddByte(slot: number, part: number, value: number): void {
    this.SetByte(slot, part, this.GetByte(slot, part) + value);
  }

  SubByte(slot: number, part: number, value: number): void {
    this.SetByte(slot, part, this.GetByte(slot, part) - value);
  }

  AddDouble(slot: number, value: number): void {
    this.SetDouble(slot, this.GetDouble(slot) + value);
  }

  SubDouble(slot: number, value: number): void {
    this.SetDouble(slot, this.GetDouble(slot) - value);
  }

  /** Flags every slot that is not 0: what a create of this object carries. */
  GetCreateMask(mask: UpdateMask): void {
    mask.Clear();
    for (let slot = 0; slot < this.#slotCount; slot++) if (this.#slots[slot] !== 0) mask.SetBit(slot);
  }

  GetCreateStringMask(mask: UpdateMask): void {
    mask.Clear();
    for (let slot = 0; slot < this.#texts.length; slot++) if (this.#texts[slot] !== '') mask.SetBit(slot);
  }

  protected copyValues(): { slots: Uint32Array; texts: string[] } {
    return { slots: this.#slots.slice(0, this.#slotCount), texts: [...this.#texts] };
  }

  resetValues(): void {
    this.#slots.fill(0, 0, this.#slotCount);
    this.#slotCount = 0;
    this.#texts.length = 0;
  }

  #store(slot: number, value: number, type: number, part = 0): void {
    this.#reserve(slot);
    if (this.#slots[slot] === value >>> 0) return;
    this.#slots[slot] = value;
    this.changeLog?.add(type, slot, part);
  }

  /** Replaces the bits under `mask`, moved up by `shift`, and leaves the rest of the slot. */
  #storePart(slot: number, value: number, mask: number, part: number, shift: number, type: number): void {
    const rest = this.#slots[slot] & ~(mask << shift);
    this.#store(slot, rest | ((value & mask) << shift), type, part);
  }

  #reserve(slot: number): void {
    if (slot < this.#slotCount) return;
    if (slot >= MAX_SLOTS) throw new RangeError(`BinLogObject:slot ${slot} is out of range.`);
    this.#slotCount = covering(slot);
    if (this.#slotCount <= this.#slots.length) return;
    const slots = new Uint32Array(Math.max(this.#slotCount, this.#slots.length * 2));
    slots.set(this.#slots);
    this.#slots = slots;
    this.#view = new DataView(slots.buffer);
  }

  #reserveText(slot: number): void {
    if (slot < this.#texts.length) return;
    if (slot >= MAX_SLOTS) throw new RangeError(`BinLogObject:text ${slot} is out of range.`);
    while (this.#texts.length < covering(slot)) this.#texts.push('');
  }
}
