import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { expect, test } from 'vitest';

/** A folder loads only what stands above it or beside it. Types may come from anywhere, and what tests share too. */
const order = [
  ['src/engine'],
  ['src/core/base'],
  ['src/net'],
  ['src/objects', 'src/templates'],
  ['src/ui'],
  ['src/map', 'src/hud', 'src/guide', 'src/profile', 'src/features'],
  ['src/core/app'],
  ['src/laterPages.ts', 'src/main.ts'],
];
const levelOf = (path: string) =>
  order.findIndex((folders) => folders.some((folder) => path === folder || path.startsWith(`${folder}/`)));

/** Imports and exports that are still there when the program runs. */
const LOADED = /^(?:import|export)\s+(?!type\b)(?:[^'";]*?\sfrom\s+)?'(\.[^']+)'/gm;

test('no file loads one from a folder that stands below its own', () => {
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .map((file) => join('src', file))
    .filter((file) => file.endsWith('.ts') && !/\.(test|bench|d)\.ts$|\/testing\//.test(file));
  expect(files.filter((file) => levelOf(file) < 0)).toEqual([]);

  const wrong = files.flatMap((file) =>
    [...readFileSync(file, 'utf8').matchAll(LOADED)]
      .map(([, path]) => join(dirname(file), path))
      .filter((path) => levelOf(path) > levelOf(file))
      .map((path) => `${file} loads ${path}`),
  );
  expect(wrong).toEqual([]);
});
