import { app } from '../../../core/app';
import { readObject } from '../../../core/readJson';
import { EventDispatcher } from '../../../engine/events/EventDispatcher';
import { timer } from '../../../engine/time/Timer';
import type { MessageRecord } from '../../../net/protocol/codec';
import { Protocol } from '../../../net/protocol/Protocol';
import { Sync } from '../../../net/Sync';
import { watchFields } from '../../../objects/fields/watchFields';
import { PlayerData } from '../../../objects/player/PlayerData';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageId } from '../../../ui/registry/PageId';
import { UIEvent } from '../../../ui/registry/UIEvent';
import { isFree } from '../../../ui/results/offers';
import { isGuided } from '../../../ui/root/gates';
import { awardState, isVisitable } from './awardDay';
import { type EnteredRecord, fill, orderSort, readBracket } from './bracket';
import {
  ENTER_MUSIC_RECORD_COUNT,
  Rank,
  type SingerArea,
  type SingerFight,
  type SingerPlayer,
  SingerRecord,
} from './contest';
import { awardFor, getPjAreaArr, getPjAwardArr } from './prizes';
import { WelcomePages } from './WelcomePages';

const { BIT_PINGJIANG, PLAYERDATA_INT_PLAYER_BIT } = PlayerData;
/** The ceremony calls the player a moment after he has come. */
const CALL_AFTER = 2000;
/** A page may be followed by a reward, a new level or another page. */
const LOOK_AFTER = 1000;
/** The quest that opens the award show. */
const OPENING_QUEST = 22;
/** The genres of a day without any. */
const USUAL_GENRES: readonly number[] = [5, 7];

/** A company in the ranking of the day's sales, as the server sends it. */
export interface SalesRankRow {
  readonly guid: string;
  readonly name: string;
  readonly head: string;
  readonly sex: number;
  readonly vip: number;
  readonly jiequ: number;
  readonly total_sale: number;
  readonly music_star: number;
  readonly gold_state: number;
}

/**
 * The award show: every day the companies that sell most meet in a knock-out, which the players see as a ceremony.
 * Whoever has nothing to see there is greeted by the pages that wait for him.
 */
export class SingerMgr extends EventDispatcher {
  /** The player is called to the ceremony. */
  static readonly SINGER_EVENT = 'singer_event';
  static readonly GET_RANK_DATA = 'get_rank_data';
  /** The records that the player has made today have changed, or he has looked at them. */
  static readonly RED_POINT_EVENT = 'red_point_event';

  // The ceremony: among 32, 16 and 8, the semi-finals, the final, the places, the reward.
  static readonly STAGE_1 = 0;
  static readonly STAGE_2 = 1;
  static readonly STAGE_3 = 2;
  static readonly STAGE_4 = 3;
  static readonly STAGE_5 = 4;
  static readonly STAGE_6 = 5;
  static readonly STAGE_7 = 6;
  static readonly MAX_STAGE = 7;

  static readonly RANK_32 = Rank.RANK_32;
  static readonly RANK_16 = Rank.RANK_16;
  static readonly RANK_8 = Rank.RANK_8;
  static readonly RANK_4 = Rank.RANK_4;
  static readonly RANK_3 = Rank.RANK_3;
  static readonly RANK_2 = Rank.RANK_2;
  static readonly RANK_1 = Rank.RANK_1;

  /** So many companies take part. */
  static readonly MIN_RANK = 32;
  static readonly ENTER_MUSIC_RECORD_COUNT = ENTER_MUSIC_RECORD_COUNT;
  static readonly SHOW_MUSIC_RECORD_COUNT = 5;
  /** Records of a day that count, and those of them that need the genres of the day. */
  static MAX_MUSIC_RECORD_COUNT = 8;
  static ZD_MUSIC_RECORD_COUNT = 3;

  /** What the player has made today, by slot. */
  myMisicRecords: readonly SingerRecord[] = [];
  myTodaySale = 0;

  /** The player's place in the ranking of sales, 0 or less for none. */
  myRank = -1;
  myGroup = 0;
  /** The district whose companies he competes with. */
  myJieQu = 0;
  saleRankArr: readonly SalesRankRow[] = [];

  resultInfo: readonly SingerPlayer[] = [];
  /** A list for each round, or for each half of one. */
  battleInfo: readonly (readonly SingerFight[])[] = [];
  /** What the player has won: [item, count …] */
  awardArr: readonly number[] = [];
  myBattleRecords: readonly EnteredRecord[] = [];
  myPJRank = 0;
  /** How far the player has come, -1 if he does not take part. */
  myRound = -1;

  /** The player has his reward of today. */
  isGetAward = false;
  /** The stage of the ceremony that is shown. */
  curStage = SingerMgr.STAGE_1;
  /** A company award has been given, and the player shall hear of it. */
  isSingerAwardSend = false;

  private readonly welcome = new WelcomePages();
  private ends: (() => void)[] = [];
  /** The knock-out as it was sent, and the one whose reward the player has asked for. */
  private shown = '';
  private claimed: string | undefined;

  /** The player has entered the game. */
  init(): void {
    if (this.ends.length > 0) return;
    const { network, uiRoot } = app;
    const data = app.player;
    const [slots, limited] = TemplateStore.getConfigTempById(1)?.luzhi_amount ?? [];
    SingerMgr.MAX_MUSIC_RECORD_COUNT = slots ?? SingerMgr.MAX_MUSIC_RECORD_COUNT;
    SingerMgr.ZD_MUSIC_RECORD_COUNT = limited ?? SingerMgr.ZD_MUSIC_RECORD_COUNT;
    this.curStage = SingerMgr.STAGE_1;
    this.myMisicRecords = Array.from({ length: SingerMgr.MAX_MUSIC_RECORD_COUNT }, () => new SingerRecord());
    const bits = [PLAYERDATA_INT_PLAYER_BIT, PLAYERDATA_INT_PLAYER_BIT] as const;
    data.AddListensSeq(...bits, this, this.getBattleInfo);
    network.addHanlder(Protocol.MSG_PINGJIANG_RANKS, this, this.onRanks);
    network.addHanlder(Protocol.MSG_PINGJIANG, this, this.onBracket);
    uiRoot.listen(UIEvent.GENERAL_PAGE_OPEN_CLOSE, this, this.lookAgain);
    this.ends = [
      () => data.removeListenesSeq(...bits, this, this.getBattleInfo),
      () => network.removeHanlder(Protocol.MSG_PINGJIANG_RANKS, this, this.onRanks),
      () => network.removeHanlder(Protocol.MSG_PINGJIANG, this, this.onBracket),
      () => uiRoot.unlisten(UIEvent.GENERAL_PAGE_OPEN_CLOSE, this, this.lookAgain),
      ...this.myMisicRecords.map((_, slot) =>
        watchFields(data, ['MakeRecord'], this, () => this.updateMusicRecordInfo(slot), slot),
      ),
    ];
    network.call_pingjiang_ranks('');
    this.getBattleInfo();
    this.updateMusicRecordInfo();
  }

  /** The player leaves the game. */
  dispose(): void {
    for (const end of this.ends.splice(0)) end();
    this.welcome.end();
    timer.clearAll(this);
  }

  // The records of the day.

  getRecordCount(): number {
    return this.myMisicRecords.filter(({ id }) => id !== 0).length;
  }

  hasNewMusicRecords(): boolean {
    return this.myMisicRecords.some(({ isNew }) => isNew);
  }

  /** The player has looked at them. */
  resetMusicRecordsNew(): void {
    for (const record of this.myMisicRecords) if (record.id !== 0) record.isNew = false;
    this.event(SingerMgr.RED_POINT_EVENT);
  }

  private updateMusicRecordInfo(changed?: number): void {
    this.myMisicRecords.forEach((record, slot) => {
      const made = readObject(app.player.GetMakeRecord(slot));
      if (!made) {
        record.clear();
        return;
      }
      fill(record, made);
      if (slot === changed) record.isNew = true;
    });
    this.myTodaySale = this.myMisicRecords.reduce((sum, { sale }) => sum + sale, 0);
    if (changed !== undefined) this.event(SingerMgr.RED_POINT_EVENT);
  }

  // The genres of the day.

  getMusicStyle(genre: number): string {
    return TemplateStore.getRecord_genreTempById(genre)?.genre ?? '';
  }

  getPjStyleArr(): readonly number[] {
    return todaysGenres()?.type ?? USUAL_GENRES;
  }
  getPjStyleArr2(): readonly number[] {
    return todaysGenres()?.weizhi_2 ?? USUAL_GENRES;
  }
  isPjStyle(genre: number | readonly number[]): boolean {
    return hasAny(this.getPjStyleArr(), genre);
  }
  isPjStyle2(genre: number | readonly number[]): boolean {
    return hasAny(this.getPjStyleArr2(), genre);
  }

  /** Two lists of genres with today's records of each, and all records of today. */
  getSingerState(): [string, number, string, number, number] {
    const tell = (genres: readonly number[]): [string, number] => [
      genres
        .slice(0, 2)
        .map((genre) => this.getMusicStyle(genre))
        .join('/'),
      this.myMisicRecords.filter(({ id }) => {
        const genre = TemplateStore.getChangpianTempById(id)?.label[0];
        return genre !== undefined && genres.includes(genre);
      }).length,
    ];
    return [...tell(this.getPjStyleArr()), ...tell(this.getPjStyleArr2()), this.getRecordCount()];
  }

  // Rewards.

  /** What each place brings in a district. */
  getPjAwardArr(district: number): (readonly number[])[] | undefined {
    return getPjAwardArr(district);
  }

  getPjAreaArr(): SingerArea[] {
    return getPjAreaArr();
  }

  /** Takes the reward of the ceremony. Until there is another one, the player is not called again. */
  claimAward(): void {
    this.claimed = this.shown;
    app.network.call_pingjiang_reward();
  }

  // Company awards.

  /** How the next one stands, until when, its theme, its event and its number. After the last: 3, and a time as 1930. */
  getSingerAwardState(): number[] {
    const { globalObj } = app.globalMgr;
    const { nomination_time = [], prize_time = [] } = TemplateStore.getPrize_configTempById(1) ?? {};
    const day = {
      nomination_time,
      prize_time,
      themeAt: (index: number) => globalObj.GetPrizeThemeId(index),
      eventAt: (index: number) => globalObj.GetPrizeEventId(index),
    };
    return awardState(day, app.now);
  }

  getSingerAwardOpen(time: number): boolean {
    return isCalled() && isVisitable(time);
  }

  /** Remembers on this device whether the player has seen an award of today being given. */
  setWatchedPJ(index: number, isWatched: boolean): void {
    app.localStorageMgr.setWatchPingJiang(mark(index, isWatched));
  }
  getWatchedPJ(index: number): boolean {
    return app.localStorageMgr.getWatchPingJiang() === mark(index, true);
  }

  // The ceremony.

  /** A quest leads the player to his first show, which is his own. Until he has seen it, no other one calls him. */
  get isFirstShow(): boolean {
    const { pingjiangId, questComplete } = app.guideMgr;
    return pingjiangId > 0 && app.player.GetZhuXianId() === pingjiangId && !questComplete;
  }

  orderSort(a: SingerFight, b: SingerFight): number {
    return orderSort(a, b);
  }

  /** Makes the player an offer, once in a visit. */
  checkPage(): void {
    this.welcome.checkPage();
  }

  private getBattleInfo(): void {
    this.isGetAward = app.player.GetPlayerBit(BIT_PINGJIANG);
    if (this.isGetAward) this.welcome.showOffline();
    else app.network.call_pingjiang('');
  }

  private onRanks(_opcode: number, { data }: MessageRecord<'pingjiang_ranks'>): void {
    const answer = readObject(data);
    if (!answer) return;
    this.myRank = answer.rank ?? 0;
    this.myGroup = answer.group ?? 0;
    this.myJieQu = answer.jiequ || app.player.GetCompanyScale();
    this.saleRankArr = Array.isArray(answer.ranks) ? answer.ranks : [];
    this.event(SingerMgr.GET_RANK_DATA);
  }

  private onBracket(_opcode: number, { data }: MessageRecord<'pingjiang'>): void {
    const bracket = readBracket(data, { guid: app.player.getGuid(), sex: app.player.GetSex() });
    if (!bracket) return;
    const { district, ...shown } = bracket;
    Object.assign(this, shown);
    this.awardArr = awardFor(this.myRound, district);
    this.shown = data;
    // A running ceremony goes on with what it has begun with.
    if (!app.uiRoot.general.getPage(PageId.SINGER_BATTLE)) this.curStage = SingerMgr.STAGE_1;
    timer.once(CALL_AFTER, this, this.checkSingerEvent);
  }

  /** Calls the player to the ceremony, or greets him if there is none for him. */
  private checkSingerEvent(): void {
    if (!isCalled()) return;
    const isOver = this.isGetAward || this.claimed === this.shown || this.isFirstShow;
    if (isOver || this.resultInfo.length === 0 || this.battleInfo.length === 0) this.welcome.showOffline();
    else if (isFree()) this.event(SingerMgr.SINGER_EVENT);
    else this.lookAgain();
  }

  private lookAgain(): void {
    timer.once(LOOK_AFTER, this, this.checkSingerEvent);
  }
}

/** Whether the player can be called to the show: he knows it, and no guide holds him. */
const isCalled = () => !isGuided() && app.player.GetZhuXianBit(OPENING_QUEST);

const todaysGenres = () => TemplateStore.getGwzb_yirenTempById(app.globalMgr.globalObj.GetPjRecordStyle());

const hasAny = (genres: readonly number[], asked: unknown): boolean =>
  [asked].flat().some((genre) => genres.includes(genre as number));

const mark = (index: number, isWatched: boolean): string =>
  `${Sync.getTimeStr1(app.now * 1000)}-${index}-${isWatched ? 1 : 0}`;
