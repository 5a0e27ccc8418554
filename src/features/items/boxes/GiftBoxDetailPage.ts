/*
 * Lists the possible contents of a box under its own icon and name. setData stores the id before
 * opening, and onOpen resolves it, then hands the row to boxContents, whose sorted result fills
 * the list.
 */
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemGrid } from '../../../ui/page/cells/ItemGrid';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { boxContents } from './boxContents';
import { GiftBoxContentRow } from './GiftBoxContentRow';

/** What is in a box, before it is opened. */
export class GiftBoxDetailPage extends PageBase {
  override readonly viewName = 'T_HQTJ1UI';
  protected override _asset = [`${AssetPath.atlas_ui}huoqulujing.atlas`];
  private box = 0;

  setData(box: number): void {
    this.box = box;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const row = TemplateStore.getItemTempById(this.box);
    // An unknown id closes the page before anything is drawn.
    if (!row) {
      this.close();
      return;
    }
    const cell = new ItemGrid(view.view_item);
    // The cell is made anew on opening, so its end is tied to the scope.
    scope.add(() => cell.destroy());
    cell.setData(row);
    view.txt_name.text = row.name;
    view.list.itemRender = GiftBoxContentRow;
    view.list.array = boxContents(row);
  }
}
