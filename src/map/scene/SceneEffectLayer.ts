import { Box, EngineEvent, type Node, type Timeline } from '../../engine';
import type { SceneCamera } from '../camera/SceneCamera';

interface Point {
  readonly x: number;
  readonly y: number;
}

/** An effect that stays at a place of the map. */
interface SceneEffectPin {
  readonly pos: Point;
  readonly offsetX: number;
  readonly offsetY: number;
  readonly effect: Node;
}

/** Effects of the pages that play on the map. */
export class SceneEffectLayer extends Box {
  private pins: readonly SceneEffectPin[] = [];

  constructor(private readonly camera: SceneCamera) {
    super();
    this.mouseEnabled = false;
  }

  /** Plays the animation `ani1` of an effect at a place of the view. False if it has none. */
  playEffect(x: number, y: number, effect: Node & { ani1?: Timeline }, removeOnComplete = true): boolean {
    if (!effect.ani1) return false;
    effect.position.set(x, y);
    this.addChild(effect);
    if (removeOnComplete) effect.ani1.once(EngineEvent.COMPLETE, this, this.dropEffect, [effect]);
    effect.ani1.play(0, false);
    return true;
  }

  /** The same, but the effect moves with the map: it stays at `pos`. */
  playEffectInScreen(
    x: number,
    y: number,
    effect: Node & { ani1?: Timeline },
    removeOnComplete = true,
    pos?: Point,
    offsetX = 0,
    offsetY = 0,
  ): boolean {
    if (!this.playEffect(x, y, effect, removeOnComplete)) return false;
    const place = pos ?? { x: x + offsetX, y: y + offsetY };
    this.pins = [...this.pins, { pos: place, offsetX, offsetY, effect }];
    return true;
  }

  dropEffect(effect: Node): void {
    this.pins = this.pins.filter((pin) => pin.effect !== effect);
    effect.destroy();
  }

  update(): void {
    for (const { pos, offsetX, offsetY, effect } of this.pins)
      effect.position.set(
        this.camera.getScenePxByCellX(pos.x) + offsetX,
        this.camera.getScenePxByCellY(pos.y) + offsetY,
      );
  }

  clear(): void {
    this.pins = [];
    for (const effect of this.removeChildren()) effect.destroy();
  }
}
