import { app } from '../../../../core/app';
import { TabbedPageBase } from '../../../../ui/page/TabbedPageBase';
import type { TabPanelBase } from '../../../../ui/page/TabPanelBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { PageId } from '../../../../ui/registry/PageId';
import { showRules } from '../../../../ui/root/showRules';
import { SingerEntryPanel } from './entry/SingerEntryPanel';
import { SingerCompanyAwardPanel } from './prizes/SingerCompanyAwardPanel';
import { SingerRankPanel } from './ranking/SingerRankPanel';

const [TAB_PJ, TAB_PM, TAB_XJ] = [0, 1, 2];
const PRIZE_RULES = 124;

/** The title of each tab, and where the rules button stands behind it. */
const titles = [
  ['bt_phb', 150],
  ['bt_glm', 150],
  ['bt_qyjx', 176],
] as const;

/** The daily award show: its rankings, the player's records in it, and the prizes for companies. */
export class SingerMainPage extends TabbedPageBase {
  static readonly TAB_PJ = TAB_PJ;
  static readonly TAB_PM = TAB_PM;
  static readonly TAB_XJ = TAB_XJ;
  static readonly MAX_TAB = titles.length;

  override readonly viewName = 'PingJiang_YYDJSUI';
  protected override _isTweenOpen = false;
  protected override _asset = ['pingjiang1', 'pingjiang2', 'pingjiang_tongyong'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  /** The ranking that whoever opened the page asks for, -1 for the usual one. */
  childTab = -1;

  override get curTab(): TabPanelBase | undefined {
    return super.curTab;
  }
  /** Openers choose a tab by its number. */
  override set curTab(index: number) {
    this.selectTab(index);
  }

  gotoSaleRank(): void {
    this.childTab = SingerRankPanel.TAB_PM;
    this.curTab = TAB_PJ;
  }

  setBottomVisible(isVisible: boolean): void {
    this.view.box_bottom.visible = isVisible;
  }

  protected override initTab(): void {
    // Each tab shows its own part.
    this.view.box_pm.visible = false;
    this.addTabPage(TAB_PJ, new SingerRankPanel(this.view, this));
    this.addTabPage(TAB_PM, new SingerEntryPanel(this.view));
    this.addTabPage(TAB_XJ, new SingerCompanyAwardPanel(this.view, this));
  }

  protected override onOpen(): void {
    this.useTabs(this.view.btn_tab, TAB_PJ);
    this.scope.tap(this.view.btn_gz, this.showRules);
  }

  protected override onClose(): void {
    app.singerMgr.resetMusicRecordsNew();
  }

  override selectTab(index: number, force?: boolean): void {
    super.selectTab(index, force);
    const [title, x] = titles[index];
    this.view.image_bt.skin = `${AssetPath.ui}pingjiang2/${title}.png`;
    this.view.btn_gz.x = x;
  }

  private showRules(): void {
    if (this.selectIdx === TAB_XJ) showRules(PRIZE_RULES);
    else app.uiRoot.general.open(PageId.SINGER_RULE);
  }
}
