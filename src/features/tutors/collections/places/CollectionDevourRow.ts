/*
 * Fills one cell in the list of what is devoured, either with a number of babies or with a
 * collection looked up by its record.
 */
import { app } from '../../../../core/app';
import { ItemViewBase } from '../../../../ui/page/ItemViewBase';
import { showBaby, showCollection } from '../show';
import type { Cost } from './plan';

/** A collection that is devoured, or so many babies. */
export class CollectionDevourRow extends ItemViewBase {
  override readonly viewName = 'component.DaoShiT_TSQR1UI';

  override set dataSource({ isBaby, baby_num, index }: Cost) {
    const { view_cp, txt_count } = this.view;
    txt_count.text = isBaby ? `${baby_num}` : '';
    if (isBaby) {
      showBaby(view_cp);
      return;
    }
    const one = app.collectionMgr.getCpByIndex(index);
    // A record that is not found is shown without a row, at level and stage 0.
    showCollection(view_cp, one?.temp ?? null, one?.lv ?? 0, one?.stage ?? 0);
  }
}
