/*
 * Fills two parts of the store page, the card of a store on offer and the two badges for income
 * bonuses. Both functions only write to the view they are given and keep nothing, so they have to
 * run again after the player's diamonds, provinces or VIP level change.
 */
import { app } from '../../../core/app';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import type { ViewOf } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { UIColor } from '../../../ui/registry/UIColor';

type StoreView = ViewOf<'MenDianJingYingUI'>;

/** The store that could be bought next, by its place from 0: what it takes and what it brings. */
export function showNextStore(view: StoreView, index: number): void {
  const { pveMgr } = app;
  const shop = TemplateStore.getMdjy_shopTempById(index + 1);
  // The same number picks the province named in the text and is the count of completed provinces
  // from which the price replaces txt_far.
  const province = shop && pveMgr.getProvincceList()[shop.open];
  if (!shop || !province) return;
  const name = HtmlUtil.addHtmlColor(province.name, UIColor.COLOR_ORANGE);
  view.txt_lock_name.text = shop.name;
  view.txt_lock.innerHTML = `开启${name}后可解锁`;
  view.txt_lock_add.innerHTML = `基础效益+${60 * shop.map_type}/小时`;
  view.box_cost.visible = pveMgr.completeProviceCount >= shop.open;
  view.txt_far.visible = !view.box_cost.visible;
  view.txt_cost.text = `${shop.cost[1]}`;
  const isAffordable = app.player.GetDiamond() >= shop.cost[1];
  view.txt_cost.color = isAffordable ? UIColor.COLOR_WHITE : UIColor.COLOR_COST_RED;
}

/** What the owner's card and level add to the income. */
export function showBonuses({ img_buff0, img_buff1, txt_buff0, txt_buff1 }: StoreView): void {
  const add = TemplateStore.getVipTempById(app.player.GetVip())?.add_zc_money ?? 0;
  img_buff0.visible = app.activityMgr.haveBuyYueKaGold;
  img_buff1.visible = add > 0;
  // The 30 is written out here and matches GOLD_CARD in income.ts, which the hourly income uses,
  // so both have to change together.
  txt_buff0.text = '门店效益+30%';
  txt_buff1.text = `门店效益+${add}%`;
  if (!img_buff0.visible) img_buff1.y = img_buff0.y;
}
