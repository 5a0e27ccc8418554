import { ensureChromium } from './chromium.mjs';
import { runNode } from './runNode';

/** Runs the benches, or only those in files whose names contain one of the filters. */
export default async function bench(filters: string[]): Promise<void> {
  ensureChromium();
  process.exitCode = await runNode(['node_modules/vitest/vitest.mjs', 'bench', '--run', ...filters]);
}
