import { app } from '../../../core/app';
import { Sync } from '../../../net/Sync';
import { ItemData } from '../../../objects/player/ItemData';
import { TemplateStore } from '../../../templates/TemplateStore';
import { BuyTimes } from '../../../ui/popups/purchase/buyTypes';
import { GuideId } from '../../../ui/registry/GuideId';
import { PageId } from '../../../ui/registry/PageId';
import { isGuided } from '../../../ui/root/gates';
import { YirenshangzhenPage } from '../lineup/YirenshangzhenPage';

/** Half past eleven, in seconds from midnight. */
const CLOSING = 84_600;
const PLACES = 5;

/** What a challenge costs instead of one of the free ones, and how many of that the player has. */
export function tickets(): { item: number; price: number; count: number } {
  const [item = 0, price = 1] = TemplateStore.getConfigTempById(1)?.jjc_itemcost ?? [];
  return { item, price, count: app.itemMgr.getItemCount(ItemData.BAG_TYPE_CAILIAO, item) };
}

export function editLineup(): void {
  app.open(PageId.YIRENSHANGZHEN_PAGE, YirenshangzhenPage.TYPE_DRAFT, PLACES);
}

/** What is bought is for this day alone. */
export function buyChances(): void {
  if (!isClosed()) app.open(PageId.TONGYONG_BUY_TIMES, BuyTimes.TYPE_QMXX);
}

/** Nobody can fight any more on this day: the player reads that. */
export function isClosed(): boolean {
  const isOver = app.now > Sync.getDayZeroTime(app.now) + CLOSING;
  if (isOver) app.showTip('今日挑战时间已结束');
  return isOver;
}

/** Whether the player can fight so often. If not, he is led to what he lacks. */
export function canChallenge(fights: number): boolean {
  const { player, pvpMgr } = app;
  if (isClosed()) return false;
  const hasLineup = player.GetDraftStarList() !== '' && player.GetDraftTutorList() !== '';
  if (!hasLineup && !isGuided(GuideId.QUEST_PVP)) {
    editLineup();
    return false;
  }
  const { count, price } = tickets();
  if (Math.floor(count / price) + Math.max(pvpMgr.draftChances, 0) >= fights) return true;
  buyChances();
  return false;
}
