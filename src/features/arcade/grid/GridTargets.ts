/*
 * Shows which target comes next and swaps it for another when the points reach it. check compares
 * the target of the points with the one shown and starts a timed change, during which further
 * checks update just the text. At its end onSettled lets the owner check again.
 */
import { timer, tween, type ViewOf } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { GridRewardCell } from './GridRewardCell';
import { rewardOf, targetOf } from './score';

const [LEAVES, CHANGES, IS_BACK] = [500, 700, 900];
const FADE = 200;

/** The points that bring the next reward, and what that is. */
export class GridTargets {
  private shown = 0;
  private isChanging = false;

  constructor(
    private readonly view: ViewOf<'JieZouDaShi_YXUI'>,
    private readonly difficulty: number,
  ) {
    view.list_MB.itemRender = GridRewardCell;
    this.fill(0, 0);
  }

  check(points: number): void {
    const { label_MBScore, image_state, box_MB } = this.view;
    label_MBScore.text = `${points}分`;
    const target = targetOf(points);
    if (target === this.shown || this.isChanging) return;
    this.isChanging = true;
    label_MBScore.visible = false;
    image_state.visible = true;
    // The old box fades from 500 to 700 ms, is filled anew while unseen at 700, and is back at
    // 900.
    timer.once(LEAVES, this, () => tween.to(box_MB, { alpha: 0 }, FADE));
    timer.once(CHANGES, this, () => {
      this.fill(target, points);
      tween.to(box_MB, { alpha: 1 }, FADE);
    });
    timer.once(IS_BACK, this, () => {
      this.isChanging = false;
      this.onSettled?.();
    });
  }

  /** More may have been reached meanwhile. */
  onSettled: (() => void) | undefined;

  clear(): void {
    timer.clearAll(this);
    tween.clearAll(this.view.box_MB);
  }

  /** Once all targets are reached, the last one stays. */
  private fill(target: number, points: number): void {
    const { label_MB, label_MBScore, image_state, list_MB } = this.view;
    const row = TemplateStore.getJz_rewardTempById(target + 1);
    // Set even when there is no row: otherwise each check after the last target would begin
    // another change.
    this.shown = target;
    if (!row) return;
    label_MB.text = `目标: ${row.grade_need}分`;
    label_MBScore.text = `${points}分`;
    label_MBScore.visible = true;
    image_state.visible = false;
    list_MB.array = GridRewardCell.read(rewardOf(target, this.difficulty));
  }
}
