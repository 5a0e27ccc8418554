import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { threadId } from 'node:worker_threads';

export const root = fileURLToPath(new URL('../../', import.meta.url));
export const gameDir = join(root, 'build/game');
export const cacheDir = join(root, 'build/cache');

let writes = 0;

/** Never leaves half a file behind, whoever else builds at the same time. */
export function writeAtomically(file: string, data: string | Uint8Array): void {
  mkdirSync(dirname(file), { recursive: true });
  const temporary = `${file}.${process.pid}.${threadId}.${writes++}.tmp`;
  writeFileSync(temporary, data);
  renameSync(temporary, file);
}

export function writeIfChanged(file: string, data: string | Uint8Array): void {
  if (!existsSync(file) || !readFileSync(file).equals(Buffer.from(data))) writeAtomically(file, data);
}

export function fingerprint(...parts: (string | Uint8Array)[]): string {
  const hash = createHash('sha1');
  for (const part of parts) hash.update(part).update('\0');
  return hash.digest('hex').slice(0, 20);
}

/** The bytes kept under `key`, made and kept on the first call. */
export function cached(folder: string, key: string, make: () => Uint8Array): Buffer {
  const file = join(cacheDir, folder, key);
  if (existsSync(file)) return readFileSync(file);
  const made = make();
  writeAtomically(file, made);
  return Buffer.from(made.buffer, made.byteOffset, made.byteLength);
}

/** Files of the game by their path, with a version that changes with their content. */
export type Written = Record<string, string>;

/** Writes a file of the game unless it is there already. */
export function writeFile(dir: string, path: string, data: string | Uint8Array): Written {
  writeIfChanged(join(dir, path), data);
  return { [path]: fingerprint(data).slice(0, 8) };
}
