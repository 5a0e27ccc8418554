/*
 * Keeps at most one glow effect on a box. Showing it twice changes nothing, and a record that is
 * not golden destroys it, so one instance can serve records one after another.
 */
import { EffectTable } from '../../../core/assets/EffectTable';
import type { Box } from '../../../engine';
import { EffectSprite } from '../../../ui/effects/EffectSprite';

/** The glow around the cover of a golden record. */
export class GoldCover {
  private glow: EffectSprite | undefined;

  constructor(
    private readonly box: Box,
    private readonly x: number,
    private readonly y: number,
    private readonly size: number,
  ) {}

  show(isGold: boolean): void {
    if (!isGold) {
      this.clear();
      return;
    }
    // A running glow goes on instead of starting anew.
    if (this.glow) return;
    this.glow = this.box.addChild(new EffectSprite(EffectTable.MUSIC_GOLD));
    this.glow.blendMode = 'add';
    this.glow.scaleBoth(this.size);
    this.glow.position.set(this.x, this.y);
    this.glow.play(true);
  }

  clear(): void {
    this.glow?.destroy();
    this.glow = undefined;
  }
}
