import { app } from '../../core/app';
import { timer, tween } from '../../engine';
import { TemplateStore } from '../../templates/TemplateStore';
import { ButtonTween } from '../../ui/page/tools/ButtonTween';
import { PageId } from '../../ui/registry/PageId';
import { HudPart } from '../HudPart';
import {
  ACTIVITY_DJZY,
  ACTIVITY_XYZM,
  type Activity,
  endOfWeek,
  isActivityDue,
  openActivities,
} from './activities';
import { HudActivityButton } from './HudActivityButton';

const PER_ROW = 5;
const START = 380;
const [ACROSS, DOWN] = [92, 90];
const SLIDE = 400;

/** Main quests that change what is on offer. */
const sp_quest_complete: readonly number[] = [1, 6, 24, 31, 67, 112];

const timedEvents = [
  [ACTIVITY_XYZM, PageId.ACTIVITY_XYZM_MAIN_PAGE],
  [ACTIVITY_DJZY, PageId.ACTIVITY_DJZY_MAIN_PAGE],
] as const;

/** The ways to everything that goes on for a time: rows that grow from the right. */
export class ActivityPanel extends HudPart {
  /** Those on offer, in their order, with whether each is shown. */
  private _activityArray: { activity: Activity; button: HudActivityButton; is_show: boolean }[] = [];
  /** The panel is on the screen, and not pushed aside. */
  private _activity_show = true;
  private isSliding = false;
  private _old_quest_id = 0;

  /** Finds out what is on offer, and shows that. */
  initActivityData(): void {
    this.clearItem();
    this._activityArray = openActivities().map((activity) => ({
      activity,
      button: new HudActivityButton(activity),
      is_show: true,
    }));
    this.updateDot(...this._activityArray.map(({ activity }) => activity.pageID));
    this.updateActivityView();
    this.tick();
    this.updateMassesRank();
  }

  buttonOf(pageId: number): HudActivityButton | undefined {
    return this._activityArray.find(({ activity }) => activity.pageID === pageId)?.button;
  }

  /** Rows break after every five activities, also if some of them are not shown any more. */
  updateActivityView(): void {
    const { btn_panel, btn_Change } = this.view;
    let x = START;
    this._activityArray.forEach(({ button, is_show }, i) => {
      if (i % PER_ROW === 0) x = START;
      if (!is_show) button.removeSelf();
      else {
        button.position.set(x, Math.floor(i / PER_ROW) * DOWN);
        btn_panel.addChild(button);
        x -= ACROSS;
      }
    });
    btn_Change.y = Math.ceil(this._activityArray.length / PER_ROW) * DOWN + btn_Change.height;
  }

  updataActivityShow(pageId: number, isShown: boolean): void {
    const entry = this._activityArray.find(({ activity }) => activity.pageID === pageId);
    if (!entry || entry.is_show === isShown) return;
    entry.is_show = isShown;
    this.updateActivityView();
  }

  /** Makes the red dots of activities true. */
  updateDot(...pageIds: number[]): void {
    if (!this.hud.checkUpdataRed()) return;
    for (const { activity, button } of this._activityArray)
      if (pageIds.includes(activity.pageID)) button.updataRed(isActivityDue(activity));
  }

  /** Gifts of the day have a check of their own; the dot follows whichever came last. */
  updateDailyGifts(): void {
    const button = this.buttonOf(PageId.ACT_GIFT_PAGE);
    if (button && this.hud.checkUpdataRed()) button.updataRed(app.activityMgr.canDaiYan());
  }

  /** There is a questionnaire, or the player has answered them all. */
  updateWjdcShow(): void {
    const isAsked = app.player.checkInvestigate();
    const isThere = this.buttonOf(PageId.INVESTIGATE_PAGE) !== undefined;
    if (isAsked && !isThere) this.initActivityData();
    else this.updataActivityShow(PageId.INVESTIGATE_PAGE, isAsked);
  }

  /** A new main quest may open activities. */
  updataActivity(): void {
    const quest = app.player.GetZhuXianId();
    if (quest === this._old_quest_id) return;
    this._old_quest_id = quest;
    const isGate = sp_quest_complete.includes(quest) && TemplateStore.getTaskTempById(quest);
    if (isGate) timer.once(300, this.hud, this.hud.refresh, ['activities', 'firstRecharge']);
  }

  /** A second has passed. */
  tick(): void {
    this.countSevenDays();
    const now = app.now;
    for (const [type, pageId] of timedEvents) {
      const event = app.activityMgr.getYysdDataByType(type);
      if (event && !(event.khd_opentime && now < event.start_time))
        this.buttonOf(pageId)?.setTime(event.end_time - now);
    }
  }

  /** The ranking rush ends some day, and the rank lists take its place. */
  updateMassesRank(): void {
    const rest = app.activityMgr.getMassesRankTime();
    this.buttonOf(PageId.MASSES_RANK_PAGE)?.setTime(rest);
    if (this.buttonOf(rest > 0 ? PageId.HUD_RANKS : PageId.MASSES_RANK_PAGE)) this.hud.refresh('activities');
  }

  /** Pushes the panel aside, or brings it back. */
  change(): void {
    if (this.isSliding) return;
    const { btn_panel, btn_Change } = this.view;
    this._activity_show = !this._activity_show;
    btn_Change.scaleX = this._activity_show ? 1 : -1;
    ButtonTween.BtnTween(btn_Change, btn_Change.scaleX);
    tween.clearAll(btn_panel);
    tween.to(btn_panel, { x: this._activity_show ? 0 : btn_panel.width + 100 }, SLIDE, 'sineOut');
    this.isSliding = true;
    timer.once(SLIDE, this, this.rest);
  }

  private rest(): void {
    this.isSliding = false;
  }

  clearItem(): void {
    for (const { button } of this._activityArray) button.destroy();
    this._activityArray = [];
  }

  override end(): void {
    super.end();
    this.clearItem();
  }

  private countSevenDays(): void {
    const { activityMgr } = app;
    const button = this.buttonOf(PageId.SEVENDAY_TARGET_PAGE);
    if (!button) return;
    const { curWeek } = activityMgr;
    const rest = endOfWeek(curWeek) - app.now;
    if (rest > 0 && curWeek <= activityMgr.getQiriWeeks()) button.setTime(rest);
    else this.updataActivityShow(PageId.SEVENDAY_TARGET_PAGE, false);
  }
}
