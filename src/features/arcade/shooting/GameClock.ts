import { tween, type ViewOf } from '../../../engine';

const LAST_SECONDS = 6;

/** The time that is left, and the last seconds large in the middle. */
export class GameClock {
  private second = -1;
  private isCounting = false;

  constructor(private readonly view: ViewOf<'YouXiZhongXinUI'>) {}

  /** Writes only what has changed: it is asked in every frame. */
  show(left: number): void {
    if (left < 0) return;
    const second = Math.floor(left);
    const { clip_Time1, clip_Time2, clip_Time3, clip_Time4, box_Clock, clip_Clock } = this.view;
    const isCounting = left <= LAST_SECONDS;
    if (isCounting !== this.isCounting) box_Clock.visible = this.isCounting = isCounting;
    if (second === this.second) return;
    this.second = second;
    const minute = Math.floor(second / 60);
    clip_Time1.value = `${Math.floor(minute / 10)}`;
    clip_Time2.value = `${minute % 10}`;
    clip_Time3.value = `${Math.floor((second % 60) / 10)}`;
    clip_Time4.value = `${second % 10}`;
    if (!isCounting) return;
    clip_Clock.value = `${second}`;
    tween.clearAll(box_Clock);
    box_Clock.scaleBoth(1.8);
    tween.to(box_Clock, { scaleX: 1, scaleY: 1 }, 300, 'sineOut');
  }

  hide(): void {
    this.second = -1;
    this.view.box_Clock.visible = this.isCounting = false;
  }
}
