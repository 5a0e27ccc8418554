import { app } from '../../../core/app';
import { readObject } from '../../../core/readJson';
import { ItemData } from '../../../objects/player/ItemData';
import { TemplateStore } from '../../../templates/TemplateStore';
import type { Asking } from '../../../ui/page/Asking';
import { PageId } from '../../../ui/registry/PageId';
import { Shop, type ShopGoodsEntry } from './ShopGoodsEntry';

const BUY = 1;
const SECOND_TUTOR = '您已经拥有该导师，确认要重复购买吗？重复的导师将根据品质转化为导师深化材料';

/** Whether the player has the record that is for sale. */
export function isOwnedRecord({ type, show_item }: ShopGoodsEntry): boolean {
  const item = type === Shop.SONGS ? TemplateStore.getItemTempById(show_item[0]) : null;
  return item?.type === ItemData.ITEM_TYPE_RECORD && !!app.musicRecordMgr.getRecordById(item.pos)?.is_lock2;
}

/** How often the player has bought something from his guild. */
function boughtFromGuild({ type, temp }: ShopGoodsEntry): number {
  const member = type === Shop.GUILD ? app.groupMgr.getMyMemberInfo() : null;
  return (member && readObject(member.buyStop)?.[temp.id]) || 0;
}

export const isUsedUp = (entry: ShopGoodsEntry): boolean => {
  const bought = boughtFromGuild(entry);
  return bought > 0 && bought >= (entry.limit ?? 0);
};

/** What each shop does once the player can pay. */
const purchases: Readonly<
  Record<number, (entry: ShopGoodsEntry, arg: number, buying: Asking<string>) => void>
> = {
  [Shop.PROPS]: ({ temp, cost }) =>
    void app.uiRoot.general.open(PageId.ITEM_TIPS_SY, (page) =>
      page.setMusicData(temp.prop[0], temp.id, cost[1], 1),
    ),
  [Shop.CLOTHES]: ({ temp }, arg) => app.network.call_cloth_shop(temp.id, arg),
  [Shop.CONTRACTS]: (_, arg) => app.network.call_hetong_shop(BUY, arg),
  [Shop.DRAFT]: (_, arg) => app.network.call_draft_shop(BUY, arg),
  [Shop.BUSINESS]: (_, arg) => app.network.call_business_shop(BUY, arg),
  [Shop.FESTIVAL]: (_, arg) => app.network.call_music_festival_shop(BUY, arg),
  [Shop.AVENUE]: buyFromAvenue,
  [Shop.SONGS](entry, arg) {
    if (isOwnedRecord(entry)) app.showTip('唱片已获得~');
    else app.network.call_gqcz_shop(BUY, arg);
  },
  [Shop.FRIENDS]: (_, arg) => app.network.call_friend_shop(arg),
  [Shop.GUILD](entry, _, buying) {
    const { id } = entry.temp;
    if (isUsedUp(entry)) app.showTip('当前商品已售罄');
    else buying.askNext(`${id} ${boughtFromGuild(entry)}`, () => app.network.call_jituan_buy_shop(id));
  },
  [Shop.DRAWS]: (_, arg) => app.network.call_zhaomu_shop(BUY, arg),
  [Shop.WORLD_DRAFT]: (_, arg) => app.network.call_world_draft_shop(arg + 1),
};

/** A tutor whom the player has turns into material: he is asked before. */
function buyFromAvenue({ show_item, cost }: ShopGoodsEntry, arg: number): void {
  const buy = () => app.network.call_aos_shop(BUY, arg);
  const { type, pos = 0 } = TemplateStore.getItemTempById(show_item[0]) ?? {};
  const tutor = type === ItemData.ITEM_TYPE_TUTOR ? app.tutorMgr.getTutorById(pos) : null;
  const change = tutor && tutor.id > 0 ? TemplateStore.getDaoshiTempById(pos)?.change : undefined;
  if (!change) buy();
  else app.open(PageId.COMMON_BUY_TIP_PAGE, SECOND_TUTOR, [cost[0], cost[1]], change, buy);
}

/** Buys goods, unless they are sold out or the player lacks the money: then he is led to where he gets more. */
export function buyGoods(entry: ShopGoodsEntry, buying: Asking<string>): void {
  if (!app.itemMgr.checkItemCount(entry.cost)) return;
  if (entry.sale_out) app.showTip('商品已售罄~');
  else purchases[entry.type]?.(entry, entry.arg ?? 0, buying);
}
