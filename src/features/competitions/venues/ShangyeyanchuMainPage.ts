/*
 * Puts two panels on one page with tabs: the venues and the shop that belongs to them. `initTab`
 * creates and registers both, and `onOpen` relies on them when it starts the tabs and the guide of
 * the shop. The page itself looks after what lies outside the panels: the count of the player's
 * sticks, the rules and the way to get more sticks. Questions of the guide about a suitable venue
 * are passed on to the venue panel.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import type { Node } from '../../../engine';
import { itemIds } from '../../../objects/player/itemIds';
import { TabbedPageBase } from '../../../ui/page/TabbedPageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { showRules } from '../../../ui/root/showRules';
import { BusinessShopPanel } from '../../items/mall/BusinessShopPanel';
import { VenuePanel } from './VenuePanel';

const RULES = 35;

/** Shows in the venues of the town. */
export class ShangyeyanchuMainPage extends TabbedPageBase {
  static readonly TYPE_NOMAL = 0;
  static readonly TYPE_SHOP = 1;
  static readonly MAX_TYPE = 2;

  override readonly viewName = 'ShangYeYanChuUI';
  protected override _asset = ['shangyeyanchu1', 'yinyueshangcheng'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;
  private venues: VenuePanel | undefined;
  private shop!: BusinessShopPanel;

  protected override initTab(): void {
    const { view } = this;
    // Both areas start hidden; the venue panel shows its own box when it opens and hides it when
    // it closes.
    view.box_venue.visible = view.view_shop.visible = false;
    this.venues = new VenuePanel(view);
    this.addTabPage(ShangyeyanchuMainPage.TYPE_NOMAL, this.venues);
    this.shop = new BusinessShopPanel(view.view_shop);
    this.addTabPage(ShangyeyanchuMainPage.TYPE_SHOP, this.shop);
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    this.initMoneyView();
    // Keeps the number right while the page is open, for instance after sticks are spent; the call
    // below fills it at the start.
    scope.watch(app.player, 'YingYuanBang', this.showSticks);
    scope.tap(view.btn_tips, showRules, [RULES]);
    scope.tap(view.box_item, this.openSource);
    this.showSticks();
    this.useTabs(view.btn_tab);
    this.shop.guideFrom(this, 'btn_tab,1');
    this.updateTask();
  }

  protected override selectHandel(index: number): void {
    super.selectHandel(index);
    this.updateTask();
  }

  /** "box_venue,suiting" is a venue in which the player can perform. */
  override getGuideTarget(path: string): Node | undefined {
    // Gives undefined if the panels do not exist yet or no loaded venue fits. Other paths are left
    // to the base page.
    return path === 'box_venue,suiting' ? this.venues?.freePlace : super.getGuideTarget(path);
  }

  private showSticks(): void {
    this.view.label_item.text = TextHelper.sampleNum(app.player.GetYingYuanBang());
  }

  private openSource(): void {
    app.uiRoot.topUnder.open(PageId.ITEM_GET_TUJING, (page) => page.setData(itemIds.ITEM_YINGYUANBANG));
  }
}
