import { sameGuid } from '../../../objects/guild/sameGuid';
import type { GroupRedPacket } from '../records/GroupRedPacket';

type Packet = Pick<GroupRedPacket, 'index' | 'list' | 'reward' | 'starTime' | 'endTime' | 'type'>;

interface Member {
  readonly guid: string;
  /** When he has joined the guild. */
  readonly joined: number;
  /** He has taken as many of the common packets as a day allows. */
  readonly hasAll: boolean;
  readonly now: number;
}

const COMMON = 0;

/** The packets of which a member may take a share. */
export const openPackets = <P extends Packet>(
  packets: readonly P[],
  { guid, joined, hasAll, now }: Member,
): P[] =>
  packets.filter(
    ({ index, list, reward, starTime, endTime, type }) =>
      index !== 0 &&
      list.length < reward.length &&
      joined <= starTime &&
      !(hasAll && type === COMMON) &&
      endTime >= now &&
      !list.some((one) => sameGuid(one.guid, guid)),
  );
