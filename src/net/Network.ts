import { ByteArray } from '../core/ByteArray';
import { logd, loge } from '../core/log';
import { AppConfig } from '../core/platform/AppConfig';
import { canDebug } from '../core/settings';
import { EngineEvent } from '../engine/events/EngineEvent';
import { FlowInfo } from './FlowInfo';
import { HandlerList } from './HandlerList';
import { OpenQuestions } from './OpenQuestions';
import { PacketEncipher } from './PacketEncipher';
import type { MessageName, MessageRecord, Opcode } from './protocol/codec';
import { Protocol, SOCKET_CLOSE, SOCKET_ERROR, SOCKET_OPEN } from './protocol/Protocol';
import { WXTool } from './WXTool';

type Payload<K extends string> = K extends MessageName ? MessageRecord<K> : any;

/**
 * The one connection to the game server. Requests go out through its writers; whatever comes in reaches the
 * handlers of its opcode, which outlive the connection.
 */
export class Network extends Protocol {
  /** Fired with the network when a packet is lost because there is no connection. */
  static readonly SEND_MSG_NOT_CONNECTED = 'SEND_MSG_NOT_CONNECTED';
  /** Holds the frame that is being read: a handler that gets it must not keep it. */
  private static readonly sBytes = new ByteArray();

  sendFlowInfo: FlowInfo | undefined;
  receiveFlowInfo: FlowInfo | undefined;
  /** The opcodes of the last packets sent, while traffic is counted. */
  readonly sendRecordData: number[] = [];

  private address = '';
  private port: number | string = 0;
  private sid: number | string = '';
  private encipher = new PacketEncipher();
  private readonly handlers = new Map<number, HandlerList>();
  private readonly questions = new OpenQuestions();

  constructor(readonly name: string) {
    super();
    this.on(EngineEvent.OPEN, this, this.disptchHanlder, [SOCKET_OPEN]);
    this.on(EngineEvent.CLOSE, this, this.disptchHanlder, [SOCKET_CLOSE]);
    this.on(EngineEvent.ERROR, this, this.disptchHanlder, [SOCKET_ERROR]);
    this.on(EngineEvent.MESSAGE, this, this.onMessageReveived);
  }

  setRemotePoint(address: string, port: number | string, sid: number | string): void {
    this.address = address;
    this.port = port;
    this.sid = sid;
  }

  /** Does nothing while connected; an attempt that is still opening is given up for the new one. */
  connect(): void {
    if (this.connected) return;
    if (!this.address || !Number(this.port) || !this.sid) {
      loge('请先设置IP及端口sid');
      return;
    }
    this.encipher = new PacketEncipher();
    if (canDebug && AppConfig.isDebug && WXTool.TYPE_SERVER_LISET === 'debug')
      this.openAt(this.address, this.port);
    else this.openUrl(`wss://${this.address}:${this.port}/s${this.sid}`);
  }

  /** The player is back after a lost line: what he wanted to know meanwhile is asked again. */
  askAgain(): void {
    for (const { opcode, packet } of this.questions.take()) this.sendMsg(opcode, new ByteArray(packet));
  }

  /** Another player has come. */
  forgetQuestions(): void {
    this.questions.take();
  }

  override sendMsg(opcode: number, stream: ByteArray): void {
    this.questions.add(opcode, stream.buffer);
    if (!this.connected) {
      this.event(Network.SEND_MSG_NOT_CONNECTED, this);
      return;
    }
    this.encipher.encipher_encode(stream);
    const packet = stream.buffer as Uint8Array<ArrayBuffer>;
    this.send(packet);
    if (this.sendFlowInfo) {
      this.sendFlowInfo.add(opcode, packet);
      if (this.sendRecordData.push(opcode) > 10) this.sendRecordData.shift();
    }
    logd(this.name, 'sendMsg:', this.address, this.port, opcode);
  }

  /**
   * The method gets the opcode, the message and the extra arguments. Registering it twice changes nothing.
   */
  addHanlder<K extends string, C>(
    opcode: Opcode<K>,
    caller: C,
    method: (this: C, opcode: number, message: Payload<K>, ...args: any[]) => unknown,
    ...args: unknown[]
  ): void {
    let list = this.handlers.get(opcode);
    if (!list) {
      list = new HandlerList();
      this.handlers.set(opcode, list);
    }
    list.add(caller, method, args.length > 0 ? args : undefined);
  }

  removeHanlder<C>(opcode: number, caller: C, method: (this: C, ...args: any[]) => unknown): void {
    this.handlers.get(opcode)?.remove(caller, method);
  }

  disptchHanlder(opcode: number, payload: unknown): void {
    this.handlers.get(opcode)?.run(opcode, payload);
  }

  onMessageReveived(data: unknown): void {
    if (!(data instanceof ArrayBuffer)) {
      if (typeof data === 'string') logd('Network:onMessageReveived', data);
      else logd('Network:onMessageReveived msg type unknow');
      return;
    }
    const stream = Network.sBytes;
    stream.setdata(data);
    let opcode = -1;
    let message: object | undefined;
    try {
      opcode = stream.readUint16();
      message = this.readPacket(opcode, stream);
    } catch {
      loge(this.name, 'dropped a frame of', data.byteLength, 'bytes, opcode', opcode);
      return;
    }
    this.receiveFlowInfo?.add(opcode, data);
    this.questions.answer(opcode);
    this.disptchHanlder(opcode, message ?? stream);
  }

  get flowStatistics(): boolean {
    return this.sendFlowInfo !== undefined;
  }

  /** Counts the traffic from now on, or no longer. */
  set flowStatistics(wanted: boolean) {
    this.sendFlowInfo = wanted ? new FlowInfo() : undefined;
    this.receiveFlowInfo = wanted ? new FlowInfo() : undefined;
    this.sendRecordData.length = 0;
  }
}
