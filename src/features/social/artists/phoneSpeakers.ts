import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import type { StarMessage } from '../../../profile/phone/StarMessage';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import type { FriendshipValueView } from './FriendshipValueView';

/** Whoever speaks a line, and how his head is shown; without `show` it stays as it is. */
export interface PhoneSpeaker {
  readonly name: string;
  readonly show?: (head: FriendshipValueView) => void;
}

export const playerName = (): string => TextHelper.getPlayerName(app.player.GetName());
export const friendshipOf = (artist: number): number => app.starMgr.getStarById(artist)?.friendValue ?? 0;

const player = (): PhoneSpeaker => ({
  name: playerName(),
  show: (head) => head.setPlayer(app.player.GetSex()),
});

/** An artist who is not in the company has no head. */
function artist(id: number, name: string | undefined): PhoneSpeaker {
  const star = app.starMgr.getStarById(id);
  return { name: name ?? '', show: star ? (head) => head.setStar(id, star.friendValue) : undefined };
}

function firstArtist(): PhoneSpeaker {
  const id = app.player.GetFirstStarId();
  return artist(id, app.starMgr.getStarById(id)?.starName);
}

const namedArtist = (id: number): PhoneSpeaker => artist(id, TemplateStore.getArtistTempById(id)?.name);

/** Who speaks below a post, or has written it. */
export function writerOf({ chat, chat_npc }: Row<'tb_message'>, thread: StarMessage): PhoneSpeaker {
  const [kind = 0, id] = chat;
  if (kind === 0) return player();
  if (kind === 1) return firstArtist();
  if (kind === 2) return namedArtist(id ?? thread.starID);
  return { name: kind === 3 ? chat_npc : '' };
}

/** Who speaks in a call. */
export function callerOf({ chat, chat_npc }: Row<'tb_talk'>): PhoneSpeaker {
  const [kind, id] = chat;
  if (kind === 0) return { name: '秘书', show: (head) => head.setMS() };
  if (kind === 1) return firstArtist();
  if (kind === 2) return namedArtist(id);
  return kind === 3 ? { name: chat_npc, show: (head) => head.setStar(1, 0) } : player();
}
