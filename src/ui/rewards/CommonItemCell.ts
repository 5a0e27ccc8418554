import { ItemViewBase } from '../page/ItemViewBase';
import { type ChestItem, countOf, nameOf, showChestItem } from './chest';

/** One of the things that were in a chest. */
export class CommonItemCell extends ItemViewBase {
  override readonly viewName = 'component.T_HDWP2UI';

  override set dataSource(entry: ChestItem) {
    showChestItem(this.view, entry);
    this.view.txt_name.text = nameOf(entry);
    this.view.txt_num.text = countOf(entry);
  }
}
