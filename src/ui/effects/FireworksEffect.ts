/*
 * Plays a sound together with a fireworks effect, which is made at the first `Play` and started
 * over at later ones until `clear` destroys it.
 */
import { app } from '../../core/app';
import { EffectTable } from '../../core/assets/EffectTable';
import { SoundMgr } from '../../core/assets/SoundMgr';
import { Box } from '../../engine';
import { EffectSprite } from './EffectSprite';

/** Fireworks for a success. */
export class FireworksEffect extends Box {
  private effect: EffectSprite | undefined;

  Play(): void {
    app.soundMgr.playSound(SoundMgr.SOUND_41);
    this.effect ??= this.addChild(new EffectSprite(EffectTable.EFFECT_LIHUA));
    this.effect.play();
  }

  clear(): void {
    this.effect?.destroy();
    // Forgotten too, so that the next `Play` makes a new one.
    this.effect = undefined;
    this.removeSelf();
  }
}
