import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import type { Image, Label } from '../../../engine';
import { UIColor } from '../../registry/UIColor';
import { itemPicture } from './itemPicture';

/** A price of [item, count], red as long as the player has too little. */
export function showPrice(icon: Image, label: Label, [item, count]: readonly number[]): void {
  icon.skin = itemPicture(item);
  label.text = TextHelper.sampleNum(count);
  label.color = app.itemMgr.getMaterialCount(item) < count ? UIColor.COLOR_COST_RED : UIColor.COLOR_WHITE;
}
