/*
 * Builds a head and a block of details for each hall and stacks them in a scrolling panel. Every
 * tap on a head leads back to arrange, which lays out the whole stack again according to which
 * heads are open.
 */
import { app } from '../../../core/app';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { HallIncomeRow } from './HallIncomeRow';
import { HallSelectRow } from './HallSelectRow';

/** The halls of the showroom; a tap on one unfolds what it shows. */
export class CarRoomInfoPage extends PageBase {
  override readonly viewName = 'QiangCheWei_ZLXQUI';
  protected override _asset = ['qiangchewei_ty', 'qiangchewei_qczl'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  private chosen = 0;
  private halls: { head: HallSelectRow; details: HallIncomeRow }[] = [];

  /** The hall that is unfolded at first. */
  setData(hall: number): void {
    this.chosen = hall;
  }

  protected override onOpen(): void {
    this.halls = app.carMgr.rooms.map((hall) => {
      const head = new HallSelectRow(hall, hall.id === this.chosen, () => this.arrange());
      const details = new HallIncomeRow(hall);
      // Details of a folded hall hang on no parent, so the page has to destroy them itself.
      this.scope.add(() => {
        head.destroy();
        details.destroy();
      });
      return { head, details };
    });
    this.arrange();
  }

  private arrange(): void {
    const { panel_list } = this.view;
    let y = 0;
    for (const { head, details } of this.halls) {
      // Both rows come off first, because the loop below does not touch the details of a folded
      // hall.
      for (const row of [head, details]) row.removeSelf();
      for (const row of head.isOpen ? [head, details] : [head]) {
        row.y = y;
        panel_list.addChild(row);
        // With a head 100 high and details 200 high, the details start at 108 and the next head at
        // 316.
        y += row.view.height + 8;
      }
      details.hideTip();
    }
    panel_list.refresh();
  }
}
