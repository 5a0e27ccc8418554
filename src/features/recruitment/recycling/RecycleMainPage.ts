/*
 * Hosts three tabs over one shared view: recycling, the contract shop and resetting. initTab
 * creates the panels, onOpen connects money, dots and guide and selects the first tab after a
 * short delay, and selectHandel runs at a tab change. The recycling panel reports back through
 * updateTask, because its wanted tells the guide which control to point at.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent, timer } from '../../../engine';
import { itemIds } from '../../../objects/player/itemIds';
import { TabbedPageBase } from '../../../ui/page/TabbedPageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { QuestType } from '../../../ui/registry/QuestType';
import { ContractShopPanel } from '../../items/mall/ContractShopPanel';
import { RecyclePanel } from './RecyclePanel';
import { ResetPanel } from './ResetPanel';

const SETTLED = 300;
/**
 * Means that no kind is asked for in the last tab.
 */
const NONE = -1;

/** The window of the personnel building, where things and training are given back. */
export class RecycleMainPage extends TabbedPageBase {
  static readonly TYPE_ONE = 0;
  static readonly TYPE_TWO = 1;
  static readonly TYPE_THREE = 2;
  static readonly MAX_TYPE = 3;

  override readonly viewName = 'HuiShouUI';
  protected override _asset = ['huishou', 'yinyueshangcheng', 'yiren'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;
  private firstTab = RecycleMainPage.TYPE_ONE as number;
  private subTab = NONE;

  private recycling!: RecyclePanel;

  /** The tab to begin with, and what is chosen in the last one whenever the player comes there. */
  setData(tab: number, subTab = NONE): void {
    this.firstTab = tab;
    this.subTab = subTab;
  }

  protected override initTab(): void {
    const { view } = this;
    // The areas share one view, so all start hidden; the recycling and reset panels show theirs
    // when they open.
    for (const area of [view.box_recycle, view.box_shop, view.box_trans]) area.visible = false;
    this.recycling = new RecyclePanel(view, () => this.updateTask());
    this.addTabPage(RecycleMainPage.TYPE_ONE, this.recycling);
    this.addTabPage(RecycleMainPage.TYPE_TWO, new ContractShopPanel(view));
    this.addTabPage(RecycleMainPage.TYPE_THREE, new ResetPanel(view));
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    this.initMoneyView();
    this.addWeakGuide(QuestType.RECYCLING, false, () => this.recycling.wanted);
    scope.tap(view.box_money, this.openSources);
    scope.watch(app.player, 'HeTongMoney', this.showParts);
    // The dots depend on artists, staff, tutors and equipment, so a change in one of these four
    // managers may turn them on or off.
    for (const manager of [app.starMgr, app.staffMgr, app.tutorMgr, app.equipMgr])
      scope.listen(manager, EngineEvent.CHANGE, this.showDots);
    scope.play([[SETTLED, () => this.useTabs(view.btn_tab, this.firstTab)]]);
    this.showParts();
    this.showDots();
  }

  protected override selectHandel(index: number): void {
    super.selectHandel(index);
    this.updateTask();
    // ResetPanel goes to the artists when it opens, so the wanted kind is selected in a deferred
    // call rather than here.
    if (index === RecycleMainPage.TYPE_THREE && this.subTab !== NONE)
      timer.callLater(this, this.selectSubTab);
  }

  private selectSubTab(): void {
    // The player may have moved to another tab before the deferred call runs.
    if (this.curTab instanceof ResetPanel) this.curTab.select(this.subTab);
  }

  private showParts(): void {
    this.view.txt_money.text = TextHelper.sampleNum(app.player.GetHeTongMoney());
  }

  private showDots(): void {
    const { view } = this;
    // image_1 stands for people who can be reset; image_0 and image_equip_red both stand for
    // equipment.
    view.image_1.visible = app.recycleMgr.getResetRed();
    view.image_0.visible = view.image_equip_red.visible = app.recycleMgr.checkEquipRecycle();
  }

  private openSources(): void {
    app.uiRoot.topUnder.open(PageId.ITEM_GET_TUJING, (page) => page.setData(itemIds.ITEM_HETONGSUIPIAN));
  }
}
