/*
 * Fills one row of the artist list with name, pictures, title, prestige and fans. `dataSource`
 * reads everything anew from the artist, the templates and the manager, so the row keeps no state
 * of its own.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistRateImg } from '../../../ui/display/pictures';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { StarData } from '../../artists/StarData';
import { titlePicture, totalPrestige } from './titles';

/** As much of a name as there is room for. */
export const NAME_WIDTH = 10;

/** An artist with his title. */
export class StarTitleRow extends ItemViewBase {
  override readonly viewName = 'component.YiRenDongTaiT_CH1UI';

  override set dataSource(star: StarData | null) {
    const { view } = this;
    const row = star?.starTemp;
    // A row without an artist, or whose artist has no template, is hidden with its old contents
    // left in place.
    view.visible = !!row;
    if (!star || !row) return;
    const title = TemplateStore.getStar_titleTempById(star.titleId);
    view.label_name.text = TextHelper.getLimitStr(star.starName, NAME_WIDTH);
    view.image_head.skin = `${AssetPath.icon}${row.icon}.png`;
    view.image_quality.skin = getArtistRateImg(row.quality);
    view.image_quality_bg.skin = `${AssetPath.ui}yirendongtai/tu_tx2_${row.quality}.png`;
    // Cleared when there is no title, or a reused row would keep the picture of another artist.
    view.image_title.skin = title ? titlePicture(title) : '';
    // The sum over the kinds of prestige: levels 3, 0 and 2 give 5.
    view.label_add1.text = `声望等级：${totalPrestige(app.pubrelMgr.prestigeOf(star))}`;
    view.label_add0.text = `+${TextHelper.sampleNum(star.allFans)}`;
    view.image_red.visible = app.pubrelMgr.checkStarTitleRed(star.starId);
  }
}
