import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fingerprint, root } from './files';

export const picture = /^(?:common\/)?((?:ui|effect|scene|maps)\/[\w/.-]+\.(?:png|jpg))$/;

export function readFolder(folder: string, wanted: RegExp): [file: string, text: string][] {
  const path = join(root, folder);
  if (!existsSync(path)) return [];
  const files = readdirSync(path, { recursive: true, encoding: 'utf8' }).sort();
  return files
    .filter((file) => wanted.test(file) && !/\.test\.\w+$/.test(file))
    .map((file) => [file, readFileSync(join(path, file), 'utf8')]);
}

/** Changes with any file of the given folders under "content/". */
export const stampOf = (...folders: string[]): string =>
  fingerprint(...folders.flatMap((folder) => readFolder(join('content', folder), /\.\w+$/).flat()));

/** Whole picture paths written out in the code of the game. */
export function codePictures(): string[] {
  const found = new Set<string>();
  for (const [, code] of readFolder('src', /\.ts$/)) {
    for (const [, text] of code.matchAll(/['"`]([\w/.-]+\.(?:png|jpg))['"`]/g)) {
      const path = picture.exec(text)?.[1];
      if (path) found.add(path);
    }
  }
  return [...found];
}
