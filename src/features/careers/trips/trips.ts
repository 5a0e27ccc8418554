import { readObject } from '../../../core/base/readJson';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';

/** Places for trips that are looked at. */
export const TRIP_PLACES = 10;

/** What the release of a record brings for those who sing it. */
export interface Trip {
  /** The row of `tb_trip_base`. */
  id: number;
  music_id: number;
  /** The sales grade of the record, from 1 to 6. */
  state: number;
  create_time: number;
  pos: number;
  /** Those who sing the record, and those who have been sent, 0 for a place that stays empty. */
  artist_list: readonly number[];
  star_list: readonly number[];
  /** 1 once it is over. */
  close: number;
  /** Something happens on the way that takes somebody of the staff. */
  event: unknown;
}

/** A trip as the server tells of it; none where there is none. */
export function readTrip(text: string): Trip | null {
  const told = readObject(text);
  if (!told) return null;
  const number = (value: unknown) => Number(value) || 0;
  const numbers = (value: unknown) => (Array.isArray(value) ? value.map(number) : []);
  return {
    id: number(told.id),
    music_id: number(told.music_id),
    state: number(told.state),
    create_time: number(told.create_time),
    pos: number(told.pos),
    artist_list: numbers(told.artist_list),
    star_list: numbers(told.star_list),
    close: number(told.close),
    event: told.event,
  };
}

/** The trips that texts tell of, the oldest first. */
export const readTrips = (texts: readonly string[]): Trip[] =>
  texts
    .flatMap((text) => readTrip(text) ?? [])
    .sort((a, b) => a.create_time - b.create_time || a.pos - b.pos);

/** The most fans that an artist can have in a company of this scale. */
export function mostFans(artist: Row<'tb_artist'> | null, scale: number): number {
  const base = TemplateStore.getQiye_zongheTempById(scale)?.fans_top_base;
  if (!artist || base === undefined) return 0;
  const factor = TemplateStore.getDevelop_configTempById(1)?.fans_top_rate[artist.quality - 1] ?? 0;
  return Math.trunc(base * factor + artist.initial_fans);
}
