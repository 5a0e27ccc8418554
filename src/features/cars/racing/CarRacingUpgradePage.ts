/*
 * Shows the grade that the player's team now has, with the reward that came with it in a row of
 * cells that is cleared again on closing.
 */
import { app } from '../../../core/app';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { RewardRow } from '../../../ui/page/services/RewardRow';
import { showDivision } from '../../social/rankings/showDivision';

const CELLS = 4;

/** The team has reached another grade. */
export class CarRacingUpgradePage extends PageBase {
  override readonly viewName = 'QiangCheWei_DWTSUI';

  protected override onOpen(): void {
    const { view, scope } = this;
    const grade = app.carMgr.GetMountDuanWei();
    // The reward stands in the row of the grade below: at grade 3 it is read from row 2. Without
    // such a row the list is empty and its box stays hidden.
    const reward = TemplateStore.getRankTempById(grade - 1)?.reward ?? [];
    const cells = new RewardRow(view, 'view_item{0}', 0, CELLS, true);
    scope.add(() => cells.clear());
    showDivision(view.view_rank, grade);
    view.box_reward.visible = reward.length > 0;
    cells.update(reward);
  }
}
