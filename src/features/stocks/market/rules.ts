import { exact, ratio } from '../../../core/math/rounding';
import { StringUtil } from '../../../core/text/StringUtil';
import { HOUR } from '../../../core/time';
import { Sync } from '../../../net/Sync';
import { TemplateStore } from '../../../templates/TemplateStore';
import type { Plot } from '../chart/ChartBar';
import type { StockNewsRecord } from '../records';
import { isRestDay } from '../trading';

/** News can be read so long before they are published, and count so long after. */
const IN_FORCE = HOUR / 2;
const NOON = 12;

export const marketConfig = () => TemplateStore.getShangshi_configTempById(1)!;

// Money.

/** What the exchange keeps of a sale. */
export const feeOf = (price: number, count: number): number =>
  Math.ceil(exact((price * count * marketConfig().service) / 100));

/** How many keys envelopes take. */
export function envelopeKeys(envelope: number, count: number): number {
  const { box } = marketConfig();
  return count * (box[box.indexOf(envelope) + 1] ?? 0);
}

/** The keys that come with capital at the end of a week. */
export const keysFor = (capital: number): number => {
  const { duihuan } = marketConfig();
  return duihuan > 0 ? Math.floor(capital / duihuan) : 0;
};

/** 1 at the upper limit of a day, -1 at the lower one, else 0. */
export const limitOf = (gains: number): number =>
  Math.abs(gains) < marketConfig().range ? 0 : Math.sign(gains);

/** What a player can still do at a limit. */
export const limitTips: Readonly<Record<number, string>> = {
  1: '股票涨停时，只可卖出，不可买入',
  [-1]: '股票跌停时，只可买入，不可卖出',
};

// The clock of the market.

export interface MarketClock {
  isRestDay: boolean;
  /** Nobody trades at this hour. */
  isRest: boolean;
  /** All news of the day are told. */
  isNewsOver: boolean;
  isClosed: boolean;
}

export function marketClock(now: number): MarketClock {
  const { time_open, time_news } = marketConfig();
  const [opens, closes] = time_open;
  const seconds = now - Sync.getDayZeroTime(now);
  const isClosed = seconds >= HOUR * closes;
  return {
    isRestDay: isRestDay(now),
    isRest: seconds <= HOUR * opens || isClosed,
    isNewsOver: seconds >= HOUR * time_news[time_news.length - 1] + IN_FORCE,
    isClosed,
  };
}

/** 下午：1:05 */
export function clockText(seconds: number): string {
  const date = new Date(seconds * 1000);
  const hour = date.getHours();
  const isLate = hour > NOON;
  const minute = StringUtil.paddingLeft(date.getMinutes(), '0', 2);
  return `${isLate ? '下午' : '上午'}：${isLate ? hour - NOON : hour}:${minute}`;
}

// News.

const WITH_SECTORS = [4, 5, 6];

export interface ReadNews {
  isPublished: boolean;
  /** Without "预告：". */
  text: string;
  /** Publication, or the end of what it does. */
  time: string;
  sectors: readonly number[];
}

/** A piece of news as it reads at a moment. */
export function readNews({ id, descId, time }: StockNewsRecord, now: number): ReadNews {
  const isPublished = time - now <= IN_FORCE;
  const row = TemplateStore.getShangshi_newsTempById(id);
  const [rumour, report] = (TemplateStore.getPhb_goodTempById(descId)?.word ?? '').split('|');
  return {
    isPublished,
    text: (isPublished ? report : rumour) ?? '',
    time: clockText(isPublished ? time + IN_FORCE : time),
    sectors: isPublished && row && WITH_SECTORS.includes(row.type) ? row.plate.slice(0, 2) : [],
  };
}

// The chart.

export interface PricePoint {
  readonly price: number;
  readonly diff: number;
}

export interface ChartPoint {
  readonly val: number;
  readonly diff: number;
  readonly max: number;
  readonly min: number;
}

const CHART_POINTS = 11;
const MARGIN = 0.1;
const LOWEST = 0.05;

/** The last prices, in the scale of all that are known. */
export function chartOf(points: readonly PricePoint[]): ChartPoint[] {
  if (points.length === 0) return [];
  const prices = points.map(({ price }) => price);
  const top = Math.max(...prices);
  const mean = exact(prices.reduce((sum, price) => sum + price, 0) / prices.length);
  const max = top === mean ? 2 * top : top;
  const min = Math.max(mean - (max - mean), 0);
  return points.slice(-CHART_POINTS).map(({ price, diff }) => ({ val: price, diff, max, min }));
}

/** How high a point stands, as a part of the chart. */
export function heightOf({ val, max, min }: ChartPoint): number {
  const margin = MARGIN * (max - min);
  return Math.max(ratio(val - min + margin, max - min + margin), LOWEST);
}

/** A point as a chart shows it. */
export const plotOf = (point: ChartPoint): Plot => ({
  part: heightOf(point),
  isRise: point.diff >= 0,
  isLimit: isLimitMove(point),
});

/** Whether a step has moved the price as far as it can move in a day. */
export const isLimitMove = ({ val, diff }: ChartPoint): boolean =>
  val !== diff && exact((Math.abs(diff) / (val - diff)) * 100) >= marketConfig().range;
