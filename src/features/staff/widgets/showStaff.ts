import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import type { AnyView, View } from '../../../engine';
import type { Row } from '../../../templates/rows';
import { getArtistQualityIcon, getArtistRateImg } from '../../../ui/display/pictures';
import { showArtistStars } from '../../../ui/display/stars';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { StaffMember } from '../StaffMember';

const folder = `${AssetPath.ui}tongyong/`;
const ACTIONS = 5;

/** The ground, the frame and the sign of a quality, as far as the view has them. */
export function showQuality(view: View, quality: number): void {
  const { image_bg, image_name, image_quality, image_rank } = view as AnyView;
  if (image_bg) image_bg.skin = `${folder}tu_di_fk${quality}.png`;
  if (image_name) image_name.skin = `${folder}tu_di_ygmz${quality}.png`;
  if (image_quality) image_quality.skin = getArtistRateImg(quality);
  if (image_rank) image_rank.skin = getArtistQualityIcon(quality);
}

/** Fills a card with somebody whom the company has or, without a record, could have. */
export function showStaff(view: View, row: Row<'tb_staff'>, staff: StaffMember | null): void {
  const tile = view as AnyView;
  showQuality(view, row.quality);
  tile.view_stars.visible = tile.txt_name.visible = tile.image_name.visible = !!staff;
  tile.box_lock.visible = !staff;
  tile.box_flag.visible = !!staff?.isflag;
  tile.image_job.visible = !!staff && staff.job !== 0;
  tile.image_sel.visible = tile.image_red.visible = false;
  tile.txt_ability.text = staff
    ? `能力：${TextHelper.sampleNum(app.staffMgr.getStaffAbilityByIndex(staff))}`
    : row.name;
  if (!staff) return;
  showArtistStars(tile.view_stars, staff.star, false);
  tile.txt_name.text = `${row.name}LV.${staff.lv}`;
}

/** As many points of action as somebody can have; those that are left shine. */
export function showActions(view: View, most: number, left: number): void {
  for (let i = 0; i < ACTIONS; i++) {
    const point = (view as AnyView)[`image_action${i}`];
    point.visible = i < most;
    point.skin = `${folder}tu_ax${i < left ? 2 : ''}.png`;
  }
}
