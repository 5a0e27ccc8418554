import { HOUR } from '../../../core/time';
import { JituanMainData } from '../../../objects/guild/JituanMainData';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';

const { JT_BUILD_TYPE_MAIN } = JituanMainData;
/** The lowest quality that earns something. */
const LOWEST = 3;

/** What the guild keeps of an artist whom the player lends. */
export interface Rent {
  readonly id: number;
  /** Since when he is out, and hours that count besides. */
  readonly time: number;
  readonly count: number;
}

const config = () => TemplateStore.getJt_configTempById(1);

/** What an artist earns in an hour, in a guild of that level. */
export function hourlyIncome({ quality }: Row<'tb_artist'>, guildLevel: number): number {
  const more = TemplateStore.getGroup_build_develop_sort(JT_BUILD_TYPE_MAIN, guildLevel)?.additional ?? 0;
  return ((config()?.profit[quality - LOWEST] ?? 0) * (100 + more)) / 100;
}

const longest = () => HOUR * (config()?.profit_limit ?? 0);

/** Seconds for which he earns. */
export const timeOut = ({ time }: Rent, now: number): number =>
  Math.min(Math.max(Math.floor(now - time), 0), longest());

export const isAtLimit = (rent: Rent, now: number): boolean => timeOut(rent, now) >= longest();

/** What he has earned until now. */
export const earned = (rent: Rent, perHour: number, now: number): number =>
  (Math.floor(timeOut(rent, now) / HOUR) + rent.count) * perHour;
