import { TextHelper } from '../../../../core/text/TextHelper';
import { type Label, type ProgressBar, timer, tween } from '../../../../engine';
import { NumberRoller } from '../../../../ui/page/tools/NumberRoller';
import type { Target } from './choices';

/** From one level or stage to the next. */
const SEGMENT = 300;

/** How a kind of growth is counted. */
export interface Scale {
  readonly last: number;
  /** What it takes to leave a level or a stage. */
  need(grade: number): number;
}

/**
 * Shows how far a collection would come. The bar climbs there one level after another; it goes back at once. Where it
 * stands on its way says nothing about what has been chosen.
 */
export class GrowthBar {
  private grade = 0;
  private exp = 0;

  constructor(
    private readonly bar: ProgressBar,
    private readonly label: Label,
    private readonly scale: Scale,
    private readonly passed: (grade: number) => void,
  ) {}

  show({ grade, exp }: Target): void {
    const { bar, label, scale } = this;
    this.stop();
    this.grade = grade;
    this.exp = exp;
    const isFull = grade >= scale.last;
    const need = scale.need(grade);
    bar.value = isFull ? 1 : shareOf(exp, need);
    label.text = isFull ? '满级' : `${exp}/${need}`;
    this.passed(grade);
  }

  climb(target: Target): void {
    const { bar, label, scale } = this;
    this.stop();
    const isPassing = this.grade < target.grade;
    const isFull = this.grade >= scale.last;
    const need = scale.need(isFull ? scale.last : this.grade);
    const exp = isPassing || isFull ? need : target.exp;
    NumberRoller.runNum_1(label, this, this.exp, exp, SEGMENT, `{0}/${TextHelper.sampleNum(need)}`);
    tween.to(bar, { value: shareOf(exp, need) }, SEGMENT);
    timer.once(SEGMENT, this, () => {
      if (!isPassing) {
        this.show(target);
        return;
      }
      this.grade++;
      this.exp = 0;
      bar.value = 0;
      this.passed(this.grade);
      this.climb(target);
    });
  }

  stop(): void {
    timer.clearAll(this);
    tween.clearAll(this.bar);
  }
}

const shareOf = (exp: number, need: number): number => (need > 0 ? Math.min(exp / need, 1) : 1);
