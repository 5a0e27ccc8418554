/*
 * Fills one row from the artist set as dataSource: pictures in the artist's fan colour, name, core
 * fans, club level and progress. A null star hides the row and leaves its old contents alone.
 */
import { TextHelper } from '../../../core/text/TextHelper';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { canTravel, clubLevel, hasGift, ownCompany } from '../../artists/clubs';
import type { StarData } from '../../artists/StarData';
import { inFansColor, showArtist, showProgress } from './clubLook';

/** An artist's fan club, and whether it wants something. */
export class FanClubRow extends ItemViewBase {
  override readonly viewName = 'component.HouYuanHuiT_HYHUI';

  override set dataSource(star: StarData | null) {
    const { view } = this;
    view.visible = !!star;
    if (!star) return;
    const { starId, starLv, starAllName, coreFans, coreLv } = star;
    showArtist(view, star);
    view.img_banner.skin = inFansColor('tu_huiyuan', starId);
    view.img_heart.skin = inFansColor('tu_xin', starId);
    view.txt_name.text = `Lv.${starLv} ${TextHelper.getLimitStr(starAllName, 12)}`;
    view.txt_pro.text = `${coreFans}`;
    view.txt_fans_lv.text = `后援会等级：${coreLv}`;
    showProgress(view.pro_jd, star);
    // A dot needs a club level first; after that a waiting gift or a possible journey is enough.
    view.img_red0.visible = !!clubLevel(star) && (hasGift(star) || canTravel(star, ownCompany.share));
  }
}
