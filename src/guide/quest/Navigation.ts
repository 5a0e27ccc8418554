import { app } from '../../core/app';
import { HtmlUtil } from '../../core/text/HtmlUtil';
import { StringUtil } from '../../core/text/StringUtil';
import { timer } from '../../engine/time/Timer';
import { questGoal } from '../../hud/quest/questText';
import { TemplateStore } from '../../templates/TemplateStore';
import { GuidePlace } from '../../ui/registry/GuidePlace';
import { PageId } from '../../ui/registry/PageId';
import { UIColor } from '../../ui/registry/UIColor';
import { currentQuest } from '../../ui/root/gates';
import { freeInput, holdInput } from '../../ui/root/input';
import { SystemGates } from '../gates/SystemGates';
import { destinations, silentTypes } from './destinations';
import { Area, type Place, places } from './places';

/** How long the clouds hide the screen when the area changes, and the wait for a control that is there already. */
const CHANGE_OF_AREA = 620;
const AT_PLACE = 200;
const TAP = 50;
/** By then the page behind a tapped building has begun to open. */
const TRAVEL = 1000;

const nowhere: Place = { area: Area.COMPANY, control: '', delay: 300 };
const hudPage = () => app.uiRoot.HUD.getPage(PageId.HUD_PAGE);

/** Takes the player to where something is done. */
export abstract class Navigation extends SystemGates {
  /** What the page behind a tapped building shall point at, "" for nothing. */
  hud_pk_target = '';
  /** 1 asks the bag to open on its first tab; the bag takes it back. */
  pack_type = 0;

  /** Leads to where the main quest is done. */
  gotoQuest(): void {
    const quest = currentQuest();
    if (!quest) return;
    destinations[quest.type]?.(quest, (...place) => this.gotoPage(...place));
    app.uiRoot.top.close(PageId.LOCK_MASK);
  }

  /**
   * Leads to one of the `places`: shows its area, and then points at a control of the main screen or taps a building.
   * With `strong` everything but the control is dark. `building` is for the place that leaves it open.
   */
  gotoPage(target: number, strong = false, building = 0): void {
    const hud = hudPage();
    if (!hud?.view) return;
    const place = places[target] ?? nowhere;
    const isThere = !place.area || hud.sceneType === place.area;
    if (place.area === Area.COMPANY) hud.goBackCompany();
    else if (place.area === Area.PARK) hud.gotoYuanQu();
    else if (place.area === Area.INTERNATIONAL) hud.gotoGuoJi();
    const travel = isThere ? 0 : CHANGE_OF_AREA;
    if (target === GuidePlace.BAG) this.pack_type = 1;

    if (place.building === undefined) {
      const delay = isThere && place.area ? AT_PLACE : (place.delay ?? 0) + travel;
      holdInput(delay);
      timer.once(delay, this, this.pointAt, [place.control, strong]);
    } else {
      // All departments share a page: one that is open would stay.
      app.uiRoot.general.close(PageId.BUMEN_MAIN_PAGE);
      holdInput(TAP + travel);
      this.hud_pk_target = place.control;
      timer.once(TAP + travel, this, this.tap, [place.building || building]);
    }
    app.uiRoot.general.close(PageId.TASK_MAINLINE_PAGE);
  }

  /** Tells how far the main quest is. */
  showQuestTips(id: number): void {
    const quest = TemplateStore.getTaskTempById(id);
    if (!quest || silentTypes.includes(quest.type)) return;
    const { topUnder } = app.uiRoot;
    const progress = app.player.GetZhuXianVal();
    const goal = questGoal(quest);
    if (progress === 0 || progress >= goal || topUnder.isOpened(PageId.COMMON_REWARD_PAGE)) return;
    const numbers = HtmlUtil.addHtmlColor(`${progress}/${goal}`, UIColor.COLOR_RED);
    app.showTip(StringUtil.substitute(quest.shuoming, numbers));
  }

  private pointAt(control: string, strong: boolean): void {
    freeInput();
    const hud = hudPage();
    if (!hud) return;
    if (!strong) hud.addGuideEffect(control);
    // Something may have opened meanwhile, which the mask would lock.
    else if (!app.uiRoot.general.isHavePage && hud.getGuideTarget(control))
      app.uiRoot.top.open(PageId.LOCK_MASK, (mask) => mask.setData(hud.getGuideTarget(control), true, true));
  }

  private tap(building: number): void {
    app.mainScene.onMouseUpManual(building);
    timer.once(TRAVEL, this, this.forgetTarget);
  }

  /** Only the page of a department shows what is wanted there. A tap may have led elsewhere, or nowhere. */
  private forgetTarget(): void {
    if (!app.uiRoot.general.getPage(PageId.BUMEN_MAIN_PAGE)) this.hud_pk_target = '';
  }
}
