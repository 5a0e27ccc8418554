import { inject } from 'vitest';
import type { World } from './liveIn';

declare module 'vitest' {
  interface ProvidedContext {
    world: World;
  }
}

export const world = inject('world');
