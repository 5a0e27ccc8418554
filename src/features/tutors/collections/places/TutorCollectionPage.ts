/*
 * Shows the places of one tutor with what he wears there, and leads to wearing, strengthening and
 * devouring. Changes of tutors or collections run through `refresh`, which reads everything from
 * the managers again. Devouring takes two steps: this page offers the idle collections and asks
 * for a plan, then hands the plan to the page that confirms it. The offer is remembered between
 * question and answer, so that the plan and the later request rest on the same records.
 */
import { app } from '../../../../core/app';
import { TextHelper } from '../../../../core/text/TextHelper';
import { HOUR } from '../../../../core/time';
import { EngineEvent } from '../../../../engine';
import type { OperationResult } from '../../../../net/protocol/OperationResult';
import { getSkinByAttrType } from '../../../../ui/display/pictures';
import { showArtistStars } from '../../../../ui/display/stars';
import { PageBase } from '../../../../ui/page/PageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { PageId } from '../../../../ui/registry/PageId';
import { showPortrait } from '../../display';
import { mostStars } from '../../growth';
import type { Tutor } from '../../Tutor';
import { PLACES } from '../wearing';
import { PlaceView } from './PlaceView';
import { type DevourAnswer, planOf } from './plan';

/**
 * Only asks the server what devouring would bring; the confirming page sends 1 to have it done.
 */
const ASK = 0;
/** The ranks of tutors who have the later places. */
const RANKS = ['', '', '紫', '金', '红'];

/** The places of a tutor for collections, with what he wears there. */
export class TutorCollectionPage extends PageBase {
  override readonly viewName = 'DaoShi_DSCP2UI';
  protected override _asset = ['daoshi', 'xiangqing'].map((name) => `${AssetPath.atlas_ui}${name}.atlas`);
  private tutorId = 0;
  private places: readonly PlaceView[] = [];
  private dot = 0;
  /** The records that the server may let the others devour. */
  private readonly asking = this.scope.asking<readonly number[]>();

  setData(tutorId: number): void {
    this.tutorId = tutorId;
  }

  private get tutor(): Tutor | null {
    return app.tutorMgr.getTutorById(this.tutorId);
  }

  protected override onOpen(): void {
    const { scope, view, tutor } = this;
    if (!tutor) {
      this.close();
      return;
    }
    this.places = PLACES.map((place) => new PlaceView(view[`view_cp${place}`], place));
    // The place is bound to its box, so one method serves them all.
    for (const [place, { view: box }] of this.places.entries()) scope.tap(box, this.openPlace, [place]);
    scope.tap(view.btn_wear, this.wearBest);
    scope.tap(view.btn_up, this.askToDevour);
    scope.result('OPRATE_TUTOR_TUTOR_CP_FAST', this.showPlan);
    // The dot on the button goes by the same check as `wearBest`, so it does not promise a change
    // that the tap then refuses.
    const check = () => app.tutorMgr.checkCpOneKeyWear(this.tutorId);
    this.dot = app.redPoint.addCheckInfo(this, view.btn_wear, this, check, undefined, HOUR);
    for (const manager of [app.tutorMgr, app.collectionMgr])
      scope.listen(manager, EngineEvent.CHANGE, this.refresh);
    // What is set here is not touched by `refresh`: portrait, name, highest stars and description.
    this.showTutor(tutor);
    this.refresh();
  }

  private showTutor(tutor: Tutor): void {
    const { view } = this;
    showPortrait(view, tutor);
    view.txt_name.text = TextHelper.getPlayerName(tutor.name);
    view.txt_max.text = `(最高星级：${mostStars(tutor.quality)})`;
    view.txt_desc.text = tutor.temp?.tips ?? '';
  }

  private refresh(): void {
    const { tutor, view } = this;
    if (!tutor) return;
    const { tutorMgr } = app;
    // The change that led here may have altered what is best to wear, so the dot is checked at
    // once.
    app.redPoint.checkTargetNow(this.dot);
    showArtistStars(view.view_stars, tutor.stars, false, true);
    view.txt_ability.text = TextHelper.sampleNum(tutor.force);
    for (const place of this.places) place.show(tutor);
    const worn = tutor.getCpList().reduce((sum, one) => sum + one.getCurAttr(), 0);
    // The total is what the worn collections give plus what their groups add. If that is 0, a text
    // stands in place of the attribute.
    const total = worn + tutorMgr.getCpGroupAddById(tutor.id);
    view.txt_empty.visible = total <= 0;
    view.image_attr.visible = total > 0;
    view.txt_attr.visible = total > 0;
    view.image_attr.skin = getSkinByAttrType(tutor.major_attr);
    view.txt_attr.text = `+${TextHelper.sampleNum(total)}`;
    view.txt_group.innerHTML = tutorMgr.getCpGroupStrById(tutor.id);
  }

  private openPlace(place: number): void {
    const { tutor } = this;
    if (!tutor) return;
    // The limit of 0 comes first: such a place needs a higher rank, and the tip names it. The
    // first two ranks are empty, as those places are not expected to be locked this way.
    if (tutor.getCpLimitByPos(place) === 0) {
      app.showTip(`${RANKS[place]}色以上导师方可解锁该藏品位`);
      return;
    }
    // The place itself already names the level it needs, so the tap does nothing.
    if (!tutor.isPlaceOpen(place)) return;
    const isWorn = tutor.getCpList()[place].id > 0;
    const page = isWorn ? PageId.COLLECTION_INFO_PAGE : PageId.COLLECTION_WEAR_PAGE;
    app.open(page, tutor.id, place);
  }

  private wearBest(): void {
    const { tutorId } = this;
    const { tutorMgr, network } = app;
    if (tutorMgr.checkCpOneKeyWear(tutorId))
      network.call_cangpin_quick_wear(tutorId, JSON.stringify(tutorMgr.getOneKeyCpListById(tutorId)));
    else app.showTip('暂无可替换的藏品');
  }

  // Devouring.

  private askToDevour(): void {
    const { tutorId, tutor } = this;
    // This also catches a tutor who is no longer found.
    if (!tutor?.getCpList().some(({ id }) => id > 0)) {
      app.showTip('未穿戴藏品~');
      return;
    }
    // The records are listed once, and the same list is both remembered and sent.
    const offered = app.collectionMgr.cpListUnWear.map(({ index }) => index);
    this.asking.ask(offered, () => app.network.call_cangpin_fast(tutorId, JSON.stringify(offered), ASK));
  }

  private showPlan({ object }: OperationResult): void {
    // An answer that comes without a question waiting gives nothing here and is dropped.
    const offered = this.asking.answered();
    const { tutor } = this;
    if (!offered || !tutor || Object.keys(object).length === 0) return;
    const plan = planOf(tutor, object as DevourAnswer, offered);
    // A plan needs both something to consume and something that grows; if either is missing, the
    // player gets a tip and no page.
    if (plan.arr_cost.length === 0 || plan.arr_cp.length === 0) {
      app.showTip('暂无可进行提升的藏品哦');
      return;
    }
    app.open(PageId.COLLECTION_ONEKEY_PAGE, tutor.id, plan);
  }
}
