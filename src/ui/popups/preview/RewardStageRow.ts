/*
 * Draws one stage as a row that grows with its number of reward lines.
 */
import { ItemViewBase } from '../../page/ItemViewBase';
import { showLimit, showRewards } from './stageParts';
import type { Stage } from './stageRewards';

const HEAD = 73;
const LINE = 98;
const LINES = [0, 1, 2, 3, 4] as const;
const CELLS = 4;

/** A stage with what it gives, line by line. */
export class RewardStageRow extends ItemViewBase {
  override readonly viewName = 'component.JLYl_T3UI';

  setData({ isNow, caption = '当前段位', limit, lines }: Stage): void {
    const { view, scope } = this;
    // Two lines give 73 + 2 * 98 = 269, so the background is 273 high and the row 283; the preview
    // page places the next row by the latter.
    const height = HEAD + LINE * lines.length;
    view.img_now.visible = isNow;
    view.label_now.visible = isNow;
    view.label_now.text = caption;
    showLimit(view.lab_lv, limit);
    view.image_bg.height = height + 4;
    this.height = height + 14;
    for (const i of LINES) {
      const part = view[`view_${i}`];
      part.visible = i < lines.length;
      // A slot without a line has no data to read, so it is only hidden.
      if (!part.visible) continue;
      part.lab_lv.text = lines[i].name;
      showRewards(part, lines[i].reward, CELLS, scope);
    }
  }
}
