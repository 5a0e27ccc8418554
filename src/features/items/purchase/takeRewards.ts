/** What `WXTool` tells of a purchase that is paid. */
export interface PaidPurchase {
  readonly id: number;
  readonly reward?: readonly number[];
}

const shown = new WeakSet<PaidPurchase>();

/** What a purchase has brought, for the first page that asks: several may be open, and each could show it. */
export function takeRewards(purchase: PaidPurchase): readonly number[] {
  if (shown.has(purchase) || !Array.isArray(purchase.reward)) return [];
  shown.add(purchase);
  return purchase.reward;
}
