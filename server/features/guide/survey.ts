import { MailData } from '../../../src/objects/player/MailData';
import { DAY, now } from '../../game/clock';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { readList } from '../../game/readList';
import { TemplateStore } from '../../game/tables';

const MONTH = 30 * DAY;

/** Puts a letter into the first free place of the mailbox. */
function post({ mails }: Player, title: string, detail: string, items: readonly number[]): void {
  const places = Array.from({ length: MailData.MAX_MAIL }, (_, i) => i);
  const place = places.find((one) => !mails.GetMailTitle(one));
  if (place === undefined) return;
  mails.SetMailBeginTime(place, now());
  mails.SetMailEndTime(place, now() + MONTH);
  mails.SetMailDetail(place, detail);
  mails.SetMailItems(place, JSON.stringify(items));
  mails.SetMailState(place, MailData.MAIL_STATE_NEW);
  mails.SetMailTitle(place, title);
}

on('wen_juan', (player, { id, data: answers }) => {
  const survey = TemplateStore.getWjdcTempById(id);
  if (!survey || player.data.GetWenJuanBit(id) || readList(answers).length === 0) return;
  const [, level] = survey.condition;
  if (player.data.GetCompanyLv() < level) return;
  player.data.SetWenJuanBit(id, true);
  post(player, '问卷奖励', '感谢您的宝贵意见，请查收问卷奖励。', survey.award);
});
