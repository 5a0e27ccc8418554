import type { PaidPurchase } from '../../../net/WXTool';

/** What a purchase has brought, for the first page that asks: several may be open, and each could show it. */
export function takeRewards(purchase: PaidPurchase): readonly number[] {
  const { reward } = purchase;
  purchase.reward = undefined;
  return Array.isArray(reward) ? reward : [];
}
