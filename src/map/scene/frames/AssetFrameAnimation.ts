import type { Texture } from 'pixi.js';
import { AssetGroupLoader } from '../../../core/assets/AssetGroupLoader';
import { Handler, textures } from '../../../engine';
import { FrameAnimation } from './FrameAnimation';

/** An animation from numbered pictures, with the atlases that hold them. */
export class AssetFrameAnimation extends FrameAnimation<Texture> {
  private assets: AssetGroupLoader | undefined;

  /**
   * Takes the pictures of a pattern such as "maps/part/flag_{0}.png", from `start` up to the first that is missing;
   * without a placeholder it is the one picture. Given atlases are loaded first, and held until the next call.
   */
  load(pattern: string, atlases?: readonly string[], start = 1): void {
    this.clear();
    if (!atlases) {
      this.textures = framesOf(pattern, start);
      return;
    }
    this.assets = new AssetGroupLoader();
    this.assets.load(atlases, Handler.create(this, this.onAssets, [pattern, start], true));
  }

  override clear(): void {
    super.clear();
    this.assets?.clear();
    this.assets = undefined;
  }

  private onAssets(pattern: string, start: number): void {
    const { playing } = this;
    this.textures = framesOf(pattern, start);
    if (playing) this.play();
  }
}

/** The loaded pictures of a pattern. */
export function framesOf(pattern: string, start = 1): Texture[] {
  const frames: Texture[] = [];
  const isSingle = !pattern.includes('{0}');
  for (let n = start; !(isSingle && n > start); n++) {
    const texture = textures.get(pattern.replace('{0}', String(n)));
    if (!texture) break;
    frames.push(texture);
  }
  return frames;
}
