import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import type { Image, Label } from '../../../engine';
import { PolicyKind } from '../../../objects/company/policyKinds';
import { itemIds } from '../../../objects/player/itemIds';
import { getItemIcon } from '../../../ui/display/pictures';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';

/** The policy that makes plans and venues cheaper. */
export const CHEAPER = PolicyKind.RELEASE_COSTS;

/** What a plan costs: one price is taken first by whoever has it. */
interface Offer {
  readonly cost_first: readonly number[];
  readonly cost: readonly number[];
}

const isHeld = (cost: readonly number[]) => app.itemMgr.checkItemCount(cost, 1, false, false);
const prefers = ({ cost_first }: Offer) => cost_first.length > 0 && isHeld(cost_first);

export const isGift = ({ cost_first, cost }: Offer): boolean => !cost_first.length && !cost.length;

/** Shows the price that would be taken now. */
export function showPrice(offer: Offer, image: Image, label: Label): void {
  const { cost, cost_first } = offer;
  const price = prefers(offer) || !cost.length ? cost_first : cost;
  const [item, count] = price;
  const share = 100 - app.qiyeMgr.getPolicyAdd(CHEAPER);
  image.skin = `${AssetPath.icon}${getItemIcon(item)}.png`;
  label.text = TextHelper.sampleNum(Math.ceil((count * share) / 100));
  label.color = isHeld(price) ? UIColor.COLOR_WHITE : UIColor.COLOR_COST_RED;
}

/** Whether the player can pay. If not, he is shown where to get what he lacks. */
export function canPay(offer: Offer): boolean {
  if (isGift(offer) || prefers(offer)) return true;
  if (offer.cost.length) return app.itemMgr.checkItemCount(offer.cost);
  app.uiRoot.gotoRechage(itemIds.ITEM_DIAMOND);
  return false;
}
