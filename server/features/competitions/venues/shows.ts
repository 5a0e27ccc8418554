import { itemIds } from '../../../../content/tables/ids';
import { DRAFT } from '../../../../src/features/competitions/abilities';
import type { Venue } from '../../../../src/features/competitions/venues/Venue';
import { PlayerData } from '../../../../src/objects/player/PlayerData';
import { HOUR, MINUTE, now } from '../../../game/clock';
import { type Fighter, forceOf } from '../../../game/fight';
import type { Player } from '../../../game/Player';
import { TemplateStore } from '../../../game/tables';
import { Scoop, shoot } from '../../artists/targets';
import { fightersOf } from '../contenders';

/** A show under way, as it is written into the player's data. */
export interface Show extends Venue {
  own_end_time: number;
  buff_count: number;
  /** When it began. */
  begun: number;
}

declare module '../../../game/Player' {
  interface Memory {
    /** Sticks of shows that are over, until the player comes for them. */
    showIncome: number;
    /** Sticks that the shows of the day have brought. */
    sticksToday: number;
  }
}

/** What has come of a show. */
export const Outcome = { ATTACK: 1, DEFENCE: 2, COMPLETE: 3, CANCELLED: 4 } as const;

export const SHOW_TIME = 2 * HOUR;
const RECORDS = Array.from({ length: 10 }, (_, i) => i);
/** The bit of an artist who performs. */
const BUSY = 2;
const GOLD_CARD_ADD = 30;

/** Places for shows that the player has. */
export function placesOf({ data }: Player): number[] {
  const limits: Readonly<Record<number, (value: number) => boolean>> = {
    0: () => true,
    1: (level) => data.GetVip() >= level,
    2: (district) => data.GetJieQu() >= district,
    3: () => data.GetPlayerBit(PlayerData.BIT_BUY_YUE_KA2),
  };
  const themes = TemplateStore.data.tb_business_theme;
  return themes.filter(({ limit: [kind, value] }) => limits[kind]?.(value)).map((_, i) => i);
}

export function showAt({ data }: Player, place: number): Show | undefined {
  const text = place < TemplateStore.data.tb_business_theme.length ? data.GetMyBusinessInfo(place) : '';
  return text ? JSON.parse(text) : undefined;
}

/** The shows of a company by the numbers of their places. */
export const showsOf = (player: Player): [place: number, show: Show][] =>
  TemplateStore.data.tb_business_theme.flatMap((_, place) => {
    const show = showAt(player, place);
    return show ? [[place, show] as [number, Show]] : [];
  });

export const nameOf = ({ id }: Pick<Venue, 'id'>): string =>
  TemplateStore.getNormal_businessTempById(id)?.name ?? '';

/** What a show has brought by now. */
export function earned({ data }: Player, { id, begun, own_end_time, buff_count }: Show): number {
  const [, rate] = TemplateStore.getNormal_businessTempById(id)!.keep_award;
  const minutes = Math.floor((Math.min(now(), own_end_time) - begun) / MINUTE);
  const card = data.GetPlayerBit(PlayerData.BIT_BUY_YUE_KA2) ? GOLD_CARD_ADD : 0;
  return Math.floor((minutes * rate * (1000 + buff_count) * (100 + card)) / 100_000);
}

/** Who defends the venue of a show. They have learned since it began. */
export const performersOf = (player: Player, { star_list }: Pick<Show, 'star_list'>): Fighter[] =>
  fightersOf(
    player,
    star_list.map(({ id }) => id),
    DRAFT,
  );

/** A show as it is by now. */
export const current = (player: Player, show: Show): Show => ({
  ...show,
  hp: forceOf(performersOf(player, show)),
  own_award: [itemIds.lightStick, earned(player, show)],
});

export function write(player: Player, place: number, show: Show): void {
  player.data.SetMyBusinessInfo(place, JSON.stringify(current(player, show)));
}

export const isBusy = ({ stars }: Player, artist: number): boolean => stars.IsBusinessing(artist - 1);

export function setBusy({ stars }: Player, { star_list }: Pick<Show, 'star_list'>, isOut: boolean): void {
  for (const { id } of star_list) if (id > 0) stars.SetStarBit0(id - 1, BUSY, isOut);
}

/** The oldest makes room. */
export function remember(
  { data }: Player,
  type: number,
  isGood: boolean,
  venue: Pick<Venue, 'id'>,
  target_guid = '',
  target_name = '',
): void {
  const timeOf = (place: number): number => JSON.parse(data.GetMyBusinessRecord(place) || '{"time":0}').time;
  const oldest = RECORDS.reduce((best, place) => (timeOf(place) < timeOf(best) ? place : best));
  const record = { time: now(), type, result: Number(isGood), name: nameOf(venue), target_guid, target_name };
  data.SetMyBusinessRecord(oldest, JSON.stringify(record));
}

/** Ends a show; what it has brought waits for the player. */
export function end(player: Player, place: number): void {
  const show = showAt(player, place);
  if (!show) return;
  const { memory } = player;
  const income = earned(player, show);
  memory.showIncome = (memory.showIncome ?? 0) + income;
  memory.sticksToday = (memory.sticksToday ?? 0) + income;
  if (income > 0) shoot(player, Scoop.SHOW);
  setBusy(player, show, false);
  player.data.SetMyBusinessInfo(place, '');
}

/** Ends what is over. */
export function endDue(player: Player): void {
  for (const [place, show] of showsOf(player)) {
    if (show.own_end_time > now()) continue;
    end(player, place);
    remember(player, Outcome.COMPLETE, true, show);
  }
}
