/*
 * Draws two kinds of entry in one list: the title of a level, or a reward with its goal. Both
 * boxes are switched each time, because the same row can be given the other kind later.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import type { Reward } from './levels';

const CELLS = 4;

/** The name of a level, or one of its rewards. */
export type RewardEntry =
  { readonly level: number } | { readonly reward: Reward; readonly isCurrent: boolean };

export class MarketValueRewardRow extends ItemViewBase {
  override readonly viewName = 'component.ZhengJiaoHui2T_FHXQ1UI';

  protected override onCreate(): void {
    this.initGridView('view_item{0}', 0, CELLS);
  }

  override set dataSource(entry: RewardEntry | null) {
    if (!entry) return;
    const { view } = this;
    // The key `level` tells the two kinds apart, so a reward entry must not gain one.
    const isTitle = 'level' in entry;
    view.box_title.visible = isTitle;
    view.box_info.visible = !isTitle;
    if (isTitle) {
      const row = TemplateStore.getShangshi_runTempById(entry.level);
      if (row) view.label_title.text = row.name;
      return;
    }
    const { id, target, reward } = entry.reward;
    const player = app.player;
    // Capped at the goal: a value of 500 against 300 shows as 300/300. Entries that are not
    // current show the goal alone.
    const value = Math.min(player.GetListedValue(), target);
    const numbers = (entry.isCurrent ? [value, target] : [target]).map(TextHelper.sampleNum);
    this.updateGridView(reward);
    view.image_got.visible = player.GetListedRewardFlag(id);
    view.label_target.text = `市值目标：${numbers.join('/')}`;
  }
}
