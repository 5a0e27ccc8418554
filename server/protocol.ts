import { ByteArray } from '../src/core/base/ByteArray';
import { PacketEncipher } from '../src/net/PacketEncipher';
import {
  encode,
  layouts,
  type MessageName,
  type MessageRecord,
  type MessagesOf,
  readPacket,
} from '../src/net/protocol/codec';

// The client's tables from the other end: what it writes is read here, and what it reads is written here.

/** A message of the client: its name, and its fields. */
export type ClientRequest = {
  [K in MessagesOf<'C' | 'B'>]: { name: K; message: MessageRecord<K> };
}[MessagesOf<'C' | 'B'>];

/** Reads the packets of one connection, whose scrambling moves on with each of them. */
export class RequestReader {
  private readonly scrambler = new PacketEncipher();

  /** Undefined when the packet is no request: broken, or of a kind that only the server sends. */
  read(packet: Uint8Array): ClientRequest | undefined {
    // A copy: a socket may hand out a part of a block that it uses again.
    const bytes = new ByteArray(packet.slice());
    // Scrambling twice gives the packet back.
    this.scrambler.encipher_encode(bytes);
    try {
      const opcode = bytes.readUint16();
      const message = readPacket(opcode, bytes);
      if (!message || layouts[opcode].sender === 'S') return undefined;
      return { name: layouts[opcode].name, message } as ClientRequest;
    } catch {
      return undefined;
    }
  }
}

const opcodeOf = new Map(layouts.map(({ name }, opcode) => [name, opcode]));

/** The packet of a message to the client. One without fields, as `ud_object`, takes its bytes. */
export function pack<K extends MessageName>(name: K, message: MessageRecord<K>): Uint8Array {
  const opcode = opcodeOf.get(name)!;
  const { fields } = layouts[opcode];
  if (fields)
    return encode(
      opcode,
      fields.map((field) => (message as Record<string, string | number>)[field.name]),
    );
  const packet = new ByteArray();
  packet.writeUint16(opcode);
  packet.writeBytes(message as ByteArray);
  return packet.buffer;
}
