import { app } from '../../../core/app';
import type { PaidPurchase } from '../../../net/WXTool';
import { takeRewards } from './takeRewards';

/** Shows what a purchase has brought. Every open page that sells may ask for it: it is shown once. */
export function showPurchase(purchase?: PaidPurchase): void {
  const rewards = purchase ? takeRewards(purchase) : [];
  if (rewards.length > 0) app.uiRoot.clearItem(rewards);
}
