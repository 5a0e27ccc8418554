import { app } from '../../../core/app';
import { TemplateStore } from '../../../templates/TemplateStore';
import { BuyTimes } from '../../../ui/popups/purchase/buyTypes';
import { PageId } from '../../../ui/registry/PageId';
import { YirenshangzhenPage } from '../lineup/YirenshangzhenPage';
import { chancesLeft, PLACES } from './challenges';

export function chancesText(): string {
  const left = chancesLeft();
  return left === undefined ? '' : `今日剩余挑战次数：${Math.max(left, 0)}`;
}

/** Whether the player can challenge once more. If not, he can buy that, as long as the day allows it. */
export function hasChance(): boolean {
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

export function editTeam(onClosed?: () => void): void {
  app.uiRoot.general.open(
    PageId.YIRENSHANGZHEN_PAGE,
    (page) => page.setData(YirenshangzhenPage.TYPE_DL, PLACES),
    onClosed,
  );
}
