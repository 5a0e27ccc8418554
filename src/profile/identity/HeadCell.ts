/*
 * Draws one head of the grid from its entry; the mark of the selection goes through a setter that
 * keeps entry and picture alike.
 */
import type { Row } from '../../templates/rows';
import { ItemViewBase } from '../../ui/page/ItemViewBase';
import { pictureOf } from './heads';

export interface HeadEntry {
  temp: Row<'tb_head'>;
  /** Whether the player may wear it. */
  isGet: boolean;
  select: boolean;
}

/** A head to choose. */
export class HeadCell extends ItemViewBase {
  override readonly viewName = 'component.GeRenXinXiT_GGTXUI';

  constructor(readonly entry: HeadEntry) {
    super();
  }

  protected override onCreate(): void {
    const { img_head, img_black } = this.view;
    img_head.skin = pictureOf(this.entry.temp);
    img_black.visible = !this.entry.isGet;
    this.select = this.entry.select;
  }

  /**
   * Changes the entry too, so entry.select can be read later. It needs the view, hence the first
   * call in onCreate.
   */
  set select(value: boolean) {
    this.entry.select = value;
    this.view.img_select.visible = value;
  }
}
