import type { IncomingMessage } from 'node:http';

/** Whether a page of this server asks, or a program, which names no origin. Pages of other websites name theirs. */
export function isOwn({ headers: { origin }, socket }: IncomingMessage): boolean {
  const { localPort } = socket;
  return !origin || [`http://127.0.0.1:${localPort}`, `http://localhost:${localPort}`].includes(origin);
}
