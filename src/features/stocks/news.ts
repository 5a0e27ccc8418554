import { HOUR } from '../../core/time';
import type { StockNewsRecord } from './records';

/** The next news comes early when the last one is older than this. */
const OLD = HOUR / 2;

/** What can be read at a moment out of news in the order of their time. */
export function readableNews(news: readonly StockNewsRecord[], now: number): StockNewsRecord[] {
  const there = news.filter(({ id }) => id !== 0);
  const published = there.filter(({ time }) => time <= now);
  const last = published.at(-1);
  if (last && now - last.time <= OLD) return published;
  const next = there.find(({ time }) => !last || time > last.time);
  return next ? [...published, next] : published;
}
