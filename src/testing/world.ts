import { inject } from 'vitest';

/** The chance and the time in which tests live. */
export interface World {
  seed: number;
  /** When the run began, as its clocks show it. */
  start: string;
  /** The milliseconds by which they are ahead of the device. */
  ahead: number;
}

declare module 'vitest' {
  interface ProvidedContext {
    world: World;
  }
}

export const world = inject('world');

/**
 * Puts chance and the time of a world in the place of the device's own; the answer begins the chance anew. Pages of a
 * browser get this function as text: it knows nothing but what it is given.
 */
export function liveIn({ seed, ahead }: World): () => void {
  const Device = Date;
  globalThis.Date = class extends Device {
    constructor(...time: unknown[]) {
      super(...((time.length > 0 ? time : [Date.now()]) as [number]));
    }
    static override now(): number {
      return Device.now() + ahead;
    }
    static override [Symbol.hasInstance](value: unknown): boolean {
      return value instanceof Device;
    }
  } as DateConstructor;

  let state = seed;
  Math.random = () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
  return () => {
    state = seed;
  };
}
