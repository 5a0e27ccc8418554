import { app } from '../../core/app';
import { ClientData } from '../../core/platform/ClientData';
import { PlayerData } from '../../objects/player/PlayerData';
import { TemplateStore } from '../../templates/TemplateStore';
import type { PageOf } from '../../ui/registry/PageClass';
import { PageId } from '../../ui/registry/PageId';
import { SystemId } from '../../ui/registry/SystemId';
import { isOpen } from '../../ui/root/gates';
import type { MusicRecordData } from './data/MusicRecordData';
import { resultOf } from './data/resultOf';
import { gates } from './gates';
import type { MusicMgr } from './MusicMgr';
import { RecordHandResult } from './RecordHandResult';

const State = PlayerData;
const pages = () => app.uiRoot.general;
const closeAll = (...ids: readonly number[]) => {
  for (const id of ids) pages().close(id);
};
const isAnyOpen = (...ids: readonly number[]) => ids.some((id) => pages().getPage(id));

const SCHEDULE = 1;
const FIRST_DAY = 3;
/** The department that tells how a record may sell. */
const FORECASTERS = 2;
const OTHER_VENUE = 1;
const BOOM_QUESTION = '本次录制是否使用自动创作？';

/** Opens the page of the step that the recording has reached, and closes those of the one before. */
export class RecordingSteps {
  constructor(private readonly mgr: MusicMgr) {}

  run(state: number): void {
    // What a mix or a release abroad has brought would keep the recording from showing its own result.
    const result = pages().getPage(PageId.MUSIC_RESULT);
    if (result?.isRelease) result.close();
    this.steps[state]?.();
  }

  private readonly steps: Readonly<Record<number, () => void>> = {
    [State.MUSIC_STATE_REST]: () => {
      this.mgr.forget();
      app.localStorageMgr.setRecordSaleEndTime(0);
      this.mgr.checkEnter();
    },
    [State.MUSIC_STATE_BREW_RECORD]: () => this.createInfo(),
    [State.MUSIC_STATE_SELECT_MUSIC]: () => this.randomRecord(),
    [State.MUSIC_STATE_SELECT_STAR]: () => this.selectStar(),
    [State.MUSIC_STATE_SELECT_TUTOR]: () => this.selectTutor(),
    [State.MUSIC_STATE_START]: () => {
      this.mgr.starIdArr = null;
      if (!this.isQuickFestival) return this.recordData();
      closeAll(PageId.MUSIC_TUTOR_SELECT, PageId.MUSIC_QMFX);
      pages().open(PageId.MUSIC_FESTIVEL_QMKG_PLAN_PAGE);
    },
    [State.MUSIC_STATE_MEDIA]: () => this.recordData(),
    [State.MUSIC_STATE_SELECT_HOUSE]: () => this.recordData(),
    [State.MUSIC_STATE_RESULT]: () => {
      this.mgr.starIdArr = null;
      if (this.isQuickFestival) return this.festivalResult();
      this.recordData();
      this.mgr.createAnalyzeInfo();
      app.network.call_pingjiang_ranks('');
    },
  };

  /** At the festival the player may skip the stage and the sale. */
  private get isQuickFestival(): boolean {
    return this.mgr.yyj_state && app.player.GetRecordType() === State.RECORD_TYPE_QMKG;
  }

  createInfo(): void {
    if (this.mgr.curState === State.MUSIC_STATE_BREW_RECORD) pages().open(PageId.MUSIC_CREATE);
  }

  randomRecord(): void {
    const { curState } = this.mgr;
    if (curState !== State.MUSIC_STATE_SELECT_MUSIC || isAnyOpen(PageId.MUSIC_CREATE)) return;
    if (this.mgr.getAllMusicRecordInfo().length === 0) return;
    closeAll(PageId.MUSIC_RECORD_RESULT, PageId.FAXING_MAIN);
    pages().open(PageId.MUSIC_RECORD_SELECT);
  }

  selectStar(): void {
    if (this.mgr.curState !== State.MUSIC_STATE_SELECT_STAR) return;
    this.mgr.forgetRecording();
    if (!app.player.GetRecordingMusicId()) return;
    closeAll(PageId.MUSIC_DETAILS1, PageId.MUSIC_DETAILS2, PageId.MUSIC_RECORD_SELECT, PageId.MUSIC_GOLD);
    pages().open(PageId.MUSIC_STAR_SELECT);
  }

  async selectTutor(): Promise<void> {
    if (this.mgr.curState !== State.MUSIC_STATE_SELECT_TUTOR) return;
    closeAll(PageId.MUSIC_TIPS, PageId.MUSIC_STAR_SELECT);
    const recording = this.mgr.getMusicRecordData(true);
    const isNews = !!recording?.cpExp && !isAnyOpen(PageId.MUSIC_TUTOR_SELECT);
    const tell = (page: PageOf<typeof PageId.MUSIC_TARGET>) =>
      page.setData(recording?.cpTemp ?? null, recording?.cpExp ?? 0);
    if (!isNews || (await this.show(PageId.MUSIC_TARGET, tell))) this.gotoSelectTutor();
  }

  gotoSelectTutor(): void {
    const recording = this.mgr.getMusicRecordData(true);
    const hasSkills = (this.mgr.getTutorSkillArr()?.length ?? 0) > 0;
    if (hasSkills && !recording?.is_boom) pages().open(PageId.MUSIC_TUTOR_SELECT);
    else app.network.call_record_select_tutor('');
  }

  /** The steps that depend on what the server tells of the recording. */
  recordData(): void {
    if (this.isQuickFestival) return;
    const recording = this.mgr.getMusicRecordData(true);
    if (!recording) return;
    const { first_sale, fans_id, total_sale } = recording;
    const { curState } = this.mgr;
    if (curState === State.MUSIC_STATE_START && first_sale <= 0 && !fans_id) this.startStage(recording);
    else if (curState === State.MUSIC_STATE_MEDIA && first_sale <= 0) this.gotoScore(recording);
    else if (curState === State.MUSIC_STATE_SELECT_HOUSE && first_sale >= 0 && !fans_id) this.firstDay();
    else if (curState === State.MUSIC_STATE_RESULT && total_sale > 0 && fans_id) this.sell(fans_id);
  }

  /**
   * Shows a page and waits until it has closed. Returns whether this is where the recording goes on: not if it has
   * come further by then, nor if the page was there already. An update of the server may run a step more than once.
   */
  private async show<Id extends number>(id: Id, fill?: (page: PageOf<Id>) => void): Promise<boolean> {
    if (isAnyOpen(id)) return false;
    const { curState } = this.mgr;
    await pages().openAndWait(id, fill);
    return this.mgr.curState === curState;
  }

  private async startStage({ id, is_boom, skipFlag }: MusicRecordData): Promise<void> {
    const { MUSIC_GC, MUSIC_RECORDING, MUSIC_GAME, MUSIC_OSU_GAME, TWO_BUTTON_ALERT } = PageId;
    // What else the server tells of this recording must not start the stage anew.
    if (isAnyOpen(MUSIC_GC, MUSIC_RECORDING, MUSIC_GAME, MUSIC_OSU_GAME)) return;
    if (is_boom && isAnyOpen(TWO_BUTTON_ALERT)) return;
    this.mgr.handResult = new RecordHandResult();
    closeAll(PageId.MUSIC_STAR_SELECT, PageId.MUSIC_TUTOR_SELECT);
    if (is_boom) this.startBoom(id);
    else if (!(await this.show(MUSIC_GC))) return;
    else if (skipFlag) this.mgr.skipRecord();
    else pages().open(MUSIC_RECORDING);
  }

  /** A song to play to can be played by itself, once the player has done it himself. */
  private startBoom(record: number): void {
    const play = (isAutomatic: boolean) => void app.open(PageId.MUSIC_OSU_GAME, record, isAutomatic);
    if (!app.clientDataRemoteMgr.getCommonBit(ClientData.GUID_FIRST_BOOM)) {
      play(false);
      return;
    }
    const playItself = () => {
      const { open_jzdj = 0 } = TemplateStore.getOpen_configTempById(1) ?? {};
      if (gates.isOpenAutoJZ) play(true);
      // The choice is still to be made.
      else app.uiRoot.alertOpen(0, open_jzdj, 2, null, () => this.recordData());
    };
    app.uiRoot.alertTwo(BOOM_QUESTION, '普通创作', () => play(false), '自动创作', playItself);
  }

  private async gotoScore({ tutorIDArr }: MusicRecordData): Promise<void> {
    if (isAnyOpen(PageId.MUSIC_REPORT, PageId.MUSIC_SCORE, PageId.MUSIC_YS)) return;
    if (tutorIDArr.length && !(await this.show(PageId.MUSIC_REPORT))) return;
    closeAll(PageId.MUSIC_RECORDING, PageId.MUSIC_OSU_GAME);
    if (await this.show(PageId.MUSIC_SCORE)) await this.presale();
  }

  private async firstDay(): Promise<void> {
    const { MUSIC_YS, MUSIC_FIRST_SALE, MUSIC_YSSHOW, MUSIC_BUILD_SELECT } = PageId;
    const open = pages().getPage(MUSIC_YS);
    // One that still loads finds out by itself.
    if (open) open.view && open.setTab(FIRST_DAY, false);
    else if (!isAnyOpen(MUSIC_FIRST_SALE, MUSIC_YSSHOW, MUSIC_BUILD_SELECT)) await this.presale();
  }

  /** The page of the presale stays open while the recording goes on, and leads further only from its last tab. */
  private async presale(): Promise<void> {
    const isFirstDay = () => this.mgr.curState === State.MUSIC_STATE_SELECT_HOUSE;
    if (isAnyOpen(PageId.MUSIC_YS)) return;
    await pages().openAndWait(PageId.MUSIC_YS, (page) =>
      page.setTab(isFirstDay() ? FIRST_DAY : SCHEDULE, true),
    );
    if (isFirstDay() && (await this.show(PageId.MUSIC_FIRST_SALE))) await this.gotoYuRe();
  }

  private async gotoYuRe(): Promise<void> {
    const { type = 0 } = TemplateStore.getBumenTempById(FORECASTERS) ?? {};
    const isBuilt = type > 0 && app.player.GetbuildLv(type - 1) > 0;
    if (!isBuilt || (await this.show(PageId.MUSIC_YSSHOW))) this.gotoSelectBuild();
  }

  gotoSelectBuild(): void {
    if (isOpen(SystemId.SYS_BUILD_SELECT)) pages().open(PageId.MUSIC_BUILD_SELECT);
    else app.network.call_record_select_house(OTHER_VENUE);
  }

  private sell(venue: number): void {
    const { localStorageMgr, sync } = app;
    const { MUSIC_SALE, MUSIC_NEW_SALE_DETAIL, MUSIC_FANS, MUSIC_RESULT } = PageId;
    if (isAnyOpen(MUSIC_SALE, MUSIC_NEW_SALE_DETAIL, MUSIC_FANS, MUSIC_RESULT)) return;
    closeAll(PageId.MUSIC_BUILD_SELECT, PageId.MUSIC_FIRST_SALE, PageId.MUSIC_YS);
    if (!localStorageMgr.getRecordSaleEndTime()) {
      const { show_time = 0 } = TemplateStore.getFans_venueTempById(venue) ?? {};
      localStorageMgr.setRecordSaleEndTime(sync.serverTimeBys * 1000 + show_time);
    }
    pages().open(MUSIC_SALE);
  }

  private festivalResult(): void {
    const recording = this.mgr.getMusicRecordData(true);
    if (recording) app.open(PageId.MUSIC_RESULT, resultOf(recording));
  }
}
