import { isMainThread, parentPort } from 'node:worker_threads';
import type { Size } from '../../pictures/recipe';
import { drawPicture } from '../assets';
import { type Written, writeFile } from '../files';
import { buildAtlas, type Wanted } from '../rendering/atlas';
import { soundFile } from '../sounds';

/** A piece of the build that takes some time and needs nothing but its own fields. */
export type Job =
  | { kind: 'atlas'; path: string; prefix: string; wanted: Wanted[] }
  | { kind: 'picture'; path: string; size?: Size }
  | { kind: 'sound'; path: string };

export function runJob(dir: string, job: Job): Written {
  if (job.kind === 'sound') return writeFile(dir, job.path, soundFile(job.path));
  if (job.kind === 'picture') return writeFile(dir, job.path, drawPicture(job.path, job.size));
  return buildAtlas(dir, job.path, job.prefix, job.wanted);
}

if (!isMainThread && parentPort) {
  const port = parentPort;
  port.on('message', ({ dir, job }: { dir: string; job: Job }) => {
    port.postMessage(runJob(dir, job));
  });
}
