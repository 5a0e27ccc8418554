import type { IncomingMessage, ServerResponse } from 'node:http';
import { isOwn } from '../http/isOwn';

/** The fields of a form; one that the client left out is undefined. */
type Form = Partial<Record<string, string>>;
/** `port` is the one that the request came to; `isOwn` is false for pages of other websites. */
type Answer = (form: Form, request: { port: number; isOwn: boolean }) => object;

const LARGEST_BODY = 64 * 1024;
/** Paths that name the player's platform, in front of the login requests. */
const CHANNEL = /^(test|zs_android|zs_ios)\//;

const answers = new Map<string, Answer>();

/** Answers the form that the client posts to `path`, the platform's part left out, with the object returned. */
export function post(path: string, answer: Answer): void {
  if (answers.has(path)) throw new Error(`two answers for the form "${path}"`);
  answers.set(path, answer);
}

export async function answerForm(
  path: string,
  request: IncomingMessage,
  response: ServerResponse,
): Promise<boolean> {
  const answer = answers.get(path.replace(CHANNEL, ''));
  if (!answer) return false;
  const body = await readBody(request);
  if (body === undefined) response.writeHead(413, { connection: 'close' }).end();
  else {
    const form = Object.fromEntries(new URLSearchParams(body));
    const result = JSON.stringify(answer(form, { port: request.socket.localPort!, isOwn: isOwn(request) }));
    // The client also runs from the native shell and from the development server: other origins.
    response.writeHead(200, {
      'content-type': 'application/json; charset=utf-8',
      'access-control-allow-origin': '*',
    });
    response.end(result);
  }
  return true;
}

async function readBody(request: IncomingMessage): Promise<string | undefined> {
  const parts: Buffer[] = [];
  let length = 0;
  for await (const part of request as AsyncIterable<Buffer>) {
    length += part.length;
    if (length > LARGEST_BODY) return undefined;
    parts.push(part);
  }
  return Buffer.concat(parts).toString('utf8');
}
