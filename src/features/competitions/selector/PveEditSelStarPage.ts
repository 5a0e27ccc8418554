/*
 * Shows a list of artists, lets the player mark one and passes the choice on. A setter has to run
 * before the page opens: it picks an entry of `selectSources` and builds the request that the
 * functions of this entry receive. The rows are snapshots of `chosen` and of the tick for hiding,
 * so they are rebuilt after either changes. Confirming hands the id and the request to the
 * source's own `confirm`, or to `announce` if it has none, and then closes the page.
 */
import { app } from '../../../core/app';
import { highestFirst } from '../../../core/highestFirst';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent, Handler, type PointerInput } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { openPage } from '../../../ui/root/openPage';
import type { StarData } from '../../artists/StarData';
import { type LineupStar, LineupStarCell } from './LineupStarCell';
import { posterOf, wishText } from './posters';
import {
  announce,
  efficiencyOf,
  type SelectRequest,
  type SelectSource,
  selectSources,
  wishOf,
} from './selectSources';

const BY_FORCE = -1;
const BY_ATTRIBUTE = 4;
const MIXES = 9;
const POSTERS = 13;

/** Lets the player choose an artist for any lineup. Whoever asks hears of it from the artist manager. */
export class PveEditSelStarPage extends PageBase {
  override readonly viewName = 'ZhenRong_YRSZUI';
  protected override _asset = [`${AssetPath.atlas_ui}zhenrong.atlas`];
  // There is no button to close it.
  protected override _isClick_black = true;

  /**
   * Stays undefined for a number that `selectSources` does not know; `onOpen` then closes the
   * page, which is why the other methods may use `source!`.
   */
  private source: SelectSource | undefined;
  private request: SelectRequest = { lineup: [], slot: 0, attribute: BY_FORCE, label: 0, bonus: 0 };
  private rows: readonly LineupStar[] = [];
  /**
   * The id of the marked artist, 0 for nobody.
   */
  private chosen = 0;

  /** `source` is a number out of `selectSources`. Everybody asks for one artist. */
  setData(source: number, _count = 1, lineup: readonly number[] = [], slot = 0): void {
    this.source = selectSources[source];
    // The spread keeps the fields that are not given here. The other setters therefore call
    // `setData` first and then add their own field to the new request.
    this.request = { ...this.request, lineup, slot };
  }

  setDataAttr(attribute: number, lineup: readonly number[]): void {
    this.setData(BY_ATTRIBUTE, 1, lineup);
    this.request = { ...this.request, attribute };
  }

  /** For a mix that wants a genre; the record adds `bonus` per cent to everybody. */
  setDataApBest(lineup: readonly number[], label: number, bonus: number): void {
    this.setData(MIXES, 1, lineup);
    this.request = { ...this.request, label, bonus };
  }

  /** For a poster before a record store. */
  setDataStore({ id, pos, star }: { id: number; pos: number; star: readonly number[] }): void {
    // `pos` counts from 0 and becomes the slot: `wishOf` reads two numbers from 2 × slot on, so
    // for place 1 the entries 2 and 3 of the store's requirement.
    this.setData(POSTERS, 1, star, pos);
    // A store other than 0 is what makes `showStars` attach a poster to the rows and `showAbility`
    // tell the wish in place of a number.
    this.request = { ...this.request, store: id };
  }

  protected override onOpen(): void {
    const { view, scope, source } = this;
    if (!source) {
      this.close();
      return;
    }
    for (const unused of [view.btn_recall, view.lab_count, view.box_attr_tip]) unused.visible = false;
    view.box_ability.visible = true;
    view.lab_max_num.visible = !!source.note;
    view.lab_max_num.text = source.note?.() ?? '';
    view.box_check.visible = !!source.hidesPlaced;
    // The tick is flipped by `toggleCheck` when the box around it is tapped, so the check box
    // itself takes no input.
    view.checkBox.selected = view.checkBox.mouseEnabled = false;
    view.btn_use.label = '确 定';
    view.label_tips1.text = '暂无艺人';
    view.label_tips2.text = '去获取艺人吧~';
    view.list.itemRender = LineupStarCell;
    view.list.selectEnable = false;
    view.list.mouseHandler = Handler.create(this, this.onStar);
    scope.tap(view.box_check, this.toggleCheck);
    scope.tap(view.btn_use, this.use);
    scope.tap(view.label_tips2, this.recruit);
    this.showStars();
    // Has to follow `showStars`, because it reads the rows made there.
    this.showPlaced();
  }

  /** What those can who stand there already, as long as nobody is chosen. */
  private showPlaced(): void {
    // For a source without `hidesPlaced` the sum runs over nobody and shows 0.
    const placed = this.source!.hidesPlaced ? this.rows.filter(({ isPlaced }) => isPlaced) : [];
    this.showAbility(placed.map(({ star }) => star));
  }

  private showStars(): void {
    const { view, source, request, chosen } = this;
    const { worth, isPlaced, stars = () => app.starMgr.starList } = source!;
    // A copy, since sorting works in place and would otherwise reorder the artist manager's own
    // list.
    const list = [...stars()];
    if (worth) list.sort(highestFirst((star) => worth(star, request)));
    this.rows = list
      .map((star) => ({
        star,
        isSelected: star.starId === chosen,
        isPlaced: isPlaced?.(star, request) ?? false,
        attribute: request.attribute,
        label: request.label,
        poster: request.store ? posterOf(star, request) : undefined,
      }))
      .filter((row) => !view.checkBox.selected || !row.isPlaced);
    // The list gets the very array that is kept in `rows`, after filtering, so the index that
    // `onStar` receives fits both.
    view.list.array = this.rows;
    view.box_empty.visible = this.rows.length === 0;
  }

  private showAbility(stars: readonly StarData[]): void {
    const { request } = this;
    // A poster shows what its place asks for; the artists passed in do not matter here.
    if (request.store) {
      this.view.txt_ability.innerHTML = wishText(wishOf(request));
      return;
    }
    // Rounded down for each artist before adding. With a force of 255 and an efficiency of 110 per
    // cent, 280.5 counts as 280. Without bonus and genre the plain force is added.
    const force = stars.reduce(
      (sum, star) =>
        sum +
        (request.bonus || request.label
          ? Math.floor((star.starForce * efficiencyOf(star, request)) / 100)
          : star.starForce),
      0,
    );
    this.view.txt_ability.innerHTML = `明星能力:${TextHelper.sampleNum(force)}`;
  }

  private toggleCheck(): void {
    const { checkBox, list } = this.view;
    checkBox.selected = !checkBox.selected;
    this.showStars();
    if (!this.chosen) this.showPlaced();
    list.scrollTo(0);
  }

  /** A second tap on somebody takes the choice back. */
  private onStar({ type }: PointerInput, index: number): void {
    const row = this.rows[index];
    // The handler also gets pointer events other than clicks, and these must not change the
    // choice.
    if (type !== EngineEvent.CLICK || !row) return;
    if (row.isPlaced && this.source!.refusesPlaced) {
      app.showTip('已经上阵了哦');
      return;
    }
    const { star } = row;
    // With artist 7 chosen, a tap on 7 sets 0 and a tap on 9 sets 9, so there is never more than
    // one choice.
    this.chosen = this.chosen === star.starId ? 0 : star.starId;
    this.showStars();
    this.showAbility(this.chosen ? [star] : []);
  }

  private recruit(): void {
    openPage(PageId.SELECT_CARD);
    this.close();
  }

  private use(): void {
    const { source, request, chosen } = this;
    // Without a choice nothing is sent and the page just closes.
    if (chosen) (source!.confirm ?? announce)(chosen, request);
    this.close();
  }
}
