/*
 * Lists tutors for one place of a lineup and hands the chosen id to a callback. setData has to run
 * before the page opens, because onOpen takes the layout and the texts from its fields. showTutors
 * is the centre: it filters, sorts, picks a first choice if there is none, builds the rows and
 * sets the buttons, and it runs again after each accepted tap or change of the filter. The choice
 * is kept as an id, so it survives a new order of the rows.
 */
import { app } from '../../core/app';
import { highestFirst } from '../../core/highestFirst';
import { EngineEvent, Handler, type PointerInput } from '../../engine';
import { PageBase } from '../../ui/page/PageBase';
import { AssetPath } from '../../ui/registry/AssetPath';
import { PageId } from '../../ui/registry/PageId';
import type { Tutor } from '../tutors/Tutor';
import { type TutorPick, TutorPickRow } from './TutorPickRow';

/** Whom the player can choose, and for which place. */
export interface TutorSelection {
  readonly data: readonly Tutor[];
  /** Who stands in each place, 0 for nobody. */
  readonly tutorIds: readonly number[];
  /** The place that is filled. */
  readonly pos: number;
  /** Whatever else the marks need: for gigs those whom the judge keeps out. */
  readonly other?: readonly number[];
}

const BY_FORCE = -1;
/** The list without a title above it. */
const TALL = { y: 50, height: 560 };

/** Lets the player choose a tutor. What happens to him is up to whoever asks. */
export class TonggaoSelectTutorPage extends PageBase {
  override readonly viewName = 'ZhenRong_DSSZUI';
  protected override _asset = [`${AssetPath.atlas_ui}zhenrong.atlas`];
  // There is no button to close it.
  protected override _isClick_black = true;

  private selection: TutorSelection = { data: [], tutorIds: [], pos: 0 };
  private context = 0;
  private attribute = BY_FORCE;
  private isSorted = true;
  private chosen: ((tutor: number) => void) | undefined;
  private hasCheck = false;
  private tip: string | undefined;
  private title: string | undefined;
  /** The chosen one, 0 for nobody. */
  private current = 0;

  /** `context` is the page for which the tutor is wanted; `attribute` counts where the ability does not. */
  setData(
    selection: TutorSelection,
    context: number,
    showForce: boolean,
    attribute = BY_FORCE,
    chosen?: (tutor: number) => void,
    showCheck = false,
    showTip = true,
    tip = '',
    showTitle = true,
    title = '',
  ): void {
    this.selection = selection;
    this.context = context;
    // Ability wins over a given attribute.
    this.attribute = showForce ? BY_FORCE : attribute;
    // With neither ability nor an attribute asked for, the tutors stay in the order in which the
    // caller gave them.
    this.isSorted = showForce || attribute >= 0;
    this.chosen = chosen;
    this.hasCheck = showCheck;
    this.tip = showTip ? tip : undefined;
    this.title = showTitle ? title : undefined;
  }

  protected override onOpen(): void {
    const { view, scope, tip, title } = this;
    view.checkBox.selected = false;
    view.btn_use.label = '上 阵';
    view.btn_recall.label = '替 换';
    view.btn_cancel.label = '下 阵';
    view.box_attr_tip.visible = tip !== undefined;
    if (tip) view.label_attr_tip.text = tip;
    view.box_ability.visible = title !== undefined;
    if (title) view.txt_ability.text = title;
    // Without the title box the list moves up and takes over its room.
    if (title === undefined) {
      view.box_list.y = TALL.y;
      view.box_list.height = view.list.height = TALL.height;
      view.list.y = 4;
    }
    view.box_check.visible = this.hasCheck;
    view.list.itemRender = TutorPickRow;
    view.list.selectEnable = false;
    view.list.mouseHandler = Handler.create(this, this.select);
    scope.listen(view.checkBox, EngineEvent.CHANGE, this.onCheck);
    // The three buttons differ only in label and visibility. All of them report the same id, and
    // the receiver works out what is to happen.
    for (const button of [view.btn_use, view.btn_recall, view.btn_cancel]) scope.tap(button, this.use);
    this.showTutors();
  }

  private isPlaced(id: number): boolean {
    return this.selection.tutorIds.includes(id);
  }
  private isBarred(id: number): boolean {
    // The ids in other bar a tutor only when the page is opened for the gig lineup; for other
    // pages they have no effect here.
    return this.context === PageId.TONGGAO_SELECT_LINEUP_PAGE && !!this.selection.other?.includes(id);
  }

  private showTutors(): void {
    const { view, selection, attribute, isSorted } = this;
    const worth = (tutor: Tutor) => (attribute === BY_FORCE ? tutor.force : tutor.getAttrByType(attribute));
    // Filtering makes a new array, so the sort below leaves the caller's data alone.
    const tutors = selection.data.filter(({ id }) => !view.checkBox.selected || !this.isPlaced(id));
    if (isSorted) tutors.sort(highestFirst(worth));
    // Keeps an existing choice and otherwise takes the first tutor who is neither placed nor
    // barred. It has to follow the sort, so that the first one is also the best. If nobody is free
    // it stays 0 and no button shows.
    this.current ||= tutors.find(({ id }) => !this.isPlaced(id) && !this.isBarred(id))?.id ?? 0;
    view.list.array = tutors.map(
      ({ id }): TutorPick => ({
        id,
        isSelected: id === this.current,
        isPlaced: this.isPlaced(id),
        isBarred: this.isBarred(id),
        attribute,
      }),
    );
    view.box_empty.visible = tutors.length === 0;
    this.showButtons();
  }

  private showButtons(): void {
    const { btn_use, btn_recall, btn_cancel } = this.view;
    const { current, selection } = this;
    // Looks at all places, not just the one being filled. With ids 4 and 0 and position 1, tutor 4
    // can be taken out and tutor 7 put in; at position 0, tutor 7 would replace 4.
    const isThere = this.isPlaced(current);
    const isTaken = (selection.tutorIds[selection.pos] ?? 0) > 0;
    // The test for 0 is needed because empty places hold 0, so nobody would otherwise count as
    // placed.
    btn_cancel.visible = current > 0 && isThere;
    btn_recall.visible = current > 0 && !isThere && isTaken;
    btn_use.visible = current > 0 && !isThere && !isTaken;
  }

  private select({ type }: PointerInput, index: number): void {
    const pick: TutorPick | undefined = this.view.list.array[index];
    if (type !== EngineEvent.CLICK || !pick) return;
    // A barred tutor stays in the list, but tapping him only explains why and leaves the choice as
    // it was.
    if (pick.isBarred) {
      app.showTip('限制出场');
      return;
    }
    this.current = pick.id;
    this.showTutors();
  }

  private onCheck(): void {
    // The chosen tutor may just have been filtered out, so showTutors has to choose afresh.
    this.current = 0;
    this.showTutors();
    this.view.list.scrollTo(0);
  }

  private use(): void {
    this.chosen?.(this.current);
    this.close();
  }
}
