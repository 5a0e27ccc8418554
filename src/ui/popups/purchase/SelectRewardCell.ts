import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemGrid } from '../../page/cells/ItemGrid';
import { ItemViewBase } from '../../page/ItemViewBase';

/** One of the rewards that the player can choose from: an item and its count. */
export class SelectRewardCell extends ItemViewBase {
  override readonly viewName = 'component.BeiBaoT_XZJLUI';
  private item!: ItemGrid;

  protected override onCreate(): void {
    // The list hears the taps and knows what is chosen.
    this.view.btn_check.mouseEnabled = false;
    this.item = new ItemGrid(this.view.view_0);
  }

  override set dataSource([item, count]: readonly [item: number, count: number]) {
    this.view.lab_name.text = TemplateStore.getItemTempById(item)?.name ?? '';
    this.item.setData(item, count);
  }

  set selected(isChosen: boolean) {
    this.view.btn_check.selected = isChosen;
  }

  protected override onDestroy(): void {
    this.item?.destroy();
    super.onDestroy();
  }
}
