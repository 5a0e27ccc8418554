import { ItemTipGrid } from '../page/cells/ItemTipGrid';
import { ItemViewBase } from '../page/ItemViewBase';

/** A reward in a list, with room for its glow: the list cuts off what lies outside. */
export class RewardCell extends ItemViewBase {
  static readonly WIDTH = 98;
  static readonly HEIGHT = 86;

  override readonly viewName = 'component.T_wpk2UI';
  private grid: ItemTipGrid | undefined;

  constructor() {
    super();
    this.setSize(RewardCell.WIDTH, RewardCell.HEIGHT);
  }

  protected override onCreate(): void {
    this.view.position.set(9, 13);
  }

  override set dataSource([item, count]: readonly [item: number, count: number]) {
    this.grid ??= new ItemTipGrid(this.view);
    this.grid.setData(item, count, true);
  }
}
