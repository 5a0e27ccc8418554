import type { AnyRow } from '../../templates/rows';

declare module '../../templates/rows' {
  interface TemplateRows {
    tb_artist: ArtistRow;
  }
}

export interface ArtistRow extends AnyRow {
  name: string;
  /** 2 N, 3 R, 4 SR, 5 SSR, 6 SP, 7 UR. */
  quality: number;
  /** 1 singer, 2 dancer, 3 player, 4 all of them. */
  identity: number;
  /** The genres that suit the artist. */
  best: number[];
  /** Up to four attributes, each for a place to wear equipment, and what they begin with. */
  attr_type: number[];
  attr_val: number[];
  /** Energy when rested. */
  physical: number;
  icon: string;
  icon_1: string;
  /** Outfits, courses and skills in their order. */
  clothe: number[];
  learn: number[];
  skill: number[];
  /** Items: parts of the contract, and beads. */
  contract: number;
  prop: number;
  /** Parts that make a contract. */
  syn_num: number;
  /** 0 keeps the artist out of the gallery. */
  tujian_show: number;
  /** Records that only this artist can sing. */
  only_collect: number[];
  /** Artists who can assist. */
  zhushou_pos1: number[];
  zhushou_pos2: number[];
  initial_fans: number;
}
