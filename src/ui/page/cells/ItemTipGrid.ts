import { TextHelper } from '../../../core/base/text/TextHelper';
import type { AnyView, View } from '../../../engine';
import type { ItemRow } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { AssetPath } from '../../registry/AssetPath';

/** Shows an item in the common cell: its picture, its quality and how many there are. */
export class ItemTipGrid {
  readonly viewUI: AnyView;

  constructor(view: View) {
    this.viewUI = view as AnyView;
    this.clear();
  }

  set visible(value: boolean) {
    this.viewUI.visible = value;
  }

  setData(item: number | ItemRow, count = 1, abbreviate = false): void {
    const row = typeof item === 'number' ? TemplateStore.getItemTempById(item) : item;
    const { image_item, img_quality, label_count } = this.viewUI;
    image_item.skin = row ? `${AssetPath.icon}${row.icon}.png` : '';
    img_quality.skin = row ? `${AssetPath.ui}tongyong/pzk_${row.quality}.png` : '';
    label_count.text = abbreviate ? TextHelper.sampleNum(count) : `${Math.floor(count)}`;
    label_count.visible = count !== 0;
  }

  clear(): void {
    const { image_item, img_quality, label_count } = this.viewUI;
    image_item.skin = '';
    img_quality.skin = '';
    label_count.text = '';
  }

  destroy(): void {
    this.clear();
  }
}
