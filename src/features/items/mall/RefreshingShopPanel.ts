import { app } from '../../../core/app';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { StringUtil } from '../../../core/text/StringUtil';
import type { Label, List, Node } from '../../../engine';
import { Sync } from '../../../net/Sync';
import { PageBase } from '../../../ui/page/PageBase';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { UIColor } from '../../../ui/registry/UIColor';
import { ShopGoodsCell } from '../goods/ShopGoodsCell';
import { inRows, type ShopGoodsEntry, serverGoods } from '../goods/ShopGoodsEntry';
import { nextHour } from './nextHour';

/** The server answers a paid redraw by then, or not at all. */
const ANSWER = 2000;

/** The mall, and windows with a shop of their own that name its controls in their own ways. */
export type ShopWindow =
  | 'YinYueShangChengUI'
  | 'YinYueJie_YYSDUI'
  | 'ChouKa_SCUI'
  | 'GeQuChuangZuo_CPSDUI'
  | 'XingGuangDaDao_XHSDUI'
  | 'HuiShouUI'
  | 'JingJiChangUI'
  | 'kit.DraftStockUI';

/** A shop whose goods the server draws anew at some hours, and earlier for a price. */
export abstract class RefreshingShopPanel extends TabPanelBase<ShopWindow> {
  /** One of the `Shop` numbers. */
  protected abstract readonly type: number;
  /** The text of the player that holds the goods. Those of a guild are elsewhere. */
  protected abstract readonly goodsText:
    | 'DraftShop'
    | 'BusinessShop'
    | 'ZhaoMuShop'
    | 'HeTongShop'
    | 'AosShop'
    | 'GqczShop'
    | 'WorldDraftShopInfo'
    | 'FriendShop'
    | 'MusicFestivalShop'
    | undefined;
  protected readonly countdownText: string = '下次刷新时间：{0}';
  protected readonly shortColor: string = UIColor.COLOR_RED;
  /** Whether new goods are heard. */
  protected readonly isLoud: boolean = true;
  /** The type of the main quest that wants something to be bought here, -1 for none. */
  protected readonly quest: number = -1;
  private way = '';
  private nextDraw = 0;
  /** A second tap would pay again, and throw away what the first has drawn. */
  private readonly drawing = this.scope.redrawing(ANSWER);

  /** What an early redraw costs. */
  protected get cost(): readonly number[] | undefined {
    return undefined;
  }
  protected get hours(): readonly number[] {
    return [0];
  }
  protected get list(): List {
    const { view } = this;
    return 'list_shop' in view ? view.list_shop : view.list_item;
  }
  private get costLabel(): Label {
    const { view } = this;
    return 'txt_cost' in view ? view.txt_cost : view.txt_num;
  }
  private get timeLabel(): Label {
    const { view } = this;
    return 'txt_shop_time' in view ? view.txt_shop_time : view.txt_refresh_timer;
  }
  /** Asks for other goods. */
  protected redraw(): void {}

  /** Hears of other goods. */
  protected watchGoods(): void {
    const { goodsText } = this;
    if (goodsText) this.scope.watch(app.player, goodsText, this.onNewGoods);
  }

  protected readGoods(): ShopGoodsEntry[] {
    const { goodsText } = this;
    return goodsText ? serverGoods(app.player[`Get${goodsText}`](), this.type) : [];
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const player = app.player;
    view.box_shop.visible = true;
    this.list.itemRender = ShopGoodsCell;
    this.watchGoods();
    scope.watch(player, 'Diamond', this.onMoney);
    scope.tap(view.btn_refresh, this.buyRedraw);
    if (this.page) this.guideFrom(this.page);
    this.showGoods();
    this.list.scrollTo(0);
    this.openEffList(this.list);
    this.showCost();
    this.nextDraw = 0;
    scope.everySecond(this.tick);
  }

  protected override onClose(): void {
    this.view.box_shop.visible = false;
    this.list.array = [];
  }

  protected showGoods(): void {
    this.list.array = inRows(this.readGoods());
    this.page?.updateTask();
  }

  /** The hand of the page shows how the main quest is done here, and, while another tab is open, the way. */
  guideFrom(page: PageBase, way = this.way): void {
    this.way = way;
    if (this.quest >= 0)
      page.addWeakGuide(this.quest, false, () => (this.isTabOpen ? this.wanted : this.way));
  }

  private get page(): PageBase | undefined {
    let page: Node | null = this.list;
    while (page && !(page instanceof PageBase)) page = page.parent as Node | null;
    return page ?? undefined;
  }

  /** What the player can buy for his quest. */
  private get wanted(): Node | undefined {
    const goods = inRows(this.readGoods());
    const isAffordable = ({ cost, sale_out }: ShopGoodsEntry) =>
      !sale_out && app.itemMgr.getMaterialCount(cost[0]) >= cost[1];
    const row = goods.findIndex((entries) => entries.some(isAffordable));
    const cell = this.list.getCell(row) as ShopGoodsCell | null;
    return cell?.buttonOf(goods[row].findIndex(isAffordable));
  }

  protected slideIn(): void {
    this.openEffList(this.list);
  }

  protected onNewGoods(): void {
    if (this.isLoud) app.soundMgr.playSound(SoundMgr.SOUND_7);
    this.showGoods();
    if (this.drawing.answered()) this.slideIn();
  }

  private onMoney(): void {
    this.showCost();
    this.list.refresh();
  }

  private showCost(): void {
    const { cost, costLabel } = this;
    if (!cost) return;
    const isAffordable = app.itemMgr.getMaterialCount(cost[0]) >= cost[1];
    costLabel.text = cost[1];
    costLabel.color = isAffordable ? UIColor.COLOR_WHITE : this.shortColor;
  }

  private buyRedraw(): void {
    if (this.drawing.isWaiting || !this.cost || !app.itemMgr.checkItemCount(this.cost)) return;
    this.drawing.ask(true, () => this.redraw());
  }

  private tick(): void {
    const now = app.now;
    if (this.nextDraw <= now) this.nextDraw = nextHour(this.hours, now);
    const left = this.showTimeLeft(this.nextDraw - now);
    this.timeLabel.text = StringUtil.substitute(this.countdownText, left);
  }

  protected showTimeLeft(seconds: number): string {
    return Sync.getTimeShortStr2(seconds);
  }
}
