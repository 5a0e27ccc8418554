/*
 * Writes a price into an icon and a label, and colours the label by whether the player holds
 * enough.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import type { Image, Label } from '../../../engine';
import { getItemIcon } from '../../../ui/display/pictures';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';

/** Shows the price that would be taken now. */
export function showPrice(price: readonly number[], image: Image, label: Label): void {
  // The price is a pair of item and count. The check runs once per call, so a later change in what
  // the player holds needs another call.
  const [item, count] = price;
  const isHeld = app.itemMgr.checkItemCount(price, 1, false, false);
  image.skin = `${AssetPath.icon}${getItemIcon(item)}.png`;
  label.text = TextHelper.sampleNum(count);
  label.color = isHeld ? UIColor.COLOR_WHITE : UIColor.COLOR_COST_RED;
}
