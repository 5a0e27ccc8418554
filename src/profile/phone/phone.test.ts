/*
 * Checks which lines the phone asks the server for, given a thread and the age of its last line. A
 * thread is written as JSON into the player's data, the check is run, and the line ids are read
 * from the requests. Asking does not add a line to the thread; only another write does.
 */
import { expect, test, vi } from 'vitest';
import { EngineEvent } from '../../engine/events/EngineEvent';
import { enterGame } from '../../testing/enterGame';
import { SystemId } from '../../ui/registry/SystemId';
import { StarMessage } from './StarMessage';

const [CALL, TALK, POST] = [StarMessage.TYPE_CALL, StarMessage.TYPE_MSG, StarMessage.TYPE_FRIEND];
/**
 * The first number of `chat` tells who speaks: 0 is the player, anything else an artist.
 */
const [player, artist] = [[0], [2]];

/**
 * Each talk has its purpose: 1 leads to a single line of the artist, 3 to one of the player, 4 to
 * a choice of two. 2 ends a talk, 7 is no chat line, and 8 is a post whose replies wait 0 and 30
 * seconds.
 */
const lines = [
  { id: 1, chat: artist, next: [2] },
  { id: 2, chat: artist, next: [], time: 0 },
  { id: 3, chat: artist, next: [5] },
  { id: 4, chat: artist, next: [5, 6] },
  { id: 5, chat: player, next: [] },
  { id: 6, chat: player, next: [] },
  { id: 7, msg_type: 2, next: [] },
  { id: 8, chat: artist, next: [], reply: [9, 10] },
  { id: 9, chat: artist, next: [], time: 0 },
  { id: 10, chat: artist, next: [], time: 30 },
];
/**
 * A line has msg_type 1 unless it names its own, as 7 does, because its fields are spread last.
 */
const tables = {
  tb_message: lines.map((line) => ({ msg_type: 1, ...line })),
  tb_opinion: [{ id: 1, opinion: 100, message_id: 7 }],
  tb_artist: [1, 2, 3].map((id) => ({ id, physical: 100 })),
};

/** A phone with one thread, whose last line is so many seconds old. */
function phone(thread: object, age = 0) {
  const game = enterGame(tables);
  // The time of the last line is set back by `age` seconds, and the fields of the thread follow,
  // so a case could still replace it.
  const write = (next: object) =>
    game.tell((server) =>
      server.player.SetFriendMsg(4, JSON.stringify({ time: game.now.serverTimeBys - age, ...next })),
    );
  write(thread);
  // Clears earlier requests first, so that only those of this check are returned. 4000 ms is the
  // full interval, so the check is not held back.
  const asked = () => {
    game.requests.length = 0;
    game.player.checkStarMessage(4000);
    return game.requests.map(([, , , line]) => line);
  };
  return { ...game, write, asked };
}

test.each([
  ['a line of the artist comes after its pause', { type: TALK, next: [1] }, 9, []],
  ['… and is asked for until it is there', { type: TALK, next: [1] }, 10, [2]],
  ['the player speaks for himself', { type: TALK, next: [3] }, 99, []],
  ['he chooses among answers', { type: TALK, next: [4] }, 99, []],
  ['a new talk follows the one that has ended', { type: TALK, next: [1, 2], pre: [1, 8] }, 3, [8]],
  ['… but not at once', { type: TALK, next: [1, 2], pre: [1, 8] }, 2, []],
  ['replies to a post come one by one', { type: POST, next: [8] }, 5, [9]],
  ['… or together', { type: POST, next: [8] }, 30, [9, 10]],
  ['a post that the player has still to send waits', { type: POST, next: [8], state: 0 }, 99, []],
  ['calls do not go on', { type: CALL, next: [1] }, 99, []],
  ['a line without a row is left out', { type: TALK, next: [77] }, 99, []],
])('%s', (_, thread, age, expected) => {
  expect(phone({ star_id: 2, ...thread }, age).asked()).toEqual(expected);
});

test('the phone asks once in four seconds', () => {
  const { player, requests } = phone({ type: TALK, next: [1] }, 10);
  // The last two steps add up to 4000 ms, which is when the phone may ask again.
  for (const ms of [16, 3900, 100]) player.checkStarMessage(ms);
  expect(requests).toHaveLength(2);
});

test('a reward for friendship is told of before anything else', () => {
  const { player, tell, asked, closed } = phone({ type: TALK, star_id: 2, next: [1, 2], pre: [8] }, 0);
  expect([asked(), player.checkStarFriendRed()]).toEqual([[], false]);
  tell(({ stars }) => {
    stars.SetStarId(1, 2);
    stars.SetStarFriendly(1, 100);
  });
  player.updateAllStarMessage();
  expect([asked(), player.checkStarFriendRed()]).toEqual([[7], true]);
  closed.add(SystemId.SYS_YRHY);
  expect(player.checkStarFriendRed()).toBe(false);
});

test('a thread keeps its lines when the server sends none, and is empty when the text is damaged', () => {
  const { player, write, tell } = phone({ type: TALK, star_id: 2, next: [1] });
  const [thread] = player.getStarMsgArr(TALK);
  const changed = vi.fn();
  thread.on(EngineEvent.CHANGE, null, changed);
  // Without `next` the old lines stay and CHANGE is not fired, although the artist and the red
  // count are updated.
  write({ type: TALK, star_id: 3 });
  expect([thread.starID, thread.nextArr, thread.redCount, changed.mock.calls.length]).toEqual([3, [1], 1, 0]);
  const report = vi.spyOn(console, 'error').mockReturnValue();
  // Text cut off in the middle cannot be parsed. It is reported once, and the thread is emptied to
  // type 0, so the list of talks no longer contains it.
  tell(({ player }) => player.SetFriendMsg(4, '{"type":'));
  expect(report).toHaveBeenCalledOnce();
  expect([thread.type, thread.nextArr, player.getStarMsgArr(TALK)]).toEqual([0, [], []]);
});
