/*
 * Runs the mall: a row of tab buttons, one panel for each shop, and a header with the money that
 * the open shop takes. Nearly everything is looked up in `tabs` by the number in `shop`, which
 * `select` sets before it opens the panel and updates the header. The panels share this page's
 * view, so the page sizes the common list and shows or hides the redraw bar for them. Whether a
 * button appears is decided once for each opening, from the player's progress, guild and running
 * offers.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import type { Button, ViewOf } from '../../../engine';
import { JituanMainData } from '../../../objects/guild/JituanMainData';
import { ActivityData } from '../../../objects/player/ActivityData';
import { itemIds } from '../../../objects/player/itemIds';
import { PlayerData } from '../../../objects/player/PlayerData';
import { TemplateStore } from '../../../templates/TemplateStore';
import { TabbedPageBase } from '../../../ui/page/TabbedPageBase';
import type { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { itemPicture } from '../../../ui/popups/purchase/itemPicture';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { isOpen } from '../../../ui/root/gates';
import { openRecharge } from '../../../ui/root/openPage';
import { Shop } from '../goods/ShopGoodsEntry';
import { AvenueShopPanel } from './AvenueShopPanel';
import { BusinessShopPanel } from './BusinessShopPanel';
import { ClothShopPanel } from './ClothShopPanel';
import { ContractShopPanel } from './ContractShopPanel';
import { DraftShopPanel } from './DraftShopPanel';
import { DrawPointsShopPanel } from './DrawPointsShopPanel';
import { FestivalShopPanel } from './FestivalShopPanel';
import { FriendShopPanel } from './FriendShopPanel';
import { GroupShopPanel } from './GroupShopPanel';
import { PropShopPanel } from './PropShopPanel';
import { ShopOfferPanel } from './ShopOfferPanel';
import { SongCreateShopPanel } from './SongCreateShopPanel';

/**
 * The player's fields that the header follows. A change in one of them writes the amounts anew.
 */
const moneys = [
  'Diamond',
  'Dollar',
  'HeTongMoney',
  'CurrencyDraft',
  'CurrencyMusic',
  'YingYuanBang',
  'CurrencyXhb',
  'ChangPianJuan',
  'JiTuanGongXian',
  'FriendShip',
  'ChoukaJiFen',
] as const;

/** A tab of the mall, by its place. */
interface MallTab {
  button: `btn_${string}`;
  /** What its goods are paid with. */
  money: number;
  /**
   * A tab without a panel gets no button. The panel receives its tab number, which
   * `BusinessShopPanel` needs to know that it is in the mall.
   */
  panel?: new (view: ViewOf<'YinYueShangChengUI'>, shop: number) => TabPanelBase<any>;
  /** Whether it has no goods that wait for a redraw. */
  isFixed?: true;
}

/**
 * The order must match the numbers in `Shop`, since the index is the tab number: `Shop.CONTRACTS`
 * is 3, so the contract shop stands fourth. A row put in between would shift the goods, money and
 * buttons of those after it.
 */
const tabs: readonly MallTab[] = [
  { button: 'btn_shop', money: itemIds.ITEM_DOLLAR, panel: PropShopPanel, isFixed: true },
  { button: 'btn_th', money: itemIds.ITEM_DOLLAR, panel: ShopOfferPanel, isFixed: true },
  { button: 'btn_cloth', money: 664, panel: ClothShopPanel, isFixed: true },
  { button: 'btn_huishou', money: itemIds.ITEM_HETONGSUIPIAN, panel: ContractShopPanel },
  { button: 'btn_qmxx', money: itemIds.ITEM_CURRENCY_DRAFT, panel: DraftShopPanel },
  { button: 'btn_syyc', money: itemIds.ITEM_YINGYUANBANG, panel: BusinessShopPanel },
  { button: 'btn_yyj', money: itemIds.ITEM_CURRENCY_MUSIC, panel: FestivalShopPanel },
  { button: 'btn_xh', money: itemIds.ITEM_CURRENCY_XHB, panel: AvenueShopPanel },
  { button: 'btn_gqcz', money: itemIds.ITEM_CHANGPIANJUAN, panel: SongCreateShopPanel },
  { button: 'btn_social', money: itemIds.ITEM_YOUQINGBI, panel: FriendShopPanel },
  { button: 'btn_group', money: itemIds.ITEM_JT_GONGXIAN, panel: GroupShopPanel },
  { button: 'btn_chouka', money: itemIds.CHOUKA_JIFEN, panel: DrawPointsShopPanel },
];

const [FIRST_X, STEP, MARK] = [67, 130, 56];
/**
 * Shops with a redraw bar get a list 129 shorter, to leave room for it.
 */
const [FIXED_HEIGHT, DRAWN_HEIGHT] = [944, 815];

/** Every shop of the game under one roof. */
export class MusicShopPage extends TabbedPageBase {
  static readonly TAB_NORMAL = Shop.PROPS;
  static readonly TAB_TH = Shop.OFFERS;
  static readonly TAB_CLOTH = Shop.CLOTHES;
  static readonly TAB_HUISHOU = Shop.CONTRACTS;
  static readonly TAB_QMXX = Shop.DRAFT;
  static readonly TAB_SYYC = Shop.BUSINESS;
  static readonly TAB_YYJ = Shop.FESTIVAL;
  static readonly TAB_XH = Shop.AVENUE;
  static readonly TAB_GQCZ = Shop.SONGS;
  static readonly TAB_SOCIAL = Shop.FRIENDS;
  static readonly TAB_GROUP = Shop.GUILD;
  static readonly TAB_CAR = Shop.DRAWS;
  static readonly MAX_TAB = 12;

  override readonly viewName = 'YinYueShangChengUI';
  protected override _asset = [`${AssetPath.atlas_ui}yinyueshangcheng.atlas`];
  protected override _isTweenOpen = false;
  private shop = MusicShopPage.TAB_NORMAL as number;

  /**
   * Just stores the tab. It takes effect in `onOpen`, so it has to be set before the page opens.
   */
  setData(tab: number): void {
    this.shop = tab;
  }

  protected override initTab(): void {
    const { view } = this;
    // These boxes belong to single shops and start hidden. `ClothShopPanel`, for one, shows its
    // box on opening and hides it on closing.
    for (const box of [view.box_shop, view.box_th, view.box_cloth]) box.visible = false;
    tabs.forEach(({ panel: Panel }, i) => {
      if (Panel) this.addTabPage(i, new Panel(view, i));
    });
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const player = app.player;
    scope.watch(player, moneys, this.onMoney);
    scope.tap(view.box_yyb, this.openSource);
    scope.tap(view.box_diamond, () => openRecharge());
    // The buttons must have their places before `select` runs, because the mark is put relative to
    // the button of the open tab.
    this.placeButtons();
    this.select(this.shop);
  }

  override layout(): void {
    super.layout();
    const { view } = this;
    // The layout can be asked for while there is no view yet.
    if (!view) return;
    const { top_offsetY: top, bottom_offsetY: bottom } = app;
    // The header moves up with the extra space at the top, but not beyond its limit. With an
    // offset of 40 the picture stands at 33, and with 100 at 0 instead of -27.
    view.img_di.y = Math.max(73 - top, 0);
    view.panel_btn.y = Math.max(77 - top, 0);
    view.box_tab.y = Math.max(209 - top, 139);
    view.box_tab.height = 945 + top + bottom;
    view.image_refresh_btm.y = 1028 + bottom;
    view.box_cloth_time.y = 887 + bottom;
    this.fitList();
  }

  /** Shows what the player has of the money that the open shop takes. */
  updateMoney(fabric = 664): void {
    const { view, shop } = this;
    const money = shop === MusicShopPage.TAB_CLOTH ? fabric : tabs[shop]?.money;
    // For money without an item row the whole header stays as it was, redraw bar included.
    if (!TemplateStore.getItemTempById(money)) return;
    view.img_chouka.skin = itemPicture(money);
    view.label_yyb.text = TextHelper.sampleNum(app.itemMgr.getMaterialCount(money));
    view.label_diamond.text = TextHelper.sampleNum(app.player.GetDiamond());
    view.image_refresh_btm.visible = !tabs[shop].isFixed;
    // The friend and guild shops keep the bar with the time but can't be redrawn for a price, so
    // just the button and its cost are hidden.
    const canDraw = shop !== MusicShopPage.TAB_SOCIAL && shop !== MusicShopPage.TAB_GROUP;
    view.btn_refresh.visible = view.box_refresh_cost.visible = canDraw;
    this.fitList();
  }

  private fitList(): void {
    const more = app.top_offsetY + app.bottom_offsetY;
    this.view.list_item.height = more + (tabs[this.shop]?.isFixed ? FIXED_HEIGHT : DRAWN_HEIGHT);
    this.view.list_th.height = more + FIXED_HEIGHT;
  }

  /**
   * The fabric is passed along because the default of 664 would be wrong while the changing
   * assortment, paid with 663, is open.
   */
  private onMoney(): void {
    this.updateMoney(this.fabric);
  }

  /**
   * Undefined until the cloth panel exists, and `updateMoney` then falls back to its default.
   */
  private get fabric(): number | undefined {
    const panel = this._tabPages[MusicShopPage.TAB_CLOTH];
    return panel instanceof ClothShopPanel ? panel.fabric : undefined;
  }

  private buttonOf(tab: number): Button | undefined {
    return this.view[tabs[tab]?.button as 'btn_shop'];
  }

  /** The tabs that the player has reached close up from the left. */
  private placeButtons(): void {
    const { box_btn } = this.view;
    let shown = 0;
    tabs.forEach((_, i) => {
      const button = this.buttonOf(i)!;
      button.visible = this.isShown(i);
      this.scope.tap(button, this.onTab, [i]);
      // The counter moves on for visible buttons only, so hidden ones leave no gap. Three visible
      // tabs stand at 67, 197 and 327, and the box becomes 390 wide.
      if (button.visible) button.x = FIRST_X + STEP * shown++;
    });
    box_btn.width = STEP * shown;
  }

  /**
   * The offers, the guild shop and the draws each have a rule of their own and never reach the
   * table of openings. The contract shop has to pass both: its building must have a level, and the
   * table must allow it.
   */
  private isShown(tab: number): boolean {
    if (!tabs[tab].panel) return false;
    if (tab === MusicShopPage.TAB_TH) return hasOffers();
    if (tab === MusicShopPage.TAB_GROUP) return hasGuildShop();
    const player = app.player;
    if (tab === MusicShopPage.TAB_CAR)
      return player.GetJieQu() >= (TemplateStore.getConfigTempById(1)?.open_pool ?? 0);
    if (tab === MusicShopPage.TAB_HUISHOU && player.GetbuildLv(PlayerData.BM_TYPE_RSB - 1) === 0)
      return false;
    // A missing row or an `openid` of 0 means that the shop has no condition.
    const system = TemplateStore.data.tb_shop_open[tab]?.openid ?? 0;
    return system === 0 || isOpen(system);
  }

  private onTab(tab: number): void {
    // Tapping the open tab again would otherwise open its panel anew and scroll its list back.
    if (tab === this.shop) return;
    this.select(tab);
  }

  private select(tab: number): void {
    const button = this.buttonOf(tab);
    // This has to come before `selectTab`: the cloth panel calls `updateMoney` while it opens, and
    // that reads `shop`. The later call without a fabric fits too, since the cloth panel starts
    // with the assortment paid with 664.
    this.shop = tab;
    if (button) this.view.img_select.x = ButtonTween.placeOf(button).x - MARK;
    this.selectTab(tab);
    this.updateMoney();
  }

  /**
   * Dollars have an exchange page of their own. For other money the page with the ways to get it
   * opens, and without any money number nothing happens.
   */
  private openSource(): void {
    const { shop } = this;
    const money = shop === MusicShopPage.TAB_CLOTH ? this.fabric : tabs[shop]?.money;
    const { general, topUnder } = app.uiRoot;
    if (money === itemIds.ITEM_DOLLAR) general.open(PageId.EXCHANGE_YYB_PAGE);
    else if (money) topUnder.open(PageId.ITEM_GET_TUJING, (page) => page.setData(money));
  }
}

/**
 * Being in a guild isn't enough: its shop building must have reached level 1.
 */
const hasGuildShop = (): boolean =>
  app.player.GetJiTuanGuid() !== '' && app.groupMgr.GetJiTuanBuildLv(JituanMainData.JT_BUILD_TYPE_SHOP) > 0;

/**
 * One running offer of the two types is enough. An activity that isn't there counts as ended at 0,
 * and one that ends this very second still counts as running.
 */
function hasOffers(): boolean {
  const { ACT_TYPE_TEHUI_RI, ACT_TYPE_TEHUI_ZHOU } = ActivityData;
  const end = (type: number) => app.activityMgr.getActivityInfoByType(type)?.endTime ?? 0;
  return [ACT_TYPE_TEHUI_RI, ACT_TYPE_TEHUI_ZHOU].some((type) => end(type) >= app.now);
}
