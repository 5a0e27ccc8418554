import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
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

/** Imports and exports that are still there when a program runs. */
const LOADED = /^(?:import|export)\s+(?!type\b)(?:[^'";]*?\sfrom\s+)?'(\.[^']+)'/gm;
const ENDINGS = ['.ts', '.tsx', '/index.ts'];

/** Changes with any file under "content/", and with what tables, scenes and pictures take from the client. */
export function stampOfContent(): string {
  const files = readFolder('content', /\.\w+$/);
  const modules = files.map(([file]) => file).filter((file) => /^(?!build\b).*\.tsx?$/.test(file));
  const pathOf = (file: string) => join(root, 'content', file);
  const texts = new Map(files.map(([file, text]) => [pathOf(file), text]));
  return fingerprint(...files.flat(), stampOfModules(modules.map(pathOf), texts));
}

/** Changes with any file of ours that some modules need, themselves included. `texts` are those already read, by path. */
export function stampOfModules(files: readonly string[], texts = new Map<string, string>()): string {
  const codes = new Map<string, string>();
  const visit = (path: string) => {
    if (codes.has(path)) return;
    const code = texts.get(path) ?? readFileSync(path, 'utf8');
    codes.set(path, code);
    for (const [, needed] of code.matchAll(LOADED)) {
      const from = join(dirname(path), needed);
      visit(ENDINGS.map((ending) => from + ending).find((known) => existsSync(known)) ?? from);
    }
  };
  for (const file of files) visit(file);
  return fingerprint(...[...codes].sort(([a], [b]) => (a < b ? -1 : 1)).flat());
}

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

/** The names of all pages that the client can open: folders list theirs in a file for that. */
export const pageClasses = (): string[] =>
  readFolder('src', /(^|\/)pages\.ts$/).flatMap(([, code]) => code.match(/\b[A-Z]\w*Page\b/g) ?? []);
