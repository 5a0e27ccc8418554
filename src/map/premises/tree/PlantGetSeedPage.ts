import { ItemTipGrid } from '../../../ui/page/cells/ItemTipGrid';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

/** Shows a seed that the player has got. Without one there is nothing to show, and the page closes. */
export class PlantGetSeedPage extends PageBase {
  override readonly viewName = 'QiYeZhiSen_HDZJUI';
  protected override _asset = [`${AssetPath.atlas_ui}qiyezhisen.atlas`];
  private item = 0;

  setData(item: number): void {
    this.item = item;
  }

  protected override onOpen(): void {
    if (!this.item) {
      this.close();
      return;
    }
    const cell = new ItemTipGrid(this.view.view_item);
    cell.setData(this.item);
    this.scope.add(() => cell.clear());
    this.scope.tap(this.view.btn_go, this.close);
  }
}
