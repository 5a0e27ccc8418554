/*
 * Switches between a list of the company's planes and the detail of one, where it can be raised by
 * a level or a star. _cur_plane decides which of the two a change redraws. For the detail,
 * setPlaneInfo compares the plane with what was drawn last, showRise works out the next step and
 * keeps it in rise, and updateCost and raise both use that stored step. Going back to the list or
 * closing clears these three fields together through leave.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { StringUtil } from '../../../core/text/StringUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent } from '../../../engine';
import { getSkinByAttrType } from '../../../ui/display/pictures';
import { getAttrTetByType } from '../../../ui/display/texts';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { InsertedPanel } from '../../../ui/page/InsertedPanel';
import { slideInCells } from '../../../ui/page/services/slideInCells';
import { showPrice } from '../../../ui/popups/purchase/showPrice';
import { PageId } from '../../../ui/registry/PageId';
import { bonusOf, levelBonus, type Rise, riseOf, starBonus, totalBonus } from '../growth';
import type { PlaneRecord } from '../PlaneRecord';
import { riseIn } from '../riseIn';
import { bonusText, loadText, showPlane, showPrivileges, showStars } from '../showPlane';
import { PlaneManageRow } from './PlaneManageRow';

const TYPES = [0, 1, 2, 3, 4] as const;
const LIMIT = '企业等级提升到{0}可继续升级';
const flash = { x: -38, y: 160, scale: 1.7 };
const [SLIDE_LATER, SLIDE_STEP] = [0, 80];

/** The planes of the company, and how one of them is raised. */
export class PlaneManagePanel extends InsertedPanel<'TingJiPing_GLUI'> {
  private _cur_plane: PlaneRecord | undefined;
  /** How the plane stood when it was drawn last. */
  private drawn: { lv: number; grade: number } | undefined;
  /**
   * The step that the button currently offers, so that the cost checked and the request sent match
   * what is on screen.
   */
  private rise: Rise | undefined;
  private readonly raising = this.scope.asking<string>();
  private refresh: EffectSprite | undefined;
  private endEntry: (() => void) | undefined;
  private endSlide: (() => void) | undefined;

  protected override onOpen(): void {
    super.onOpen();
    const { view, scope } = this;
    view.list.itemRender = PlaneManageRow;
    scope.tap(view.btn_streng, this.raise);
    scope.tap(view.btn_detail, this.openDetail);
    scope.listen(app.planeMgr, EngineEvent.CHANGE, this.update);
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.updateCost);
    this.showList();
  }

  protected override onClose(): void {
    this.endEntry?.();
    this.endSlide?.();
    this.refresh?.destroy();
    this.refresh = undefined;
    // Clears the plane that was shown, so that it is not taken for the current one when the panel
    // opens again.
    this.leave();
    super.onClose();
  }

  /** Goes back from a plane to all of them; false if they are shown already. */
  goBack(): boolean {
    if (!this._cur_plane) return false;
    this.showList();
    return true;
  }

  private leave(): void {
    this._cur_plane = this.drawn = this.rise = undefined;
  }

  private update(): void {
    if (this._cur_plane) this.setPlaneInfo(this._cur_plane);
    else this.updateList();
  }

  // All planes.

  private showList(): void {
    const { view } = this;
    // Must come before a plane is chosen again: with drawn empty, the first drawing of a plane is
    // not mistaken for a rise.
    this.leave();
    view.box_detail.visible = false;
    view.box_list.visible = true;
    this.updateList();
    // Stops a slide still in progress before the cells are moved again.
    this.endSlide?.();
    this.endSlide = slideInCells(view.list, SLIDE_LATER, SLIDE_STEP);
  }

  private updateList(): void {
    const { view } = this;
    const planes = app.planeMgr.getSortedPlanes();
    view.list.array = planes.map((plane) => ({ plane, choose: this.choose }));
    // The sum over all planes counts for every attribute alike, so it is formatted once and used
    // for all five.
    const total = `+${TextHelper.sampleNum(totalBonus(planes))}`;
    for (const type of TYPES) {
      view[`txt_lv_attr_${type}`].text = getAttrTetByType(type);
      view[`image_attr_${type}`].skin = view[`image_lv_attr_${type}`].skin = getSkinByAttrType(type);
      view[`txt_attr_${type}`].text = total;
    }
  }

  /**
   * An arrow function, since the rows call it as a property of their data.
   */
  private readonly choose = (plane: PlaneRecord): void => {
    const { view } = this;
    this._cur_plane = plane;
    view.box_list.visible = false;
    view.box_detail.visible = true;
    this.endEntry?.();
    this.endEntry = riseIn(view.box_attr, [view.box_act_0, view.box_pri, view.box_act_1]);
    this.setPlaneInfo(plane);
  };

  // One of them.

  private setPlaneInfo(plane: PlaneRecord): void {
    const { view, drawn } = this;
    const { planeId, temp, lv, grade } = plane;
    if (!temp) return;
    // Only a plane drawn before can have risen. A new star opens the upgrade page and flashes; a
    // new level just flashes. From level 4 to 5 at the same grade, hasStar is false and shine
    // still runs.
    const hasStar = !!drawn && drawn.grade !== grade;
    if (hasStar) app.open(PageId.PLANE_UPGRADE_PAGE, planeId);
    if (hasStar || (drawn && drawn.lv !== lv)) this.shine();
    // Stored after the comparison, and as copied numbers, because update passes the same record
    // again and its own fields would not tell the old state.
    this.drawn = { lv, grade };
    // Opening the detail counts as having seen the plane, which takes the mark for new planes off
    // its row.
    if (!app.clientDataRemoteMgr.getPlaneNewBit(planeId)) app.clientDataRemoteMgr.setPlaneNewBit(planeId);

    view.txt_name.text = temp.name;
    view.txt_lv.text = `Lv.${lv}`;
    view.txt_desc.text = temp.describe;
    view.txt_load_add.text = loadText(temp);
    showPlane(view, { temp, lv, grade });
    showPrivileges(view, plane, [view.txt_pri_name_0, view.txt_pri_name_1]);
    view.image_no_pri.visible = temp.privilege.length === 0;
    this.showRise(plane);
    this.updateCost();
  }

  private showRise(plane: PlaneRecord): void {
    const { view } = this;
    const rise = riseOf(plane);
    const { isStar, isLast } = rise;
    this.rise = rise;
    const needed = isStar || isLast ? 0 : app.planeMgr.checkQiyeLimit(plane.lv);
    // The company level holds back levels but not stars, so it is asked only when a level is next.
    // Anything above 0 hides the button and the cost and shows the level needed instead.
    view.box_upgrade.visible = isStar;
    view.box_lv_attr.visible = !isStar;
    view.btn_streng.visible = view.box_cost.visible = !isLast && !needed;
    view.btn_streng.label = isStar ? '升 阶' : '升 级';
    view.image_max_grade.visible = isLast;
    view.box_limit.visible = needed > 0;
    view.txt_limit.text = StringUtil.substitute(LIMIT, needed);
    if (isStar) {
      const { grade } = plane;
      showStars(view.view_upgrade_star_0, plane);
      showStars(view.view_upgrade_star_1, plane, grade + 1);
      view.txt_upgrade_all_0.text = bonusText(levelBonus(plane) + starBonus(plane));
      // Passes the next grade to see the bonus in advance. With 20 from the level, 0 from grade 0
      // and 5 from grade 1, the two texts are made from 20 and 25.
      view.txt_upgrade_all_1.text = bonusText(levelBonus(plane) + starBonus(plane, grade + 1));
      return;
    }
    for (const type of TYPES)
      view[`txt_lv_attr_val_${type}`].text = `+${TextHelper.sampleNum(bonusOf(plane))}`;
  }

  private updateCost(): void {
    const cost = this.rise?.cost;
    // At the last level the cost may be empty; the labels are then left as they are.
    if (cost?.length) showPrice(this.view.image_cost, this.view.txt_cost, cost);
  }

  private shine(): void {
    // Created at the first rise and used again for later ones, until onClose destroys it.
    this.refresh ??= this.view.box_attr.addChild(new EffectSprite(EffectTable.EFFECT_REFRESH));
    this.refresh.blendMode = 'add';
    this.refresh.position.set(flash.x, flash.y);
    this.refresh.scale.set(flash.scale);
    this.refresh.play();
  }

  private raise(): void {
    const { _cur_plane: plane, rise } = this;
    if (!plane || !rise || !app.itemMgr.checkItemCount(rise.cost)) return;
    const { planeId, lv, grade } = plane;
    // The key describes the state that the request starts from, so it differs once the rise has
    // arrived: plane 3 at level 10 and grade 1 gives "3 10 1", and after a level "3 11 1".
    this.raising.askNext(`${planeId} ${lv} ${grade}`, () => {
      if (rise.isStar) app.network.call_aircraft_star(planeId);
      else app.network.call_aircraft_level(planeId);
    });
  }

  private openDetail(): void {
    const kind = this._cur_plane?.planeId ?? 0;
    app.open(PageId.PLANE_DETAIL_PAGE, kind);
  }
}
