/*
 * Draws a plane of the company as a row of the hangar list and hands a tap back to the panel
 * through choose. The bonus shown is that of its level and stars together.
 */
import { app } from '../../../core/app';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { bonusOf } from '../growth';
import type { PlaneRecord } from '../PlaneRecord';
import { bonusText, loadText, showPlane } from '../showPlane';

/** A plane in the hangar; a tap shows how it can be raised. */
export interface HangarPlane {
  readonly plane: PlaneRecord;
  choose(plane: PlaneRecord): void;
}

export class PlaneManageRow extends ItemViewBase {
  override readonly viewName = 'component.TingJiPingT_FJGLUI';
  private item: HangarPlane | undefined;

  protected override onCreate(): void {
    // Looks the item up at the tap, because the row can be given another plane after it was
    // created.
    this.scope.tap(this.view, () => this.item?.choose(this.item.plane));
  }

  override set dataSource(item: HangarPlane | null) {
    // A plane without a table row cannot be drawn, so the row keeps what it showed before.
    if (!item?.plane.temp) return;
    this.item = item;
    const { view } = this;
    const { planeId, temp, lv, grade } = item.plane;
    view.image_new.visible = !app.clientDataRemoteMgr.getPlaneNewBit(planeId);
    view.txt_name.text = `${temp!.name} Lv.${lv}`;
    view.txt_load.text = loadText(temp!);
    view.txt_attr.text = bonusText(bonusOf(item.plane));
    view.box_pri.visible = false;
    view.box_attr.visible = true;
    showPlane(view, { temp: temp!, lv, grade });
  }
}
