import { clock } from '../../engine/time/Clock';
import { Vec2 } from '../path/Vec2';
import { shakeAt } from './shake';

interface Point {
  x: number;
  y: number;
}

/** Which part of a map can be seen. Map units are pixels of its background; scene units begin at the edge of the view. */
export class SceneCamera {
  /** What the camera looks at. Whoever moves this point moves the camera. Without one nothing can be seen. */
  focusPos: Point | undefined;

  /** The size of the view in map units. */
  width = 800;
  height = 600;
  /** What a tall screen shows of the map above the view. */
  marginTop = 0;
  map_width_px = 0;
  map_height_px = 0;

  /** The part of the map that can be seen. */
  bufferLeft = 0;
  bufferTop = 0;
  bufferWidth = 0;
  bufferHeight = 0;
  /** How far a map that is smaller than the view is moved to its middle. */
  bufferOffsetX = 0;
  bufferOffsetY = 0;

  private shockTime = Number.NEGATIVE_INFINITY;
  private isWeakShock = false;

  /** `adaptiveOffset` is what the screen shows below the height that pages are designed for. */
  setSize(width: number, height: number, adaptiveOffset = 0): void {
    this.width = width;
    this.height = height + adaptiveOffset;
  }

  setMapSize(width: number, height: number): void {
    this.map_width_px = width;
    this.map_height_px = height;
  }

  /** Once a frame, before anything is drawn. The view stays on the map wherever the focus goes. */
  update(): void {
    const { width, height, map_width_px, map_height_px, focusPos } = this;
    this.bufferWidth = Math.min(width, map_width_px);
    this.bufferHeight = Math.min(height, map_height_px);
    this.bufferOffsetX = Math.max((width - map_width_px) / 2, 0);
    this.bufferOffsetY = Math.max((height - map_height_px) / 2, 0);
    this.bufferLeft = edgeOf(focusPos?.x, this.bufferWidth, map_width_px);
    this.bufferTop =
      edgeOf(focusPos?.y, this.bufferHeight, map_height_px, this.marginTop) + this.shockOffsetY;
  }

  getScenePxByCellX(x: number): number {
    return x - this.bufferLeft + this.bufferOffsetX;
  }
  getScenePxByCellY(y: number): number {
    return y - this.bufferTop + this.bufferOffsetY;
  }
  getCellXByScene(x: number): number {
    return x + this.bufferLeft - this.bufferOffsetX;
  }
  getCellYByScene(y: number): number {
    return y + this.bufferTop - this.bufferOffsetY;
  }

  lookIn(x: number, y: number): boolean {
    const [right, down] = [x - this.bufferLeft, y - this.bufferTop];
    return right >= 0 && right <= this.bufferWidth && down >= 0 && down <= this.bufferHeight;
  }

  /** Where to look so that a place comes to the middle, as far as the map reaches. */
  targetFor(x: number, y: number): Vec2 {
    return new Vec2(
      Math.min(x, this.map_width_px - this.bufferWidth / 2),
      Math.min(y, this.map_height_px - this.bufferHeight / 2),
    );
  }

  /** Shakes the ground, unless it still shakes. */
  shock(isWeak = false): void {
    if (shakeAt(clock.now - this.shockTime) !== undefined) return;
    this.shockTime = clock.now;
    this.isWeakShock = isWeak;
  }

  shockStop(): void {
    this.shockTime = Number.NEGATIVE_INFINITY;
  }

  private get shockOffsetY(): number {
    return shakeAt(clock.now - this.shockTime, this.isWeakShock) ?? 0;
  }
}

const edgeOf = (focus = Number.NaN, size: number, mapSize: number, first = 0): number =>
  Math.min(Math.max(focus - size / 2, first), mapSize - size);
