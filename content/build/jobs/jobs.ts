import { setImmediate as pause } from 'node:timers/promises';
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

/** Jobs for several workers: each takes the next one that nobody has begun. */
export interface Batch {
  dir: string;
  jobs: Job[];
  /** How many are begun, in memory that all workers share. */
  begun: Int32Array;
}

export function runJob(dir: string, job: Job): Written {
  if (job.kind === 'sound') return writeFile(dir, job.path, soundFile(job.path));
  if (job.kind === 'picture') return writeFile(dir, job.path, drawPicture(job.path, job.size));
  return buildAtlas(dir, job.path, job.prefix, job.wanted);
}

/** Does what others leave of a batch; the answer holds what was written for each job by its place. */
async function work({ dir, jobs, begun }: Batch): Promise<[place: number, written: Written][]> {
  const done: [number, Written][] = [];
  for (;;) {
    const place = Atomics.add(begun, 0, 1);
    const job = jobs[place];
    if (!job) return done;
    try {
      done.push([place, runJob(dir, job)]);
    } catch (error) {
      throw new Error(`${job.path}: ${(error as Error).message}`, { cause: error });
    }
    // The memory of pictures is only given back in between.
    await pause();
  }
}

if (!isMainThread && parentPort) {
  const port = parentPort;
  port.on('message', async (batch: Batch) => port.postMessage(await work(batch)));
}
