import { ByteArray } from '../../src/core/base/ByteArray';
import { opcodes } from '../../src/net/protocol/codec';
import type { BinLogObject } from '../../src/objects/sync/BinLogObject';
import { ChangeLog } from '../../src/objects/sync/ChangeLog';
import { SyncEvent } from '../../src/objects/sync/SyncEvent';

/** Objects of which clients hold a copy: whoever writes to one need not think of sending it. */
export class SharedObjects {
  private readonly objects: BinLogObject[] = [];

  add<T extends BinLogObject>(guid: string, object: T): T {
    object.guid = guid;
    object.changeLog = new ChangeLog();
    this.objects.push(object);
    return object;
  }

  /** The packet that creates the objects at a client, in the order in which they were added. */
  static whole(...groups: SharedObjects[]): Uint8Array {
    return packet(
      SyncEvent.OBJ_OPT_NEW,
      groups.flatMap((group) => group.objects),
    );
  }

  /** The packet with all that was written since the last one, or nothing. */
  takeChanges(): Uint8Array | undefined {
    const changed = this.objects.filter((object) => object.changeLog!.size > 0);
    if (!changed.length) return undefined;
    const update = packet(SyncEvent.OBJ_OPT_UPDATE, changed);
    for (const object of changed) object.changeLog!.clear();
    return update;
  }
}

function packet(flags: number, objects: BinLogObject[]): Uint8Array {
  const stream = new ByteArray();
  stream.writeUint16(opcodes.SMSG_UD_OBJECT);
  for (const object of objects) {
    stream.writeUint8(flags);
    stream.writeUTF(object.guid);
    object.WriteTo(flags, stream);
  }
  return stream.buffer;
}
