import { beforeEach, vi } from 'vitest';
import { liveIn } from './liveIn';
import { world } from './world';

/** Milliseconds for what comes in its own time: a busy machine is no failure. */
const PATIENCE = 60_000;

// Pages are shared by many files.
const place = globalThis as { restart?: () => void };
if (!place.restart) {
  place.restart = liveIn(world);
  const { waitFor } = vi;
  vi.waitFor = (look, options = PATIENCE) => waitFor(look, options);
  // In a browser the runner would write no more of an error than its message.
  const { error } = console;
  console.error = (...parts) => error(...parts.map((part) => (part instanceof Error ? part.stack : part)));
}

// Each test draws the same, whatever ran before it.
place.restart();
beforeEach(({ onTestFailed }) => {
  place.restart?.();
  onTestFailed(() => console.log(`Its world: SEED=${world.seed} START=${world.start}`));
});
