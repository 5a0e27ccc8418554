import { app } from '../../core/app';
import { companyWeek, dayOfWeek } from '../../objects/global/days';
import { EventType, isRunning } from '../../objects/global/timedEvents';
import { ActivityData } from '../../objects/player/ActivityData';
import { SharedDefs } from '../../objects/SharedDefs';
import type { Row } from '../../templates/rows';
import { canSing, hasTaskReward, taskCount } from '../festival/chart/chart';
import { isFestivalDue } from '../festival/festivalDay';
import * as blessings from '../festival/songs/blessings/blessings';
import { hasContestReward } from './contests/contests';
import { hasDjPlay } from './djNight/djNight';
import { isAnyEventDue } from './events/eventPages';
import { hasSkinGift } from './events/skinGift';
import * as funds from './funds';
import { isAssessing } from './hall/fans/points';
import { hasFreeDisk } from './hall/freeDisks';
import { hasSignIn } from './hall/signIn';
import { hasWeekPaper, isDayPaperRead, showDayPaper } from './papers';
import { isGoalReached, isRushDue, rushTitle } from './rush/rush';
import * as sevenDays from './sevenDays/due';
import { Tab, tabsOf } from './sevenDays/rules';
import { hasWish, hasWishPresent } from './wish/due';

/** The kind of star funds that is meant when none is named. */
const ARTISTS = 2;
/** The main quest that opens the activity hall. */
const FIRST_QUEST = 1;

/** What calls the player to one of the activities. */
export class ActivityDots extends ActivityData {
  static readonly ACTIVITY_CZGIFT_CHECK = 'ACTIVITY_CZGIFT_CHECK';

  /** The player has looked at the funds since he came. */
  _check_stock = false;
  private hasSeenBargains = false;

  /** Whether a main quest is done or current. */
  isActOpen(quest: number): boolean {
    const player = app.player;
    return player.GetZhuXianBit(quest) || player.GetZhuXianId() === quest;
  }

  // The activity hall.

  get huodongdatingRed(): boolean {
    return this.checkQDRed() || this.checkDiskRed() || this.checkFSKH();
  }
  checkQDRed(): boolean {
    return hasSignIn();
  }
  checkDiskRed(): boolean {
    return this.isActOpen(FIRST_QUEST) && hasFreeDisk();
  }
  get canGetDisk(): boolean {
    return hasFreeDisk();
  }
  checkHLRed(): boolean {
    return false;
  }
  checkQRRed(): boolean {
    return false;
  }
  /** Until the player has bought a bargain or looked at them, they are news. */
  checkCZGiftRed(): boolean {
    return !this.hasSeenBargains && app.player.GetCzxgCount() <= 0;
  }
  isLookCZGift(): void {
    if (this.hasSeenBargains) return;
    this.hasSeenBargains = true;
    this.event(ActivityDots.ACTIVITY_CZGIFT_CHECK);
  }
  checkFSKH(): boolean {
    return isAssessing() && app.player.GetTaskFskhCount() > 0;
  }
  /** The presents of the opening days go on. */
  isOpenKFFL(): boolean {
    const { globalObj } = app.globalMgr;
    const { GLOBAL_ACT_SWB } = SharedDefs;
    return globalObj.GetActOpenFlag(GLOBAL_ACT_SWB) && globalObj.GetActOpenTime(GLOBAL_ACT_SWB) >= app.now;
  }

  // Funds.

  /** Until the player has looked at the funds, they are news. */
  checkAllJiJinRed(): boolean {
    return (
      !this._check_stock || this.checkZhanLingRed() || this.checkStockRed() || this.checkAllStarJiJinRed()
    );
  }
  isLookStock(): void {
    if (this._check_stock) return;
    this._check_stock = true;
    this.event(ActivityDots.ACTIVITY_STOCK_CHECK);
  }
  checkStockRed(): boolean {
    return funds.hasDiamondReward() || this.QMFLRed();
  }
  QMFLRed(): boolean {
    return funds.hasWelfare();
  }
  checkZhanLingRed(): boolean {
    return funds.hasPassReward();
  }
  checkStarJiJinRed(kind = ARTISTS): boolean {
    return funds.hasRewardOfKind(kind);
  }
  checkAllStarJiJinRed(): boolean {
    return funds.hasAnyStarReward();
  }
  /** One of the two star funds of a kind: 0 for the golden, 1 for the red. */
  singleCheckStar(variant = 0, kind = ARTISTS): boolean {
    return funds.hasStarReward(kind, variant);
  }
  curDay(kind: number): number {
    return funds.fundDay(kind);
  }

  // Wishes.

  checkXYZMRed(): boolean {
    return isRunning(EventType.XYZM) && (this.checkXYZM() || this.checkXYZMLiBao());
  }
  checkXYZM(): boolean {
    return hasWish();
  }
  checkXYZMLiBao(): boolean {
    return hasWishPresent();
  }

  // The first weeks of the company. Groups tell which rows of the tables a week shows.

  updateSevenState(): boolean {
    return tabsOf(companyWeek()).some((tab) => this.checkQiriTab(tab));
  }
  checkQiriTab({ type, parameter }: Row<'tb_qr_open'>): boolean {
    if (type === Tab.TASKS) return this.checkQiriTask(parameter, 0, dayOfWeek());
    if (type === Tab.SPENDING) return this.checkQiriCost(parameter);
    if (type === Tab.DRAW) return this.checkQiriCzkz(parameter);
    if (type === Tab.CARD) return this.checkQiriZk(dayOfWeek());
    return type === Tab.LOGIN && this.checkQiriLogin();
  }
  /** The tasks of a day, or of all (0) up to the last one. */
  checkQiriTask(group: number, day: number, last: number): boolean {
    return sevenDays.hasTask(group, day, last);
  }
  checkQiriCost(group: number): boolean {
    return sevenDays.hasSpendReward(group);
  }
  checkQiriCzkz(group: number): boolean {
    return sevenDays.hasDraw(group);
  }
  checkQiriZk(today: number): boolean {
    return sevenDays.hasCardReward(today);
  }
  checkQiriLogin(): boolean {
    return sevenDays.hasLoginReward();
  }

  /** The music festival has something to do, or to take. */
  getQuanMinKGeState(): boolean {
    return isFestivalDue();
  }

  // Timed events and the ranking rush.

  checkYYSDRed(): boolean {
    return isAnyEventDue();
  }
  checkSkinGiftRed(): boolean {
    return hasSkinGift();
  }
  checkKszdRed(): boolean {
    return hasContestReward();
  }
  checkDJZYRed(): boolean {
    return hasDjPlay();
  }
  /** A song of the album chart is left for today. */
  getZhuanJiDaBangState(): boolean {
    return isRunning(EventType.ZJDB) && canSing(app.player);
  }
  getZhuanJiDaBangTask(): boolean {
    return isRunning(EventType.ZJDB) && hasTaskReward(app.player);
  }
  getZjdbTaskCount(type: number): number {
    return taskCount(app.player, type);
  }
  getMassRankRedPoint(): boolean {
    return isRushDue();
  }
  /** The goal of a ranking is reached, which brings something to everybody. */
  checkMassRankTarget(type: number): boolean {
    return isGoalReached(type);
  }
  /** What is ranked, by the type of the ranking − 10000. */
  getMassRankTitle(type: number): string {
    return rushTitle(type);
  }

  // The music boxes of the famous songs.

  /** Somebody can still be asked to bless them. */
  updateRed_sendinvest(): boolean {
    return this.sendinvestRed_friend() || this.sendinvestRed_group();
  }
  sendinvestRed_friend(): boolean {
    return blessings.canInviteFriend();
  }
  sendinvestRed_group(): boolean {
    return blessings.canInviteMember();
  }
  /** Somebody who has asked for a blessing still waits for it. */
  updateRed_friendinvest(): boolean {
    return blessings.canBless();
  }
  isinvest(guid: string): boolean {
    return blessings.isInvited(guid);
  }
  iszhufu(guid: string): boolean {
    return blessings.isBlessed(guid);
  }

  // The papers of the company.

  isLookDayPaper(): boolean {
    return isDayPaperRead();
  }
  /** Shows the paper of the day, if there is a new one. */
  ishaveDayPaper(): void {
    showDayPaper();
  }
  ishaveWeekPaper(): boolean {
    return hasWeekPaper();
  }
}
