/*
 * Shows the player's tutors, lets one be marked and hands him to whoever asked. `setData` stores
 * the purpose before the page opens, and `source` then decides about the layout, where the lineup
 * comes from and how the choice is delivered. A tap changes `chosen`, after which the rows and the
 * ability are worked out anew. For the stores the complete new lineup goes to the server; for
 * other sources an event of the tutor manager carries just the chosen id.
 */
import { app } from '../../../core/app';
import { highestFirst } from '../../../core/highestFirst';
import { readList } from '../../../core/readJson';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent, Handler, type PointerInput } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { type LineupTutor, LineupTutorCell, storeForce } from './LineupTutorCell';

/** Who asks. Everybody but the stores hears of the choice from the manager of the tutors. */
const STORES = 0;
const LATER = 2;
const PLACES = 5;
const TUTORS = 1;
const BY_FORCE = -1;
const LIST = { y: 98, y1: 50, height: 574 };

/** Lets the player choose a tutor for a lineup: that of the stores, if nobody says otherwise. */
export class PveEditSelTutorPage extends PageBase {
  static readonly TUTOR_SEL_EVENT = 'tutor_sel_event';

  override readonly viewName = 'ZhenRong_DSSZUI';
  protected override _asset = [`${AssetPath.atlas_ui}zhenrong.atlas`];
  // There is no button to close it.
  protected override _isClick_black = true;

  /**
   * The index in the lineup, from 0, at which `placed` puts the chosen tutor.
   */
  private place = 0;
  private source = STORES;
  private given: readonly number[] = [];
  private attribute = BY_FORCE;
  private hasTip = false;
  /**
   * The id of the marked tutor, 0 for nobody.
   */
  private chosen = 0;
  private rows: readonly LineupTutor[] = [];

  setData(
    slot: number,
    source = STORES,
    lineup: readonly number[] = [],
    attribute = BY_FORCE,
    hasTip = false,
  ): void {
    this.place = slot;
    this.source = source;
    this.given = lineup;
    this.attribute = attribute;
    this.hasTip = hasTip;
  }

  private get lineup(): readonly number[] {
    // The stores' lineup is read from the player at every access, so a lineup given to `setData`
    // has no effect for them.
    return this.source === STORES ? readList<number>(app.player.GetPveTutorTeam()) : this.given;
  }

  protected override onOpen(): void {
    const { view, scope, source } = this;
    view.btn_recall.visible = view.btn_cancel.visible = false;
    view.checkBox.selected = view.checkBox.mouseEnabled = false;
    view.box_check.visible = source === STORES || source === LATER;
    view.box_ability.visible = source === STORES;
    view.box_attr_tip.visible = this.hasTip;
    // Only the stores show the ability box. Without it the list starts at 50 instead of 98 and
    // gets a height of its own.
    view.box_list.y = source === STORES ? LIST.y : LIST.y1;
    if (source !== STORES) view.list.height = view.box_list.height = LIST.height;
    view.btn_use.label = '确 定';
    view.label_tips1.text = '尚无导师';
    view.label_tips2.text = '现在还没有导师哦~';
    view.list.itemRender = LineupTutorCell;
    view.list.selectEnable = false;
    view.list.mouseHandler = Handler.create(this, this.onTutor);
    scope.tap(view.box_check, this.toggleCheck);
    scope.tap(view.btn_use, this.use);
    this.showTutors();
    this.showAbility();
  }

  private showTutors(): void {
    const { view, attribute, lineup, source, chosen } = this;
    // A copy, because the sorting below works in place and must not change the manager's list.
    const tutors = [...app.tutorMgr.tutors];
    if (attribute !== BY_FORCE) tutors.sort(highestFirst((tutor) => tutor.getAttrByType(attribute)));
    this.rows = tutors
      .map((tutor) => ({
        tutor,
        isSelected: tutor.id === chosen,
        isPlaced: lineup.includes(tutor.id),
        attribute,
        isOfStores: source === STORES,
      }))
      .filter(({ isPlaced }) => !view.checkBox.selected || !isPlaced);
    view.list.array = this.rows;
    view.box_empty.visible = this.rows.length === 0;
  }

  /** What all tutors of the stores can do, with the chosen one in his place. */
  private showAbility(): void {
    if (this.source !== STORES) return;
    // An id without a tutor adds 0. The plain forces are added first and converted once, so
    // rounding down costs less than one point in total.
    const force = this.placed.reduce((sum, id) => sum + (app.tutorMgr.getTutorById(id)?.force ?? 0), 0);
    this.view.txt_ability.text = `导师能力：${TextHelper.sampleNum(storeForce(force))}`;
  }

  private get placed(): number[] {
    const { lineup, place, chosen } = this;
    // Fills up to at least five places with 0, so that a place beyond the end of a short lineup
    // exists. With lineup [7, 9], place 3 and tutor 4 chosen, [7, 9, 0, 0, 0] becomes [7, 9, 0, 4,
    // 0]. A longer lineup keeps its length.
    const all = Array.from({ length: Math.max(PLACES, lineup.length) }, (_, i) => lineup[i] ?? 0);
    return all.map((id, i) => (i === place && chosen ? chosen : id));
  }

  private toggleCheck(): void {
    const { checkBox, list } = this.view;
    checkBox.selected = !checkBox.selected;
    this.showTutors();
    list.scrollTo(0);
  }

  private onTutor({ type }: PointerInput, index: number): void {
    const row = this.rows[index];
    if (type !== EngineEvent.CLICK || !row) return;
    // Refused for every source, which keeps a tutor from standing in two places of one lineup.
    if (row.isPlaced) {
      app.showTip('当前导师已在阵中');
      return;
    }
    // A second tap on the same tutor takes the choice back.
    this.chosen = this.chosen === row.tutor.id ? 0 : row.tutor.id;
    this.showTutors();
    // Follows the new choice, since the sum runs over `placed`, which already contains the chosen
    // tutor.
    this.showAbility();
  }

  private use(): void {
    const { chosen, source, placed } = this;
    // The server gets the whole lineup, not only the change. Other listeners get a JSON list with
    // one id, such as "[4]".
    if (chosen && source === STORES) app.network.call_pve_select_team(TUTORS, JSON.stringify(placed));
    else if (chosen) app.tutorMgr.event(PveEditSelTutorPage.TUTOR_SEL_EVENT, JSON.stringify([chosen]));
    this.close();
  }
}
