import { app } from '../../core/app';
import { EventType, isRunning } from '../../objects/global/timedEvents';
import { TemplateStore } from '../../templates/TemplateStore';
import { PageId } from '../../ui/registry/PageId';
import { purseOf, ticketRow } from './purse';
import { type Cost, Pool, type Times, ticketOf, wishCostOf } from './rules/costs';

/** The gifts of the window of the wishes. */
const TAB_XYLB = 1;

/** What a draw from the pool of the wishes costs now. */
export function wishCost(times: Times): Cost {
  const player = app.player;
  const { free_zdzm = 0, zdzm_limt = 0 } = TemplateStore.getHy_configTempById(1) ?? {};
  if (times === 1 && player.GetZdzmFreeCount() < free_zdzm) return { kind: 'free' };
  return wishCostOf(purseOf(Pool.WISH, times), player.GetZdzmZsCount(), zdzm_limt);
}

/** What keeps the player from a wish, if anything does. */
export function missingForWish(times: Times): 'tickets' | 'diamonds' | undefined {
  const cost = wishCost(times);
  if (cost.kind === 'tickets') return cost.held < cost.need ? 'tickets' : undefined;
  const price = ticketRow(Pool.WISH)?.buy_price ?? [];
  return cost.kind === 'diamonds' && !app.itemMgr.checkItemCount(price, times, false)
    ? 'diamonds'
    : undefined;
}

/** Leads the player to what he lacks; `leave` is called if he goes to buy diamonds. */
export function helpWish(missing: 'tickets' | 'diamonds', leave?: () => void): void {
  const { general, topUnder } = app.uiRoot;
  if (missing === 'tickets') {
    app.showTip('招募所需道具不足');
    topUnder.open(PageId.ITEM_GET_TUJING, (page) => page.setData(ticketOf(Pool.WISH)));
    return;
  }
  const buy = () => {
    general.getPage(PageId.ACTIVITY_XYZM_MAIN_PAGE)?.setData2(TAB_XYLB);
    leave?.();
  };
  app.uiRoot.alert('需要buling~buling的钻石才可以如你所愿噢~', buy, '我要充值');
}

/** The next period begins with another artist: nobody pays for him before he has seen him. */
export function drawWish(times: Times): void {
  if (isRunning(EventType.XYZM)) app.network.call_zhiding_zhaomu(times === 1 ? 1 : 2, 0);
  else app.showTip('活动已结束');
}

/**
 * Draws once more, or leads the player to what he lacks. Returns whether the screen of the draw before can close; `leave`
 * closes it later, if the player goes to buy.
 */
export function askForWish(times: Times, leave: () => void): boolean {
  const missing = missingForWish(times);
  if (missing) helpWish(missing, leave);
  else drawWish(times);
  return missing !== 'diamonds' || times !== 1;
}
