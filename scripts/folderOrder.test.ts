import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { expect, test } from 'vitest';
import features from './features.json' with { type: 'json' };

/** A folder loads only what stands above it or beside it. Types may come from anywhere, and what tests share too. */
const order = [
  ['src/engine'],
  ['src/core'],
  ['src/net'],
  ['src/objects', 'src/templates'],
  ['src/ui'],
  ['src/map', 'src/hud', 'src/guide', 'src/profile', 'src/features'],
  ['src/app'],
  ['src/laterPages.ts', 'src/main.ts'],
];

/** Among the features too: what two of them need lies in the first of both, or above all. */
const featureFolders = features.map((name) => [`src/features/${name}`]);

const levelOf = (path: string, folders: string[][]) =>
  folders.findIndex((level) => level.some((folder) => path === folder || path.startsWith(`${folder}/`)));

/** Imports and exports that are still there when the program runs. */
const LOADED = /^(?:import|export)\s+(?!type\b)(?:[^'";]*?\sfrom\s+)?'(\.[^']+)'/gm;

test('no file loads one from a folder that stands below its own', () => {
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .map((file) => join('src', file))
    .filter((file) => file.endsWith('.ts') && !/\.(test|bench|d)\.ts$|\/testing\//.test(file));
  const isPlaced = (file: string) =>
    levelOf(file, order) >= 0 && (!file.startsWith('src/features/') || levelOf(file, featureFolders) >= 0);
  const lost = files.filter((file) => !isPlaced(file));
  expect(lost, 'neither the order above nor features.json has their folder').toEqual([]);

  const wrong = files.flatMap((file) =>
    [...readFileSync(file, 'utf8').matchAll(LOADED)]
      .map(([, path]) => join(dirname(file), path))
      .filter((path) =>
        [order, featureFolders].some((folders) => {
          const own = levelOf(file, folders);
          return own >= 0 && levelOf(path, folders) > own;
        }),
      )
      .map((path) => `${file} loads ${path}`),
  );
  expect(wrong).toEqual([]);
});
