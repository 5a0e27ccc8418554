import { ByteArray } from '../../src/core/ByteArray';
import { opcodes } from '../../src/net/protocol/codec';
import { BinLogObject } from '../../src/objects/sync/BinLogObject';
import { ChangeLog } from '../../src/objects/sync/ChangeLog';
import { readHead, writeEntry } from '../../src/objects/sync/entry';
import { SyncEvent } from '../../src/objects/sync/SyncEvent';

/** Objects of which clients hold a copy: whoever writes to one need not think of sending it. */
export class SharedObjects {
  private readonly objects: BinLogObject[] = [];
  /** What `save` made, as long as nothing has changed since. */
  private saved = '';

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

  /** The packet that takes the objects away from a client. */
  static gone({ objects }: SharedObjects): Uint8Array {
    return packet(SyncEvent.OBJ_OPT_DELETE, objects);
  }

  /** All that the objects hold, as a text. Without a client their changes are taken, so that the next time is quick. */
  save(hasClient = true): string {
    if (!hasClient) this.takeChanges();
    if (hasClient || !this.saved) this.saved = Buffer.from(SharedObjects.whole(this)).toString('base64');
    return this.saved;
  }

  /** Takes back what `save` made. Objects of a kind that is not kept any more are passed over. */
  restore(text: string): void {
    const stream = new ByteArray(new Uint8Array(Buffer.from(text, 'base64')));
    stream.readUint16();
    while (stream.bytesAvailable > 0) {
      const { flags, guid } = readHead(stream, new Map());
      const object = this.objects.find((one) => one.guid === guid) ?? new BinLogObject();
      object.ReadFrom(flags, stream);
    }
  }

  /** How often something was written to the objects. */
  get written(): number {
    return this.objects.reduce((sum, { changeLog }) => sum + changeLog!.written, 0);
  }

  /** The packet with each value that was written since the last one, or nothing. */
  takeChanges(): Uint8Array | undefined {
    const changed = this.objects.filter((object) => object.changeLog!.size > 0);
    if (!changed.length) return undefined;
    this.saved = '';
    const update = packet(SyncEvent.OBJ_OPT_BINLOG, changed);
    for (const object of changed) object.changeLog!.clear();
    return update;
  }
}

function packet(flags: number, objects: BinLogObject[]): Uint8Array {
  const stream = new ByteArray();
  stream.writeUint16(opcodes.SMSG_UD_OBJECT);
  for (const object of objects) writeEntry(stream, flags, object);
  return stream.buffer;
}
