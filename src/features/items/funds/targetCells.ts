/*
 * Cells that draw the candidates of a star fund: one look for artists, one for staff, and one that
 * tutors and cars share. Setting dataSource fills the view in one pass, with the quality or stars
 * read from the template of star_id and the name and picture from targetOf. The cells hold no data
 * of their own, so a cell given another row is simply written over. What the borrowed line-up
 * views offer beyond this is hidden on each pass.
 */
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistIdentifyImg, getArtistRateImg } from '../../../ui/display/pictures';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { type FundRow, targetOf } from './starFunds';

/** Somebody whom a star fund can be for. */
export interface TargetChoice {
  readonly row: FundRow;
  readonly isSelected: boolean;
}

const { ui } = AssetPath;
const FIRST_LEVEL = 'LV.1';

/** An artist, on the card of the line-ups. */
export class StarFundArtistCell extends ItemViewBase {
  override readonly viewName = 'component.ZhenRongT_YRUI';

  override set dataSource({ row, isSelected }: TargetChoice) {
    const { view } = this;
    // An artist without a template counts as quality 0 and identity 0, so the skins are still
    // well-formed paths; quality 3 gives tu_di_yr3.png.
    const { quality = 0, identity = 0 } = TemplateStore.getArtistTempById(row.star_id) ?? {};
    view.box_Star.visible = view.txt_name.visible = false;
    view.image_bg.skin = `${ui}tongyong/tu_di_yr${quality}.png`;
    view.image_quality.skin = getArtistRateImg(quality);
    view.image_type.skin = getArtistIdentifyImg(identity);
    view.image_star.skin = targetOf(row)?.picture ?? '';
    // The name goes into the ability field, as txt_name is hidden above.
    view.txt_ability.text = targetOf(row)?.name ?? '';
    view.image_sel_1.visible = isSelected;
  }
}

/** One of the staff. */
export class StarFundStaffRow extends ItemViewBase {
  override readonly viewName = 'component.ZhenRongT_YGUI';

  override set dataSource({ row, isSelected }: TargetChoice) {
    const { view } = this;
    const quality = TemplateStore.getStaffTempById(row.star_id)?.quality ?? 0;
    // Hides image_action0 to image_action4, which are reached by name.
    for (let i = 0; i < 5; i++) view[`image_action${i}`].visible = false;
    view.box_jump.visible =
      view.box_busy.visible =
      view.image_effect.visible =
      view.view_star.visible =
        false;
    view.image_head.skin = targetOf(row)?.picture ?? '';
    view.image_bg.skin = `${ui}tongyong/pzk_${quality}.png`;
    view.image_quality.skin = getArtistRateImg(quality);
    view.txt_name.text = targetOf(row)?.name ?? '';
    view.txt_ability.text = FIRST_LEVEL;
    view.image_sel.visible = isSelected;
  }
}

/** A tutor; a car looks the same. */
export class StarFundTutorRow extends ItemViewBase {
  override readonly viewName = 'component.ZhenRongT_DSUI';

  override set dataSource({ row, isSelected }: TargetChoice) {
    const { view } = this;
    const stars = this.starsOf(row);
    view.image_lining.visible = view.image_add.visible = false;
    view.image_major_attr.visible = view.box_attr.visible = false;
    view.image_bg.skin = `${ui}tongyong/tu_di_ds${stars}.png`;
    view.image_quality.skin = `${ui}tongyong/pzk_yr${stars}.png`;
    view.image_tutor.skin = targetOf(row)?.picture ?? '';
    // The two texts trade places against the staff row: here the level stands in txt_name and the
    // name in txt_ability.
    view.txt_name.text = FIRST_LEVEL;
    view.txt_ability.text = targetOf(row)?.name ?? '';
    view.image_sel.visible = isSelected;
  }

  /**
   * Picks both the background and the frame. It is a method of its own so that a subclass can
   * replace the lookup and keep the drawing.
   */
  protected starsOf({ star_id }: FundRow): number {
    return TemplateStore.getDaoshiTempById(star_id)?.stars ?? 0;
  }
}

export class StarFundCarRow extends StarFundTutorRow {
  /**
   * Cars are graded by quality instead of stars: quality 4 gives tu_di_ds4.png and pzk_yr4.png.
   */
  protected override starsOf({ star_id }: FundRow): number {
    return TemplateStore.getCarTempById(star_id)?.quality ?? 0;
  }
}
