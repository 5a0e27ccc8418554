/*
 * Fills one row of the rental list from an offer, its artist template and the song that is being
 * recorded. The row keeps no state: the page hands in new data whenever the offers or the choice
 * change, and the setter writes it straight to the view.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { TemplateStore } from '../../../templates/TemplateStore';
import { headPicture } from '../../../ui/display/headPicture';
import { getArtistRateImg, getSkinByAttrType } from '../../../ui/display/pictures';
import { showArtistStars } from '../../../ui/display/stars';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { RentOffer } from '../../guild/rules/offers';

const { ui, icon, head: heads } = AssetPath;
const NAME_WIDTH = 10;
const ATTRIBUTES = [0, 1, 2] as const;
const NOBODY = `${heads}head_0.jpg`;

/** An artist whom somebody in the guild lends. */
export class RentArtistRow extends ItemViewBase {
  override readonly viewName = 'component.LuZhi2T_MXXZ3UI';

  override set dataSource(data: { info: RentOffer; select: boolean } | null) {
    // Without data the view keeps what it showed before.
    if (!data) return;
    const { view } = this;
    const { id, lv, name, stars, head, attr } = data.info;
    const row = TemplateStore.getArtistTempById(id);
    view.image_select.visible = data.select;
    view.image_style.visible = false;
    // Only the mark of the choice is up to date if the artist has no template; the other pictures
    // and texts stay as they were.
    if (!row) return;
    view.image_star.skin = `${icon}${row.icon}.png`;
    view.image_bg.skin = `${ui}tongyong/tu_di_yr${row.quality}.png`;
    view.image_quality.skin = getArtistRateImg(row.quality);
    view.label_name.text = `lv.${lv} ${TextHelper.getLimitStr(name, NAME_WIDTH)}`;
    showArtistStars(view.view_stars, stars);
    view.view_player.img_head.skin = headPicture(head) || NOBODY;
    const song = TemplateStore.getChangpianTempById(app.player.GetRecordingMusicId());
    // The view counts its fields from 1, the song's list from 0. Fields beyond the end of that
    // list, or all three without a song, are hidden.
    for (const i of ATTRIBUTES) {
      const type = song?.attr_rent[i];
      const [image, label] = [view[`image_attr${i + 1}`], view[`label_attr${i + 1}`]];
      image.visible = type !== undefined;
      label.visible = type !== undefined;
      if (type === undefined) continue;
      image.skin = getSkinByAttrType(type);
      // `attr` holds pairs of type and value, in the order of the types from 0. With [0, 10, 1,
      // 20, 2, 30] type 2 is read at 2 × 2 + 1 = 5, which gives 30. A missing value shows as 0.
      label.text = TextHelper.sampleNum(attr[2 * type + 1] ?? 0);
    }
  }
}
