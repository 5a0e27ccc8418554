import { TextHelper } from '../../../core/text/TextHelper';
import { clock, type Label, tween } from '../../../engine';

/** The label pulses a little shorter than its number rolls, and so ends in its own size. */
const PULSE = 780;

/** A label with an amount of money. After a change the number rolls to the new amount, and the label pulses. */
export class MoneyLabel {
  /** What the label shows now. */
  value = 0;
  private pulse = 0;

  constructor(
    private readonly label: Label,
    private readonly rollTime: number,
    private readonly rollSpeed: number,
  ) {
    // It pulses around its middle and stays where it is.
    const { width, height } = label;
    label.anchorX = 0.5;
    label.anchorY = 0.5;
    label.x += width / 2;
    label.y += height / 2;
  }

  show(amount: number): void {
    this.value = amount;
    this.label.text = TextHelper.sampleNum(amount);
  }

  rollTo(amount: number, delay: number): void {
    this.stop();
    this.pulse = 0;
    tween.to(this, { value: amount }, this.rollTime, 'sineOut', undefined, delay, () => this.step());
  }

  stop(): void {
    tween.clearAll(this);
  }

  private step(): void {
    this.pulse += clock.delta;
    this.show(this.value);
    const isOver = this.pulse >= PULSE;
    this.label.scaleBoth(isOver ? 1 : 1 + 0.3 * Math.abs(Math.sin((this.rollSpeed * this.pulse) / 1000)));
  }
}
