import { exact } from '../../../../src/core/math/rounding';
import type { Row } from '../../../../src/templates/rows';
import { DAY, HOUR, midnight, today } from '../../../game/clock';
import { TemplateStore } from '../../../game/tables';
import { chance } from '../../competitions/award/day';

/** Any Tuesday at noon. */
const TUESDAY = Date.UTC(2024, 0, 2, 12) / 1000;
const PERIOD = 8 * 7 * DAY;
const POINTS = 24;
const LINES = 30;
/** By how many per cent a price moves in an hour at most, by the temper of the stock. */
const tempers = [1.6, 2.6, 4];
/** How strongly a price is drawn back to what the stock is worth. */
const PULL = 2;
/** Per cent. */
const CARD = 5;
/** So long a piece of news counts. */
const IN_FORCE = HOUR / 2;
const MONDAY = 1;
/** Any step without a divisor in common with the number of news. */
const STEP = 7;

export const Card = { RISE: 1, FALL: 2 } as const;

/** Lines of the log, by row of `tb_gupiao_word`. */
const Word = { UP: 1, DOWN: 2, GOOD_NEWS: 3, BAD_NEWS: 4, RED: 5, BLACK: 6, HIGHEST: 7, LOWEST: 8 } as const;

/** Row, then in places of their own: the change, the name of a player, and two times. */
type Line = readonly [word: number, 0, 0, change: number, name: string, 0, time: number, until: number];

export interface Stock {
  readonly row: Row<'tb_shangshi_gupiao'>;
  price: number;
  /** Its price when the day began, and how far it has moved since, in per cent. */
  opening: number;
  gains: number;
  /** Its price when the last week ended. */
  closing: number;
  /** Cards that were played on it today. */
  red: number;
  black: number;
  readonly points: { price: number; diff: number }[];
  readonly lines: Line[];
}

export interface News {
  readonly row: Row<'tb_shangshi_news'>;
  readonly hour: number;
  readonly time: number;
}

const config = () => TemplateStore.getShangshi_configTempById(1)!;
const cents = (value: number) => Math.round(exact(100 * value)) / 100;

/** What is written about the market on a day, in the order of the hours. */
export function newsOf(time: number): News[] {
  const { tb_shangshi_news: rows } = TemplateStore.data;
  const day = today(time);
  const first = Math.floor(chance(day) * rows.length);
  const begin = midnight(time);
  return config().time_news.map((hour, i) => ({
    row: rows[(first + STEP * i) % rows.length],
    hour,
    time: begin + HOUR * hour,
  }));
}

/** By how many per cent news move the stocks of a sector. */
export function effectOf({ type, plate, rate }: Row<'tb_shangshi_news'>, sector: number): number {
  if (type === 1) return rate;
  if (type === 2) return -rate;
  if (!plate.includes(sector)) return 0;
  const falls = type === 5 || (type === 6 && sector !== plate[0]);
  return falls ? -rate : rate;
}

/**
 * Prices begin one or two periods ago: what they began with has no effect by now, so they are the same whenever the
 * server starts.
 */
const beginning = (now: number) => midnight(TUESDAY + (Math.floor((now - TUESDAY) / PERIOD) - 1) * PERIOD);

/** The stocks, whose prices change with every hour in which the market is open. */
export class Market {
  stocks: Stock[] = [];
  /** How often something has changed. */
  changes = 0;
  private next = 0;
  private last = Number.POSITIVE_INFINITY;
  private news: readonly News[] = [];

  get(id: number): Stock | undefined {
    return this.stocks.find(({ row }) => row.id === id);
  }

  /** Lets all hours pass that are over by now. Returns whether there were any. */
  advance(now: number): boolean {
    // A clock that is set right steps back a little: what has happened stays.
    if (now < this.last - HOUR) this.begin(now);
    this.last = now;
    const from = this.next;
    for (; this.next <= now; this.next += HOUR) this.pass(this.next);
    if (this.next === from) return false;
    this.changes++;
    return true;
  }

  /** A card moves a stock at once, even beyond the limit of the day. */
  play(stock: Stock, card: number, name: string, time: number): void {
    const isRed = card === Card.RISE;
    if (isRed) stock.red++;
    else stock.black++;
    const change = this.move(stock, isRed ? CARD : -CARD);
    write(stock, isRed ? Word.RED : Word.BLACK, change, time, name);
    this.changes++;
  }

  private begin(now: number): void {
    this.next = beginning(now);
    this.stocks = TemplateStore.data.tb_shangshi_gupiao.map((row) => ({
      row,
      price: row.price,
      opening: row.price,
      closing: row.price,
      gains: 0,
      red: 0,
      black: 0,
      points: [],
      lines: [],
    }));
  }

  private pass(time: number): void {
    const date = new Date(time * 1000);
    const hour = date.getHours();
    const isRestDay = date.getDay() === MONDAY;
    const [opens, closes] = config().time_open;
    if (hour === 0) {
      this.news = newsOf(time);
      for (const stock of this.stocks) {
        stock.red = stock.black = 0;
        if (isRestDay) stock.closing = stock.price;
      }
    }
    if (isRestDay) return;
    if (hour === opens) {
      for (const stock of this.stocks) {
        stock.opening = stock.price;
        stock.gains = 0;
      }
    } else if (hour > opens && hour < closes) this.trade(time, hour);
  }

  /** An hour of trading. */
  private trade(time: number, hour: number): void {
    const day = today(time);
    const news = this.news.find((one) => one.hour === hour);
    const { range } = config();
    for (const stock of this.stocks) {
      const { id, type, plate, price: worth } = stock.row;
      const luck = chance(day, hour, id) + chance(id, day, hour) - 1;
      const told = news ? effectOf(news.row, plate) : 0;
      const pull = PULL * (worth / stock.price - 1);
      const wasAtLimit = Math.abs(stock.gains) >= range;
      const change = this.move(stock, luck * tempers[type - 1] + told + pull, range);
      if (change === 0) continue;
      const isUp = change > 0;
      // The luck of an hour can be stronger than its news.
      if (told !== 0 && told > 0 === isUp)
        write(stock, isUp ? Word.GOOD_NEWS : Word.BAD_NEWS, change, time, '', time + IN_FORCE);
      else write(stock, isUp ? Word.UP : Word.DOWN, change, time);
      if (!wasAtLimit && Math.abs(stock.gains) >= range)
        write(stock, isUp ? Word.HIGHEST : Word.LOWEST, change, time);
    }
  }

  /** Moves a price by so many per cent, and returns by how much that was. */
  private move(stock: Stock, percent: number, range = Number.POSITIVE_INFINITY): number {
    const before = stock.price;
    const wanted = ((before * (1 + percent / 100)) / stock.opening - 1) * 100;
    stock.gains = cents(Math.max(-range, Math.min(wanted, range)));
    stock.price = cents(stock.opening * (1 + stock.gains / 100));
    const diff = cents(stock.price - before);
    stock.points.push({ price: stock.price, diff });
    if (stock.points.length > POINTS) stock.points.shift();
    return diff;
  }
}

function write({ lines }: Stock, word: number, change: number, time: number, name = '', until = 0): void {
  lines.push([word, 0, 0, change, name, 0, time, until]);
  if (lines.length > LINES) lines.shift();
}
