/*
 * Shows a bar that moves from the points before an action to those after it, and opens the fans
 * tab on a tap. It stays transparent until setData finds a running assessment. The tweens write
 * the value property, whose setter redraws bar and label at each step. Loading the module also
 * registers the class in rewardParts.
 */
import { app } from '../../../../core/app';
import { tween } from '../../../../engine';
import { ItemViewBase } from '../../../../ui/page/ItemViewBase';
import { PageId } from '../../../../ui/registry/PageId';
import { rewardParts } from '../../../../ui/rewards/rewardParts';
import { HuodongdatingPage } from '../HuodongdatingPage';
import { assessment, isAssessing, percent } from './points';

const STEP = 400;

/** How far what has just been done brings the next turn of the wheel. */
export class FansProgressBar extends ItemViewBase {
  override readonly viewName = 'HUD_HDJDUI';
  private reached = 0;

  protected override onCreate(): void {
    this.alpha = 0;
    this.scope.tap(this.view, this.openHall);
    this.scope.add(() => tween.clearAll(this));
  }

  setData(before: number, added: number): void {
    const all = assessment()?.bxjf;
    // A missing or zero total ends here, before anything is divided by it.
    if (!all || !isAssessing()) return;
    this.alpha = 1;
    this.value = before / all;
    const end = (before + added) / all;
    if (end >= 1) {
      // With a total of 100, 80 points before and 50 added run from 0.8 to 1 and, after a delay of
      // one step, on to 0.3.
      tween.to(this, { value: 1 }, STEP, 'sineOut');
      tween.to(this, { value: end - 1 }, STEP, 'sineOut', undefined, STEP);
    } else tween.to(this, { value: end }, 2 * STEP, 'sineOut');
  }

  private openHall(): void {
    // A reward that shows the bar would cover the page.
    app.uiRoot.topUnder.clearWay();
    app.open(PageId.HUODONGDATING, HuodongdatingPage.TAB_FANS);
  }

  get value(): number {
    return this.reached;
  }
  set value(value: number) {
    this.reached = value;
    const { pro, label_pro, sy } = this.view;
    // The bar stops at 1, while the label is given the uncapped share.
    pro.value = Math.min(value, 1);
    label_pro.text = percent(value);
    if (value > 1 && !sy.isPlaying) sy.play(0, true);
  }
}

rewardParts.fansBar = FansProgressBar;
