import { app } from '../../../core/app';
import { TemplateStore } from '../../../templates/TemplateStore';
import { BuyTimes } from '../../../ui/popups/purchase/buyTypes';
import { PageId } from '../../../ui/registry/PageId';
import { YirenshangzhenPage } from '../lineup/YirenshangzhenPage';
import { chancesLeft, PLACES } from './challenges';

/** Half past eleven, in minutes from midnight. */
const CLOSING = 23 * 60 + 30;

export function chancesText(): string {
  const left = chancesLeft();
  return left === undefined ? '' : `今日剩余挑战次数：${Math.max(left, 0)}`;
}

/** Whether the player can challenge once more. If not, he can buy that, as long as the day allows it. */
function hasChance(): boolean {
  const left = chancesLeft();
  if (left === undefined || left > 0) return true;
  if (app.player.GetWorldDraftBuyCount() >= (TemplateStore.getPvpconfigTempById(1)?.buy_times ?? 0)) {
    app.showTip('购买次数不足');
    return false;
  }
  app.showTip('剩余次数不足');
  app.open(PageId.TONGYONG_BUY_TIMES, BuyTimes.TYPE_DINGLIU_DRAFT_BUY_TIMES);
  return false;
}

/** Nobody can be challenged any more in this season: the player reads that. */
export function isAuditionOver(): boolean {
  const isOver = app.dingliuMgr.info.stage !== 0;
  if (isOver) app.showTip('海选已结束');
  return isOver;
}

/** Whether a team can challenge somebody now. If not, the player reads why, or is led to what he lacks. */
export function canChallenge(team: readonly number[]): boolean {
  if (isAuditionOver()) return false;
  const now = new Date(app.now * 1000);
  if (now.getHours() * 60 + now.getMinutes() >= CLOSING) app.showTip('每天23:30后不能挑战');
  else if (team.length < PLACES || team.includes(0)) {
    app.showTip('海选之战必须上阵8个艺人');
    editTeam();
  } else return hasChance();
  return false;
}

export function editTeam(onClosed?: () => void): void {
  app.uiRoot.general.open(
    PageId.YIRENSHANGZHEN_PAGE,
    (page) => page.setData(YirenshangzhenPage.TYPE_DL, PLACES),
    onClosed,
  );
}
