/*
 * Draws one store of the offline earnings, with its name looked up by index and its rewards in up
 * to four cells.
 */
import { readPairs } from '../../../net/protocol/OperationResult';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { RewardRow } from '../../../ui/page/services/RewardRow';

const CELLS = 4;

/** A store and what it has earned. */
export class PveOfflineRewardRow extends ItemViewBase {
  override readonly viewName = 'component.MenDianJingYingT_XSJSUI';
  private rewards: RewardRow | undefined;

  override set dataSource(data: { index: number; award: unknown } | null) {
    if (!data) return;
    this.view.txt_name.text = TemplateStore.getMdjy_shopTempById(data.index)?.name ?? '';
    // Made on first use and kept, since the list can give the same row new data.
    this.rewards ??= new RewardRow(this.view, 'view_item{0}', 0, CELLS);
    // Two entries make one reward, so four cells take at most eight.
    this.rewards.update(readPairs(data.award).slice(0, 2 * CELLS));
  }
}
