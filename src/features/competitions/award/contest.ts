import { app } from '../../../core/app';

/** Records that a company enters, one for each round. */
export const ENTER_MUSIC_RECORD_COUNT = 5;

/** How far a company has come: it went out among so many, or stands on the podium. */
export const Rank = {
  RANK_32: 1,
  RANK_16: 2,
  RANK_8: 3,
  RANK_4: 4,
  RANK_3: 5,
  RANK_2: 6,
  RANK_1: 7,
} as const;

/** A record in the award show, or an empty place for one. */
export class SingerRecord {
  id = 0;
  name = '';
  /** Of this day. */
  sale = 0;
  /** The two records that it is made of. */
  compound_info: readonly number[] | null = null;
  isEnter = false;
  /** Only the genres of the day may stand here. */
  isZD = false;
  /** It has changed since the player last looked. */
  isNew = false;
  isLock = false;
  /** The genres that may stand here. */
  styleArr: readonly number[] = [];

  clear(): void {
    this.id = 0;
    this.name = '';
    this.sale = 0;
    this.isEnter = this.isNew = false;
    this.compound_info = null;
    this.styleArr = [];
  }
}

/** A company that takes part. */
export class SingerPlayer {
  /** The server plays those that contain "robot". */
  guid = '';
  /** The path of a picture. */
  head = '';
  name = '';
  /** How far it has come, see `Rank`. */
  round = 0;
  totalSale = 0;
  vip = 0;
  sex = 0;
  /** What its boss wears. */
  body = 0;
  /** In the fight that it stands in. */
  isWinner = false;
  readonly records: readonly SingerRecord[] = Array.from(
    { length: ENTER_MUSIC_RECORD_COUNT },
    () => new SingerRecord(),
  );

  isMain(): boolean {
    return this.guid === app.objectMgr.mainPlayerData.getGuid();
  }
}

/** Two companies of which one goes on. */
export class SingerFight {
  player1 = new SingerPlayer();
  player2 = new SingerPlayer();
  /** Which of the two wins: 1 or 2. */
  winner = 0;
  round = 0;
  /** For the third place. */
  isSpecial = false;
  /** 1 for the player's own. */
  order = 0;
  isMain = false;
}

/** A row of a ranking of records or companies. */
export class SingerRankInfo {
  type = 0;
  /** Counts from 1. */
  index = 0;
  name = '';
  starLv = 0;
  head = '';
  cpID = 0;
  cpName = '';
  cpSale = 0;
  totalSale = 0;
  isMine = false;
  sex = 0;
  vip = 0;
  /** The district. */
  jq = 0;
  rank = 0;
  isGold = false;
  compound_info: readonly number[] | null = null;
}

/** Districts whose companies compete with each other. */
export interface SingerArea {
  /** Counts from 1. */
  readonly id: number;
  readonly compScaleArr: readonly number[];
  /** What its winner gets: [item, count …] */
  readonly showAward: readonly number[];
}
