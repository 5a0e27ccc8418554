/*
 * Fills one cell with an artist's name, stars and pictures. The name and stars come from the data
 * handed to the constructor, while the icon and the two quality pictures need the template row for
 * the artist's id.
 */
import { TemplateStore } from '../../templates/TemplateStore';
import { getArtistRateImg } from '../../ui/display/pictures';
import { showArtistStars } from '../../ui/display/stars';
import { ItemViewBase } from '../../ui/page/ItemViewBase';
import { AssetPath } from '../../ui/registry/AssetPath';

export interface TopArtist {
  readonly id: number;
  readonly name: string;
  readonly star_lv: number;
  /** Of what he wears, if that is known. */
  readonly picture?: string;
}

/** One of a company's best artists. */
export class PlayerTopStarItem extends ItemViewBase {
  override readonly viewName = 'component.GeRenXinXi_TUI';

  constructor(private readonly artist: TopArtist) {
    super();
  }

  protected override onCreate(): void {
    const { lab_name, view_stars, img_star, img_pzk, img_box } = this.view;
    const { id, name, star_lv, picture } = this.artist;
    const row = TemplateStore.getArtistTempById(id);
    lab_name.text = name;
    showArtistStars(view_stars, star_lv);
    // An artist without a template row still gets a name and stars, and the three pictures below
    // stay as the view has them.
    if (!row) return;
    // A given picture wins over the icon of the row. The row's quality picks the other two skins
    // either way.
    img_star.skin = picture ?? `${AssetPath.icon}${row.icon}.png`;
    img_pzk.skin = getArtistRateImg(row.quality);
    img_box.skin = `${AssetPath.ui}gerenxinxi/tu_yrdi${row.quality}.png`;
  }
}
