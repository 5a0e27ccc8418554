/** Shows pictures of a list in turn. */
export class FrameAnimation<Picture> {
  loop = false;
  playing = true;
  private list: readonly Picture[] = [];
  private index = 0;
  private runTime = 0;
  private seconds = 0.08;
  private slowness = 1;
  private backwards = false;

  /** A new list starts from its first picture, at the usual speed. */
  get textures(): readonly Picture[] {
    return this.list;
  }
  set textures(pictures: readonly Picture[]) {
    this.list = pictures;
    this.slowness = 1;
    this.index = 0;
    this.runTime = 0;
  }

  /** The picture to show now. */
  get texture(): Picture | undefined {
    return this.list[this.index];
  }
  get frameCurIdx(): number {
    return this.index;
  }

  /** Seconds that a picture lasts, before `animationSpeed` makes it last longer. */
  get baseFrameTime(): number {
    return this.seconds;
  }
  set baseFrameTime(seconds: number) {
    if (seconds === this.seconds) return;
    this.seconds = seconds;
    this.resume();
  }

  /** 1 is the usual speed, 2 is half of it. */
  get animationSpeed(): number {
    return this.slowness;
  }
  set animationSpeed(slowness: number) {
    if (slowness === this.slowness) return;
    this.slowness = slowness;
    this.resume();
  }

  get isBack(): boolean {
    return this.backwards;
  }
  set isBack(isBack: boolean) {
    if (isBack === this.backwards) return;
    this.backwards = isBack;
    this.resume();
  }

  get totalTime(): number {
    return this.frameTime * this.list.length;
  }

  /** Plays on from the current picture. */
  play(): void {
    this.playing = true;
    this.resume();
  }

  stop(): void {
    this.playing = false;
  }

  /** Pictures count from 1; beyond the last one is the last one. */
  gotoAndPlay(frame: number): void {
    this.show(frame);
    this.play();
  }
  gotoAndStop(frame: number): void {
    this.show(frame);
    this.stop();
  }

  update(ms: number): void {
    const { list, frameTime, totalTime } = this;
    if (!this.playing || list.length === 0) return;
    this.runTime += ms;
    if (this.runTime >= totalTime) {
      if (this.loop) this.runTime %= totalTime;
      else {
        this.runTime = totalTime;
        this.playing = false;
      }
    }
    const passed = Math.min(Math.floor(this.runTime / frameTime), list.length - 1);
    this.index = this.backwards ? list.length - 1 - passed : passed;
  }

  clear(): void {
    this.textures = [];
  }

  private get frameTime(): number {
    return 1000 * this.seconds * this.slowness;
  }

  private show(frame: number): void {
    this.index = Math.max(Math.min(frame, this.list.length) - 1, 0);
  }

  /** Another speed or direction goes on from the picture that is shown. */
  private resume(): void {
    const passed = this.backwards ? this.list.length - 1 - this.index : this.index;
    this.runTime = passed * this.frameTime;
  }
}
