import { app } from '../../core/base/app';
import type { StarData } from '../../features/artists/StarData';
import { TemplateStore } from '../../templates/TemplateStore';
import { getArtistRateImg } from '../../ui/display/pictures';
import { showArtistStars } from '../../ui/display/stars';
import { ItemViewBase } from '../../ui/page/ItemViewBase';
import { AssetPath } from '../../ui/registry/AssetPath';

/** One of the company's best artists. */
export class PlayerTopStarItem extends ItemViewBase {
  override readonly viewName = 'component.GeRenXinXi_TUI';

  constructor(private readonly star: StarData) {
    super();
  }

  protected override onCreate(): void {
    const { lab_name, view_stars, img_star, img_pzk, img_box } = this.view;
    const { starName, starXing, starId, index } = this.star;
    const quality = TemplateStore.getArtistTempById(index + 1)?.quality ?? 0;
    lab_name.text = starName;
    showArtistStars(view_stars, starXing);
    img_star.skin = app.starMgr.getStarIcon(starId);
    img_pzk.skin = getArtistRateImg(quality);
    img_box.skin = `${AssetPath.ui}gerenxinxi/tu_yrdi${quality}.png`;
  }
}
