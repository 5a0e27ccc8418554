/*
 * Shows one person in the staff list and opens the fitting page on a tap. The list hands over an
 * id through dataSource, which is kept because the tap handler looks the record up afresh.
 */
import { app } from '../../../core/app';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { showStaff } from '../widgets/showStaff';

const EMPLOY = 1;

/** Somebody in the list of the staff, by his id. */
export class StaffListCell extends ItemViewBase {
  override readonly viewName = 'component.YuanGongT_YGUI';
  private id = 0;

  protected override onCreate(): void {
    this.scope.tap(this, this.open);
  }

  override set dataSource(id: number) {
    this.id = id;
    const { view } = this;
    const row = TemplateStore.getStaffTempById(id);
    if (!row) return;
    const { staffMgr } = app;
    const staff = staffMgr.getStaffById(id);
    view.image_icon.skin = `${AssetPath.icon}${row.icon}.png`;
    showStaff(view, row, staff);
    // This has to follow showStaff, which switches image_red off for all tiles. Somebody without a
    // record never gets the dot.
    view.image_red.visible =
      !!staff && (staffMgr.checkStaffUpLevel(staff.index) || staffMgr.checkStaffUpStar(staff.index));
  }

  private open(): void {
    const { general } = app.uiRoot;
    const staff = app.staffMgr.getStaffById(this.id);
    // The pages take a place that is one less than the id, so id 7 is passed as 6.
    const place = this.id - 1;
    const window = general.getPage(PageId.STAFF_MAIN_PAGE)?.view;
    // A record with isflag set leads to the information page, a record without it to the page for
    // raising, and no record to the information page with a third argument of false.
    if (staff?.isflag) app.open(PageId.STAFF_INFO_PAGE, place, EMPLOY);
    else if (staff) general.open(PageId.STAFF_UP_PAGE, (page) => page.setData(place), null, window);
    else general.open(PageId.STAFF_INFO_PAGE, (page) => page.setData(place, EMPLOY, false), null, window);
  }
}
