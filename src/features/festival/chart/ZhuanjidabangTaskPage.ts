/*
 * Lists the week's album tasks, each drawn by an `AlbumTaskRow`, and builds the list anew when a
 * task bit changes, so that a claimed reward moves its task up.
 */
import { app } from '../../../core/app';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { AlbumTaskRow } from './AlbumTaskRow';
import { type ChartTask, chartTasks } from './chart';

/** Those whose reward is taken come first. */
const byState = (a: ChartTask, b: ChartTask) => Number(b.isTaken) - Number(a.isTaken) || a.row.id - b.row.id;

/** The tasks of the week's album. */
export class ZhuanjidabangTaskPage extends PageBase {
  override readonly viewName = 'ZhuanJiDaBang_TZRWUI';
  protected override _asset = [`${AssetPath.atlas_ui}zhuanjidabang.atlas`];

  protected override onOpen(): void {
    this.view.list_zjdb.itemRender = AlbumTaskRow;
    this.scope.watch(app.player, 'ZhuanJiDaBangTaskBit', this.updateList);
    this.updateList();
  }

  private updateList(): void {
    // `sort` works in place, on an array that `chartTasks` has just made, so the templates keep
    // their order.
    this.view.list_zjdb.array = chartTasks(app.player).sort(byState);
  }
}
