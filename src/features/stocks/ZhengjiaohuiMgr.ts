import { app } from '../../core/app';
import { ClientData } from '../../core/platform/ClientData';
import { readList, readObject } from '../../core/readJson';
import type { Label, Node } from '../../engine';
import { EventDispatcher } from '../../engine/events/EventDispatcher';
import type { MessageRecord } from '../../net/protocol/codec';
import { Protocol } from '../../net/protocol/Protocol';
import { watchFields } from '../../objects/fields/watchFields';
import type { Row } from '../../templates/rows';
import { GuidePlace } from '../../ui/registry/GuidePlace';
import { PageId } from '../../ui/registry/PageId';
import { SystemId } from '../../ui/registry/SystemId';
import { PageState, UIEvent } from '../../ui/registry/UIEvent';
import { isOpen } from '../../ui/root/gates';
import { tasksOf } from './listing/Certification';
import { ownCertification, progressText, taskOfType } from './listing/ownProgress';
import { readableNews } from './news';
import { StockNewsRecord, StockRecord } from './records';
import { isRestDay, mostToTrade, profitOf, readable, whyClosed } from './trading';
import {
  canTake,
  currentReward,
  effectOf,
  gainOf,
  isReached,
  rewards,
  worthOfAward,
  worthOfScale,
} from './value/levels';
import { showValue, signed } from './value/showValue';

const STOCKS = 30;
const NEWS = 10;
/** The stock market introduces itself, then the guide leads there. */
const INTRODUCTION = [382, 383, 384, 385, 386, 387, 388, 389];

/** Where the company is: on its way to the listing, or listed with a market value. */
export const Stage = { LISTING: 0, VALUE: 1 } as const;
/** What can raise the market value. */
export const Gain = { AWARD_SHOW: 1, SCALE: 2 } as const;

const sectors = ['农业', '矿业', '零售业', '制造业', '科技', '金融'];

/** A company in the ranking of the stock market. */
export interface StockRankRow {
  readonly guid: string;
  readonly name: string;
  readonly head: string;
  readonly val: number;
}

const stage = () => app.clientDataRemoteMgr.getIntFieldData(ClientData.CLIENTDATA_ZJH_STATE);

/** The stock exchange: the listing of the company, its market value, and the stocks that everybody trades. */
export class ZhengjiaohuiMgr extends EventDispatcher {
  static readonly EVENT_STOCK_CHANGE = 'event_my_stock_change';
  static readonly EVENT_NEWS_CHANGE = 'event_news_change';
  /** A ranking of the stock market has come. */
  static readonly EVENT_UPDATE_RANK3 = 'event_query_rank3';
  /** The player has traded: a stock, what he held, and whether he bought. */
  static readonly EVENT_STOCK_EXCHANGE = 'event_stock_exchange';

  /** The market value after the last recording and its change, until a reward has shown them. */
  val = 0;
  diff = 0;
  /** When the ranking was last asked for, in server seconds. */
  rank3_query_time = 0;

  private stocks: StockRecord[] = [];
  private news: StockNewsRecord[] = [];
  private ranks: readonly StockRankRow[] | null = null;
  private ends: (() => void)[] = [];

  /** The player has entered the game. */
  init(): void {
    if (this.ends.length > 0) return;
    const { network, uiRoot } = app;
    const { globalObj } = app.globalMgr;
    this.stocks = Array.from({ length: STOCKS }, () => new StockRecord());
    this.news = Array.from({ length: NEWS }, () => new StockNewsRecord());
    network.addHanlder(Protocol.CMSG_STOCK_RANKS, this, this.onRanks);
    uiRoot.listen(UIEvent.PAGE_OPEN_CLOSE, this, this.checkStockOpen);
    this.ends = [
      watchFields(
        app.player,
        ['StockCurCount', 'StockBuyMoney', 'StockSellMoney', 'StockDailyCount'],
        this,
        this.updateStock,
      ),
      watchFields(
        globalObj,
        ['StockPrice', 'StockGains', 'StockIndex', 'StockRedCard', 'StockblackCard'],
        this,
        this.onMarket,
      ),
      watchFields(globalObj, ['StockEvent'], this, this.updateStockNews),
      () => network.removeHanlder(Protocol.CMSG_STOCK_RANKS, this, this.onRanks),
      () => uiRoot.unlisten(UIEvent.PAGE_OPEN_CLOSE, this, this.checkStockOpen),
    ];
    this.onMarket();
  }

  /** The player leaves the game. */
  dispose(): void {
    for (const end of this.ends.splice(0)) end();
    this.stocks = [];
    this.news = [];
    this.ranks = null;
    this.rank3_query_time = 0;
  }

  // The listing, in three phases and a ceremony.

  getPhase(): number {
    return ownCertification.phase;
  }
  /** The ceremony waits. */
  isPlot(): boolean {
    return ownCertification.isCeremonyDue;
  }
  /** The ceremony is over. */
  isAccomplishFirst(): boolean {
    return ownCertification.isListed;
  }
  isAccomplishByPhase(phase: number): boolean {
    return ownCertification.isOver(phase);
  }
  isPerformableByPhase(phase: number): boolean {
    return ownCertification.isClaimable(phase);
  }
  getTaskIdsByPhase(phase: number): number[] {
    return tasksOf(phase).map(({ id }) => id);
  }
  getTaskTempByType(type: number): Row<'tb_shangshi_open'> | undefined {
    return taskOfType(type);
  }
  getTaskNum(type: number): number {
    return ownCertification.valueOf(type);
  }
  getTaskStrByType(type: number): string {
    return progressText(type);
  }

  /** Something of the listing can be claimed. */
  showEmpower(): boolean {
    return isOpen(SystemId.SYS_ZJH) && stage() === Stage.LISTING && ownCertification.hasClaim;
  }
  /** The listed company can move on to its market value. */
  showOpen(): boolean {
    return isOpen(SystemId.SYS_ZJH) && stage() === Stage.LISTING && this.isAccomplishFirst();
  }

  // The market value.

  /** What the company will gain by a place of the award show, or by its new scale; 0 while it is not listed. */
  getValChangeByType(kind: number, placing = 0): number {
    if (stage() !== Stage.VALUE) return 0;
    const company = app.player;
    if (kind === Gain.SCALE) return gainOf(company, worthOfScale(company));
    if (kind !== Gain.AWARD_SHOW) return 0;
    return gainOf(company, worthOfAward(company, placing));
  }

  /** What the level adds to something, as a fraction or as a factor. */
  getEffadd(type: number, isFactor = false): number {
    return (effectOf(app.player.GetListedId(), type) + (isFactor ? 100 : 0)) / 100;
  }

  /** Fills a widget. Without a value it shows the current one. */
  showListeUI(widget: Node, change: number, value = 0): void {
    showValue(widget, value || app.player.GetListedValue(), signed(change), change >= 0);
  }

  get rewardTemp(): Row<'tb_shangshi_reward'> | undefined {
    return currentReward(app.player);
  }

  checkSHRewardRed(): boolean {
    const reward = this.rewardTemp;
    return stage() === Stage.VALUE && !!reward && canTake(app.player, reward);
  }
  checkSHUpRed(): boolean {
    const reward = this.rewardTemp;
    if (stage() !== Stage.VALUE || !reward) return false;
    const next = rewards().find(({ id }) => id === reward.id + 1);
    const isDone = app.player.GetListedRewardFlag(reward.id) && isReached(app.player, reward);
    return isDone && !!next && next.guban !== reward.guban;
  }

  // The stocks.

  get allHallStock(): StockRecord[] {
    return this.stocks.filter(({ id, price }) => id !== 0 && price !== 0);
  }
  get allMyStock(): StockRecord[] {
    return this.allHallStock.filter(({ have }) => have !== 0);
  }
  getStockById(id: number): StockRecord | undefined {
    return this.stocks.find((stock) => stock.id === id);
  }
  isHaveStockById(id: number): boolean {
    return this.allMyStock.some((stock) => stock.id === id);
  }
  getStockProfitById(id: number): number {
    const stock = this.getStockById(id);
    return stock ? profitOf(stock) : 0;
  }
  getTradeMaxNum(id: number, kind: number): number {
    const stock = this.getStockById(id);
    return stock ? mostToTrade(stock, kind) : 0;
  }

  isTrade(showTips = true): boolean {
    const reason = whyClosed(app.now);
    if (reason && showTips) app.showTip(reason);
    return !reason;
  }
  isMonday(): boolean {
    return isRestDay(app.now);
  }

  get allStockNews(): StockNewsRecord[] {
    return readableNews(this.news, app.now);
  }

  /** Sectors count from 1. */
  setStockNameByType(widget: Node, sector: number): void {
    (widget.getChildByName('label_effect') as Label).text = sectors[sector - 1] ?? '';
  }

  /** Tells what the last week of trading has brought. */
  checkShowResult(): void {
    if (app.player.GetStockFinalCapital() !== 0) app.uiRoot.general.open(PageId.ZHENGJIAOHUI3_RESULT_PAGE);
  }

  exchangeStock(id: number, held: readonly StockRecord[], isBuy: boolean): void {
    this.event(ZhengjiaohuiMgr.EVENT_STOCK_EXCHANGE, [id, held, isBuy]);
  }

  get stock_ranks(): readonly StockRankRow[] | null {
    return this.ranks;
  }

  updateStock(): void {
    const { globalObj } = app.globalMgr;
    const company = app.player;
    this.stocks.forEach((stock, place) => {
      stock.price = readable(globalObj.GetStockPrice(place));
      stock.id = stock.price === 0 ? 0 : place + 1;
      if (stock.id === 0) return;
      stock.have = company.GetStockCurCount(place);
      stock.buyMoney = company.GetStockBuyMoney(place);
      stock.sellMoney = company.GetStockSellMoney(place);
      stock.dailyCount = company.GetStockDailyCount(place);
      stock.gains = readable(globalObj.GetStockGains(place));
      stock.red_cardCount = globalObj.GetStockRedCard(place);
      stock.black_cardCount = globalObj.GetStockblackCard(place);
    });
    this.event(ZhengjiaohuiMgr.EVENT_STOCK_CHANGE);
  }

  updateStockNews(): void {
    const { globalObj } = app.globalMgr;
    this.news.forEach((record, place) => {
      const news = readObject(globalObj.GetStockEvent(place));
      record.id = Number(news?.id) || 0;
      if (!news) return;
      record.descId = Number(news.desc_id) || 0;
      record.hour = Number(news.hour) || 0;
      record.time = Number(news.time) || 0;
      record.rate = Number(news.rate) || 0;
    });
    this.news.sort((a, b) => a.time - b.time);
    this.event(ZhengjiaohuiMgr.EVENT_NEWS_CHANGE);
  }

  /** After a lost line only the numbers tell that the news may be others, too. */
  private onMarket(): void {
    this.updateStock();
    this.updateStockNews();
  }

  private onRanks(_opcode: number, { data }: MessageRecord<'stock_ranks'>): void {
    if (!data) return;
    this.ranks = readList<StockRankRow>(data);
    this.event(ZhengjiaohuiMgr.EVENT_UPDATE_RANK3);
  }

  /** Once the market is open it introduces itself, until the player has been there. */
  private async checkStockOpen(_layer: unknown, pageId: number, state: number): Promise<void> {
    if (pageId !== PageId.SYSTEM_OPEN_PAGE || state !== PageState.CLOSED || !isOpen(SystemId.SYS_SH3)) return;
    if (app.clientDataRemoteMgr.getCommonBit(ClientData.GUID_ZJH3)) return;
    await app.uiRoot.general.openAndWait(PageId.NPC_TALK_PAGE, (page) => page.setData(INTRODUCTION));
    app.guideMgr.gotoPage(GuidePlace.STOCK_MARKET);
  }
}
