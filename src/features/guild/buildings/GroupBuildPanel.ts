/*
 * Fills the building tab on a view that it shares with the policy tab. The list is built once on
 * opening; later changes of levels or funds only redraw the rows, which read the current state
 * themselves.
 */
import { app } from '../../../core/app';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { GroupBuildRow } from './GroupBuildRow';
import { buildings } from './steps';

/** What the guild has built. */
export class GroupBuildPanel extends TabPanelBase<'JiTuan_JTJSUI'> {
  protected override onOpen(): void {
    const { box_build, list_build } = this.view;
    box_build.visible = true;
    list_build.itemRender = GroupBuildRow;
    list_build.array = buildings();
    this.scope.watch(app.groupMgr, ['JiTuanBuildLv', 'Fund'], this.refresh);
    this.openEffList(list_build, 150, 80);
  }

  protected override onClose(): void {
    this.view.box_build.visible = false;
  }

  private refresh(): void {
    this.view.list_build.refresh();
  }
}
