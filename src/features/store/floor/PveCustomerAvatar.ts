/*
 * Puts a walking `Creature` on the screen as an animated picture with an optional thought bubble.
 * `update` measures the time since the former call, moves animation and creature on by it, and
 * then draws into the layer it is given. The frames depend on the asset and on whether he walks or
 * stands, and they may arrive after the first calls. Size and texture are remembered from the last
 * drawing and serve `hitTest` as well. `clear` must be called at the end, since timers and loaded
 * assets are held here.
 */
import { Matrix, type Texture } from 'pixi.js';
import { AssetGroupLoader } from '../../../core/assets/AssetGroupLoader';
import { Handler, type Sprite, textures, timer } from '../../../engine';
import { clock } from '../../../engine/time/Clock';
import { HitAreaObject } from '../../../map/camera/HitAreaObject';
import type { SceneCamera } from '../../../map/camera/SceneCamera';
import { FrameAnimation } from '../../../map/scene/frames/FrameAnimation';
import type { Creature } from '../../../map/units/Creature';
import { customerFrames, type Movement } from './customerFrames';

const SCALE = 0.45;
const HOP = 250;
const NEXT_BUBBLE = 600;
/** From here to there on the screen somebody is drawn. */
const [LEFT, RIGHT] = [-100, 800];
const mirror = new Matrix();

/** A customer as he is drawn: takes place and direction from somebody who walks. */
export class PveCustomerAvatar extends HitAreaObject {
  private readonly assets = new AssetGroupLoader();
  private readonly frames = new FrameAnimation<Texture>();
  private action: Movement = 1;
  private isMirrored = false;
  private hasFrames = false;
  private time: number | undefined;
  private bubble: Texture | undefined;
  private bubblePath = '';
  private width = 0;
  private height = 0;
  private texture: Texture | undefined;

  constructor(
    readonly creature: Creature,
    readonly asset: string,
    private readonly camera: SceneCamera,
    isLoaded = false,
  ) {
    super();
    this.frames.loop = true;
    if (!isLoaded)
      this.assets.load(
        [`res/atlas/effect/yuangong/${asset}.atlas`],
        Handler.create(this, this.setFrames, null, true),
      );
  }

  get x(): number {
    return this.creature.pos.x;
  }
  get y(): number {
    return this.creature.pos.y;
  }

  /** Moves on by the time since the last call, and draws. */
  update(_step: number, layer: Sprite): void {
    // The time comes from the clock and not from `_step`. The first call, or the first after
    // `rest`, counts as 0, so he is drawn without moving.
    const elapsed = this.time === undefined ? 0 : clock.now - this.time;
    this.time = clock.now;
    if (elapsed > 0) this.move(elapsed);
    this.draw(layer);
  }

  /** The time until the next call does not count: he has stood still. */
  rest(): void {
    this.time = undefined;
  }

  private move(elapsed: number): void {
    const { creature, frames } = this;
    const action = creature.isMoving ? 0 : 1;
    // As long as no frames have been found, they are asked for again at each step, even when the
    // movement stays the same.
    if (action !== this.action || !this.hasFrames) {
      this.action = action;
      this.setFrames();
    }
    this.isMirrored = creature.toward === 0 || creature.toward === 3;
    frames.update(elapsed);
    // The creature counts in seconds, the animation above in milliseconds.
    creature.update(elapsed / 1000);
  }

  private draw(layer: Sprite): void {
    const { texture } = this.frames;
    const x = this.camera.getScenePxByCellX(this.x);
    const y = this.camera.getScenePxByCellY(this.y);
    if (!texture || x < LEFT || x > RIGHT) return;
    if (texture !== this.texture) {
      this.texture = texture;
      this.width = texture.width * SCALE;
      this.height = texture.height * SCALE;
    }
    const { width, height, isMirrored, bubble } = this;
    // The picture reaches a little below his position. A texture 300 high is drawn 135 high,
    // `feet` is 131.4, and so its lower edge lies 3.6 under `y`.
    const feet = height - 8 * SCALE;
    // Mirroring draws leftwards from the origin, which therefore moves to the right edge. At width
    // 90 both cases cover `x - 45` to `x + 45`.
    mirror.set(isMirrored ? -1 : 1, 0, 0, 1, isMirrored ? x + width / 2 : x - width / 2, y - feet);
    layer.graphics.drawTexture(texture, 0, 0, width, height, mirror);
    if (bubble)
      layer.graphics.drawTexture(
        bubble,
        x - (width * SCALE) / 2,
        y - height - (bubble.height * SCALE - 8 * SCALE),
      );
  }

  // What he thinks, in a bubble over his head.

  setHead1(path: string): void {
    // `PveCustomer` sets the same thought on call after call, and this spares the texture lookup
    // each time.
    if (path === this.bubblePath) return;
    this.bubblePath = path;
    this.bubble = textures.get(path) ?? undefined;
  }
  clearHead(): void {
    this.bubblePath = '';
    this.bubble = undefined;
  }
  /** One bubble after the other, beginning with the last of the list, which is used up. */
  setHead(paths: string[]): void {
    const path = paths.pop();
    if (path) this.setHead1(path);
    if (paths.length > 0) timer.once(NEXT_BUBBLE, this, this.setHead, [paths]);
  }

  /** Hops, and after a while walks straight to a place. */
  delayGo(delay: number, x: number, y: number): void {
    // He can't be tapped from here on, as nothing in this class makes him sensitive again.
    this.mouseEnabled = false;
    this.creature.jump(HOP);
    timer.once(delay, this, () => this.creature.moveToPath([x, y]));
  }

  override hitTest(x: number, y: number): boolean {
    const { width, height } = this;
    const [left, top] = [this.x - width / 2, this.y - height + 8 * SCALE];
    return this.mouseEnabled && x >= left && x <= left + width && y >= top && y <= top + height;
  }

  clear(): void {
    // Waiting bubbles and delayed walks go first, so that none of them reaches an avatar that has
    // been cleared.
    timer.clearAll(this);
    this.assets.clear();
    this.frames.clear();
    this.clearHead();
    this.texture = undefined;
    this.offAll();
  }

  private setFrames(): void {
    const frames = customerFrames(this.asset, this.action);
    this.hasFrames = frames.length > 0;
    this.frames.textures = frames;
  }
}
