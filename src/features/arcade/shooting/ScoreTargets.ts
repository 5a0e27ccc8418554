/*
 * Shows the score, the next target with its rewards, and the celebration when a target is reached.
 * The server's target number drives it: the first one after a reset is simply displayed, and a
 * different one later means that the previous target was reached. setType has to run before
 * targets arrive, because it finds the highest number against which they are compared. Timers
 * owned by this object sequence the steps, so a reset can drop them together.
 */
import { app } from '../../../core/app';
import { readList } from '../../../core/readJson';
import { timer, tween, type ViewOf } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemTipGrid } from '../../../ui/page/cells/ItemTipGrid';
import type { Scope } from '../../../ui/page/Scope';

const TIPS_TIME = 3000;
const POP = 300;
const FRAME = 1000 / 24;
/** How long the player enjoys a target that he has reached. */
const REACHED = 2000;

/** The points of the game, the target that comes next, and what it brings. */
export class ScoreTargets {
  private readonly cells: readonly ItemTipGrid[];
  /**
   * -1 stands for nothing shown yet, so the first target counts as new; the score uses it
   * likewise, so that even 0 is written.
   */
  private target = -1;
  private last = 0;
  private score = -1;

  constructor(
    private readonly view: ViewOf<'YouXiZhongXinUI'>,
    private readonly scope: Scope<object>,
  ) {
    const { image_MBGrid1, image_MBGrid2, image_MBGrid3 } = view;
    this.cells = [image_MBGrid1, image_MBGrid2, image_MBGrid3].map((cell) => new ItemTipGrid(cell));
    // As wide as its digits: the unit follows them.
    view.label_MBScore.width = Number.NaN;
    // The reset comes first, so no timer or tween is left to touch the cells once they are
    // destroyed.
    scope.add(() => {
      this.reset();
      for (const cell of this.cells) cell.destroy();
    });
  }

  /** The highest target of a game type: with a number above it all are reached. */
  setType(type: number): void {
    const targets = TemplateStore.data.tb_jifen_reward.filter(({ jifen_type }) => jifen_type === type);
    // With ids 1 to 3 the highest is 3, and a target of 4 means that all are reached. A type
    // without rows gives 0.
    this.last = Math.max(0, ...targets.map(({ id }) => id));
  }

  reset(): void {
    const { view } = this;
    this.target = this.score = -1;
    timer.clearAll(this);
    for (const animation of [view.mubiao, view.mubiao_dj]) animation.stop();
    this.showReached(false);
    tween.clearAll(view.box_MBTips);
    view.box_MBTips.visible = false;
  }

  showScore(score: number): void {
    if (score === this.score) return;
    const { label_MBScore: points, image_fen: unit, box_MBScore: box } = this.view;
    this.score = score;
    points.value = `${score}`;
    // Centres digits and unit as one group: in a box of 200, digits of 90 and a unit of 30 start
    // at 40 and 130.
    points.x = (box.width - points.width - unit.width) / 2;
    unit.x = points.x + points.width;
  }

  /** The server names another target. */
  update(target: number): void {
    if (target === this.target) return;
    const isFirst = this.target === -1;
    this.target = target;
    if (isFirst) this.updateScoreTargetView();
    else this.changeScoreTargetView();
  }

  showTargetTips(): void {
    const { box_MBTips: box, label_MBTips: label } = this.view;
    const row = TemplateStore.getJifen_rewardTempById(this.target);
    // Past the highest target no row is needed; before that, a missing row shows no tip.
    if (!this.isLastPassed && !row) return;
    label.text = this.isLastPassed ? '已获得最高奖励' : `积分达${row?.grade_need}可获奖励`;
    box.visible = true;
    box.scaleBoth(0);
    tween.clearAll(box);
    tween.to(box, { scaleX: 1, scaleY: 1 }, POP, 'backOut');
    const hide = () => {
      box.visible = false;
    };
    // The delay includes the 300 ms of opening, so the tip stands at full size for 3000 ms.
    tween.to(box, { scaleX: 0, scaleY: 0 }, POP, 'backIn', hide, POP + TIPS_TIME);
  }

  private get isLastPassed(): boolean {
    return this.target > this.last;
  }

  private updateScoreTargetView(): void {
    const { view, isLastPassed, cells } = this;
    const rewards = readList<number>(app.player.GetYxzxJiFenReward());
    view.label_MB.visible = !isLastPassed;
    view.image_AwardSucc.visible = isLastPassed;
    view.box_MBAward.visible = !isLastPassed;
    const needed = TemplateStore.getJifen_rewardTempById(this.target)?.grade_need ?? 0;
    view.label_MB.text = `目标: ${needed}分`;
    cells.forEach((cell, i) => {
      // The list is flat, item and count in turn. From [101, 5, 102, 1] the second cell takes 102
      // and 1, and the third finds nothing and hides.
      const [item, count] = rewards.slice(2 * i);
      cell.visible = !!item;
      if (item) cell.setData(item, count, true);
    });
  }

  private changeScoreTargetView(): void {
    const { view, scope, isLastPassed } = this;
    // Drops the steps still waiting from an earlier target, which would otherwise end this
    // celebration too soon.
    timer.clearAll(this);
    this.showReached(true);
    scope.playOnce(view.mubiao, () => {
      // The box may have been hidden before the animation ended; the follow-up must not start
      // then.
      if (view.box_MBSucc.visible) view.mubiao_dj.play();
    });
    if (isLastPassed) {
      this.updateScoreTargetView();
      this.showTargetTips();
      timer.once(REACHED, this, this.showReached, [false]);
    } else timer.once(REACHED, this, this.turnOver);
  }

  private turnOver(): void {
    this.showReached(false);
    this.view.shuaxin.play(0, false);
    // Rewards change about 417 ms after the refresh animation starts and the tip follows at about
    // 667, so the tip speaks of the target already on display.
    timer.once(10 * FRAME, this, this.updateScoreTargetView);
    timer.once(16 * FRAME, this, this.showTargetTips);
  }

  private showReached(isReached: boolean): void {
    const { view } = this;
    view.box_MBSucc.visible = isReached;
    view.box_MBScore.visible = !isReached;
    if (!isReached) view.mubiao_dj.stop();
  }
}
