import type { Skeleton } from '../../engine/animation/Skeleton';
import { SkeletonTemplate } from '../../engine/animation/SkeletonTemplate';
import { EngineEvent } from '../../engine/events/EngineEvent';
import { loader } from '../../engine/load/Loader';
import { RefAsset } from './RefAsset';

/** A skeleton, of which any number of figures can be built once it has been loaded. */
export class TempletAsset extends RefAsset {
  private readonly templet = new SkeletonTemplate();
  private atlas: RefAsset | undefined;

  static override Get(address: string): TempletAsset {
    const url = loader.format(address);
    return (RefAsset._refMap.get(url) as TempletAsset) ?? RefAsset.start(new TempletAsset(url));
  }

  buildArmature(mode = 0): Skeleton {
    return this.templet.buildArmature(mode);
  }

  protected override init(): void {
    this.templet.once(EngineEvent.COMPLETE, this, this.onTemplet);
    this.templet.load(this.url);
  }

  protected override destroy(): void {
    if (!this.atlas) {
      this.templet.destroy();
      return;
    }
    // Others may hold the atlas too: it goes by its own count.
    this.atlas.release();
    super.destroy();
  }

  private onTemplet(): void {
    this.atlas = RefAsset.Get(this.templet.data?.atlas ?? '');
    this.atlas?.retain();
    this.complete();
  }
}
