import { rmSync } from 'node:fs';
import type { Plugin } from 'vitest/config';
import { buildClient } from './builds.ts';

const NAME = 'virtual:played-client';

/** The folder of the client that tests play: built by the first that asks for it, once for all. */
export function playedClient(): Plugin {
  const folder = `build/cache/played.${process.pid}`;
  return {
    name: 'played-client',
    resolveId: (id) => (id === NAME ? `\0${NAME}` : undefined),
    async load(id) {
      if (id !== `\0${NAME}`) return undefined;
      process.once('exit', () => rmSync(folder, { recursive: true, force: true }));
      await buildClient(folder, 'src/testing/play.html');
      return `export default ${JSON.stringify(folder)};`;
    },
  };
}
