/*
 * Lists the rewards of all levels with a title before each level, and opens at the level of the
 * current reward.
 */
import { app } from '../../../core/app';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { currentReward, rewards } from './levels';
import { MarketValueRewardRow, type RewardEntry } from './MarketValueRewardRow';

/** The rewards of all levels, each level under its name. */
export class Zhengjiaohui2RewardPage extends PageBase {
  override readonly viewName = 'ZhengJiaoHui2_FHXQUI';
  protected override _asset = [`${AssetPath.atlas_ui}zhengjiaohui2.atlas`];

  protected override onOpen(): void {
    const { list } = this.view;
    const current = currentReward(app.player);
    const entries = rewards().flatMap((reward, i, all): RewardEntry[] => {
      const entry = { reward, isCurrent: reward.id === current?.id };
      // A title comes where `guban` changes: 1, 1, 2 gives title, two rewards, title, one reward.
      // Rewards of one level therefore have to stand together.
      return reward.guban === all[i - 1]?.guban ? [entry] : [{ level: reward.guban }, entry];
    });
    list.itemRender = MarketValueRewardRow;
    list.array = entries;
    // Looks for the title, so that the level's name is in sight too.
    list.scrollTo(entries.findIndex((entry) => 'level' in entry && entry.level === current?.guban));
  }
}
