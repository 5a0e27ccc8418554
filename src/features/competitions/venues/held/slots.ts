import { app } from '../../../../core/app';
import { readObject } from '../../../../core/readJson';
import type { Row } from '../../../../templates/rows';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { showLimits } from '../../PvpMgr';
import { type Venue, venueRow } from '../Venue';

/** Whose shows are meant. */
export const Owner = { PLAYER: 0, OTHER: 1 } as const;

/** A place for a show, or the show of another company. */
export interface ShowSlot {
  /** What it takes to have the place. */
  readonly data?: Row<'tb_business_theme'>;
  /** 1 while the player does not have it. */
  readonly is_limit: number;
  /** The venue as the server wrote it, empty if there is no show. */
  readonly info: string;
  readonly info_flag: number;
  /** The server's number of the place. */
  readonly index: number;
  readonly type: number;
}

export const venueOf = ({ info }: ShowSlot): Venue | undefined => readObject(info) as Venue | undefined;

/** The server counts the places that the player has, then the others; shows under way are listed first. */
export function ownSlots(): ShowSlot[] {
  const player = app.player;
  return TemplateStore.data.tb_business_theme
    .map((data) => ({ data, is_limit: Number(!showLimits[data.limit[0]]?.(data.limit[1])) }))
    .sort((one, other) => one.is_limit - other.is_limit)
    .map((slot, index) => {
      const info = player.GetMyBusinessInfo(index);
      return { ...slot, info, info_flag: Number(info !== ''), index, type: Owner.PLAYER };
    })
    .sort((one, other) => other.info_flag - one.info_flag);
}

export const slotsOfOther = (venues: readonly Venue[]): ShowSlot[] =>
  venues.map((venue, index) => ({
    is_limit: 0,
    info: JSON.stringify(venue),
    info_flag: 1,
    index,
    type: Owner.OTHER,
  }));

/** What all shows earn in a minute. */
export function incomeOf(slots: readonly ShowSlot[]): number {
  const thousandths = slots.reduce((sum, slot) => {
    const venue = venueOf(slot);
    const row = venue && venueRow(venue);
    return sum + (row ? row.keep_award[1] * (1000 + (venue.buff_count ?? 0)) : 0);
  }, 0);
  return Math.floor((thousandths * (100 + app.pvpMgr.syycAdd)) / 100_000);
}

const PLACES = 10;

/** The server's number of the place where the player performs in a venue, -1 if he does not. */
export function slotOfVenue(id: number): number {
  const player = app.player;
  const places = Array.from({ length: PLACES }, (_, i) => i);
  return places.findIndex((i) => readObject(player.GetMyBusinessInfo(i))?.id === id);
}
