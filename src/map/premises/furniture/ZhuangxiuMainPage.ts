/*
 * Hosts two tabs, a shop for furniture and a list of departments to decorate, with a red dot for
 * each. On opening it subscribes to the player's furniture flags and decoration levels and to item
 * changes, which recompute both dots, and to two events of the game manager: one switches tabs,
 * the other closes this page and opens the placing page. Quest state decides where the guide
 * points, the second tab for decoration or the first piece for furniture. Changes of tab pass
 * through selectHandel, which may refuse the second tab and put the bar back.
 */
import { app } from '../../../core/app';
import { EngineEvent, type Node, timer } from '../../../engine';
import { TabbedPageBase } from '../../../ui/page/TabbedPageBase';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { QuestType } from '../../../ui/registry/QuestType';
import { SystemId } from '../../../ui/registry/SystemId';
import { isWanted } from '../../../ui/root/gates';
import { GameMgr } from '../../GameMgr';
import { TO_SHOP } from './DecorationRow';
import { DecorationTab } from './DecorationTab';
import { FurnitureShopTab } from './FurnitureShopTab';

/** Main quests that want a department to be more beautiful, and the first department there. */
const FIRST_DEPARTMENT = 'view_tab2,list_gh,0,btn_zx';
/**
 * Milliseconds between the opening, a quest step or a choice of tab and the guide mark that
 * follows it.
 */
const GUIDE_DELAY = 300;
/** Main quests that want furniture bought, and the first piece in the shop. */
const FIRST_PIECE = 'view_tab1,list,0,list,0,btn_buy';

/** Furniture for the departments: buying it, and what it makes of them. */
export class ZhuangxiuMainPage extends TabbedPageBase {
  /**
   * These values serve both as keys for addTabPage and as indexes of btn_tab, so they must match
   * the order of the tabs in the view.
   */
  static readonly TYPE_SC = 0;
  static readonly TYPE_XG = 1;
  static readonly MAX_TYPE = 2;

  override readonly viewName = 'ZhuangXiuUI';
  protected override _asset = [`${AssetPath.atlas_ui}zhuangxiu.atlas`, `${AssetPath.icon}item_19.png`];
  protected override _isTweenOpen = false;

  protected override initTab(): void {
    this.addTabPage(ZhuangxiuMainPage.TYPE_SC, new FurnitureShopTab(this.view));
    this.addTabPage(ZhuangxiuMainPage.TYPE_XG, new DecorationTab(this.view));
  }

  protected override onOpen(): void {
    const { scope, view } = this;
    const player = app.player;
    this.useTabs(view.btn_tab);
    this.initMoneyView();
    scope.listen(app.gameMgr, GameMgr.PLACE_FURNITURE, this.gotoPlace);
    scope.listen(app.gameMgr, TO_SHOP, this.gotoTab);
    scope.watch(player, ['BuildFurnitureFlag', 'BuildDecorateLv'], this.updateRed);
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.updateRed);
    this.updateRed();
    const isRaising = isWanted(QuestType.DECORATION);
    this.addWeakGuide(isRaising ? QuestType.DECORATION : QuestType.FURNITURE);
    // Decoration takes two steps: this one points at the second tab, and selectHandel points at
    // the first department once that tab is chosen.
    if (isRaising) timer.once(GUIDE_DELAY, this, this.addGuideEffect, ['btn_tab,1']);
    // One piece may not be enough.
    else scope.watch(player, 'ZhuXianVal', this.pointLater);
    this.pointLater();
  }

  private pointLater(): void {
    if (isWanted(QuestType.FURNITURE)) timer.once(GUIDE_DELAY, this, this.addGuideEffect, [FIRST_PIECE]);
  }

  /** Selects a tab as if the player had. */
  gotoTab(index = ZhuangxiuMainPage.TYPE_SC): void {
    this.view.btn_tab.selectedIndex = index;
  }

  /** Leaves for the building, to set up furniture there, and comes back afterwards. */
  gotoPlace(department: number, slot: number): void {
    const { general } = app.uiRoot;
    general.open(
      PageId.ZHUANGXIU_FZ,
      (page) => page.setData(department, slot),
      () => void general.open(PageId.ZHUANGXIU_MAIN),
    );
    this.close();
  }

  protected override selectHandel(index: number): void {
    const { btn_tab } = this.view;
    ButtonTween.BtnTween(btn_tab.getChildByName(`item${index}`) as Node);
    // Choosing the tab that is already shown skips both the gate and the guide.
    if (index === ZhuangxiuMainPage.TYPE_XG && index !== this._selectIdx) {
      if (!app.guideMgr.getSysopen(SystemId.SYS_JIAJU_UP)) {
        // The bar goes back to the tab still shown. _selectIdx can't be TYPE_XG here, so handling
        // that index again wouldn't reach this branch.
        btn_tab.selectedIndex = this._selectIdx;
        return;
      }
      if (isWanted(QuestType.DECORATION))
        timer.once(GUIDE_DELAY, this, this.addGuideEffect, [FIRST_DEPARTMENT]);
    }
    this.selectTab(index);
  }

  private updateRed(): void {
    const player = app.player;
    this.view.image_red1.visible = player.getCanBuyFurniture();
    this.view.image_red2.visible = player.getUpgradeBeautiful();
  }
}
