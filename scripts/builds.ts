import { mkdirSync, renameSync, rmSync } from 'node:fs';
import { dirname } from 'node:path';
import { build, type Rolldown } from 'vite';
import { localSettings } from './localSettings.ts';
import { runNode } from './runNode.ts';

/**
 * Bundles the client, or another page, into a folder. That holds a whole client at any time, also while another
 * command builds into it. The answer is the list of the files that went in.
 */
export async function buildClient(folder = 'build/client', page = 'index.html'): Promise<string[]> {
  const fresh = `build/cache/client.${process.pid}`;
  const old = `${fresh}.old`;
  const result = (await build({
    logLevel: 'warn',
    define: localSettings,
    build: { outDir: fresh, rolldownOptions: { input: page } },
  })) as Rolldown.RolldownOutput;
  mkdirSync(dirname(folder), { recursive: true });
  do {
    rmSync(old, { recursive: true, force: true });
    renamed(folder, old);
  } while (!renamed(fresh, folder));
  rmSync(old, { recursive: true, force: true });
  return result.output.flatMap((file) => (file.type === 'chunk' ? file.moduleIds : []));
}

/** False when there is nothing to rename, or when another command has just put its own folder there. */
function renamed(from: string, to: string): boolean {
  try {
    renameSync(from, to);
    return true;
  } catch (error) {
    if (['ENOENT', 'ENOTEMPTY', 'EEXIST'].includes((error as NodeJS.ErrnoException).code!)) return false;
    throw error;
  }
}

/** Builds the sample game and the types of its views. */
export async function buildGame(): Promise<void> {
  const code = await runNode(['--import', 'tsx', 'content/build.ts']);
  if (code !== 0) throw new Error('The sample game could not be built: see the lines above.');
}
