/*
 * Draws one entry of the material list and turns taps on it into calls of the manager's selectCp.
 * The cell never changes its own mark or count: the open panel listens to that manager, asks its
 * choice and gives the list new data.
 */
import { app } from '../../../../core/app';
import type { PointerInput } from '../../../../engine';
import { ItemViewBase } from '../../../../ui/page/ItemViewBase';
import type { CollectionItem } from '../CollectionItem';
import { showBaby, showCollection } from '../show';
import { A_BABY } from './choices';

/** Something that a collection can be fed with: another one, or babies. */
export interface Material {
  readonly cp?: CollectionItem;
  readonly select: boolean;
  readonly isBB: boolean;
  readonly bbNum: number;
  readonly bbSelectNum: number;
}

export class CollectionMaterialCell extends ItemViewBase {
  override readonly viewName = 'component.DaoShiT_DSCPUI';
  private material!: Material;

  protected override onCreate(): void {
    this.scope.tap(this, this.choose);
    this.scope.tap(this.view.btn_reduce, this.takeBack);
  }

  override set dataSource(material: Material) {
    const { view } = this;
    const { cp, select, isBB, bbNum, bbSelectNum } = material;
    this.material = material;
    view.txt_count.text = isBB ? `${bbSelectNum}/${bbNum}` : '';
    view.btn_reduce.visible = isBB && bbSelectNum > 0;
    view.image_select.visible = select;
    view.image_mark.visible = select;
    if (isBB) showBaby(view.view_cp);
    else showCollection(view.view_cp, cp?.temp ?? null, cp?.lv ?? 0, cp?.stage ?? 0);
  }

  private choose(): void {
    const { cp, isBB, bbNum, bbSelectNum } = this.material;
    // An entry that is not for babies carries its collection, as showMaterials builds it.
    if (!isBB) app.collectionMgr.selectCp(cp!.index);
    else if (bbSelectNum < bbNum) app.collectionMgr.selectCp(A_BABY, true);
    else app.showTip('已选择至最大数量~');
  }

  private takeBack(event: PointerInput): void {
    // The button lies within the cell, whose own tap would add the baby again at once.
    event.stopPropagation();
    app.collectionMgr.selectCp(A_BABY, false);
  }
}
