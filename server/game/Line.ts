import type { WebSocket } from 'ws';
import { ByteArray } from '../../src/core/ByteArray';
import { PacketEncipher } from '../../src/net/PacketEncipher';
import { encode, layouts, type MessageArguments, type MessageName } from '../../src/net/protocol/codec';
import type { Session } from '../adapter/sessions';
import { handle } from './on';
import type { Player } from './Player';
import { world } from './world';

const opcodeOf = new Map(layouts.map(({ name }, opcode) => [name, opcode]));

/** The socket reports what it could not send to a client that has gone; without this it would throw. */
const ignoreClosed = () => {};

/** One connection of a client. */
export class Line {
  /** Known once the client has shown its key. */
  session: Session | undefined;
  /** The company that is played over this line. */
  player: Player | undefined;
  /** Milliseconds that each packet to the client is held back. */
  delay = 0;
  /** Whether the next packet to the client loses its second half. */
  cutsNext = false;
  private readonly encipher = new PacketEncipher();

  constructor(private readonly socket: WebSocket) {
    world.lines.add(this);
    socket.on('message', (data: Buffer, isBinary) => {
      if (isBinary) this.receive(new ByteArray(new Uint8Array(data)));
    });
    socket.on('close', () => {
      world.lines.delete(this);
      this.leave();
    });
    // A client that breaks the rules of the socket: "close" follows.
    socket.on('error', (error) => console.error('A line failed:', error.message));
  }

  send<K extends MessageName>(name: K, ...values: MessageArguments<K>): void {
    this.sendPacket(encode(opcodeOf.get(name)!, values));
  }

  sendPacket(packet: Uint8Array): void {
    const sent = this.cutsNext ? packet.slice(0, packet.length / 2) : packet;
    this.cutsNext = false;
    if (this.delay > 0) setTimeout(() => this.socket.send(sent, ignoreClosed), this.delay);
    else this.socket.send(sent, ignoreClosed);
  }

  /** The client may be asleep and answer much later: until then nobody plays over this line. */
  close(): void {
    this.leave();
    this.socket.close();
  }

  /** Ends the line without a word, as a lost network does. */
  drop(): void {
    this.socket.terminate();
  }

  private leave(): void {
    if (this.player?.line === this) this.player.line = undefined;
    this.player = undefined;
  }

  private receive(packet: ByteArray): void {
    this.encipher.encipher_encode(packet);
    handle(this, packet);
  }
}
