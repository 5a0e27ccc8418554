import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemTipGrid } from '../../../ui/page/cells/ItemTipGrid';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

/** What pieces of photos have become that were found twice. */
export class GetXcDebrisChangePage extends PageBase {
  override readonly viewName = 'T_HDXP1_DJZHUI';
  protected override _asset = [`${AssetPath.atlas_ui}huodexiangpian.atlas`];
  private change: readonly number[] = [];

  /** The thing, how many of it, and of how many pieces. */
  setData(change: readonly number[]): void {
    this.change = change;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const [item, count, pieces] = this.change;
    const name = TemplateStore.getItemTempById(item)?.name;
    if (!name) {
      this.close();
      return;
    }
    const cell = new ItemTipGrid(view.view_item);
    cell.setData(item, count);
    scope.add(() => cell.destroy());
    scope.tap(view.btn_sure, this.close);
    view.lab_name.text = name;
    view.lab_desc.text = `获得${pieces}张重复碎片，转化为${name}`;
  }
}
