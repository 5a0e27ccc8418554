import { type Clock, clock } from './Clock';

type Method<C = any> = (this: C, ...args: any[]) => unknown;
type Values = readonly unknown[];

interface Task {
  caller: unknown;
  method: Method;
  args: Values;
  /** Milliseconds or frames between two runs. */
  interval: number;
  byFrame: boolean;
  repeat: boolean;
  due: number;
  gone: boolean;
}

const NONE: Values = [];

/**
 * Delayed and repeated calls. A pair of caller and method has one task: setting it again replaces it,
 * unless `cover` is false, which adds another. An object clears all that it armed with `clearAll(this)`.
 */
export class Timer {
  /** Speed of the time that tasks see: 2 runs everything twice as fast. */
  scale = 1;
  private scaled = 0;
  private seen: number;
  private frame = 0;
  private tasks: Task[] = [];
  private later: Task[] = [];

  constructor(private readonly time: Clock = clock) {
    this.seen = time.elapsed;
  }

  /** Scaled milliseconds since the timer began. */
  get elapsed(): number {
    this.scaled += (this.time.elapsed - this.seen) * this.scale;
    this.seen = this.time.elapsed;
    return this.scaled;
  }

  once<C>(ms: number, caller: C, method: Method<C>, args?: Values, cover = true): void {
    this.add(caller, method, args, ms, false, false, cover);
  }

  loop<C>(ms: number, caller: C, method: Method<C>, args?: Values, cover = true): void {
    this.add(caller, method, args, ms, false, true, cover);
  }

  frameOnce<C>(frames: number, caller: C, method: Method<C>, args?: Values, cover = true): void {
    this.add(caller, method, args, frames, true, false, cover);
  }

  frameLoop<C>(frames: number, caller: C, method: Method<C>, args?: Values, cover = true): void {
    this.add(caller, method, args, frames, true, true, cover);
  }

  /** Runs the call before the next drawing, once however often it was asked for; the latest arguments win. */
  callLater<C>(caller: C, method: Method<C>, args: Values = NONE): void {
    const known = this.later.find((t) => t.caller === caller && t.method === method && !t.gone);
    if (known) known.args = args;
    else
      this.later.push({
        caller,
        method,
        args,
        interval: 0,
        byFrame: false,
        repeat: false,
        due: 0,
        gone: false,
      });
  }

  clear<C>(caller: C, method: Method<C>): void {
    this.drop((t) => t.caller === caller && t.method === method);
  }

  clearAll(caller: unknown): void {
    this.drop((t) => t.caller === caller);
  }

  /** Tasks that wait: what a closed page must not leave behind. */
  get size(): number {
    let count = 0;
    for (const list of [this.tasks, this.later]) for (const task of list) if (!task.gone) count++;
    return count;
  }

  /** One frame of all tasks. An error in one of them does not keep the others from running. */
  update(): void {
    this.frame++;
    const { elapsed, tasks } = this;
    for (let i = 0, count = tasks.length; i < count; i++) {
      const task = tasks[i];
      const now = task.byFrame ? this.frame : elapsed;
      if (task.gone || now < task.due) continue;
      if (task.repeat) {
        // After a pause a loop goes on from now instead of making up for every run that it missed.
        const next = task.due + task.interval;
        task.due = next > now ? next : now + task.interval;
      } else task.gone = true;
      run(task);
    }
    if (tasks.some(isGone)) this.tasks = this.tasks.filter(isAlive);
  }

  /** The queue of `callLater`, with what its calls add: the last thing before a frame is drawn. */
  flush(): void {
    for (let i = 0; i < this.later.length; i++) {
      const task = this.later[i];
      if (task.gone) continue;
      task.gone = true;
      run(task);
    }
    this.later.length = 0;
  }

  private add(
    caller: unknown,
    method: Method,
    args: Values = NONE,
    interval: number,
    byFrame: boolean,
    repeat: boolean,
    cover: boolean,
  ) {
    if (cover) for (const t of this.tasks) if (t.caller === caller && t.method === method) t.gone = true;
    const due = (byFrame ? this.frame : this.elapsed) + interval;
    this.tasks.push({ caller, method, args, interval, byFrame, repeat, due, gone: false });
  }

  private drop(matches: (task: Task) => boolean): void {
    for (const list of [this.tasks, this.later]) for (const task of list) if (matches(task)) task.gone = true;
    if (this.tasks.some(isGone)) this.tasks = this.tasks.filter(isAlive);
  }
}

const isAlive = (task: Task) => !task.gone;
const isGone = (task: Task) => task.gone;

function run(task: Task): void {
  try {
    task.method.apply(task.caller, task.args as any[]);
  } catch (error) {
    console.error('[E] a timed call failed', error);
  }
}

/** The timer of the running game. */
export const timer = new Timer();
