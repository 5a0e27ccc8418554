/*
 * Fills the shared business view with the brands on the market while this tab is open. The list is
 * drawn once on opening and again on each BUSINESS_CHANGED, while changes to the two watched
 * player fields only update the rewards. Closing empties the list and hides the box again.
 */
import { app } from '../../../core/app';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { BusinessMgr } from '../BusinessMgr';
import { CountRewards } from './CountRewards';
import { EndorseContractRow } from './EndorseContractRow';

/** The brands on the market, and the presents for those of today. */
export class EndorseManagePanel extends TabPanelBase<'ShangWuBuUI'> {
  private rewards!: CountRewards;

  protected override onOpen(): void {
    const { view, scope } = this;
    const player = app.player;
    view.box_dygl.visible = true;
    view.list.itemRender = EndorseContractRow;
    // Created before the watches below, because showCount relies on it.
    this.rewards = new CountRewards(view);
    scope.add(() => this.rewards.clear());
    scope.listen(app.businessMgr.handel, BusinessMgr.BUSINESS_CHANGED, this.showList);
    scope.watch(player, 'SwbSearchCount', this.showCount);
    scope.watch(player, 'SwbRewardFlag', this.showCount);
    this.showList();
  }

  protected override onClose(): void {
    this.view.list.array = [];
    this.view.box_dygl.visible = false;
  }

  private showList(): void {
    const { list, view_empty } = this.view;
    const { brandList } = app.businessMgr;
    list.array = brandList;
    // The hint for an empty list follows the same array as the rows, so both change together.
    view_empty.visible = brandList.length === 0;
  }

  private showCount(): void {
    this.rewards.update();
  }
}
