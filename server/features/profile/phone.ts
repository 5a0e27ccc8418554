/*
 * Keeps the threads on a company's phone, each as JSON text in a slot of the player's data. A
 * company gets its first threads when it is founded; after that star_msg reads a thread, checks
 * the line that the player picked, and writes the whole thread back. The list next holds the lines
 * said so far, in their order.
 */
import { now } from '../../game/clock';
import { found } from '../../game/found';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';

const Thread = { CALL: 1, TALK: 2, POST: 3 } as const;
/** The line with which the player sends his own post. */
const PUBLISH = 1;

interface PhoneThread {
  type: number;
  star_id: number;
  create_time: number;
  time: number;
  state: number;
  pre: number[];
  next: number[];
}

/**
 * The given fields come last and win over the defaults, so an existing thread keeps its
 * create_time when it is written again.
 */
function write({ data }: Player, index: number, thread: Partial<PhoneThread>): void {
  const time = now();
  data.SetFriendMsg(
    index,
    JSON.stringify({ create_time: time, time, state: 1, pre: [], next: [], ...thread }),
  );
}

found((player, isGrown) => {
  write(player, 0, { type: Thread.TALK, star_id: 2, next: [1] });
  if (!isGrown) return;
  write(player, 1, { type: Thread.TALK, star_id: 10, next: [8] });
  write(player, 2, { type: Thread.POST, star_id: 15, next: [19] });
  write(player, 3, { type: Thread.POST, star_id: 3, state: 0, next: [19] });
  write(player, 4, { type: Thread.CALL, star_id: 4, next: [1, 2] });
});

/** Whether a line can follow in a thread. */
function follows({ stars }: Player, { star_id, pre, next }: PhoneThread, line: number): boolean {
  const rows = next.map((id) => TemplateStore.getMessageTempById(id)).filter((row) => row !== null);
  const last = rows.filter(({ msg_type }) => msg_type === 1).at(-1);
  const hasGift = TemplateStore.data.tb_opinion.some(
    ({ message_id, opinion }) => message_id === line && stars.GetStarFriendly(star_id - 1) >= opinion,
  );
  // A line may follow in four ways: friendship has unlocked it, pre lists it, the last said line
  // of msg_type 1 leads to it, or the first line has it as a reply.
  return hasGift || pre.includes(line) || !!last?.next.includes(line) || !!rows[0]?.reply.includes(line);
}

on('star_msg', (player, { index, id }) => {
  const text = player.data.GetFriendMsg(index);
  if (!text) return;
  const thread: PhoneThread = JSON.parse(text);
  // A post that is not sent yet takes nothing but PUBLISH, which starts its times anew and is not
  // added to next.
  if (thread.state === 0) {
    if (id === PUBLISH) write(player, index, { ...thread, state: 1, create_time: now(), time: now() });
    return;
  }
  // A line can be said once in a thread; repeating it changes nothing.
  if (thread.next.includes(id) || !follows(player, thread, id)) return;
  write(player, index, { ...thread, time: now(), next: [...thread.next, id] });
});
