/*
 * Fills one row of the plan with the same collection twice, as it is and as it would become. Name,
 * picture and set are equal on both sides; only level, stage and the attribute worked out from
 * them differ.
 */
import { app } from '../../../../core/app';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { getSkinByAttrType } from '../../../../ui/display/pictures';
import { ItemViewBase } from '../../../../ui/page/ItemViewBase';
import { showCollection } from '../show';
import { BAD, GOOD, setText } from '../wearing';
import type { Change } from './plan';

/** A worn collection before and after it has devoured others. */
export class CollectionSetRow extends ItemViewBase {
  override readonly viewName = 'component.DaoShiT_TSQRUI';

  override set dataSource({ old, new: { lv, jieji } }: Change) {
    // The set is found through the record, so it does not depend on the level and is worked out
    // once for both sides.
    const set = TemplateStore.getGroupTempById(app.collectionMgr.getPartnerIdByIndex(old.index));
    const text = set ? setText(set, [BAD, GOOD]) : '无套装效果';
    const sides = [
      [this.view.view_old, old.lv, old.stage],
      [this.view.view_new, lv, jieji],
    ] as const;
    for (const [side, level, stage] of sides) {
      showCollection(side.view_cp, old.temp, level, stage);
      side.txt_name.text = old.temp?.name ?? '';
      side.image_attr.skin = getSkinByAttrType(old.attrType);
      // Level and stage are passed in, so the later value can be shown before the collection has
      // it.
      side.txt_attr.text = `+${old.getCurAttr(level, stage)}`;
      side.txt_group.innerHTML = text;
    }
  }
}
