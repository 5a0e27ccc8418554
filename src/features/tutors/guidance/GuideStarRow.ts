/*
 * Draws one artist in the list from which a tutor's guidance is chosen. The row holds no state of
 * its own: the tutor, the artist and the selection mark arrive together through dataSource, so a
 * new selection reaches it only when the page assigns new rows.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { getArtistRateImg, getMusicLabelSkin2 } from '../../../ui/display/pictures';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { StarData } from '../../artists/StarData';
import { showGenres } from '../display';
import type { Tutor } from '../Tutor';

const NAME_WIDTH = 12;

interface GuideStar {
  readonly tutor: Tutor;
  readonly star: StarData;
  readonly isSelected: boolean;
}

/** An artist whom a tutor could guide. Genres that the tutor does not teach are gray. */
export class GuideStarRow extends ItemViewBase {
  override readonly viewName = 'component.DaoShiT_YRZDUI';

  override set dataSource({ tutor, star, isSelected }: GuideStar) {
    const { view } = this;
    const { starTemp: row, guideTutorId } = star;
    if (!row) return;
    view.image_bg.skin = `${AssetPath.ui}tongyong/tu_di_yr${row.quality}.png`;
    view.image_quality.skin = getArtistRateImg(row.quality);
    view.image_star.skin = app.starMgr.getStarIcon(star.starId);
    showGenres(view, row.best, getMusicLabelSkin2);
    // The cut at two matches the tags that showGenres fills; a third genre would have no control
    // to gray. Gray is set both ways, as a reused row may still carry it from another artist.
    row.best.slice(0, 2).forEach((genre, i) => {
      view[`image_genre${i}`].gray = !tutor.qufeng.includes(genre);
    });
    view.txt_name.text = TextHelper.getPlayerName(star.starAllName);
    view.txt_ability.text = `能力:${TextHelper.sampleNum(star.starForce)}`;
    view.image_limit.visible = guideTutorId !== 0;
    // An id of 0 means that nobody guides the artist, so there is no name to look up. An id
    // without a known tutor gives an empty name.
    if (guideTutorId)
      view.txt_tutor.text = TextHelper.getPlayerName(
        app.tutorMgr.getTutorById(guideTutorId)?.name ?? '',
        false,
        NAME_WIDTH,
      );
    view.image_select.visible = isSelected;
  }
}
