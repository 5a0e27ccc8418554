import { ByteArray } from '../../core/ByteArray';
import { loge } from '../../core/log';
import { attempt } from '../base/attempt';
import { NetEventDispatcher } from '../base/NetEventDispatcher';
import { ObjectIndexer } from '../base/ObjectIndexer';
import { BinLogObject } from './BinLogObject';
import { readHead } from './entry';
import { SyncEvent } from './SyncEvent';

type Listener<C> = (this: C, object: BinLogObject | undefined) => unknown;

/** The replicated objects by guid. Applies update blocks to them and tells who wants to know what came and went. */
export class ObjectTable extends SyncEvent {
  /** Swallows what is meant for objects that the table does not hold. */
  static readonly applyBlock_tmp_obj = new BinLogObject();

  protected readonly objects = new Map<string, BinLogObject>();
  /** An object may have several short ids; each stays good for as long as the object is held. */
  private readonly guids = new Map<number, string>();
  private readonly packets: ByteArray[] = [];
  private readonly indexer = new ObjectIndexer();
  private readonly created = new NetEventDispatcher<BinLogObject | undefined>(
    NetEventDispatcher.KEY_TYPE_STRING,
  );
  private readonly released = new NetEventDispatcher<BinLogObject | undefined>(
    NetEventDispatcher.KEY_TYPE_STRING,
  );

  /**
   * Applies every entry up to the end of the stream. A broken one is logged and costs the rest of its block, whose
   * entries cannot be told apart any more. Returns whether the block was whole.
   */
  ApplyBlock(stream: ByteArray): boolean {
    try {
      while (stream.bytesAvailable > 0) this.applyEntry(stream);
      return true;
    } catch (error) {
      loge('the rest of an update block is lost', error);
      return false;
    }
  }

  Get(guid: string): BinLogObject | undefined {
    return this.objects.get(guid);
  }

  /** Makes the object for a guid that is not held yet; none if the guid cannot have one. */
  CreateObject(guid: string, oid: number): BinLogObject | undefined {
    return this.adopt(this.Get(guid) ?? new BinLogObject(), guid, oid);
  }

  AttachObject(object: BinLogObject | undefined): void {
    if (!object) {
      loge('AttachObject,o==null');
      return;
    }
    this.objects.set(object.guid, object);
    this.indexer.insert(object);
    if (object.oid !== 0) this.guids.set(object.oid, object.guid);
  }

  DetachObject(object: BinLogObject): void {
    this.ReleaseKey(object.guid);
  }

  ReleaseObject(object: BinLogObject): void {
    this.DetachObject(object);
  }

  ReleaseKey(guid: string): void {
    this.indexer.remove(guid);
    this.objects.delete(guid);
    for (const [oid, owner] of this.guids) if (owner === guid) this.guids.delete(oid);
  }

  removeObject(guid: string, object: BinLogObject | undefined): void {
    this.released.DispatchString(guid, object);
    this.ReleaseKey(guid);
  }

  /** The key is the first character of the guids that the listener wants to hear of. */
  RegisterCreateEvent<C>(key: string, caller: C, method: Listener<C>): void {
    this.created.AddListenString(key, caller, method);
  }

  /** The key is the whole guid. */
  RegisterReleaseEvent<C>(key: string, caller: C, method: Listener<C>): void {
    this.released.AddListenString(key, caller, method);
  }

  SearchObject(pattern: RegExp, guids: string[]): void {
    for (const guid of this.objects.keys()) if (guid.search(pattern) >= 0) guids.push(guid);
  }

  ForEachObject(visit: (object: BinLogObject) => void): void {
    this.objects.forEach(visit);
  }

  newPacket(opcode: number): ByteArray {
    const packet = this.packets.shift() ?? new ByteArray();
    if (opcode !== 0) packet.writeUint16(opcode);
    return packet;
  }

  freePacket(packet: ByteArray): void {
    packet.clear();
    this.packets.push(packet);
  }

  /** Applies a block that is written as decimal bytes with commas between. */
  loadObjsFormString(text: string): void {
    this.ApplyBlock(new ByteArray(Uint8Array.from(text.split(','), Number)));
  }

  clearObjs(): void {
    for (const [guid, object] of [...this.objects]) {
      this.removeObject(guid, object);
      discard(object);
    }
  }

  dispose(): void {
    this.created.Clear();
    this.released.Clear();
    this.indexer.Clear();
    this.guids.clear();
    this.objects.forEach(discard);
    this.objects.clear();
  }

  protected adopt(object: BinLogObject, guid: string, oid: number): BinLogObject {
    object.guid = guid;
    object.oid = oid;
    this.AttachObject(object);
    return object;
  }

  private applyEntry(stream: ByteArray): void {
    const { flags, oid, guid } = readHead(stream, this.guids);
    if (flags & SyncEvent.OBJ_OPT_DELETE) {
      this.deleteObject(guid);
      return;
    }
    const creating = (flags & SyncEvent.OBJ_OPT_NEW) !== 0;
    const object = this.Get(guid) ?? (creating ? this.CreateObject(guid, oid) : undefined);
    if (!object) {
      this.skipEntry(flags, stream);
      return;
    }
    if (oid !== 0) this.guids.set(oid, guid);
    if (creating) object.guid = guid;
    object.ReadFrom(flags, stream);
    if (creating) this.created.DispatchString(object.guid.charAt(0), object);
  }

  private skipEntry(flags: number, stream: ByteArray): void {
    const scratch = ObjectTable.applyBlock_tmp_obj;
    try {
      scratch.ReadFrom(flags, stream);
    } finally {
      scratch.resetValues();
    }
  }

  /**
   * One object may be held under two guids, when the server has sent a second one of its kind. Only the one that it
   * goes by takes the object along.
   */
  private deleteObject(guid: string): void {
    const object = this.Get(guid);
    this.removeObject(guid, object);
    if (object?.guid === guid) attempt('the end', guid, () => object.onBaseDeleted());
  }
}

const discard = (object: BinLogObject) => attempt('the end', object.guid, () => object.dispose());
