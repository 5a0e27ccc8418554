import { ratio, whole } from '../../../core/math/rounding';
import { readObject } from '../../../core/readJson';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';

/** Places for trips that are looked at. */
export const TRIP_PLACES = 10;
/** The item that invites an artist. */
export const LETTER = 138;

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
  return whole(base * factor + artist.initial_fans);
}

// Who goes, and what it costs.

export type TripRow = Row<'tb_trip_base'>;
/** Three can go: two of those who sing the record, and a guest. */
export const PLACES = [0, 1, 2] as const;
export const GUEST = 2;

export const tripRow = (trip: Trip | null | undefined): TripRow | null =>
  trip ? TemplateStore.getTrip_baseTempById(trip.id) : null;

/** Whether an artist can take a place of a trip. */
export const mayGo = (trip: Trip, place: number, artist: number): boolean =>
  place === GUEST || trip.artist_list.includes(artist);

/** The letters that it takes to invite an artist. */
export function lettersFor(place: number, artist: number): number {
  const row = TemplateStore.getArtistTempById(artist);
  const config = TemplateStore.getDevelop_configTempById(1);
  if (!row || !config) return 0;
  return (place === GUEST ? config.special_cost[2 * row.quality - 1] : config.ordinary_cost[1]) ?? 0;
}
export const lettersForAll = (artists: readonly number[]): number =>
  artists.reduce((sum, artist, place) => sum + lettersFor(place, artist), 0);

// What it brings.

/** How well places are filled that not everybody takes. */
export function fillFactor(artists: number, places: number): number {
  const share = ratio(artists, places);
  if (share > 0.75) return 1;
  return share >= 0.5 ? 0.9 : 0.8;
}

/** How much somebody of the staff helps: the grade, from 0, and the factor. */
export function helpOf(ability: number, scale: number): [grade: number, factor: number] {
  const needed = TemplateStore.getQiye_zongheTempById(scale)?.staff_ability ?? 0;
  const { staff_ability_section: steps = [], staff_ability_effect: effects = [] } =
    TemplateStore.getDevelop_configTempById(1) ?? {};
  const percent = needed > 0 ? (100 * ability) / needed : 0;
  const grade = Math.max(steps.filter((step) => step <= percent).length - 1, 0);
  return [grade, effects[grade] ?? 1];
}

/** The fans that an artist gains; `factors` are all that changes from trip to trip. */
export function fansFrom(trip: TripRow, scale: number, artist: number, ...factors: number[]): number {
  const row = TemplateStore.getArtistTempById(artist);
  const base = TemplateStore.getQiye_zongheTempById(scale)?.base_value ?? 0;
  const quality = row
    ? (TemplateStore.getDevelop_configTempById(1)?.artist_quality[row.quality - 1] ?? 0)
    : 0;
  return whole(factors.reduce((fans, factor) => fans * factor, (base * trip.fans_rate * quality) / 10_000));
}

/** Chance lifts or lowers the fans a little. */
export const luck = (random = Math.random()): number => 0.9 + 0.2 * random;
