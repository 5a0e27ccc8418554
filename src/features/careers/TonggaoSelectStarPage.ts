/*
 * Lists artists for one place of a lineup and reports the chosen one through a callback. The
 * caller passes everything to setData before the page opens, since onOpen reads those fields to
 * lay out the view. From then on each tap changes the index or the filter and runs showStars,
 * which builds all rows anew and then sets the button. The choice is kept as a position in the
 * filtered and sorted list, not as an id.
 */
import { highestFirst } from '../../core/highestFirst';
import { EngineEvent, Handler, type PointerInput } from '../../engine';
import { PageBase } from '../../ui/page/PageBase';
import { AssetPath } from '../../ui/registry/AssetPath';
import type { StarData } from '../artists/StarData';
import { type StarPick, StarPickRow } from './StarPickRow';

/** Whom the player can choose, and for which place. */
export interface StarSelection {
  readonly data: readonly StarData[];
  /** Who stands in each place, 0 for nobody. */
  readonly starIds: readonly number[];
  /** The place that is filled. */
  readonly pos: number;
  /** Whatever else the marks of the rows need. */
  readonly other?: readonly number[];
}

const BY_FORCE = -1;
/** The list without a title above it. */
const TALL = { y: 50, height: 560 };

/** Lets the player choose an artist. What happens to him is up to whoever asks. */
export class TonggaoSelectStarPage extends PageBase {
  override readonly viewName = 'ZhenRong_YRSZUI';
  protected override _asset = [`${AssetPath.atlas_ui}zhenrong.atlas`];
  // There is no button to close it.
  protected override _isClick_black = true;

  private selection: StarSelection = { data: [], starIds: [], pos: 0 };
  private context = 0;
  private title: string | undefined;
  private tip: string | undefined;
  private attribute = BY_FORCE;
  private chosen: ((artist: number) => void) | undefined;
  private hasCheck = true;
  private index = 0;

  /** `context` is the page for which the artist is wanted. */
  setData(
    selection: StarSelection,
    context: number,
    showTitle: boolean,
    title = '',
    attribute = BY_FORCE,
    chosen?: (artist: number) => void,
    showCheck = true,
    showTip = true,
    tip = '',
  ): void {
    this.selection = selection;
    this.context = context;
    // Undefined hides the box, while an empty text keeps it visible. The tip below works the same
    // way.
    this.title = showTitle ? title : undefined;
    this.attribute = attribute;
    this.chosen = chosen;
    this.hasCheck = showCheck;
    this.tip = showTip ? tip : undefined;
  }

  protected override onOpen(): void {
    const { view, scope, title, tip, hasCheck } = this;
    for (const unused of [view.btn_recall, view.box_ability, view.lab_count]) unused.visible = false;
    view.lab_max_num.visible = tip !== undefined;
    if (tip) view.lab_max_num.text = tip;
    view.box_attr_tip.visible = title !== undefined;
    if (title !== undefined) view.label_attr_tip.text = title;
    else {
      view.box_list.y = TALL.y;
      view.box_list.height = view.list.height = TALL.height;
    }
    // One value sets both: where the filter is offered it starts switched on, and where it is
    // hidden it is off, so artists already placed are listed too.
    view.box_check.visible = view.checkBox.selected = hasCheck;
    // Taps are handled by the box around it; toggleCheck alone changes the mark.
    view.checkBox.mouseEnabled = false;
    view.list.itemRender = StarPickRow;
    view.list.selectEnable = false;
    view.list.mouseHandler = Handler.create(this, this.select);
    scope.tap(view.box_check, this.toggleCheck);
    scope.tap(view.btn_use, this.use);
    this.showStars();
  }

  private get placed(): number {
    // Gives 0 for an empty place and also for a position beyond the end of the array.
    return this.selection.starIds[this.selection.pos] ?? 0;
  }

  private showStars(): void {
    const { view, selection, attribute, context, index } = this;
    const { data, starIds, other = [] } = selection;
    // An artist who lacks the attribute counts as 0.
    const worth = (star: StarData) =>
      attribute === BY_FORCE ? star.starForce : (star.getAttrByType(attribute) ?? 0);
    // The filter returns a new array, so sorting does not disturb the order of the caller's data.
    const rows = data
      .filter(({ starId }) => !view.checkBox.selected || !starIds.includes(starId))
      .sort(highestFirst(worth))
      .map(
        ({ starId: id }, i): StarPick => ({
          id,
          isSelected: i === index,
          starIds,
          context,
          attribute,
          other,
        }),
      );
    view.list.array = rows;
    view.box_empty.visible = rows.length === 0;
    this.showButton();
  }

  private get current(): number {
    // Gives 0 when no row stands at the index, as in an empty list, and that hides the button.
    return (this.view.list.array[this.index] as StarPick | undefined)?.id ?? 0;
  }

  private showButton(): void {
    const { btn_use } = this.view;
    const { current, placed } = this;
    // If 7 stands in the place, choosing 7 offers to take him out and choosing 9 offers to replace
    // him. With an empty place the button offers to put him in.
    const leaves = current === placed;
    btn_use.visible = current > 0;
    btn_use.label = leaves ? '下 阵' : placed > 0 ? '替 换' : '上 阵';
    btn_use.skin = `ui/tongyong/btn_2${leaves ? '_1' : ''}.png`;
  }

  private select({ type }: PointerInput, index: number): void {
    // The list reports other pointer events here as well, and only a click may move the choice.
    if (type !== EngineEvent.CLICK) return;
    this.index = index;
    this.showStars();
  }

  private toggleCheck(): void {
    const { checkBox, list } = this.view;
    checkBox.selected = !checkBox.selected;
    // The filter changes which artist stands at which position, so the old index would point to
    // somebody else.
    this.index = 0;
    this.showStars();
    list.scrollTo(0);
  }

  private use(): void {
    // The callback gets the id in every case. When the artist is to leave, it is the id that
    // already stands in the place, and the receiver has to tell by that.
    this.chosen?.(this.current);
    this.close();
  }
}
