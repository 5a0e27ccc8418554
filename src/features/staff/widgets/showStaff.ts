import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import type { Image, View, ViewOf } from '../../../engine';
import type { Row } from '../../../templates/rows';
import { getArtistQualityIcon, getArtistRateImg } from '../../../ui/display/pictures';
import { showArtistStars } from '../../../ui/display/stars';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { StaffMember } from '../StaffMember';

const folder = `${AssetPath.ui}tongyong/`;
const ACTIONS = 5;

type QualityView = View & Partial<Record<'image_bg' | 'image_name' | 'image_quality' | 'image_rank', Image>>;
type StaffTile = ViewOf<
  'component.YuanGongT_YGUI' | 'YuanGong_YGXX#view_infoUI' | 'YuanGong_YGTS#view_infoUI'
>;

/** The ground, the frame and the sign of a quality, as far as the view has them. */
export function showQuality(view: QualityView, quality: number): void {
  const { image_bg, image_name, image_quality, image_rank } = view;
  if (image_bg) image_bg.skin = `${folder}tu_di_fk${quality}.png`;
  if (image_name) image_name.skin = `${folder}tu_di_ygmz${quality}.png`;
  if (image_quality) image_quality.skin = getArtistRateImg(quality);
  if (image_rank) image_rank.skin = getArtistQualityIcon(quality);
}

/** Fills a card with somebody whom the company has or, without a record, could have. */
export function showStaff(tile: StaffTile, row: Row<'tb_staff'>, staff: StaffMember | null): void {
  showQuality(tile, row.quality);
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
export function showActions(
  view: { readonly [name: `image_action${number}`]: Image },
  most: number,
  left: number,
): void {
  for (let i = 0; i < ACTIONS; i++) {
    const point = view[`image_action${i}`];
    point.visible = i < most;
    point.skin = `${folder}tu_ax${i < left ? 2 : ''}.png`;
  }
}
