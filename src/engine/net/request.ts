import { timer } from '../time/Timer';

/** Seconds without a byte after which nothing more is expected. */
const PATIENCE = 15;

/** The requests under way, the oldest first. */
const pending = new Set<Pending>();

/** A request as long as it has no answer. */
export class Pending {
  readonly stop = new AbortController();
  silence = 0;

  /** Once a second, as long as there are frames: an app out of sight hears nothing. */
  count(): void {
    if (++this.silence >= PATIENCE) this.stop.abort(new Error('no answer'));
  }
}

/** Requests share a line: whoever was sent later may still have to wait for its turn, an older one was passed by. */
function hear(own: Pending): void {
  let isLater = false;
  for (const one of pending) {
    isLater ||= one === own;
    if (isLater) one.silence = 0;
  }
}

/** Counts the silence while an answer is under way. */
async function waitFor<T>(own: Pending, answer: () => Promise<T>): Promise<T> {
  pending.add(own);
  timer.loop(1000, own, own.count);
  try {
    return await answer();
  } finally {
    timer.clearAll(own);
    pending.delete(own);
  }
}

/** Fetches all of a file or an answer. Throws when the server refuses, and when it falls silent. */
export async function request(address: string, { signal, ...options }: RequestInit = {}): Promise<Response> {
  const own = new Pending();
  const { stop } = own;
  const abort = () => stop.abort(signal?.reason);
  signal?.addEventListener('abort', abort);
  if (signal?.aborted) abort();
  try {
    return await waitFor(own, async () => {
      const answer = await fetch(address, { ...options, signal: stop.signal });
      if (!answer.ok) throw new Error(`${answer.status} ${answer.statusText}`.trim());
      const parts: Uint8Array<ArrayBuffer>[] = [];
      const reader = answer.body?.getReader();
      for (let part = await reader?.read(); part?.value; part = await reader?.read()) {
        hear(own);
        parts.push(part.value);
      }
      return new Response(new Blob(parts), { headers: answer.headers });
    });
  } finally {
    signal?.removeEventListener('abort', abort);
  }
}

/** Waits for what the browser fetches by itself, as code is, as long as for a request. */
export async function inTime<T>(answer: Promise<T>): Promise<T> {
  const own = new Pending();
  const { signal } = own.stop;
  const silence = new Promise<never>((_, reject) =>
    signal.addEventListener('abort', () => reject(signal.reason)),
  );
  return waitFor(own, () => Promise.race([answer, silence]));
}
