/*
 * Puts one thing out of a chest into a view and makes the texts for its name and count. An income
 * of 2 a minute, for example, is counted as 120.
 */
import { TextHelper } from '../../core/base/text/TextHelper';
import type { AnyView, View } from '../../engine';
import { PlayerData } from '../../objects/player/PlayerData';
import { TemplateStore } from '../../templates/TemplateStore';
import { AssetPath } from '../registry/AssetPath';
import type { ChestItem } from './chest';

const { ui, icon } = AssetPath;

const RECORD = 15;
const NAME_WIDTH = 12;

/** Shows a thing out of a chest; records have a cover. */
export function showChestItem(view: View, { item, frame }: ChestItem): void {
  const { image_item, img_quality, view_cp } = view as AnyView;
  // A record whose row is not found falls back to the item's own icon.
  const record = item.type === RECORD ? TemplateStore.getChangpianTempById(item.pos) : null;
  // Both parts are set each time, so a view that showed a record before can show a plain thing
  // next.
  image_item.visible = !record;
  view_cp.visible = !!record;
  if (record) view_cp.img_head.skin = `${icon}${record.icon}.jpg`;
  else image_item.skin = `${icon}${item.icon}.png`;
  img_quality.skin = `${ui}tongyong/pzk_${frame}.png`;
}

export const nameOf = ({ item }: ChestItem): string => TextHelper.getLimitStr(item.name, NAME_WIDTH);

/** Income is counted by the minute and shown by the hour. */
export const countOf = ({ item, count }: ChestItem): string =>
  TextHelper.sampleNum(item.id === PlayerData.MONEY_TYPE_SPEED ? 60 * count : count);
