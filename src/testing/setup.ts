import { beforeEach } from 'vitest';
import { liveIn, world } from './world';

// Pages are shared by many files.
const place = globalThis as { restart?: () => void };
place.restart ??= liveIn(world);

// Each test draws the same, whatever ran before it.
place.restart();
beforeEach(() => place.restart?.());
