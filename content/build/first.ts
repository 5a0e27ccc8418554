import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { SceneMap } from '../../src/engine/scene/sceneData';
import { cached, fingerprint, root } from './files';
import { fontPart } from './font';
import { readFolder } from './sources';

/** Windows that the login shows beside its own pages: alerts, tips, agreements, the news, and what covers slow ones. */
const windows = ['Tips_1UI', 'Tips_2UI', 'Tips_XiaLaUI', 'Tips_SMUI', 'GongGaoUI', 'DengLu_LoadUI'];
const ASCII = Array.from({ length: 95 }, (_, i) => String.fromCharCode(32 + i)).join('');

/**
 * Small files with what the login needs of the scenes and of the font, and the font with all signs of the game's own
 * texts, of which `tables` hold many. The whole ones follow behind.
 */
export function firstFiles(scenes: SceneMap, tables: readonly string[]): Record<string, string | Uint8Array> {
  const code = readFolder('src/app', /\.ts$/).map(([, text]) => text);
  const views = code.flatMap((text) => [...text.matchAll(/viewName = '([\w.]+)'/g)].map(([, view]) => view));
  const first: SceneMap = {};
  const add = (path: string) => {
    if (!scenes[path] || first[path]) return;
    first[path] = scenes[path];
    for (const [, view] of JSON.stringify(scenes[path]).matchAll(/"([\w./]+)"/g)) add(pathOf(view));
  };
  for (const view of [...windows, ...views]) add(pathOf(view));

  const texts = JSON.stringify(first);
  const news = readFileSync(join(root, 'server/features/login/accounts.ts'), 'utf8');
  const programs = ['src', 'server', 'content/texts'].flatMap((folder) =>
    readFolder(folder, /\.(ts|txt)$/).map(([, text]) => text),
  );
  return {
    'data/first.json': texts,
    'ttf/ZiTi.first.ttf': fontFor([texts, news, ...code]),
    'ttf/ZiTi.game.ttf': fontFor([JSON.stringify(scenes), ...tables, ...programs]),
  };
}

function fontFor(texts: readonly string[]): Buffer {
  const signs = [...new Set([ASCII, ...texts].join(''))].sort().join('');
  return cached('font', fingerprint('1', signs), () => fontPart(signs));
}

const pathOf = (view: string) => view.replace(/UI$/, '').replaceAll('.', '/');
