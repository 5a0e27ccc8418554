import { linkSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import { cacheDir } from './files';

/** Waits until no other process builds, and gives back what ends the own turn: two at once would do the same work. */
export async function takeTurn(name: string): Promise<() => void> {
  const file = join(cacheDir, `${name}.turn`);
  mkdirSync(cacheDir, { recursive: true });
  const own = `${file}.${process.pid}`;
  writeFileSync(own, String(process.pid));
  try {
    while (!linked(own, file)) {
      if (!isAlive(holder(file))) rmSync(file, { force: true });
      else await pause(100);
    }
  } finally {
    rmSync(own, { force: true });
  }
  const end = () => rmSync(file, { force: true });
  process.once('exit', end);
  return end;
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

function holder(file: string): number {
  try {
    return Number(readFileSync(file, 'utf8'));
  } catch {
    return 0;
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
