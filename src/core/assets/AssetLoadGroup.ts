/*
 * Keeps one hold on each address, so a file stays loaded until `clear` is called with the same
 * address. Progress is read from the assets themselves, and `CHANGE` only tells listeners to read
 * it again.
 */
import { EngineEvent } from '../../engine/events/EngineEvent';
import { EventDispatcher } from '../../engine/events/EventDispatcher';
import { RefAsset } from './RefAsset';
import { TempletAsset } from './TempletAsset';

/** Holds files of different kinds and counts how many are there. Fires `CHANGE` with each that comes. */
export class AssetLoadGroup extends EventDispatcher {
  private readonly _loadMap = new Map<string, RefAsset>();

  get totalCount(): number {
    return this._loadMap.size;
  }

  get loadCount(): number {
    return [...this._loadMap.values()].filter((asset) => asset.parseComplete).length;
  }

  /** `kind` is `RefAsset.GENRAL` or `RefAsset.TEMPLET`; nothing else is loaded. */
  load(address: string, kind: number): void {
    // A second load adds no hold, so a single `clear` is always enough.
    if (this._loadMap.has(address)) return;
    const asset =
      kind === RefAsset.TEMPLET
        ? TempletAsset.Get(address)
        : kind === RefAsset.GENRAL
          ? RefAsset.Get(address)
          : undefined;
    if (!asset) return;
    asset.retain();
    this._loadMap.set(address, asset);
    // A file that is already there counts at once but fires no `CHANGE`, so read `loadCount` after
    // loading too.
    if (!asset.parseComplete) asset.once(EngineEvent.COMPLETE, this, this.onLoad);
  }

  clear(address: string, immediate = false): void {
    const asset = this._loadMap.get(address);
    if (!asset) return;
    this._loadMap.delete(address);
    asset.off(EngineEvent.COMPLETE, this, this.onLoad);
    asset.release(immediate);
  }

  private onLoad(): void {
    this.event(EngineEvent.CHANGE);
  }
}
