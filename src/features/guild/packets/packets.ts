import { app } from '../../../core/app';
import { isMe } from '../../../objects/player/isMe';
import { TemplateStore } from '../../../templates/TemplateStore';
import type { GroupRedPacket, PacketMember } from '../records/GroupRedPacket';

/** Counts against what a member may open in a day. */
export const ORDINARY = 0;

export const dailyLimit = (): number => TemplateStore.getJt_configTempById(1)?.award_number_times ?? 0;

/** Where the player stands among those who have a share, -1 if he has none. */
export const ownPlace = ({ list }: GroupRedPacket): number => list.findIndex(({ guid }) => isMe(guid));

export const isEmptied = ({ list, reward }: GroupRedPacket): boolean => list.length >= reward.length;
export const isExpired = ({ index, endTime }: GroupRedPacket): boolean => index === 0 || endTime < app.now;

/** Those that the player can open now: no more ordinary ones than are left to him today. */
export function openable(packets: readonly GroupRedPacket[]): number[] {
  let left = dailyLimit() - app.player.GetJtGrabCount();
  return packets
    .filter((packet) => {
      const isOver = isExpired(packet) || isEmptied(packet) || ownPlace(packet) >= 0;
      if (isOver || packet.type !== ORDINARY) return !isOver;
      return left-- > 0;
    })
    .map(({ index }) => index);
}

export interface Share {
  readonly member: PacketMember;
  readonly item: number;
  readonly count: number;
  readonly isBest: boolean;
}

/** Who got what. The luckiest is known once nothing is left. */
export function sharesOf(packet: GroupRedPacket): Share[] {
  const { list, reward } = packet;
  const most = Math.max(...reward.map(([, count]) => count));
  const best = isEmptied(packet) ? reward.findIndex(([, count]) => count === most) : -1;
  return list
    .slice(0, reward.length)
    .map((member, i) => ({ member, item: reward[i][0], count: reward[i][1], isBest: i === best }));
}
