/*
 * Draws the hall of the market: a head that depends on the hour, and the list of traded stocks.
 * Each draw notes the state of the clock and of the latest news as text. The page compares these
 * notes with the present through the two outdated checks and calls show() again when they differ,
 * so the hall needs no timer of its own.
 */
import { app } from '../../../../core/app';
import { StringUtil } from '../../../../core/text/StringUtil';
import type { ViewOf } from '../../../../engine';
import type { StockNewsRecord } from '../../records';
import { type MarketClock, marketClock, marketConfig, readNews } from '../rules';
import { showSectors } from '../showSectors';
import { MARKET } from '../texts';
import { StockHallRow } from './StockHallRow';

const REST_DAY = '证交会的工作人员需要休息一天，明日再来吧~';
const AFTER_HOURS = '证券中心员工已下班，下班期间不可交易\n休息时间：{0}点~{1}点';
const SOON_OVER = '预告：{0}点后证券中心员工将下班，到明早{1}点上班，\n下班期间不可交易。';

/** How the market stands, the latest news, and every stock that is traded. */
export class TradingHall {
  /** The state of the market and the news that the head was drawn for. */
  private clock = '';
  private news = '';

  constructor(private readonly view: ViewOf<'ZhengJiaoHui3UI'>['view_hall']) {
    view.list.itemRender = StockHallRow;
  }

  show(): void {
    this.showHead();
    this.view.list.array = app.zhengjiaohuiMgr.allHallStock;
  }

  /** The market has opened or closed since the head was drawn. */
  get isClockOutdated(): boolean {
    return this.clock !== clockState();
  }
  /** There are other news by now, or they read otherwise. */
  get isNewsOutdated(): boolean {
    return this.news !== newsState();
  }

  private showHead(): void {
    const { view } = this;
    const clock = marketClock(app.now);
    const isClosed = clock.isRestDay || clock.isRest;
    // Both notes are taken whichever branch follows, so a closed market is not reported as
    // outdated again and again.
    this.clock = clockState();
    this.news = newsState();
    view.image_state0.visible = isClosed;
    view.image_state1.visible = !isClosed;
    view.image_state.visible = view.label_rest.visible = isClosed;
    view.label_news.visible = !isClosed;
    view.btn_news.visible = !clock.isRestDay;
    // Closed comes first, because after closing time the news of the day are over as well and the
    // evening notice would win.
    if (isClosed) this.showRest(clock);
    else if (clock.isNewsOver) this.showEvening();
    else this.showNews(latestNews());
  }

  private showRest({ isRestDay }: MarketClock): void {
    const { view } = this;
    view.image_state.skin = `${MARKET}tu_jydt1_${isRestDay ? 3 : 4}.png`;
    // The rest day goes before the hours: on a Monday night both flags are set, and the text for
    // the day is the one shown.
    view.label_rest.text = isRestDay ? REST_DAY : withHours(AFTER_HOURS);
    view.box_block.visible = view.label_time.visible = false;
  }

  private showEvening(): void {
    const { view } = this;
    view.label_news.text = withHours(SOON_OVER);
    view.box_block.visible = view.label_time.visible = false;
  }

  private showNews(news: StockNewsRecord | undefined): void {
    if (!news) return;
    const { view } = this;
    const { isPublished, text, time, sectors } = readNews(news, app.now);
    view.label_news.text = isPublished ? text : `预告：${text}`;
    view.box_block.visible = sectors.length > 0;
    showSectors(view, sectors);
    view.label_time.visible = true;
    view.label_time.text = `${isPublished ? '影响时间至' : '发布时间'}  ${time}`;
  }
}

const latestNews = () => app.zhengjiaohuiMgr.allStockNews.at(-1);

/**
 * marketClock builds a new object on each call, so two of them are compared by their text. A
 * change of any flag in it counts.
 */
const clockState = () => JSON.stringify(marketClock(app.now));

function newsState(): string {
  const news = latestNews();
  // The same piece of news reads differently once it is published, so that flag is part of the
  // state. News for 13:05 change it at 12:35, half an hour ahead.
  return news ? `${news.time} ${readNews(news, app.now).isPublished}` : '';
}

function withHours(text: string): string {
  const [opens, closes] = marketConfig().time_open;
  // The closing hour goes in first: opening at 9 and closing at 21 gives 21点~9点, the span in which
  // nobody trades.
  return StringUtil.substitute(text, closes, opens);
}
