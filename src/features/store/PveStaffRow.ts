/*
 * Draws one entry of the staff list: either a member of staff with level, stars and energy, or a
 * line that leads to the search for more. `PveStaffEditPage` builds an entry from a pick and its
 * selection mark, and assigning `dataSource` picks the box to fill. The row keeps nothing of the
 * entry itself. Taps that choose somebody are handled by the page; the row listens to its jump box
 * alone.
 */
import { app } from '../../core/app';
import { TextHelper } from '../../core/text/TextHelper';
import { TemplateStore } from '../../templates/TemplateStore';
import { getArtistRateImg } from '../../ui/display/pictures';
import { showArtistStars } from '../../ui/display/stars';
import { ItemViewBase } from '../../ui/page/ItemViewBase';
import { AssetPath } from '../../ui/registry/AssetPath';
import { PageId } from '../../ui/registry/PageId';
import { gradeOf, hindranceOf, type StaffChoice, type StaffPick, StaffTask } from '../staff/staffRows';

const { ui, icon } = AssetPath;
const energy = [0, 1, 2, 3, 4] as const;
const HEADHUNTING = 1;

/** One of the staff, or the way to more of them. */
export class PveStaffRow extends ItemViewBase {
  override readonly viewName = 'component.ZhenRongT_YGUI';

  protected override onCreate(): void {
    this.scope.tap(this.view.box_jump, this.searchMore);
  }

  /** Whoever searches chooses his interviewers from the same page. */
  private searchMore(): void {
    app.open(PageId.STAFF_MAIN_PAGE, HEADHUNTING);
    app.uiRoot.general.close(PageId.PVE_STAFF_EDIT);
  }

  /**
   * Both boxes and the mark are set at every assignment, so a row that gets another kind of entry
   * shows nothing of the former one. The `isJump` test also narrows the type, which lets
   * `showStaff` rely on a real member of staff.
   */
  override set dataSource({ pick, isSelected }: { pick: StaffPick; isSelected: boolean }) {
    const { view } = this;
    const isJump = 'isJump' in pick;
    view.box_info.visible = !isJump;
    view.box_jump.visible = isJump;
    view.image_sel.visible = isSelected;
    if (isJump) {
      const name = TemplateStore.getBumenTempById(pick.build_id)?.name ?? '';
      view.txt_jump.text = `需要${name}员工`;
    } else this.showStaff(pick);
  }

  private showStaff(choice: StaffChoice): void {
    const { view } = this;
    const { staff, force, type } = choice;
    const { temp, quality, lv, star, action, max_action } = staff;
    const isPlain = type === StaffTask.ANY;
    const hasLevel = type === StaffTask.TRIP || type === StaffTask.ABROAD;
    const grade = gradeOf(choice);
    const hindrance = hindranceOf(choice);
    view.txt_name.text = hasLevel ? `Lv.${lv}${temp?.name}` : (temp?.name ?? '');
    view.txt_ability.text = `${hasLevel ? '能力:' : '能力：'}${isPlain ? force : TextHelper.sampleNum(force)}`;
    view.image_head.skin = temp ? `${icon}${temp.icon}.png` : '';
    view.image_bg.skin = `${ui}tongyong/pzk_${quality}.png`;
    view.image_quality.skin = getArtistRateImg(quality);
    showArtistStars(view.view_star, star, false);
    // With `max_action` 3 and `action` 1, sparks 0 to 2 are visible, the first with picture 1 and
    // the other two with picture 2, while sparks 3 and 4 are hidden.
    for (const i of energy) {
      const spark = view[`image_action${i}`];
      spark.visible = i < max_action;
      spark.skin = `${ui}zhenrong/tu_tl${i < action ? 1 : 2}.png`;
    }
    // Compared with undefined rather than tested for truth, so that a grade of 0 would still show
    // its picture.
    view.image_effect.visible = grade !== undefined;
    if (grade !== undefined) view.image_effect.skin = `${ui}zhenrong/tu_xg${grade}.png`;
    view.box_busy.visible = !!hindrance;
    // Takes the first part of the hindrance, the words on the row; the second part is the refusal
    // that the page shows after a tap.
    if (hindrance) [view.txt_busy.text] = hindrance;
  }
}
