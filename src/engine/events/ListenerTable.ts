type Method = (...args: any[]) => unknown;

interface Listener {
  caller: unknown;
  method: Method;
  args: readonly unknown[] | undefined;
  once: boolean;
  gone: boolean;
}

/**
 * Who listens to which event. A registration is the triple of event, caller and method and exists only once.
 * Listeners may come and go while an event runs: new ones hear the next event, removed ones hear nothing more.
 */
export class ListenerTable {
  private readonly byEvent = new Map<string, Listener[]>();

  add(event: string, caller: unknown, method: Method, args?: readonly unknown[], once = false): void {
    const list = this.byEvent.get(event);
    const known = list?.find((l) => l.caller === caller && l.method === method);
    if (known) {
      known.args = args;
      known.once = once;
      return;
    }
    // Copied on write, so that an event under way walks the list that it began with.
    this.byEvent.set(event, [...(list ?? []), { caller, method, args, once, gone: false }]);
  }

  remove(event: string, caller: unknown, method: Method): void {
    this.drop(event, (l) => l.caller === caller && l.method === method);
  }

  /** Removes all listeners of one event, or of every event. */
  clear(event?: string): void {
    for (const name of event === undefined ? [...this.byEvent.keys()] : [event]) this.drop(name, () => true);
  }

  removeCaller(caller: unknown): void {
    for (const name of [...this.byEvent.keys()]) this.drop(name, (l) => l.caller === caller);
  }

  has(event: string): boolean {
    return this.byEvent.has(event);
  }

  /** Runs the listeners of an event and says whether there were any. */
  run(event: string, values: readonly unknown[]): boolean {
    const list = this.byEvent.get(event);
    if (!list) return false;
    for (const listener of list) {
      if (listener.gone) continue;
      if (listener.once) this.remove(event, listener.caller, listener.method);
      listener.method.apply(
        listener.caller,
        listener.args ? [...listener.args, ...values] : (values as unknown[]),
      );
    }
    return true;
  }

  get size(): number {
    let count = 0;
    for (const list of this.byEvent.values()) count += list.length;
    return count;
  }

  private drop(event: string, matches: (listener: Listener) => boolean): void {
    const list = this.byEvent.get(event);
    if (!list) return;
    const rest = list.filter((l) => {
      if (!matches(l)) return true;
      l.gone = true;
      return false;
    });
    if (rest.length === 0) this.byEvent.delete(event);
    else if (rest.length < list.length) this.byEvent.set(event, rest);
  }
}
