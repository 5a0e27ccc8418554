import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { cacheDir, fingerprint, gameDir, writeAtomically } from './build/files';
import { codePictures, stampOfContent } from './build/sources';
import { takeTurn } from './build/turn';

/** Builds the sample game under "build/game/", or says at once that nothing has changed since. */
async function build(): Promise<string> {
  const stampFile = join(cacheDir, 'content.stamp');
  const isBuilt = (stamp: string) =>
    existsSync(join(gameDir, 'version.bin')) &&
    existsSync(stampFile) &&
    readFileSync(stampFile, 'utf8') === stamp;
  let stamp = currentStamp();
  if (!isBuilt(stamp)) {
    // What another process has built meanwhile may be all that is needed.
    if (await takeTurn('content')) stamp = currentStamp();
  }
  if (isBuilt(stamp)) return 'nothing changed';
  const { buildGame } = await import('./build/game');
  const result = await buildGame();
  writeAtomically(stampFile, stamp);
  return result;
}

const currentStamp = () => fingerprint(stampOfContent(), ...codePictures());

const started = performance.now();
try {
  const result = await build();
  console.log(`Content: ${result} in ${((performance.now() - started) / 1000).toFixed(1)} s`);
} catch (error) {
  console.error(error instanceof Error ? error.message : error);
  process.exitCode = 1;
}
