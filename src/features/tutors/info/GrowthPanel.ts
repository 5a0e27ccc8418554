/*
 * Shows what a tutor can do next in one of two boxes of the info page and fills in its gains and
 * cost. The page calls show on every refresh; show picks the box, and notes the time when the box
 * changes for the same tutor. The page asks isSettled before it sends a step, so the panel itself
 * only displays. It owns its cost cells, which destroy releases.
 */
import { app } from '../../../core/app';
import { clock, type ViewOf } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { CostItemGrid } from '../../../ui/page/cells/CostItemGrid';
import type { AttributePanel } from '../AttributePanel';
import { lessons } from '../growth';
import type { Tutor } from '../Tutor';

const MAX_COSTS = 3;
/** When another kind of step takes the place of the last one, a second tap is not meant for that. */
const SETTLE = 1000;

/** The next step of a tutor: another level or, once he has reached what his studies allow, another study. */
export class GrowthPanel {
  private readonly lesson: CostItemGrid;
  private readonly costs: readonly CostItemGrid[];
  private tutor: Tutor | undefined;
  private replacedAt = Number.NEGATIVE_INFINITY;

  constructor(
    private readonly view: ViewOf<'DaoShi_XQUI'>,
    private readonly attributes: AttributePanel,
  ) {
    this.lesson = new CostItemGrid(view.view_cost);
    this.costs = Array.from({ length: MAX_COSTS }, (_, i) => new CostItemGrid(view[`view_sz${i}`]));
  }

  /**
   * Starts out true, because replacedAt begins at minus infinity. After a switch at 5000, taps
   * count again from 6000.
   */
  get isSettled(): boolean {
    return clock.now - this.replacedAt >= SETTLE;
  }

  show(tutor: Tutor): void {
    const { box_level, box_study } = this.view;
    // A tutor who is at his maximum also gets the level box, which then shows the mark for it in
    // place of a cost.
    const isLevel = tutor.isjinxiu() || tutor.isJxMax;
    // Must come before the lines that store the tutor and set the boxes, since it compares with
    // what was shown last. Turning to another tutor does not start the wait.
    if (this.tutor === tutor && box_level.visible !== isLevel) this.replacedAt = clock.now;
    this.tutor = tutor;
    box_level.visible = isLevel;
    box_study.visible = !isLevel;
    if (isLevel) this.showLevel(tutor);
    else this.showStudy(tutor);
  }

  destroy(): void {
    for (const cell of [this.lesson, ...this.costs]) cell.destroy();
  }

  private showLevel(tutor: Tutor): void {
    const { view } = this;
    const { lv, szLv, isJxMax } = tutor;
    const need = tutor.getNeedExp();
    // At the maximum the bar is shown full, whatever experience is left over.
    const exp = isJxMax ? need : tutor.exp;
    this.attributes.showGains(isJxMax ? [] : tutor.getAddAttr(lv + 1));
    view.box_cost.visible = !isJxMax;
    view.image_max.visible = isJxMax;
    view.txt_lv.text = isJxMax ? `${lv}` : `${lv}/${TemplateStore.getDaoshi_shenzaoTempById(szLv)?.lv ?? lv}`;
    // A need of 0 counts as full and avoids a division by zero; surplus experience stops at 1, so
    // 150 of 100 still gives 1.
    view.pro.value = need > 0 ? Math.min(exp / need, 1) : 1;
    view.txt_exp.text = `${exp}/${need}`;
    // Without a lesson there is nothing to unpack below, and taking apart the missing first entry
    // would throw.
    if (isJxMax || lessons().length === 0) return;
    const [[item, gain]] = lessons();
    const [, count = 1] = app.tutorMgr.getJinXiuCost(tutor.id) ?? [];
    this.lesson.setData(item, count);
    view.txt_item.text = `经验+${gain}`;
  }

  private showStudy(tutor: Tutor): void {
    const { view } = this;
    const { lv, szLv, stars, isSzMax } = tutor;
    const isOpen = !isSzMax && tutor.isShenzao();
    this.attributes.showGains(tutor.getAddAttr(lv, szLv + 1, stars), true);
    view.image_sz_max.visible = isSzMax;
    view.box_sz_cost.visible = isOpen;
    view.txt_sz_limit.visible = !isSzMax && !isOpen;
    view.txt_sz_limit.text = `升至企业等级LV.${TemplateStore.getDaoshi_shenzaoTempById(szLv)?.level_limit ?? ''}可继续深造`;
    view.txt_sz0.text = `深造等级：${szLv}`;
    view.txt_sz1.text = `深造等级：${szLv + 1}`;
    const cost = tutor.getShenzaoItems();
    // The cost is a flat list of item and count in turn: [7, 2, 9, 5] fills cell 0 with two of
    // item 7 and cell 1 with five of item 9, and hides cell 2, as 4 < 4 fails.
    this.costs.forEach((cell, i) => {
      const isUsed = 2 * i < cost.length;
      cell.visible = isUsed;
      if (isUsed) cell.setData(cost[2 * i], cost[2 * i + 1]);
    });
  }
}
