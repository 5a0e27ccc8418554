/*
 * Draws one bullet as a single image and hands its burst to the shared effects. The image is used
 * again and again: `init` dresses it and puts it on the layer, `place` moves it, `clear` only
 * takes it off, and `destroy` ends it for good.
 */
import { app } from '../../../core/app';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { type Box, Image } from '../../../engine';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { HitEffects } from './HitEffects';
import type { BulletShow } from './ShootingBullet';

/** Shows a bullet on its way. */
export class BulletFigure implements BulletShow {
  private readonly image = new Image();

  constructor(
    private readonly layer: Box,
    private readonly effects: HitEffects,
  ) {
    // Position, rotation and burst all refer to the middle of the picture.
    this.image.anchorX = this.image.anchorY = 0.5;
  }

  /**
   * The shorter side, so it depends on the picture that `init` has set.
   */
  get size(): number {
    return Math.min(this.image.width, this.image.height);
  }

  init(fireType: number, angle: number): void {
    const { image } = this;
    image.skin = `${AssetPath.ui}youxizhongxin/zidan_${fireType}.png`;
    image.angle = angle;
    this.layer.addChild(image);
  }

  place(x: number, y: number): void {
    this.image.position.set(x, y);
  }

  /**
   * The image stays on the layer until `clear`.
   */
  boom(): void {
    const { image, effects } = this;
    app.soundMgr.playSound(SoundMgr.SOUND_70);
    effects.burst(image.x, image.y);
  }

  clear(): void {
    this.image.removeSelf();
  }

  destroy(): void {
    this.image.destroy();
  }
}
