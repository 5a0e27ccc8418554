import { MathUtil } from '../../core/math/MathUtil';
import { StringUtil } from '../../core/text/StringUtil';
import { Image, tween } from '../../engine';
import { AssetPath } from '../registry/AssetPath';

const SKIN = `${AssetPath.ui}tongyong/tu_yinfu{0}.png`;
const BREATH = 200;

/** A note of music that flies across the screen, and breathes meanwhile. */
export class MusicNoteImage extends Image {
  constructor() {
    super();
    this.anchorX = 0.5;
    this.anchorY = 0.5;
  }

  /** Makes it a new note. Without a skin it is one of four, and stands upright. */
  init(scale = 1, skin = ''): void {
    this.clear();
    this.scaleBoth(scale);
    this.skin = skin || StringUtil.substitute(SKIN, MathUtil.randomRange(1, 4));
    this.angle = skin ? MathUtil.randomRange(0, 180) : 0;
    this.breathe();
  }

  clear(): void {
    tween.clearAll(this);
  }

  protected override onDestroy(): void {
    this.clear();
    super.onDestroy();
  }

  private breathe(): void {
    tween.to(this, { alpha: 0.5 }, BREATH);
    tween.to(this, { alpha: 1 }, BREATH, 'linear', () => this.breathe(), BREATH);
  }
}
