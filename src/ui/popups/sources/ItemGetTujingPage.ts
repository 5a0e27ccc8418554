/*
 * Adds a grid cell with the item itself to the ways page, and sets up the list in `init`.
 */
import { ItemGrid } from '../../page/cells/ItemGrid';
import { ItemGetWayPageBase } from './ItemGetWayPageBase';

/** Tells where to get an item. */
export class ItemGetTujingPage extends ItemGetWayPageBase {
  override readonly viewName = 'T_HQTJUI';

  protected override init(): void {
    this.initList();
  }

  protected override onOpen(): void {
    super.onOpen();
    const cell = new ItemGrid(this.view.view_item);
    cell.setData(this.item, 0);
    // The page made the cell, so its scope must destroy it.
    this.scope.add(() => cell.destroy());
  }
}
