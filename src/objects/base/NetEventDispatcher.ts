import { HanlderStruct } from '../../core/HanlderStruct';
import { loge } from '../../core/log';
import { ObjectPool } from '../../core/ObjectPool';
import { UpdateMask } from '../sync/UpdateMask';

type Key = number | string | UpdateMask;
type Method<C, A> = (this: C, argument: A) => unknown;

interface Registration {
  key: Key;
  handler: HanlderStruct;
  order: number;
  /** The dispatch that last found it: a range is called once, however many of its slots changed. */
  found: number;
}

/**
 * Listeners by number, by text or by mask. The newest of a key is called first, and registering twice counts once.
 * A dispatch looks only at listeners that are filed where the key is, so the others cost nothing.
 */
export class NetEventDispatcher<A = unknown> {
  static readonly KEY_TYPE_INT = 0;
  static readonly KEY_TYPE_STRING = 1;
  static readonly KEY_TYPE_INT_MASK = 2;

  /** Lists are replaced, never changed, so that a dispatch goes on with the one that it began with. */
  private readonly files = new Map<number | string, readonly Registration[]>();
  private readonly removed: HanlderStruct[] = [];
  private running = 0;
  private dispatches = 0;
  private registrations = 0;
  private callbacks = 0;

  constructor(private readonly keyType: 0 | 1 | 2 = NetEventDispatcher.KEY_TYPE_INT) {}

  AddListenInt<C>(key: number, caller: C, method: Method<C, A>): void {
    this.need(NetEventDispatcher.KEY_TYPE_INT, 'AddListenInt');
    this.add(key, caller, method);
  }

  AddListenString<C>(key: string, caller: C, method: Method<C, A>): void {
    this.need(NetEventDispatcher.KEY_TYPE_STRING, 'AddListenString');
    this.add(key, caller, method);
  }

  AddListenIntMask<C>(mask: UpdateMask, caller: C, method: Method<C, A>): void {
    this.need(NetEventDispatcher.KEY_TYPE_INT_MASK, 'AddListenIntMask');
    this.add(mask, caller, method);
  }

  /** Without a method, removes the listeners of every caller; so do the next two. */
  removeListenerInt<C>(key: number, caller?: C, method?: Method<C, A>): void {
    this.need(NetEventDispatcher.KEY_TYPE_INT, 'removeListenerInt');
    this.remove(key, caller, method);
  }

  removeListenerString<C>(key: string, caller?: C, method?: Method<C, A>): void {
    this.need(NetEventDispatcher.KEY_TYPE_STRING, 'removeListenerString');
    this.remove(key, caller, method);
  }

  removeListenerUpdateMask<C>(mask: UpdateMask, caller?: C, method?: Method<C, A>): void {
    this.need(NetEventDispatcher.KEY_TYPE_INT_MASK, 'removeListenerUpdateMask');
    this.remove(mask, caller, method);
  }

  DispatchInt(key: number, argument: A): void {
    this.need(NetEventDispatcher.KEY_TYPE_INT, 'DispatchInt');
    this.run(this.files.get(key), argument);
  }

  DispatchString(key: string, argument: A): void {
    this.need(NetEventDispatcher.KEY_TYPE_STRING, 'DispatchString');
    this.run(this.files.get(key), argument);
  }

  /** Calls every listener whose mask shares a slot with this one. */
  DispatchIntMask(mask: UpdateMask, argument: A): void {
    this.need(NetEventDispatcher.KEY_TYPE_INT_MASK, 'DispatchIntMask');
    const dispatch = ++this.dispatches;
    let matches: Registration[] | undefined;
    for (let slot = mask.next(0); slot >= 0; slot = mask.next(endOfBlock(slot))) {
      for (const range of this.files.get(blockOf(slot)) ?? []) {
        if (range.found === dispatch || !mask.test(range.key as UpdateMask)) continue;
        range.found = dispatch;
        matches ??= [];
        matches.push(range);
      }
    }
    this.run(matches?.sort(byOrder), argument);
  }

  /** Calls every listener whose key passes the test. */
  Dispatch(argument: A, test: (key: number, argument: A) => boolean): void {
    const matches = [...this.files]
      .filter(([key]) => test(key as number, argument))
      .flatMap(([, list]) => list);
    this.run(matches.sort(byOrder), argument);
  }

  /** Registers the listener under a new number, which it returns. */
  AddCallback<C>(caller: C, method: Method<C, A>): number {
    this.need(NetEventDispatcher.KEY_TYPE_INT, 'AddCallback');
    this.add(++this.callbacks, caller, method);
    return this.callbacks;
  }

  Clear(): void {
    for (const list of this.files.values()) for (const { handler } of list) handler.dispose = true;
    this.files.clear();
  }

  private add<C>(key: Key, caller: C, method: Method<C, A>): void {
    if (this.find(key, caller, method).length > 0) return;
    const handler = ObjectPool.malloc(HanlderStruct);
    handler.caller = caller;
    handler.method = method;
    const own = key instanceof UpdateMask ? key.clone() : key;
    const registration = { key: own, handler, order: ++this.registrations, found: 0 };
    for (const place of placesOf(key))
      this.files.set(place, [...(this.files.get(place) ?? []), registration]);
  }

  private remove<C>(key: Key, caller: C | undefined, method: Method<C, A> | undefined): void {
    for (const registration of this.find(key, caller, method)) this.drop(registration);
  }

  private find(key: Key, caller: unknown, method: unknown): readonly Registration[] {
    const list = this.files.get(placesOf(key)[0]) ?? [];
    return list.filter(
      ({ key: own, handler }) =>
        (own === key || (own instanceof UpdateMask && own.equals(key as UpdateMask))) &&
        (method === undefined || (handler.method === method && handler.caller === caller)),
    );
  }

  private drop(registration: Registration): void {
    for (const place of placesOf(registration.key)) {
      const rest = this.files.get(place)?.filter((other) => other !== registration) ?? [];
      if (rest.length > 0) this.files.set(place, rest);
      else this.files.delete(place);
    }
    registration.handler.dispose = true;
    this.removed.push(registration.handler);
    this.recycle();
  }

  private run(list: readonly Registration[] | undefined, argument: A): void {
    if (!list) return;
    this.running++;
    for (let i = list.length - 1; i >= 0; i--) {
      const { handler } = list[i];
      if (handler.dispose) continue;
      if (isClosed(handler.caller)) this.drop(list[i]);
      else call(handler, argument);
    }
    this.running--;
    this.recycle();
  }

  /** Removed records go back to the pool once no dispatch can reach them any more. */
  private recycle(): void {
    if (this.running > 0) return;
    for (const handler of this.removed) ObjectPool.free(handler);
    this.removed.length = 0;
  }

  private need(keyType: number, operation: string): void {
    if (this.keyType !== keyType) throw new Error(`${operation} needs a table of key type ${keyType}`);
  }
}

/** Ranges are filed under each block of 32 slots that they touch, other keys under themselves. */
const blockOf = (slot: number) => slot >> 5;
const endOfBlock = (slot: number) => (slot | 31) + 1;

function placesOf(key: Key): (number | string)[] {
  if (!(key instanceof UpdateMask)) return [key];
  const blocks: number[] = [];
  for (let slot = key.next(0); slot >= 0; slot = key.next(endOfBlock(slot))) blocks.push(blockOf(slot));
  return blocks;
}

const byOrder = (a: Registration, b: Registration) => a.order - b.order;

/** Pages and panels listen while their view is built; display nodes without a view, such as cells, never do. */
const isClosed = (caller: any): boolean => typeof caller?.removeSelf === 'function' && !caller.view;

function call(handler: HanlderStruct, argument: unknown): void {
  try {
    handler.method?.call(handler.caller, argument);
  } catch (error) {
    loge('a listener of replicated data failed', error);
  }
}
