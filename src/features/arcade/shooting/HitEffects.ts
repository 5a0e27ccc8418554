/*
 * Plays the short effects of shooting: a rising score and a spark that flies to the score display
 * for each hit, and a flash for bullets. Their nodes come from three pools, which take them from
 * the spare list or build them, and get them back when the effect ends. Clearing keeps the nodes
 * for later use, while destroying ends them for good.
 */
import type { PointData } from 'pixi.js';
import { type Box, Image, type Node, tween } from '../../../engine';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { ScorePointImage } from './ScorePointImage';
import { ShootingScoreItem } from './ShootingScoreItem';

/** Nodes that come and go all the time, kept for the next use. */
class Pool<T extends Node> {
  private readonly spare: T[] = [];
  private readonly used: T[] = [];

  constructor(
    private readonly layer: Box,
    private readonly make: () => T,
  ) {}

  /**
   * A reused node keeps the scale, alpha and angle of its last use, so whoever takes it has to set
   * these again.
   */
  take(x: number, y: number): T {
    const node = this.spare.pop() ?? this.make();
    this.used.push(node);
    node.position.set(x, y);
    return this.layer.addChild(node);
  }

  release(node: T): void {
    const place = this.used.indexOf(node);
    // A node that is not in use is ignored. Stored twice, it could be handed out for two effects
    // at once.
    if (place < 0) return;
    this.used.splice(place, 1);
    // A tween left running would go on moving the node in its next use.
    tween.clearAll(node);
    node.removeSelf();
    this.spare.push(node);
  }

  clear(): void {
    while (this.used.length) this.release(this.used[0]);
  }

  destroy(): void {
    this.clear();
    // Clearing has moved the used nodes here, so this loop reaches both kinds.
    for (const node of this.spare) node.destroy();
  }
}

const [APPEAR, WAIT, FLY] = [200, 50, 500];
const BURST = `${AssetPath.ui}youxizhongxin/tu_bao.png`;
/** The middle of a prize, and where its points begin to rise. */
const MIDDLE = { x: 67, y: 100 };
const POINTS = { x: -42, y: 20 };

/** What the player sees of shots and hits. */
export class HitEffects {
  private readonly scores: Pool<ShootingScoreItem>;
  private readonly sparks: Pool<ScorePointImage>;
  private readonly bursts: Pool<Image>;

  constructor(
    layer: Box,
    /** Where the score stands, as the layer counts it. */
    private readonly scorePoint: () => PointData,
  ) {
    this.scores = new Pool(layer, () => new ShootingScoreItem());
    this.sparks = new Pool(layer, () => new ScorePointImage());
    this.bursts = new Pool(layer, () => {
      const image = new Image(BURST);
      image.anchorX = image.anchorY = 0.5;
      image.blendMode = 'add';
      return image;
    });
  }

  showScore({ x, y }: PointData, points: number, isCritical: boolean): void {
    // For a hit at (100, 200) the score starts at (58, 220) and the spark at (167, 300).
    const score = this.scores.take(x + POINTS.x, y + POINTS.y);
    score.setData(isCritical, points, () => this.scores.release(score));
    const spark = this.sparks.take(x + MIDDLE.x, y + MIDDLE.y);
    const to = this.scorePoint();
    spark.setData(isCritical);
    spark.alpha = 0;
    tween.to(spark, { alpha: 1 }, APPEAR);
    const land = () => this.sparks.release(spark);
    // The flight waits for the 200 ms of fading in and 50 more, so the spark lands after 750 ms
    // and is released then.
    tween.to(spark, { x: to.x, y: to.y }, FLY, 'sineOut', land, APPEAR + WAIT);
  }

  /** A flash that grows and fades: where a bullet hits, or small at the muzzle. */
  burst(x: number, y: number, size = 1): void {
    const flash = this.bursts.take(x, y);
    flash.scaleBoth(0.3 * size);
    flash.angle = 360 * Math.random();
    flash.alpha = 1;
    tween.to(flash, { scaleX: 1.25 * size, scaleY: 1.25 * size }, 220, 'sineOut');
    // Fading starts at 120 ms and ends at 280, after the growth has finished at 220, so the
    // release cuts nothing short.
    tween.to(flash, { alpha: 0 }, 160, 'linear', () => this.bursts.release(flash), 120);
  }

  clear(): void {
    for (const pool of [this.scores, this.sparks, this.bursts]) pool.clear();
  }

  destroy(): void {
    for (const pool of [this.scores, this.sparks, this.bursts]) pool.destroy();
  }
}
