import { pairsOf } from '../../../core/pairs';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemTipGrid } from '../../../ui/page/cells/ItemTipGrid';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';

interface Reward {
  readonly item: Row<'tb_item'>;
  readonly count: number;
}

/** A thing that a game brings, in the size of its list. */
export class GridResultRewardCell extends ItemViewBase {
  override readonly viewName = 'component.T_wpk2UI';
  protected readonly size: number = 1;
  private cell: ItemTipGrid | undefined;

  /** [item, count …] for a list of these. */
  static read(list: readonly number[]): Reward[] {
    return pairsOf(list).flatMap(([id, count]) => {
      const item = TemplateStore.getItemTempById(id);
      return item ? [{ item, count }] : [];
    });
  }

  protected override onCreate(): void {
    this.view.scaleBoth(this.size);
    this.cell = new ItemTipGrid(this.view);
  }

  override set dataSource(reward: Reward | null) {
    if (this.view && reward) this.cell?.setData(reward.item, reward.count, true);
  }

  protected override onDestroy(): void {
    this.cell?.destroy();
    super.onDestroy();
  }
}

/** The same beside the grid, where there is less room. */
export class GridRewardCell extends GridResultRewardCell {
  protected override readonly size = 0.8;
}
