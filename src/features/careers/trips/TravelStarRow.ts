/*
 * Draws one artist in the chooser's list: portrait, quality, level, stars, and his fans against
 * their limit. The list assigns a TravelPick as dataSource and the setter redraws the whole row
 * from it. The row keeps no state of its own, so a changed selection needs a new pick from the
 * page.
 */
import { app } from '../../../core/app';
import { ratio } from '../../../core/math/rounding';
import { TextHelper } from '../../../core/text/TextHelper';
import { getArtistRateImg } from '../../../ui/display/pictures';
import { showArtistStars } from '../../../ui/display/stars';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import type { StarData } from '../../artists/StarData';

const { ui } = AssetPath;
const FANS = '#822f97';

export interface TravelPick {
  /**
   * The row reads the artist from here and changes nothing in it.
   */
  readonly star: StarData;
  readonly isSelected: boolean;
}

/** An artist who could go, and how many fans he has. */
export class TravelStarRow extends ItemViewBase {
  override readonly viewName = 'component.YiRenDongTaiT_YRCXUI';

  override set dataSource(pick: TravelPick | null) {
    const { view } = this;
    const row = pick?.star.starTemp;
    // Without a pick or a template for the artist the row is hidden and the rest is skipped. Past
    // this check pick cannot be null.
    view.visible = !!row;
    if (!row) return;
    const { starId, starLv, starName, starXing, allFans } = pick!.star;
    const top = app.pubrelMgr.fansTopData(starId);
    view.img_select.visible = pick!.isSelected;
    view.img_head.skin = app.starMgr.getStarIcon(starId);
    view.img_quality_icon.skin = getArtistRateImg(row.quality);
    view.img_quality.skin = `${ui}yirendongtai/tu_tx2_${row.quality}.png`;
    view.img_style.skin = `${ui}tongyong/tu_sf${row.identity}.png`;
    view.lab_name.text = `Lv.${starLv}${starName}`;
    showArtistStars(view.view_stars, starXing);
    view.pro_fans.value = ratio(allFans, top);
    view.lab_fans_num.text = `${TextHelper.sampleNum(allFans)}/${TextHelper.sampleNum(top)}`;
    // Reaching the limit exactly counts as full: 1000 of 1000 is red, 999 has the usual colour.
    view.lab_fans_num.color = allFans >= top ? UIColor.COLOR_COST_RED : FANS;
  }
}
