/*
 * Adds the details of a piece of equipment to the page that lists the sources of an item. On
 * opening, the base class does its part first; then the item leads to its equipment row, which
 * supplies picture, texts and type. The type in turn selects the artists whose heads are listed.
 */
import { app } from '../../../core/app';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getSkinByAttrType } from '../../../ui/display/pictures';
import { ItemGetWayPageBase } from '../../../ui/popups/sources/ItemGetWayPageBase';
import { levelValue } from './growth';
import { centreHeads, MOST_HEADS, StarHeadCell } from './StarHeadCell';
import { frameOf, itemOf, specialText } from './showPiece';

/** Tells where to get a piece of equipment, what it does, and who can wear it. */
export class ItemGetTujingEquipPage extends ItemGetWayPageBase {
  override readonly viewName = 'T_HQTJ_ZBUI';

  protected override init(): void {
    this.initList();
    this.view.equip_list.itemRender = StarHeadCell;
  }

  protected override onOpen(): void {
    super.onOpen();
    const { view } = this;
    // For such an item, pos holds the number of its equipment row. An unknown item falls back to
    // 0.
    const row = TemplateStore.getEquipTempById(TemplateStore.getItemTempById(this.item)?.pos ?? 0);
    view.view_equip_star.visible = false;
    if (!row) return;
    view.image_equip.skin = itemOf(row).picture;
    view.txt_equip_desc.text = specialText(row);
    view.image_quality.skin = frameOf(row.equip_quality);
    view.image_cp_attr.skin = getSkinByAttrType(row.pos);
    // The item is not yet a piece with a level of its own, so the value for level 1 is shown.
    view.txt_cp_attr.text = `+${levelValue(row.equip_quality, 1)}`;

    const artists = app.equipMgr.getWearStarById(row.pos).slice(0, MOST_HEADS);
    view.equip_list.array = artists;
    view.label_tip.text = '您暂无可穿戴该装备的艺人';
    view.label_tip.visible = artists.length === 0;
    centreHeads(view.box_equip_list, artists.length);
  }
}
