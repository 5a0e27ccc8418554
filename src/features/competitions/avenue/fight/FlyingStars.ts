import { clock, type Sprite } from '../../../../engine';
import { FloatNumberManager } from '../../../../ui/effects/FloatNumberManager';

/** They are drawn 15 milliseconds further in every 18. */
const PACE = 15 / 18;

/** Numbers and stars that fly over a fight. */
export class FlyingStars {
  readonly numbers: FloatNumberManager;

  constructor(private readonly layer: Sprite) {
    FloatNumberManager.onResComplete();
    this.numbers = new FloatNumberManager(layer.graphics);
  }

  /** One frame more. */
  draw(ms = clock.delta): void {
    this.layer.graphics.clear();
    this.numbers.onDraw(ms * PACE);
  }

  clear(): void {
    this.numbers.clear();
    this.layer.graphics.clear();
  }
}
