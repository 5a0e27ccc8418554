import { EngineEvent } from '../events/EngineEvent';
import { EventDispatcher } from '../events/EventDispatcher';
import { Handler } from '../events/Handler';
import { inTime, request } from '../net/request';
import { clock } from '../time/Clock';
import { timer } from '../time/Timer';
import { fontReader } from './fontReader';

export type ResourceType = 'text' | 'json' | 'bytes' | 'image' | 'atlas' | 'sound' | 'font' | 'code';

export type Fetch = (address: string) => Promise<Response>;

/** Makes a resource out of the file at an address, and ends it. */
export interface Reader<T = any> {
  read(address: string, fetch: Fetch): Promise<T>;
  /** The resources inside this one, by address: they come and go with it. */
  parts?(data: T): ReadonlyMap<string, unknown>;
  release?(data: T): void;
  /** Something that changes with every use. What has it goes by itself when nobody uses it any more. */
  lastUse?(data: T): number;
}

interface Resource {
  type: ResourceType;
  data: unknown;
  /** The last use that a sweep has seen, and the sweeps since. */
  use?: number;
  idle?: number;
}

/** Sweeps that a resource outlives without being used. */
const MAX_IDLE = 5;

interface Waiting {
  complete?: Handler | null;
  progress?: Handler | null;
}

/** One file under way, with everyone who waits for it. */
interface Load {
  address: string;
  type: ResourceType;
  data?: unknown;
  tries: number;
  stop: AbortController;
  waiting: Waiting[];
}

/** What a file is, by its ending; anything else is text. */
const typeByEnding: Record<string, ResourceType> = {
  json: 'json',
  sk: 'json',
  bin: 'bytes',
  data: 'bytes',
  png: 'image',
  jpg: 'image',
  jpeg: 'image',
  webp: 'image',
  atlas: 'atlas',
  wav: 'sound',
  mp3: 'sound',
  ogg: 'sound',
  ttf: 'font',
  otf: 'font',
  woff: 'font',
  woff2: 'font',
};

/**
 * Loads files and keeps what became of them, by formatted address. A file that several ask for is fetched once.
 * Fires `LOADED` with the formatted address and the data when a resource has come.
 */
export class Loader extends EventDispatcher {
  parallel = 8;
  /** How often a failed load is tried again, and the milliseconds between. */
  retries = 2;
  retryDelay = 200;
  /** Milliseconds of a frame that completions may use; the rest waits for the next frame. */
  frameBudget = 20;
  /** Folder of relative addresses. */
  basePath = '';
  /** Fetches a file, or throws. */
  source = (address: string, signal?: AbortSignal): Promise<Response> => request(address, { signal });
  /** How each type is read. Pictures and sounds add theirs, so that this file runs without a browser. */
  readonly readers: Partial<Record<ResourceType, Reader>> = {
    text: { read: async (address, fetch) => (await fetch(address)).text() },
    json: { read: async (address, fetch) => (await fetch(address)).json() },
    bytes: { read: async (address, fetch) => (await fetch(address)).arrayBuffer() },
    font: fontReader,
    code: { read: (address) => inTime(this.code[address]()) },
  };

  /** Parts of the program that come later, by an address such as "code:game". */
  readonly code: Record<string, () => Promise<unknown>> = {};

  private readonly resources = new Map<string, Resource>();
  private readonly parts = new Map<string, unknown>();
  private readonly loads = new Map<string, Load>();
  private queue: Load[] = [];
  private readonly arrived: Load[] = [];
  private active = 0;
  private activeCode = 0;
  private frame = -1;
  private spent = 0;

  /**
   * Turns the address that the game uses into the one that is fetched. Replaceable; formatting an address twice
   * must change nothing.
   */
  format = (address: string, base = this.basePath): string =>
    /^([a-z][a-z\d+.-]*:|\/)/i.test(address) || address.startsWith(base) ? address : base + address;

  /** Whether a file only begins when nothing else is under way, as large music should. Replaceable. */
  canWait = (_address: string): boolean => false;

  /**
   * Loads an address, or a list of them. `complete` gets the data, or nothing when the load has failed; for a list
   * it gets whether all have come. `progress` gets the part that is loaded, 0 to 1. What is loaded already
   * completes before `load` returns.
   */
  load(
    address: string | readonly string[],
    complete?: Handler | null,
    progress?: Handler | null,
    type?: ResourceType,
  ): void {
    if (typeof address !== 'string') {
      const batch = new Batch(address.length, complete, progress);
      for (const each of address) this.load(each, Handler.create(batch, batch.count), null, type);
      return;
    }
    const key = address && this.format(address);
    const resource = this.resources.get(key);
    if (!key || this.parts.has(key) || (resource && (!type || resource.type === type))) {
      answer({ complete, progress }, resource?.data ?? this.parts.get(key));
      return;
    }
    const wanted = type ?? typeOf(key);
    const id = `${wanted} ${key}`;
    let load = this.loads.get(id);
    if (!load) {
      load = { address: key, type: wanted, tries: 0, stop: new AbortController(), waiting: [] };
      this.loads.set(id, load);
      load.waiting.push({ complete, progress });
      this.begin(load);
    } else load.waiting.push({ complete, progress });
  }

  /** What has been loaded from an address, also as part of an atlas. */
  getRes<T = any>(address: string): T | undefined {
    const key = this.format(address);
    return (this.resources.get(key)?.data ?? this.parts.get(key)) as T | undefined;
  }

  /** Lets go of a loaded resource and its parts. A part alone stays until its whole is cleared. */
  clearRes(address: string): void {
    const key = this.format(address);
    const resource = this.resources.get(key);
    if (!resource) return;
    this.resources.delete(key);
    const reader = this.readers[resource.type];
    for (const [path, part] of reader?.parts?.(resource.data) ?? []) {
      if (this.parts.get(path) === part) this.parts.delete(path);
    }
    reader?.release?.(resource.data);
  }

  /** Lets go of what nobody has used for some sweeps, unless it is held. Whoever still has it can go on using it. */
  sweep(isHeld: (address: string) => boolean): void {
    for (const [address, resource] of this.resources) {
      const use = this.readers[resource.type]?.lastUse?.(resource.data);
      if (use === undefined) continue;
      const isUsed = use !== resource.use || isHeld(address);
      resource.use = use;
      resource.idle = isUsed ? 0 : (resource.idle ?? 0) + 1;
      if (resource.idle >= MAX_IDLE) this.clearRes(address);
    }
  }

  /**
   * Ends a load under way without running its handlers. With a caller only the handlers of that caller go, and
   * the load itself when nobody else waits for it.
   */
  cancelLoad(address: string, caller?: unknown): void {
    const key = this.format(address);
    for (const [id, load] of this.loads) {
      if (load.address !== key) continue;
      const { waiting } = load;
      const isLeaving = (one: Waiting) => caller === undefined || one.complete?.caller === caller;
      load.waiting = waiting.filter((one) => !isLeaving(one));
      if (load.waiting.length === 0) {
        this.loads.delete(id);
        this.queue = this.queue.filter((other) => other !== load);
        load.stop.abort();
      }
      // A list goes on without this file.
      for (const one of waiting) {
        if (isLeaving(one) && one.complete?.caller instanceof Batch) answer(one, undefined);
      }
    }
  }

  /** The formatted address and the type of everything that is loaded, without the parts. */
  *loaded(): IterableIterator<[address: string, type: ResourceType]> {
    for (const [address, { type }] of this.resources) yield [address, type];
  }

  /** Files that are under way. */
  get loading(): number {
    return this.loads.size;
  }
  get awaited(): string[] {
    return [...this.loads.keys()];
  }

  /** Code waits for no turn and takes none: where much builds on one file that hangs, nothing else would come. */
  private begin(load: Load): void {
    if (load.type === 'code') this.read(load);
    else {
      this.queue.push(load);
      this.next();
    }
  }

  private next(): void {
    while (this.active - this.activeCode < this.parallel && this.queue.length > 0) {
      const urgent = this.queue.findIndex(({ address }) => !this.canWait(address));
      if (urgent < 0 && this.active > 0) return;
      this.read(this.queue.splice(Math.max(urgent, 0), 1)[0]);
    }
  }

  private async read(load: Load): Promise<void> {
    load.tries++;
    const { address, type, stop } = load;
    const codes = type === 'code' ? 1 : 0;
    this.active++;
    this.activeCode += codes;
    try {
      const reader = this.readers[type];
      if (!reader) throw new Error(`nothing here reads the type ${type}`);
      load.data = await reader.read(address, (file) => this.source(file, stop.signal));
    } catch (error) {
      if (!stop.signal.aborted && load.tries > this.retries) console.error('[E] cannot load', address, error);
    }
    this.active--;
    this.activeCode -= codes;
    if (stop.signal.aborted) {
      if (load.data !== undefined) this.readers[type]?.release?.(load.data);
    } else if (load.data === undefined && load.tries <= this.retries) {
      timer.once(this.retryDelay, this, this.retry, [load], false);
    } else {
      this.arrived.push(load);
      this.deliver();
    }
    this.next();
  }

  private retry(load: Load): void {
    if (!load.stop.signal.aborted) this.begin(load);
  }

  private deliver(): void {
    if (this.frame !== clock.frame) {
      this.frame = clock.frame;
      this.spent = 0;
    }
    while (this.arrived.length > 0 && this.spent < this.frameBudget) {
      const start = performance.now();
      this.finish(this.arrived.shift()!);
      this.spent += performance.now() - start;
    }
    if (this.arrived.length > 0) timer.frameOnce(1, this, this.deliver);
  }

  private finish({ address, type, data, stop, waiting }: Load): void {
    const reader = this.readers[type];
    if (stop.signal.aborted) {
      if (data !== undefined) reader?.release?.(data);
      return;
    }
    this.loads.delete(`${type} ${address}`);
    if (data !== undefined) {
      this.clearRes(address);
      this.resources.set(address, { type, data });
      for (const [path, part] of reader?.parts?.(data) ?? []) this.parts.set(path, part);
      attempt(() => this.event(EngineEvent.LOADED, [address, data]));
    }
    for (const one of waiting) answer(one, data);
  }
}

/** Counts the files of a list. */
class Batch {
  private missing = false;
  private left: number;

  constructor(
    private readonly total: number,
    private readonly complete?: Handler | null,
    private readonly progress?: Handler | null,
  ) {
    this.left = total;
    if (total === 0) attempt(() => complete?.runWith(true));
  }

  count(data: unknown): void {
    if (data === undefined) this.missing = true;
    this.left--;
    this.progress?.runWith(1 - this.left / this.total);
    if (this.left === 0) this.complete?.runWith(!this.missing);
  }
}

function typeOf(address: string): ResourceType {
  const ending = /\.(\w+)$/.exec(address.split(/[?#]/, 1)[0])?.[1] ?? '';
  return typeByEnding[ending.toLowerCase()] ?? 'text';
}

function answer({ complete, progress }: Waiting, data: unknown): void {
  if (progress) attempt(() => progress.runWith(1));
  if (complete) attempt(() => complete.runWith(data));
}

/** One handler that fails keeps nobody else waiting. */
function attempt(call: () => void): void {
  try {
    call();
  } catch (error) {
    console.error('[E] a load handler failed', error);
  }
}

/** The loader of the running game. */
export const loader = new Loader();
