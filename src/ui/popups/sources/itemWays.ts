import { app } from '../../../core/app';
import { ItemData } from '../../../objects/player/ItemData';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';

/** Ways to get an item, as rows of `tb_tujing`. */
export const Way = {
  /** Stands for the activity shop, which has no row. */
  SHOP: 0,
  FIRST_CHARGE: 4,
  FIRST_CHARGE_BANNER: 5,
  MALL: 33,
  WAY_EXPLORE: 11,
  WAY_GAMECENTER: 12,
  WAY_RECORD: 13,
  WAY_FAXING: 14,
  WAY_TUIGUANG: 15,
  WAY_MARKET: 16,
  WAY_TONGGAO: 17,
  WAY_MQTZ: 18,
  WAY_XHYC: 19,
  WAY_DRAFT: 20,
  WAY_SYYC: 21,
  WAY_QMKG: 22,
  WAY_ZJDB: 23,
  WAY_ZBSD: 24,
  WAY_AVANUE_STAR: 25,
  WAY_AVANUE_C: 26,
  WAY_TUTOR_SHOP: 27,
  WAY_SOCIAL: 28,
  WAY_RECYCLE: 29,
  WAY_GROUP_SHOP: 30,
  WAY_GROUP_VEST: 31,
  WAY_GROUP_FIGHT: 32,
  WAY_ZHUCHANG: 39,
  WAY_MRTZ: 40,
  WAY_BUSINESS: 42,
  WAY_RECORD_1: 45,
  WAY_TJP: 54,
  WAY_TRAVEL_INVEST: 55,
  WAY_HYH: 61,
  WAY_STAFF: 66,
  WAY_ZHONGSHENG_GIFT: 67,
} as const;

/** The first recharge is done, and not offered any more. */
const FIRST_CHARGE_DONE = 6;

/** The row of the activity shop that sells an item. */
export const offerOf = (item: number): Row<'tb_activity_shop_prop'> | undefined =>
  TemplateStore.data.tb_activity_shop_prop?.find(({ prop }) => prop[0] === item);

/** The ways that the table names, a list that begins with 0 being none. */
export function knownWays(item: number): number[] {
  const come = TemplateStore.getItemTempById(item)?.come;
  return come?.[0] ? [...come] : [];
}

/** What the player is shown, the best way first. */
export function waysTo(item: number, given?: readonly number[] | null): number[] {
  const ways = given ? [...given] : knownWays(item);
  if (offerOf(item)) {
    if (ways[0] === Way.FIRST_CHARGE_BANNER) ways.splice(1, 0, Way.SHOP);
    else ways.splice(0, ways.length, Way.SHOP, ...without(ways, Way.MALL));
  }
  const hasCharged = app.activityMgr.GetActShouChong() >= FIRST_CHARGE_DONE;
  return hasCharged ? without(ways, Way.FIRST_CHARGE) : ways;
}

/** Only the first of them is taken out. */
function without(ways: readonly number[], way: number): number[] {
  const index = ways.indexOf(way);
  return ways.filter((_, i) => i !== index);
}

const DISK = 4;
const SEVEN_DAY_POINTS = 31;
/** Experience for collections, which lies in no bag. */
const COLLECTION_EXP = 2461;

const inBag = (bag: number) => (row: Row<'tb_item'>) => app.itemMgr.getItemCount(bag, row.id);

const byItem: Readonly<Record<number, () => number>> = {
  [DISK]: () => app.player.GetDisk(),
  [SEVEN_DAY_POINTS]: () => app.player.GetQrmbJiFen(),
  [COLLECTION_EXP]: () => app.collectionMgr.GetCangPinBaby(),
};
const byType: Readonly<Record<number, (row: Row<'tb_item'>) => number>> = {
  3: ({ pos }) => app.starMgr.GetStarSuiPian(pos - 1),
  5: inBag(ItemData.BAG_TYPE_PACK),
  10: ({ pos }) => app.collectionMgr.cpListUnsorted.filter(({ id }) => id === pos).length,
  11: ({ pos }) => app.equipMgr.getEquipList().filter(({ id }) => id === pos).length,
  18: inBag(ItemData.BAG_TYPE_PACK),
  26: inBag(ItemData.BAG_TYPE_CLOTHE),
};

/** How many of an item the player has, wherever they are kept. */
export const heldOf = (row: Row<'tb_item'>): number =>
  byItem[row.id]?.() ?? byType[row.type]?.(row) ?? app.itemMgr.getMaterialCount(row.id);
