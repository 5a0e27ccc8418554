import { EngineEvent } from '../events/EngineEvent';
import { EventDispatcher } from '../events/EventDispatcher';
import { Handler } from '../events/Handler';
import { loader } from '../load/Loader';
import { Skeleton } from './Skeleton';
import type { SkeletonData } from './skeletonData';

/** A skeleton file from which any number of figures are built. Fires `COMPLETE` when it is there, or has failed. */
export class SkeletonTemplate extends EventDispatcher {
  data: SkeletonData | undefined;
  /** Whether the file could not be loaded: figures stay empty then. */
  hasFailed = false;
  private address = '';

  get isReady(): boolean {
    return this.data !== undefined;
  }

  load(address: string): void {
    this.address = address;
    loader.load(address, Handler.create(this, this.loadPictures), null, 'json');
  }

  /** A figure that stands as the file describes it; it plays what it is told to. */
  buildArmature(_mode = 0): Skeleton {
    return new Skeleton(this.data);
  }

  /** Lets go of the file and its pictures. */
  destroy(): void {
    this.offAll();
    const { atlas } = this.data ?? {};
    this.data = undefined;
    for (const address of [this.address, atlas]) {
      if (!address) continue;
      loader.cancelLoad(address, this);
      loader.clearRes(address);
    }
  }

  private loadPictures(data?: SkeletonData): void {
    if (data?.atlas) loader.load(data.atlas, Handler.create(this, this.complete, [data]), null, 'atlas');
    else this.complete(data);
  }

  private complete(data?: SkeletonData): void {
    this.data = data;
    this.hasFailed = data === undefined;
    this.event(EngineEvent.COMPLETE, this);
  }
}
