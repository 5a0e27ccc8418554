import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { SceneMap } from '../../src/engine/scene/sceneData';
import { scenePath } from '../../src/engine/scene/sceneMap';
import type { SceneElement } from '../kit/jsx-runtime';
import { gameDir, root, writeIfChanged } from './files';
import { SceneCompiler } from './sceneCompiler';
import { viewTypes } from './sceneTypes';

interface Options {
  /** Views to build, with those that they show; the others stay as they were. */
  only?: string[];
  /** Keeps what the pictures of the workshop show; the written files never hold it. */
  samples?: boolean;
}

const scenesDir = join(root, 'content/scenes');
const output = join(gameDir, 'ui.json');

/** Builds the scenes from their sources and writes "ui.json" and the types of the views. */
export async function buildScenes({ only, samples = false }: Options = {}): Promise<SceneMap> {
  const wanted = only?.map(scenePath) ?? allScenes();
  const built = await compileScenes(wanted);
  const plain = withoutSamples(built);
  const whole: SceneMap = only ? { ...otherScenes(plain), ...plain } : plain;
  writeIfChanged(output, JSON.stringify(whole));
  writeIfChanged(join(root, 'build/types/views.d.ts'), viewTypes(whole));
  return samples ? built : plain;
}

/** What an earlier build wrote, less the scenes that are built now and the views inside them. */
function otherScenes(built: SceneMap): SceneMap {
  if (!existsSync(output)) return {};
  const written: SceneMap = JSON.parse(readFileSync(output, 'utf8'));
  return Object.fromEntries(Object.entries(written).filter(([path]) => !(path.split('#')[0] in built)));
}

/** The scenes of a folder by path, and all that they show. */
export async function compileScenes(paths: string[], dir = scenesDir): Promise<SceneMap> {
  const compiler = new SceneCompiler();
  const seen = new Set(paths);
  let next = paths;
  while (next.length) {
    const loaded = await Promise.all(next.map((path) => load(join(dir, `${path}.tsx`))));
    const shown = next.flatMap((path, i) => (loaded[i] ? compiler.add(path, loaded[i]) : []));
    next = shown.filter((path) => !seen.has(path) && seen.add(path));
  }
  return compiler.compile();
}

const loadedAt = new Map<string, number>();

async function load(file: string): Promise<SceneElement | undefined> {
  if (!existsSync(file)) return undefined;
  const changed = statSync(file).mtimeMs;
  const first = loadedAt.get(file) ?? changed;
  loadedAt.set(file, first);
  // A process that stays alive must see the file as it is now.
  const module = await import(`${pathToFileURL(file)}${changed === first ? '' : `?v=${changed}`}`);
  return module.default;
}

function allScenes(): string[] {
  return readdirSync(scenesDir, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.tsx'))
    .map((file) => file.slice(0, -4).replaceAll('\\', '/'))
    .sort();
}

function withoutSamples(scenes: SceneMap): SceneMap {
  return JSON.parse(JSON.stringify(scenes, (key, value) => (key === 'sample' ? undefined : value)));
}
