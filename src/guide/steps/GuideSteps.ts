import { app } from '../../core/app';
import { logd } from '../../core/log';
import type { Button, Node } from '../../engine';
import { EngineEvent } from '../../engine/events/EngineEvent';
import type { PointerInput } from '../../engine/events/PointerInput';
import { timer } from '../../engine/time/Timer';
import { PlayerData } from '../../objects/player/PlayerData';
import type { PageBase } from '../../ui/page/PageBase';
import { isSeen } from '../../ui/page/services/GuidePointer';
import type { TabbedPageBase } from '../../ui/page/TabbedPageBase';
import { GuideId } from '../../ui/registry/GuideId';
import { GuidePlace } from '../../ui/registry/GuidePlace';
import { PageId } from '../../ui/registry/PageId';
import { freeInput, holdInput } from '../../ui/root/input';
import { Navigation } from '../quest/Navigation';
import { GuideConfig, type GuideDef, type GuideStep } from './GuideConfig';
import { GuideRun } from './GuideRun';

const START = 400;
/** A step looks for its control as long as the player is elsewhere. */
const LOOK_EVERY = 300;
const LEAD_AGAIN = 2500;
/** How often a step is asked whether it is over. */
const CHECK_EVERY = 100;
/** After a tap that should open a page the hand is away for so long. */
const ANSWER = 5000;
/** Looks in vain, after which the guide goes on with what the player sees. */
const PATIENCE = 10;
/** The step of the second guide that waits for the page of the songs. */
const CHOICE = 3;

const onMainScreen: readonly number[] = [PageId.HUD_PAGE, PageId.HUD_RK];

/** What a step hands to the page that it opens. */
const contents: Readonly<Record<number, (step: GuideStep) => unknown[]>> = {
  [PageId.NPC_TALK_PAGE]: ({ npc_talk }) => [npc_talk],
  [PageId.TELEPHONE_TALK]: ({ npc_talk }) => [npc_talk?.[0]],
  [PageId.MANHUA_PAGE]: ({ npc_talk, manhua_type = 0 }) => [npc_talk, manhua_type],
  [PageId.ZHANG_JIE_PAGE]: ({ npc_talk }) => [npc_talk?.[0]],
  [PageId.GET_RECORD_PAGE]: ({ btn }) => [btn],
};

/** Leads the player through the steps of a guide. */
export abstract class GuideSteps extends Navigation {
  protected readonly run = new GuideRun();
  /** The player has left the way, or it leads nowhere now: from here on the hand only points. */
  private isLoose = false;
  private looks = 0;
  private isPointing = false;

  constructor() {
    super();
    GuideConfig.initGuidConfig();
  }

  /** The guide that runs or was the last one to run, 0 for none. */
  get guid_id(): number {
    return this.run.id;
  }
  get guid_step(): number {
    return this.run.index;
  }
  /** Whether the player has fulfilled the main quest. */
  abstract get questComplete(): boolean;
  /** Soon points at the main quest, which leads to where it is done. */
  abstract delayAddShow(): void;

  get task(): ReadonlyMap<number, GuideDef> {
    return GuideConfig._task;
  }

  startGuide(id: number, step = 0): void {
    if (this.isComplete(id)) {
      freeInput();
      return;
    }
    app.uiRoot.topUnder.close(PageId.COMMON_REWARD_PAGE);
    this.run.begin(id, this.task.get(id), step);
    this.isLoose = false;
    app.uiRoot.listen(EngineEvent.CLICK_INSIDE, this, this.onTap);
    timer.loop(CHECK_EVERY, this, this.checkStep);
    if (id === GuideId.GUID_LUZHI) this.gotoPage(GuidePlace.STUDIO);
    timer.loop(LEAD_AGAIN, this, this.leadAgain);
    this.runLater(START);
  }

  /** Before his first record the player has nowhere else to go. */
  private leadAgain(): void {
    const { general, top } = app.uiRoot;
    const { step } = this.run;
    if (this.guid_id !== GuideId.GUID_LUZHI) return;
    const place = this.guid_step === 0 ? GuidePlace.STUDIO : step?.open_check && step.move_type;
    if (step && place && !general.isHavePage && !top.getPage(PageId.LOCK_MASK) && !this.hud_pk_target)
      this.gotoPage(place, true);
  }

  /** What a step asks for may have been done before, elsewhere, or by the server. */
  protected checkStep(): void {
    const { run } = this;
    if (!run.isRunning) this.stopListening();
    else if (run.isOver(this.isFulfilled)) this.clearMask();
    else if (this.isPointing && run.step && !this.findTarget(run.step)) this.waitForPage();
  }

  /** Whether the guide only has to lead out. The first ones go on, whatever the player has done. */
  private get isFulfilled(): boolean {
    return this.guid_id > GuideId.GUID_LUZHI && this.questComplete;
  }

  protected stopListening(): void {
    for (const task of [this.checkStep, this.leadAgain]) timer.clear(this, task);
    app.uiRoot?.unlisten(EngineEvent.CLICK_INSIDE, this, this.onTap);
  }

  /** Somebody taps something, which has not heard of it yet. */
  private onTap({ target, stageX, stageY }: PointerInput<Node>): void {
    const { run } = this;
    const { step } = run;
    const control = step && this.findTarget(step);
    if (!control || !isSeen(target, this.findPage(step)!)) return;
    const { x, y } = control.globalToLocal({ x: stageX, y: stageY });
    if (x < 0 || y < 0 || x > control.width || y > control.height) return;
    run.tapped = step;
    // The tap itself comes first.
    if (run.wantsTap) timer.callLater(this, this.endStep, [step]);
    else if (step.open_check) {
      this.closeMask();
      timer.once(ANSWER, this, this.pointAgain, [step]);
    }
  }

  private endStep(step: GuideStep): void {
    if (step === this.run.step) this.clearMask();
  }

  private pointAgain(step: GuideStep): void {
    if (step !== this.run.step) return;
    this.isLoose = true;
    this.look();
  }

  /** Shows the current step, or ends the guide after its last one. */
  runGuideStep(): void {
    freeInput();
    const { run } = this;
    if (!run.isRunning) return;
    const { step } = run;
    if (!step) {
      app.network.call_complete_yindao(run.id, 0, 0);
      run.end();
      return;
    }
    logd('引导----', run.index);
    if (step.page_id === 0) {
      this.lookLater();
      this.inTime(step.open_delay ?? step.click_delay, this.openPage);
    } else this.look();
  }

  /** The player has done what the step asks for. */
  clearMask(): void {
    this.closeMask();
    if (!this.run.step) return;
    const pause = this.run.next(this.isFulfilled);
    logd('引导步骤----', this.run.index);
    this.runLater(pause);
  }

  /** Points at a control: with `locked` everything else is dark, but for a circle or a rectangle around it. */
  openLockMask(target: Node | undefined, locked = true, circle = true): void {
    const { isRunning, step } = this.run;
    if (isRunning && (!step || (step.page_id > 0 && !this.findPage(step)))) return;
    const { top } = app.uiRoot;
    if (!top.getPage(PageId.LOCK_MASK))
      top.open(PageId.LOCK_MASK, (mask) => mask.setData(target, locked, circle, step?.luzhi_type ?? 0));
  }

  /** The player has tapped the entry of the recording studio: the guide goes on where his recording is. */
  updataLuZhiState(): void {
    const state = app.player.GetRecordMusicState();
    if (this.guid_id === GuideId.GUID_LUZHI) {
      const step = recordingStep(state);
      if (step !== CHOICE) this.skipTo(step, START);
      else {
        // The page of the songs comes with the server's answer, however late that is.
        this.closeMask();
        this.run.index = step;
      }
    } else if (this.guid_id === GuideId.QUEST_LUZHI_TWO && state === PlayerData.MUSIC_STATE_SELECT_STAR)
      this.skipTo(2, START);
  }

  /** Goes on with another step, as the player has got on without the guide. */
  skipTo(step: number, ms = 0): void {
    this.closeMask();
    this.run.index = step;
    this.looks = 0;
    if (ms > 0) this.runLater(ms);
    else this.runGuideStep();
  }

  // Steps.

  /** Whether the guide, if one runs, goes on elsewhere than on the main screen. */
  protected get isElsewhere(): boolean {
    const { step } = this.run;
    if (!step) return true;
    return step.page_id > 0 ? !onMainScreen.includes(step.page_id) : !!step.open_check;
  }

  /** The player does not see any more what the mask belongs to. */
  protected waitForPage(): void {
    this.closeMask();
    this.lookLater();
  }

  private closeMask(): void {
    this.isPointing = false;
    app.uiRoot.top.close(PageId.LOCK_MASK);
  }

  private lookLater(): void {
    timer.once(LOOK_EVERY, this, this.look);
  }

  private look(): void {
    const { step } = this.run;
    if (!step) return;
    if (this.findTarget(step)) {
      this.inTime(step.open_delay, this.showTarget);
      return;
    }
    const top = app.uiRoot.general.getTopKey();
    // What is shown in between may take its time.
    this.looks = top !== undefined && this.isLost(step, top) ? this.looks + 1 : 0;
    if (this.looks < PATIENCE) this.lookLater();
    else this.goOnFrom(top!, step);
  }

  /** Whether the player looks at a page of the way, and what he should do now is not possible there. */
  private isLost({ page_id, btn }: GuideStep, top: number): boolean {
    // The first guides meet pages that come by themselves.
    if (this.isInterrupted || this.guid_id <= GuideId.GUID_LUZHI) return false;
    return this.run.knows(top) && (top !== page_id || btn !== '');
  }

  /** What is possible on a page; else the way out of it. */
  private goOnFrom(top: number, { page_id }: GuideStep): void {
    const index = this.run.stepOn(top, this.isFulfilled, (step) => !!this.findTarget(step));
    this.isLoose = true;
    if (index >= 0) {
      this.skipTo(index);
      return;
    }
    if (this.isFulfilled || top !== page_id) app.uiRoot.general.getPage(top)?.addGuideEffect('btn_close');
    this.looks = 0;
    this.lookLater();
  }

  /** Nobody taps anything until the next step is shown. */
  protected runLater(ms: number): void {
    timer.clear(this, this.look);
    this.looks = 0;
    holdInput(ms);
    timer.once(ms, this, this.runGuideStep);
  }

  /** Does something for the current step after a while, unless the guide has gone on by then. */
  private inTime(ms: number | undefined, act: (step: GuideStep) => void): void {
    const { step } = this.run;
    if (!ms) act.call(this, step!);
    else {
      holdInput(ms);
      timer.once(ms, this, this.actFor, [step, act], false);
    }
  }

  private actFor(step: GuideStep, act: (step: GuideStep) => void): void {
    freeInput();
    if (step === this.run.step) act.call(this, step);
  }

  private openPage(step: GuideStep): void {
    const { open_page_id: page, move_type: place } = step;
    if (!page || isCovered(step)) return;
    const { general } = app.uiRoot;
    if (this.isCelebrating) {
      timer.once(LOOK_EVERY, this, this.actFor, [step, this.openPage], false);
      return;
    }
    const content = contents[page]?.(step);
    if (content) {
      const leadOn = page === PageId.NPC_TALK_PAGE && place ? () => this.gotoPage(place) : null;
      general.open(page, (opened) => opened.setData(...content), leadOn);
    } else if (place && this.isLoose) this.delayAddShow();
    else if (place) {
      this.gotoPage(place, true);
      // The city may still be on its way.
      timer.once(LEAD_AGAIN, this, this.delayAddShow);
    } else general.open(page);
  }

  private showTarget(step: GuideStep): void {
    const [page, target] = [this.findPage(step), this.findTarget(step)];
    if (!page || !target) this.lookLater();
    else if (!step.tab_num || (page as TabbedPageBase).selectIdx === step.tab_num) {
      this.isPointing = true;
      page.clearGuideEffect();
      this.openLockMask(target, step.is_lock !== false && !this.isLoose, !step.is_Circle);
    }
  }

  /** Whether the player reads something above all pages of the way. */
  private get isInterrupted(): boolean {
    const { top, topUnder } = app.uiRoot;
    return topUnder.isHavePage || top.isOpened(PageId.SYSTEM_OPEN_PAGE);
  }

  /** The page of a step, if the player can see it and nothing lies above it. */
  private findPage({ page_id }: GuideStep): PageBase | undefined {
    const { HUD, general } = app.uiRoot;
    const isMain = onMainScreen.includes(page_id);
    if (this.isInterrupted || (isMain ? general.isHavePage : general.getTopKey() !== page_id))
      return undefined;
    const page: PageBase | undefined = (isMain ? HUD : general).getPage(page_id);
    return page?.isOpened && page.view && page.visible ? page : undefined;
  }

  /** The control of a step, if the player can see it and tap it. */
  private findTarget(step: GuideStep): Node | undefined {
    const page = this.findPage(step);
    const target = page?.getGuideTarget(`${step.btn}`);
    return target && !(target as Button).disabled && isSeen(target, page!) ? target : undefined;
  }
}

const isCovered = ({ check_page }: GuideStep): boolean =>
  check_page !== undefined && app.uiRoot.topUnder.isOpened(check_page);

/** The step of the second guide that fits how far a recording is. */
function recordingStep(state: number): number {
  if (state === PlayerData.MUSIC_STATE_SELECT_MUSIC) return 4;
  if (state === PlayerData.MUSIC_STATE_SELECT_STAR) return 6;
  return state > PlayerData.MUSIC_STATE_SELECT_STAR ? 12 : CHOICE;
}
