import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { tableNames } from '../../src/templates/tableNames';
import type { Link, Table } from '../tables/table';
import { root } from './files';

export type Tables = Record<string, Table>;

/** Tables that lie in files of their own beside the bundle. */
export const separateTables = ['tb_item', 'tb_message'];

const folder = join(root, 'content/tables');
const named = new Set(tableNames.join(' ').split(' '));
/** Whether the client finds rows of the table. */
const isKnown = (name: string) => separateTables.includes(name) || named.has(name.replace('tb_', ''));

/** Tables are the exports called "tb_…", and the default export of a file with such a name. */
export async function readTables(): Promise<Tables> {
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((file) =>
    /^(?!.*\.test\.).*\.ts$/.test(file),
  );
  const loaded = await Promise.all(
    files.map(async (file) => {
      const module: Record<string, Table> = await import(
        /* @vite-ignore */ pathToFileURL(join(folder, file)).href
      );
      const own = file.replace(/^.*[\\/]|\.ts$/g, '');
      return Object.entries(module).map(([name, table]) => [name === 'default' ? own : name, table] as const);
    }),
  );
  const tables = loaded.flat().filter(([name]) => name.startsWith('tb_'));
  const unknown = tables.find(([name]) => !isKnown(name));
  if (unknown) throw new Error(`src/templates/tableNames.ts does not name ${unknown[0]}`);
  return Object.fromEntries(tables.sort(([a], [b]) => (a < b ? -1 : 1)));
}

/** The pictures that the tables' columns name. */
export function tablePictures(tables: Tables): string[] {
  const pictures = new Set<string>();
  for (const { rows, links } of Object.values(tables)) {
    for (const [column, link] of Object.entries(links) as [string, Link][]) {
      if (!link.includes('{0}')) continue;
      for (const row of rows) {
        for (const name of [row[column as keyof typeof row] ?? []].flat()) {
          if (String(name)) pictures.add(link.replace('{0}', String(name)));
        }
      }
    }
  }
  return [...pictures];
}

/** The files that the client loads, by their path under "common/". */
export function tableFiles(tables: Tables): Record<string, string> {
  const bundle = Object.entries(tables).filter(([name]) => !separateTables.includes(name));
  return {
    'data/template.json': JSON.stringify(Object.fromEntries(bundle.map(([name, { rows }]) => [name, rows]))),
    ...Object.fromEntries(
      separateTables.map((name) => [`data/${name}.json`, JSON.stringify(tables[name]?.rows ?? [])]),
    ),
  };
}
