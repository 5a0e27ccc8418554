/*
 * Fills the policy tab on the view shared with the building tab. The list is built once on
 * opening; flags, building levels and funds only redraw its rows, as they decide the state, the
 * condition and the colour of the price.
 */
import { app } from '../../../core/app';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { GroupBuildRow } from './GroupBuildRow';
import { policies } from './steps';

/** What the guild has published for its members. */
export class GroupPolicyPanel extends TabPanelBase<'JiTuan_JTJSUI'> {
  protected override onOpen(): void {
    const { box_policy, list_policy } = this.view;
    box_policy.visible = true;
    list_policy.itemRender = GroupBuildRow;
    list_policy.array = policies();
    this.scope.watch(app.groupMgr, ['PolicyFlag', 'JiTuanBuildLv', 'Fund'], this.refresh);
    this.openEffList(list_policy, 150, 80);
  }

  protected override onClose(): void {
    this.view.box_policy.visible = false;
  }

  private refresh(): void {
    this.view.list_policy.refresh();
  }
}
