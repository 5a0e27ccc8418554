import { app } from '../../core/app';
import { ClientData } from '../../core/platform/ClientData';
import { DAY } from '../../core/time';
import { Sync } from '../../net/Sync';
import { PlayerData } from '../../objects/player/PlayerData';
import { PageId } from '../../ui/registry/PageId';

const { BIT_IS_SEE_QIYE_RIBAO, BIT_IS_SEE_QIYE_ZHOUBAO } = PlayerData;
/** The first paper of a week comes after so many days, by the weekday (from Sunday on) of the company's founding. */
const firstWeek = [1, 7, 6, 5, 4, 3, 2];

/** Seconds from the midnight before the company was founded to the last one. */
const age = () => Sync.getDayZeroTime(app.now) - Sync.getDayZeroTime(app.player.GetRegTime());

/** Whether the player has read today's paper. */
export const isDayPaperRead = (): boolean => app.player.GetPlayerBit(BIT_IS_SEE_QIYE_RIBAO);

/** Shows the paper of the day, from the company's second day on, as long as it is new. */
export function showDayPaper(): void {
  if (app.player.GetQiYeRiBao() && age() !== 0 && !isDayPaperRead())
    app.uiRoot.general.open(PageId.NEWSPAPER_DAY);
}

/** Whether a new paper of the week waits. The first one opens its page for good. */
export function hasWeekPaper(): boolean {
  if (!app.player.GetQiYeZhouBao()) return false;
  const weekday = Sync.getTimeWeekDay(app.player.GetRegTime() * 1000);
  const isDue = age() > DAY * firstWeek[weekday];
  if (!isDue || app.player.GetPlayerBit(BIT_IS_SEE_QIYE_ZHOUBAO)) return false;
  const data = app.clientDataRemoteMgr;
  if (!data.getCommonBit(ClientData.WEEK_PAPER)) data.setCommonBit(ClientData.WEEK_PAPER, true);
  return true;
}
