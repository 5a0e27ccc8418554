import { mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { follow } from './follow';
import { world } from './world';

/** Goes up when what older files hold is of no use any more. */
const FORMAT = 1;
/** Changes that come together are written together. */
const PAUSE = 500;
/** So long a disk that was full or gone is given to come back. */
const RETRY = 10_000;

/**
 * Finds the companies of a file again, and writes it whenever something has changed. A damaged file is put aside.
 * Returns what ends this.
 */
export function keepCompanies(file: string): () => void {
  let written = '';
  let waiting: NodeJS.Timeout | undefined;
  let isOver = false;

  function write(): void {
    clearTimeout(waiting);
    waiting = undefined;
    try {
      const text = JSON.stringify({ format: FORMAT, companies: world.save(), guilds: world.saveGuilds() });
      if (text === written) return;
      mkdirSync(dirname(file), { recursive: true });
      // Whoever ends the server in the middle of this still has the last one.
      writeFileSync(`${file}.new`, text);
      renameSync(`${file}.new`, file);
      written = text;
    } catch (error) {
      console.error('The companies were not saved:', error);
      if (!isOver) waiting = setTimeout(write, RETRY);
    }
  }

  read(file);
  follow(() => {
    if (!isOver) waiting ??= setTimeout(write, PAUSE);
  });
  return () => {
    isOver = true;
    if (waiting) write();
  };
}

function read(file: string): void {
  let text: string;
  try {
    text = readFileSync(file, 'utf8');
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code === 'ENOENT') return;
    // It may hold every company, and would be written over.
    throw error;
  }
  try {
    const { format, companies, guilds } = JSON.parse(text);
    if (format !== FORMAT) throw new Error(`its format is ${format}`);
    world.restore(companies, guilds);
  } catch (error) {
    renameSync(file, `${file}.old`);
    console.error(
      `The companies begin anew; those until now are in ${file}.old, which is damaged:`,
      String(error),
    );
  }
}
