import type { PointData } from 'pixi.js';
import { Image, timer, tween } from '../../../engine';
import type { BagItem } from '../../../objects/player/BagItem';
import { SelectBagItemGrid } from '../../../ui/page/cells/SelectBagItemGrid';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { canCompose } from '../canCompose';

const SCALE = 1.2;
const SIDE = 96;
const DOT_FROM_RIGHT = 20;

/** A place in the grid of the bag, which may be empty. A dot tells that something can be made of what lies there. */
export class BagGridItem extends ItemViewBase {
  override readonly viewName = 'component.T_wpk2UI';
  private cell!: SelectBagItemGrid;
  private readonly dot = new Image(`${AssetPath.ui}hud/tu_tips1.png`);

  protected override onCreate(): void {
    const { view } = this;
    this.cell = new SelectBagItemGrid(view);
    // The page tells when something has changed.
    this.cell.addLis(false);
    view.scaleBoth(SCALE);
    view.addChild(this.dot).x = SIDE - DOT_FROM_RIGHT;
    this.setSize(SIDE * SCALE, SIDE * SCALE);
    this.scope.add(() => tween.clearAll(view.box_root.scale));
  }

  override set dataSource(item: BagItem | null) {
    if (!this.view) return;
    this.cell.setData(item);
    this.dot.visible = item !== null && canCompose(item);
  }

  set selected(isSelected: boolean) {
    this.cell.select = isSelected;
  }

  /** Pops up after a while. */
  appear(delay: number): void {
    this.visible = false;
    timer.once(delay, this, this.popUp);
  }

  private popUp(): void {
    const { scale } = this.view.box_root;
    this.visible = true;
    tween.clearAll(scale);
    scale.set(0);
    tween.to<PointData>(scale, { x: 1, y: 1 }, 80);
  }

  protected override onDestroy(): void {
    this.cell?.destroy();
    super.onDestroy();
  }
}
