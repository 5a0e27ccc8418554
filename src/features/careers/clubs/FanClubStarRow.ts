/*
 * Fills one row for an artist who may or may not have a fan club. isOpenHyh decides between the
 * two looks: heart, core fans and progress for a club, or the founding box with zeros. A null star
 * hides the row.
 */
import { app } from '../../../core/app';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { canTravel, fansToFound, ownCompany } from '../../artists/clubs';
import type { StarData } from '../../artists/StarData';
import { inFansColor, showArtist, showProgress } from './clubLook';

/** An artist with or without a fan club, beside the club that is looked at. */
export class FanClubStarRow extends ItemViewBase {
  override readonly viewName = 'component.HouYuanHuiT_YRLBUI';

  override set dataSource(star: StarData | null) {
    const { view } = this;
    view.visible = !!star;
    if (!star) return;
    const { isOpenHyh, starId, starLv, starName, coreFans, coreLv, allFans } = star;
    showArtist(view, star);
    view.lab_name.text = `Lv.${starLv}${starName}`;
    // Without this template row the club part keeps what it showed before; picture and name are
    // already set.
    if (!TemplateStore.getDevelop_configTempById(1)) return;
    view.box_create.visible = !isOpenHyh;
    view.img_heart.visible = view.txt_pro.visible = isOpenHyh;
    view.img_heart.skin = inFansColor('tu_xin', starId);
    view.txt_pro.text = `${isOpenHyh ? coreFans : 0}`;
    view.txt_fans_lv.text = isOpenHyh ? `后援会等级：${coreLv}` : '粉丝等级：0';
    if (isOpenHyh) showProgress(view.pro_jd, star);
    else view.pro_jd.value = 0;
    // With a club the dot stands for a possible journey, without one for enough fans to found it.
    view.img_red0.visible = isOpenHyh
      ? canTravel(star, ownCompany.share)
      : allFans >= fansToFound() && !app.starMgr.hyhCreateCheckState;
  }
}
