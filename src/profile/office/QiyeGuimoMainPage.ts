/*
 * Shows three tabs over one shared view, with a panel for each tab, and keeps a red dot per tab up
 * to date while the page is open. A caller hands over the first tab with setData, which counts
 * only if it runs before onOpen reads it. A choice on the tab bar goes through selectHandel, which
 * may refuse it; only an accepted one reaches selectTab. The dots are always recomputed together,
 * from player fields, client flags and the closing of certain policy pages, so no dot keeps a
 * state of its own.
 */
import { app } from '../../core/app';
import { ClientData } from '../../core/platform/ClientData';
import { PlayerData } from '../../objects/player/PlayerData';
import { TabbedPageBase } from '../../ui/page/TabbedPageBase';
import { ButtonTween } from '../../ui/page/tools/ButtonTween';
import { AssetPath } from '../../ui/registry/AssetPath';
import { PageId } from '../../ui/registry/PageId';
import { QuestType } from '../../ui/registry/QuestType';
import { SystemId } from '../../ui/registry/SystemId';
import { PageState, UIEvent } from '../../ui/registry/UIEvent';
import { PhotoAlbumPanel } from '../album/PhotoAlbumPanel';
import { checkXcRed } from '../album/photos';
import { CompanyPolicyPanel } from '../policies/CompanyPolicyPanel';
import { CompanyScalePanel } from './CompanyScalePanel';

const { BIT_IS_JIEQU_DAYS } = PlayerData;

/** What the red dots depend on. */
const watched = [
  'CompanyScale',
  'CompanyPolicyId',
  'CompanyPolicyPos',
  'PlayerBit',
  'PhotosBit',
  'AllPhotosBit',
  'PhotosAwardBit',
] as const;
/**
 * Read by tab number, so the order has to follow the TAB_ constants: tab 1 takes
 * laobanshi/bt_qyxc.png as its title.
 */
const titles = ['bt_qygm', 'bt_qyxc', 'bt_qyzc'];
/** Whoever has looked at policies has seen the new ones. */
const policyLists: readonly number[] = [PageId.QIYE_POLICY_PRE, PageId.QIYE_POLICY_LIST];

/** The office of the boss: how large his company is, where it has been, and what it goes by. */
export class QiyeGuimoMainPage extends TabbedPageBase {
  /**
   * These numbers are positions as well: they index `titles` and the items of btn_tab, so they
   * cannot be renumbered on their own.
   */
  static readonly TAB_GUIMO = 0;
  static readonly TAB_XC = 1;
  static readonly TAB_ZC = 2;

  override readonly viewName = 'LaoBanShiUI';
  protected override _asset = ['laobanshi', 'tujian_xp', 'xiangpian', 'baoxiang'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;
  private firstTab = QiyeGuimoMainPage.TAB_GUIMO;
  /**
   * Kept besides the list of tab pages because onCloseTap has to ask it to step back. It is set in
   * initTab and must not be read earlier.
   */
  private album!: PhotoAlbumPanel;

  /** The tab to begin with. */
  setData(tab = QiyeGuimoMainPage.TAB_GUIMO): void {
    this.firstTab = tab;
  }

  protected override initTab(): void {
    const { TAB_GUIMO, TAB_XC, TAB_ZC } = QiyeGuimoMainPage;
    const { view_guimo, view_xc, view_policy } = this.view;
    for (const part of [view_guimo, view_xc, view_policy]) part.visible = false;
    this.album = new PhotoAlbumPanel(this.view);
    this.addTabPage(TAB_GUIMO, new CompanyScalePanel(this.view));
    this.addTabPage(TAB_XC, this.album);
    this.addTabPage(TAB_ZC, new CompanyPolicyPanel(this.view));
  }

  protected override onOpen(): void {
    const { scope, view } = this;
    const player = app.player;
    scope.watch(player, watched, this.updateRed);
    scope.listen(app.clientDataRemoteMgr, ClientData.EVENT_UPDATE_FLAG, this.updateRed);
    scope.listen(app.uiRoot, UIEvent.PAGE_OPEN_CLOSE, this.onPage);
    this.updateRed();
    // The guide gets a button to point at only if the company can rise at this moment; otherwise
    // its target is an empty string.
    this.addWeakGuide(QuestType.SCALE, false, app.qiyeMgr.isCanUp ? 'view_guimo,btn_up' : '');
    this.useTabs(view.btn_tab, this.firstTab);
  }

  override cancel(): boolean {
    this.onCloseTap();
    return true;
  }

  /** Leads from the photos of a region to the regions first. */
  protected override onCloseTap(): void {
    const isInAlbum = this.selectIdx === QiyeGuimoMainPage.TAB_XC;
    // goBack is asked only while the album is the selected tab. If it reports that it stepped
    // back, the page stays open; a second call may then close it.
    if (!(isInAlbum && this.album.goBack())) this.close();
  }

  protected override selectHandel(index: number): void {
    const { view } = this;
    if (index === QiyeGuimoMainPage.TAB_ZC) {
      // A refused choice has to be undone on the tab bar, which has already moved. It returns to
      // the tab still shown, and Math.max turns a selectIdx below 0 into tab 0.
      if (!app.guideMgr.getSysopen(SystemId.SYS_QYGM_ZC, true)) {
        view.btn_tab.selectedIndex = Math.max(this.selectIdx, QiyeGuimoMainPage.TAB_GUIMO);
        return;
      }
    }
    ButtonTween.BtnTween(view.btn_tab.items[index]);
    view.image_title.skin = `${AssetPath.ui}laobanshi/${titles[index]}.png`;
    this.selectTab(index);
    // The guide points into the first tab, so its effect is cleared as soon as another one is
    // chosen.
    if (index === QiyeGuimoMainPage.TAB_GUIMO) this.updateTask();
    else this.clearGuideEffect();
  }

  private onPage(_layer: unknown, pageId: number, state: number): void {
    if (state === PageState.CLOSED && policyLists.includes(pageId)) this.updateRed();
  }

  private updateRed(): void {
    const { image_red_0, image_red_1, image_red_2 } = this.view;
    const { qiyeMgr } = app;
    // Two reasons share this dot: the bit not yet set, or a company that can rise. Setting the bit
    // alone therefore does not always put it out.
    image_red_0.visible = !app.player.GetPlayerBit(BIT_IS_JIEQU_DAYS) || qiyeMgr.isCanTiSheng;
    image_red_1.visible = checkXcRed();
    image_red_2.visible = qiyeMgr.checkPolicyEmpty() || qiyeMgr.checkNewPolicy();
  }
}
