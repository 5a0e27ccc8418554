/*
 * Keeps friend lists, applications, daily gifts and private chats, for friends who are players and
 * for companies that the server plays. Handlers look somebody up with `neighbour` or `personOf`,
 * then change numbered places in the player's `social` data, where an empty guid means a free
 * place. A friendship between two players is stored in both lists, so accepting and parting change
 * both sides. For the server's companies, `asked` holds pending applications and a timer answers
 * in their stead. Unread lines and today's gifts lie in the player's memory, while bits for each
 * friend tell what was given and what waits.
 */
import { itemIds } from '../../../content/tables/ids';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { SocialData } from '../../../src/objects/player/SocialData';
import { now } from '../../game/clock';
import { count } from '../../game/deeds';
import { everyDay } from '../../game/everyDay';
import { found } from '../../game/found';
import { give } from '../../game/goods';
import { pick, shuffled } from '../../game/luck';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { world } from '../../game/world';
import { describe, NPC, neighbour, type Person, personOf, robots } from './people';

const { MAX_FRIEND, MAX_APPLY, FRIEND_BIT_GIVE, FRIEND_BIT_GET, FRIEND_BIT_IS_MSG } = SocialData;
const { OPRATE_SOCIAL } = OprateCode;
/**
 * Bits that belong to one friend. All friends share one row of bits, so flag 1 of place 2 is bit 2
 * * 32 + 1 = 65.
 */
const FLAGS = 32;
/**
 * The `type` of a gift request that gives; any other value takes.
 */
const SEND = 1;
/** Friendship coins in a gift. */
const GIFT = 10;
/** People whom the server recommends or finds at once. */
const [RECOMMENDED, FOUND] = [8, 20];
/** What a line holds, and the seconds until the next one. The client's clock may be up to one early. */
const [LETTERS, PAUSE] = [50, 4];
/** So many lines of each friend wait for a player who is away. */
const WAITING = 30;
/** Companies of the server take their time, in milliseconds. */
const ROBOT_DELAY = 3000;
const answers = [
  '哈哈，我也这么觉得！',
  '你的新唱片真好听！',
  '改天一起去看演唱会吧～',
  '今天的礼物收到了吗？[微笑]',
];

interface Letter {
  talk_guid: string;
  talk_titles: number;
  message: string;
  time: number;
}

/**
 * Both may be absent until something is first stored, so readers use `?.` and `??`.
 */
declare module '../../game/Player' {
  interface Memory {
    /** What friends have written and the player has not read yet, by friend. */
    letters: Record<string, Letter[]>;
    /** Whom the player has given something today: it counts also after they have parted. */
    gifted: readonly string[];
  }
}

/** The companies of the server that think about an application. */
const asked = new WeakMap<Player, Set<string>>();
/**
 * One pause covers all friends together. Somebody without an entry counts as having spoken at 0,
 * so his first line passes.
 */
const lastSaid = new WeakMap<Player, number>();

const places = (count: number) => Array.from({ length: count }, (_, i) => i);
/** The place of somebody among the friends or the applications, -1 for none; that of "" is free. */
const friendAt = ({ social }: Player, guid: string): number =>
  places(MAX_FRIEND).findIndex((place) => social.GetFriendGuid(place) === guid);
const applicationAt = ({ social }: Player, guid: string): number =>
  places(MAX_APPLY).findIndex((place) => social.GetApplyGuid(place) === guid);
/**
 * Without the check for "", any free place would make "" look like a friend.
 */
const isFriend = (player: Player, guid: string): boolean => guid !== '' && friendAt(player, guid) >= 0;

/**
 * Gives the taken places, not the guids, because the bits are found by place.
 */
const friendsOf = (player: Player): number[] =>
  places(MAX_FRIEND).filter((place) => player.social.GetFriendGuid(place) !== '');
const has = ({ social }: Player, place: number, flag: number) => social.GetFriendBit(FLAGS * place + flag);
const mark = ({ social }: Player, place: number, flag: number, value: boolean) =>
  social.SetFriendBit(FLAGS * place + flag, value);

/** Writes somebody into a place of the list. */
function write({ social }: Player, list: 'Friend' | 'Apply', place: number, person: Person): void {
  // The list's name completes the setter's name: 'Apply' calls `SetApplyName`, 'Friend' calls
  // `SetFriendName`.
  social[`Set${list}Name`](place, person.name);
  social[`Set${list}Head`](place, person.head);
  social[`Set${list}Sex`](place, person.sex);
  social[`Set${list}Vip`](place, person.vip);
  social[`Set${list}JieQu`](place, person.jiequ);
  social[`Set${list}Force`](place, person.force);
  social[`Set${list}Titles`](place, person.titles);
  // The guid is what makes the place count as taken.
  social[`Set${list}Guid`](place, person.guid);
}

/**
 * Does nothing when the list is full and does not look for duplicates; `applyTo` checks both
 * beforehand to give an answer.
 */
function apply(player: Player, person: Person): void {
  const place = applicationAt(player, '');
  if (place < 0) return;
  write(player, 'Apply', place, person);
  player.social.SetApplyTime(place, now());
}

function dropApplication(player: Player, guid: string): void {
  const place = guid ? applicationAt(player, guid) : -1;
  // Clearing the guid is enough to free the place; the other fields stay until `write` replaces
  // them.
  if (place >= 0) player.social.SetApplyGuid(place, '');
}

/**
 * Changes this player's list only, so for two players it has to be called once for each. The
 * application goes even if they are friends already or no place is free.
 */
function befriend(player: Player, person: Person): void {
  dropApplication(player, person.guid);
  const place = friendAt(player, '');
  if (place < 0 || isFriend(player, person.guid)) return;
  // Parting leaves the bits of the former friend behind, so all 32 are cleared before the newcomer
  // gets the place.
  for (let flag = 0; flag < FLAGS; flag++) mark(player, place, flag, false);
  // Restores the mark for somebody who was given a gift earlier today, so that parting and
  // returning does not allow a second one.
  mark(player, place, FRIEND_BIT_GIVE, !!player.memory.gifted?.includes(person.guid));
  write(player, 'Friend', place, person);
}

/**
 * Like `befriend`, this handles one side. Unread lines from that friend go too.
 */
function part(player: Player, guid: string): void {
  if (!isFriend(player, guid)) return;
  player.social.SetFriendGuid(friendAt(player, guid), '');
  delete player.memory.letters?.[guid];
}

found((player) => {
  // `personOf` knows `NPC` without any player being there, hence the `!`.
  for (const person of [personOf(player, NPC)!, ...robots.slice(0, 3)]) befriend(player, person);
  for (const person of robots.slice(3, 5)) apply(player, person);
});

everyDay((player) => {
  player.data.SetGiftCount(0);
  // The list and the bits must be reset together, since `befriend` sets the bit from the list. A
  // gift not yet taken keeps its mark.
  player.memory.gifted = [];
  for (const place of friendsOf(player)) {
    mark(player, place, FRIEND_BIT_GIVE, false);
    // Players give for themselves.
    if (!neighbour(player, player.social.GetFriendGuid(place))) mark(player, place, FRIEND_BIT_GET, true);
  }
});

// The lists hold copies of name, head, force and so on, which this renews. Whoever can't be found
// keeps the old copy, and the bits are not touched.
on('update_friend', (player) => {
  for (const place of friendsOf(player)) {
    const person = personOf(player, player.social.GetFriendGuid(place));
    if (person) write(player, 'Friend', place, person);
  }
  for (const place of places(MAX_APPLY)) {
    const guid = player.social.GetApplyGuid(place);
    const person = guid && personOf(player, guid);
    if (person) write(player, 'Apply', place, person);
  }
});

// Finding each other.

function tellPeople(
  player: Player,
  answer: 'commend_friend' | 'find_friend',
  people: readonly Person[],
): void {
  const own = `${player.id}`;
  const list = people.map((person) => {
    const other = neighbour(player, person.guid);
    // An application to a player lies in that player's own list; one to a company of the server is
    // known only to `asked`.
    const isApplied = other ? applicationAt(other, own) >= 0 : !!asked.get(player)?.has(person.guid);
    return { ...person, is_apply: Number(isApplied), is_friend: Number(isFriend(player, person.guid)) };
  });
  if (answer === 'commend_friend') player.send(answer, JSON.stringify(list), 0);
  else player.send(answer, JSON.stringify(list));
}

on('commend_friend', (player) => {
  const strangers = (people: readonly Person[]) =>
    shuffled(people.filter(({ guid }) => !isFriend(player, guid)));
  // Those whom somebody plays come first.
  const people = [...strangers(world.others(player).map(describe)), ...strangers(robots)];
  // With three strangers among the players, five companies of the server fill up the eight.
  tellPeople(player, 'commend_friend', people.slice(0, RECOMMENDED));
});

on('find_friend', (player, { data }) => {
  const text = data.trim();
  // "#12" finds exactly the guid 12, while "12" finds names that contain it. Upper and lower case
  // count as different, and an empty text finds nobody.
  const isWanted = (guid: string, name: string) =>
    text.startsWith('#') ? guid === text.slice(1) : text !== '' && name.includes(text);
  const people = [
    ...world
      .others(player)
      .filter(({ id, name }) => isWanted(`${id}`, name))
      .map(describe),
    ...robots.filter(({ guid, name }) => isWanted(guid, name)),
  ];
  if (people.length > 0) tellPeople(player, 'find_friend', people.slice(0, FOUND));
  else player.tell(OPRATE_SOCIAL, OprateCode.OPRATE_SOCIAL_CANT_FIND_FRIEND);
});

// Becoming friends.

/** The player asks somebody to become his friend. Returns what has come of it. */
function applyTo(player: Player, guid: string): number {
  const other = neighbour(player, guid);
  const own = `${player.id}`;
  const waiting = asked.get(player) ?? new Set();
  asked.set(player, waiting);
  if (isFriend(player, guid)) return OprateCode.OPRATE_SOCIAL_IS_FRIEND;
  // The applicant needs a free place himself, or an acceptance could not be stored on his side.
  if (friendAt(player, '') < 0) return OprateCode.OPRATE_SOCIAL_FRIEND_MAX;
  if (other) {
    // Checked before the room for applications, so that a repeated application to a full list is
    // still reported as a repeated one.
    if (applicationAt(other, own) >= 0) return OprateCode.OPRATE_SOCIAL_IS_APPLY;
    if (applicationAt(other, '') < 0) return OprateCode.OPRATE_SOCIAL_APPLY_FRIEND_MAX;
    apply(other, describe(player));
  } else {
    const person = personOf(player, guid);
    if (!person) return OprateCode.OPRATE_SOCIAL_CANT_FIND_FRIEND;
    if (waiting.has(guid)) return OprateCode.OPRATE_SOCIAL_IS_APPLY;
    // Keeps a second request from starting a second timer; the timer removes the entry again.
    waiting.add(guid);
    setTimeout(() => {
      waiting.delete(guid);
      // The list may have changed during the delay, so `befriend` checks again for a free place
      // and for an existing friendship.
      befriend(player, person);
      player.update();
    }, ROBOT_DELAY);
  }
  return OprateCode.OPRATE_SOCIAL_APPLY_FRIEND_SUSSESS;
}

// Despite its name, `guid_list` is taken here as a single guid; `add_friend` splits it.
on('apply_friend', (player, { guid_list }) => player.tell(OPRATE_SOCIAL, applyTo(player, guid_list)));

// Whoever has not applied himself, as the sender of a red packet, is asked first.
on('add_friend', (player, { guid_list }) => {
  // "5|5|7" handles 5 once and then 7. An empty text gives one empty guid, which passes through
  // without effect.
  for (const guid of new Set(guid_list.split('|', MAX_APPLY))) {
    const other = neighbour(player, guid);
    const person = personOf(player, guid);
    // The order of the cases matters: without an application one is sent, and an application from
    // somebody who can't be found is dropped. When either list is full, the application stays for
    // later.
    if (guid && applicationAt(player, guid) < 0) player.tell(OPRATE_SOCIAL, applyTo(player, guid));
    else if (!person) dropApplication(player, guid);
    else if (friendAt(player, '') < 0) player.tell(OPRATE_SOCIAL, OprateCode.OPRATE_SOCIAL_FRIEND_MAX);
    else if (other && friendAt(other, '') < 0)
      player.tell(OPRATE_SOCIAL, OprateCode.OPRATE_SOCIAL_OTHER_FRIEND_MAX);
    else {
      befriend(player, person);
      // A company of the server has no `other`, so its friendship is stored on the player's side
      // alone.
      if (other) befriend(other, describe(player));
      player.tell(OPRATE_SOCIAL, OprateCode.OPRATE_SOCIAL_ADD_FRIEND_SUSSESS);
    }
  }
});

on('reject_friend', (player, { guid_list: guid }) => dropApplication(player, guid));

on('del_friend', (player, { guid_list: guid }) => {
  if (!isFriend(player, guid) || guid === NPC) return;
  part(player, guid);
  const other = neighbour(player, guid);
  if (other) part(other, `${player.id}`);
  player.tell(OPRATE_SOCIAL, OprateCode.OPRATE_SOCIAL_DEL_FRIEND_SUSSESS);
});

// Gifts.

on('gift_friend', (player, { guid, type }) => {
  // An empty guid means all friends.
  const wanted = friendsOf(player).filter((place) => !guid || player.social.GetFriendGuid(place) === guid);
  if (type === SEND) sendGifts(player, wanted);
  else takeGifts(player, wanted);
});

function sendGifts(player: Player, wanted: readonly number[]): void {
  // Friends who were given something today are passed over, so a repeated request ends below
  // without an answer.
  const friends = wanted.filter((place) => !has(player, place, FRIEND_BIT_GIVE));
  for (const place of friends) {
    mark(player, place, FRIEND_BIT_GIVE, true);
    const guid = player.social.GetFriendGuid(place);
    player.memory.gifted = [...(player.memory.gifted ?? []), guid];
    const other = neighbour(player, guid);
    const own = other ? friendAt(other, `${player.id}`) : -1;
    // The mark belongs in the friend's data, at the place where he keeps this player, which may
    // differ from `place`.
    if (other && own >= 0) mark(other, own, FRIEND_BIT_GET, true);
  }
  if (friends.length === 0) return;
  count(player, 'gifting', friends.length);
  player.tell(OPRATE_SOCIAL, OprateCode.OPRATE_SOCIAL_GIVE_GIFT_SUCCESS);
}

function takeGifts(player: Player, wanted: readonly number[]): void {
  const { data } = player;
  const left = TemplateStore.getConfigTempById(1)!.daily_present_top - data.GetGiftCount();
  const waiting = wanted.filter((place) => has(player, place, FRIEND_BIT_GET));
  // With 18 taken of 20 and four waiting, two are taken and the others keep their mark. A negative
  // `left` must become 0, because `slice(0, -1)` would take all but the last.
  const taken = waiting.slice(0, Math.max(left, 0));
  if (waiting.length > 0 && taken.length === 0) player.tell(OPRATE_SOCIAL, OprateCode.OPRATE_SOCIAL_GIFT_MAX);
  if (taken.length === 0) return;
  for (const place of taken) mark(player, place, FRIEND_BIT_GET, false);
  data.SetGiftCount(data.GetGiftCount() + taken.length);
  give(player, [itemIds.friendship, GIFT * taken.length]);
  // The answer lists three numbers for each gift, although `give` hands the coins over as one sum.
  const gifts = taken.flatMap(() => [itemIds.friendship, GIFT, 0]);
  player.tell(OPRATE_SOCIAL, OprateCode.OPRATE_SOCIAL_GET_GIFT_SUCCESS, JSON.stringify(gifts));
}

// Private chats.

/** Puts a line where the player will find it. */
function deliver(player: Player, friend: string, letter: Letter): void {
  if (!isFriend(player, friend)) return;
  player.memory.letters ??= {};
  const { letters } = player.memory;
  // Once thirty lines wait, a new one pushes out the oldest.
  letters[friend] = [...(letters[friend] ?? []), letter].slice(-WAITING);
  mark(player, friendAt(player, friend), FRIEND_BIT_IS_MSG, true);
}

on('friend_chat', (player, { guid, message }) => {
  // After a line at second 100, one at 103 is refused and one at 104 passes.
  const isTooSoon = now() - (lastSaid.get(player) ?? 0) < PAUSE;
  if (!isFriend(player, guid) || guid === NPC || isTooSoon) return;
  // Spreading counts code points, so an emoji made of two UTF-16 units counts once.
  if (!message.trim() || [...message].length > LETTERS) return;
  // Set after all the checks, so a refused line does not prolong the pause.
  lastSaid.set(player, now());
  const own = `${player.id}`;
  const letter = { talk_guid: own, talk_titles: player.data.GetTitlesId(), message, time: now() };
  player.send('query_message', guid, JSON.stringify([letter]));
  const other = neighbour(player, guid);
  if (other) {
    deliver(other, own, letter);
    return;
  }
  setTimeout(() => {
    const answer = pick(answers);
    // `deliver` checks the friendship again, so nothing arrives if they have parted during the
    // delay.
    deliver(player, guid, { talk_guid: guid, talk_titles: 0, message: answer, time: now() });
    player.update();
  }, ROBOT_DELAY);
});

on('query_message', (player, { guid }) => {
  if (!isFriend(player, guid)) return;
  const letters = player.memory.letters?.[guid] ?? [];
  // Fetching empties the store, so the same lines are not handed out twice; a further query gets
  // an empty list.
  delete player.memory.letters?.[guid];
  mark(player, friendAt(player, guid), FRIEND_BIT_IS_MSG, false);
  player.send('query_message', guid, JSON.stringify(letters));
});
