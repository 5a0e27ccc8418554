/*
 * Draws the panel for the selected entry of the bag. `show` keeps what `compositionOf` finds in
 * `composition`, where the page picks it up to run it, and `showComposition` draws from it.
 */
import type { ViewOf } from '../../../engine';
import type { BagItem } from '../../../objects/player/BagItem';
import { ItemGrid } from '../../../ui/page/cells/ItemGrid';
import { isBox } from '../isBox';
import { type Composition, compositionOf } from './Composition';

const GAP = 10;
const OWNED = 'ui/beibao/tu_gou.png';
const COMPLETE = 'ui/beibao/tu_vip.png';

/** What the selected entry of the bag is, and what can be done with it. */
export class BagDetails {
  composition: Composition | undefined;
  private readonly cell: ItemGrid;
  /** Where the button stands beside which the preview finds its place. */
  private readonly edge: number;

  constructor(private readonly view: ViewOf<'BeiBaoUI'>) {
    this.cell = new ItemGrid(view.view_item);
    this.edge = view.btn_use.x;
  }

  show(item: BagItem | undefined): void {
    const { view } = this;
    const row = item?.getT();
    view.box_info.visible = !!row;
    if (!item || !row) return;
    this.composition = compositionOf(item);
    this.cell.setData(row);
    view.txt_name.text = row.name;
    view.txt_desc.text = this.composition?.text ?? row.itemdesc;
    view.btn_use.visible = row.use === 1;
    view.btn_preview.label = isBox(row) ? '奖励预览' : '获得途径';
    this.showComposition(item.count);
    // Can only be asked after `showComposition`, which decides whether the compose button is
    // visible.
    const isAlone = !view.btn_use.visible && !view.btn_compose.visible;
    // With the edge at 300 and a preview button 120 wide, it moves to 170 when another button is
    // shown.
    view.btn_preview.x = isAlone ? this.edge : this.edge - GAP - view.btn_preview.width;
  }

  destroy(): void {
    this.cell.destroy();
  }

  private showComposition(count: number): void {
    const { view, composition } = this;
    const { need = 0, isOwned = false, isComplete = false } = composition ?? {};
    view.btn_compose.visible = !!composition;
    view.box_compose.visible = !!composition && !isComplete;
    view.txt_have.visible = isComplete;
    view.image_stamp.visible = isOwned;
    if (!composition) return;
    view.btn_compose.label = composition.leadsAway ? '前往' : '合 成';
    view.btn_compose.disabled = count < need || !!composition.isUseless;
    // A need of 0 fills the bar instead of dividing by it; 15 of 20 gives 0.75, and a surplus
    // stops at 1.
    view.pro.value = need > 0 ? Math.min(count / need, 1) : 1;
    view.txt_pro.text = `${count}/${need}`;
    view.txt_have.text = `拥有数量:${count}`;
    view.image_stamp.skin = isComplete ? COMPLETE : OWNED;
    // Depends on the name already being set by `show`, as its text width places the stamp.
    view.image_stamp.x = view.txt_name.x + view.txt_name.textWidth + GAP;
  }
}
