/*
 * Shows a goal as text and its rewards in a grid; setData only stores the data, so it has to come
 * before onOpen, which reads it once.
 */
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

const CELLS = 4;

/** What a game asks for, and what that brings. */
export class ParkTargetPage extends PageBase {
  override readonly viewName = 'YouLeYuan_MBUI';
  protected override _asset = [`${AssetPath.atlas_ui}youleyuan.atlas`];
  protected override _isTweenOpen = false;
  private data: { readonly target: string; readonly reward: readonly number[] } | undefined;

  setData(data: { readonly target: string; readonly reward: readonly number[] }): void {
    this.data = data;
  }

  protected override onOpen(): void {
    const { view, data } = this;
    // Opened without data, the page has nothing to show and closes.
    if (!data) {
      this.close();
      return;
    }
    view.label_target.text = data.target;
    this.initGridView('item_{0}', 0, CELLS, true);
    this.updateGridView(data.reward);
  }
}
