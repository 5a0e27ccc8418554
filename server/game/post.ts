import { MailData } from '../../src/objects/player/MailData';
import { DAY, now } from './clock';
import type { Player } from './Player';

const MONTH = 30 * DAY;

/** Puts a letter into the first free place of the mailbox. `items` are [item, count …]. */
export function post({ mails }: Player, title: string, detail: string, items: readonly number[]): void {
  const places = Array.from({ length: MailData.MAX_MAIL }, (_, i) => i);
  const place = places.find((one) => !mails.GetMailTitle(one));
  if (place === undefined) return;
  mails.SetMailBeginTime(place, now());
  mails.SetMailEndTime(place, now() + MONTH);
  mails.SetMailDetail(place, detail);
  mails.SetMailItems(place, items.join(','));
  mails.SetMailState(place, MailData.MAIL_STATE_NEW);
  mails.SetMailTitle(place, title);
}
