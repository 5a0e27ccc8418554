/*
 * Puts two panels, VIP levels and diamond offers, on one shared view and switches between them by
 * tab. `setData` chooses the tab for the next opening, `initTab` builds the panels and names the
 * cell classes of their lists, and `onOpen` starts the tabs. `selectHandel` then changes the title
 * and passes the index on for each selection.
 */
import { EngineEvent } from '../../../engine';
import { TabbedPageBase } from '../../../ui/page/TabbedPageBase';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { RechargeItem } from './RechargeItem';
import { RechargePanel } from './RechargePanel';
import { VipLevelPanel } from './VipLevelPanel';
import { VipPrivilegeItem } from './VipPrivilegeItem';

const titles: Readonly<Record<number, string>> = { 0: 'ui/vip2/bt_vip.png', 1: 'ui/vip2/bt_cz.png' };

/** What VIP levels bring, and diamonds for money. */
export class VipPage extends TabbedPageBase {
  static readonly TAB_VIP = 0;
  static readonly TAB_CHARGE = 1;
  static readonly MAX_TAB = 3;

  override readonly viewName = 'VIPUI';
  protected override _asset = [`${AssetPath.atlas_ui}vip2.atlas`];
  protected override _isTweenOpen = false;
  private first = VipPage.TAB_VIP;

  /** The tab that the page opens with. */
  setData(tab = VipPage.TAB_VIP): void {
    // Only remembered here and read in `onOpen`, so on an open page this changes nothing;
    // `setData2` is for that.
    this.first = tab;
  }

  /** Selects a tab of the open page. */
  setData2(tab: number): void {
    this.view.btn_tab.selectedIndex = tab;
  }

  protected override initTab(): void {
    const { view } = this;
    // Each panel shows its own box when it opens and hides it when it closes, so both have to
    // start hidden or the unopened one would be seen too.
    view.box_vip.visible = false;
    view.box_charge.visible = false;
    this.addTabPage(VipPage.TAB_VIP, new VipLevelPanel(view));
    this.addTabPage(VipPage.TAB_CHARGE, new RechargePanel(view));
    // The cells depend on the data of the panels: rows of `tb_recharge` here, pairs of index and
    // text on the three level pages.
    view.list.itemRender = RechargeItem;
    for (const page of [view.view_0, view.view_1, view.view_2]) page.list.itemRender = VipPrivilegeItem;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    this.useTabs(view.btn_tab, this.first);
    this.initMoneyView();
    view.btn_diamond.visible = false;
    // More diamonds are sold right here.
    scope.listen(view.box_diamond, EngineEvent.CLICK, () => this.setData2(VipPage.TAB_CHARGE));
  }

  protected override selectHandel(index: number): void {
    const { btn_tab, image_title } = this.view;
    const button = btn_tab.getChildByName(`item${index}`);
    if (button) ButtonTween.BtnTween(button);
    // A tab without an entry in `titles` keeps the title of the one before.
    if (titles[index]) image_title.skin = titles[index];
    this.selectTab(index);
  }
}
