import { app } from '../../../core/base/app';
import { TextHelper } from '../../../core/base/text/TextHelper';
import type { Image, Label } from '../../../engine';
import { DisplayHelper } from '../../../ui/display/DisplayHelper';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';

/** A price of [item, count], red as long as the player has too little. */
export function showPrice(icon: Image, label: Label, [item, count]: readonly number[]): void {
  icon.skin = `${AssetPath.icon}${DisplayHelper.getItemIcon(item)}.png`;
  label.text = TextHelper.sampleNum(count);
  label.color = app.itemMgr.getMaterialCount(item) < count ? UIColor.COLOR_COST_RED : UIColor.COLOR_WHITE;
}
