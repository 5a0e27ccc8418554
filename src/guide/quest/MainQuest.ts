import { app } from '../../core/app';
import { timer } from '../../engine/time/Timer';
import { isQuestDone } from '../../hud/quest/questText';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';
import { PageId } from '../../ui/registry/PageId';
import { QuestType } from '../../ui/registry/QuestType';
import { currentQuest } from '../../ui/root/gates';
import { GuideSteps } from '../steps/GuideSteps';
import { Story } from './Story';

const HINT_AFTER = 500;
/** With these quests the player learns to find his way: whenever he comes back, the hand points at them again. */
const FIRST_QUESTS = 10;

/** Follows the main quest: its chapter, its guide, its story, and the hand that points at it. */
export abstract class MainQuest extends GuideSteps {
  /** Whether the banner of a chapter is on the screen. */
  is_show_zhangjie = false;
  /** The quest that was dealt with last. */
  private _old_quest = 0;
  /** The quest whose reward is on its way. */
  private claimed = 0;
  /** The end of the current quest has been told. */
  private _show_check = false;

  /** The player has fulfilled the quest, and has not asked for its reward yet. */
  get questComplete(): boolean {
    const quest = currentQuest();
    if (!quest || quest.id === this.claimed) return false;
    return isQuestDone(quest, app.player.GetZhuXianVal());
  }

  /** Whether a guide runs, or may begin at any moment, or a new level is told: nothing else must come between. */
  get isLeading(): boolean {
    const isClaiming = this.claimed === app.player.GetZhuXianId();
    const isBusy = this.is_show_zhangjie || this.isCelebrating || isClaiming;
    return this.is_open && (!this.is_over || this.guid_id > 0 || isBusy);
  }

  claimQuest(): void {
    this.claimed = app.player.GetZhuXianId();
    app.network.call_complete_zhuxian(this.claimed);
  }

  /** The first quest about an award show, 0 for none. */
  get pingjiangId(): number {
    return TemplateStore.data.tb_task?.find((quest) => quest?.type === QuestType.AWARD_SHOW)?.id ?? 0;
  }

  /** Looks at the main quest. With `change` the server has just changed it. */
  updataQuest(change?: unknown): void {
    if (!this.is_over) return;
    const id = app.player.GetZhuXianId();
    if (change) {
      this.showQuestTips(id);
      if (id === this._old_quest) {
        // What the step points at may be gone with that.
        this.checkStep();
        return;
      }
    }
    this._show_check = false;
    this.checkSysOpen();
    this.questCompleteGuid();
    this._old_quest = id;
    const quest = currentQuest();
    if (!quest) this.run.begin(0, undefined);
    else if (change && quest.guid_type === Story.CHAPTER) this.showChapter(quest);
    else this.continueGuid(quest, app.player.GetZhuXianVal(), change);
  }

  /** The guide of a quest ends with it, wherever the player has left it. */
  questCompleteGuid(): void {
    if (this._old_quest >= app.player.GetZhuXianId()) return;
    const guide = TemplateStore.getTaskTempById(this._old_quest)?.yindao ?? 0;
    if (this.isComplete(guide) || !this.task.has(guide)) return;
    app.network.call_complete_yindao(guide, 0, 0);
    this.run.begin(0, undefined);
  }

  /** Begins the guide of a quest. Without one its story is told, and the hand points at it. */
  continueGuid({ yindao: guide = 0, target }: Row<'tb_task'>, progress: number, change?: unknown): void {
    timer.clear(this, this.addHudGuid);
    const isDone = !!target && progress >= target;
    const isWanted = !this.isComplete(guide);
    if (isWanted && this.task.has(guide) && (!isDone || this.run.isRunning)) {
      if (this.guid_id !== guide || !this.run.isRunning) this.startGuide(guide);
      return;
    }
    this.run.begin(0, undefined);
    if (change && !isWanted) this.checkQuestAccept();
    else this.delayAddShow();
  }

  /** Tells the story with which the quest begins. */
  checkQuestAccept(): void {
    const quest = currentQuest();
    if (quest && !this.tell(quest, Story.TALK, Story.CALL, () => this.delayAddShow())) this.delayAddShow();
  }

  /** The player has fulfilled the quest. Returns whether something comes before its reward. */
  checkQuestComplete(): boolean {
    if (!this.questComplete || this._show_check) return false;
    this._show_check = true;
    const { step } = this.run;
    if (step) {
      if (!step.quest_id) return false;
      this.clearMask();
      return true;
    }
    return this.tell(currentQuest()!, Story.LAST_TALK, Story.LAST_CALL);
  }

  delayAddShow(): void {
    timer.once(HINT_AFTER, this, this.addHudGuid);
  }

  /** The player has closed a page. */
  protected comeBack(): void {
    const isNew = app.player.GetZhuXianId() <= FIRST_QUESTS;
    if ((isNew || this.run.step) && this.isElsewhere) this.delayAddShow();
  }

  override gotoPage(target: number, strong = false, building = 0): void {
    super.gotoPage(target, strong, building);
    // There is something else to point at now.
    timer.clear(this, this.addHudGuid);
  }

  /** Points at the main quest, unless the player is busy. */
  addHudGuid(): void {
    const { HUD, general, top } = app.uiRoot;
    const hud = HUD.getPage(PageId.HUD_PAGE);
    if (!currentQuest() || !this.is_over || general.isHavePage || this.hud_pk_target) return;
    // The main screen may still be on its way.
    if (!hud?.view) this.delayAddShow();
    else if (!top.getPage(PageId.LOCK_MASK)) hud.addGuideEffect('image_RW');
  }

  private async showChapter(quest: Row<'tb_task'>): Promise<void> {
    this.is_show_zhangjie = true;
    const { general } = app.uiRoot;
    await general.openAndWait(PageId.ZHANG_JIE_PAGE, (page) => page.setData(quest.story[0]));
    this.is_show_zhangjie = false;
    this.continueGuid(quest, app.player.GetZhuXianVal(), true);
  }

  private tell(
    { story, guid_type }: Row<'tb_task'>,
    talk: number,
    call: number,
    onClosed?: () => void,
  ): boolean {
    if (!story?.length || (guid_type !== talk && guid_type !== call)) return false;
    const { general } = app.uiRoot;
    if (guid_type === talk) general.open(PageId.NPC_TALK_PAGE, (page) => page.setData(story), onClosed);
    else general.open(PageId.TELEPHONE_TALK, (page) => page.setData(story[0]), onClosed);
    return true;
  }
}
