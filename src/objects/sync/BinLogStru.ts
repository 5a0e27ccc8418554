/*
 * Holds one slot change in a form that suits several value types: numbers up to 32 bits share one
 * raw field, while doubles and texts have fields of their own. The type decides which field
 * counts, so it has to be set before a number is assigned through the content accessors. Setters
 * such as those of a u32 or a text set it themselves; those of the float and the part number leave
 * it alone. Reading and writing the stream both go through the content accessors, which keeps the
 * two directions alike.
 */
import type { ByteArray } from '../../core/ByteArray';
import { SyncEvent } from './SyncEvent';

const { TYPE_BIT, TYPE_DOUBLE, TYPE_INT16, TYPE_INT32, TYPE_STRING, TYPE_UINT8, TYPE_UINT16, TYPE_UINT32 } =
  SyncEvent;

const pool: BinLogStru[] = [];
/**
 * One shared buffer for turning bits into a float and back. Each use writes it before reading, so
 * nothing carries over.
 */
const scratch = new DataView(new ArrayBuffer(4));

/**
 * One change of one slot, as it travels and as the slot's listeners get it. Records are pooled: whoever gets one
 * has it only for the duration of the call.
 */
export class BinLogStru {
  opt = 0;
  typ = 0;
  index = 0;
  atomic_opt = 0;
  callback_idx = 0;
  double = 0;
  old_double = 0;
  /** The four value bytes as an u32. Parts of a slot have their number in byte 0 and their value from byte 2 on. */
  private bits = 0;
  private oldBits = 0;
  private text = '';
  private oldText = '';

  static malloc(): BinLogStru {
    return pool.pop() ?? new BinLogStru();
  }

  /**
   * Empties the record before handing it back, so that the next owner starts from defaults. Free a
   * record once and drop the reference: a second call would put it in the pool twice, and two
   * owners would then share it.
   */
  static free(record: BinLogStru): void {
    record.Clear();
    pool.push(record);
  }

  Clear(): void {
    this.opt = 0;
    this.typ = 0;
    this.index = 0;
    this.atomic_opt = SyncEvent.ATOMIC_OPT_RESULT_NO;
    this.callback_idx = 0;
    this.double = 0;
    this.old_double = 0;
    this.bits = 0;
    this.oldBits = 0;
    this.text = '';
    this.oldText = '';
  }

  /**
   * The copy comes from the pool and belongs to the caller, who has to free it. This lets a record
   * that is read into again and again be kept for later delivery.
   */
  clone(): BinLogStru {
    const copy = BinLogStru.malloc();
    copy.opt = this.opt;
    copy.typ = this.typ;
    copy.index = this.index;
    copy.atomic_opt = this.atomic_opt;
    copy.callback_idx = this.callback_idx;
    copy.double = this.double;
    copy.old_double = this.old_double;
    copy.bits = this.bits;
    copy.oldBits = this.oldBits;
    copy.text = this.text;
    copy.oldText = this.oldText;
    return copy;
  }

  get value(): number {
    return this.bits;
  }
  /**
   * Keeps the bits unsigned, so -1 is stored as 4294967295. The part setters below rely on this,
   * because their bitwise results can be negative.
   */
  set value(value: number) {
    this.bits = value >>> 0;
  }

  get old_value(): number {
    return this.oldBits;
  }
  set old_value(value: number) {
    this.oldBits = value >>> 0;
  }

  get uint32(): number {
    return this.bits;
  }
  set uint32(value: number) {
    this.typ = TYPE_UINT32;
    this.value = value;
  }

  /**
   * The same bits read as signed: 4294967295 gives -1.
   */
  get int32(): number {
    this.need(TYPE_INT32, 'get int32 but _typ != SyncEvent.TYPE_INT32!');
    return this.bits | 0;
  }
  set int32(value: number) {
    this.typ = TYPE_INT32;
    this.value = value;
  }

  /** The number of the bit, counted from the slot. */
  get bit(): number {
    this.need(TYPE_BIT, 'get bit but _typ != SyncEvent.TYPE_BIT');
    return this.bits;
  }
  set bit(value: number) {
    this.typ = TYPE_BIT;
    this.value = value;
  }

  /**
   * Reinterprets the bits instead of converting the number: 0x3fc00000 reads as 1.5. The type is
   * neither checked here nor changed by the setter.
   */
  get float(): number {
    scratch.setUint32(0, this.bits);
    return scratch.getFloat32(0);
  }
  set float(value: number) {
    scratch.setFloat32(0, value);
    this.bits = scratch.getUint32(0);
  }

  /** Which part of the slot a u16, i16 or byte record is about. */
  get offset(): number {
    return this.bits & 0xff;
  }
  set offset(part: number) {
    this.value = (this.bits & ~0xff) | (part & 0xff);
  }

  get uint16(): number {
    this.need(TYPE_UINT16, 'get uint16 but _typ != SyncEvent.TYPE_UINT16!');
    return this.bits >>> 16;
  }
  /**
   * Replaces the upper half only, so the part number survives. With part 1, a value of 500 gives
   * 500 * 65536 + 1 = 32768001.
   */
  set uint16(value: number) {
    this.typ = TYPE_UINT16;
    this.value = (this.bits & 0xffff) | (value << 16);
  }

  get int16(): number {
    this.need(TYPE_INT16, 'get int16 but _typ != SyncEvent.TYPE_INT16!');
    return this.bits >> 16;
  }
  set int16(value: number) {
    this.typ = TYPE_INT16;
    this.value = (this.bits & 0xffff) | (value << 16);
  }

  /**
   * Shifting left first drops the top byte, and the signed shift back extends the sign: 0x00ff0003
   * gives -1, not 255.
   */
  get byte(): number {
    this.need(TYPE_UINT8, 'get uint8 but _typ != SyncEvent.TYPE_UINT8!');
    return (this.bits << 8) >> 24;
  }
  set byte(value: number) {
    this.typ = TYPE_UINT8;
    this.value = (this.bits & ~0xff0000) | ((value & 0xff) << 16);
  }

  get str(): string {
    this.need(TYPE_STRING, 'get str but _typ != SyncEvent.TYPE_STRING!');
    return this.text;
  }
  set str(value: string) {
    this.typ = TYPE_STRING;
    this.text = value;
  }

  get old_str(): string {
    this.need(TYPE_STRING, 'get old_str but _typ != SyncEvent.TYPE_STRING!');
    return this.oldText;
  }
  /**
   * Unlike `str`, this does not set the type, so assign the new text first; a record of another
   * type throws here.
   */
  set old_str(value: string) {
    this.need(TYPE_STRING, 'set old_str but _typ != SyncEvent.TYPE_STRING!');
    this.oldText = value;
  }

  /** The value in the form of its type: a text, a double, or else the raw 32 bits. */
  get content(): string | number {
    return this.typ === TYPE_STRING ? this.text : this.typ === TYPE_DOUBLE ? this.double : this.bits;
  }
  set content(value: string | number) {
    // A string goes to the text field whatever the type is. A number goes by the type, which
    // therefore has to be right already.
    if (typeof value === 'string') this.text = value;
    else if (this.typ === TYPE_DOUBLE) this.double = value;
    else this.value = value;
  }

  get oldContent(): string | number {
    return this.typ === TYPE_STRING
      ? this.oldText
      : this.typ === TYPE_DOUBLE
        ? this.old_double
        : this.oldBits;
  }
  set oldContent(value: string | number) {
    if (typeof value === 'string') this.oldText = value;
    else if (this.typ === TYPE_DOUBLE) this.old_double = value;
    else this.old_value = value;
  }

  /** Sets only what the stream carries: a plain record leaves the old value as it was. */
  ReadFrom(stream: ByteArray): true {
    this.opt = stream.readUint8();
    this.typ = stream.readUint8();
    // Signed, so a negative slot can arrive; `ApplyBinLog` rejects it.
    this.index = stream.readInt16();
    this.atomic_opt = stream.readInt8();
    // The type has to be read before this, since it decides how many bytes the content takes.
    this.content = readContent(stream, this.typ);
    // Nothing more follows in a plain record; reading on would eat into the next one.
    if (this.atomic_opt === SyncEvent.ATOMIC_OPT_RESULT_NO) return true;
    this.callback_idx = stream.readUint32();
    this.oldContent = readContent(stream, this.typ);
    return true;
  }

  WriteTo(stream: ByteArray): true {
    stream.writeUint8(this.opt);
    stream.writeUint8(this.typ);
    stream.writeInt16(this.index);
    stream.writeInt8(this.atomic_opt);
    writeContent(stream, this.typ, this.content);
    if (this.atomic_opt === SyncEvent.ATOMIC_OPT_RESULT_NO) return true;
    stream.writeUint32(this.callback_idx);
    writeContent(stream, this.typ, this.oldContent);
    return true;
  }

  private need(type: number, message: string): void {
    if (this.typ !== type) throw new Error(message);
  }
}

/**
 * Types other than text and double take four bytes, even a u8, whose part number and value share
 * the raw bits.
 */
function readContent(stream: ByteArray, type: number): string | number {
  if (type === TYPE_STRING) return stream.readUTF();
  return type === TYPE_DOUBLE ? stream.readDouble() : stream.readUint32();
}

function writeContent(stream: ByteArray, type: number, content: string | number): void {
  // `content` yields a string just for the text type, so this test picks the same form that
  // `readContent` picks by type.
  if (typeof content === 'string') stream.writeUTF(content);
  else if (type === TYPE_DOUBLE) stream.writeDouble(content);
  else stream.writeUint32(content);
}
