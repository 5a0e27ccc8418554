import { app } from '../../core/base/app';
import { ClientData } from '../../core/base/platform/ClientData';
import { PlayerData } from '../../objects/player/PlayerData';
import { TemplateStore } from '../../templates/TemplateStore';
import { PageId } from '../../ui/registry/PageId';
import { SystemId } from '../../ui/registry/SystemId';
import { RecordHandResult } from '../recording_stage/RecordHandResult';
import type { MusicRecordData } from './data/MusicRecordData';
import type { MusicMgr } from './MusicMgr';

const State = PlayerData;
const player = () => app.objectMgr.mainPlayerData;
const pages = () => app.uiRoot.general;
const closeAll = (...ids: readonly number[]) => {
  for (const id of ids) pages().close(id);
};
const isAnyOpen = (...ids: readonly number[]) => ids.some((id) => pages().getPage(id));

/**
 * Shows a page and waits until it has closed. While it is there already, the call that opened it goes on, and this
 * one waits for ever: an update of the server may run a step more than once.
 */
const shown = <Id extends number>(id: Id, fill?: (page: any) => void): Promise<void> =>
  isAnyOpen(id) ? new Promise(() => {}) : pages().openAndWait(id, fill);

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
    return this.mgr.yyj_state && player().GetRecordType() === State.RECORD_TYPE_QMKG;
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
    if (!player().GetRecordingMusicId()) return;
    closeAll(PageId.MUSIC_DETAILS1, PageId.MUSIC_DETAILS2, PageId.MUSIC_RECORD_SELECT, PageId.MUSIC_GOLD);
    pages().open(PageId.MUSIC_STAR_SELECT);
  }

  async selectTutor(): Promise<void> {
    if (this.mgr.curState !== State.MUSIC_STATE_SELECT_TUTOR) return;
    closeAll(PageId.MUSIC_TIPS, PageId.MUSIC_STAR_SELECT);
    const recording = this.mgr.getMusicRecordData(true);
    if (recording?.cpExp)
      await shown(PageId.MUSIC_TARGET, (page) => page.setData(recording.cpTemp, recording.cpExp));
    this.gotoSelectTutor();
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

  private startStage({ id, is_boom, skipFlag }: MusicRecordData): void {
    const { MUSIC_GC, MUSIC_RECORDING, MUSIC_GAME, MUSIC_OSU_GAME, TWO_BUTTON_ALERT } = PageId;
    // What else the server tells of this recording must not start the stage anew.
    if (isAnyOpen(MUSIC_GC, MUSIC_RECORDING, MUSIC_GAME, MUSIC_OSU_GAME)) return;
    if (is_boom && isAnyOpen(TWO_BUTTON_ALERT)) return;
    this.mgr.handResult = new RecordHandResult();
    closeAll(PageId.MUSIC_STAR_SELECT, PageId.MUSIC_TUTOR_SELECT);
    if (is_boom) return this.startBoom(id);
    shown(MUSIC_GC).then(() => {
      if (skipFlag) this.mgr.skipRecord();
      else pages().open(MUSIC_RECORDING);
    });
  }

  /** A song to play to can be played by itself, once the player has done it himself. */
  private startBoom(record: number): void {
    const play = (isAutomatic: boolean) =>
      void pages().open(PageId.MUSIC_OSU_GAME, (page: any) => page.setData(record, isAutomatic));
    if (!app.clientDataRemoteMgr.getCommonBit(ClientData.GUID_FIRST_BOOM)) return play(false);
    const playItself = () => {
      const { open_jzdj = 0 } = TemplateStore.getOpen_configTempById(1) ?? {};
      if (this.mgr.isOpenAutoJZ) play(true);
      // The choice is still to be made.
      else app.uiRoot.alertOpen(0, open_jzdj, 2, null, () => this.recordData());
    };
    app.uiRoot.alertTwo(BOOM_QUESTION, '普通创作', () => play(false), '自动创作', playItself);
  }

  private async gotoScore({ tutorIDArr }: MusicRecordData): Promise<void> {
    if (isAnyOpen(PageId.MUSIC_REPORT, PageId.MUSIC_SCORE, PageId.MUSIC_YS)) return;
    if (tutorIDArr.length) await shown(PageId.MUSIC_REPORT);
    closeAll(PageId.MUSIC_RECORDING, PageId.MUSIC_OSU_GAME);
    await shown(PageId.MUSIC_SCORE);
    this.gotoMedia();
  }

  async gotoMedia(): Promise<void> {
    closeAll(PageId.MUSIC_RECORDING);
    await this.presale(SCHEDULE);
  }

  private async firstDay(): Promise<void> {
    const { MUSIC_YS, MUSIC_FIRST_SALE, MUSIC_YSSHOW, MUSIC_BUILD_SELECT } = PageId;
    const open = pages().getPage(MUSIC_YS) as any;
    if (open) open.setTab(FIRST_DAY, false);
    else if (!isAnyOpen(MUSIC_FIRST_SALE, MUSIC_YSSHOW, MUSIC_BUILD_SELECT)) await this.presale(FIRST_DAY);
  }

  /** The page of the presale leads on only when it ends on its last tab. */
  private async presale(tab: number): Promise<void> {
    let presale: { curTab: number } | undefined;
    await shown(PageId.MUSIC_YS, (page) => {
      presale = page;
      page.setTab(tab, true);
    });
    if (presale && presale.curTab !== FIRST_DAY) return;
    await shown(PageId.MUSIC_FIRST_SALE);
    this.gotoYuRe();
  }

  async gotoYuRe(): Promise<void> {
    const { type = 0 } = TemplateStore.getBumenTempById(FORECASTERS) ?? {};
    if (type && player().GetbuildLv(type - 1) > 0) await shown(PageId.MUSIC_YSSHOW);
    this.gotoSelectBuild();
  }

  gotoSelectBuild(): void {
    if (app.guideMgr.getSysopen(SystemId.SYS_BUILD_SELECT, false)) pages().open(PageId.MUSIC_BUILD_SELECT);
    else app.network.call_record_select_house(OTHER_VENUE);
  }

  private sell(venue: number): void {
    const { localStorageMgr, sync } = app;
    if (isAnyOpen(PageId.MUSIC_SALE, PageId.MUSIC_RESULT, PageId.MUSIC_FANS)) return;
    closeAll(PageId.MUSIC_BUILD_SELECT, PageId.MUSIC_FIRST_SALE, PageId.MUSIC_YS);
    if (!localStorageMgr.getRecordSaleEndTime()) {
      const { show_time = 0 } = TemplateStore.getFans_venueTempById(venue) ?? {};
      localStorageMgr.setRecordSaleEndTime(sync.serverTimeBys * 1000 + show_time);
    }
    pages().open(PageId.MUSIC_SALE);
  }

  private festivalResult(): void {
    const recording = this.mgr.getMusicRecordData(true);
    if (!recording) return;
    const { id, cpTemp, name, posInfo, reward, jifen, gener_exp, state, total_sale, cpExp } = recording;
    const old_jifen = player().GetJieQuJiFen();
    pages().open(PageId.MUSIC_RESULT, (page: any) =>
      page.setData({
        type: 0,
        cpID: id,
        cpTemp,
        name,
        posInfo,
        reward,
        jifen,
        old_jifen,
        gener_exp,
        state,
        total_sale,
        cpExp,
      }),
    );
  }
}
