type Method = (...args: any[]) => unknown;

const NONE: readonly unknown[] = [];
const pool: Handler[] = [];

/** A call to be made later: a method, the object that it belongs to, and its first arguments. */
export class Handler {
  caller: unknown;
  method: Method | undefined;
  args: readonly unknown[] = NONE;
  once = false;
  private pooled = false;

  /** With `once` the handler runs a single time, however often it is called. */
  static create<C>(
    caller: C,
    method: (this: C, ...args: any[]) => unknown,
    args?: readonly unknown[] | null,
    once = false,
  ): Handler {
    const handler = pool.pop() ?? new Handler();
    handler.pooled = false;
    handler.caller = caller;
    handler.method = method as Method;
    handler.args = args ?? NONE;
    handler.once = once;
    return handler;
  }

  run(): unknown {
    return this.runWith();
  }

  /** Runs the method with its own arguments, followed by these. */
  runWith(...values: unknown[]): unknown {
    const { caller, method, args } = this;
    if (!method) return undefined;
    if (this.once) this.clear();
    return method.apply(caller, args.length > 0 ? [...args, ...values] : values);
  }

  /** Makes the handler do nothing from now on. */
  clear(): this {
    this.caller = undefined;
    this.method = undefined;
    this.args = NONE;
    return this;
  }

  /** Gives the handler back for reuse: only for the one who created it and hands it to nobody any more. */
  recycle(): void {
    this.clear();
    if (this.pooled) return;
    this.pooled = true;
    pool.push(this);
  }
}
