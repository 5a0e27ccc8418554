/*
 * Fills one row of the department's staff list each time a staff member is assigned to it. Picture
 * and name come from the member's template, quality, stars and level from the member, and the
 * ability, income and state from the staff manager.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { getArtistRateImg } from '../../../ui/display/pictures';
import { showArtistStars } from '../../../ui/display/stars';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { StaffMember } from '../../staff/StaffMember';
import { abilityText } from './abilityText';

/** Somebody who works in the department. */
export class DepartmentStaffRow extends ItemViewBase {
  override readonly viewName = 'BuMenT_BMXQUI';

  override set dataSource(staff: StaffMember) {
    const { view } = this;
    const { staffMgr } = app;
    const { index, temp } = staff;
    // Without a template there is no name or picture, so the row is left untouched.
    if (!temp) return;
    view.image_head.skin = `${AssetPath.icon}${temp.head}.png`;
    view.image_quality.skin = getArtistRateImg(staff.quality);
    showArtistStars(view.view_stars, staff.star, false);
    view.txt_name.text = `${temp.name} LV.${staff.lv}`;
    const ability = staffMgr.getStaffAbilityByIndex(staff);
    // The first number is the whole ability; the second is the share shown in brackets, which is
    // left out when it is 0.
    HtmlTextHelper.setHtmlText(
      view.txt_ability,
      abilityText(ability, staffMgr.getStaffAbilityDiffByIndex(index)),
    );
    // The income is multiplied by 60 to match the hourly unit in the label, so 5 is shown as 300.
    view.txt_benefit.text = `${TextHelper.sampleNum(60 * staffMgr.getXyByIndex(staff))}/小时`;
    view.txt_state.text = staffMgr.getStateLabelByIndex(staff);
  }
}
