/*
 * Fills one podium place with a seller's picture, name and sales. The place starts hidden;
 * OverseaRankPanel shows it once an answer holds a seller for it.
 */
import { TextHelper } from '../../../../core/text/TextHelper';
import type { ViewOf } from '../../../../engine';
import { AssetPath } from '../../../../ui/registry/AssetPath';

/** The place of one of the three best. */
export class OverseaPodium {
  constructor(private readonly view: ViewOf<'FaXingHaiWaiUI'>['view_tab3']['view_p1']) {
    this.visible = false;
  }

  set visible(isVisible: boolean) {
    this.view.visible = isVisible;
  }

  setData(head: string, place: number, vip: number, name: string, sale: number): void {
    const { view } = this;
    view.image_bg.skin = `${AssetPath.ui}faxinghaiwai/tu_ph${place + 1}.png`;
    view.view_head.img_head.skin = head;
    // With vip 0, which is what OverseaRankPanel passes, the badge is hidden and its number left
    // alone.
    view.view_vip.visible = vip > 0;
    if (vip > 0) view.view_vip.font_lv.value = vip;
    view.label_rankName.text = name;
    view.label_sale.text = `总销量：${TextHelper.sampleNum(sale)}`;
  }
}
