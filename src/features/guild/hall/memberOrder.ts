import { sameGuid } from '../../../objects/guild/sameGuid';
import type { GroupMember } from '../records/GroupMember';
import { MEMBER_CHOICE } from '../rules/posts';

/** Members by their post; of the same post the player himself, those who are online, and who has done more. */
export function memberOrder(members: readonly GroupMember[], own: string): GroupMember[] {
  const rank = (member: GroupMember) => [
    member.post || MEMBER_CHOICE,
    sameGuid(member.guid, own) ? 0 : 1,
    member.isOnline ? 0 : 1,
    -member.totalStock,
  ];
  return [...members].sort((a, b) => {
    const others = rank(b);
    return rank(a).reduce((order, value, i) => order || value - others[i], 0);
  });
}
