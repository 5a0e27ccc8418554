import { tween, type ViewOf } from '../../../engine';
import { DigitClock } from '../park/DigitClock';

const LAST_SECONDS = 6;

/** The time that is left, and the last seconds large in the middle. */
export class GameClock {
  private isCounting = false;
  private readonly digits: DigitClock;

  constructor(private readonly view: ViewOf<'YouXiZhongXinUI'>) {
    this.digits = new DigitClock(view);
  }

  /** Writes only what has changed: it is asked in every frame. */
  show(left: number): void {
    if (left < 0) return;
    const second = Math.floor(left);
    const { box_Clock, clip_Clock } = this.view;
    const isCounting = left <= LAST_SECONDS;
    if (isCounting !== this.isCounting) box_Clock.visible = this.isCounting = isCounting;
    if (!this.digits.show(second) || !isCounting) return;
    clip_Clock.value = `${second}`;
    tween.clearAll(box_Clock);
    box_Clock.scaleBoth(1.8);
    tween.to(box_Clock, { scaleX: 1, scaleY: 1 }, 300, 'sineOut');
  }

  hide(): void {
    this.digits.reset();
    this.view.box_Clock.visible = this.isCounting = false;
  }
}
