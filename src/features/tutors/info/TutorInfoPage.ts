/*
 * Shows one tutor out of a list that is fixed on opening, and sends or opens what can be done for
 * him. The index into that list is the central state: the tutor getter reads through it, so
 * handlers, dot checks and panels follow when an arrow moves it. showTutor draws what belongs to a
 * newly shown tutor and then calls refresh, which also runs alone when a manager reports a change.
 * Everything with a life of its own is handed to the scope in onOpen.
 */
import { app } from '../../../core/app';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { HOUR } from '../../../core/time';
import { EngineEvent, timer, tween } from '../../../engine';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { showArtistStars } from '../../../ui/display/stars';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { SystemId } from '../../../ui/registry/SystemId';
import { SkillListView } from '../../publishing/catalogue/people/SkillListView';
import { AttributePanel } from '../AttributePanel';
import { showGenres, showPortrait } from '../display';
import { mostStars } from '../growth';
import { showGuided } from '../guidance/showGuided';
import type { Tutor } from '../Tutor';
import { tutorsOf } from '../window/filter';
import { GrowthPanel } from './GrowthPanel';

const FLASH = 743;
const SHEET = 660;
const SWIPE = 150;
const OUTSIDE = 720;
/** Tutors of the lowest quality stay as they are. */
const PLAIN = 3;
const RESET = { tab: 2, tutors: 1 };
const GOOD = '#3fa02c';

/** One tutor of the player with all that can be done for him. Its arrows lead through the list that he stands in. */
export class TutorInfoPage extends PageBase {
  override readonly viewName = 'DaoShi_XQUI';
  protected override _asset = [`${AssetPath.atlas_ui}daoshi.atlas`];
  protected override _isTweenOpen = false;
  private type = 0;
  private index = 0;
  /** They keep the order that they have now, whatever becomes of their force. */
  private tutors: readonly Tutor[] = [];
  private skills!: SkillListView;
  private attributes!: AttributePanel;
  private growth!: GrowthPanel;
  /**
   * The handles of the red dot checks, kept so that refresh can have them run again at once.
   */
  private dots: number[] = [];
  /**
   * The address of the voice last started, or empty when there is none to stop.
   */
  private voice = '';

  /** The tab of the list, and the place of the tutor there. */
  setData(type: number, index: number): void {
    this.type = type;
    this.index = index;
  }

  /**
   * Looked up on each use and not stored, so whatever runs after a turn meets the new tutor. For
   * an index outside the list it yields undefined, which onOpen checks before anything else uses
   * it.
   */
  private get tutor(): Tutor {
    return this.tutors[this.index];
  }

  protected override onOpen(): void {
    const { scope, view } = this;
    this.tutors = tutorsOf(this.type);
    // Nobody holds the place.
    if (!this.tutor) {
      this.close();
      return;
    }
    const { tutorMgr } = app;
    this.skills = new SkillListView(view.view_skill, view.view_skill_info);
    this.attributes = new AttributePanel(view, FLASH + app.bottom_offsetY);
    this.growth = new GrowthPanel(view, this.attributes);
    // Registered only after the three views exist; the early return above leaves nothing to clean
    // up.
    scope.add(() => {
      this.skills.clear();
      this.attributes.destroy();
      this.growth.destroy();
      this.stopVoice();
    });
    // Each check asks for the tutor when it runs. A tutor taken here once would leave the dots on
    // the first one after a turn.
    const checks = [
      [view.btn_starUp, () => tutorMgr.getStarUpByIndex(this.tutor.index)],
      [view.btn_collection, () => tutorMgr.getCpWorkByIndex(this.tutor.index)],
      [view.btn_jinXiu, () => tutorMgr.getUpLvByIndex(this.tutor.index)],
      [view.btn_shenZao, () => tutorMgr.getUpShenZaoByIndex(this.tutor.index)],
      [view.box_star, () => tutorMgr.checkGridStarByIndex(this.tutor.index)],
    ] as const;
    this.dots = checks.map(([target, check]) =>
      app.redPoint.addCheckInfo(this, target, this, check, undefined, HOUR),
    );
    for (const manager of [app.itemMgr, tutorMgr, app.collectionMgr, app.starMgr])
      scope.listen(manager, EngineEvent.CHANGE, this.refresh);
    scope.tap(view.box_name, this.showOf, [PageId.TUTOR_CHANGE_NAME_PAGE]);
    scope.tap(view.btn_starUp, this.showOf, [PageId.TUTOR_STARUP_PAGE]);
    scope.tap(view.box_star, this.showOf, [PageId.TUTOR_GUIDE_STAR_PAGE]);
    scope.tap(view.btn_collection, this.openCollection);
    scope.tap(view.btn_recycle, this.openReset);
    scope.tap(view.btn_jinXiu, this.raise);
    scope.tap(view.btn_shenZao, this.study);
    scope.tap(view.btn_pre, this.turn, [-1]);
    scope.tap(view.btn_nex, this.turn, [1]);
    this.initMoneyView();
    this.showTutor();
    this.speak();
  }

  override layout(): void {
    super.layout();
    // Layout can run while there is no view, so the position is set only when there is one.
    if (this.view) this.view.box_base.y = SHEET + app.bottom_offsetY;
  }

  // The tutor.

  private showTutor(): void {
    const { tutor, view } = this;
    view.btn_starUp.visible = tutor.quality !== PLAIN;
    showPortrait(view, tutor);
    showGenres(view, tutor.qufeng);
    view.txt_desc.text = tutor.temp?.tips ?? '';
    // Comes before refresh, which passes the new tutor to the same panel.
    this.attributes.forget();
    this.refresh();
  }

  private refresh(): void {
    // Draws all that a change in items, tutors, collections or artists can touch. It reads the
    // current tutor, so it is equally right after a turn.
    const { tutor, view } = this;
    view.txt_name.text = TextHelper.getPlayerName(tutor.name);
    showArtistStars(view.view_stars, tutor.stars, false, true);
    view.txt_ability.text = TextHelper.sampleNum(tutor.force);
    view.txt_max.text = `(最高星级：${mostStars(tutor.quality)})`;
    this.attributes.show(tutor);
    this.skills.setData(tutor.skills, tutor.skills_lv);
    this.showArtist();
    this.growth.show(tutor);
    // Asked directly, because the dots would otherwise keep the answer for the previous tutor or
    // state until their next check.
    for (const dot of this.dots) app.redPoint.checkTargetNow(dot);
  }

  private showArtist(): void {
    const { view } = this;
    const bonus = showGuided(view, this.tutor, view.view_starHead.image_head);
    // Undefined means that he guides nobody and gives the invitation to add an artist. A bonus of
    // 0 is a different case: there is an artist, and the text says +0%.
    const text =
      bonus === undefined
        ? HtmlUtil.addHtmlColor('点击加号添加艺人', GOOD)
        : `效果：艺人属性${HtmlUtil.addHtmlColor(`+${bonus}%`, GOOD)}`;
    HtmlTextHelper.setHtmlText(view.txt_effect, text);
  }

  // Ways to other pages.

  private showOf(page: number): void {
    const { id } = this.tutor;
    app.open(page, id);
  }

  private openCollection(): void {
    if (app.guideMgr.getSysopen(SystemId.SYS_CANGPIN)) this.showOf(PageId.TUTOR_COLLECTION_PAGE);
  }

  private openReset(): void {
    app.uiRoot.general.open(
      PageId.RECYCLE_MAIN_PAGE,
      (page) => page.setData(RESET.tab, RESET.tutors),
      null,
      this.view,
    );
  }

  private raise(): void {
    // Dropped for a second after the boxes have switched, so a quick series of study taps does not
    // run on into levels. The same guard stands in study for the other direction.
    if (this.growth.isSettled) app.tutorMgr.jinXuiOneKey(this.tutor.id);
  }

  private study(): void {
    const { id } = this.tutor;
    if (!this.growth.isSettled) return;
    // The request goes out only if the item check accepts the full cost list, the same one that
    // the panel shows.
    if (app.itemMgr.checkItemCount(this.tutor.getShenzaoItems())) app.network.call_tutor_study(id);
  }

  // The others in the list.

  private turn(step: number): void {
    // Runs in two halves of 150 each: the old tutor slides out, then the index moves and the new
    // one slides in. The arrows stay off for both, since a further tap would start a second turn
    // across the first and move the index twice.
    const { view, tutors } = this;
    const boxes = [view.box_info, view.box_base];
    this.setArrows(false);
    this.stopVoice();
    for (const box of boxes) {
      // Ends any earlier movement and starts from 0, so the boxes leave from their resting place.
      tween.clearAll(box);
      box.x = 0;
      // With step 1 they leave to the left, to -720, and the next tutor enters from 720; step -1
      // mirrors both.
      tween.to(box, { x: -step * OUTSIDE, alpha: 0.5 }, SWIPE, 'sineOut');
    }
    timer.once(SWIPE, this, () => {
      // Adding the length keeps the sum from going negative: from 0 back in a list of five gives
      // (0 - 1 + 5) % 5 = 4, and from 4 onward gives 0. A list of one comes back to the same
      // tutor.
      this.index = (this.index + step + tutors.length) % tutors.length;
      // Drawn while the boxes are away, so the change of content is not seen in place.
      this.showTutor();
      for (const box of boxes) {
        // The tween out ends at the same time as this timer and may have a last step to go;
        // cleared first, it cannot overwrite the new position and alpha.
        tween.clearAll(box);
        box.x = step * OUTSIDE;
        box.alpha = 1;
        tween.to(box, { x: 0 }, SWIPE, 'sineOut');
      }
      timer.once(SWIPE, this, () => {
        this.setArrows(true);
        // The voice waits until the new tutor has arrived; the old one was stopped when the turn
        // began.
        this.speak();
      });
    });
  }

  private setArrows(areEnabled: boolean): void {
    const { btn_pre, btn_nex } = this.view;
    btn_pre.mouseEnabled = areEnabled;
    btn_nex.mouseEnabled = areEnabled;
  }

  private speak(): void {
    const { sounds } = this.tutor.temp ?? {};
    // A tutor without a sound leaves the voice as it is, which after the stop in turn is empty.
    if (!sounds) return;
    this.voice = `sound/${sounds}.ogg`;
    app.soundMgr.playSoundUrl(this.voice);
  }

  private stopVoice(): void {
    // Clearing the address afterwards makes a repeated call harmless, as when the page closes
    // halfway through a turn.
    if (this.voice) app.soundMgr.stopSoundUrl(this.voice);
    this.voice = '';
  }
}
