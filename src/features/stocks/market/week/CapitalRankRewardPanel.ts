/*
 * Fills the reward list once on opening, straight from the template table and in its order;
 * nothing here changes while the panel is open, so it listens to nothing.
 */
import { TemplateStore } from '../../../../templates/TemplateStore';
import { InsertedPanel } from '../../../../ui/page/InsertedPanel';
import { RankRewardRow as CapitalRankRow } from '../../../social/rankings/RankRewardRow';

/** What the places of a week bring. */
export class CapitalRankRewardPanel extends InsertedPanel<'ZhengJiaoHui3_GJPHUI'> {
  protected override onOpen(): void {
    super.onOpen();
    const { list_reward } = this.view;
    list_reward.itemRender = CapitalRankRow;
    list_reward.array = TemplateStore.data.tb_shangshi_paihangbang.map(({ ranking, reward }) => ({
      rank: ranking,
      award: reward,
    }));
  }
}
