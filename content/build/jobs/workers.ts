/*
 * Runs jobs in worker threads and keeps a ledger of their results between runs. Each job gets a
 * key from its content and a code stamp; jobs whose key has no usable entry go to a crew of
 * threads that draw indices from one shared queue. Results are stored by index, so they match
 * their jobs whatever order they finish in.
 */
import { existsSync, readFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { Worker } from 'node:worker_threads';
import { cacheDir, fingerprint, type Written, writeAtomically } from '../files';
import { stampOf } from '../sources';
import type { Job } from './jobs';

/** Does the jobs side by side, the long ones first, and leaves out those whose files are still right. */
export async function runJobs(dir: string, all: Job[]): Promise<Written[]> {
  const ledgerFile = join(cacheDir, `jobs-${fingerprint(dir)}.json`);
  const ledger: Record<string, Written> = existsSync(ledgerFile)
    ? JSON.parse(readFileSync(ledgerFile, 'utf8'))
    : {};
  const code = stampOf('build', 'figures', 'kit', 'map', 'pictures', 'sounds');
  const keys = all.map((job) => fingerprint(code, JSON.stringify(job)));
  // An entry alone is not enough: a recorded file that is gone from `dir` opens its job again.
  const isDone = (key: string) =>
    key in ledger && Object.keys(ledger[key]).every((file) => existsSync(join(dir, file)));
  const open = all.map((_, i) => i).filter((i) => !isDone(keys[i]));
  const made = await doJobs(
    dir,
    open.map((i) => all[i]),
  );
  open.forEach((i, position) => {
    ledger[keys[i]] = made[position];
  });
  // Only the keys of this run are kept, so entries of changed or dropped jobs do not pile up. A
  // failed job rejects earlier and leaves the ledger as it was.
  writeAtomically(ledgerFile, JSON.stringify(Object.fromEntries(keys.map((key) => [key, ledger[key]]))));
  return keys.map((key) => ledger[key]);
}

async function doJobs(dir: string, jobs: Job[]): Promise<Written[]> {
  const weight = (job: Job) => (job.kind === 'atlas' ? job.wanted.length : job.kind === 'sound' ? 20 : 30);
  const order = jobs.map((_, i) => i).sort((a, b) => weight(jobs[b]) - weight(jobs[a]));
  const results: Written[] = [];
  // 20 jobs on 8 cores give min(3, 6) = 3 threads; no jobs give none.
  const crew = Math.min(Math.ceil(jobs.length / 8), Math.max(1, availableParallelism() - 2));
  await Promise.all(Array.from({ length: crew }, () => work(dir, jobs, order, results)));
  return results;
}

function work(dir: string, jobs: Job[], order: number[], results: Written[]): Promise<void> {
  const worker = new Worker(new URL('./worker.mjs', import.meta.url));
  return new Promise<void>((resolve, reject) => {
    let current = -1;
    const next = () => {
      const index = order.shift();
      if (index === undefined) return resolve();
      current = index;
      worker.postMessage({ dir, job: jobs[index] });
    };
    worker.on('message', (written: Written) => {
      // A worker holds one job at a time, so its message belongs to `current`.
      results[current] = written;
      next();
    });
    worker.on('error', (error) => {
      // The queue is shared: emptying it stops the other workers after the job they are on.
      order.length = 0;
      reject(new Error(`${jobs[current]?.path}: ${error.message}`, { cause: error }));
    });
    next();
  }).finally(() => worker.terminate());
}
