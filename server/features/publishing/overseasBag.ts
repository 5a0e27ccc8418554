import { readObject } from '../../../src/core/readJson';
import { now } from '../../game/clock';
import { shuffled } from '../../game/luck';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';

/** A record that waits to be sold abroad, as the company keeps it. */
export interface ForeignRecord {
  id: number;
  name: string;
  gold_state: number;
  /** How it is released, null until that is chosen. */
  type: number | null;
  market_id: number;
  /** The markets that want it. */
  market_id_temp: number[];
  sale: number;
  state: number;
  music_star: number;
  /** Until when. */
  time: number;
  /** Who sang it. */
  star_list?: readonly number[];
  daoshi_info: object;
  star_info: object;
  /** What it has earned at home: banknotes. */
  reward: number[];
}

/** The fourth one has no ranking, and wants nothing. */
export const MARKETS = [1, 2, 3];

/** Two markets for a record, others than before. */
export function drawMarkets(before: readonly number[] = []): number[] {
  const fresh = MARKETS.filter((market) => !before.includes(market));
  const others = shuffled(MARKETS.filter((market) => before.includes(market)));
  return shuffled([...shuffled(fresh), ...others].slice(0, 2));
}

const places = () =>
  Array.from({ length: TemplateStore.getFaxing_configTempById(1)?.hwfx_bag ?? 0 }, (_, i) => i + 1);

export const keepRecord = ({ data }: Player, place: number, record: ForeignRecord | undefined): void =>
  data.SetHwFaXingRecordBag(place, record ? JSON.stringify(record) : '');

/** The record in a place. What nobody has sold in time is gone, unless it is being sold. */
export function recordAt({ data }: Player, place: number): ForeignRecord | undefined {
  const text = places().includes(place) ? data.GetHwFaXingRecordBag(place) : '';
  const record = readObject(text) as ForeignRecord | undefined;
  return record && (record.time > now() || place === data.GetHwFaXingCurIndex()) ? record : undefined;
}

/** A place for another record, 0 if there is none. The last one stays free: with a full bag nobody may record. */
export function freeSuitcase(player: Player): number {
  const free = places().filter((place) => !recordAt(player, place));
  return free.length > 1 ? free[0] : 0;
}
