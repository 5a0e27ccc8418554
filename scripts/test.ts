import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { buildGame } from './builds';
import { ensureChromium } from './chromium.mjs';
import { runNode } from './runNode';

const checks: Record<string, () => Promise<void>> = {
  types: () => runTool('typescript/bin/tsc', '--noEmit'),
  lint: () => runTool('@biomejs/biome/bin/biome', 'check'),
  // Loads the sample game's own code: a fault there must not keep the tests from running.
  smoke: async () => (await import('./smoke')).smoke(),
};

let passed = 0;
let failed = 0;
let skipped = 0;
/** What the checks found. It is told last, since tests write hundreds of lines meanwhile. */
const faults: string[] = [];

/** Runs everything that must hold, or only the checks and test files whose names contain one of the filters. */
export default async function test(filters: string[]): Promise<void> {
  ensureChromium();
  const isWanted = (name: string) => !filters.length || filters.includes(name);
  const files = filters.filter((name) => !checks[name]);

  // The types of the views come from the sample game, and the served page shows it.
  if (isWanted('types') || isWanted('smoke')) await check('sample game', buildGame);
  await Promise.all([
    ...Object.keys(checks)
      .filter(isWanted)
      .map((name) => check(name, checks[name])),
    ...(files.length || !filters.length ? [runTests(files)] : []),
  ]);

  for (const fault of faults) console.log(fault);
  console.log(`\n${failed ? 'Something failed: see above.' : 'All is well.'}`);
  console.log(`${passed} passed, ${failed} failed${skipped ? `, ${skipped} skipped` : ''}`);
  process.exit(failed ? 1 : 0);
}

async function check(name: string, run: () => Promise<void>): Promise<void> {
  const start = performance.now();
  const error = await run().then(
    () => undefined,
    (reason) => reason,
  );
  const seconds = ((performance.now() - start) / 1000).toFixed(1);
  console.log(` ${error ? '✗' : '✓'} ${name} (${seconds} s)`);
  if (!error) passed++;
  else {
    failed++;
    faults.push(`\n✗ ${name}\n${error instanceof Error ? error.message : error}`);
  }
}

async function runTests(filters: string[]): Promise<void> {
  const folder = mkdtempSync(join(tmpdir(), 'tests-'));
  const report = join(folder, 'report.json');
  const reporters = ['--reporter=default', '--reporter=json', `--outputFile=${report}`];
  const code = await runNode([
    'node_modules/vitest/vitest.mjs',
    'run',
    ...filters,
    '--silent=passed-only',
    ...reporters,
  ]);
  const earlier = failed;
  try {
    const counts = JSON.parse(readFileSync(report, 'utf8'));
    passed += counts.numPassedTests;
    skipped += counts.numPendingTests + counts.numTodoTests;
    failed += counts.numFailedTests;
  } catch {
    // Without a report the exit code tells.
  }
  // A file that does not load, or an error outside of any test.
  if (code !== 0 && failed === earlier) failed++;
  rmSync(folder, { recursive: true, force: true });
}

/** Runs the program of a package; what it wrote becomes the error. */
async function runTool(program: string, ...args: string[]): Promise<void> {
  let output = '';
  const code = await runNode([join('node_modules', program), ...args], (text) => {
    output += text;
  });
  if (code !== 0) throw new Error(output);
}
