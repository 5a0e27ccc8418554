import { Image } from '../../../engine';

/** A spark that carries points to the score. */
export class ScorePointImage extends Image {
  constructor() {
    super('scene/common/tu_lizi.png');
    this.anchorX = this.anchorY = 0.5;
  }

  setData(isBig: boolean): void {
    this.scaleBoth(isBig ? 1 : 0.5 + 0.3 * Math.random());
  }
}
