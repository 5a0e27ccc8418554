interface Digit {
  value: string;
}

interface DigitView {
  readonly clip_Time1: Digit;
  readonly clip_Time2: Digit;
  readonly clip_Time3: Digit;
  readonly clip_Time4: Digit;
}

/** The minutes and seconds of a game. It is asked in every frame, and writes only what has changed. */
export class DigitClock {
  private second = -1;

  constructor(private readonly view: DigitView) {}

  /** Returns whether that is another second than before. */
  show(second: number): boolean {
    if (second === this.second) return false;
    this.second = second;
    const { clip_Time1, clip_Time2, clip_Time3, clip_Time4 } = this.view;
    const minute = Math.floor(second / 60);
    clip_Time1.value = `${Math.floor(minute / 10)}`;
    clip_Time2.value = `${minute % 10}`;
    clip_Time3.value = `${Math.floor((second % 60) / 10)}`;
    clip_Time4.value = `${second % 10}`;
    return true;
  }

  reset(): void {
    this.second = -1;
  }
}
