import { readObject } from '../../../core/readJson';
import { EventDispatcher } from '../../../engine/events/EventDispatcher';
import type { JituanMainData } from '../../../objects/guild/JituanMainData';

/** Who sends a packet, or has taken a share of it. */
export interface PacketMember {
  readonly guid: string;
  readonly name: string;
  readonly head: string;
}

/** A red packet of the guild; with the index 0 there is none. It fires `CHANGE` with itself. */
export class GroupRedPacket extends EventDispatcher {
  /** By this it is asked for. */
  index = 0;
  starTime = 0;
  endTime = 0;
  own_info: PacketMember | undefined;
  /** Who has taken a share. */
  list: PacketMember[] = [];
  /** The shares, as [item, count]. */
  reward: (readonly [item: number, count: number])[] = [];
  item_id = 0;
  item_num = 0;
  desc = '';
  type = 0;

  constructor(private readonly place: number) {
    super();
  }

  read(guild: JituanMainData): void {
    const packet = readObject(guild.GetJiTuanRedPackeInfo(this.place)) ?? {};
    this.index = packet.index ?? 0;
    this.starTime = packet.start_time ?? 0;
    this.endTime = packet.end_time ?? 0;
    this.own_info = packet.own_info;
    this.list = Array.isArray(packet.list) ? packet.list : [];
    this.reward = Array.isArray(packet.reward) ? packet.reward : [];
    this.item_id = packet.item_id ?? 0;
    this.item_num = packet.item_num ?? 0;
    this.desc = packet.desc ?? '';
    this.type = packet.type ?? 0;
  }
}
