/*
 * Shows a collection by the id of its item: picture, quality, attribute and possible wearers, on
 * top of the list of sources that its base page provides. Anything that is not a collection closes
 * the page.
 */
import { app } from '../../../../core/app';
import { ItemData } from '../../../../objects/player/ItemData';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { getArtistRateImg, getSkinByAttrType } from '../../../../ui/display/pictures';
import { ItemGetWayPageBase } from '../../../../ui/popups/sources/ItemGetWayPageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { centreHeads } from '../../../artists/equipment/StarHeadCell';
import { CollectionWearerHead, MOST_HEADS } from '../../../items/boxes/CollectionWearerHead';

/** Tells where to get a collection, what it does, and who could wear it. */
export class ItemGetTujingCpPage extends ItemGetWayPageBase {
  override readonly viewName = 'T_HQTJ_CPUI';

  protected override init(): void {
    this.initList();
    this.view.cp_list.itemRender = CollectionWearerHead;
  }

  protected override onOpen(): void {
    const { view } = this;
    const item = TemplateStore.getItemTempById(this.item);
    // Links in the chat name what their sender likes.
    if (item?.type !== ItemData.ITEM_TYPE_CANGPIN) {
      this.close();
      return;
    }
    // The base page opens only after the check, so nothing is set up for an item that is turned
    // away.
    super.onOpen();
    // The `pos` of such an item is the id of its collection; the wearers are looked up by it as
    // well.
    const row = TemplateStore.getDaoshi_cangpinTempById(item.pos);
    view.image_stage.visible = false;
    view.image_icon.skin = `${AssetPath.icon}${item.icon}.png`;
    view.image_quality.skin = getArtistRateImg(item.quality);
    view.image_cp_attr.skin = getSkinByAttrType(row?.tips ?? -1);
    view.txt_cp_attr.text = `+${row?.attr ?? 0}`;
    // Cut once, so that the list and the centring go by the same number of heads.
    const wearers = app.collectionMgr.getWearTutorsById(item.pos).slice(0, MOST_HEADS);
    view.cp_list.array = wearers;
    view.label_tip.visible = wearers.length === 0;
    centreHeads(view.box_cp_list, wearers.length);
  }
}
