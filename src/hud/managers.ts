import { type AppServices, app } from '../core/base/app';
import type { EventDispatcher } from '../engine';
import type { ActivityData } from '../objects/player/ActivityData';
import type { BinLogObject } from '../objects/sync/BinLogObject';

/** Questions that are answered with yes or no. */
type Checks<Name extends string> = Record<Name, () => boolean>;

/** What somebody has written, for the player to read. */
export interface ChatLine {
  type: number;
  chat_select: number;
  name: string;
  content: string;
}

/** An offer that the server pushes for a while. */
export interface PushedGift {
  /** When it ends, in server seconds. */
  readonly time: number;
}

export interface TimedEvent {
  readonly khd_opentime: number;
  readonly start_time: number;
  readonly end_time: number;
}

/** What the main screen asks of managers that the game does not have yet. */
interface Wanted {
  activityMgr: ActivityData &
    Checks<
      | 'canDaiYan'
      | 'checkAllGiftRed'
      | 'checkAllJiJinRed'
      | 'checkDJZYRed'
      | 'checkFirstRecharge'
      | 'checkNewPlayerState'
      | 'checkVipReward'
      | 'checkXYZMRed'
      | 'checkYKRed'
      | 'checkYYSDRed'
      | 'getMassRankRedPoint'
      | 'getQuanMinKGeState'
      | 'updateSevenState'
    > & {
      readonly huodongdatingRed: boolean;
      /** The week of the seven-day goals, and how many weeks they last. */
      readonly curWeek: number;
      getQiriWeeks(): number;
      readonly yysdList: readonly unknown[];
      getYysdDataByType(type: number): TimedEvent | null | undefined;
      getGiftActivityData(): readonly unknown[];
      /** Seconds until the ranking rush of the opening days ends, -1 once it is over. */
      getMassesRankTime(): number;
      /** Whether a main quest is done or current. */
      isActOpen(quest: number): boolean;
      readonly xianshiGiftList: readonly PushedGift[];
      readonly xianshiPush: readonly PushedGift[];
    };
  carMgr: EventDispatcher;
  chatMgr: EventDispatcher & { getLastContent(): ChatLine | null | undefined };
  collectionMgr: EventDispatcher;
  dingliuMgr: Checks<'getHxRed' | 'getJfJlRed'> & {
    readonly info: EventDispatcher & { readonly stage: number };
    /** The round that the player should hear of, -1 for none. */
    getHudTipsType(): number;
    isAutoPlayMatch: boolean;
  };
  groupMgr: BinLogObject &
    Checks<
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
      GetJiTuanHdlTime(): number;
      getRedPacketList(): readonly unknown[];
      openGroupPage(): void;
    };
  mailMgr: EventDispatcher & Checks<'isHaveAttachmentCanReceive' | 'isHaveCheckMail'>;
  musicRecordMgr: EventDispatcher;
  pveMgr: EventDispatcher &
    Checks<'checkMqtzBoxRed' | 'getMqtzState' | 'getTourState' | 'pveHaveRed'> & {
      openPve(): void;
      getProvinceIdAndCityId(city: number): readonly string[];
    };
  pvpMgr: Checks<'checkAvenueRed'> & { readonly haveDraftCount: boolean; readonly haveSyycCount: boolean };
  singerMgr: EventDispatcher & {
    /** The player's place in the award show, 0 or less for none. */
    readonly myRank: number;
    readonly isGetAward: boolean;
    isSingerAwardSend: boolean;
    getSingerAwardOpen(time: number): boolean;
    getSingerAwardState(): readonly number[];
    getWatchedPJ(ceremony: number): boolean;
  };
  socialMgr: EventDispatcher &
    Checks<'checkChatRed'> & {
      readonly friendApplyArr: readonly unknown[];
      readonly giftInfoArr: readonly unknown[];
    };
  tonggaoMgr: Checks<'checkTanXunRed' | 'checkTongGaoRed'> & { readonly handel: EventDispatcher };
  tujianMgr: Checks<'checkStaffRed' | 'checkStarRed'>;
  tutorMgr: EventDispatcher & Checks<'checkTutorRed'>;
  zhengjiaohuiMgr: {
    /** What the listed company gains by an event, 0 if it is not listed. */
    getValChangeByType(kind: number): number;
    showListeUI(view: object, value: number): void;
  };
}

/** One that has been built takes the place of what is written about it here. */
export type Managers = Partial<AppServices & Omit<Wanted, keyof AppServices>>;

/** The managers that the game has. */
export const managers = (): Managers => app;

/** Whether a system is open, without telling the player what it takes. */
export const isOpen = (system: number): boolean => managers().guideMgr?.getSysopen(system, false) ?? true;
