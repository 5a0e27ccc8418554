/*
 * Lists the days of a star fund that bring something. `setData` asks for the reward of each day
 * from 1 to FUND_DAYS and hands the list one entry for each day that has any. A cell makes its
 * item grid when it first gets data, reuses it for later data and destroys it with itself.
 */
import { ItemTipGrid } from '../../../ui/page/cells/ItemTipGrid';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { FUND_DAYS, type FundRow, rewardOfDay } from './starFunds';

interface DayReward {
  readonly day: number;
  readonly reward: readonly number[];
}

/** What each day of a star fund brings. */
export class JijinStarRewardYulanPage extends PageBase {
  override readonly viewName = 'activity.YiRenJiJin_JLYLUI';
  protected override _asset = [`${AssetPath.atlas_ui}jijin.atlas`];

  setData(row: FundRow): void {
    const { reward_list } = this.view;
    reward_list.itemRender = StarFundDayItem;
    // The day is stored before the empty ones are filtered out, so the numbers stay right: if day
    // 3 brings nothing, day 4 follows day 2 and is still called 4.
    reward_list.array = Array.from({ length: FUND_DAYS }, (_, i) => ({
      day: i + 1,
      reward: rewardOfDay(row, i + 1) ?? [],
    })).filter(({ reward }) => reward.length > 0);
  }
}

/** What a day brings. */
class StarFundDayItem extends ItemViewBase {
  override readonly viewName = 'activity.activity_c.YiRenJiJinT_JLYLUI';
  private cell: ItemTipGrid | undefined;

  /**
   * The reward is a flat run of item and count, and only the first pair is shown: [1, 50, 2, 3]
   * gives item 1 with count 50.
   */
  override set dataSource({ day, reward: [item, count] }: DayReward) {
    const { txt_title, grid } = this.view;
    txt_title.text = `第 ${day} 日`;
    this.cell ??= new ItemTipGrid(grid);
    this.cell.setData(item, count, true);
  }

  protected override onDestroy(): void {
    // The grid is missing if the cell was destroyed before it got any data.
    this.cell?.destroy();
    super.onDestroy();
  }
}
