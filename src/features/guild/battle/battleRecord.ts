/** Something of the player's side, and the same of his rival's. */
export type Sides<T> = readonly [mine: T, rival: T];

export const bothSides = [0, 1] as const;
export const [MINE, RIVAL] = bothSides;

/** How the genres of two fighters meet, for one of them. */
export const Counter = { NONE: 0, STRONG: 1, WEAK: 2 } as const;

/** Somebody in a queue, or in a round. */
export interface BattleFighter {
  /** An artist; 0 is the shield of a venue. */
  readonly id: number;
  readonly name: string;
  readonly stars: number;
  /** What he can still do, in a round after it. */
  readonly hp: number;
  /** What the round has taken from him. */
  readonly sub_hp?: number;
  /** 0 if he lost the round and leaves. */
  readonly win?: number;
  /** Rounds won in a row. */
  readonly win_count?: number;
  readonly kezhi_type?: number;
  /** The player whom he fights for. */
  readonly p_name?: string;
}

export interface BattleSide {
  readonly hp: number;
  readonly max_hp: number;
  readonly star_list: readonly BattleFighter[];
  readonly staff_list?: readonly number[];
  /** What the staff adds, as a fraction. */
  readonly staff_add?: number;
  /** The logo of a guild. */
  readonly icon_id?: number;
  readonly shield?: number;
  readonly max_shield?: number;
  /** Who holds the venue, and what it is called. */
  readonly own_guid?: string;
  readonly own_head?: string;
  readonly own_name?: string;
  readonly name?: string;
}

export interface BattleMembers {
  readonly self_member: BattleFighter;
  readonly rival_member: BattleFighter;
}

/** A fight as the server has decided it. */
export interface BattleRecord {
  readonly fightData: {
    readonly total_round: number;
    readonly my_info: BattleSide;
    readonly target_info: BattleSide;
    readonly fight: readonly BattleMembers[];
  };
  /** 1 if the player has won. */
  readonly result: number;
  /** Item, count, item, count … */
  readonly award: readonly number[];
  readonly rank?: number;
}

/** Whether there is something to play. */
export const isBattleRecord = (value: unknown): value is BattleRecord => {
  const { my_info, target_info, fight } = (value as Partial<BattleRecord> | undefined)?.fightData ?? {};
  return Array.isArray(fight) && [my_info, target_info].every((side) => Array.isArray(side?.star_list));
};
