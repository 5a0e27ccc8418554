import { TemplateStore } from '../../templates/TemplateStore';
import { isArtistLine, StarMessage } from './StarMessage';

/** Seconds that the artist takes for a line that names no time, and before a new talk. */
const USUAL_PAUSE = 10;
const NEW_TALK_PAUSE = 3;

/** The lines that come next by themselves. `rewards` are steps of friendship that the player has reached. */
export function dueLines(thread: StarMessage, now: number, rewards: readonly number[]): number[] {
  const { type, state, isEnd } = thread;
  const since = now - thread.lastTime;
  if (state === 0) return [];
  if (type === StarMessage.TYPE_FRIEND) return [...dueReplies(thread, since), ...nextLine(thread, since)];
  if (type !== StarMessage.TYPE_MSG) return [];
  return isEnd ? newTalk(thread, since, rewards) : nextLine(thread, since);
}

function newTalk(thread: StarMessage, since: number, rewards: readonly number[]): number[] {
  const reward = rewards
    .map((step) => TemplateStore.getOpinionTempById(step)?.message_id ?? 0)
    .find((line) => line > 0 && !thread.nextArr.includes(line));
  if (reward) return [reward];
  const talk = thread.hasNewTalk();
  return talk !== -1 && since >= NEW_TALK_PAUSE ? [talk] : [];
}

/** What the artist says next. Where there is a choice, it is the player's turn. */
function nextLine(thread: StarMessage, since: number): number[] {
  const next = thread.isEnd ? [] : (thread.lastChat?.next ?? []);
  const line = next.length === 1 ? TemplateStore.getMessageTempById(next[0]) : null;
  const isDue = line && isArtistLine(line) && since >= (line.time || USUAL_PAUSE);
  return isDue && !thread.nextArr.includes(line.id) ? [line.id] : [];
}

/** What others say to a post. */
function dueReplies({ nextArr }: StarMessage, since: number): number[] {
  const replies = TemplateStore.getMessageTempById(nextArr[0] ?? 0)?.reply ?? [];
  return replies.filter((reply) => {
    const row = TemplateStore.getMessageTempById(reply);
    return row && !nextArr.includes(reply) && since >= (row.time || 0);
  });
}
