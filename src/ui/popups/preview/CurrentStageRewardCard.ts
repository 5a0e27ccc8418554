/*
 * Draws one chest as a card of fixed height, in a wide or a narrow layout depending on whether the
 * chest has a text.
 */
import { ItemViewBase } from '../../page/ItemViewBase';
import { showLimit, showRewards } from './stageParts';
import type { Chest } from './stageRewards';

const WIDTH = 562;
const CELLS = 5;
const CELL = 96;
const GAP = 15;

/** The chest of a stage and what lies in it. */
export class CurrentStageRewardCard extends ItemViewBase {
  override readonly viewName = 'component.JLYl_T2UI';

  setData({ isNow, title, limit, reward, text }: Chest): void {
    const { view, scope } = this;
    // The preview page stacks its rows by this height.
    this.height = 474;
    view.image_title.skin = isNow ? 'ui/jiangliyulan/tu_kgjl2.png' : 'ui/jiangliyulan/tu_kgjl1.png';
    view.lab_title.text = title;
    view.lab_title_lv.text = '阶段要求';
    showLimit(view.lab_lv, limit);
    view.view_bx.img_bx.skin = 'ui/baoxiang/tu_bx2.png';
    const shown = showRewards(view, reward, CELLS, scope);
    // Centres the cells that are seen. Each takes 96 including a gap of 15, and the last gap does
    // not count: two cells are 177 wide, so the box begins at 192.5.
    view.box_reward.x = (WIDTH - (CELL * shown - GAP)) / 2;

    // With a text the chest makes room for it.
    view.lab_reward_tip.visible = !!text;
    view.lab_des.visible = !!text;
    view.lab_des.text = text ?? '';
    view.image_bg2.skin = text ? 'ui/jiangliyulan/tu_di1_2.png' : 'ui/jiangliyulan/tu_di1_1.png';
    view.image_bg1.x = text ? -96 : 69.5;
    view.view_bx.x = text ? 49 : 215.5;
    view.box_reward_info.y = text ? 293 : 285;
  }
}
