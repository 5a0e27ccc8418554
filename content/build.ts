import { existsSync, readFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { parseArgs } from 'node:util';
import { cacheDir, fingerprint, gameDir, writeAtomically } from './build/files';
import { codePictures, stampOf } from './build/sources';
import { takeTurn } from './build/turn';

/** Builds the sample game under "build/game/", or says at once that nothing has changed since. */
async function build(dir: string, only?: string[]): Promise<string> {
  const stampFile = join(cacheDir, `content-${fingerprint(dir)}.stamp`);
  // What another process builds at this moment may be all that is needed.
  if (!isBuilt(dir, stampFile)) await takeTurn('content');
  const stamp = currentStamp();
  if (isBuilt(dir, stampFile)) return 'nothing changed';
  const { buildGame } = await import('./build/game');
  const result = await buildGame(dir, only);
  if (!only) writeAtomically(stampFile, stamp);
  return result;
}

const currentStamp = () => fingerprint(stampOf('.'), ...codePictures());

const isBuilt = (dir: string, stampFile: string) =>
  existsSync(join(dir, 'version.bin')) &&
  existsSync(stampFile) &&
  readFileSync(stampFile, 'utf8') === currentStamp();

const { values } = parseArgs({
  options: { only: { type: 'string', multiple: true }, out: { type: 'string' } },
});
const started = performance.now();
try {
  const result = await build(values.out ? resolve(values.out) : gameDir, values.only);
  console.log(`Content: ${result} in ${((performance.now() - started) / 1000).toFixed(1)} s`);
} catch (error) {
  console.error(error instanceof Error ? error.message : error);
  process.exitCode = 1;
}
