import { spawn } from 'node:child_process';

/**
 * Runs a program with Node.js beside this one and returns its exit code. Its lines go to the same terminal, or to
 * `write` where that is given.
 */
export function runNode(args: string[], write?: (text: string) => void): Promise<number> {
  return new Promise((resolve, reject) => {
    const child = spawn(process.execPath, args, {
      stdio: ['ignore', write ? 'pipe' : 'inherit', write ? 'pipe' : 'inherit'],
    });
    for (const stream of [child.stdout, child.stderr]) stream?.setEncoding('utf8').on('data', write!);
    // Not 'exit': the last lines may come after it.
    child.on('error', reject).on('close', (code) => resolve(code ?? 1));
  });
}
