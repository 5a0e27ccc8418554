import { loge } from './log';

/** An object that comes and goes so often that it is kept for its next use. */
export interface IPoolsObject {
  /** The same for every object of a class: the name of the class. */
  readonly poolName: string;
  /** Drops what the object refers to. */
  intoPool(...values: any[]): void;
  /** Prepares the object for its next use, the first one included. */
  outPool(...values: any[]): void;
  destroy?(): void;
}

type Class<T> = new (...args: any[]) => T;

const TRIM_EVERY = 60000;
const SPARE = 2;

/** The idle objects of one pool. The last one returned is the first handed out. */
class PoolBucket {
  private _list: IPoolsObject[] = [];
  /** Most objects left idle after a take since the last trim: that many were never needed at once. */
  private _maxSize = 0;
  /** Trims since the last take. */
  private _mask = 0;

  constructor(private readonly _key: string) {}

  push(object: IPoolsObject): void {
    if (!this._list.includes(object)) this._list.push(object);
    else if (ObjectPool.mold === ObjectPool.MOLD_DEBUG_STRICT)
      loge(`error: free IPoolsObject in pool ${this._key}`);
  }

  pull(): IPoolsObject | undefined {
    const object = this._list.pop();
    if (!object) return undefined;
    this._maxSize = Math.max(this._maxSize, this._list.length);
    this._mask = 0;
    return object;
  }

  adaptSize(): void {
    this._mask++;
    this.cut(this._maxSize + (this._mask < 3 ? SPARE : 0));
    this._maxSize = 0;
  }

  cut(size: number): void {
    for (const object of this._list.splice(size)) object.destroy?.();
  }
}

/** Idle objects by the name of their pool, trimmed once a minute to what was lately needed. */
// biome-ignore lint/complexity/noStaticOnlyClass: one pool for the whole run
export class ObjectPool {
  static readonly MOLD_DEBUG_STRICT = 0;
  static readonly MOLD_RELEASE_FAIL_SAFE = 1;
  /** Whether returning an object twice is reported or passed over. */
  static mold: 0 | 1 = ObjectPool.MOLD_RELEASE_FAIL_SAFE;

  private static readonly _pools = new Map<string, PoolBucket>();
  /** The pool of each class that has returned an object: class names do not survive the build. */
  private static readonly byClass = new WeakMap<object, PoolBucket>();
  private static _nextUpdateTime = 0;

  /** An idle object of the class or a new one; the extra values go to its `outPool`. */
  static malloc<T extends IPoolsObject>(
    type: Class<T>,
    constructorArgs?: readonly unknown[] | null,
    ...values: Parameters<T['outPool']>
  ): T {
    const object = (ObjectPool.byClass.get(type)?.pull() as T) ?? new type(...(constructorArgs ?? []));
    object.outPool(...values);
    return object;
  }

  /** Returns an object, to which nothing must refer any more. */
  static free(object: IPoolsObject): void {
    let bucket = ObjectPool._pools.get(object.poolName);
    if (!bucket) {
      bucket = new PoolBucket(object.poolName);
      ObjectPool._pools.set(object.poolName, bucket);
    }
    ObjectPool.byClass.set(object.constructor, bucket);
    object.intoPool();
    bucket.push(object);
  }

  static destory(poolName: string): void {
    ObjectPool._pools.get(poolName)?.cut(0);
  }

  static update(elapsed: number): void {
    if (ObjectPool._nextUpdateTime > 0) {
      ObjectPool._nextUpdateTime -= elapsed;
      return;
    }
    ObjectPool._nextUpdateTime = TRIM_EVERY;
    for (const bucket of ObjectPool._pools.values()) bucket.adaptSize();
  }
}
