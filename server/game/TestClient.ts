import { once } from 'node:events';
import { WebSocket } from 'ws';
import { ByteArray } from '../../src/core/ByteArray';
import { PacketEncipher } from '../../src/net/PacketEncipher';
import {
  encode,
  layouts,
  type MessageArguments,
  type MessageName,
  type MessageRecord,
  readPacket,
} from '../../src/net/protocol/codec';
import { type OprateName, oprateName } from '../../src/net/protocol/OprateCode';
import { PlayerData } from '../../src/objects/player/PlayerData';
import { BinLogObject } from '../../src/objects/sync/BinLogObject';
import type { RunningServer } from '../startServer';
import type { Player } from './Player';
import { world } from './world';

/** A client without a screen, for tests of what the server answers. */
export class TestClient {
  /** The objects that the server shares, by the kind in front of their id. */
  readonly objects: Record<string, BinLogObject> = {};
  readonly data = new PlayerData();
  /** Packets that could not be read. */
  damaged = 0;
  private readonly encipher = new PacketEncipher();
  private readonly received: { name: MessageName; message: unknown }[] = [];
  private notice = () => {};

  private constructor(private readonly socket: WebSocket) {
    this.objects.playerdata = this.data;
    socket.on('message', (data: Buffer) => {
      try {
        this.receive(new ByteArray(new Uint8Array(data)));
      } catch {
        this.damaged++;
      }
      this.notice();
    });
  }

  /** A line on which nothing has been said yet. */
  static async connect({ port }: RunningServer): Promise<TestClient> {
    const socket = new WebSocket(`ws://127.0.0.1:${port}`);
    await once(socket, 'open');
    return new TestClient(socket);
  }

  /** Shows the key of an account; the answer is the reason and the data of the login result. */
  async login(server: RunningServer, account: string, sid: number): Promise<[reason: number, data: string]> {
    const { sessionkey, sign } = await postForm(server, 'get_session_key', { open_id: account, sid });
    this.call('get_session', sessionkey, sign, '');
    const { reason, data } = await this.next('operation_failed');
    return [reason, data];
  }

  /** A client that plays the company of an account, founded if need be. */
  static async enter(server: RunningServer, account: string, sid = 1): Promise<TestClient> {
    const client = await TestClient.connect(server);
    const [, hasCompany] = await client.login(server, account, sid);
    if (hasCompany === '1') client.call('login', 255, '', '', '');
    else client.call('create_char', account, '', '', '', '', '', 1, 255, '', '');
    await client.next('ud_object');
    return client;
  }

  /** What the server itself has of the company. A test may change it. */
  get company(): Player {
    return world.get(this.data.GetPlayerId())!;
  }

  /**
   * Sends a request and waits until the server is done with it. Gives back the result that it told, with the data read,
   * or nothing when it told none: then `data` and `company` show what has changed.
   */
  async ask<K extends MessageName>(
    name: K,
    ...values: MessageArguments<K>
  ): Promise<[result: OprateName, data: any] | []> {
    this.received.length = 0;
    this.call(name, ...values);
    // Answers come in the order of the requests.
    this.call('sync_mstime', 0, 0, 0);
    let told: [OprateName, any] | [] = [];
    for (;;) {
      const { name: kind, message } = await this.take();
      if (kind === 'sync_mstime') return told;
      if (kind !== 'operation_failed') continue;
      const { type, reason, data } = message as MessageRecord<'operation_failed'>;
      told = [oprateName(type, reason)!, read(data)];
    }
  }

  call<K extends MessageName>(name: K, ...values: MessageArguments<K>): void {
    const opcode = layouts.findIndex((layout) => layout.name === name);
    this.sendPacket(encode(opcode, values));
  }

  sendPacket(bytes: Uint8Array): void {
    const packet = new ByteArray(bytes);
    this.encipher.encipher_encode(packet);
    this.socket.send(packet.buffer);
  }

  close(): void {
    this.socket.close();
  }

  /** Reads nothing any more, as a device that is asleep. */
  sleep(): void {
    this.socket.pause();
  }

  /** The next message of that name; those before it are forgotten. */
  async next<K extends MessageName>(name: K): Promise<MessageRecord<K>> {
    for (;;) {
      const first = await this.take();
      if (first.name === name) return first.message as MessageRecord<K>;
    }
  }

  private async take(): Promise<{ name: MessageName; message: unknown }> {
    while (this.received.length === 0)
      await new Promise<void>((resolve) => {
        this.notice = resolve;
      });
    return this.received.shift()!;
  }

  async closed(): Promise<void> {
    if (this.socket.readyState !== WebSocket.CLOSED) await once(this.socket, 'close');
  }

  private receive(stream: ByteArray): void {
    const opcode = stream.readUint16();
    const { name } = layouts[opcode];
    if (name === 'ud_object') this.apply(stream);
    this.received.push({ name, message: readPacket(opcode, stream) });
  }

  private apply(stream: ByteArray): void {
    while (stream.bytesAvailable > 0) {
      const flags = stream.readUint8();
      const guid = stream.readUTF();
      const [kind] = guid.split('.');
      this.objects[kind] ??= new BinLogObject();
      this.objects[kind].guid = guid;
      this.objects[kind].ReadFrom(flags, stream);
    }
  }
}

/** Some results name somebody in plain text. */
function read(data: string): unknown {
  try {
    return data && JSON.parse(data);
  } catch {
    return data;
  }
}

export async function postForm(
  server: RunningServer,
  path: string,
  form: Record<string, unknown>,
): Promise<any> {
  const body = new URLSearchParams(Object.entries(form).map(([key, value]) => [key, String(value)]));
  return (await fetch(`${server.address}test/${path}`, { method: 'POST', body })).json();
}
