import { Button, type Image, type Label, type Node, RichText, type View } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { AssetPath } from '../../registry/AssetPath';

/** An offer to buy, or a present. Nothing of what is left out changes. */
export interface GiftViewData {
  /** Path of its picture. */
  icon?: string;
  /** What is in it: [id, count, id, count …]. */
  rewards?: readonly number[];
  /** 0 for free. */
  price?: number;
  /** The item that pays for it; 0 or nothing for real money. */
  moneyType?: number;
  /** May hold markup. */
  name?: string;
  desc?: string;
  /** How often it can be bought, 0 or nothing for any number, and how often it was. */
  limit?: number;
  count?: number;
}

type GiftView = View & {
  $icon?: Image;
  $name?: Label | RichText;
  $desc?: Label;
  $price?: Label | Button;
  $moneyType?: Image;
  $limit?: Label;
  $empty?: Node;
};

/** Shows an offer, without its rewards, in those controls "$icon", "$price" … that the view has. */
export function showGift(view: GiftView, gift: GiftViewData, limitAsCount: boolean): void {
  const { $icon, $name, $desc, $price, $moneyType, $limit, $empty } = view;
  const { icon, name, desc, price = -1, moneyType = 0, limit = 0, count = 0 } = gift;
  if (icon && $icon) $icon.skin = icon;
  if (name && $name) setText($name, name);
  if (desc && $desc) $desc.text = desc;

  if (price >= 0) {
    if ($price) setText($price, price === 0 ? '领取' : `${moneyType ? '' : '￥'}${price}`);
    if ($moneyType) {
      $moneyType.visible = moneyType !== 0;
      const item = TemplateStore.getItemTempById(moneyType);
      $moneyType.skin = item ? `${AssetPath.icon}${item.icon}.png` : '';
    }
  }

  if (!limit) return;
  const left = Math.max(limit - count, 0);
  if ($limit) $limit.text = limitAsCount ? `限购：${count}/${limit}` : `限购${left}次`;
  if ($empty) $empty.visible = left === 0;
  if ($price instanceof Button) $price.visible = left > 0;
}

export function clearGift({ $icon, $name, $desc, $price, $moneyType, $limit }: GiftView): void {
  for (const picture of [$icon, $moneyType]) if (picture) picture.skin = '';
  for (const text of [$name, $desc, $price, $limit]) if (text) setText(text, '');
}

const setText = (control: Label | Button | RichText, text: string): void => {
  if (control instanceof Button) control.label = text;
  else if (control instanceof RichText) control.innerHTML = text;
  else control.text = text;
};
