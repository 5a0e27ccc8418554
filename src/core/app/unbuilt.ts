import type { EventDispatcher, Node } from '../../engine';

/** Questions that are answered with yes or no. */
type Checks<Name extends string> = Record<Name, () => boolean>;

/**
 * What the game asks of managers that it does not have yet. Each is missing at the application until its maker stands
 * in the table; then only what it still lacks is written here.
 */
export interface Unbuilt {
  activityMgr: Checks<
    | 'checkDJZYRed'
    | 'checkXYZMRed'
    | 'checkYYSDRed'
    | 'getMassRankRedPoint'
    | 'getQuanMinKGeState'
    | 'updateSevenState'
  > & {
    readonly huodongdatingRed: boolean;
    /** A free disk waits. */
    readonly canGetDisk: boolean;
  };
  dingliuMgr: Checks<'getHxRed' | 'getJfJlRed'> & {
    readonly info: EventDispatcher & { readonly stage: number };
    /** The round that the player should hear of, -1 for none. */
    getHudTipsType(): number;
    isAutoPlayMatch: boolean;
  };
  /** Fires `CHANGE` when anything about the members changes. */
  groupMgr: Checks<
    | 'checkBanquetRed'
    | 'checkGroupBuildRed'
    | 'checkGroupInvestRed'
    | 'checkGroupPolicyRed'
    | 'checkGroupPveRed'
    | 'checkGroupSkiillRed'
    | 'checkGroupTalkRed'
    | 'checkRentReward'
  > & {
    readonly isPrepare: boolean;
    readonly banquetIsOver: boolean;
    getRedPacketList(): readonly unknown[];
    openGroupPage(): void;
    /** The other members, and the player's own place. */
    readonly allMember: readonly GroupMember[];
    getMyMemberInfo(): { readonly buyStop: string } | null | undefined;
  };
  planeMgr: EventDispatcher & Checks<'checkDisPatchState' | 'checkRewardState'> & { getScenePlane(): number };
  pveMgr: EventDispatcher &
    Checks<'checkMqtzBoxRed' | 'getMqtzState' | 'getTourState' | 'pveHaveRed'> & {
      /** The city and the province that the player has reached. */
      readonly pveId: number;
      readonly proviceId: number;
      openPve(): void;
      /** The names of the province of a city, and of the city itself. */
      getProvinceIdAndCityId(city: number): readonly string[];
      /** By how many per cent the skills of a type help. */
      getSkillAdd(artist: number, type: number): number;
      getChangeCpType(record: number): number;
      /** The place in the player's stores where a record is sold. */
      getMendianIdByCpId(record: number): unknown;
      /** What all stores earn in a minute. */
      GetStoreAllXiaoYi(): number;
      GetStorePveId(): number;
      GetChuanDanCount(): number;
    };
  pvpMgr: Checks<'checkAvenueRed'> & {
    readonly haveDraftCount: boolean;
    readonly haveSyycCount: boolean;
    sendHandel(event: string): void;
  };
  singerMgr: EventDispatcher & {
    /** The player's place in the award show, 0 or less for none. */
    readonly myRank: number;
    readonly myPJRank: number;
    readonly isGetAward: boolean;
    isSingerAwardSend: boolean;
    checkPage(): void;
    getSingerAwardOpen(time: number): boolean;
    getSingerAwardState(): readonly number[];
    /** A pair of genres that the award show looks for with today's records of it, the next pair, and all of today's. */
    getSingerState(): readonly [string, number, string, number, number];
    getWatchedPJ(ceremony: number): boolean;
    /** Whether the award show looks for a genre. */
    isPjStyle(genre: number): boolean;
  };
  zhengjiaohuiMgr: Checks<
    'checkSHRewardRed' | 'checkSHUpRed' | 'isAccomplishFirst' | 'showEmpower' | 'showOpen'
  > & {
    /** The value of the listed company that the next reward shows, and how it has changed. */
    val: number;
    diff: number;
    /** What the listed company gains by an event, 0 if it is not listed. */
    getValChangeByType(kind: number): number;
    /** What its level adds to something, as a fraction. */
    getEffadd(kind: number): number;
    /** Fills a widget. Without a value it shows the current one. */
    showListeUI(view: Node, change: number, value?: number): void;
  };
}

/** What somebody has written, for the player to read. */
export interface ChatLine {
  type: number;
  chat_select: number;
  name: string;
  content: string;
}

/** Another member of the player's guild. */
export interface GroupMember {
  readonly guid: string;
  readonly name: string;
  readonly head: string;
  /** 1 for a man. */
  readonly sex: number;
  readonly vip: number;
  /** His company tree as a JSON text, empty if he has none. */
  readonly treeInfo: string;
}
