/*
 * Draws one place of the music box as a record cover or a box picture, with marks for made,
 * craftable and chosen. The list supplies the entry through dataSource, and the panel's render
 * handler then calls select, which relies on the place stored there.
 */
import { RecordIcon } from '../../../ui/page/cells/RecordIcon';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { RECORD } from '../creationRules';
import type { CreationEntry } from './entries';

/** A place of the music box. */
export class GequSlotCell extends ItemViewBase {
  override readonly viewName = 'component.GeQuChuangZuoT_GQCZ2UI';
  private cover: RecordIcon | undefined;
  private index = -1;

  override set dataSource({ id, type, index, quality, complete, craftable }: CreationEntry) {
    const { view } = this;
    const isRecord = type === RECORD;
    this.index = index;
    view.view_cp.visible = isRecord;
    view.image_icon.visible = !isRecord;
    if (isRecord) {
      // The cover is made for the first record shown and then reused, as the list can give a cell
      // other entries later.
      this.cover ??= new RecordIcon(view.view_cp);
      this.cover.setData(id);
    } else view.image_icon.skin = `${AssetPath.ui}baoxiang/tu_bx${quality + 1}.png`;
    view.image_complete.visible = complete;
    // A made place never gets the red mark, even if its fragments are there again.
    view.img_red.visible = !complete && craftable;
  }

  /** Marks the cell if it is that of the chosen place. */
  select(index: number): void {
    this.view.img_select.visible = index === this.index;
  }
}
