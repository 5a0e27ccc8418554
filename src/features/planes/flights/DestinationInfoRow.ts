/*
 * Shows the details of one destination: the planes it asks for, the flying time, the rewards and
 * the flights left today. `onCreate` builds the cells and the listeners once, and `setData` then
 * fills the same parts for whichever destination is given. Whether planes are listed decides the
 * layout, as the rest of the row moves up when there are none.
 */
import { app } from '../../../core/app';
import { EngineEvent, type PointerInput } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemTipGrid } from '../../../ui/page/cells/ItemTipGrid';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { itemPicture } from '../../../ui/popups/purchase/itemPicture';
import { flightsOf, hoursOf } from '../flightRules';
import { planePicture } from '../showPlane';

/**
 * Numbers of the cards in the view, `view_plane_0` to `view_plane_2`, not places in the hangar.
 */
const PLANES = [0, 1, 2] as const;
const CELLS = [0, 1, 2, 3] as const;
/** The row of cells stands in the middle. */
const [EDGE, HALF] = [24, 36];
/** Without planes to show, the rest moves up into their room. */
const [BELOW_PLANES, ON_TOP] = [132, 14];

/** What a flight to a destination takes, and what can be had there. */
export class DestinationInfoRow extends ItemViewBase {
  override readonly viewName = 'component.TingJiPingT_TJP2UI';
  private cells: readonly ItemTipGrid[] = [];
  /**
   * The button is hooked up once and looks here at each tap, so a later `setData` replaces the
   * callback without a second listener.
   */
  private confirm: (() => void) | undefined;

  protected override onCreate(): void {
    const { view, scope } = this;
    this.cells = CELLS.map((i) => new ItemTipGrid(view[`view_item_${i}`]));
    // The row makes these cells itself, so it also has to destroy them when its scope ends.
    scope.add(() => {
      for (const cell of this.cells) cell.destroy();
    });
    scope.tap(view.btn_sure, () => this.confirm?.());
    // A click inside the row must not reach the nodes around it.
    view.listen(EngineEvent.CLICK, this, (event: PointerInput) => event.stopPropagation());
  }

  /** `confirm` runs when the player wants to go on. */
  setData(destination: number, confirm: () => void): void {
    // This is the id in the table, which counts from 1, unlike the places of the orders.
    const row = TemplateStore.getTjp_mapTempById(destination);
    this.confirm = confirm;
    if (!row) return;
    const { view } = this;
    this.showPlanes(row.have_load);
    // 95 minutes read as 1.5 hours: 95 / 6 is cut to 15, then divided by 10.
    view.txt_fly.text = `派遣时间:${hoursOf(row.time)}小时`;
    this.cells.forEach((cell, i) => {
      const item = row.reward_show[i];
      cell.viewUI.visible = !!item;
      if (item) cell.setData(item, 0);
    });
    // Each missing cell shifts the box by half a cell. Four rewards give 24, two give 24 + 36 * 2
    // = 96. The cap keeps a longer list from pushing it further left than 24.
    view.box_item.x = EDGE + HALF * (CELLS.length - Math.min(row.reward_show.length, CELLS.length));
    const [extra, count] = row.extra_reward;
    view.image_extra.skin = itemPicture(extra);
    view.txt_extra.text = `X${count}`;
    const { left, total } = flightsOf(app.player);
    view.txt_times.text = `今日可派遣${left}/${total}`;
  }

  private showPlanes(kinds: readonly number[]): void {
    const { view } = this;
    const isLimited = kinds.length > 0;
    view.image_bg_0.visible = isLimited;
    view.image_bg_1.visible = !isLimited;
    view.box_planes.visible = isLimited;
    view.box_rest.y = isLimited ? BELOW_PLANES : ON_TOP;
    for (const i of PLANES) {
      const row = TemplateStore.getTjp_planTempById(kinds[i] ?? 0);
      const card = view[`view_plane_${i}`];
      card.visible = !!row;
      // The name lies outside the card, so hiding the card is not enough and the text is emptied
      // before the loop goes on.
      view[`txt_name_${i}`].text = row?.name ?? '';
      if (!row) continue;
      const plane = app.planeMgr.getPlaneById(row.id);
      card.image_plane.skin = planePicture(row);
      card.image_non.visible = !plane;
      // This follows the map and not the end time, so a plane that is back but still has its map
      // set is shown as in use.
      card.image_using.visible = !!plane && plane.map !== 0;
    }
  }
}
