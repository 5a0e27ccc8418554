import { app } from '../../core/app';
import { EngineEvent, Handler, type PointerInput } from '../../engine';
import { PageBase } from '../../ui/page/PageBase';
import { AssetPath } from '../../ui/registry/AssetPath';
import { STAFF_SELECT, staffChoice } from '../staff/staffChoice';
import { hindranceOf, pveStaffList, type StaffChoice, type StaffPick } from '../staff/staffRows';
import { PveStaffRow } from './PveStaffRow';

/** Lets the player choose one of the staff. Whoever asks hears it from `staffChoice`. */
export class PveStaffEditPage extends PageBase {
  override readonly viewName = 'ZhenRong_YGSZUI';
  protected override _asset = [`${AssetPath.atlas_ui}zhenrong.atlas`];
  protected override _isClick_black = true;

  private request: Parameters<typeof pveStaffList> = [0, 0, [], false];
  private rows: readonly StaffPick[] = [];
  private selected: StaffChoice | null = null;

  /**
   * `type` is one of `StaffTask`, `chosen` are those whom the caller has already. `withJump` adds the way to more staff
   * when everybody is tired.
   */
  setData(
    filter: { readonly tfB_limit: number } | null,
    type = 0,
    chosen: readonly number[] | null = null,
    withJump = false,
  ): void {
    this.request = [filter?.tfB_limit ?? 0, type, chosen ?? [], withJump];
  }

  getSelectData(): StaffChoice | null {
    return this.selected;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    view.list.itemRender = PveStaffRow;
    view.list.selectEnable = false;
    view.list.mouseHandler = Handler.create(this, this.onRow);
    scope.tap(view.btn_use, this.confirm);
    this.rows = pveStaffList(...this.request);
    view.box_empty.visible = this.rows.length === 0;
    this.showRows();
  }

  private showRows(): void {
    this.view.list.array = this.rows.map((pick) => ({ pick, isSelected: pick === this.getSelectData() }));
  }

  private onRow({ type }: PointerInput, index: number): void {
    const pick = this.rows[index];
    if (type !== EngineEvent.CLICK || !pick || 'isJump' in pick) return;
    const [, refusal] = hindranceOf(pick) ?? [];
    if (refusal) app.showTip(refusal);
    // A tap on somebody who has a place already leaves the choice.
    if (!pick.arg.includes(pick.staff.id)) this.selected = refusal ? null : pick;
    this.showRows();
  }

  private confirm(): void {
    if (this.selected) staffChoice.event(STAFF_SELECT, JSON.stringify([this.selected.staff.id]));
    this.close();
  }
}
