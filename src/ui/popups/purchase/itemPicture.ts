/*
 * Turns an item id into its icon path, or an empty text if the item has no row or icon.
 */
import { TemplateStore } from '../../../templates/TemplateStore';
import { AssetPath } from '../../registry/AssetPath';

export function itemPicture(item: number): string {
  const icon = TemplateStore.getItemTempById(item)?.icon;
  return icon ? `${AssetPath.icon}${icon}.png` : '';
}
