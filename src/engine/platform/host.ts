import { EngineEvent } from '../events/EngineEvent';
import { EventDispatcher } from '../events/EventDispatcher';

/** What the game wants to know of the device and the page that it runs in. */
export interface HostFacts {
  /** The size of the window in its own units, and device pixels per unit. */
  width: number;
  height: number;
  pixelRatio: number;
  desktop: boolean;
  ios: boolean;
  android: boolean;
  /** The player writes: a keyboard may cover a part of the window. */
  writing: boolean;
  /** The address of the page with its query. */
  address: string;
  /** The player has put the game into the background. */
  background: boolean;
}

/** Reads the facts anew each time; without a browser it is a plain upright screen. */
const device: HostFacts = {
  get width() {
    return globalThis.innerWidth ?? 720;
  },
  get height() {
    return globalThis.innerHeight ?? 1280;
  },
  get pixelRatio() {
    return globalThis.devicePixelRatio ?? 1;
  },
  get desktop() {
    return !this.ios && !this.android;
  },
  get ios() {
    const { userAgent, maxTouchPoints } = globalThis.navigator ?? { userAgent: '', maxTouchPoints: 0 };
    // A tablet calls itself a Mac, but a Mac has no touch screen.
    return /iPhone|iPad|iPod/.test(userAgent) || (/Macintosh/.test(userAgent) && maxTouchPoints > 1);
  },
  get android() {
    return /Android/.test(globalThis.navigator?.userAgent ?? '');
  },
  get writing() {
    return /^(INPUT|TEXTAREA)$/.test(globalThis.document?.activeElement?.tagName ?? '');
  },
  get address() {
    return globalThis.location?.href ?? '';
  },
  get background() {
    return globalThis.document?.hidden ?? false;
  },
};

/** The device. Fires `ONLINE`, `OFFLINE` and `VISIBILITY_CHANGE`. */
export class Host extends EventDispatcher {
  private facts = device;
  /** The source of all chance in the game, from 0 up to 1. */
  random: () => number = Math.random;

  constructor() {
    super();
    const pass = (from: EventTarget | undefined, type: string, event: string) =>
      from?.addEventListener?.(type, () => this.event(event));
    pass(globalThis as unknown as EventTarget, 'online', EngineEvent.ONLINE);
    pass(globalThis as unknown as EventTarget, 'offline', EngineEvent.OFFLINE);
    pass(globalThis.document, 'visibilitychange', EngineEvent.VISIBILITY_CHANGE);
  }

  /** Puts facts in place of the device's own, as a test needs them; without any the device is back. */
  pretend(facts?: Partial<HostFacts>): void {
    this.facts = Object.create(device, Object.getOwnPropertyDescriptors(facts ?? {}));
  }

  get width(): number {
    return this.facts.width;
  }
  get height(): number {
    return this.facts.height;
  }
  get pixelRatio(): number {
    return this.facts.pixelRatio;
  }
  get desktop(): boolean {
    return this.facts.desktop;
  }
  get ios(): boolean {
    return this.facts.ios;
  }
  get android(): boolean {
    return this.facts.android;
  }
  get writing(): boolean {
    return this.facts.writing;
  }
  get address(): string {
    return this.facts.address;
  }
  get background(): boolean {
    return this.facts.background;
  }
}

export const host = new Host();
