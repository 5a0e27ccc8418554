import { Matrix, type Texture } from 'pixi.js';
import { Sprite } from '../display/Sprite';
import { textures } from '../load/textures';
import { valueAt } from './keys';
import { type Played, Playhead } from './Playhead';
import type { BoneData, SkeletonAnimation, SkeletonData, SlotData } from './skeletonData';

const DEGREE = Math.PI / 180;

/** A bone as it stands now. */
class Bone {
  x = 0;
  y = 0;
  rot = 0;
  sx = 1;
  sy = 1;
  alpha = 1;
  /** From the bone to the figure. */
  readonly matrix = new Matrix();

  constructor(
    private readonly data: BoneData,
    private readonly parent: Bone | undefined,
  ) {}

  reset(): void {
    const { x, y, rot = 0, sx = 1, sy = 1, alpha = 1 } = this.data;
    this.x = x;
    this.y = y;
    this.rot = rot;
    this.sx = sx;
    this.sy = sy;
    this.alpha = alpha;
  }

  place(): void {
    const { matrix, parent } = this;
    const angle = this.rot * DEGREE;
    const cos = Math.cos(angle);
    const sin = Math.sin(angle);
    matrix.set(cos * this.sx, sin * this.sx, -sin * this.sy, cos * this.sy, this.x, this.y);
    if (!parent) return;
    matrix.prepend(parent.matrix);
    this.alpha *= parent.alpha;
  }
}

/** A place for a picture on a bone. */
class Slot {
  texture: Texture | undefined;
  private path: string | undefined;
  private readonly place = new Matrix();
  private readonly matrix = new Matrix();

  constructor(
    readonly data: SlotData,
    readonly bone: Bone,
    private readonly changed: () => void,
  ) {
    this.place.rotate((data.rot ?? 0) * DEGREE).translate(data.x, data.y);
    this.show(data.skin);
  }

  show(path: string): void {
    if (path === this.path) return;
    this.path = path;
    this.texture = undefined;
    textures.want(path, this, this.arrive);
  }

  wear(texture: Texture): void {
    this.path = undefined;
    textures.forget(this);
    this.texture = texture;
  }

  draw({ graphics }: Sprite): void {
    const { texture, bone } = this;
    if (!texture || bone.alpha <= 0) return;
    this.matrix.copyFrom(this.place).prepend(bone.matrix);
    const [width, height] = this.data.size ?? [texture.width, texture.height];
    graphics.drawTexture(texture, -width / 2, -height / 2, width, height, this.matrix, bone.alpha);
  }

  private arrive(texture: Texture): void {
    this.texture = texture;
    this.changed();
  }
}

/**
 * A figure built from a template. Its origin is between its feet; a negative `scaleX` mirrors it. Fires `LABEL` with
 * the name of each event of an animation, `COMPLETE` at the end of each round, and `STOPPED` when no other follows.
 */
export class Skeleton extends Sprite implements Played {
  private readonly bones: Bone[] = [];
  private readonly boneOf: Record<string, Bone> = {};
  private readonly slots: Slot[] = [];
  private readonly head = new Playhead(this, this);
  private current: SkeletonAnimation | undefined;
  private playedName = '';

  constructor(private readonly data?: SkeletonData) {
    super();
    this.mouseThrough = true;
    for (const bone of data?.bones ?? []) {
      const made = new Bone(bone, this.boneOf[bone.parent ?? '']);
      this.boneOf[bone.name] = made;
      this.bones.push(made);
    }
    const redraw = () => this.showTime(this.time);
    for (const slot of data?.slots ?? []) {
      const bone = this.boneOf[slot.bone];
      if (bone) this.slots.push(new Slot(slot, bone, redraw));
    }
    this.slots.sort((a, b) => (a.data.z ?? 0) - (b.data.z ?? 0));
    redraw();
  }

  /** Name of the animation that was played last. */
  get animation(): string {
    return this.playedName;
  }
  get animations(): string[] {
    return Object.keys(this.data?.animations ?? {});
  }
  /** Milliseconds in the animation. */
  get time(): number {
    return this.head.time;
  }
  get length(): number {
    return this.head.length;
  }
  get isPlaying(): boolean {
    return this.head.isPlaying;
  }
  /** Speed; 1 is that of the file. */
  get rate(): number {
    return this.head.rate;
  }
  set rate(value: number) {
    this.head.rate = value;
  }

  /**
   * Plays an animation from a time on, by its name or number. One that plays already goes on, unless it is forced to
   * begin anew. An unknown one ends what was played.
   */
  play(animation: string | number, loop?: boolean, force = true, start = 0): void {
    const name = typeof animation === 'number' ? this.animations[animation] : animation;
    const found = this.data?.animations[name];
    if (!force && this.isPlaying && name === this.playedName) return;
    this.playedName = name;
    if (!found) {
      this.head.stop();
      return;
    }
    this.current = found;
    this.head.length = found.length;
    this.head.marks = found.events ?? [];
    this.head.play(start, loop ?? found.loop);
  }

  pause(): void {
    this.head.stop();
  }
  resume(): void {
    if (this.current) this.head.resume();
  }

  /** Dresses a slot with a picture by path or with a texture; "" shows nothing there. */
  setSlotSkin(slot: string, skin: string | Texture): void {
    const found = this.slots.find(({ data }) => data.name === slot);
    if (typeof skin === 'string') found?.show(skin);
    else found?.wear(skin);
    this.showTime(this.time);
  }
  /** Shows one of the pictures that the file has for a slot. */
  showSlotSkinByIndex(slot: string, index: number): void {
    const found = this.slots.find(({ data }) => data.name === slot);
    if (found) this.setSlotSkin(slot, index === 0 ? found.data.skin : (found.data.skins?.[index - 1] ?? ''));
  }

  showTime(time: number): void {
    for (const bone of this.bones) bone.reset();
    if (this.current) {
      for (const { bone, property, keys } of this.current.tracks) {
        const moved = this.boneOf[bone];
        if (!moved) continue;
        const value = valueAt(keys, time);
        if (property === 'alpha') moved.alpha = value;
        else if (property === 'sx' || property === 'sy') moved[property] *= value;
        else moved[property] += value;
      }
    }
    for (const bone of this.bones) bone.place();
    this.graphics.clear();
    for (const slot of this.slots) slot.draw(this);
  }

  tell(event: string, name?: string): void {
    this.fire(event, name);
  }

  protected override measureWidth(): number {
    return this.data?.size[0] ?? 0;
  }
  protected override measureHeight(): number {
    return this.data?.size[1] ?? 0;
  }

  protected override onDestroy(): void {
    this.head.stop();
    for (const slot of this.slots) textures.forget(slot);
  }
}
