/*
 * Turns calls such as call_login into packets for a socket. When the module loads, the opcodes
 * become statics of Writer, and its prototype gets a call_ method for each message that is not the
 * server's alone. Such a method passes its fields to write, which encodes them into the one stream
 * of the instance and hands that to sendMsg of the subclass.
 */
import { ByteArray } from '../../core/ByteArray';
import { loge } from '../../core/log';
import { BinarySocket } from '../../engine/net/BinarySocket';
import { host } from '../../engine/platform/host';
import {
  encode,
  layouts,
  type MessageArguments,
  type MessageName,
  type MessagesOf,
  type Opcode,
  type Opcodes,
  opcodes,
  readPacket,
} from './codec';

/** The socket's own events, which reach handlers like messages. */
export const SOCKET_OPEN = -100 as Opcode<'socket'>;
/**
 * These numbers are negative so that they cannot meet an opcode, which is an index into layouts.
 */
export const SOCKET_CLOSE = -200 as Opcode<'socket'>;
export const SOCKET_ERROR = -300 as Opcode<'socket'>;
export {
  SOCKET_CLOSE as OPCODE_SOCKET_CLOSE,
  SOCKET_ERROR as OPCODE_SOCKET_ERROR,
  SOCKET_OPEN as OPCODE_SOCKET_OPEN,
};

abstract class Writer extends BinarySocket {
  private readonly stream = new ByteArray();

  /** Sends a finished packet. */
  abstract sendMsg(opcode: number, stream: ByteArray): void;

  readPacket(opcode: number, stream: ByteArray): object | undefined {
    return readPacket(opcode, stream);
  }

  getFuncName(opcode: number): MessageName | undefined {
    return layouts[opcode]?.name;
  }

  /** Up to a hundred random words, to try a server with. */
  call_rand_pkt(): void {
    const word = () => Math.floor(host.random() * 0x10000);
    const opcode = word();
    this.stream.reset();
    this.stream.writeUint16(opcode);
    for (let left = Math.floor(host.random() * 101); left > 0; left--) this.stream.writeUint16(word());
    this.sendMsg(opcode, this.stream);
  }

  protected write(opcode: number, values: readonly (string | number)[]): void {
    try {
      // encode throws before the stream is touched, so a text too long for its count is logged and
      // nothing of it is sent.
      this.stream.setdata(encode(opcode, values));
    } catch (error) {
      loge('not sent:', layouts[opcode].name, error);
      return;
    }
    this.sendMsg(opcode, this.stream);
  }
}

type Writers = {
  [K in MessagesOf<'C' | 'B'> as `call_${K}`]: (...fields: MessageArguments<K>) => void;
};

/**
 * The socket with a writer for every message that the client may send, as `call_login`, and the opcodes as
 * statics.
 */
export type Protocol = Writer & Writers;
export const Protocol = Object.assign(Writer, opcodes) as unknown as (abstract new () => Protocol) & Opcodes;

const writers = Writer.prototype as unknown as Record<string, (...fields: (string | number)[]) => void>;
layouts.forEach(({ name, sender }, opcode) => {
  if (sender === 'S') return;
  // A plain function, since `this` must be the instance it is called on; opcode stays bound to the
  // message's place in layouts.
  writers[`call_${name}`] = function (this: { write: Writer['write'] }, ...fields) {
    this.write(opcode, fields);
  };
});
