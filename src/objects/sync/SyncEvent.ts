import { ByteArray } from '../../core/ByteArray';
import { EventDispatcher } from '../../engine/events/EventDispatcher';

/** The vocabulary of replication, which every replicated object and the object table have under their own names. */
export class SyncEvent extends EventDispatcher {
  // What an entry of an update block does.
  static readonly OBJ_OPT_NEW = 1;
  static readonly OBJ_OPT_DELETE = 2;
  static readonly OBJ_OPT_UPDATE = 4;
  static readonly OBJ_OPT_BINLOG = 8;
  /** The entry names its object by a short id. */
  static readonly OBJ_OPT_U_GUID = 16;

  // What a record does to its slot.
  static readonly OPT_SET = 1;
  static readonly OPT_UNSET = 2;
  static readonly OPT_ADD = 4;
  static readonly OPT_SUB = 8;

  // What a record's value is.
  static readonly TYPE_UINT32 = 0;
  static readonly TYPE_UINT16 = 1;
  static readonly TYPE_UINT8 = 2;
  static readonly TYPE_BIT = 3;
  static readonly TYPE_UINT64 = 4;
  static readonly TYPE_INT32 = 5;
  static readonly TYPE_STRING = 6;
  static readonly TYPE_INT16 = 7;
  static readonly TYPE_INT8 = 8;
  static readonly TYPE_FLOAT = 9;
  static readonly TYPE_DOUBLE = 10;

  // A record that compares before it sets, and the answers to it.
  static readonly ATOMIC_OPT_RESULT_NO = 0;
  static readonly ATOMIC_OPT_RESULT_TRY = 1;
  static readonly ATOMIC_OPT_RESULT_OK = 2;
  static readonly ATOMIC_OPT_RESULT_FAILED = -1;

  static tmpValueBytes: ByteArray;

  static init(): void {
    SyncEvent.tmpValueBytes = new ByteArray();
  }
}
