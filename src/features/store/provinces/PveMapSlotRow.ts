/*
 * Shows one shelf in one of three states: locked, open but empty, or open with a record. The
 * record's cover, name and sales are filled in only when there is one, while the shelf's wish is
 * worked out for each slot, since an empty shelf has one too.
 */
import { app } from '../../../core/app';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getMusicLabelSkin } from '../../../ui/display/pictures';
import { showItemStars } from '../../../ui/display/stars';
import { RecordIcon } from '../../../ui/page/cells/RecordIcon';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import type { StoreSlot } from '../stores';

const STARS = [0, 1, 2, 3, 4, 5] as const;
const { ui } = AssetPath;

/** A shelf in the list of all sales. */
export class PveMapSlotRow extends ItemViewBase {
  override readonly viewName = 'component.MenDianJingYingT_JDYL4UI';
  private cover: RecordIcon | undefined;

  protected override onCreate(): void {
    this.cover = new RecordIcon(this.view.view_cp);
  }

  setData(slot: StoreSlot): void {
    const { view } = this;
    // A musicId of 0 on an open shelf means that it is empty.
    const hasRecord = slot.is_open && slot.musicId > 0;
    view.image_lock.visible = !slot.is_open;
    view.txt_empty.visible = slot.is_open && !hasRecord;
    view.box_info.visible = hasRecord;
    if (hasRecord) this.showRecord(slot);
    this.showWish(slot);
  }

  /**
   * Shows the original sale and, in green, what the shelf adds to it. With an original sale of
   * 1000 and a musicSale of 1200 the gain is 200; with a gain of 0 or less the bracket is left
   * out.
   */
  private showRecord({ musicId, musicStars, musicSale, musicName }: StoreSlot): void {
    const { view } = this;
    const { pveMgr } = app;
    const best = pveMgr.getOriginalSale(musicId);
    const gain = musicSale - best;
    const more =
      gain > 0 ? HtmlUtil.addHtmlColor(`(+${TextHelper.sampleNum(gain)})`, UIColor.COLOR_DARK_GREEN) : '';
    // The cover is made in onCreate, which has to run before a slot with a record is set.
    this.cover!.setData(musicId);
    view.txt_name.innerHTML = musicName;
    showItemStars(view.view_star, musicStars);
    view.txt_sale.innerHTML = `销量：${TextHelper.sampleNum(best)} ${more}`;
    view.image_rate.skin = `${ui}mendianjingying/tu_tskj${pveMgr.getSaleUpState(musicId)}.png`;
  }

  /** What the shelf would like to have: a genre, stars, or anything. */
  private showWish({ postion_temp, musicId, musicStars, is_open }: StoreSlot): void {
    const { view } = this;
    const { limit, star_number } = postion_temp;
    // A genre goes before stars: with limit above 0 the star demand is not shown, even if
    // star_number is set.
    view.image_label.visible = is_open && limit > 0;
    view.box_star.visible = is_open && limit === 0 && star_number > 0;
    view.txt_none.visible = is_open && limit === 0 && star_number === 0;
    if (limit > 0) {
      view.image_label.skin = getMusicLabelSkin(limit);
      // Gray until the first label of the record is the wanted genre; further labels do not count.
      view.image_label.gray = TemplateStore.getChangpianTempById(musicId)?.label[0] !== limit;
    }
    for (const i of STARS) {
      const star = view.box_star.getChildByName(`star${i}`);
      // star_number decides how many stars show, musicStars how many are lit: with 3 and 2, stars
      // 0 to 2 show and star 2 is unlit.
      star.visible = i < star_number;
      star.skin = `${ui}tongyong/xing1_${i < musicStars ? 1 : 0}.png`;
    }
  }

  protected override onDestroy(): void {
    this.cover?.clear();
    super.onDestroy();
  }
}
