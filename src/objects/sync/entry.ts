import type { ByteArray } from '../../core/ByteArray';
import type { BinLogObject } from './BinLogObject';
import { SyncEvent } from './SyncEvent';

const { OBJ_OPT_DELETE, OBJ_OPT_NEW, OBJ_OPT_U_GUID } = SyncEvent;

/** How an entry of an update block begins: what it does, and to which object. */
export interface EntryHead {
  flags: number;
  /** 0 if the entry names its object by guid only. */
  oid: number;
  guid: string;
}

/** Only a create tells which guid a short id stands for; later entries leave the guid out. */
const carriesGuid = (flags: number) => (flags & OBJ_OPT_U_GUID) === 0 || (flags & OBJ_OPT_NEW) !== 0;

export function readHead(stream: ByteArray, guids: ReadonlyMap<number, string>): EntryHead {
  const flags = stream.readUint8();
  const oid = flags & OBJ_OPT_U_GUID ? stream.readUint16() : 0;
  const guid = carriesGuid(flags) ? stream.readUTF() : (guids.get(oid) ?? '');
  return { flags, oid, guid };
}

export function writeHead(stream: ByteArray, flags: number, { oid, guid }: Omit<EntryHead, 'flags'>): void {
  const all = oid === 0 ? flags : flags | OBJ_OPT_U_GUID;
  stream.writeUint8(all);
  if (oid !== 0) stream.writeUint16(oid);
  if (carriesGuid(all)) stream.writeUTF(guid);
}

/**
 * An entry about an object of this side: the whole of it for a create, what its change log holds for an update (as
 * slots) or a binlog (change by change, with their types).
 */
export function writeEntry(stream: ByteArray, flags: number, object: BinLogObject): void {
  writeHead(stream, flags, object);
  if (!(flags & OBJ_OPT_DELETE)) object.WriteTo(flags, stream);
}
