/*
 * Draws one seated person from up to three looping animations: the body, the work on the desk and
 * a burning sign above. The constructor starts loading them and adds three images to nodes of the
 * caller, and update must then be called with the milliseconds passed, since nothing here runs by
 * itself. clear ends the animations, while the images stay with the nodes they were added to.
 */
import type { Texture } from 'pixi.js';
import { Image, type Node } from '../../../engine';
import { AssetFrameAnimation } from '../../../map/scene/frames/AssetFrameAnimation';
import { AssetPath } from '../../../ui/registry/AssetPath';

/** The pictures of somebody who sits at his desk, with his face or his back to the player. */
export const Facing = { FRONT: '7000{0}.png', BACK: '7100{0}.png' } as const;

const GUARD = 'baoan';
const PACE = 0.2;

const animation = (pattern: string, atlas?: string) => {
  const frames = new AssetFrameAnimation();
  frames.loop = true;
  frames.load(pattern, atlas ? [`custom_atlas/${atlas}.atlas`] : undefined);
  return frames;
};

/** One of the staff who works with zeal. */
export class StaffFigure {
  private readonly person: AssetFrameAnimation;
  private readonly work: AssetFrameAnimation | undefined;
  private readonly fire = animation('maps/part/status_icon_fire_{0}.png');
  private readonly body: Image;
  private readonly effect: Image;
  private readonly sign: Image;

  constructor(asset: string, facing: (typeof Facing)[keyof typeof Facing], place: Node, above: Node) {
    const folder = `${AssetPath.scene_avatar_worker}${asset}`;
    this.person = animation(`${folder}/${facing}`, folder);
    // The work is seen from the front alone. Someone with his back to the player has none, and his
    // effect image stays hidden.
    if (facing === Facing.FRONT) {
      const work = `scene/effect/${asset}Work1`;
      this.work = animation(`${work}/1000{0}.png`, work);
    }
    this.body = place.addChild(new Image());
    this.effect = above.addChild(new Image());
    this.sign = above.addChild(new Image());
    this.sign.position.set(10, -30);
    if (asset === GUARD) {
      for (const image of [this.body, this.effect]) image.position.set(-48, -32);
      // He stands, and is taller than those at their desks.
      this.sign.y = -80;
    }
  }

  update(ms: number): void {
    const { person, work, fire, body, effect, sign } = this;
    for (const frames of [person, work, fire]) {
      if (!frames) continue;
      // Set during update and compared first, so an animation that already has the pace is left
      // alone.
      if (frames.animationSpeed !== PACE) frames.animationSpeed = PACE;
      frames.update(ms);
    }
    // Person and sign appear together once both have a picture. The work is not waited for and
    // joins when its own picture is there.
    const isThere = !!person.texture && !!fire.texture;
    show(body, isThere ? person.texture : undefined);
    show(effect, isThere ? work?.texture : undefined);
    show(sign, isThere ? fire.texture : undefined);
  }

  clear(): void {
    this.person.clear();
    this.work?.clear();
    this.fire.clear();
  }
}

function show(image: Image, texture: Texture | undefined): void {
  // Without a texture the image is hidden and keeps its last one.
  image.visible = !!texture;
  if (texture) image.texture = texture;
}
