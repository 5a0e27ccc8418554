import { app } from '../../core/app';
import { TextHelper } from '../../core/text/TextHelper';
import type { Box, Image, Label, NumberFont } from '../../engine';
import { ActivityData } from '../../objects/player/ActivityData';
import { ItemData } from '../../objects/player/ItemData';
import { itemIds } from '../../objects/player/itemIds';
import { SharedDefs } from '../../objects/SharedDefs';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';
import { AssetPath } from '../../ui/registry/AssetPath';
import { PageId } from '../../ui/registry/PageId';
import { UIColor } from '../../ui/registry/UIColor';
import {
  type Cost,
  costOf,
  isFreeDraw,
  missingPrice,
  type Next,
  nextOf,
  Pool,
  type Purse,
  type Times,
  ticketOf,
} from './rules/costs';

const { GLOBAL_ACT_MRCK } = SharedDefs;
const DISCOUNT = 0.9;

/** Whether a single draw from the basic pool costs nothing now. */
export function isFreeNow(): boolean {
  const { globalObj } = app.globalMgr;
  const state = {
    freeTime: app.player.GetChouKaFreeTime(),
    activityDraws: app.player.GetActChouKaCount(),
    isActivityOpen: globalObj.GetActOpenFlag(GLOBAL_ACT_MRCK),
    activityEnd: globalObj.GetActOpenTime(GLOBAL_ACT_MRCK),
  };
  return isFreeDraw(state, app.now);
}

/** What is left of the prices while an activity lowers them, 1 at other times. Wishes keep theirs. */
export function discountOf(pool: number): number {
  const { activityMgr } = app;
  if (pool === Pool.WISH || !activityMgr.GetActZhaoMuKeyId()) return 1;
  const activity = activityMgr.getActivityInfoByType(ActivityData.ACT_TYPE_ZHAO_MU);
  return activity ? (activity.temp[0]?.discount ?? 100 * DISCOUNT) / 100 : DISCOUNT;
}

/** A discount as its badge says it: 9 of 10 parts are paid. */
const discountText = (discount: number): string => `${Math.round(100 * discount) / 10}`;

export const ticketRow = (pool: number): Row<'tb_item'> | null =>
  TemplateStore.getItemTempById(ticketOf(pool));

/** What the player has for a draw. */
export const purseOf = (pool: number, times: Times): Purse => ({
  pool,
  times,
  held: app.itemMgr.getItemCount(ItemData.BAG_TYPE_CAILIAO, ticketOf(pool)),
  price: ticketRow(pool)?.buy_price[1] ?? 0,
  discount: discountOf(pool),
  isFree: isFreeNow(),
});

/** Where a cost is shown. */
export interface CostView {
  readonly image: Image;
  readonly label: Label;
  /** How much less it is than usual. */
  readonly badge?: Box;
  readonly digits?: NumberFont;
}

/** Shows what a draw costs, in red as long as the player has too little. */
export function showCost({ image, label, badge, digits }: CostView, pool: number, cost: Cost): void {
  const row = ticketRow(pool);
  const discount = discountOf(pool);
  const { sampleNum } = TextHelper;
  image.visible = cost.kind !== 'free';
  if (badge) badge.visible = cost.kind === 'diamonds' && discount !== 1;
  if (digits) digits.value = discountText(discount);
  let isShort = false;
  if (cost.kind === 'free') label.text = '免费';
  else if (cost.kind === 'tickets') {
    image.skin = `${AssetPath.icon}${row?.icon}.png`;
    label.text = `${sampleNum(cost.held)}/${cost.need}`;
    isShort = cost.held < cost.need;
  } else {
    image.skin = `${AssetPath.icon}item_${row?.buy_price[0]}.png`;
    label.text = sampleNum(cost.amount);
    isShort = cost.amount > app.player.GetDiamond();
  }
  label.color = isShort ? UIColor.COLOR_COST_RED : UIColor.COLOR_WHITE;
}

export const showDrawCost = (view: CostView, pool: number, times: Times): void =>
  showCost(view, pool, costOf(purseOf(pool, times)));

/** Draws, or leads the player to what he lacks. The result tells what has come of it. */
export function askForDraw(pool: number, times: Times): Next {
  const purse = purseOf(pool, times);
  const cost = costOf(purse);
  const next = nextOf(purse, app.player.GetDiamond());
  const { topUnder } = app.uiRoot;
  if (next === 'draw') app.network.call_star_zhaomu(pool, times === 1 ? 0 : 1);
  else if (next === 'missing') app.open(PageId.SELECT_CARD_TIP_PAGE, pool, missingPrice(purse));
  else if (next === 'tickets') {
    app.showTip('高级招募券不足！');
    topUnder.open(PageId.ITEM_GET_TUJING, (page) => page.setData(ticketOf(pool)));
  } else if (cost.kind === 'diamonds') app.itemMgr.checkItemCount([itemIds.ITEM_DIAMOND, cost.amount]);
  return next;
}
