import type { IPoolsObject } from './ObjectPool';

/** One registration of a handler: a method of a caller. Both are compared by identity. */
export class HanlderStruct implements IPoolsObject {
  readonly poolName = 'HanlderStruct';
  caller: unknown = undefined;
  method: ((...args: any[]) => unknown) | undefined = undefined;
  /** Values that follow those of the event in every call. */
  args: readonly unknown[] | undefined = undefined;
  /** Set once the registration is removed: a walk under way passes it over. */
  dispose = false;

  intoPool(): void {
    this.caller = undefined;
    this.method = undefined;
    this.args = undefined;
    this.dispose = false;
  }

  outPool(): void {}
}
