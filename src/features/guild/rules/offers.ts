import { readObject } from '../../../core/readJson';
import type { JituanMainData } from '../../../objects/guild/JituanMainData';

/** Places that a guild has for them. */
export const OFFERS = 20;

/** An artist whom a member of the guild lends. */
export interface RentOffer {
  /** Where the guild keeps the offer. */
  readonly index: number;
  /** The artist. */
  readonly id: number;
  readonly name: string;
  readonly lv: number;
  readonly stars: number;
  readonly force: number;
  /** The value of attribute type t at 2t + 1. */
  readonly attr: readonly number[];
  readonly player_guid: string;
  /** The owner's head as a percent-encoded address. */
  readonly head: string;
}

export const readOffers = (guild: Pick<JituanMainData, 'GetJiTuanStarRentInfo'>): RentOffer[] =>
  Array.from({ length: OFFERS }, (_, index) => {
    const offer = readObject(guild.GetJiTuanStarRentInfo(index)) as RentOffer | undefined;
    return offer && { ...offer, index };
  }).filter((offer) => offer !== undefined);
