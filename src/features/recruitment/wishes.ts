import { app } from '../../core/base/app';
import { TemplateStore } from '../../templates/TemplateStore';
import { PageId } from '../../ui/registry/PageId';
import { purseOf, ticketRow } from './purse';
import { type Cost, Pool, type Times, ticketOf, wishCostOf } from './rules/costs';

/** The gifts of the window of the wishes. */
const TAB_XYLB = 1;

/** What a draw from the pool of the wishes costs now. */
export const wishCost = (times: Times): Cost => {
  const paid = app.objectMgr.mainPlayerData.GetZdzmZsCount();
  return wishCostOf(purseOf(Pool.WISH, times), paid, TemplateStore.getHy_configTempById(1)?.zdzm_limt ?? 0);
};

/**
 * Draws from the pool of the wishes, or leads the player to what he lacks. Returns whether the screen of the draw before
 * can close; `leave` closes it later, if the player goes to buy.
 */
export function askForWish(times: Times, leave: () => void): boolean {
  const cost = wishCost(times);
  const { general, topUnder } = app.uiRoot;
  if (cost.kind === 'tickets' && cost.held < cost.need) {
    app.showTip('招募所需道具不足');
    topUnder.open(PageId.ITEM_GET_TUJING, (page) => page.setData(ticketOf(Pool.WISH)));
    return true;
  }
  if (
    cost.kind === 'diamonds' &&
    !app.itemMgr.checkItemCount(ticketRow(Pool.WISH)?.buy_price ?? [], times, false)
  ) {
    const buy = () => {
      general.getPage<number>(PageId.ACTIVITY_XYZM_MAIN_PAGE)?.setData2?.(TAB_XYLB);
      leave();
    };
    app.uiRoot.alert('需要buling~buling的钻石才可以如你所愿噢~', buy, '我要充值');
    return times !== 1;
  }
  app.network.call_zhiding_zhaomu(times === 1 ? 1 : 2, 0);
  return true;
}
