import { EngineEvent } from '../../engine/events/EngineEvent';
import type { Handler } from '../../engine/events/Handler';
import { loader } from '../../engine/load/Loader';
import { RefAsset } from './RefAsset';

/** Holds a list of files, as a page does while it is open. */
export class AssetGroupLoader {
  private _list: RefAsset[] = [];
  private _handler: Handler | undefined;

  /**
   * Holds these files in place of those before. The handler runs when all have been loaded: within this call,
   * if they are already.
   */
  load(addresses?: readonly string[] | null, handler?: Handler | null): void {
    this.clear();
    this._handler = handler ?? undefined;
    for (const address of addresses ?? []) {
      const asset = RefAsset.Get(address);
      if (!asset) continue;
      asset.retain();
      this._list.push(asset);
      if (!asset.parseComplete) asset.on(EngineEvent.COMPLETE, this, this.check);
    }
    this.check();
  }

  release(address: string, immediate = false): void {
    const url = loader.format(address);
    this.drop((asset) => asset.url === url, immediate);
  }

  /** Lets go of everything; a handler that still waits never runs. */
  clear(immediate = false): void {
    this._handler = undefined;
    this.drop(() => true, immediate);
  }

  setIntoCache(addresses: readonly string[]): void {
    this.load(addresses);
  }

  private check(): void {
    const handler = this._handler;
    if (!handler || this._list.some((asset) => !asset.parseComplete)) return;
    this._handler = undefined;
    handler.run();
  }

  private drop(matches: (asset: RefAsset) => boolean, immediate: boolean): void {
    const gone = this._list.filter(matches);
    this._list = this._list.filter((asset) => !matches(asset));
    for (const asset of gone) {
      asset.off(EngineEvent.COMPLETE, this, this.check);
      asset.release(immediate);
    }
  }
}
