import type { Node } from '../../../engine';
import { ArtistHeadSlot } from '../../../ui/page/cells/ArtistHeadSlot';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';

export const MOST_HEADS = 5;
/** From one head to the next. */
const STEP = 118;

/** The head of an artist in a row of them. */
export class StarHeadCell extends ItemViewBase {
  override readonly viewName = 'kit.HeadUI';
  private readonly slot = new ArtistHeadSlot(this.view.view_star);

  override set dataSource(artist: number) {
    this.slot.setData(artist);
    this.view.view_star.lab_name.visible = false;
  }
}

/** Moves a row that has room for five heads, so that fewer stand in the middle. */
export function centreHeads(row: Node, count: number): void {
  row.x += (STEP * (MOST_HEADS - count)) / 2;
}
