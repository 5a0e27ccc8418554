/*
 * Lists the weekly rewards by rank for the market whose tab is chosen. Each tab change rebuilds
 * the list from the same template table, reading another reward column, and RewardPreviewRow draws
 * the rows.
 */
import { Handler } from '../../../../engine';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { PageBase } from '../../../../ui/page/PageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { RewardPreviewRow } from './RewardPreviewRow';

/** Markets in the order of their tabs. */
const columns = ['reward_1', 'reward_3', 'reward_2'] as const;
const FIRST = 1;

/** What the best sellers of each market get at the end of the week. */
export class OverseaAwardPage extends PageBase {
  override readonly viewName = 'FaXingHaiWai_JLYLUI';
  protected override _asset = [`${AssetPath.atlas_ui}faxinghaiwai.atlas`];
  protected override _isClick_black = true;

  protected override onOpen(): void {
    const { list_reward, tab_market } = this.view;
    list_reward.itemRender = RewardPreviewRow;
    tab_market.selectedIndex = FIRST;
    tab_market.selectHandler = Handler.create(this, this.showMarket);
    this.showMarket(FIRST);
  }

  private showMarket(tab: number): void {
    // The columns do not follow the tab index: tab 1, the first shown, reads reward_3. A missing
    // table gives an empty list.
    this.view.list_reward.array = (TemplateStore.data.tb_hwfx_paihang ?? []).map((row) => ({
      rankArr: row.rank,
      dataArr: row[columns[tab]],
    }));
  }
}
