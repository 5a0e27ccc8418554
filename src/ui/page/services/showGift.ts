import { StringUtil } from '../../../core/base/text/StringUtil';
import { type AnyView, Button, RichText } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { AssetPath } from '../../registry/AssetPath';
import type { GiftViewData } from '../GiftViewData';

/** Shows an offer in the controls whose names begin with "$", as far as the view has them; the reward row is not among them. */
export function showGift(view: AnyView, gift: GiftViewData, limitAsCount: boolean): void {
  const { $icon, $name, $desc, $price, $moneyType, $limit, $empty } = view;
  const { icon, name, desc, price = -1, moneyType = 0, limit = 0, count = 0 } = gift;
  if (icon && $icon) $icon.skin = icon;
  if (name && $name) setMarkup($name, name);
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
  if ($limit) {
    $limit.text = limitAsCount ? `限购：${count}/${limit}` : StringUtil.substitute('限购{0}次', left);
  }
  if ($empty) $empty.visible = left === 0;
  if ($price instanceof Button) $price.visible = left > 0;
}

export function clearGift({ $icon, $name, $desc, $price, $moneyType, $limit }: AnyView): void {
  for (const picture of [$icon, $moneyType]) if (picture) picture.skin = '';
  for (const text of [$name, $desc, $price, $limit]) if (text) setText(text, '');
}

const setText = (control: AnyView, text: string): void => {
  if (control instanceof Button) control.label = text;
  else setMarkup(control, text);
};

const setMarkup = (control: AnyView, text: string): void => {
  if (control instanceof RichText) control.innerHTML = text;
  else control.text = text;
};
