/*
 * Plays a short splash on the top layer where the player taps. Sprites are made on demand up to a
 * fixed number and then reused: a finished one leaves the layer and waits in a pool for the next
 * tap.
 */
import { EffectTable } from '../../core/assets/EffectTable';
import { EngineEvent, type PointerInput } from '../../engine';
import { EffectSprite } from '../effects/EffectSprite';
import type { TopLayer } from './TopLayer';

const MOST = 5;

/** A small splash wherever the player taps. */
export class TapEffects {
  /**
   * Playing and idle sprites alike, so that destroying also reaches those off the layer.
   */
  private readonly players: EffectSprite[] = [];
  private readonly idle: EffectSprite[] = [];

  constructor(private readonly layer: TopLayer) {}

  show({ stageX, stageY }: PointerInput): void {
    const player = this.idle.pop() ?? this.create();
    if (!player) return;
    player.position.copyFrom(this.layer.globalToLocal({ x: stageX, y: stageY }));
    this.layer.addChild(player);
    player.play();
  }

  destroy(): void {
    for (const player of this.players) player.destroy();
  }

  private create(): EffectSprite | undefined {
    // While all five still play, a sixth tap shows nothing.
    if (this.players.length === MOST) return undefined;
    const player = new EffectSprite(EffectTable.EFFECT_YINDAO2, true);
    player.blendMode = 'add';
    player.listen(EngineEvent.COMPLETE, this, this.finish, [player]);
    this.players.push(player);
    return player;
  }

  private finish(player: EffectSprite): void {
    player.removeSelf();
    this.idle.push(player);
  }
}
