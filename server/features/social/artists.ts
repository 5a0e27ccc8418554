import type { Row } from '../../../src/templates/rows';
import { hasArtist } from '../../game/artists';
import { now } from '../../game/clock';
import { everyDay } from '../../game/everyDay';
import { follow } from '../../game/follow';
import { found } from '../../game/found';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';

const Thread = { CALL: 1, TALK: 2, POST: 3 } as const;
const DRAFT = 0;
const CHAT = 1;
/** The line with which the player sends his own post. */
const PUBLISH = 1;
/** What an answer of the player adds to the friendship. */
const KINDNESS = 5;
/** The phone has so many places: artists by their number, then posts and calls in the order of the tables. */
const PLACES = 50;
const [FIRST_ARTIST, POSTS, CALLS] = [2, 30, 46];

/** The secretary calls, and somebody whose cat wants to. */
const calls = [
  { star_id: 0, next: [18, 19, 20] },
  { star_id: 17, next: [12, 13, 14, 15, 16] },
];

interface PhoneThread {
  type: number;
  star_id: number;
  create_time: number;
  time: number;
  state: number;
  pre: number[];
  next: number[];
}

function write({ data }: Player, place: number, thread: Partial<PhoneThread>): void {
  const time = now();
  data.SetFriendMsg(
    place,
    JSON.stringify({ create_time: time, time, state: 1, pre: [], next: [], ...thread }),
  );
}

function read({ data }: Player, place: number): PhoneThread | undefined {
  const text = place < PLACES ? data.GetFriendMsg(place) : '';
  return text ? JSON.parse(text) : undefined;
}

let beginnings: Row<'tb_message'>[] | undefined;
/** The first lines of all threads of a type. */
const begin = (type: number): Row<'tb_message'>[] => {
  beginnings ??= TemplateStore.data.tb_message.filter((row) => row.type > 0);
  return beginnings.filter((row) => row.type === type);
};

/** Artists write as soon as they are in the company, and again when they have become friends. */
follow((player) => {
  for (const { id, touch: artist, parameter: friendship } of begin(Thread.TALK)) {
    if (!hasArtist(player, artist) || player.stars.GetStarFriendly(artist - 1) < friendship) continue;
    const place = artist - FIRST_ARTIST;
    if (!player.data.GetFriendMsg(place))
      write(player, place, { type: Thread.TALK, star_id: artist, next: [id] });
    else if (friendship > 0) {
      const thread = read(player, place)!;
      if (!thread.pre.includes(id) && !thread.next.includes(id))
        write(player, place, { ...thread, pre: [...thread.pre, id] });
    }
  }
});

/** Puts a post on the phone; the player sends his own ones himself. */
function post(player: Player, i: number): void {
  const { id, touch } = begin(Thread.POST)[i];
  write(player, POSTS + i, { type: Thread.POST, star_id: touch, state: touch ? 1 : DRAFT, next: [id] });
}

/** Nobody hears from an artist of another company. */
const isHeard = (player: Player, artist: number): boolean => artist === 0 || hasArtist(player, artist);

function call(player: Player, place: number, { star_id, next }: Pick<PhoneThread, 'star_id' | 'next'>): void {
  if (isHeard(player, star_id) && !player.data.GetFriendMsg(CALLS + place))
    write(player, CALLS + place, { type: Thread.CALL, star_id, next });
}

/** Each day brings a post that has not been there yet, and the calls of whoever has come. */
everyDay((player) => {
  const next = begin(Thread.POST).findIndex(
    ({ touch }, i) => !player.data.GetFriendMsg(POSTS + i) && isHeard(player, touch),
  );
  if (next >= 0) post(player, next);
  calls.forEach((one, place) => {
    call(player, place, one);
  });
});

found((player, isGrown) => {
  if (!isGrown) return;
  begin(Thread.POST).forEach(({ touch }, i) => {
    if (isHeard(player, touch)) post(player, i);
  });
});

/** Whether a line can follow in a thread. */
function follows({ stars }: Player, { star_id, pre, next }: PhoneThread, line: number): boolean {
  const rows = next.map((id) => TemplateStore.getMessageTempById(id)).filter((row) => row !== null);
  const last = rows.filter(({ msg_type }) => msg_type === CHAT).at(-1);
  const hasGift = TemplateStore.data.tb_opinion.some(
    ({ message_id, opinion }) =>
      message_id === line && star_id > 0 && stars.GetStarFriendly(star_id - 1) >= opinion,
  );
  return hasGift || pre.includes(line) || !!last?.next.includes(line) || !!rows[0]?.reply.includes(line);
}

on('star_msg', (player, { index, id }) => {
  const thread = read(player, index);
  if (!thread || thread.type === Thread.CALL) return;
  if (thread.state === DRAFT) {
    if (id === PUBLISH) write(player, index, { ...thread, state: 1, create_time: now(), time: now() });
    return;
  }
  if (thread.next.includes(id) || !follows(player, thread, id)) return;
  const { star_id, pre, next } = thread;
  write(player, index, {
    ...thread,
    time: now(),
    pre: pre.filter((line) => line !== id),
    next: [...next, id],
  });
  const isAnswer = TemplateStore.getMessageTempById(id)?.chat[0] === 0;
  if (isAnswer && hasArtist(player, star_id))
    player.stars.SetStarFriendly(star_id - 1, player.stars.GetStarFriendly(star_id - 1) + KINDNESS);
});
