import { today } from '../../../game/clock';
import { everyDay } from '../../../game/everyDay';
import { TemplateStore } from '../../../game/tables';
import { world } from '../../../game/world';

/** Prizes that companies are given in a day, one after the other. */
export const PRIZES = 5;

/** Which genres the show looks for on a day. */
export const styleOf = (day: number): number => 1 + (day % TemplateStore.data.tb_gwzb_yiren.length);

/** From 0 up to 1: the same seeds give the same. */
export function chance(...seeds: readonly number[]): number {
  const value = 1e4 * Math.sin(seeds.reduce((sum, seed) => sum * 31 + seed, 7));
  return value - Math.floor(value);
}

/** What the prizes of a day are called, and what each is for: rows of the two tables. */
export const themeOf = (day: number, prize: number): number =>
  1 + ((day + prize) % TemplateStore.data.tb_prize_theme.length);
export const eventOf = (day: number, prize: number): number =>
  1 + ((3 * day + prize) % TemplateStore.data.tb_prize_event.length);

/** Tells everybody what the show looks for today, and which prizes are given. */
function announce(): void {
  const { global } = world;
  const day = today();
  global.SetPjRecordStyle(styleOf(day));
  for (let i = 0; i < PRIZES; i++) {
    global.SetPrizeThemeId(i, themeOf(day, i));
    global.SetPrizeEventId(i, eventOf(day, i));
  }
}

announce();
everyDay(announce);
