import type { ByteArray } from '../../core/ByteArray';
import { attempt } from '../base/attempt';
import { NetEventDispatcher } from '../base/NetEventDispatcher';
import { SlotValues } from '../base/SlotValues';
import { BinLogStru } from './BinLogStru';
import { SyncEvent } from './SyncEvent';
import { UpdateMask } from './UpdateMask';

type Listener<C, A> = (this: C, argument: A) => unknown;
type AfterUpdate = (flags: number, ints: UpdateMask, strs: UpdateMask) => void;
type Pending = Map<number, BinLogStru>;

const { OPT_ADD, OPT_SET, OPT_SUB, OPT_UNSET } = SyncEvent;

/**
 * One object that the server shares with the client. An update runs the owner's hook first, then the listeners of
 * the changed slots and texts, then those of slot ranges. An error in one of them is logged and stops none of the others.
 */
export class BinLogObject extends SlotValues {
  /** What the update that is being applied changed. Hooks may read these during their call only. */
  static readonly tmpIntMask = new UpdateMask();
  static readonly tmpStrMask = new UpdateMask();
  static readonly addListens_mask = new UpdateMask();

  guid = '';
  /** Short id, 0 for none. */
  oid = 0;
  /** Whether a create tells the listeners what has changed: those who listen longer than a line lasts need that. */
  outlivesLines = false;
  /** The owner's hook. */
  _after_update: AfterUpdate | undefined;
  /** The last record that was read. */
  readonly _tmpBinlog = new BinLogStru();

  /** What listeners are still to be told: the last record of each slot, in the order of their first change. */
  readonly #pendingInts: Pending = new Map();
  readonly #pendingStrs: Pending = new Map();
  readonly #intListeners = new NetEventDispatcher<BinLogStru>();
  readonly #strListeners = new NetEventDispatcher<BinLogStru>();
  readonly #rangeListeners = new NetEventDispatcher<this>(NetEventDispatcher.KEY_TYPE_INT_MASK);
  readonly #callbackListeners = new NetEventDispatcher<BinLogStru>();

  // Listening. A caller and its method are one registration per slot or range, however often they are added.

  AddListen<C>(slot: number, caller: C, method: Listener<C, BinLogStru>): void {
    this.#intListeners.AddListenInt(slot, caller, method);
  }

  /** Without a method, removes everyone's listeners of the slot; the other removals do the same. */
  removeListene<C>(slot: number, caller?: C, method?: Listener<C, BinLogStru>): void {
    this.#intListeners.removeListenerInt(slot, caller, method);
  }

  AddListenString<C>(slot: number, caller: C, method: Listener<C, BinLogStru>): void {
    this.#strListeners.AddListenInt(slot, caller, method);
  }

  removeListeneString<C>(slot: number, caller?: C, method?: Listener<C, BinLogStru>): void {
    this.#strListeners.removeListenerInt(slot, caller, method);
  }

  /** Calls the method once per update in which any number slot from `from` to `to` changed. */
  AddListensSeq<C>(from: number, to: number, caller: C, method: Listener<C, this>): void {
    this.#rangeListeners.AddListenIntMask(slotsFrom(from, to), caller, method);
  }

  removeListenesSeq<C>(from: number, to: number, caller?: C, method?: Listener<C, this>): void {
    this.#rangeListeners.removeListenerUpdateMask(slotsFrom(from, to), caller, method);
  }

  AddListens<C>(base: number, caller: C, method: Listener<C, this>, ...offsets: number[]): void {
    this.#rangeListeners.AddListenIntMask(slotsAt(base, offsets), caller, method);
  }

  removeListenes<C>(base: number, caller?: C, method?: Listener<C, this>, ...offsets: number[]): void {
    this.#rangeListeners.removeListenerUpdateMask(slotsAt(base, offsets), caller, method);
  }

  // Receiving and sending.

  /** Applies what one entry of an update block carries. */
  ReadFrom(flags: number, stream: ByteArray): true {
    const { tmpIntMask, tmpStrMask } = BinLogObject;
    const creating = (flags & SyncEvent.OBJ_OPT_NEW) !== 0;
    const before = creating && this.outlivesLines ? this.copyValues() : undefined;
    if (creating) this.resetValues();
    if (flags & (SyncEvent.OBJ_OPT_NEW | SyncEvent.OBJ_OPT_UPDATE)) {
      tmpIntMask.ReadFrom(stream);
      tmpStrMask.ReadFrom(stream);
      this.ReadValues(tmpIntMask, stream, creating);
      this.ReadStringValues(tmpStrMask, stream, creating);
      if (before) this.#compare(before);
      this.#announce(flags);
    }
    if (flags & SyncEvent.OBJ_OPT_BINLOG) {
      tmpIntMask.Clear();
      tmpStrMask.Clear();
      for (let count = stream.readUint16(); count > 0; count--) {
        this._tmpBinlog.ReadFrom(stream);
        if (this._tmpBinlog.atomic_opt === SyncEvent.ATOMIC_OPT_RESULT_NO) this.ApplyBinLog(this._tmpBinlog);
        else this.ApplyAtomicBinLog(this._tmpBinlog);
      }
      this.#announce(flags);
    }
    if (creating) attempt('the start', this.guid, () => this.onBaseCreated());
    return true;
  }

  /** Writes what `ReadFrom` reads: all values for a create, else those in the change log. */
  WriteTo(flags: number, stream: ByteArray): true {
    if (flags & (SyncEvent.OBJ_OPT_NEW | SyncEvent.OBJ_OPT_UPDATE)) {
      const ints = new UpdateMask();
      const strs = new UpdateMask();
      if (flags & SyncEvent.OBJ_OPT_NEW) {
        this.GetCreateMask(ints);
        this.GetCreateStringMask(strs);
      } else this.changeLog?.flag(ints, strs);
      ints.WriteTo(stream);
      strs.WriteTo(stream);
      for (let slot = ints.next(0); slot >= 0; slot = ints.next(slot + 1))
        stream.writeUint32(this.GetUInt32(slot));
      for (let slot = strs.next(0); slot >= 0; slot = strs.next(slot + 1)) stream.writeUTF(this.GetStr(slot));
    }
    if (flags & SyncEvent.OBJ_OPT_BINLOG) this.changeLog?.writeRecords(this, stream);
    return true;
  }

  ReadValues(mask: UpdateMask, stream: ByteArray, creating: boolean): void {
    for (let slot = mask.next(0); slot >= 0; slot = mask.next(slot + 1)) {
      const value = stream.readUint32();
      const old = this.GetUInt32(slot);
      this.SetUInt32(slot, value);
      if (creating) continue;
      const record = BinLogStru.malloc();
      record.index = slot;
      record.uint32 = value;
      record.old_value = old;
      defer(this.#pendingInts, record);
    }
  }

  ReadStringValues(mask: UpdateMask, stream: ByteArray, creating: boolean): void {
    for (let slot = mask.next(0); slot >= 0; slot = mask.next(slot + 1)) {
      const text = stream.readUTF();
      const old = this.GetStr(slot);
      this.SetStr(slot, text);
      if (creating) continue;
      const record = BinLogStru.malloc();
      record.index = slot;
      record.str = text;
      record.old_str = old;
      defer(this.#pendingStrs, record);
    }
  }

  /** Applies one record and notes it for the listeners. A record that makes no sense throws and changes nothing. */
  ApplyBinLog(record: BinLogStru): void {
    const { index, typ } = record;
    if (index < 0) throw new RangeError(`BinLogObject:slot ${index} is out of range.`);
    if (typ !== SyncEvent.TYPE_BIT) record.oldContent = this.#contentAt(record);
    this.#change(record);
    const isText = typ === SyncEvent.TYPE_STRING;
    (isText ? BinLogObject.tmpStrMask : BinLogObject.tmpIntMask).SetBit(index);
    defer(isText ? this.#pendingStrs : this.#pendingInts, record.clone());
  }

  /** An answer goes to the callback that asked. A request is applied only while the old value still holds. */
  ApplyAtomicBinLog(record: BinLogStru): void {
    const { ATOMIC_OPT_RESULT_OK, ATOMIC_OPT_RESULT_FAILED } = SyncEvent;
    if (record.atomic_opt === ATOMIC_OPT_RESULT_OK || record.atomic_opt === ATOMIC_OPT_RESULT_FAILED) {
      this.#callbackListeners.DispatchInt(record.callback_idx, record);
      return;
    }
    const current = this.#contentAt(record);
    if (record.oldContent === current) {
      record.atomic_opt = ATOMIC_OPT_RESULT_OK;
      this.ApplyBinLog(record);
      return;
    }
    record.atomic_opt = ATOMIC_OPT_RESULT_FAILED;
    record.oldContent = record.content;
    record.content = current;
  }

  /** Called once a create has been applied completely. */
  onBaseCreated(): void {}

  /** Called when the server has deleted the object. */
  onBaseDeleted(): void {
    this.dispose();
  }

  override resetValues(): void {
    super.resetValues();
    forget(this.#pendingInts);
    forget(this.#pendingStrs);
  }

  clearListeners(): void {
    this.#intListeners.Clear();
    this.#strListeners.Clear();
    this.#rangeListeners.Clear();
    this.#callbackListeners.Clear();
    this._after_update = undefined;
  }

  /** Leaves an object without values, hook and listeners. May be called again. */
  dispose(): void {
    this.resetValues();
    this.clearListeners();
  }

  #announce(flags: number): void {
    const { tmpIntMask, tmpStrMask } = BinLogObject;
    attempt('the update hook', this.guid, () => this._after_update?.(flags, tmpIntMask, tmpStrMask));
    deliver(this.#pendingInts, this.#intListeners);
    deliver(this.#pendingStrs, this.#strListeners);
    this.#rangeListeners.DispatchIntMask(tmpIntMask, this);
  }

  /** Notes for the listeners where the object differs from what it was. */
  #compare({ slots, texts }: ReturnType<BinLogObject['copyValues']>): void {
    const now = this.copyValues();
    for (let slot = 0; slot < Math.max(slots.length, now.slots.length); slot++) {
      const [old_value, uint32] = [slots[slot] ?? 0, this.GetUInt32(slot)];
      if (old_value === uint32) continue;
      BinLogObject.tmpIntMask.SetBit(slot);
      defer(this.#pendingInts, Object.assign(BinLogStru.malloc(), { index: slot, uint32, old_value }));
    }
    for (let slot = 0; slot < Math.max(texts.length, now.texts.length); slot++) {
      const [old_str, str] = [texts[slot] ?? '', this.GetStr(slot)];
      if (old_str === str) continue;
      BinLogObject.tmpStrMask.SetBit(slot);
      defer(this.#pendingStrs, Object.assign(BinLogStru.malloc(), { index: slot, str, old_str }));
    }
  }

  /** What the object holds where the record points, in the form of the record's type. */
  #contentAt({ typ, index }: BinLogStru): string | number {
    if (typ === SyncEvent.TYPE_STRING) return this.GetStr(index);
    return typ === SyncEvent.TYPE_DOUBLE ? this.GetDouble(index) : this.GetUInt32(index);
  }

  #change({ index, typ, opt, offset, value, content }: BinLogStru): void {
    switch (typ) {
      case SyncEvent.TYPE_STRING:
        this.SetStr(index, content as string);
        break;
      case SyncEvent.TYPE_UINT32:
      case SyncEvent.TYPE_INT32:
      case SyncEvent.TYPE_FLOAT:
        this.SetUInt32(index, resultOf(opt, this.GetUInt32(index), value));
        break;
      case SyncEvent.TYPE_DOUBLE:
        this.SetDouble(index, resultOf(opt, this.GetDouble(index), content as number));
        break;
      case SyncEvent.TYPE_BIT:
        if (opt !== OPT_SET && opt !== OPT_UNSET) throw new Error('BinLogObject_BIT:op type is error.');
        this.SetBit(index, value, opt === OPT_SET);
        break;
      case SyncEvent.TYPE_UINT16:
      case SyncEvent.TYPE_INT16:
        if (!calculates(opt)) throw new Error('BinLogObject_UINT16:unknow OP type');
        this.SetUInt16(index, offset, resultOf(opt, this.GetUInt16(index, offset), value >>> 16));
        break;
      case SyncEvent.TYPE_UINT8:
        if (!calculates(opt)) throw new Error('BinLogObject_UINT8:op type is error.');
        this.SetByte(index, offset, resultOf(opt, this.GetByte(index, offset), value >>> 16));
        break;
      default:
        throw new Error('BinLogObject:op type is error.');
    }
  }
}

const calculates = (opt: number) => opt === OPT_SET || opt === OPT_ADD || opt === OPT_SUB;

/** What an operation makes of a value. One that does not calculate leaves it as it is. */
function resultOf(opt: number, old: number, value: number): number {
  if (opt === OPT_SET) return value;
  if (opt === OPT_ADD) return old + value;
  return opt === OPT_SUB ? old - value : old;
}

function defer(pending: Pending, record: BinLogStru): void {
  const earlier = pending.get(record.index);
  if (earlier) BinLogStru.free(earlier);
  pending.set(record.index, record);
}

function deliver(pending: Pending, listeners: NetEventDispatcher<BinLogStru>): void {
  for (const [slot, record] of pending) {
    pending.delete(slot);
    listeners.DispatchInt(slot, record);
    BinLogStru.free(record);
  }
}

function forget(pending: Pending): void {
  for (const record of pending.values()) BinLogStru.free(record);
  pending.clear();
}

function slotsFrom(from: number, to: number): UpdateMask {
  const mask = BinLogObject.addListens_mask;
  mask.Clear();
  for (let slot = from; slot <= to; slot++) mask.SetBit(slot);
  return mask;
}

function slotsAt(base: number, offsets: readonly number[]): UpdateMask {
  const mask = BinLogObject.addListens_mask;
  mask.Clear();
  for (const offset of offsets) mask.SetBit(base + offset);
  return mask;
}
