import { ListenerTable } from './ListenerTable';

/** The base of everything that fires events and is not a display node: managers, loaders, sockets. */
export class EventDispatcher {
  protected readonly listeners = new ListenerTable();

  /** `method` runs with `args`, if any, before the values of the event. */
  on<C>(
    event: string,
    caller: C,
    method: (this: C, ...args: any[]) => unknown,
    args?: readonly unknown[],
  ): this {
    this.listeners.add(event, caller, method, args);
    return this;
  }

  once<C>(
    event: string,
    caller: C,
    method: (this: C, ...args: any[]) => unknown,
    args?: readonly unknown[],
  ): this {
    this.listeners.add(event, caller, method, args, true);
    return this;
  }

  off<C>(event: string, caller: C, method: (this: C, ...args: any[]) => unknown): this {
    this.listeners.remove(event, caller, method);
    return this;
  }

  offAll(event?: string): this {
    this.listeners.clear(event);
    return this;
  }

  offAllCaller(caller: unknown): this {
    this.listeners.removeCaller(caller);
    return this;
  }

  hasListener(event: string): boolean {
    return this.listeners.has(event);
  }

  /** Fires an event. A list is spread into the arguments of the listeners; anything else is the one argument. */
  event(event: string, data?: unknown): boolean {
    return this.listeners.run(event, Array.isArray(data) ? data : data === undefined ? [] : [data]);
  }
}
