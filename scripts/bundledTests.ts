import { readdirSync, rmSync } from 'node:fs';
import { basename, join, resolve } from 'node:path';
import { build } from 'vite';
import type { Plugin } from 'vitest/config';
import { made } from './made.ts';

const setups = ['src/testing/setup.ts', 'src/engine/testing/setup.ts'];
/** What pages live in comes before the game. */
const world = ['world', 'liveIn'].map((name) => resolve(`src/testing/${name}.ts`));
const isPackage = (id: string): boolean => /^@?[a-z]/.test(id);

/**
 * Runs the browser tests from a bundle: each page took longer to load thousands of modules one by one than for its
 * tests. When a file cannot be bundled, all are loaded from their sources, and the one that is wrong tells so.
 */
export function bundledTests(): Plugin {
  const folder = resolve(`build/cache/tests.${process.pid}`);
  const tests = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.browser\.(test|bench)\.ts$/.test(file))
    .map((file) => join('src', file));
  const entries = new Map([...setups, ...tests].map((file) => [resolve(file), file.replace(/\.ts$/, '')]));

  const bundle = async (): Promise<boolean> => {
    process.once('exit', () => rmSync(folder, { recursive: true, force: true }));
    try {
      await build({
        configFile: false,
        mode: 'test',
        logLevel: 'silent',
        publicDir: false,
        plugins: [made],
        build: {
          outDir: folder,
          target: 'esnext',
          minify: false,
          sourcemap: true,
          modulePreload: false,
          rolldownOptions: {
            input: Object.fromEntries([...entries].map(([path, name]) => [name, path])),
            external: isPackage,
            output: {
              entryFileNames: '[name].js',
              // What tests share is a single file.
              codeSplitting: {
                groups: [{ name: 'game', test: (id) => !entries.has(id) && !world.includes(id) }],
              },
            },
          },
        },
      });
      return true;
    } catch (error) {
      console.error('The tests could not be bundled:', (error as Error).message);
      return false;
    }
  };

  let bundled: Promise<boolean> | undefined;
  return {
    name: 'bundled-tests',
    enforce: 'pre',
    async load(id) {
      const entry = entries.get(id);
      bundled ??= entry ? bundle() : undefined;
      if (!entry || !(await bundled)) return undefined;
      // Setups are loaded anew for each file, by another address.
      const file = JSON.stringify(`/build/cache/${basename(folder)}/${entry}.js`);
      return `await import(/* @vite-ignore */ ${file} + new URL(import.meta.url).search);`;
    },
  };
}
