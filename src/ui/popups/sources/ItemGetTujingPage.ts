import { ItemGetWayPageBase } from './ItemGetWayPageBase';

/** Tells where to get an item. */
export class ItemGetTujingPage extends ItemGetWayPageBase {
  override readonly viewName = 'T_HQTJUI';

  protected override init(): void {
    this.initList();
  }
}
