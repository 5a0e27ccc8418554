import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { inflateSync } from 'node:zlib';
import { cacheDir, cached } from './files';

const require = createRequire(import.meta.url);
const source = (type: string) =>
  require.resolve(`@fontsource/noto-sans-sc/files/noto-sans-sc-chinese-simplified-700-normal.${type}`);

export const fontFamily = 'Noto Sans SC';

/** The game's font as browsers load it: they go by the content, whatever the file is called. */
export const gameFont = (): Buffer => readFileSync(source('woff2'));

/** The same font as a plain TrueType file, which the picture renderer needs. */
export function fontFile(): string {
  cached('font', 'ZiTi.ttf', () => unpackWoff(readFileSync(source('woff'))));
  return join(cacheDir, 'font/ZiTi.ttf');
}

/** A WOFF file holds the tables of a TrueType font, each deflated. */
export function unpackWoff(woff: Buffer): Buffer<ArrayBuffer> {
  const count = woff.readUInt16BE(12);
  const power = Math.floor(Math.log2(count));
  const head = Buffer.alloc(12 + 16 * count);
  head.writeUInt32BE(woff.readUInt32BE(4), 0);
  head.writeUInt16BE(count, 4);
  head.writeUInt16BE(16 * 2 ** power, 6);
  head.writeUInt16BE(power, 8);
  head.writeUInt16BE(16 * (count - 2 ** power), 10);
  const parts: Uint8Array[] = [head];
  let offset = head.length;
  for (let i = 0; i < count; i++) {
    const entry = 44 + 20 * i;
    const [start, packed, length] = [4, 8, 12].map((field) => woff.readUInt32BE(entry + field));
    const body = woff.subarray(start, start + packed);
    const table = packed < length ? inflateSync(body) : body;
    const record = 12 + 16 * i;
    woff.copy(head, record, entry, entry + 4);
    woff.copy(head, record + 4, entry + 16, entry + 20);
    head.writeUInt32BE(offset, record + 8);
    head.writeUInt32BE(length, record + 12);
    const padding = (4 - (length % 4)) % 4;
    parts.push(table, Buffer.alloc(padding));
    offset += length + padding;
  }
  return Buffer.concat(parts);
}
