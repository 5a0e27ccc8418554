/*
 * Shows one artist as a row that can be marked as chosen. Setting `dataSource` looks up the
 * template by id and fills the background, the pictures, the name and the marks from it; whether
 * the artist is signed comes from the player's own stars.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistIdentifyImg } from '../../../ui/display/pictures';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

export interface Favourite {
  readonly id: number;
  /**
   * Can change while the id stays. The row reads it only when `dataSource` is set, so a change
   * shows after the next setting.
   */
  select: boolean;
}

/** An artist whose contract can be aimed at. */
export class FavouriteStarRow extends ItemViewBase {
  static readonly SIZE = 0.9;
  override readonly viewName = 'component.YouXiZhongXinT_XZYRUI';

  protected override onCreate(): void {
    this.view.scaleBoth(FavouriteStarRow.SIZE);
  }

  override set dataSource({ id, select }: Favourite) {
    const { view } = this;
    const row = TemplateStore.getArtistTempById(id);
    if (!row) return;
    view.image_bg.skin = `${AssetPath.ui}tongyong/tu_di_yr${row.quality}.png`;
    view.image_type.skin = getArtistIdentifyImg(row.identity);
    view.img_head.skin = `${AssetPath.icon}${row.icon}.png`;
    // Visible both for an artist whom the player does not have and for one who is there but not
    // signed.
    view.image_none.visible = !app.starMgr.getStarById(id)?.isSign;
    view.label_name.text = TextHelper.getLimitStr(row.name, 10);
    view.image_select.visible = select;
    view.image_gray.visible = false;
  }
}
