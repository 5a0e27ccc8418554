import { clock, Image, timer } from '../../../engine';
import { AssetFrameAnimation } from './AssetFrameAnimation';

const FRAME_TIME = 1 / 12;

/** A light or cloud of dust that plays on the map and then is gone. Its middle stands at its place. */
export class PassingEffect extends Image {
  private readonly frames = new AssetFrameAnimation();
  private runTime = 0;

  constructor(
    pattern: string,
    atlas: string,
    /** How often it plays. */
    private readonly rounds = 1,
  ) {
    super();
    const { frames } = this;
    frames.baseFrameTime = FRAME_TIME;
    frames.loop = rounds > 1;
    frames.load(pattern, [atlas]);
    timer.frameLoop(1, this, this.next);
  }

  protected override onDestroy(): void {
    timer.clearAll(this);
    this.frames.clear();
    super.onDestroy();
  }

  private next(): void {
    const { frames } = this;
    frames.update(clock.delta);
    const { texture, totalTime } = frames;
    if (!texture) return;
    if (texture !== this.texture) {
      this.texture = texture;
      this.pivot.set(texture.width / 2, texture.height / 2);
    }
    this.runTime += clock.delta;
    if (this.runTime > totalTime * this.rounds) this.destroy();
  }
}
