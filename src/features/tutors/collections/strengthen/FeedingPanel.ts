/*
 * Runs the whole course of feeding for both tabs, from listing the materials to showing the
 * result. A tap on a cell arrives through the manager's event, changes the choice, and the list
 * and the bar are then redrawn from it. Confirming sends the choice and empties it; the result
 * page opens when the answer comes. Any change of the collections drops the choice and starts
 * over, so a choice never outlives the list it was made from.
 */
import { app } from '../../../../core/app';
import { EngineEvent, type ViewOf } from '../../../../engine';
import { getSkinByAttrType } from '../../../../ui/display/pictures';
import { TabPanelBase } from '../../../../ui/page/TabPanelBase';
import { PageId } from '../../../../ui/registry/PageId';
import { askBeforeFeast } from '../askBeforeFeast';
import type { CollectionItem } from '../CollectionItem';
import { CollectionMgr } from '../CollectionMgr';
import type { UpResult } from '../places/CollectionUpResultPage';
import { showCollection } from '../show';
import { initEmpty, showSources } from '../sources';
import { CollectionMaterialCell, type Material } from './CollectionMaterialCell';
import type { Choice, Target } from './choices';
import { GrowthBar, type Scale } from './GrowthBar';
import { popInCells } from './popInCells';

/** The server may offer a gift to whoever has nothing to feed. */
const Shortage = { NOTHING_CHOSEN: 0, NOTHING_THERE: 1 };

/** A collection, and what it can be fed with. The two tabs differ in what that is, and in what comes of it. */
export abstract class FeedingPanel extends TabPanelBase<'DaoShi_CPSJUI'> {
  protected abstract readonly choice: Choice;
  protected abstract readonly scale: Scale;
  protected abstract readonly texts: { readonly tip: string; readonly nothingChosen: string };
  protected abstract readonly gift: number;
  /**
   * Built in onOpen, because scale is a field of the subclass and does not exist yet while this
   * constructor runs.
   */
  private bar!: GrowthBar;
  /**
   * Ends the cells' entrance. It begins as a function that does nothing, so the first draw can
   * call it like any later one.
   */
  private endPop = () => {};
  /** What the player sees when the server has done what he asked for. */
  private readonly asking = this.scope.asking<UpResult>();

  /** `tail` is how the names of the tab's controls end. */
  constructor(
    view: ViewOf<'DaoShi_CPSJUI'>,
    protected readonly one: CollectionItem,
    private readonly tail: 'sj' | 'jj',
  ) {
    super(view);
  }

  /** What it can be fed with, the weakest first. */
  protected abstract get materials(): CollectionItem[];
  protected abstract get babies(): number;
  /** Whether more would help if the player had it. */
  protected abstract get couldGrow(): boolean;
  protected abstract valueAt(grade: number): number;
  /** Shows what it would come to, if that is more than it is. */
  protected abstract showGrade(grade: number, isMore: boolean): void;
  protected abstract feed(records: string, babies: number): void;

  protected override onOpen(): void {
    const { view, scope, one, tail } = this;
    // The names of the controls are put together from the tail, here box_sj or box_jj, so both
    // tabs can share one view without touching each other's parts.
    view[`box_${tail}`].visible = true;
    view[`list_${tail}`].itemRender = CollectionMaterialCell;
    // The bar reports each grade it reaches. At level 4 a report of 5 shows the new value, and a
    // report of 4 hides it.
    this.bar = new GrowthBar(view[`pro_${tail}`], view[`txt_pro_${tail}`], this.scale, (grade) =>
      this.showGrade(grade, grade > this.now.grade),
    );
    initEmpty(view[`view_empty_${tail}`]);
    scope.tap(view[`view_empty_${tail}`].label_tips2, showSources);
    scope.tap(view[`btn_${tail}_use`], this.confirm);
    scope.tap(view[`btn_${tail}_yjxz`], this.chooseAll);
    scope.listen(app.collectionMgr, EngineEvent.CHANGE, this.draw);
    scope.listen(app.collectionMgr, CollectionMgr.EVENT_SELECT_CP, this.tapped);
    scope.result('OPRATE_TUTOR_CP_LV', this.celebrate);
    view[`txt_name_${tail}`].text = one.temp?.name ?? '';
    view[`txt_tip_${tail}`].text = this.texts.tip;
    view[`image_attr_${tail}`].skin = getSkinByAttrType(one.attrType);
    this.draw();
  }

  protected override onClose(): void {
    this.endPop();
    // A climb goes on by timers that call back into the view, so it has to end before the tab is
    // hidden.
    this.bar.stop();
    this.choice.clear();
    this.view[`box_${this.tail}`].visible = false;
  }

  protected abstract get now(): Target;

  /** Begins anew with what the collection is now. */
  private draw(): void {
    const { view, one, tail } = this;
    // Chosen records may have been consumed by the change that led here, so they go before
    // anything is drawn from them.
    this.choice.clear();
    showCollection(view[`view_cp_${tail}`], one.temp, one.lv, one.stage);
    view[`txt_attr_${tail}`].text = `+${one.getCurAttr()}`;
    this.bar.show(this.now);
    const isEmpty = this.materials.length + this.babies === 0;
    view[`view_empty_${tail}`].visible = isEmpty;
    if (isEmpty && this.couldGrow) this.tellShortage(Shortage.NOTHING_THERE);
    // The old entrance ends before the list gets new data, and the new one starts once the cells
    // have it.
    this.endPop();
    this.showMaterials();
    this.endPop = popInCells(view[`list_${tail}`]);
  }

  /** What is marked is what is sent. */
  private showMaterials(): void {
    const { choice, babies } = this;
    const chosen = new Set(choice.records);
    const others = this.materials.map(
      (cp): Material => ({ cp, select: chosen.has(cp.index), isBB: false, bbNum: 0, bbSelectNum: 0 }),
    );
    // Babies share a single entry at the head of the list. With 4 owned and 2 chosen its cell
    // reads 2/4.
    const baby = { select: false, isBB: true, bbNum: babies, bbSelectNum: choice.babies };
    this.view[`list_${this.tail}`].array = babies > 0 ? [baby, ...others] : others;
  }

  // Choosing.

  private tapped(record: number, adds: boolean): void {
    // The target is worked out from the choice on each reading, so it must be taken before the tap
    // changes anything.
    const before = this.choice.target;
    this.chosen(this.choice.tap(record, adds), before);
  }

  private chooseAll(): void {
    const { choice } = this;
    const before = choice.target;
    this.chosen(choice.fill(this.materials, this.babies), before);
  }

  private chosen(refusal: string, before: Target): void {
    const { target } = this.choice;
    this.endPop();
    this.showMaterials();
    if (refusal) app.showTip(refusal);
    // A refused tap usually leaves the target as it was, and a bar that is still climbing then
    // goes on undisturbed.
    if (target.grade === before.grade && target.exp === before.exp) return;
    // The grade counts before the experience: going from grade 2 with 8 to grade 3 with 1 is more,
    // and the bar climbs. Going back is shown at once.
    const isMore = target.grade > before.grade || (target.grade === before.grade && target.exp > before.exp);
    if (isMore) this.bar.climb(target);
    else this.bar.show(target);
  }

  private confirm(): void {
    const { choice, asking } = this;
    // While an answer is outstanding a second tap does nothing, so the pending result is not
    // replaced.
    if (asking.isWaiting) return;
    if (choice.isEmpty) {
      app.showTip(this.texts.nothingChosen);
      this.tellShortage(Shortage.NOTHING_CHOSEN);
      return;
    }
    askBeforeFeast(choice.records, () => this.send());
  }

  private send(): void {
    const { choice, one } = this;
    // The question may be answered later, when the tab has been closed or a redraw has emptied the
    // choice, so both are checked again.
    if (!this.isTabOpen || choice.isEmpty) return;
    const { records, babies, target } = choice;
    // Both values are taken before the request, because the collection may already have grown when
    // the answer is shown.
    const result = {
      attrType: one.attrType,
      old_attr: one.getCurAttr(),
      new_attr: this.valueAt(target.grade),
    };
    this.asking.ask(result, () => this.feed(JSON.stringify(records), babies));
    // What was sent is no longer chosen, and the bar returns to the present state until the
    // server's change arrives.
    choice.clear();
    this.showMaterials();
    this.bar.show(this.now);
  }

  private celebrate(): void {
    // Without a request of this panel behind it, the answer opens no page.
    const result = this.asking.answered();
    if (result) app.open(PageId.COLLECTION_UP_RESULT_PAGE, result);
  }

  private tellShortage(reserve: number): void {
    app.network.call_cost_push_gift(this.gift, this.one.index, reserve, '');
  }
}
