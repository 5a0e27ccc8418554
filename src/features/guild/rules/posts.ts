import { JituanMainData } from '../../../objects/guild/JituanMainData';

const { JITUAN_CEO: chairman, JITUAN_PS_MANAGER: vice, JITUAN_SC_MANAGER: elite } = JituanMainData;

/** What a member may do by his post. The server checks it again. */
const permissions = {
  /** Rename the guild, write its notice, appoint, and choose how others join. */
  lead: [chairman],
  /** Upgrade buildings, publish policies, open the banquet, arrange the battle. */
  manage: [chairman, vice],
  /** Remove members below his own post. */
  remove: [chairman, vice],
  /** Decide on applications. */
  admit: [chairman, vice, elite],
} satisfies Record<string, readonly number[]>;

export type Permission = keyof typeof permissions;

export const allows = (post: number | undefined, action: Permission): boolean =>
  post !== undefined && (permissions[action] as readonly number[]).includes(post);

/** How many may hold a post. */
export const seats: Readonly<Record<number, number>> = { [chairman]: 1, [vice]: 2, [elite]: 5 };

/** Stands for a plain member, whose post is 0, in the list of appointments and in the table of posts. */
export const MEMBER_CHOICE = 4;

/** The posts by their number, then that choice. */
export const postNames = ['成员', '会长', '副会长', '精英', '成员'] as const;
