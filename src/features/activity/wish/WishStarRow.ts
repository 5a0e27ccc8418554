/*
 * Draws one artist of the wish list. The Wish brings only the id and the mark; everything else is
 * looked up in the artist's template.
 */
import { app } from '../../../core/app';
import { TemplateStore } from '../../../templates/TemplateStore';
import { showGenres } from '../../../ui/display/composites';
import { getArtistIdentifyImg, getArtistRateImg } from '../../../ui/display/pictures';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

/** An artist who can be wished for. */
export interface Wish {
  readonly id: number;
  readonly select: boolean;
}

export class WishStarRow extends ItemViewBase {
  override readonly viewName = 'activity.activity_c.XinYuanZhaoMuT_XYYRUI';

  override set dataSource(wish: Wish | null) {
    const artist = TemplateStore.getArtistTempById(wish?.id ?? 0);
    // An empty or unknown wish leaves the row as it was.
    if (!wish || !artist) return;
    const { view } = this;
    const { id, quality, identity, name, best } = artist;
    view.image_select.visible = wish.select;
    // The background goes by quality: 5 gives tu_di_yr5.png.
    view.image_bg.skin = `${AssetPath.ui}tongyong/tu_di_yr${quality}.png`;
    view.image_quality.skin = getArtistRateImg(quality);
    view.image_sf.skin = getArtistIdentifyImg(identity);
    view.image_star.skin = app.starMgr.getStarIcon(id);
    view.txt_name.text = name;
    showGenres(view, best);
    // Compared when the data is set, so a wish changed afterwards shows only with new data.
    view.image_lining.visible = id === app.player.GetZDZMStarId();
  }
}
