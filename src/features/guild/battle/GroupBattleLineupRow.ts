/*
 * Draws one place of the line-up, either with the artist's picture, level, styles and force or as
 * a free place with a plus. The page calls show directly, again after each change of the line-up.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { getArtistRateImg, getMusicLabelSkin2 } from '../../../ui/display/pictures';
import { showArtistStars } from '../../../ui/display/stars';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { StarData } from '../../artists/StarData';

/** An artist of the player as he counts in the battle, or the place for one. */
export class GroupBattleLineupRow extends ItemViewBase {
  override readonly viewName = 'component.JiTuanZhanT_GRZRUI';

  show(star: StarData | null): void {
    const { view } = this;
    view.box_star.visible = !!star;
    view.image_add.visible = !star;
    const { quality = 0, best = [] } = star?.starTemp ?? {};
    // A free place takes background 1, an artist the one of his quality.
    view.image_bg.skin = `${AssetPath.ui}tongyong/tu_di_yr${star ? quality : 1}.png`;
    // The fields below keep the values of the artist before; box_star is hidden by then.
    if (!star) return;
    const wanted = app.groupMgr.getGroupBattleStyle();
    view.image_star.skin = app.starMgr.getStarIcon(star.starId);
    view.image_quality.skin = getArtistRateImg(quality);
    // An artist without stars is still drawn with one.
    showArtistStars(view.view_stars, Math.max(star.starXing, 1));
    view.label_name.text = `Lv.${star.starLv} ${star.starName}`;
    [view.image_style0, view.image_style1].forEach((tag, i) => {
      tag.skin = getMusicLabelSkin2(best[i]);
      // Grays out a style the battle does not ask for: with 2 and 5 wanted, an artist best in 5
      // and 3 has his first tag coloured and his second gray.
      tag.gray = !wanted.includes(best[i]);
    });
    view.image_up.visible = star.battleAddRate > 0;
    const force = TextHelper.sampleNum(Math.floor(star.battleForce));
    view.label_force.text = `能力：${force}`;
  }
}
