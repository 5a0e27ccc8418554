import { linkSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import { cacheDir } from './files';

/**
 * Waits until no other process builds: two at once would do the same work. The own turn lasts as long as the process.
 * The answer says whether there was somebody to wait for.
 */
export async function takeTurn(name: string): Promise<boolean> {
  const file = join(cacheDir, `${name}.turn`);
  mkdirSync(cacheDir, { recursive: true });
  const own = `${file}.${process.pid}`;
  writeFileSync(own, String(process.pid));
  let waited = false;
  try {
    while (!linked(own, file)) {
      waited = true;
      const pid = holder(file);
      if (pid !== undefined && !isAlive(pid)) rmSync(file, { force: true });
      else await pause(100);
    }
  } finally {
    rmSync(own, { force: true });
  }
  process.once('exit', () => rmSync(file, { force: true }));
  return waited;
}

/** A link has its content from the first moment on. */
function linked(from: string, to: string): boolean {
  try {
    linkSync(from, to);
    return true;
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code === 'EEXIST') return false;
    throw error;
  }
}

/** Who has the turn, unless he has just given it back. */
function holder(file: string): number | undefined {
  try {
    return Number(readFileSync(file, 'utf8'));
  } catch {
    return undefined;
  }
}

function isAlive(pid: number): boolean {
  if (!pid) return false;
  try {
    process.kill(pid, 0);
    return true;
  } catch {
    return false;
  }
}
