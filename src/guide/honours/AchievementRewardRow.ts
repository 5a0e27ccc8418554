/*
 * Draws one level of the achievements, with either its reward or, once claimed, the mark that
 * replaces it.
 */
import type { Row } from '../../templates/rows';
import { ItemViewBase } from '../../ui/page/ItemViewBase';
import { isLevelClaimed } from './achievements';

/** What a level of the achievements brings. */
export class AchievementRewardRow extends ItemViewBase {
  override readonly viewName = 'component.RenWuT_CJJLYLUI';

  override set dataSource(level: Row<'tb_achievement_target'> | undefined) {
    if (!level) return;
    const { txt_desc, image_get, box_reward } = this.view;
    const isDone = isLevelClaimed(level);
    txt_desc.text = `荣誉等级达到Lv.${level.id}`;
    image_get.visible = isDone;
    box_reward.visible = !isDone;
    this.updateGridView(level.reward);
  }

  protected override onCreate(): void {
    // Sets up the two cells that `updateGridView` fills whenever a level is set.
    this.initGridView('item{0}', 0, 2);
  }
}
