/*
 * Draws one Goal and passes taps back to it. The same row serves tasks and priced packs: the flags
 * is_get and is_complete, together with way and price, decide which button or mark is seen. The
 * goal is kept in a field because the tap handlers are bound once in onCreate, while the goal
 * changes with the data.
 */
import { app } from '../../../core/app';
import { gotoOrderPageByPath } from '../../../ui/display/ways';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { PageId } from '../../../ui/registry/PageId';
import type { Goal } from './goals';

const CELLS = 5;

/** A goal of the first weeks, or a pack, with what it brings. */
export class SevendayTaskRow extends ItemViewBase {
  override readonly viewName = 'activity.activity_c.QiRiZhuLi_T1UI';
  private goal: Goal | undefined;

  protected override onCreate(): void {
    this.initGridView('item_{0}', 0, CELLS);
    this.scope.tap(this.view.btn_get, () => this.goal?.take());
    this.scope.tap(this.view.btn_go, this.go);
  }

  override set dataSource(goal: Goal | null) {
    if (!goal) return;
    this.goal = goal;
    const { lab_desc, btn_get, btn_go, box_price, lab_price, image_limit, image_got, img_lost } = this.view;
    const { line, reward, is_complete, is_get, way, price } = goal;
    const isOpen = !is_get && !is_complete;
    lab_desc.innerHTML = line;
    this.updateGridView(reward);
    btn_get.visible = !is_get && is_complete;
    btn_get.label = price ? `￥${price.now}` : '领 取';
    // An open goal gets either the button that leads on or the limit mark, depending on whether it
    // has a way; 0 counts as none.
    btn_go.visible = isOpen && !!way;
    image_limit.visible = isOpen && !way;
    image_got.visible = is_get && !price;
    // A taken pack shows this mark, where a taken goal without a price shows image_got.
    img_lost.visible = is_get && !!price;
    box_price.visible = !!price;
    if (price) lab_price.text = `￥${price.before}`;
  }

  private go(): void {
    if (!this.goal?.way) return;
    gotoOrderPageByPath(this.goal.way);
    // The event window is closed after the jump, so that it does not stay open along with the page
    // the player was sent to.
    app.uiRoot.general.getPage(PageId.SEVENDAY_TARGET_PAGE)?.close();
  }
}
