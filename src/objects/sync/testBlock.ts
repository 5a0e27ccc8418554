/*
 * Builds update blocks for the tests. Each call appends an entry to one stream and returns the
 * builder, so entries apply in the order of the calls. Heads come from writeHead, the same code
 * that real entries use, while masks, values and records are written here.
 */
import { ByteArray } from '../../core/ByteArray';
import { BinLogStru } from './BinLogStru';
import { writeHead } from './entry';
import type { ObjectTable } from './ObjectTable';
import { SyncEvent } from './SyncEvent';
import { UpdateMask } from './UpdateMask';

interface Change {
  opt?: number;
  typ?: number;
  index: number;
  value: number | string;
  part?: number;
  state?: number;
  old?: number | string;
}

/** An update block for tests, written entry by entry. */
export class TestBlock {
  private readonly stream = new ByteArray();

  create(guid: string, ints: Record<number, number> = {}, strs: Record<number, string> = {}, oid = 0): this {
    return this.values(SyncEvent.OBJ_OPT_NEW, guid, ints, strs, oid);
  }

  /**
   * With a short id the guid is not written, so callers may pass an empty one.
   */
  update(guid: string, ints: Record<number, number>, strs: Record<number, string> = {}, oid = 0): this {
    return this.values(SyncEvent.OBJ_OPT_UPDATE, guid, ints, strs, oid);
  }

  delete(guid: string, oid = 0): this {
    writeHead(this.stream, SyncEvent.OBJ_OPT_DELETE, { guid, oid });
    return this;
  }

  /**
   * Records name their object by guid only, as the short id is fixed at 0.
   */
  records(guid: string, ...changes: Change[]): this {
    writeHead(this.stream, SyncEvent.OBJ_OPT_BINLOG, { guid, oid: 0 });
    this.stream.writeUint16(changes.length);
    for (const { opt = SyncEvent.OPT_SET, typ = 0, index, value, part, state = 0, old } of changes) {
      const record = new BinLogStru();
      record.opt = opt;
      record.typ = typ;
      record.index = index;
      record.atomic_opt = state;
      // With a part, the content packs the half to change below its new value: part 1 and value 7
      // give 0x00070001. Multiplying keeps the number positive where a shift by 16 could make it
      // negative.
      record.content = part === undefined ? value : part + (Number(value) & 0xffff) * 0x10000;
      if (old !== undefined) record.oldContent = old;
      record.WriteTo(this.stream);
    }
    return this;
  }

  get bytes(): number[] {
    return [...this.stream.buffer];
  }

  applyTo(table: ObjectTable): boolean {
    return table.ApplyBlock(new ByteArray(this.stream.buffer));
  }

  private values(
    flags: number,
    guid: string,
    ints: Record<number, number>,
    strs: Record<number, string>,
    oid: number,
  ): this {
    writeHead(this.stream, flags, { guid, oid });
    // Both masks come before any value, numbers first, then strings.
    for (const slots of [ints, strs]) {
      const mask = new UpdateMask();
      for (const slot of Object.keys(slots)) mask.SetBit(Number(slot));
      mask.WriteTo(this.stream);
    }
    // JavaScript lists integer keys in ascending order, so the values follow the order of the mask
    // bits even if a test names its slots in another order.
    for (const value of Object.values(ints)) this.stream.writeUint32(value);
    for (const text of Object.values(strs)) this.stream.writeUTF(text);
    return this;
  }
}
