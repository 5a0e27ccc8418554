import { app } from '../../core/app';
import { readList } from '../../core/readJson';
import { DAY, WEEK } from '../../core/time';
import { EngineEvent } from '../../engine/events/EngineEvent';
import type { QuestionnaireAnswerSet } from '../../guide/survey/answers';
import type { MessageRecord } from '../../net/protocol/codec';
import { Protocol } from '../../net/protocol/Protocol';
import { Sync } from '../../net/Sync';
import { watchFields } from '../../objects/fields/watchFields';
import { companyWeek, openingDay, serverDay, today } from '../../objects/global/days';
import { GlobalObjectData } from '../../objects/global/GlobalObjectData';
import {
  gameEvent,
  isContestDay,
  listEvents,
  nextChange,
  type TimedEventWindow,
} from '../../objects/global/timedEvents';
import { ActivityData } from '../../objects/player/ActivityData';
import { SharedDefs } from '../../objects/SharedDefs';
import { ObjectManager } from '../../objects/sync/ObjectManager';
import { SyncEvent } from '../../objects/sync/SyncEvent';
import type { UpdateMask } from '../../objects/sync/UpdateMask';
import { TemplateStore } from '../../templates/TemplateStore';
import { ActivityDots } from './ActivityDots';
import { type ActivityRow, ActivityTimeRecord, readActivities } from './ActivityTimeRecord';
import * as gifts from './gifts';

const { GLOBALOBJECT_INT_GLOBAL_OBJ_BYTE6: CONTEST_COUNTER } = GlobalObjectData;
/** The ranking rush lasts so many days. */
const RUSH_DAYS = 8;
const LOOK_EVERY = 2000;
const ALL_CONTESTS = 0;

/** A player in the ranking of a contest. */
export interface ContestRankEntry {
  readonly guid: string;
  readonly name: string;
  /** In server seconds. */
  readonly time: number;
  readonly force: number;
}

/** What goes on for a time, and what the player has done in it. */
export class ActivityMgr extends ActivityDots {
  /** The player has seen in this run what his absence has earned. */
  static SHOW_OFFLINE_PROFIT_STATE = false;

  /** The tabs of the gift hall. */
  static readonly GIFT_TYPE_LIST: readonly number[] = [
    ActivityMgr.ACT_TYPE_MRLB,
    ActivityMgr.ACT_TYPE_TQLB,
    ActivityMgr.ACT_TYPE_MRCZ,
    ActivityMgr.ACT_TYPE_STAR_LIMIT_GIFT,
    ActivityMgr.ACT_TYPE_TUTOR_LIMIT_GIFT,
    ActivityMgr.ACT_TYPE_ZY_LIMIT_GIFT,
    ActivityMgr.ACT_TYPE_MOUNT_LIMIT_GIFT,
    ActivityMgr.ACT_TYPE_TIAN_TIAN,
    ActivityMgr.ACT_TYPE_LEI_JI,
  ];

  static readonly ACTIVITY_INFO_CHANGED = 'ACTIVITY_INFO_CHANGED';
  static readonly ACTIVITY_YYSD_CHANGED = 'ACTIVITY_YYSD_CHANGED';
  /** The rankings of the contests have come. */
  static readonly ACTIVITY_KSZD_CHECK = 'ACTIVITY_COMMON_CHECK';

  /** What the player has written into questionnaires. */
  investigate_answer: QuestionnaireAnswerSet[] = [];
  readonly activityList = new Map<number, ActivityTimeRecord>();
  yysdList: readonly TimedEventWindow[] = [];
  /** By contest. */
  contestRanks: readonly (readonly ContestRankEntry[])[] | null = null;

  private rushTypes: readonly number[] | 0 = 0;
  private untilLook = 0;
  private listedOn = 0;
  private nextEvent = 0;
  private ends: (() => void)[] = [];

  constructor() {
    super();
    this._after_update = this.onUpdate;
  }

  /** The player has entered the game. */
  init(): void {
    if (this.ends.length > 0) return;
    const { network, globalMgr } = app;
    const { globalObj } = globalMgr;
    const player = app.player;
    network.addHanlder(Protocol.MSG_YUNYING_HUODONG_QUERY, this, this.onActivities);
    network.addHanlder(Protocol.MSG_CHIEF_LIST, this, this.onContestRanks);
    globalObj.AddListen(CONTEST_COUNTER, this, this.updateKszd);
    this.ends = [
      () => network.removeHanlder(Protocol.MSG_YUNYING_HUODONG_QUERY, this, this.onActivities),
      () => network.removeHanlder(Protocol.MSG_CHIEF_LIST, this, this.onContestRanks),
      () => globalObj.removeListene(CONTEST_COUNTER, this, this.updateKszd),
      watchFields(player, ['FirstRechargeAwardId'], this, this.onFirstRecharge),
      watchFields(
        player,
        ['BackStageStartTime', 'BackStageEndTime', 'BackStageByte', 'CurGameType'],
        this,
        this.updateYYSDData,
      ),
    ];
    this.updateKszd();
  }

  override dispose(): void {
    for (const end of this.ends.splice(0)) end();
    this.activityList.clear();
    this.yysdList = [];
    this.contestRanks = null;
    super.dispose();
  }

  /** Another day, or an event of the server's own, may bring other events. */
  update(elapsed: number): void {
    this.untilLook -= elapsed;
    if (this.untilLook > 0 || this.ends.length === 0) return;
    this.untilLook = LOOK_EVERY;
    if (this.listedOn !== today() || app.now > this.nextEvent) this.updateYYSDData();
  }

  private onUpdate(flags: number, ints: UpdateMask): void {
    const { ActJiJinFlag, ActJiJinBaseFlag, ActJiJinCountFlag } = this.fieldPlaces;
    if (flags & SyncEvent.OBJ_OPT_NEW) this.event(EngineEvent.CHANGE);
    else if (
      [ActJiJinFlag, ActJiJinBaseFlag, ActJiJinCountFlag].some(({ slot, count }) =>
        ints.GetBits(slot, Math.ceil(count / 32)),
      )
    )
      this.event(ActivityMgr.ACTIVITY_STOCK_CHECK);
  }

  // What goes on.

  /** Asks the server for what goes on. */
  getActivityData(): void {
    app.network.call_yunying_huodong_query('');
  }

  getActivityInfoByType(type: number): ActivityTimeRecord | undefined {
    return this.activityList.get(type);
  }

  /** What the gift hall shows, in the order of its tabs. */
  getGiftActivityData(): ActivityTimeRecord[] {
    return ActivityMgr.GIFT_TYPE_LIST.flatMap((type) => this.activityList.get(type) ?? []);
  }

  private onActivities(_opcode: number, { data }: MessageRecord<'yunying_huodong_query'>): void {
    const { tb_lb_mrlb, tb_lb_tqlb, tb_lb_mrcz } = TemplateStore.data;
    const running = readActivities(data);
    this.activityList.clear();
    for (const activity of running) this.activityList.set(activity.type, activity);
    this.offer(ActivityMgr.ACT_TYPE_ZHONGSHENXIANGOU, this.lifetimeOffers);
    this.offer(ActivityMgr.ACT_TYPE_MRLB, tb_lb_mrlb);
    this.offer(ActivityMgr.ACT_TYPE_TQLB, tb_lb_tqlb);
    this.offer(ActivityMgr.ACT_TYPE_MRCZ, tb_lb_mrcz);
    this.event(ActivityMgr.ACTIVITY_INFO_CHANGED);
  }

  /** The rows of an activity are those of a table, whatever the server says. */
  private offer(type: number, rows: readonly ActivityRow[] = []): void {
    const held = this.activityList.get(type);
    if (held) held.temp = rows;
    else this.activityList.set(type, new ActivityTimeRecord(type, 0, 0, rows));
  }

  /** What can be bought once and for all, after the first recharge that the player has chosen. */
  private get lifetimeOffers(): ActivityRow[] {
    const chosen = app.player.GetFirstRechargeAwardId();
    return (TemplateStore.data.tb_zslb ?? []).filter(({ typeid }) => typeid === 0 || typeid === chosen);
  }

  private onFirstRecharge(): void {
    this.offer(ActivityMgr.ACT_TYPE_ZHONGSHENXIANGOU, this.lifetimeOffers);
    this.event(ActivityMgr.ACTIVITY_INFO_CHANGED);
  }

  // Events of the server's first days, and those that it holds when it likes.

  updateYYSDData(): void {
    this.yysdList = listEvents();
    this.listedOn = today();
    this.nextEvent = nextChange();
    this.event(ActivityMgr.ACTIVITY_YYSD_CHANGED);
  }

  getYysdDataByType(type: number): TimedEventWindow | null {
    for (const event of this.yysdList) if (event.type === type) return event;
    return null;
  }

  getGameCenterActType(): number {
    return gameEvent();
  }

  isOpenKSZD(): boolean {
    return isContestDay();
  }

  /** Asks for the rankings of the contests. */
  updateKszd(): void {
    app.network.call_chief_list(ALL_CONTESTS, '');
  }

  private onContestRanks(_opcode: number, { id, ranks }: MessageRecord<'chief_list'>): void {
    if (id !== ALL_CONTESTS || !ranks) return;
    this.contestRanks = readList(ranks);
    this.event(ActivityMgr.ACTIVITY_KSZD_CHECK);
  }

  /** Seconds until the ranking rush of the opening days ends, -1 once it is over. */
  getMassesRankTime(): number {
    this.rushTypes = TemplateStore.getWholenationTempById(serverDay())?.type ?? 0;
    const rest = openingDay() + RUSH_DAYS * DAY - app.now;
    return rest > 0 ? rest : -1;
  }
  /** In what players are ranked today, 0 for nothing. */
  getMassesRankType(): readonly number[] | 0 {
    this.getMassesRankTime();
    return this.rushTypes;
  }
  resetMassesRank(): void {
    this.rushTypes = 0;
  }

  /** Seconds until the market can be occupied, 0 once it can. */
  getSczlOpen(): number {
    return Math.max(openingDay() + WEEK - app.now, 0);
  }

  /** The week of the seven-day goals, and how many weeks there are of them. */
  get curWeek(): number {
    return companyWeek();
  }
  getQiriWeeks(): number {
    let last = 0;
    for (const { week } of TemplateStore.data.tb_qr_open ?? []) last = Math.max(last, week);
    return last;
  }

  /** The day of the monthly sign-in. */
  getcurday(): number {
    return Sync.getDaysBetween(app.player.GetSignInBeginTm(), app.now) + 1;
  }

  // Gifts.

  /** Whether something waits in a tab of the gift hall. */
  checkGiftRed(type: number): boolean {
    const rows = this.activityList.get(type)?.temp;
    return (rows && giftChecks[type]?.(rows)) ?? false;
  }
  checkAllGiftRed(): boolean {
    for (const type of ActivityMgr.GIFT_TYPE_LIST) if (this.checkGiftRed(type)) return true;
    return false;
  }
  checkDailyGiftRed(): boolean {
    return this.checkGiftRed(ActivityMgr.ACT_TYPE_MRLB);
  }
  checkLJRechargeRed(): boolean {
    return this.checkGiftRed(ActivityMgr.ACT_TYPE_LEI_JI);
  }
  checkDailyRechargeRed(): boolean {
    return this.checkGiftRed(ActivityMgr.ACT_TYPE_MRCZ);
  }
  checkLXRechargeRed(): boolean {
    return this.checkGiftRed(ActivityMgr.ACT_TYPE_TIAN_TIAN);
  }
  checkTQLBDiamondRed(): boolean {
    return this.checkGiftRed(ActivityMgr.ACT_TYPE_TQLB);
  }

  /** A pack of the operators that costs nothing or is paid already. */
  canDaiYan(): boolean {
    for (const type of packs) {
      const activity = this.activityList.get(type);
      if (activity && gifts.hasPack(activity)) return true;
    }
    return false;
  }
  getBuyCount(type: number, bit: number): number {
    return gifts.boughtPacks(type, bit);
  }
  get isHaveDaiYuan(): boolean {
    return packs.some((type) => this.activityList.has(type)) && this.isActOpen(FIRST_QUEST);
  }

  /** The offers that the server pushes, and those of them that the player has not seen. */
  get xianshiGiftList(): gifts.PushGiftEntry[] {
    return gifts.pushedGifts();
  }
  get xianshiPush(): gifts.PushGiftEntry[] {
    return gifts.pushedGifts().filter(({ flag }) => !flag);
  }

  checkFirstRecharge(): boolean {
    return this.isActOpen(FIRST_RECHARGE_QUEST) && gifts.hasFirstRecharge();
  }
  get haveGetFirst(): boolean {
    return gifts.hasTakenFirst();
  }
  checkYKRed(): boolean {
    return gifts.hasCardReward();
  }
  get haveBuyYueKaSilver(): boolean {
    return gifts.hasSilverCard();
  }
  get haveBuyYueKaGold(): boolean {
    return gifts.hasGoldCard();
  }
  checkVipReward(): boolean {
    return gifts.hasVipGift();
  }
  checkNewPlayerState(): boolean {
    return gifts.hasNewcomerGift();
  }
}

/** Main quests that open activities. */
const [FIRST_QUEST, FIRST_RECHARGE_QUEST] = [1, 6];
const { ACT_TYPE_RI_LI_BAO, ACT_TYPE_ZHOU_LI_BAO, ACT_TYPE_YUE_LI_BAO, ACT_TYPE_LIMIT_LI_BAO } = ActivityData;
const packs = [ACT_TYPE_RI_LI_BAO, ACT_TYPE_ZHOU_LI_BAO, ACT_TYPE_YUE_LI_BAO, ACT_TYPE_LIMIT_LI_BAO];

/** Limited gifts never call the player. */
const giftChecks: Readonly<Record<number, (rows: readonly ActivityRow[]) => boolean>> = {
  [ActivityMgr.ACT_TYPE_MRLB]: gifts.hasDailyGift,
  [ActivityMgr.ACT_TYPE_TQLB]: gifts.hasPrivilege,
  [ActivityMgr.ACT_TYPE_MRCZ]: gifts.hasRechargeGift,
  [ActivityMgr.ACT_TYPE_TIAN_TIAN]: gifts.hasConsecutiveReward,
  [ActivityMgr.ACT_TYPE_LEI_JI]: gifts.hasTotalReward,
};

ObjectManager.own(SharedDefs.TYPE_ACTIVITY, () => app.activityMgr);
