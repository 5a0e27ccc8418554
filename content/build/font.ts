/*
 * Takes one Noto font apart and puts it together again, table by table. The WOFF copy from the
 * package is unpacked into a TrueType file in the cache; `fontPart` reads that file, looks up a
 * glyph for each sign, drops the outlines of the others, writes a new character map and packs the
 * tables as WOFF. Glyphs keep their numbers throughout, so tables that are left alone and refer to
 * glyphs by number still fit.
 */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { deflateSync, inflateSync } from 'node:zlib';
import { cacheDir, cached } from './files';

const require = createRequire(import.meta.url);
const source = (type: string) =>
  require.resolve(`@fontsource/noto-sans-sc/files/noto-sans-sc-chinese-simplified-700-normal.${type}`);

export const fontFamily = 'Noto Sans SC';

/** The game's font as browsers load it: they go by the content, whatever the file is called. */
export const gameFont = (): Buffer => readFileSync(source('woff2'));

/** The same font as a plain TrueType file, which the picture renderer needs. */
export function fontFile(): string {
  // Called for the file it leaves behind, as the caller gets a path and not bytes. The key is a
  // fixed name, so unpacking happens only while the cache lacks that file.
  cached('font', 'ZiTi.ttf', () => unpackWoff(readFileSync(source('woff'))));
  return join(cacheDir, 'font/ZiTi.ttf');
}

/** A WOFF file holds the tables of a TrueType font, each deflated. */
export function unpackWoff(woff: Buffer): Buffer<ArrayBuffer> {
  const count = woff.readUInt16BE(12);
  // The header wants the largest power of two within the count, for binary searches: 17 tables
  // give power 4, then 16 * 16 = 256, and 16 * (17 - 16) = 16 for the remainder.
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
    // A table that deflating would not make smaller is stored as it is, with both lengths equal.
    const table = packed < length ? inflateSync(body) : body;
    const record = 12 + 16 * i;
    woff.copy(head, record, entry, entry + 4);
    // The checksum is that of the unpacked table, so it can be copied over.
    woff.copy(head, record + 4, entry + 16, entry + 20);
    head.writeUInt32BE(offset, record + 8);
    head.writeUInt32BE(length, record + 12);
    // Tables begin at multiples of four, but the recorded length leaves the padding out: 10 bytes
    // are followed by 2 zeros, 12 by none.
    const padding = (4 - (length % 4)) % 4;
    parts.push(table, Buffer.alloc(padding));
    offset += length + padding;
  }
  return Buffer.concat(parts);
}

/** The game's font with no more than these signs, as a WOFF file. */
export function fontPart(signs: Iterable<string>): Buffer {
  const font = readFileSync(fontFile());
  const tables: FontTables = new Map(
    Array.from({ length: font.readUInt16BE(4) }, (_, i) => {
      const [start, length] = [20, 24].map((field) => font.readUInt32BE(field + 16 * i));
      return [font.toString('latin1', 12 + 16 * i, 16 + 16 * i), font.subarray(start, start + length)];
    }),
  );
  // Ascending codes are what the new character map needs for its groups, and the set drops
  // repeated signs.
  const glyphs = [...new Set(signs)]
    .map((sign) => sign.codePointAt(0)!)
    .sort((a, b) => a - b)
    .flatMap((code) => {
      // Glyph 0 means that the font lacks the sign. Left out of the map, such a sign can still
      // come from another font of the page.
      const glyph = glyphOf(tables.get('cmap')!, code);
      return glyph ? [[code, glyph] as const] : [];
    });
  // Glyph 0 is kept as well: it is the shape shown for a missing sign.
  const outlines = keepGlyphs(tables, [0, ...glyphs.map(([, glyph]) => glyph)]);
  for (const [name, table] of Object.entries({ ...outlines, cmap: characterMap(glyphs) }))
    tables.set(name, table);
  // Other forms of signs, and how they stand in columns: most of these glyphs are gone.
  for (const name of ['GSUB', 'vhea', 'vmtx']) tables.delete(name);
  return packWoff(tables);
}

type FontTables = Map<string, Buffer>;

/** Looks a sign up in the table that lists the first 65536 in segments. */
function glyphOf(cmap: Buffer, code: number): number {
  const starts = Array.from({ length: cmap.readUInt16BE(2) }, (_, i) => cmap.readUInt32BE(8 + 8 * i));
  const table = cmap.subarray(starts.find((start) => cmap.readUInt16BE(start) === 4));
  const size = table.readUInt16BE(6);
  for (let at = 14; at < 14 + size; at += 2) {
    // Segments are sorted by their last code, so the first one that reaches `code` is the only one
    // that can hold it. If it begins later, the code lies in a gap.
    if (code > table.readUInt16BE(at)) continue;
    const [first, delta, offset] = [1, 2, 3].map((column) => table.readUInt16BE(at + 2 + column * size));
    if (code < first) return 0;
    // The offset counts from the place where it is itself stored, not from the start of the table.
    const place = at + 2 + 3 * size + offset + 2 * (code - first);
    const glyph = offset ? table.readUInt16BE(place) : code;
    // The delta wraps around, which stands in for negative numbers: code 65 with delta 65500 gives
    // 65565 % 65536 = 29. A 0 from the glyph list stays 0.
    return glyph && (glyph + delta) % 65536;
  }
  return 0;
}

/** Glyphs keep their numbers, and those that are not wanted lose their outlines. */
function keepGlyphs(tables: FontTables, wanted: number[]): Record<string, Buffer> {
  const [glyf, loca] = [tables.get('glyf')!, tables.get('loca')!];
  const isLong = tables.get('head')!.readInt16BE(50) === 1;
  const placeOf = (glyph: number) =>
    isLong ? loca.readUInt32BE(4 * glyph) : 2 * loca.readUInt16BE(2 * glyph);
  const outlineOf = (glyph: number) => glyf.subarray(placeOf(glyph), placeOf(glyph + 1));
  const kept = new Set(wanted);
  // A set also visits what is added during the loop, so parts of parts are found too, and none is
  // visited twice.
  for (const glyph of kept) for (const part of partsOf(outlineOf(glyph))) kept.add(part);

  const count = tables.get('maxp')!.readUInt16BE(4);
  const places = Buffer.alloc(loca.length);
  const outlines: Buffer[] = [];
  let end = 0;
  // There is one place more than there are glyphs, to mark the end of the last. A dropped glyph
  // gets the same place as the next one, which means an empty outline.
  for (let glyph = 0; glyph <= count; glyph++) {
    if (isLong) places.writeUInt32BE(end, 4 * glyph);
    else places.writeUInt16BE(end / 2, 2 * glyph);
    if (glyph === count || !kept.has(glyph)) continue;
    outlines.push(outlineOf(glyph));
    end += outlineOf(glyph).length;
  }
  // A copy, since `tables` still holds the original. Zeroed widths of dropped glyphs keep the
  // table's layout and deflate to almost nothing.
  const widths = Buffer.from(tables.get('hmtx')!);
  const wide = tables.get('hhea')!.readUInt16BE(34);
  for (let glyph = 0; glyph < wide; glyph++) if (!kept.has(glyph)) widths.fill(0, 4 * glyph, 4 * glyph + 4);
  return { glyf: Buffer.concat(outlines), loca: places, hmtx: widths };
}

/** The glyphs that a glyph is put together from. */
function partsOf(outline: Buffer): number[] {
  const [WORDS, SCALE, MORE, TWO_SCALES, MATRIX] = [1, 8, 32, 64, 128];
  const parts: number[] = [];
  // An empty outline, such as that of a space, has no parts, and a count of contours from 0 up
  // marks a simple glyph.
  if (!outline.length || outline.readInt16BE(0) >= 0) return parts;
  for (let at = 10, flags = MORE; flags & MORE; ) {
    flags = outline.readUInt16BE(at);
    parts.push(outline.readUInt16BE(at + 2));
    at += 4 + (flags & WORDS ? 4 : 2);
    // The scale takes 2, 4 or 8 bytes, if there is one; a wrong step here would read the next
    // part's flags from the middle of this one.
    at += flags & SCALE ? 2 : flags & TWO_SCALES ? 4 : flags & MATRIX ? 8 : 0;
  }
  return parts;
}

function characterMap(glyphs: (readonly [code: number, glyph: number])[]): Buffer {
  const map = Buffer.alloc(28 + 12 * glyphs.length);
  // One table, for Windows and all of Unicode, in groups of neighbours.
  map.writeUInt16BE(1, 2);
  map.writeUInt32BE(0x3_000a, 4);
  map.writeUInt32BE(12, 8);
  map.writeUInt16BE(12, 12);
  map.writeUInt32BE(16 + 12 * glyphs.length, 16);
  map.writeUInt32BE(glyphs.length, 24);
  glyphs.forEach(([code, glyph], i) => {
    // Each sign is a group of its own, so its first and last code are the same.
    for (const [field, value] of [code, code, glyph].entries())
      map.writeUInt32BE(value, 28 + 12 * i + 4 * field);
  });
  return map;
}

/** The way back from `unpackWoff`. */
function packWoff(tables: FontTables): Buffer {
  const padded = (length: number) => Math.ceil(length / 4) * 4;
  const head = Buffer.alloc(44 + 20 * tables.size);
  head.write('wOFF', 'latin1');
  head.writeUInt32BE(0x1_0000, 4);
  head.writeUInt16BE(tables.size, 12);
  const parts: Uint8Array[] = [head];
  // `offset` runs through the packed file, while `whole` adds up the size that the font will have
  // once unpacked, directory and padding included.
  let [offset, whole] = [head.length, 12 + 16 * tables.size];
  [...tables]
    .sort(([a], [b]) => (a < b ? -1 : 1))
    .forEach(([name, table], i) => {
      const packed = deflateSync(table, { level: 9 });
      // Must agree with `unpackWoff`, which inflates a table only if its packed length is the
      // smaller one.
      const body = packed.length < table.length ? packed : table;
      head.write(name, 44 + 20 * i, 'latin1');
      for (const [field, value] of [offset, body.length, table.length, checksum(table)].entries())
        head.writeUInt32BE(value, 48 + 20 * i + 4 * field);
      parts.push(body, Buffer.alloc(padded(body.length) - body.length));
      offset += padded(body.length);
      whole += padded(table.length);
    });
  head.writeUInt32BE(offset, 8);
  head.writeUInt32BE(whole, 16);
  return Buffer.concat(parts);
}

/**
 * Adds the table up as big-endian words of 32 bits, modulo 2 ** 32, with missing last bytes as
 * zeros. It multiplies because a shift by 24 could turn negative: bytes 0, 1, 0, 2, 5 give 65538 +
 * 83886080 = 83951618.
 */
function checksum(table: Buffer): number {
  let sum = 0;
  for (let i = 0; i < table.length; i++) sum = (sum + table[i] * 2 ** (24 - 8 * (i % 4))) % 2 ** 32;
  return sum;
}
