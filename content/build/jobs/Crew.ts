import { existsSync, readFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { Worker } from 'node:worker_threads';
import { cacheDir, fingerprint, root, type Written, writeAtomically } from '../files';
import { stampOfModules } from '../sources';
import type { Batch, Job } from './jobs';

/** A worker must first load the code that draws: fewer jobs than these are no work for another one. */
const WORTH_A_WORKER = 8;

interface Member {
  worker: Worker;
  /** Resolves when he has done all that he was asked for. */
  free: Promise<unknown>;
}

/** Workers who do jobs side by side, and leave out those whose files are still right. */
export class Crew {
  private readonly members: Member[] = [];
  private readonly ledgerFile: string;
  /** What was written for each job of the last build, by its key. */
  private readonly earlier: Record<string, Written>;
  private readonly ledger: Record<string, Written> = {};
  private readonly code = stampOfModules([join(root, 'content/build/jobs/jobs.ts')]);

  constructor(private readonly dir: string) {
    this.ledgerFile = join(cacheDir, `jobs-${fingerprint(dir)}.json`);
    this.earlier = existsSync(this.ledgerFile) ? JSON.parse(readFileSync(this.ledgerFile, 'utf8')) : {};
  }

  /** Does the longest jobs first. More can be asked for at any time. */
  async do(jobs: Job[]): Promise<Written[]> {
    const keys = new Map(jobs.map((job) => [job, fingerprint(this.code, JSON.stringify(job))]));
    const open = jobs.filter((job) => !this.isDone(keys.get(job)!)).sort((a, b) => weight(b) - weight(a));
    const made = await this.share(open);
    return jobs.map((job) => {
      const key = keys.get(job)!;
      this.ledger[key] = made.get(job) ?? this.earlier[key];
      return this.ledger[key];
    });
  }

  /** Keeps for the next build what was done. */
  close(): void {
    writeAtomically(this.ledgerFile, JSON.stringify(this.ledger));
  }

  /** Sends everybody home, also in the middle of a job. */
  async dismiss(): Promise<void> {
    await Promise.all(this.members.map(({ worker }) => worker.terminate()));
  }

  private isDone(key: string): boolean {
    const written = this.earlier[key];
    return !!written && Object.keys(written).every((file) => existsSync(join(this.dir, file)));
  }

  private async share(jobs: Job[]): Promise<Map<Job, Written>> {
    const size = Math.min(Math.ceil(jobs.length / WORTH_A_WORKER), availableParallelism());
    while (this.members.length < size) {
      const worker = new Worker(new URL('./worker.mjs', import.meta.url));
      this.members.push({ worker, free: Promise.resolve() });
    }
    const batch: Batch = { dir: this.dir, jobs, begun: new Int32Array(new SharedArrayBuffer(4)) };
    const done = await Promise.all(
      this.members.slice(0, size).map((member) => {
        const answer = member.free.then(() => ask(member.worker, batch));
        member.free = answer;
        return answer;
      }),
    );
    return new Map(done.flat().map(([place, written]) => [jobs[place], written]));
  }
}

const ask = (worker: Worker, batch: Batch): Promise<[place: number, written: Written][]> =>
  new Promise((resolve, reject) => {
    worker.once('message', resolve).once('error', reject);
    worker.postMessage(batch);
  });

/** Pixels of a picture whose size is not known here, and those that take as long as beginning another picture. */
const [USUAL, BEGINNING] = [60_000, 60_000];
/** As many pixels as are drawn in the time that a song takes. */
const SONG = 4_000_000;

function weight(job: Job): number {
  if (job.kind === 'sound') return job.path.startsWith('music/') ? SONG : 0;
  const sizes = job.kind === 'atlas' ? job.wanted.map(([, size]) => size) : [job.size];
  return sizes.reduce((sum, size) => sum + BEGINNING + (size ? size[0] * size[1] : USUAL), 0);
}
