/*
 * Holds the two tabs of the stock market and decides when they are drawn again. Events of the
 * exchange, changes of the player's money and a timer of one second all lead to updateUI, which
 * draws just the chosen tab. A trade goes to the account's own motion instead. At most one slide
 * of list cells is kept in `endSlide`, and it is ended before another slide or a trade moves the
 * cells.
 */
import { app } from '../../../../core/app';
import { ClientData } from '../../../../core/platform/ClientData';
import { TextHelper } from '../../../../core/text/TextHelper';
import { EngineEvent, Handler, timer } from '../../../../engine';
import { itemIds } from '../../../../objects/player/itemIds';
import { PageBase } from '../../../../ui/page/PageBase';
import { rewardThen } from '../../../../ui/page/services/rewardThen';
import { slideInCells } from '../../../../ui/page/services/slideInCells';
import { itemPicture } from '../../../../ui/popups/purchase/itemPicture';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { PageId } from '../../../../ui/registry/PageId';
import { showRules } from '../../../../ui/root/showRules';
import { type StockRecord, StockRedEnvelopeItem } from '../../records';
import { ZhengjiaohuiMgr } from '../../ZhengjiaohuiMgr';
import { ownKeys, showKeySources } from '../Envelopes';
import { marketConfig } from '../rules';
import { MyAccount } from './MyAccount';
import { TradingHall } from './TradingHall';

const { ITEM_STOCK_CAPITAL: CAPITAL } = itemIds;
const [HALL, ACCOUNT] = [0, 1];
const RULES = 201;
/** Seconds between two looks at the news. */
const NEWS = 10;

/** The stock market: its hall, and what the player has there. */
export class Zhengjiaohui3Page extends PageBase {
  override readonly viewName = 'ZhengJiaoHui3UI';
  protected override _asset = [
    ...['zhengjiaohui3', 'zhengjiaohui_tongyong'].map((name) => `${AssetPath.atlas_ui}${name}.atlas`),
    `${AssetPath.ui}zhengjiaohui3/bg_market.jpg`,
  ];
  protected override _isTweenOpen = false;
  private select = HALL;
  /**
   * What the last tick saw of the day and of the trading hours; updateTime redraws when either
   * differs.
   */
  private isMonday = false;
  private isOpenForTrade = false;
  private untilNews = NEWS;
  private hall!: TradingHall;
  private account!: MyAccount;
  /**
   * Does nothing until a first slide has begun, so it can be called at any time.
   */
  private endSlide = () => {};

  /** Shows the hall, 0, or the account, 1. */
  setData(index: number): void {
    this.view.btn_tab.selectedIndex = index;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const exchange = app.zhengjiaohuiMgr;
    // Both parts must exist before updateMoney and the tab handler below, which draw through them.
    this.hall = new TradingHall(view.view_hall);
    this.account = new MyAccount(view.view_my, scope);
    // The arrow reads the field when the scope ends, and so stops the latest slide rather than the
    // one known here.
    scope.add(() => this.endSlide());
    scope.listen(exchange, ZhengjiaohuiMgr.EVENT_STOCK_CHANGE, this.updateUI);
    scope.listen(exchange, ZhengjiaohuiMgr.EVENT_NEWS_CHANGE, this.updateUI);
    scope.listen(exchange, ZhengjiaohuiMgr.EVENT_UPDATE_RANK3, this.updateRanks);
    scope.listen(exchange, ZhengjiaohuiMgr.EVENT_STOCK_EXCHANGE, this.updateExchange);
    scope.watch(app.player, 'StockCapital', this.updateMoney);
    // Whoever is here when the week ends learns what has become of his shares.
    scope.watch(app.player, 'StockFinalCapital', () => exchange.checkShowResult());
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.updateMoney);
    this.bind();
    // Taken before the timer starts, so that the first tick finds no difference and does not
    // redraw for nothing.
    this.isMonday = exchange.isMonday();
    this.isOpenForTrade = exchange.isTrade(false);
    this.updateMoney();
    timer.loop(1000, this, this.updateTime);
    // The handler has to be in place before setData picks a tab, or that first choice would not
    // reach selectView.
    view.btn_tab.selectHandler = Handler.create(this, this.selectView);
    this.setData(this.isMonday ? ACCOUNT : HALL);
    this.welcome();
    // The watcher above reports changes; this call covers a settlement that was already waiting
    // when the page opened.
    exchange.checkShowResult();
  }

  private bind(): void {
    const { view, scope } = this;
    const { general } = app.uiRoot;
    const { box_state1 } = view.view_my;
    scope.tap(view.image_tip, showRules, [RULES]);
    scope.tap(view.box_gujin, () => general.open(PageId.ZHENGJIAOHUI3_GJGM_PAGE));
    scope.tap(view.box_miyue, () => showKeySources());
    scope.tap(view.view_hall.btn_news, () => {
      if (app.zhengjiaohuiMgr.allStockNews.length > 0) general.open(PageId.ZHENGJIAOHUI3_NEWS_PAGE);
    });
    scope.tap(box_state1.btn_rank, () => general.open(PageId.ZHENGJIAOHUI3_TOP_PAGE));
    scope.tap(box_state1.btn_use, () => general.open(PageId.ZHENGJIAOHUI3_HBDH_PAGE));
  }

  /** The first visitor reads how much capital he has got. */
  private welcome(): void {
    const { clientDataRemoteMgr } = app;
    if (clientDataRemoteMgr.getCommonBit(ClientData.GUID_ZJH3)) return;
    // The bit is set in the callback and not before, so the greeting is marked as read only when
    // rewardThen calls back.
    rewardThen([CAPITAL, marketConfig().gujin_initial], () =>
      clientDataRemoteMgr.setCommonBit(ClientData.GUID_ZJH3),
    );
  }

  private selectView(index: number): void {
    // A tab reports -1 when nothing is selected, and there is no view for that.
    if (index < 0) return;
    const { view_hall, view_my } = this.view;
    this.select = index;
    view_hall.visible = index === HALL;
    view_my.visible = index === ACCOUNT;
    const list = index === HALL ? view_hall.list : this.account.list;
    list.scrollTo(0);
    // The list is filled before slideInCells gets it, since the slide works on the cells of the
    // newly shown tab.
    this.updateUI();
    this.endSlide();
    this.endSlide = slideInCells(list);
  }

  updateUI(): void {
    if (this.select === HALL) this.hall.show();
    else this.account.show();
  }

  updateMoney(): void {
    const { box_gujin, box_miyue } = this.view;
    box_gujin.image_icon.skin = itemPicture(CAPITAL);
    box_gujin.label_num.text = TextHelper.sampleNum(app.itemMgr.getMaterialCount(CAPITAL));
    box_miyue.image_icon.skin = itemPicture(StockRedEnvelopeItem.HBMY);
    box_miyue.label_num.text = TextHelper.sampleNum(ownKeys());
    this.updateUI();
  }

  updateRanks(): void {
    this.account.showPlace();
  }

  updateExchange(id: number, held: readonly StockRecord[], isBuy: boolean): void {
    // The slide and the motion of a trade would otherwise pull at the same cells.
    this.endSlide();
    // The ended slide is forgotten, so later calls do not end it a second time.
    this.endSlide = () => {};
    this.account.move(id, held, isBuy);
  }

  updateTime(): void {
    const { zhengjiaohuiMgr: exchange } = app;
    const [isMonday, isOpen] = [exchange.isMonday(), exchange.isTrade(false)];
    // This covers both tabs: the account swaps envelopes and stocks on the day, and rows turn
    // their buttons on or off with the hours.
    if (isMonday !== this.isMonday || isOpen !== this.isOpenForTrade) {
      this.isMonday = isMonday;
      this.isOpenForTrade = isOpen;
      this.updateUI();
    }
    // The time left changes each second, so the label alone is written and the list stays as it
    // is. The countdown to the news stands still meanwhile.
    if (this.select === ACCOUNT) {
      this.account.showTime();
      return;
    }
    // From 10 the tenth tick reaches 0, looks at the news and starts again at 10.
    const isNewsDue = --this.untilNews <= 0;
    if (isNewsDue) this.untilNews = NEWS;
    // The clock is compared on every tick, the news only when they are due.
    if (this.hall.isClockOutdated || (isNewsDue && this.hall.isNewsOutdated)) this.updateUI();
  }
}
