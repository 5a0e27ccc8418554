import { createReadStream } from 'node:fs';
import { stat } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, resolve, sep } from 'node:path';
import { pipeline } from 'node:stream/promises';
import { constants, createBrotliCompress, createGzip } from 'node:zlib';

const TYPES: Record<string, string> = {
  '.atlas': 'application/json',
  '.css': 'text/css',
  '.html': 'text/html',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.mp3': 'audio/mpeg',
  '.png': 'image/png',
  '.sk': 'application/json',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.txt': 'text/plain',
  '.wav': 'audio/wav',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};

/** The ways to pack a text, the smallest first. Slower ones than this would hold it up. */
const packers = {
  br: (size: number) =>
    createBrotliCompress({
      params: { [constants.BROTLI_PARAM_QUALITY]: 5, [constants.BROTLI_PARAM_SIZE_HINT]: size },
    }),
  gzip: () => createGzip(),
};

/** What the client can unpack of them. */
function packingFor({ headers }: IncomingMessage): keyof typeof packers | undefined {
  const accepted = String(headers['accept-encoding'] ?? '').split(/[\s,;]+/);
  return (['br', 'gzip'] as const).find((name) => accepted.includes(name));
}

function contentType(path: string): string {
  const type = TYPES[extname(path)] ?? 'application/octet-stream';
  return /^text|json$/.test(type) ? `${type}; charset=utf-8` : type;
}

/** Answers with a file of the folder; false when the address names none, also when it leads out of the folder. */
export async function sendFile(
  folder: string,
  address: string,
  request: IncomingMessage,
  response: ServerResponse,
): Promise<boolean> {
  const root = resolve(folder);
  const file = join(root, address.endsWith('/') ? `${address}index.html` : address);
  if (!file.startsWith(root + sep) || file.includes('\0')) return false;
  const found = await stat(file).catch(() => undefined);
  if (!found?.isFile()) return false;

  const tag = `W/"${found.size.toString(36)}-${found.mtimeMs.toString(36)}"`;
  response.setHeader('etag', tag);
  // The bundler puts a hash into the names of "assets/": such a file never changes. All others are asked for again.
  const lasting = address.startsWith('/assets/');
  response.setHeader('cache-control', lasting ? 'public, max-age=31536000, immutable' : 'no-cache');
  if (request.headers['if-none-match'] === tag) {
    response.writeHead(304).end();
    return true;
  }
  const type = contentType(file);
  response.setHeader('content-type', type);
  response.setHeader('vary', 'accept-encoding');
  const packing = /^text|json/.test(type) ? packingFor(request) : undefined;
  if (packing) response.setHeader('content-encoding', packing);
  else response.setHeader('content-length', found.size);
  response.writeHead(200);
  if (request.method === 'HEAD') response.end();
  // A page that is left while it loads cuts its answers off.
  else
    await pipeline([
      createReadStream(file),
      ...(packing ? [packers[packing](found.size)] : []),
      response,
    ]).catch(() => response.destroy());
  return true;
}
