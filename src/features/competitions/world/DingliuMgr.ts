import { app } from '../../../core/app';
import { Sync } from '../../../net/Sync';
import { watchFields } from '../../../objects/fields/watchFields';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageId } from '../../../ui/registry/PageId';
import { SystemId } from '../../../ui/registry/SystemId';
import { isOpen } from '../../../ui/root/gates';
import { chancesLeft } from './challenges';
import { DingliuStageInfo } from './DingliuStageInfo';
import { isFight, roundOf } from './stages';

const REFRESH_EVERY = 10;

const isEnterable = () => isOpen(SystemId.SYS_DL);

/** The draft in which companies of all servers meet. */
export class DingliuMgr {
  readonly info = new DingliuStageInfo();
  /** Fights are played one after the other, without being asked for. */
  autoPlaying = false;
  /** The next round that is shown plays its fights so. */
  isAutoPlayMatch = false;
  private refreshed = 0;
  private readonly ends: readonly (() => void)[];

  constructor() {
    const { globalObj } = app.globalMgr;
    this.ends = [
      watchFields(globalObj, ['WorldDraftTime'], this, this.onUpdateStageEndTime),
      watchFields(globalObj, ['WorldDraftState'], this, this.onUpdateState),
    ];
    this.onUpdateStageEndTime();
    this.onUpdateState();
  }

  dispose(): void {
    for (const end of this.ends) end();
  }

  onUpdateState(): void {
    const { globalObj } = app.globalMgr;
    this.info.endTime = globalObj.GetWorldDraftEndTime();
    this.info.stage = globalObj.GetWorldDraftState();
  }

  onUpdateStageEndTime(): void {
    this.info.stageEndTime = app.globalMgr.globalObj.GetWorldDraftTime();
  }

  /** The auditions have a window, and the knock-out has another one. */
  get mainPage(): number {
    return roundOf(this.info.stage) < 0 ? PageId.DINGLIU_DRAFT_MAIN_PAGE : PageId.DINGLIU_JS_MAIN_PAGE;
  }

  /** The round that is fought, from 1; -1 if the player has seen it today. */
  getHudTipsType(): number {
    const { round } = this;
    return round > 0 && app.localStorageMgr.getDingliuFlag() !== flagOf(round) ? round : -1;
  }

  updateHudTipsType(): void {
    const { round } = this;
    if (round > 0) app.localStorageMgr.setDingliuFlag(flagOf(round));
  }

  private get round(): number {
    const { info } = this;
    return isEnterable() && isFight(info.stage) ? info.getStageType() + 1 : -1;
  }

  /** There are challenges left, or a chest that they have opened. */
  getHxRed(): boolean {
    if (!isEnterable() || this.info.stage !== 0) return false;
    const chests = TemplateStore.data.tb_timesaward ?? [];
    const fights = app.player.GetWorldDraftWeekFightCount();
    return (
      (chancesLeft() ?? 0) > 0 ||
      chests.some(({ id, times }) => !app.player.GetWorldDraftBoxBit(id - 1) && fights >= times)
    );
  }

  /** Rewards are taken one after the other. */
  getJfJlRed(): boolean {
    if (!isEnterable()) return false;
    const next = TemplateStore.data.tb_targetaward?.find(
      ({ id }) => !app.player.GetWorldDraftAwardBit(id - 1),
    );
    return !!next && app.player.GetWorldDraftMaxRank() >= next.target;
  }

  /** Tells the server that the artists may have learned since the team was chosen. */
  updateDingliuForce(): void {
    const now = app.now;
    const team = app.player.GetWorldDraftTeamInfo();
    if (!isEnterable() || !team || now - this.refreshed < REFRESH_EVERY) return;
    app.network.call_world_draft_team(team);
    app.showTip('更新战力成功！~');
    this.refreshed = now;
  }
}

const flagOf = (round: number) => `${Sync.getTimeStr1(app.now * 1000)}-${round}`;
