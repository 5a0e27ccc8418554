import { itemIds } from '../../../objects/player/itemIds';
import { TemplateStore } from '../../../templates/TemplateStore';

const { ITEM_BANKNOTE, ITEM_JETTON } = itemIds;
/** Lots that are worth money. */
const VALUABLE = 1;

/** What somebody takes for chips, and how many he gets for it: [item, count] each. */
export interface Exchange {
  readonly cost: readonly number[];
  readonly jetton: readonly number[];
}

/**
 * The better somebody is for a company of this scale, the more he changes. An extended department adds chips, and his
 * skills so many per cent.
 */
export function exchangeFor(
  ability: number,
  scale: number,
  extension: number,
  more: number,
): Exchange | undefined {
  const settings = TemplateStore.getBusiness_configTempById(1);
  const company = TemplateStore.getQiye_auctionTempById(scale);
  if (!settings || !company) return undefined;
  const ratio = (ability / company.staff_ability) * 100;
  const tier = settings.auction_staff.filter((needed) => ratio >= needed).length - 1;
  const share = settings.auction_staff_pro[Math.max(tier, 0)] ?? 0;
  const bonus = TemplateStore.getBumen_buildTempById(extension)?.add_4 ?? 0;
  const chips = Math.floor((company.jetton * share) / 100) + bonus;
  return {
    cost: [ITEM_BANKNOTE, Math.floor((company.chaopiao * share) / 100)],
    jetton: [ITEM_JETTON, Math.floor((chips * (100 + more)) / 100)],
  };
}

/** What a lot is worth in music coins, 0 for things that nobody sells. */
export function worthOf(goodsId: number, scale: number): number {
  const row = TemplateStore.getAuction_goodsTempById(goodsId);
  if (row?.tupe !== VALUABLE) return 0;
  const prices = TemplateStore.getQiye_auctionTempById(scale)?.prices;
  return (
    ((prices?.[row.quality - 1] ?? 0) * (TemplateStore.getBusiness_configTempById(1)?.scope[0] ?? 0)) / 100
  );
}
