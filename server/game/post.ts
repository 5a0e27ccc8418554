import { MailData } from '../../src/objects/player/MailData';
import { DAY, now } from './clock';
import { follow } from './follow';
import { sum } from './goods';
import type { Player } from './Player';

const MONTH = 30 * DAY;

const places = Array.from({ length: MailData.MAX_MAIL }, (_, i) => i);
const { MAIL_STATE_NEW, MAIL_STATE_NULL } = MailData;

/** A free place of the mailbox; else the oldest letter that is read and holds nothing makes room. */
function freePlace({ mails }: Player): number | undefined {
  const hasEnded = (place: number) => mails.GetMailEndTime(place) > 0 && mails.GetMailEndTime(place) <= now();
  const isEmpty = (place: number) =>
    mails.GetMailState(place) === MAIL_STATE_NULL ||
    (mails.GetMailState(place) !== MAIL_STATE_NEW && !mails.GetMailItems(place));
  const [oldest] = places
    .filter(isEmpty)
    .sort((one, other) => mails.GetMailBeginTime(one) - mails.GetMailBeginTime(other));
  return places.find((place) => !mails.GetMailTitle(place) || hasEnded(place)) ?? oldest;
}

declare module './Player' {
  interface Memory {
    /** Letters with something in them that found no place in the mailbox. */
    waitingPost: Letter[];
  }
}

type Letter = [title: string, detail: string, items: readonly number[]];

/** So many things are seen in a letter. */
const SHOWN = 6;

/** Puts a letter into the mailbox. `items` are [item, count …]; what it can't show comes in another one. */
export function post(player: Player, title: string, detail: string, items: readonly number[]): void {
  const things = sum(items).filter(([, count]) => count > 0);
  for (let i = 0; i === 0 || i < things.length; i += SHOWN)
    put(player, title, detail, things.slice(i, i + SHOWN).flat());
}

function put(player: Player, ...letter: Letter): void {
  const { mails, memory } = player;
  const [title, detail, items] = letter;
  const place = freePlace(player);
  if (place === undefined) {
    if (items.length > 0) memory.waitingPost = [...(memory.waitingPost ?? []), letter];
    return;
  }
  mails.SetMailBeginTime(place, now());
  mails.SetMailEndTime(place, now() + MONTH);
  mails.SetMailDetail(place, detail);
  mails.SetMailItems(place, items.join(','));
  mails.SetMailState(place, MAIL_STATE_NEW);
  mails.SetMailTitle(place, title);
}

/** Whatever chests the player has reached but not opened by the end of a contest follow him in a letter. */
export function postChests(player: Player, contest: string, chests: readonly (readonly number[])[]): void {
  if (chests.length === 0) return;
  const text = `上期的${contest}还有${chests.length}个宝箱没有领取，奖励已为您送到！`;
  post(player, `${contest}宝箱`, text, chests.flat());
}

/** Whatever else the player has earned or paid for, but not fetched by the end of an offer, follows him too. */
export function postUnclaimed(player: Player, offer: string, rewards: readonly (readonly number[])[]): void {
  if (rewards.length === 0) return;
  post(player, offer, `上期的${offer}还有奖励没有领取，已为您送到！`, rewards.flat());
}

follow((player) => {
  const { waitingPost: waiting } = player.memory;
  while (waiting?.length && freePlace(player) !== undefined) put(player, ...waiting.shift()!);
});
