import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { MailData } from '../../../src/objects/player/MailData';
import { DAY, now } from '../../game/clock';
import { found } from '../../game/found';
import { deliver } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { post } from '../../game/post';
import { readIds } from '../../game/readList';

const { MAIL_STATE_NEW, MAIL_STATE_OPEN, MAIL_STATE_NULL, MAX_MAIL } = MailData;
const {
  OPRATE_MAIL,
  OPRATE_MAIL_GET_MAIL_SUCCESS,
  OPRATE_MAIL_DEL_MAIL_SUCCESS,
  OPRATE_MAIL_DEL_ALL_MAIL_SUCCESS,
} = OprateCode;
const places = Array.from({ length: MAX_MAIL }, (_, i) => i);

const itemsOf = ({ mails }: Player, place: number): number[] => readIds(`[${mails.GetMailItems(place)}]`);

/** Whether a place holds a mail that has not ended. */
function isThere({ mails }: Player, place: number): boolean {
  const end = mails.GetMailEndTime(place);
  return place < MAX_MAIL && mails.GetMailTitle(place) !== '' && (end === 0 || end > now());
}

const isWaiting = (player: Player, place: number): boolean =>
  isThere(player, place) &&
  player.mails.GetMailState(place) !== MAIL_STATE_NULL &&
  itemsOf(player, place).length > 0;

/** Whoever deletes all his mail keeps what he has not read, and what still holds something. */
const isDone = (player: Player, place: number): boolean =>
  isThere(player, place) && player.mails.GetMailState(place) !== MAIL_STATE_NEW && !isWaiting(player, place);

found((player, isGrown) => {
  post(
    player,
    '欢迎来到音乐公司',
    '老板，公司的信箱开通了！重要的消息和奖励都会送到这里。',
    isGrown ? [] : [1, 20],
  );
  if (!isGrown) return;
  post(player, '周年庆礼物', '感谢您一路的陪伴，请收下这份心意。', [1, 50, 19, 20_000, 2, 5000]);
  post(player, '唱片店来信', '上个月的唱片卖得很好，期待您的新作品！', []);
  post(player, '老朋友的礼物', '整理旧仓库时发现了这些，也许您用得上。', [4, 2, 2, 1000]);
  player.mails.SetMailState(2, MAIL_STATE_OPEN);
  // Too late in a few days.
  player.mails.SetMailEndTime(3, now() + 2 * DAY);
});

on('read_mail', (player, { index }) => {
  if (isThere(player, index) && player.mails.GetMailState(index) === MAIL_STATE_NEW)
    player.mails.SetMailState(index, MAIL_STATE_OPEN);
});

on('get_mail', (player, { index, isall }) => {
  const wanted = (isall ? places : [index]).filter((place) => isWaiting(player, place));
  if (wanted.length === 0) return;
  for (const place of wanted) {
    // The letter tells what it brought: somebody whom the player has already turns into something else.
    player.mails.SetMailItems(place, deliver(player, itemsOf(player, place)).join(','));
    player.mails.SetMailState(place, MAIL_STATE_NULL);
  }
  // The client sees what is collected before other letters take these places.
  player.sendChanges();
  player.tell(OPRATE_MAIL, OPRATE_MAIL_GET_MAIL_SUCCESS);
});

on('del_mail', (player, { index, isall }) => {
  // A single one may be new, but nothing is thrown away with it.
  const wanted = isall
    ? places.filter((place) => isDone(player, place))
    : [index].filter((place) => isThere(player, place) && !isWaiting(player, place));
  for (const place of wanted) clear(player, place);
  if (wanted.length > 0)
    player.tell(OPRATE_MAIL, isall ? OPRATE_MAIL_DEL_ALL_MAIL_SUCCESS : OPRATE_MAIL_DEL_MAIL_SUCCESS);
});

function clear({ mails }: Player, place: number): void {
  mails.SetMailTitle(place, '');
  mails.SetMailDetail(place, '');
  mails.SetMailItems(place, '');
  mails.SetMailState(place, MAIL_STATE_NEW);
}
