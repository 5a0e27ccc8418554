import { EngineEvent } from '../../engine/events/EngineEvent';
import { EventDispatcher } from '../../engine/events/EventDispatcher';
import { Handler } from '../../engine/events/Handler';
import { loader } from '../../engine/load/Loader';
import { clock } from '../../engine/time/Clock';
import { loge } from '../log';

const SWEEP_EVERY = 1000;

/**
 * A file that several users hold together. It is loaded for the first and freed some time after the last has
 * let go. Fires `COMPLETE` when it has been loaded, in vain too, and `PROGRESS` when asked to.
 */
export class RefAsset extends EventDispatcher {
  static readonly GENRAL = 1;
  static readonly BUFFER = 2;
  static readonly TEMPLET = 3;
  /** Milliseconds that a file stays after its last user. */
  static readonly MAX_FREE_TIME = 5000;

  /** The assets of all kinds by formatted address. */
  protected static readonly _refMap = new Map<string, RefAsset>();
  private static _nextTimer = 0;

  addTimeOut = 0;
  protected _parseComplete = false;
  /** When the next sweep frees the asset; 0 while nothing is to happen. */
  protected _timeOut = 0;
  private _refCount = 0;

  constructor(
    readonly url: string,
    private readonly _isEventProgress = false,
  ) {
    super();
  }

  /** The asset of an address, which begins to load when it is new. */
  static Get(address: string, create = true, progressEvents = false): RefAsset | undefined {
    if (!address) return undefined;
    const url = loader.format(address);
    const known = RefAsset._refMap.get(url);
    if (known || !create) return known;
    const asset = new RefAsset(url, progressEvents);
    asset.addTimeOut = RefAsset.MAX_FREE_TIME;
    return RefAsset.start(asset);
  }

  static Set(url: string, asset: RefAsset): void {
    RefAsset._refMap.set(url, asset);
  }

  /** Frees what nobody has held or drawn for long enough; once a second, however often it is called. */
  static update(_elapsed?: number): void {
    if (clock.now < RefAsset._nextTimer) return;
    RefAsset._nextTimer = clock.now + SWEEP_EVERY;
    for (const [url, asset] of RefAsset._refMap) {
      if (asset._timeOut === 0 || clock.now <= asset._timeOut || asset.hasHeldParts()) continue;
      RefAsset._refMap.delete(url);
      asset.destroy();
    }
    loader.sweep((url) => RefAsset._refMap.has(url));
  }

  protected static start<T extends RefAsset>(asset: T): T {
    RefAsset._refMap.set(asset.url, asset);
    asset.init();
    return asset;
  }

  get parseComplete(): boolean {
    return this._parseComplete;
  }

  retain(): void {
    this._refCount++;
    this._timeOut = 0;
  }

  release(immediate = false): void {
    if (this._refCount <= 0) {
      loge('RefAsset release count is already zero', this.url);
      return;
    }
    this._refCount--;
    if (this._refCount > 0) return;
    if (immediate) this.checkNow();
    else this._timeOut = clock.now + this.addTimeOut;
  }

  /** Lets go for everyone. */
  forceMoveRef(): void {
    this._refCount = 0;
    this._timeOut = clock.now + this.addTimeOut;
  }

  /** Without a user the asset goes with the next sweep. */
  checkNow(): void {
    if (this._refCount === 0) this._timeOut = clock.now - 1;
  }

  protected init(): void {
    const progress = this._isEventProgress ? Handler.create(this, this.onProgress) : null;
    loader.load(this.url, Handler.create(this, this.onLoad, null, true), progress);
  }

  protected destroy(): void {
    loader.cancelLoad(this.url, this);
    loader.clearRes(this.url);
  }

  protected complete(): void {
    this._parseComplete = true;
    this.event(EngineEvent.COMPLETE);
  }

  private onProgress(part: number): void {
    this.event(EngineEvent.PROGRESS, part);
  }

  private onLoad(data: unknown): void {
    if (data === undefined) loge('RefAsset onComplete res is null', this.url);
    this.complete();
  }

  /** An atlas stays as long as somebody holds one of its pictures. */
  private hasHeldParts(): boolean {
    const parts = loader.getRes(this.url)?.frames;
    if (!(parts instanceof Map)) return false;
    return [...RefAsset._refMap.values()].some((asset) => asset._refCount > 0 && parts.has(asset.url));
  }
}
