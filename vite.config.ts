import { readFileSync } from 'node:fs';
import { defineConfig, type Plugin } from 'vite';
import features from './scripts/features.json' with { type: 'json' };
import { made } from './scripts/made.ts';

/** What "pages.ts?names" imports: the names of the pages that the file lists, without their code. */
const pageNames: Plugin = {
  name: 'page-names',
  load(id) {
    const [file, query] = id.split('?');
    if (query !== 'names') return undefined;
    const list = /^export const pages = \{(.*?)\};/ms.exec(readFileSync(file, 'utf8'))?.[1];
    if (!list) throw new Error(`${file} lists no pages`);
    return `export default ${JSON.stringify(list.match(/\b[A-Z]\w+Page\b/g))}`;
  },
};

/** A file of the built client for each feature, in their order. What several share comes with the first of them. */
const chunks = [
  { name: 'start', tags: ['$initial' as const] },
  { name: 'game', test: /src\/app\/game\.ts$/ },
  { name: 'shared', test: /src\/(app|core|engine|objects|templates|ui)\// },
  ...features.map((name) => ({ name, test: new RegExp(`src/features/${name}/`) })),
  { name: 'profile', test: /src\/profile\// },
];

export default defineConfig({
  cacheDir: 'build/cache/vite',
  publicDir: false,
  // The native shell has the files beside the page, wherever that lies.
  base: './',
  // What is built is no source.
  server: { watch: { ignored: ['**/build/{cache,client,game,shots,types}/**'] } },
  plugins: [pageNames, made],
  build: {
    chunkSizeWarningLimit: 4096,
    rolldownOptions: {
      output: {
        codeSplitting: {
          groups: chunks.map((chunk, i) => ({ ...chunk, priority: chunks.length - i })),
        },
      },
    },
  },
});
