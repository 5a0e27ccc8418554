/*
 * Shows a piece twice, before and after strengthening. The data names the template row and gives
 * level and grade as pairs; index 0 of a pair fills the view parts ending in _0, index 1 those
 * ending in _1. Name, picture and frame are the same on both sides, while level, stars and value
 * differ.
 */
import { TemplateStore } from '../../../templates/TemplateStore';
import { getSkinByAttrType } from '../../../ui/display/pictures';
import { showArtistStars } from '../../../ui/display/stars';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { gradeValue, levelValue } from './growth';
import { badgeOf, frameOf, itemOf } from './showPiece';

export type Change = readonly [from: number, to: number];

/** What becomes of a piece when all are strengthened. */
export class QuickStrengRow extends ItemViewBase {
  override readonly viewName = 'component.YiRenT_TSQRUI';

  override set dataSource({ piece, level, grade }: { piece: number; level: Change; grade?: Change }) {
    const { view } = this;
    const row = TemplateStore.getEquipTempById(piece);
    // Without a row the view keeps whatever it showed before.
    if (!row) return;
    const { equip_quality: quality, special_need, pos } = row;
    const { name, picture } = itemOf(row);
    for (const i of [0, 1] as const) {
      const cell = view[`view_equip_${i}`];
      const stars = view[`view_star_${i}`];
      cell.txt_lv.text = level[i];
      cell.image_icon.skin = picture;
      cell.img_quality.skin = frameOf(quality);
      cell.img_type.visible = special_need > 0;
      if (special_need > 0) cell.img_type.skin = badgeOf(special_need);
      view[`txt_name_${i}`].text = name;
      view[`image_attr_${i}`].skin = getSkinByAttrType(pos);
      // A missing grade counts as 0 on both sides.
      const value = levelValue(quality, level[i]) + gradeValue(quality, grade?.[i] ?? 0);
      // Rounded down after adding: parts of 10.6 and 0.6 would give 11, whereas rounding each
      // first would give 10.
      view[`txt_attr_${i}`].text = `+${Math.floor(value)}`;
      showArtistStars(stars, grade?.[i] ?? 0);
      // With a grade of [0, 2], stars appear on the right side alone.
      stars.visible = !!grade?.[i];
    }
  }
}
