/*
 * Draws one cell of the wish list. The record data sets the icon, the shortened name and the
 * artist's head, while the pop-up is started separately by the page through show after it has
 * refilled the list.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { tween } from '../../../engine';
import { RecordIcon } from '../../../ui/page/cells/RecordIcon';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import type { OwnedRecord } from '../records/OwnedRecord';

const NAME_WIDTH = 8;

/** A record that the player can wish for, and whose song it is. */
export class WishRecordRow extends ItemViewBase {
  override readonly viewName = 'component.LuZhi2T_TJCPUI';
  private icon!: RecordIcon;

  protected override onCreate(): void {
    this.icon = new RecordIcon(this.view.view_cp);
    this.scope.add(() => this.icon.clear());
  }

  override set dataSource({ id, starLv, temp }: OwnedRecord) {
    const { view } = this;
    // A record tied to no artist has 0 here; its head is hidden and the skin is left alone.
    const artist = temp?.only_stars ?? 0;
    this.icon.setData(id, starLv);
    view.label_name.text = TextHelper.getLimitStr(temp?.name, NAME_WIDTH);
    view.image_head.visible = artist > 0;
    if (artist <= 0) return;
    view.image_head.skin = app.starMgr.getStarIcon_1(artist);
    view.image_head.gray = !app.starMgr.isHaveStarById(artist);
  }

  set selected(isSelected: boolean) {
    this.view.image_select.visible = isSelected;
  }

  show(delay: number): void {
    const { box_root } = this.view;
    // A refill can come while the box is still growing, so the running tween has to go before the
    // scale starts again from 0.
    tween.clearAll(box_root);
    box_root.scaleBoth(0);
    tween.to(box_root, { scaleX: 1, scaleY: 1 }, 200, 'sineOut', undefined, delay);
  }
}
