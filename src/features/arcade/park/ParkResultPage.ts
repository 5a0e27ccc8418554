import { ItemTipGrid } from '../../../ui/page/cells/ItemTipGrid';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

export interface ParkResult {
  /** A line that is shown in any case, and one for a game that has brought nothing. */
  readonly desc?: string;
  readonly fail_desc?: string;
  /** [item, count …]; without any the game is lost. */
  readonly award?: readonly number[];
  /** One more reward, [item, count], that stands apart. */
  readonly ext_award?: readonly number[];
}

const CELLS = 4;

/** How a game of the park has ended. Whoever opened it knows what follows. */
export class ParkResultPage extends PageBase {
  override readonly viewName = 'YouLeYuan_JGUI';
  protected override _asset = [`${AssetPath.atlas_ui}youleyuan.atlas`];
  private result: ParkResult | undefined;

  setData(result: ParkResult): void {
    this.result = result;
  }

  protected override onOpen(): void {
    const { view, result } = this;
    if (!result) {
      this.close();
      return;
    }
    const { desc = '', fail_desc, award = [], ext_award } = result;
    view.label_desc.text = desc;
    if (fail_desc !== undefined) view.label_fail.text = fail_desc;
    view.box_success.visible = award.length > 0;
    view.box_fail.visible = award.length === 0;
    view.box_ext.visible = !!ext_award;
    this.initGridView('item_{0}', 0, CELLS, true);
    this.updateGridView(award);
    if (ext_award) this.showExtra(ext_award);
    else view.box_award.y = (view.box_award.y + view.box_ext.y) / 2;
  }

  private showExtra([item, count]: readonly number[]): void {
    const cell = new ItemTipGrid(this.view.item_ext);
    cell.setData(item, count, true);
    this.scope.add(() => cell.destroy());
  }
}
