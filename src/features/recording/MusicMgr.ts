import { app } from '../../core/app';
import { ClientData } from '../../core/platform/ClientData';
import { readList, readObject } from '../../core/readJson';
import { EventDispatcher } from '../../engine/events/EventDispatcher';
import type { MessageRecord } from '../../net/protocol/codec';
import { Protocol } from '../../net/protocol/Protocol';
import { watchFields } from '../../objects/fields/watchFields';
import { PlayerData } from '../../objects/player/PlayerData';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';
import { GuidePlace } from '../../ui/registry/GuidePlace';
import { PageId } from '../../ui/registry/PageId';
import { SystemId } from '../../ui/registry/SystemId';
import { isOpen } from '../../ui/root/gates';
import { analyze } from './analysis';
import { type OfferedRecord, type RecordAnalyzeItem, TutorSkillSlot, WishRecord } from './data/choices';
import { distributionStar, type MusicRecordData, readRecording } from './data/MusicRecordData';
import { type RecordStageSlot, stageOf } from './data/RecordStageSlot';
import { readOffers } from './data/readOffers';
import { readWishes } from './data/readWishes';
import { seatOwnArtists } from './data/seatOwnArtists';
import { RecordHandResult } from './RecordHandResult';
import { RecordingSteps } from './RecordingSteps';
import { composeObstacle } from './rules/composing';
import * as formulas from './rules/formulas';
import { SalesRank, type SingerRankInfo } from './salesRank';

type Song = Row<'tb_changpian'>;

const { MUSIC_STATE_REST, MUSIC_STATE_START, PLAYERDATA_INT_PLAYER_ID } = PlayerData;
const FREE_DISKS = 1;
/** The type of `buy_add_timer`. */
const GOLD_CHALLENGE = 9;
/** So many seconds after a purchase, news of it would only puzzle. */
const PATIENCE = 5;
/** A slot that changes only when the server sends the player object whole, as it does on a new line. */
const WHOLE = [PLAYERDATA_INT_PLAYER_ID, PLAYERDATA_INT_PLAYER_ID] as const;
const LIBRARY_FULL = '唱片库列表已满,请前往发行！';

/** Something that the player reads once the server has done what was asked. */
interface Promised {
  of: 'wishes' | 'gold';
  text: string;
  until: number;
}

const pages = () => app.uiRoot.general;
const config = () => TemplateStore.getLz_configTempById(1);
const vip = () => TemplateStore.getVipTempById(app.player.GetVip());

/**
 * Leads the player through a recording. The server keeps the recording and its state; this opens the page of each
 * state, and answers what the pages ask about songs and line-ups.
 */
export class MusicMgr extends EventDispatcher {
  // How the details of a song are opened.
  static readonly TYPE_LZ = 0;
  static readonly TYPE_YYJ = 1;
  static readonly TYPE_ZJDB = 2;

  static readonly MAX_WISH_COUNT = 5;
  static readonly MAX_COUNT = 8;
  static readonly MAX_LUCK_COUNT = 2;

  /** An artist is to be seated. Value: his record. */
  static readonly MUSIC_ADD_STAR = 'music_add_star';
  /** A genre clashes, or fits, for the first time. Value: the place, which counts from 1. */
  static readonly MUSIC_FIRST_HC = 'MUSIC_FIRST_HC';
  static readonly MUSIC_FIRST_QH = 'MUSIC_FIRST_QH';
  static readonly MUSIC_ADD_WISH = 'MUSIC_ADD_WISH';
  static readonly MUSIC_WISH_CHANGED = 'MUSIC_WISH_CHANGED';
  static readonly OSU_GET_SCORE = 'OSU_GET_SCORE';
  static readonly MUSIC_OSU_GUIDE = 'MUSIC_OSU_GUIDE';

  /** The line-up while the player looks for an artist to rent. */
  starIdArr: number[] | null = null;
  /** What the player does on the stage. */
  handResult: RecordHandResult | null = null;
  readonly tempWishList: readonly WishRecord[];
  wishList: readonly WishRecord[] = [];

  // What brought the last record its sales.
  curRecordID = 0;
  analyzeSale = 0;
  analyzeState = 0;
  analyzeGold = false;
  analyzeInfoArr: readonly RecordAnalyzeItem[] = [];

  private state = 0;
  private recording: MusicRecordData | null = null;
  private readonly steps = new RecordingSteps(this);
  private readonly rank = new SalesRank();
  private player: PlayerData | undefined;
  private ends: (() => void)[] = [];
  /** What was told of the stage, until the recording goes on. */
  private sent: [result: string, type: number, media: number, venue: number] | null = null;
  private promise: Promised | null = null;
  private goldBought = 0;

  constructor() {
    super();
    this.tempWishList = Array.from({ length: MusicMgr.MAX_WISH_COUNT }, () => new WishRecord());
  }

  /** The player has entered the game, or comes to the studio: whatever is first. */
  init(): void {
    if (this.player || !app.player) return;
    this.player = app.player;
    this.state = this.player.GetRecordMusicState();
    this.player.AddListensSeq(...WHOLE, this, this.onReturn);
    this.ends = [
      watchFields(this.player, ['RecordMusicState'], this, this.onChangeState),
      watchFields(this.player, ['RecordRandomInfo'], this, this.checkRandomRecord, 0),
      watchFields(this.player, ['RecordingMusicId'], this, this.checkSelectStar),
      watchFields(this.player, ['RecordResultInfo'], this, this.checkRecordData),
      watchFields(this.player, ['RecordGoldBuyCount'], this, this.checkGold),
      watchFields(this.player, ['RecordWishList', 'RecordWishCount'], this, this.updateWishList),
    ];
    app.network.addHanlder(Protocol.MSG_PINGJIANG_RANKS, this, this.onGetRankData);
    this.updateWishList();
  }

  /** The player leaves the game. */
  dispose(): void {
    const { player: known } = this;
    if (!known) return;
    known.removeListenesSeq(...WHOLE, this, this.onReturn);
    for (const end of this.ends) end();
    app.network.removeHanlder(Protocol.MSG_PINGJIANG_RANKS, this, this.onGetRankData);
    this.player = undefined;
    this.forget();
    this.handResult = null;
    this.sent = null;
    this.promise = null;
    this.rank.clear();
  }

  // The steps of a recording.

  get curState(): number {
    return this.state;
  }

  onChangeState(): void {
    const state = app.player.GetRecordMusicState();
    if (state === this.state) return;
    this.state = state;
    if (state !== MUSIC_STATE_REST) this.updateMusicProcess();
  }

  /** The line is back. What was on its way when it broke is lost, and nobody has heard of what has changed since. */
  private onReturn(): void {
    this.onChangeState();
    if (this.sent && this.state === MUSIC_STATE_START) app.network.call_record_start(...this.sent);
  }

  /** Opens the studio, or the page that the recording has come to. */
  updateMusicProcess(): void {
    this.init();
    this.state = app.player.GetRecordMusicState();
    if (this.state !== MUSIC_STATE_START) this.sent = null;
    this.steps.run(this.state);
  }

  checkRandomRecord(): void {
    this.steps.randomRecord();
  }
  checkSelectStar(): void {
    this.steps.selectStar();
  }
  /** News of the recording are heard before those of its state, though both come together. */
  checkRecordData(): void {
    const { state } = this;
    this.onChangeState();
    if (this.state === state) this.steps.recordData();
  }

  /** The recording is over, or has lost its line-up. */
  forget(): void {
    this.recording = null;
    this.starIdArr = null;
  }
  forgetRecording(): void {
    this.recording = null;
  }

  /** Begins a recording, or tells the player what keeps him from it. */
  checkEnter(): void {
    const pending = this.getRecordOptData();
    if (pending) app.open(PageId.MUSIC_SELECT_MODE, pending.name, pending.state);
    else if (app.businessMgr.isMaxContract())
      app.uiRoot.alert(
        '当前商务部存储的商务合同已达上限， 请先前往商务部进行商务合作后再进行录制操作~',
        () => void pages().open(PageId.BUSINESS_MAIN_PAGE),
        '立即前往',
      );
    else if (!app.faxingMgr.isCanLuZhi) leadTo(LIBRARY_FULL, PageId.BUMEN_MAIN_PAGE, GuidePlace.RELEASES);
    else if (!app.faxingMgr.isCanLuZhi2 && isOpen(SystemId.SYS_HWFX))
      leadTo('海外发行列表已满,请前往发行！', PageId.BUMEN_MAIN_PAGE, GuidePlace.OVERSEAS);
    else if (app.player.GetDisk() > 0) app.network.call_record_ready();
    else this.checkBuyDisk();
  }

  /** Leads the player to another disk: a free one, one to buy, or other ways. */
  checkBuyDisk(_mode = MusicMgr.TYPE_LZ): void {
    if (app.activityMgr.canGetDisk) app.open(PageId.HUODONGDATING, FREE_DISKS);
    else if (app.player.GetRecordBuyCount() < (vip()?.vip_disc_cost ?? 0))
      pages().open(PageId.MUSIC_BUY_DISK);
    else pages().open(PageId.DISK_TJ);
  }

  checkCompose(record: number, materials: string): void {
    if (!app.faxingMgr.isCanLuZhi) leadTo(LIBRARY_FULL, PageId.COMPOSE_MAIN_PAGE, GuidePlace.RELEASES);
    else if (app.player.GetDisk() > 0) app.network.call_cphc_compound(record, materials);
    else this.checkBuyDisk();
  }

  /** Whether records can be composed. With `showTip` the player reads why not. */
  checkComposeState(showTip = false): boolean {
    const obstacle = composeObstacle();
    if (showTip && obstacle) app.showTip(obstacle);
    return obstacle === undefined;
  }

  get isCanLuZhi(): boolean {
    return app.faxingMgr.isCanLuZhi && app.player.GetDisk() > 0;
  }

  gotoSelectTutor(): void {
    this.steps.gotoSelectTutor();
  }
  gotoSelectBuild(): void {
    this.steps.gotoSelectBuild();
  }

  /** Ends the stage as if every ring had been hit. */
  skipRecord(): void {
    if (!this.handResult) return;
    pages().close(PageId.MUSIC_RECORDING);
    pages().close(PageId.MUSIC_GAME);
    this.sendPerfect(0, 0, 0);
  }

  /** The same at the festival, with the plans for the presale and the venue. */
  YyjSkipRecord(media: number, venue: number): void {
    this.handResult = new RecordHandResult();
    this.sendPerfect(1, media, venue);
  }

  private sendPerfect(type: number, media: number, venue: number): void {
    const recording = this.getMusicRecordData();
    if (!recording?.cpTemp) return;
    this.handResult!.playPerfectly(recording);
    this.sendHandResult(type, media, venue);
  }

  /** Tells the server what the player did on the stage: once, and again if the line breaks before it has answered. */
  sendHandResult(type = 0, media = 0, venue = 0): void {
    if (!this.handResult) return;
    this.sent = [JSON.stringify(this.handResult), type, media, venue];
    app.network.call_record_start(...this.sent);
  }

  openRecordDetail(choice: OfferedRecord, mode = MusicMgr.TYPE_LZ): void {
    const song = TemplateStore.getChangpianTempById(choice.id);
    if (!song) return;
    const details = song.only_stars ? PageId.MUSIC_DETAILS1 : PageId.MUSIC_DETAILS2;
    app.open(details, choice, mode);
  }

  /** A record whose way to the market is still to be chosen. */
  getRecordOptData(): { state: number; name: string } | null {
    const music = readObject(app.player.GetHwfxOrCphcData())?.data?.music;
    return music ? { state: music.state, name: music.name } : null;
  }

  /** At the festival the player wants to skip the stage and the sale. */
  get yyj_state(): boolean {
    return app.clientDataRemoteMgr.getCommonBit(ClientData.MUSIC_FESTIVAL_SKIP_STATE);
  }
  set yyj_state(isSkipped: boolean) {
    app.clientDataRemoteMgr.setCommonBit(ClientData.MUSIC_FESTIVAL_SKIP_STATE, isSkipped);
  }

  // What the server keeps of the recording.

  /** The recording under way. Whoever decides by it reads it anew. */
  getMusicRecordData(force = false): MusicRecordData | null {
    if (!force && this.recording) return this.recording;
    const recording = readRecording(this.recording, this.getTutorSkillArr(true) ?? []);
    if (recording) this.recording = recording;
    return recording;
  }

  /** The records that the studio offers, also those that a higher VIP level opens. */
  getAllMusicRecordInfo(): OfferedRecord[] {
    return readOffers(MusicMgr.MAX_COUNT);
  }

  /** The skills that tutors offer to the recording; none without any. */
  getTutorSkillArr(onlyChosen = false): TutorSkillSlot[] | null {
    const text = app.player.GetRecordTutorSkill();
    if (!text) return null;
    return readList<{ id: number; skill: number; flag: number }>(text)
      .filter(({ flag }) => flag || !onlyChosen)
      .map(({ id, skill }) => new TutorSkillSlot(id, skill));
  }

  getRecordPosInfoArr(record: number, isGold = false): RecordStageSlot[] {
    return stageOf(record, isGold);
  }
  readonly distributionStar = distributionStar;

  readonly getStarListByRecordID = seatOwnArtists;

  // Rules.

  readonly sortObj = formulas.sortObj;
  readonly getLockPosState = formulas.getLockPosState;

  getMusicAttr(song: Song, slots: readonly RecordStageSlot[]): number[] {
    return formulas.getMusicAttr(song, slots);
  }
  getRecordAttrTarget(song: Song | null, isGold = false): number[] | null {
    return song && formulas.getRecordAttrTarget(song, isGold);
  }
  isArriveAttrTarget(song: Song, slots: readonly RecordStageSlot[], isGold = false): boolean {
    return formulas.isArriveAttrTarget(song, slots, isGold);
  }
  getScoreIDByScore(score: number, isGold: boolean, mode: 0 | 1 | 2): number {
    return formulas.getScoreIDByScore(score, isGold, mode);
  }
  getDCAllAttr(artists: readonly number[]): number {
    return formulas.getDCAllAttr(artists);
  }

  /** The best sales of a song beside what is a good sale at this scale. */
  getMenDianRate(record: number, isGold: boolean): number {
    const good = formulas.saleSteps(app.player.GetCompanyScale(), isGold)[2];
    return good ? (app.musicRecordMgr.getRecordById(record)?.max_sale ?? 0) / good : 0;
  }

  /** The energy that artists of each band show, in per cent. */
  get starEntergyRate(): number[] {
    return (config()?.condition_physical ?? []).filter((_, i) => i % 2 === 1);
  }

  // Wishes.

  updateWishList(): void {
    this.wishList = readWishes();
    if (this.isSaveWish) this.keepPromise('wishes');
    this.event(MusicMgr.MUSIC_WISH_CHANGED);
  }

  clearTempWishList(): void {
    for (const wish of this.tempWishList) wish.clear();
  }
  /** The player reads that they are saved as soon as they are. */
  saveWishs(records: readonly number[]): void {
    this.promise = { of: 'wishes', text: '创作清单已添加！~', until: app.now + PATIENCE };
    app.network.call_record_wish(JSON.stringify(records));
  }
  get isSaveWish(): boolean {
    return this.wishList.length > 0;
  }
  get getUnRecordWishCount(): number {
    return this.wishList.filter(({ isRecord }) => !isRecord).length;
  }
  isWishRecord(record: number): boolean {
    return this.wishList.some(({ id }) => id === record);
  }

  /** Buys another gold challenge for today. The player reads that he has it as soon as he does. */
  buyGoldChallenge(): void {
    this.promise = { of: 'gold', text: '购买成功！~', until: app.now + PATIENCE };
    this.goldBought = app.player.GetRecordGoldBuyCount();
    app.network.call_buy_add_timer(GOLD_CHALLENGE, 0);
  }
  private checkGold(): void {
    if (app.player.GetRecordGoldBuyCount() > this.goldBought) this.keepPromise('gold');
  }

  /** The page that asked has closed by the time the server answers. */
  private keepPromise(of: Promised['of']): void {
    const { promise } = this;
    if (promise?.of !== of) return;
    this.promise = null;
    if (app.now <= promise.until) app.showTip(promise.text);
  }

  // Sales.

  get myRankInfo(): SingerRankInfo | null {
    return this.rank.mine;
  }
  get otherRankInfo(): SingerRankInfo | null {
    return this.rank.other;
  }

  onGetRankData(_opcode: number, message: MessageRecord<'pingjiang_ranks'>): void {
    this.rank.take(message);
  }
  /** Finds out whom a sale has overtaken. The record counts by now: the main screen hears of the player's new place. */
  checkSaleRank(sale: number): void {
    this.rank.sell(sale);
    app.network.call_pingjiang_ranks('');
  }

  createAnalyzeInfo(): void {
    const { recording } = this;
    if (!recording) return;
    const isShown = app.player.GetCompanyScale() >= (config()?.show_xlfx ?? 0);
    this.curRecordID = recording.id;
    this.analyzeSale = isShown ? recording.total_sale : 0;
    this.analyzeState = isShown ? recording.state : 0;
    this.analyzeGold = isShown && recording.goldState === 1;
    this.analyzeInfoArr = isShown ? analyze(recording) : [];
  }

  get isOpenMusicBox(): boolean {
    return isOpen(SystemId.SYS_YYCZ);
  }
}

/** Tells what has to be done first, and shows the player where. */
function leadTo(text: string, page: number, place: number): void {
  app.showTip(text);
  pages().close(page);
  app.guideMgr.gotoPage(place);
}
