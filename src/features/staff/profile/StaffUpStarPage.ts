/*
 * Celebrates a new star with fireworks and an animation, and sets old values beside new ones. The
 * old values must be handed over through setData before opening, because the record already has
 * the new star by then and they could not be read from it any more. The new values are computed
 * from that record in onOpen.
 */
import { app } from '../../../core/app';
import { showArtistStars } from '../../../ui/display/stars';
import { FireworksEffect } from '../../../ui/effects/FireworksEffect';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { StaffWorth } from './StaffInfoPage';
import { short } from './StaffProfilePage';

/** Somebody of the staff has got another star. */
export class StaffUpStarPage extends PageBase {
  override readonly viewName = 'YuanGong_JSUI';
  protected override _asset = [`${AssetPath.atlas_ui}shengji.atlas`];
  private index = 0;
  private before: StaffWorth = { salary: 0, ability: 0, attribute: 0, benefit: 0 };

  setData(index: number, before: StaffWorth): void {
    this.index = index;
    this.before = before;
  }

  protected override onOpen(): void {
    const { view, before, index } = this;
    const { staffMgr } = app;
    const staff = staffMgr.getStaffByIndex(index);
    if (!staff?.temp) return;
    const fireworks = view.addChild(new FireworksEffect());
    fireworks.Play();
    // Ties the effect to the page, so that it does not outlive it.
    this.scope.add(() => fireworks.clear());
    view.ani1.play(0, false);
    // Only the first attribute of the template is shown, with its icon, name and value.
    const [attribute] = staff.temp.attribute;
    showArtistStars(view.view_stars, staff.star);
    view.image_attr.skin = staffMgr.getAttrIconByType(attribute);
    view.txt_attr_name.text = staffMgr.getAttrByType(attribute);
    view.txt_attr.text = `+${short(staffMgr.getAttrByIndex(staff))}`;
    view.txt_old0.text = `薪资：${short(before.salary)}/小时`;
    view.txt_new0.text = `薪资：${short(staffMgr.getSalaryByIndex(staff))}/小时`;
    view.txt_old1.text = `能力：${before.ability}`;
    view.txt_new1.text = `能力：${short(staffMgr.getStaffAbilityByIndex(staff))}`;
    // `benefit` is per minute like the result of getXyByIndex below, hence the factor for the
    // hourly label: 2 becomes 120.
    view.txt_old2.text = `企业效益：${short(60 * before.benefit)}/小时`;
    view.txt_new2.text = `企业效益：${short(60 * staffMgr.getXyByIndex(staff))}/小时`;
  }
}
