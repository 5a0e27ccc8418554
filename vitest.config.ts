import { playwright } from '@vitest/browser-playwright';
import { defineConfig } from 'vitest/config';
import { BaseSequencer, type TestSpecification } from 'vitest/node';
import packageJson from './package.json' with { type: 'json' };
import { bundledTests } from './scripts/bundledTests.ts';
import { findChromium } from './scripts/chromium.mjs';
import { made } from './scripts/made.ts';
import { playedClient } from './scripts/playedClient.ts';
import { world } from './scripts/testWorld.ts';

const files = (ending: string) =>
  ['src', 'content', 'server', 'scripts'].map((folder) => `${folder}/**/*${ending}`);

/** Whoever plays the game takes longest, and begins first. */
class PlayersFirst extends BaseSequencer {
  override async sort(files: TestSpecification[]): Promise<TestSpecification[]> {
    const isPlayed = ({ moduleId }: TestSpecification) => /\/flow\/|together|requests/i.test(moduleId);
    const sorted = await super.sort(files);
    return [...sorted.filter(isPlayed), ...sorted.filter((file) => !isPlayed(file))];
  }
}
const isAsked = (option: string) => process.argv.some((argument) => argument.startsWith(option));
const isShuffled = isAsked('--sequence.shuffle');

/** Generous: a busy machine is no failure. */
const PATIENCE = 120_000;

export default defineConfig({
  cacheDir: 'build/cache/vite',
  plugins: [made],
  test: {
    testTimeout: PATIENCE,
    hookTimeout: PATIENCE,
    browser: { connectTimeout: 5 * PATIENCE },
    provide: { world },
    sequence: isShuffled ? {} : { sequencer: PlayersFirst },
    // For each project: whoever plays the game keeps a browser busy beside his own worker, and both run side by side.
    ...(!isAsked('--maxWorkers') && { maxWorkers: '80%' }),
    projects: [
      {
        extends: true,
        plugins: [playedClient()],
        test: {
          name: 'node',
          // They begin sooner than processes, and there are hundreds.
          pool: 'threads',
          include: files('.test.ts'),
          exclude: files('.browser.test.ts'),
          setupFiles: 'src/testing/setup.ts',
          benchmark: { include: files('.bench.ts'), exclude: files('.browser.bench.ts') },
        },
      },
      {
        extends: true,
        plugins: [bundledTests()],
        // Bundled ahead: a package found in the middle of a run would load the page anew.
        optimizeDeps: { include: packageEntries() },
        test: {
          name: 'browser',
          include: files('.browser.test.ts'),
          benchmark: { include: files('.browser.bench.ts') },
          setupFiles: ['src/testing/setup.ts', 'src/engine/testing/setup.ts'],
          // Benches leave their pages on the stage, and slow down what comes after them.
          isolate: isAsked('bench'),
          browser: {
            enabled: true,
            headless: true,
            screenshotFailures: false,
            provider: playwright({ launchOptions: { executablePath: findChromium() } }),
            instances: [{ browser: 'chromium', viewport: { width: 720, height: 1280 } }],
          },
        },
      },
    ],
  },
});

function packageEntries(): string[] {
  return Object.keys(packageJson.dependencies).map((name) =>
    name === '@noble/hashes' ? `${name}/legacy.js` : name,
  );
}
