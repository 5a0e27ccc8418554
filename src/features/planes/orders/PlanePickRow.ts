/*
 * Draws one candidate of the list in `PlaneDispatchPage` and reports taps on its privileges. The
 * data carries the plane, its selection and the callback `tell`; the row keeps the last of it,
 * because a tap comes later and needs the plane again.
 */
import type { PointerInput } from '../../../engine';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { privilegesOf } from '../growth';
import type { PlaneRecord } from '../PlaneRecord';
import { loadText, showPlane, showPrivilege } from '../showPlane';

const PRIVILEGES = [0, 1] as const;

/** A plane that could fly. */
export interface PlanePick {
  readonly plane: PlaneRecord;
  readonly isSelected: boolean;
  /** Tells of one of its privileges. */
  tell(row: PlanePickRow, plane: PlaneRecord, privilege: number): void;
}

export class PlanePickRow extends ItemViewBase {
  override readonly viewName = 'component.TingJiPingT_PXFJUI';
  private pick: PlanePick | undefined;

  protected override onCreate(): void {
    // The index is bound here, so one method serves both privileges and gets it ahead of the
    // event.
    for (const i of PRIVILEGES) this.scope.tap(this.view.view_plane[`view_pri_${i}`], this.tell, [i]);
  }

  override set dataSource(pick: PlanePick | null) {
    // A plane without a template cannot be drawn, so the row keeps its former content.
    if (!pick?.plane.temp) return;
    this.pick = pick;
    const { view_plane: view } = this.view;
    const { temp, lv, grade } = pick.plane;
    // Without stars they look as the first one will make them.
    const privileges = privilegesOf(pick.plane, Math.max(grade, 1));
    view.txt_name.text = temp!.name;
    view.txt_load.text = loadText(temp!);
    showPlane(view, { temp: temp!, lv, grade });
    // The card has parts for other uses, which are switched off here.
    view.image_new.visible = view.box_attr.visible = false;
    view.box_pri.visible = true;
    view.image_no_pri.visible = !privileges.length;
    view.box_pri_pos.visible = privileges.length > 0;
    view.box_sel.visible = pick.isSelected;
    // Slots without a privilege are hidden: with one privilege, slot 0 shows and slot 1 does not.
    for (const i of PRIVILEGES) {
      const row = privileges[i];
      view[`view_pri_${i}`].visible = !!row;
      if (row) showPrivilege(view[`view_pri_${i}`], row);
    }
  }

  private tell(i: number, event: PointerInput): void {
    // Keeps the tap from going on to the list, whose handler would hide the notice and select the
    // plane.
    event.stopPropagation();
    this.pick?.tell(this, this.pick.plane, i);
  }
}
