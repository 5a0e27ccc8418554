/*
 * Holds the two tabs of the guild hall on one shared view. The tab to begin with is stored by
 * setData and read once in onOpen, so it has to be set before the page opens; otherwise the
 * information tab comes first.
 */
import { TabbedPageBase } from '../../../ui/page/TabbedPageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { followGuild } from '../followGuild';
import { GroupHallInfoPanel } from './GroupHallInfoPanel';
import { GroupMemberPanel } from './GroupMemberPanel';

/** The hall of the guild: who leads it, what has happened, and who is in it. */
export class GroupSalaPage extends TabbedPageBase {
  static readonly TAB_INFO = 0;
  static readonly TAB_MEM = 1;
  static readonly MAX_TAB = 2;

  override readonly viewName = 'JiTuan_JTDTUI';
  protected override _isTweenOpen = false;
  protected override _asset = [`${AssetPath.atlas_ui}jituan.atlas`, `${AssetPath.atlas_ui}groupIcon.atlas`];
  private firstTab = GroupSalaPage.TAB_INFO;

  setData(tab: number): void {
    this.firstTab = tab;
  }

  protected override initTab(): void {
    const { view } = this;
    // Both boxes start hidden because they lie in the same view. The member panel shows its own
    // box when it opens and hides it when it closes.
    view.box_info.visible = view.box_member.visible = false;
    this.addTabPage(GroupSalaPage.TAB_INFO, new GroupHallInfoPanel(view));
    this.addTabPage(GroupSalaPage.TAB_MEM, new GroupMemberPanel(view));
  }

  protected override onOpen(): void {
    followGuild(this, this.scope);
    this.initMoneyView();
    this.useTabs(this.view.btn_tab, this.firstTab);
  }
}
