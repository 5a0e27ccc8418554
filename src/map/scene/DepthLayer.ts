import { Box } from '../../engine';
import { DepthSort } from '../camera/depth';
import type { SceneAvatar } from './SceneAvatar';

/** Draws avatars in the order of their depth. */
export class DepthLayer extends Box {
  /** The farthest first, as are the children. */
  readonly avatars: SceneAvatar[] = [];

  join(avatar: SceneAvatar): void {
    this.avatars.push(avatar);
    this.addChild(avatar.node);
  }

  /** False if the avatar is not here. */
  leave(avatar: SceneAvatar): boolean {
    const index = this.avatars.indexOf(avatar);
    if (index < 0) return false;
    this.avatars.splice(index, 1);
    this.removeChild(avatar.node);
    return true;
  }

  /** From one frame to the next hardly anybody changes place: looking at neighbours is enough. */
  arrange(): void {
    const { avatars } = this;
    for (let i = 1; i < avatars.length; i++) {
      const avatar = avatars[i];
      let place = i;
      for (; place > 0 && DepthSort(avatars[place - 1], avatar) > 0; place--)
        avatars[place] = avatars[place - 1];
      if (place === i) continue;
      avatars[place] = avatar;
      this.setChildIndex(avatar.node, place);
    }
  }
}
