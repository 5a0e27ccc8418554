import { exact, whole } from '../../core/math/rounding';
import { HOUR } from '../../core/time';
import { Sync } from '../../net/Sync';
import { TemplateStore } from '../../templates/TemplateStore';
import type { StockRecord } from './records';

/** Shares are traded in lots of so many. */
export const LOT = 100;

export const Trade = { BUY: 0, SELL: 1 } as const;

/** Why nobody trades at a moment, in server seconds; nothing while the market is open. */
export function whyClosed(now: number): string | undefined {
  const [opens, closes] = TemplateStore.getShangshi_configTempById(1)?.time_open ?? [0, 24];
  if (isRestDay(now)) return '证交会的工作人员需要休息一天，明天再来吧~';
  const seconds = now - Sync.getDayZeroTime(now);
  if (seconds <= HOUR * opens) return '证交会的工作人员还没上班，一会再来吧~';
  if (seconds >= HOUR * closes) return '证交会的工作人员已经下班了，明天再来吧~';
  return undefined;
}

export const isRestDay = (now: number): boolean => Sync.getTimeWeekDay(now * 1000) === Sync.MONDAY;

/** A number of single precision as it was meant: 12.34, not 12.34000015. */
export const readable = (value: number): number => Number(value.toPrecision(7));

/** What shares cost, and what they bring, in whole money. */
export const costOf = (price: number, count: number): number => Math.ceil(exact(price * count));
export const worthOf = (price: number, count: number): number => whole(price * count);

export const profitOf = ({ have, price, buyMoney, sellMoney }: StockRecord): number =>
  whole(have * price - (buyMoney - sellMoney));

/** The most shares that can be traded now, in whole lots. */
export function mostToTrade(
  { id, have, dailyCount }: Pick<StockRecord, 'id' | 'have' | 'dailyCount'>,
  kind: number,
): number {
  if (kind === Trade.SELL) return lots(have);
  if (kind !== Trade.BUY) return 0;
  const limit = TemplateStore.getShangshi_gupiaoTempById(id)?.buy_limit ?? 0;
  return lots(Math.max(limit - dailyCount, 0));
}

const lots = (shares: number): number => shares - (shares % LOT);
