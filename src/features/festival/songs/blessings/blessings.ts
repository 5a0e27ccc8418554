import { app } from '../../../../core/app';
import { readObject } from '../../../../core/readJson';
import { isMe } from '../../../../objects/player/isMe';

// Who can still be asked to bless the music boxes of the company, and whom it can bless in turn.

const NPC = 'npc';
/** Whether the text of a list names somebody. */
const names = (list: string, guid: string): boolean => {
  const all = readObject(list);
  return !!all && Object.hasOwn(all, guid) && !!all[guid];
};

/** The built-in friend and the player himself bless nobody. */
export const isOther = (guid: string): boolean => guid !== '' && guid !== NPC && !isMe(guid);

export const isInvited = (guid: string): boolean =>
  names(app.player.GetMingQuBoxSendInviteList(), guid) ||
  (!isOther(guid) && app.player.GetMingQuBoxSendInviteList() !== '');
export const isBlessed = (guid: string): boolean => names(app.player.GetMingQuBoxSendZhuFuList(), guid);

const canInvite = (people: readonly { guid: string }[] = []): boolean =>
  people.some(({ guid }) => isOther(guid) && !isInvited(guid));

export const canInviteFriend = (): boolean => canInvite(app.socialMgr.friendInfoArr);
export const canInviteMember = (): boolean => canInvite(app.groupMgr.allMember);

/** Somebody who has asked the player for a blessing. The texts come from his client. */
export interface Inviter {
  readonly guid: string;
  readonly head: string;
  readonly name: string;
  readonly vip: number;
  readonly force: number;
}

export const inviters = (): Inviter[] =>
  Object.values(readObject(app.player.GetMingQuBoxGetInviteList()) ?? {}).flatMap((one) => {
    const { guid = '', head = '', name = '', vip = 0, force = 0 } = one ?? {};
    return isOther(`${guid}`)
      ? {
          guid: `${guid}`,
          head: `${head}`,
          name: `${name}`,
          vip: Number(vip) || 0,
          force: Number(force) || 0,
        }
      : [];
  });

export const canBless = (): boolean => inviters().some(({ guid }) => !isBlessed(guid));
