import type { IncomingMessage } from 'node:http';

/** Whether a page of this server asks, or a program, which names no origin. Pages of other websites name theirs. */
export function isOwn({ headers: { origin }, socket }: IncomingMessage): boolean {
  // Browsers leave port 80 out of an origin, as URL does.
  const own = ['127.0.0.1', 'localhost'].map((host) => new URL(`http://${host}:${socket.localPort}`).origin);
  return !origin || own.includes(origin);
}
