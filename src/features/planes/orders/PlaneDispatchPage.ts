/*
 * Lists the planes that may take a flight and announces the chosen one as an event of the plane
 * manager. `onOpen` fixes the candidates once from the kinds set before; later clicks change only
 * `selected`, and the list is filled again from both. The notice about a privilege is a single
 * child of the page, which is destroyed before another one is made.
 */
import { app } from '../../../core/app';
import { EngineEvent, Handler, type PointerInput } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';
import { PlaneSkillRow } from '../flights/PlaneSkillRow';
import { PlaneMgr } from '../PlaneMgr';
import type { PlaneRecord } from '../PlaneRecord';
import { planeAssets, planeNames } from '../showPlane';
import { PlanePickRow } from './PlanePickRow';

/** Where what is told of a privilege ends, and how far it hangs below the upper edge of its row. */
const skillPlace = { right: 500, step: 70, y: 420 };

/** Lets the player choose a plane for a flight. Whoever asked hears it from the manager. */
export class PlaneDispatchPage extends PageBase {
  override readonly viewName = 'TingJiPing_PXFJUI';
  protected override _asset = planeAssets;
  private kinds: readonly number[] = [];
  private planes: readonly PlaneRecord[] = [];
  private selected: PlaneRecord | undefined;
  private skill: PlaneSkillRow | undefined;

  /** The kinds that may fly there; none for all. */
  setData(kinds: readonly number[]): void {
    this.kinds = kinds;
  }

  protected override onOpen(): void {
    const { view, scope, kinds } = this;
    // Only planes with `map` 0 are offered. An empty `kinds` lets all of these through, while [1,
    // 4] leaves just those two kinds.
    this.planes = app.planeMgr
      .getSortedPlanes()
      .filter(({ map, planeId }) => map === 0 && (!kinds.length || kinds.includes(planeId)));
    view.txt_planes.text = planeNames(kinds);
    view.view_empty.visible = this.planes.length === 0;
    view.list.itemRender = PlanePickRow;
    view.list.selectEnable = false;
    view.list.mouseHandler = Handler.create(this, this.onRow);
    scope.tap(view.btn_sure, this.confirm);
    this.showRows();
  }

  private showRows(): void {
    // Rows learn of the selection only through their data, so a change of `selected` needs new
    // entries for the whole list.
    this.view.list.array = this.planes.map((plane) => ({
      plane,
      isSelected: plane === this.selected,
      tell: this.showSkill,
    }));
  }

  private onRow({ type }: PointerInput, index: number): void {
    this.hideSkill();
    // Whatever the pointer does on a row hides the notice, but only a click on an index that has a
    // plane selects it.
    if (type !== EngineEvent.CLICK || !this.planes[index]) return;
    this.selected = this.planes[index];
    this.showRows();
  }

  /**
   * An arrow function, because rows call it through their data and not on the page.
   */
  private readonly showSkill = (row: PlanePickRow, plane: PlaneRecord, privilege: number): void => {
    const { view } = this;
    this.hideSkill();
    this.skill = view.addChild(new PlaneSkillRow());
    this.skill.setData(plane, privilege);
    // Takes the corner of the row in coordinates of the list. The right edge is fixed, at 500 for
    // privilege 0 and 570 for privilege 1, so the width has to be subtracted, and it is read after
    // the notice is filled.
    const { y } = view.list.toLocal({ x: 0, y: 0 }, row);
    const right = skillPlace.right + skillPlace.step * privilege;
    this.skill.position.set(right - this.skill.view.width, y + skillPlace.y);
  };

  private hideSkill(): void {
    this.skill?.destroy();
    this.skill = undefined;
  }

  private confirm(): void {
    // Without a selection the page closes and no event goes out.
    if (this.selected) app.planeMgr.event(PlaneMgr.PLANE_SEL_PLANE, this.selected.planeId);
    this.close();
  }
}
