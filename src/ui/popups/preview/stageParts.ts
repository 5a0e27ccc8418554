import type { Label } from '../../../engine';
import type { ItemCell } from '../../page/cells/ItemGridBase';
import { ItemTipGrid } from '../../page/cells/ItemTipGrid';
import type { Scope } from '../../page/Scope';

const LIMIT_WIDTH = 200;

/** Shows which stage it is; a long text is smaller. */
export function showLimit(label: Label, text: string): void {
  label.text = text;
  label.fontSize = 26;
  if (label.textWidth > LIMIT_WIDTH) label.fontSize = 20;
}

/** Fills the item cells "view_reward0" … with [item, count …] and hides the others. Tells how many are seen. */
export function showRewards(
  view: { readonly [name: `view_reward${number}`]: ItemCell },
  rewards: readonly number[],
  cells: number,
  scope: Scope<object>,
): number {
  const shown = Math.min(rewards.length / 2, cells);
  for (let i = 0; i < cells; i++) {
    const cell = view[`view_reward${i}`];
    cell.visible = i < shown;
    if (i >= shown) continue;
    const item = new ItemTipGrid(cell);
    item.setData(rewards[2 * i], rewards[2 * i + 1]);
    scope.add(() => item.destroy());
  }
  return shown;
}
