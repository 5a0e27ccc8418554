/*
 * Lists the rows of `tb_rank` with the rewards and the hall of each, marks the team's own grade
 * and scrolls to it. The page hands the whole table to the list, which passes one grade to each
 * `RacingGradeRow`.
 */
import { app } from '../../../core/app';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { PageBase } from '../../../ui/page/PageBase';
import { RewardRow } from '../../../ui/page/services/RewardRow';
import { showDivision } from '../../social/rankings/showDivision';
import { showProgress } from './league';

const CELLS = 3;
const SCROLL = { delay: 500, ms: 200 };

/** What a grade brings when the team leaves it, and on each day. */
class RacingGradeRow extends ItemViewBase {
  override readonly viewName = 'component.QiangCheWeiT_DWYLUI';
  private rewards: readonly RewardRow[] = [];

  protected override onCreate(): void {
    // Two groups of three cells: the first starts at `view_item0`, the second at `view_item3`.
    this.rewards = [0, CELLS].map((from) => new RewardRow(this.view, 'view_item{0}', from, CELLS));
  }

  override set dataSource(grade: Row<'tb_rank'> | null) {
    if (!grade) return;
    const { view } = this;
    // An `open_parking` of 0 means no hall. The label is then emptied, as a reused row may still
    // hold the name from another grade.
    const hall = grade.open_parking ? TemplateStore.getParkingTempById(grade.open_parking) : null;
    showDivision(view.view_rank, grade.id);
    view.image_now.visible = grade.id === app.carMgr.GetMountDuanWei();
    view.label_hall.text = hall ? `解锁展厅:${hall.name}` : '';
    view.box_reward.visible = grade.reward.length > 0;
    view.label_none.visible = grade.reward.length === 0;
    // Updated even with an empty list, for the same reason: the row may have shown another grade.
    this.rewards[0].update(grade.reward);
    this.rewards[1].update(grade.day_award);
  }
}

/** All grades of the league. */
export class CarRacingGradePreviewPage extends PageBase {
  override readonly viewName = 'QiangCheWei_DWYLUI';
  protected override _asset = [];

  protected override onOpen(): void {
    const { view, scope } = this;
    view.list.itemRender = RacingGradeRow;
    view.list.array = TemplateStore.data.tb_rank;
    showProgress(view);
    // Grades count from 1 and the list from 0, so grade 5 scrolls to index 4. The move starts half
    // a second after opening.
    scope.play([[SCROLL.delay, () => view.list.tweenTo(app.carMgr.GetMountDuanWei() - 1, SCROLL.ms)]]);
  }
}
