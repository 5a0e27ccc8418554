/*
 * Drives one Network in two ways. Most tests feed encoded frames straight into onMessageReveived,
 * which decodes them and walks the handlers of the opcode without any socket. The connection tests
 * start a local WebSocket server instead, unscramble what arrives there and compare the decoded
 * requests. The network is rebuilt for each test, and console.error is replaced by a spy, so that
 * a test can count the frames, handlers and requests that were turned down.
 */
import { once } from 'node:events';
import type { AddressInfo } from 'node:net';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { WebSocket, WebSocketServer } from 'ws';
import { ByteArray } from '../core/ByteArray';
import { logging } from '../core/log';
import { AppConfig } from '../core/platform/AppConfig';
import { host } from '../engine/platform/host';
import { Network } from './Network';
import { PacketEncipher } from './PacketEncipher';
import { encode, layouts, type Opcode, opcodes, readPacket } from './protocol/codec';
import { Protocol, SOCKET_CLOSE, SOCKET_OPEN } from './protocol/Protocol';
import { ProtocolCopy } from './protocol/ProtocolCopy';
import { WXTool } from './WXTool';

const { SMSG_OPERATION_FAILED, SMSG_UD_OBJECT } = Protocol;
let network: Network;
let errors: ReturnType<typeof vi.spyOn>;

// Runs before the setup of the connection block, which already needs the network for
// setRemotePoint. Level 1 still lets loge reach the spy on console.error, and several tests count
// those calls.
beforeEach(() => {
  vi.stubGlobal('WebSocket', WebSocket);
  errors = vi.spyOn(console, 'error').mockImplementation(() => {});
  logging.level = 1;
  network = new Network('gameNetwork');
});

afterEach(() => {
  network.cleanSocket();
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
  logging.level = 4;
});

/**
 * The network accepts only an ArrayBuffer. The slice copies the packet, so its buffer holds
 * exactly these bytes even if the packet was a view into a larger one. A string goes in as it is,
 * to stand for a text frame.
 */
const receive = (packet: Uint8Array | string) =>
  network.onMessageReveived(typeof packet === 'string' ? packet : packet.slice().buffer);
const result = (data = '') => encode(SMSG_OPERATION_FAILED, [2, 1, data]);

/** Listens for results, and does something of its own with each. */
class Page {
  readonly heard: string[] = [];
  constructor(private readonly react: (page: Page) => unknown = () => {}) {}

  /**
   * Needs the page as its this, which the handler list supplies from the registered caller. What
   * react returns goes back to the list, so a react that answers true also unregisters the page.
   */
  onOptHandler(_opcode: number, { data }: { data: string }): unknown {
    this.heard.push(data);
    return this.react(this);
  }
  /**
   * Passes the method from the prototype, the same function each time, so the list recognises a
   * second open by its caller and method and close finds the entry again.
   */
  open(): this {
    network.addHanlder(SMSG_OPERATION_FAILED, this, this.onOptHandler);
    return this;
  }
  close(): void {
    network.removeHanlder(SMSG_OPERATION_FAILED, this, this.onOptHandler);
  }
}

describe('handlers', () => {
  test('are registered once and removed once', () => {
    const page = new Page().open().open();
    receive(result('a'));
    page.close();
    page.close();
    receive(result('b'));
    expect(page.heard).toEqual(['a']);
  });

  // The second registration finds a live entry for the same caller and method and returns early,
  // so 'x' and 1 stay and 'y' is dropped.
  test('get the extra arguments that they were first registered with', () => {
    const calls: unknown[][] = [];
    const caller = { on: (...values: unknown[]) => void calls.push(values) };
    network.addHanlder(SMSG_OPERATION_FAILED, caller, caller.on, 'x', 1);
    network.addHanlder(SMSG_OPERATION_FAILED, caller, caller.on, 'y');
    receive(result('a'));
    expect(calls).toEqual([[5, { type: 2, reason: 1, data: 'a' }, 'x', 1]]);
  });

  // On message 1 the list is leaving, next, victim. The first handler marks itself and victim as
  // disposed and appends late. The walk reads the length of the list anew at each turn, so it
  // skips victim and still reaches late. Message 2 finds only next and late.
  test('may come and go while a message is on its way', () => {
    const late = new Page();
    const victim = new Page();
    const leaving = new Page((page) => {
      page.close();
      victim.close();
      late.open();
    });
    leaving.open();
    const next = new Page().open();
    victim.open();
    receive(result('1'));
    receive(result('2'));
    expect([leaving, next, victim, late].map((page) => page.heard)).toEqual([
      ['1'],
      ['1', '2'],
      [],
      ['1', '2'],
    ]);
  });

  // While the message is under way, close only marks the entry and open revives it in its old
  // place. A new entry at the end would be reached by the same walk, and the page would hear '1'
  // again.
  test('that remove and register themselves anew get a message once', () => {
    const page = new Page((self) => {
      self.close();
      self.open();
    }).open();
    receive(result('1'));
    receive(result('2'));
    expect(page.heard).toEqual(['1', '2']);
  });

  test('that return true get one message', () => {
    const page = new Page(() => true).open();
    const next = new Page().open();
    receive(result('1'));
    receive(result('2'));
    expect([page.heard, next.heard]).toEqual([['1'], ['1', '2']]);
  });

  // Parsing '{' throws. The list catches that, logs it once and counts it as not true, so the
  // failing handler stays registered and next still gets its turn.
  test('that fail leave the message to the others', () => {
    const page = new Page(() => JSON.parse('{')).open();
    const next = new Page().open();
    receive(result('1'));
    expect([page.heard, next.heard]).toEqual([['1'], ['1']]);
    expect(errors).toHaveBeenCalledTimes(1);
  });

  // The bytes 7, 0 are the opcode, low byte first, so both handlers start at position 2. The first
  // reads one byte, and the list then sets the position back. Without that the second would start
  // at 3 instead of reading 1, 2 as 0x0201.
  test('read a raw stream from the same place', () => {
    const read: number[][] = [];
    const caller = {
      one: (_: number, stream: ByteArray) => void read.push([stream.position, stream.readUint8()]),
      two: (_: number, stream: ByteArray) => void read.push([stream.position, stream.readUint16()]),
    };
    network.addHanlder(SMSG_UD_OBJECT, caller, caller.one);
    network.addHanlder(SMSG_UD_OBJECT, caller, caller.two);
    receive(new Uint8Array([7, 0, 1, 2]));
    expect(read).toEqual([
      [2, 1],
      [2, 0x0201],
    ]);
  });
});

describe('frames', () => {
  // The lone byte has no room for an opcode and the cut packet ends inside its message, so both
  // raise an error that is logged. Opcode 0xffff is read but has no handlers, and text is dropped
  // before any reading, so neither adds an error.
  test('that are cut, unknown or text are dropped, and the next one is handled', () => {
    const page = new Page().open();
    receive(new Uint8Array([5]));
    receive(result('cut').slice(0, 5));
    receive(new Uint8Array([0xff, 0xff, 1]));
    receive('text');
    receive(result('whole'));
    expect(page.heard).toEqual(['whole']);
    // One line for each of the two that cannot be read.
    expect(errors).toHaveBeenCalledTimes(2);
  });

  test('of random bytes never raise an exception', () => {
    logging.level = 0;
    new Page().open();
    let seed = 1;
    // The fixed seed gives the same frames in every run, so a failure can be repeated. The product
    // stays below 2 ** 53, about 7.1e15 against 9.0e15, and is therefore exact.
    const random = () => {
      seed = (seed * 1664525 + 1013904223) % 2 ** 32;
      return seed / 2 ** 32;
    };
    for (let i = 0; i < 100_000; i++) {
      const frame = new Uint8Array(Math.floor(random() * 40));
      for (let j = 0; j < frame.length; j++) frame[j] = random() * 256;
      // Mostly opcodes that have a message.
      if (frame.length > 1 && i % 8 > 0) frame[1] = random() * 2;
      network.onMessageReveived(frame.buffer);
    }
  });
});

describe('a connection', () => {
  let server: WebSocketServer;
  let socket: WebSocket;
  let requests: unknown[];

  beforeEach(async () => {
    // These two getters help to choose the branch of connect that uses openAt with the bare
    // address and port; the other one would ask for a wss URL.
    vi.spyOn(AppConfig, 'isDebug', 'get').mockReturnValue(true);
    vi.spyOn(WXTool, 'TYPE_SERVER_LISET', 'get').mockReturnValue('debug');
    // Port 0 lets the system pick a free one, which is known only after 'listening'.
    server = new WebSocketServer({ port: 0, host: '127.0.0.1' });
    await once(server, 'listening');
    network.setRemotePoint('127.0.0.1', (server.address() as AddressInfo).port, 1);
  });
  afterEach(() => {
    for (const client of server.clients) client.terminate();
    server.close();
  });

  // Connects and resolves once both ends are open. Both waits are set up before connect, so
  // neither event can be missed. The list of requests starts empty each time, and the scrambler is
  // new because connect also makes a new one for every connection.
  const opened = async () => {
    const accepted = once(server, 'connection');
    const open = event(SOCKET_OPEN);
    network.connect();
    [socket] = await accepted;
    requests = [];
    const scrambler = new PacketEncipher();
    socket.on('message', (data: Buffer) => {
      const packet = new ByteArray(new Uint8Array(data));
      // Scrambling twice gives the packet back.
      scrambler.encipher_encode(packet);
      const opcode = packet.readUint16();
      requests.push([layouts[opcode].name, readPacket(opcode, packet)]);
    });
    await open;
  };
  const event = (opcode: Opcode<'socket'>) =>
    new Promise<boolean>((resolve) => {
      // Calling resolve gives undefined, so hear returns true and the list drops it after one
      // event. The promise carries whether the network was connected at that moment.
      const once = { hear: () => resolve(network.connected) ?? true };
      network.addHanlder(opcode, once, once.hear);
    });

  test('carries requests scrambled and answers in the clear, also after a reconnect', async () => {
    for (const round of [1, 2]) {
      await opened();
      const page = new Page().open();
      network.call_get_session('key', 'sign', '');
      network.call_logout();
      network.call_hd_sign(3);
      network.call_chat_send(1, `你好 ${round}`);
      await vi.waitFor(() => expect(requests.length).toBe(4));
      expect(requests).toEqual([
        ['get_session', { sessionkey: 'key', sign: 'sign', version: '' }],
        ['logout', {}],
        ['hd_sign', { day: 3 }],
        ['chat_send', { type: 1, content: `你好 ${round}` }],
      ]);
      socket.send(result('answer'));
      await vi.waitFor(() => expect(page.heard).toEqual(['answer']));
      const closed = event(SOCKET_CLOSE);
      // Still connected, so this must do nothing; the close that follows then ends the only
      // connection.
      network.connect();
      socket.close();
      expect(await closed).toBe(false);
    }
  });

  // Only stock_ranks is still open when the line drops: pingjiang_ranks has been answered, and
  // hd_sign is not a question. The two equal rank requests are made offline and share one entry,
  // as entries are keyed by the bytes of the packet. After the reconnect, askAgain therefore sends
  // two packets, and logout makes three.
  test('asks again what it has not heard, and does nothing twice', async () => {
    await opened();
    const ranks = new Promise((resolve) => network.addHanlder(Protocol.MSG_PINGJIANG_RANKS, {}, resolve));
    network.call_pingjiang_ranks('');
    network.call_stock_ranks('');
    network.call_hd_sign(3);
    await vi.waitFor(() => expect(requests.length).toBe(3));
    socket.send(encode(Protocol.MSG_PINGJIANG_RANKS, ['']));
    await ranks;
    const closed = event(SOCKET_CLOSE);
    socket.close();
    await closed;
    for (let i = 0; i < 2; i++) network.call_get_rank_info(31, 1, 9);
    await opened();
    network.askAgain();
    network.call_logout();
    await vi.waitFor(() => expect(requests.length).toBe(3));
    expect(requests).toEqual([
      ['stock_ranks', { data: '' }],
      ['get_rank_info', { typ: 31, start_idx: 1, end_idx: 9 }],
      ['logout', {}],
    ]);
    // The next player does not ask what the last one wanted to know.
    network.call_stock_ranks('');
    // Asking again had put both questions back on the list. Once they are forgotten, the second
    // askAgain sends nothing, so the total is 3 + stock_ranks + hd_sign = 5.
    network.forgetQuestions();
    network.askAgain();
    network.call_hd_sign(4);
    await vi.waitFor(() => expect(requests.at(-1)).toMatchObject(['hd_sign', {}]));
    expect(requests).toHaveLength(5);
  });

  // Twelve packets of 3 bytes make 36, all under opcode 144, while the record keeps just the last
  // ten opcodes. Sending is counted only on an open connection; the received frame of 9 bytes is
  // fed in directly.
  test('counts its traffic on demand', async () => {
    await opened();
    network.flowStatistics = true;
    for (let day = 0; day < 12; day++) network.call_hd_sign(day);
    receive(result());
    expect(network.sendFlowInfo).toMatchObject({ total: 36, codes: { 144: 36 } });
    expect(network.receiveFlowInfo).toMatchObject({ total: 9 });
    expect(network.sendRecordData.length).toBe(10);
    network.flowStatistics = false;
    expect(network.sendFlowInfo).toBeUndefined();
  });

  // A text of 65535 characters is logged and not sent, while 65534 still passes. The longer one
  // goes first, so it would have shown up ahead of the other.
  test('refuses a text that does not fit its packet', async () => {
    await opened();
    network.call_chat_send(1, 'x'.repeat(65535));
    network.call_chat_send(1, 'x'.repeat(65534));
    await vi.waitFor(() => expect(requests).toMatchObject([['chat_send', { type: 1 }]]));
    expect(errors).toHaveBeenCalledTimes(1);
  });
});

test('without a connection a request is lost and the network says so', () => {
  const caller = { hear: vi.fn() };
  network.on(Network.SEND_MSG_NOT_CONNECTED, caller, caller.hear);
  network.call_logout();
  expect(caller.hear).toHaveBeenCalledExactlyOnceWith(network);
});

test('connects only to a complete address, and to the path of its server', () => {
  const urls: string[] = [];
  vi.stubGlobal(
    'WebSocket',
    class {
      static readonly OPEN = 1;
      constructor(url: string) {
        urls.push(url);
      }
      close() {}
    },
  );
  // The first three lack an address, a port or a sid, and each is refused with one logged error
  // before a socket is made.
  const points: Parameters<Network['setRemotePoint']>[] = [
    ['', 1, 1],
    ['game.example', 0, 1],
    ['game.example', 443, ''],
    ['game.example', 443, 12],
  ];
  for (const point of points) {
    network.setRemotePoint(...point);
    network.connect();
  }
  expect(urls).toEqual(['wss://game.example:443/s12']);
  expect(errors).toHaveBeenCalledTimes(3);
});

test('a random packet has up to a hundred words', () => {
  const send = vi.spyOn(network, 'sendMsg').mockReturnValue();
  // Just below 1, so the random length comes out at its largest: 2 bytes of opcode and 100 words
  // of 2 bytes make 202.
  host.random = () => 0.999999;
  network.call_rand_pkt();
  // Set back by hand, because restoreAllMocks does not undo a plain assignment.
  host.random = Math.random;
  expect(send.mock.lastCall![1].length).toBe(202);
});

test('opcodes have one value under every name', () => {
  expect(ProtocolCopy.MSG_GONGGUAN_TRIP_END).toBe(356);
  expect(Object.entries(opcodes).every(([name, opcode]) => (Protocol as any)[name] === opcode)).toBe(true);
  expect(network.getFuncName(opcodes.CMSG_DRAFT_FIGHT)).toBe('draft_fight');
  expect(network.getFuncName(0xffff)).toBeUndefined();
});
