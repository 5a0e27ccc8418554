/*
 * Draws an offered artist as a list row. Background, rate, type and picture come from the artist's
 * template, while name, force and number come from the record that the member's offer has
 * produced. Assigning dataSource redraws all of them together with the selection mark.
 */
import { TextHelper } from '../../../core/text/TextHelper';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistIdentifyImg, getArtistRateImg } from '../../../ui/display/pictures';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { GroupFightStar } from '../records/GroupMember';

interface PoolStar {
  readonly star: GroupFightStar;
  readonly isSelected: boolean;
}

/** An artist whom a member offers for the battle. */
export class GroupBattlePoolRow extends ItemViewBase {
  override readonly viewName = 'component.JiTuanZhanT_MDGLUI';

  protected override onCreate(): void {
    this.view.scaleBoth(0.9);
  }

  override set dataSource(data: PoolStar | null) {
    if (!data) return;
    const { view } = this;
    const { star, isSelected } = data;
    // An id without a template still gives a row: background 2, rate and type 0, and no picture.
    const row = TemplateStore.getArtistTempById(star.starID);
    view.image_bg.skin = `${AssetPath.ui}tongyong/tu_di_yr${row?.quality ?? 2}.png`;
    view.image_quality.skin = getArtistRateImg(row?.quality ?? 0);
    view.image_type.skin = getArtistIdentifyImg(row?.identity ?? 0);
    view.image_star.skin = row ? `${AssetPath.icon}${row.icon}.png` : '';
    view.label_name.text = star.starName;
    view.label_force.text = `能力：${TextHelper.sampleNum(star.force)}`;
    // Index 0 hides the box, so the 0 written into the label is not seen; index 3 shows a 3.
    view.box_index.visible = star.index > 0;
    view.label_index.text = `${star.index}`;
    view.image_select.visible = isSelected;
  }
}
