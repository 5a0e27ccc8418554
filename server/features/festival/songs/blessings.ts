/*
 * Lets players ask friends or guild members for blessings and bless those who have asked them.
 * Four lists per player, kept as texts and keyed by guid, record invitations and blessings, both
 * sent and received. For a company that is found as a neighbour, the entry goes straight into its
 * own lists; the others are played by the server and answer after a delay. A new day clears the
 * lists except for invitations received that same day.
 */
import { readObject } from '../../../../src/core/readJson';
import { SocialData } from '../../../../src/objects/player/SocialData';
import { today } from '../../../game/clock';
import { everyDay } from '../../../game/everyDay';
import { on } from '../../../game/on';
import type { Player } from '../../../game/Player';
import { membersOf } from '../../guild/members';
import { describe, NPC, neighbour, type Person, personOf } from '../../social/people';

const Kind = { FRIENDS: 0, MEMBERS: 1 } as const;
const ALL = 1;
/** So many blessings help. */
const MOST = 4;
/** Companies of the server take their time, in milliseconds. */
const ROBOT_DELAY = 5000;

type List = 'SendInviteList' | 'GetInviteList' | 'SendZhuFuList' | 'GetZhuFuList';

/**
 * A list that holds nothing comes back as an empty map, so callers need no check of their own.
 */
const read = ({ data }: Player, list: List): Map<string, unknown> =>
  new Map(Object.entries(readObject(data[`GetMingQuBox${list}`]()) ?? {}));

/**
 * Replaces the whole list; an empty one is stored as an empty text, not as {}.
 */
function write({ data }: Player, list: List, entries: Map<string, unknown>): void {
  data[`SetMingQuBox${list}`](entries.size > 0 ? JSON.stringify(Object.fromEntries(entries)) : '');
}

/**
 * Reads the list afresh before writing, so several calls in a row keep one another's entries. The
 * same guid replaces its older entry.
 */
function add(player: Player, list: List, guid: string, entry: unknown): void {
  write(player, list, read(player, list).set(guid, entry));
}

/**
 * Places without a friend have an empty guid and are left out, as is the NPC.
 */
const friendsOf = ({ social }: Player): string[] =>
  Array.from({ length: SocialData.MAX_FRIEND }, (_, place) => social.GetFriendGuid(place)).filter(
    (guid) => guid !== '' && guid !== NPC,
  );
const colleaguesOf = ({ guild }: Player): string[] =>
  guild ? membersOf(guild).map((place) => guild.data.GetMemberGuid(place)) : [];

/**
 * Takes one blessing per company and four at most. With three in the list, the next one sets the
 * count to 4, and a fifth changes nothing.
 */
function bless(player: Player, { guid, head, name }: Person): void {
  const blessings = read(player, 'GetZhuFuList');
  if (blessings.size >= MOST || blessings.has(guid)) return;
  add(player, 'GetZhuFuList', guid, { head, name });
  player.data.SetMingQuZuFuCount(blessings.size + 1);
}

/**
 * The day is stored with the invitation, because it decides whether the entry outlives the
 * receiver's own change of day.
 */
function inviteFrom(player: Player, { guid, head, name, vip, force }: Person): void {
  add(player, 'GetInviteList', guid, { guid, head, name, vip, force, day: today() });
}

/** Friends may have asked before the player comes for the first time on a day. */
const invitedToday = (player: Player) =>
  new Map([...read(player, 'GetInviteList')].filter(([, one]) => (one as { day?: number }).day === today()));

everyDay((player) => {
  write(player, 'GetInviteList', invitedToday(player));
  for (const list of ['SendInviteList', 'SendZhuFuList', 'GetZhuFuList'] as const)
    write(player, list, new Map());
  player.data.SetMingQuZuFuCount(0);
  // One of the companies that the server plays asks each day.
  const [friend] = friendsOf(player).filter((guid) => !neighbour(player, guid));
  // There may be no such friend, and then nobody asks.
  const person = friend && personOf(player, friend);
  if (person) inviteFrom(player, person);
});

on('mingqu_invite_zhufu', (player, { opt_type, type, target_guid }) => {
  // Any other opt_type gives nobody to invite.
  const people =
    opt_type === Kind.FRIENDS ? friendsOf(player) : opt_type === Kind.MEMBERS ? colleaguesOf(player) : [];
  const invited = read(player, 'SendInviteList');
  const robots: [guid: string, person: Person][] = [];
  for (const guid of people) {
    const person = personOf(player, guid);
    // A single target has to be among the chosen people too; whoever was invited today is passed
    // over.
    if (!person || invited.has(guid) || (type !== ALL && guid !== target_guid)) continue;
    add(player, 'SendInviteList', guid, 1);
    const other = neighbour(player, guid);
    if (other) inviteFrom(other, describe(player));
    else robots.push([guid, person]);
  }
  if (robots.length === 0) return;
  setTimeout(() => {
    // Nobody answers the invitation of another day.
    const asked = read(player, 'SendInviteList');
    // The list is read again after the delay: if a new day has emptied it meanwhile, the guids are
    // gone and no blessing is given.
    for (const [guid, person] of robots) if (asked.has(guid)) bless(player, person);
    player.update();
  }, ROBOT_DELAY);
});

on('mingqu_zhufu', (player, { type, target_guid }) => {
  const blessed = read(player, 'SendZhuFuList');
  // Only companies that have asked can be blessed, each once a day. For one that the server plays,
  // the blessing is just noted as sent.
  for (const guid of read(player, 'GetInviteList').keys()) {
    if (blessed.has(guid) || (type !== ALL && guid !== target_guid)) continue;
    add(player, 'SendZhuFuList', guid, 1);
    const other = neighbour(player, guid);
    if (other) bless(other, describe(player));
  }
});
