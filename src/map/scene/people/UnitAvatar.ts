/*
 * Draws a person of the map from the state of his unit. The constructor starts loading the atlas
 * of his folder; once it is there, `update` loads new frames when pose or direction changes, and
 * at each call it also copies place and visibility and shows the current frame. Subclasses hook in
 * through `move` and `onSkin`.
 */
import { app } from '../../../core/app';
import { AssetGroupLoader } from '../../../core/assets/AssetGroupLoader';
import { Handler, Image } from '../../../engine';
import { CityMap } from '../../CityMap';
import { countSortScore } from '../../camera/depth';
import type { Creature } from '../../units/Creature';
import { AssetFrameAnimation } from '../frames/AssetFrameAnimation';
import { SceneAvatar } from '../SceneAvatar';
import type { SceneLayers } from '../SceneLayers';
import { type PersonKind, skinOf } from './frameSets';

/** Somebody who walks on the map: takes place, direction and pose from the unit. */
export class UnitAvatar<Person extends Creature = Creature> extends SceneAvatar {
  readonly node = new Image();
  protected readonly frames = new AssetFrameAnimation();
  private readonly assets = new AssetGroupLoader();
  protected readonly size: number;
  private isReady = false;
  /**
   * Pose and direction last drawn; any value other than -1 counts as a change.
   */
  private action = -1;
  private faceto = -1;

  constructor(
    readonly unit: Person,
    protected readonly layers: SceneLayers,
    private readonly kind: PersonKind,
    /** The folder of the pictures, which is the name of their atlas too. */
    private readonly folder: string,
    size = 1,
  ) {
    super();
    this.size = size * layers.pictureScale;
    this.mouseEnabled = true;
    // This outlasts later loads, since a new list resets the speed but not the loop.
    this.frames.loop = true;
    this.assets.load([`custom_atlas/${folder}.atlas`], Handler.create(this, this.onAssets, null, true));
  }

  /** Draws people in some parts of the map half transparent. */
  set alpha(alpha: number) {
    if (this.node.alpha !== alpha) this.node.alpha = alpha;
  }

  update(elapsed: number): void {
    const { unit, node, frames } = this;
    const { action, toward, isHidden, pos } = unit;
    if (node.visible === isHidden) node.visible = !isHidden;
    // Until the atlas is there the change is not recorded, so the first update afterwards still
    // sees it. Drawn earlier, the pose would find no pictures and not be tried again.
    if (this.isReady && (action !== this.action || toward !== this.faceto)) this.updateSkin(action, toward);
    if (pos.x !== this.pos.x || pos.y !== this.pos.y) this.move(pos.x, pos.y);
    frames.update(elapsed);
    const { texture } = frames;
    if (texture && texture !== node.texture) {
      node.texture = texture;
      // The pivot is the middle of the lower edge, so the feet stay on the place even when frames
      // differ in size: 80 by 120 gives (40, 120).
      node.pivot.set(texture.width / 2, texture.height);
    }
  }

  override hitTest(x: number, y: number): boolean {
    // `size` is used instead of the node's scale, which is negative when mirrored. With a picture
    // of 80 by 120, size 0.5 and feet at (100, 300), x must lie between 80 and 120, and y above
    // 240 and up to 300.
    const { node, pos, size } = this;
    const { width, height } = node;
    return (
      this.mouseEnabled &&
      node.visible &&
      Math.abs(x - pos.x) < (width * size) / 2 &&
      y <= pos.y &&
      y > pos.y - height * size
    );
  }

  /** A finger has left the person. */
  override onMouseUp(x: number, y: number): boolean {
    if (!this.hitTest(x, y)) return false;
    app.mapManager.event(CityMap.CLICK_UNIT, this.unit);
    return true;
  }

  override clear(): void {
    this.assets.clear();
    this.frames.clear();
    super.clear();
  }

  protected move(x: number, y: number): void {
    this.pos.x = x;
    this.pos.y = y;
    this.node.position.set(x, y);
    // The drawing order depends on the place, so it is counted again with each move.
    this.sortScore = countSortScore(x, y, this.unit.map?.conf?.tiled);
  }

  private updateSkin(action: number, toward: number): void {
    this.action = action;
    this.faceto = toward;
    const skin = skinOf(this.kind, action, toward);
    // Without a skin the old frames stay, and it is not looked up again until the next change.
    if (!skin) return;
    // Loading sets the speed back to 1, so it is kept here and restored.
    const { animationSpeed } = this.frames;
    this.frames.load(`${this.folder}/${skin.frames}`);
    this.frames.animationSpeed = animationSpeed;
    this.node.scale.set(skin.isMirrored ? -this.size : this.size, this.size);
    this.onSkin(action, toward);
  }

  /** The person takes another pose, or looks elsewhere. */
  protected onSkin(_action: number, _toward: number): void {}

  private onAssets(): void {
    this.isReady = true;
  }
}
