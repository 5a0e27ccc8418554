import { app } from '../../../core/app';
import { readObject } from '../../../core/readJson';

/** A line of a private chat, with its speaker as he was then. */
export interface PrivateLine {
  readonly guid: string;
  readonly name: string;
  readonly sex: number;
  readonly head: string;
  readonly vip: number;
  readonly titleId: number;
  /** What was written, not markup. */
  readonly msg: string;
  /** In server seconds. */
  readonly time: number;
}

/** So many lines of each chat stay on the device. */
const KEPT = 19;

const keyOf = (friend: string) => `friend_chat_star_${app.player.getGuid()}${friend}`;
const byTime = (lines: readonly PrivateLine[]) => [...lines].sort((a, b) => a.time - b.time);

function read(friend: string): { guid: string; info: PrivateLine[] } | undefined {
  const chat = readObject(app.localStorageMgr.getItem(keyOf(friend)));
  return chat && Array.isArray(chat.info) ? (chat as { guid: string; info: PrivateLine[] }) : undefined;
}

/** What the device keeps of the chat with a friend, the oldest line first. */
export function readChat(friend: string): PrivateLine[] | undefined {
  const chat = read(friend);
  return chat?.guid === friend ? byTime(chat.info) : undefined;
}

export function keepChat(friend: string, lines: readonly PrivateLine[]): void {
  const chat = read(friend);
  if (chat && chat.guid !== friend) return;
  const info = chat ? byTime([...chat.info, ...lines]).slice(-KEPT) : lines;
  app.localStorageMgr.setItem(keyOf(friend), JSON.stringify({ guid: friend, info }));
}
