import { existsSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import type { AtlasData } from '../../../src/engine/load/textures';
import type { Size } from '../../pictures/recipe';
import { cacheDir, fingerprint, type Written, writeAtomically, writeFile } from '../files';
import { encodePicture } from './encodePicture';
import { type Drawing, describePicture, type Pixels, renderPixels } from './pictures';

/** A picture to pack, with the size that a scene gives it. */
export type Wanted = [path: string, size?: Size];

/** Counts up when the packing below changes, so that kept atlases are made anew. */
const layoutVersion = 4;
const sheetSize = 2048;
const padding = 2;

/** Icons stay files of their own: every page shows some, and none asks for an atlas of all. */
const homes: [picture: RegExp, atlas: string, prefix: string][] = [
  [/^ui\/(?!icon\/)([^/]+)\//, 'res/atlas/ui/$1.atlas', 'ui/$1/'],
  [/^effect\/(.+)\/[^/]+$/, 'res/atlas/effect/$1.atlas', 'effect/$1/'],
  [/^(scene\/common)\//, 'custom_atlas/$1.atlas', '$1/'],
  [/^(scene\/(?:avatar|effect)\/.+)\/[^/]+$/, 'custom_atlas/$1.atlas', '$1/'],
  [/^(maps\/\w+\/anim_\w+)\/[^/]+$/, 'custom_atlas/$1.atlas', '$1/'],
  [/^(maps\/\w+)\//, 'custom_atlas/$1.atlas', '$1/'],
];

/** The atlas that holds a picture, and what stands before the names of its frames. */
export function atlasOf(path: string): { atlas: string; prefix: string } | undefined {
  if (!path.endsWith('.png')) return undefined;
  for (const [pattern, atlas, prefix] of homes) {
    const match = pattern.exec(path);
    if (match) return { atlas: atlas.replace('$1', match[1]), prefix: prefix.replace('$1', match[1]) };
  }
  return undefined;
}

/** Writes the atlas under `dir`, from the cache when its drawings are unchanged. */
export function buildAtlas(dir: string, atlas: string, prefix: string, wanted: Wanted[]): Written {
  const drawings = wanted.map(([path, size]) => describePicture(path, size));
  const names = wanted.map(([path]) => path.slice(prefix.length));
  const key = fingerprint(String(layoutVersion), atlas, ...names, ...drawings.map(({ svg }) => svg));
  const kept = join(cacheDir, 'atlas', key);
  if (!existsSync(`${kept}.json`)) {
    const { data, sheets } = packAtlas(atlas, prefix, names, drawings);
    sheets.forEach((sheet, i) => {
      writeAtomically(`${kept}.${i}.png`, encodePicture(sheet));
    });
    writeAtomically(`${kept}.json`, JSON.stringify(data));
  }
  const text = readFileSync(`${kept}.json`, 'utf8');
  const images = (JSON.parse(text) as AtlasData).meta.image.split(',');
  const files = images.map((image) => join(dirname(atlas), image));
  const written = files.map((file, i) => writeFile(dir, file, readFileSync(`${kept}.${i}.png`)));
  return Object.assign({}, ...written, writeFile(dir, atlas, text));
}

interface Piece {
  /** One of the names of its picture. */
  name: string;
  pixels: Pixels;
  /** What is left of the picture without its empty border. */
  box: Box;
  sheet: number;
  x: number;
  y: number;
}

interface Box {
  x: number;
  y: number;
  w: number;
  h: number;
}

export function packAtlas(
  atlas: string,
  prefix: string,
  names: string[],
  drawings: Drawing[],
): { data: AtlasData; sheets: Pixels[] } {
  // Names with the same drawing share its place.
  const pieces = new Map<string, Piece>();
  drawings.forEach((drawing, i) => {
    if (pieces.has(drawing.svg)) return;
    const pixels = renderPixels(drawing);
    pieces.set(drawing.svg, { name: names[i], pixels, box: usedBox(pixels), sheet: 0, x: 0, y: 0 });
  });
  const sizes = place([...pieces.values()]);
  const sheets = sizes.map(({ w, h }) => ({ width: w, height: h, data: new Uint8Array(w * h * 4) }));
  const frames: AtlasData['frames'] = {};
  for (const { pixels, box, sheet, x, y } of pieces.values()) copy(pixels, box, sheets[sheet], x, y);
  drawings.forEach((drawing, i) => {
    const { pixels, box, sheet, x, y } = pieces.get(drawing.svg)!;
    frames[names[i]] = {
      frame: { idx: sheet, x, y, w: box.w, h: box.h },
      spriteSourceSize: { x: box.x, y: box.y },
      sourceSize: { w: pixels.width, h: pixels.height },
    };
  });
  const base = atlas.replace(/^.*\/|\.atlas$/g, '');
  // The second sheet of "luzhi" must not be called like the atlas "luzhi1".
  const image = sheets.map((_, i) => `${base}${i ? `-${i}` : ''}.png`).join(',');
  return { data: { meta: { image, prefix }, frames }, sheets };
}

/** Puts the pieces in rows, the highest first; gives the size of each sheet. */
function place(pieces: Piece[]): { w: number; h: number }[] {
  const area = pieces.reduce((sum, { box }) => sum + (box.w + padding) * (box.h + padding), 0);
  const widest = Math.max(...pieces.map(({ box }) => box.w + padding));
  const width = Math.min(sheetSize, Math.max(widest, Math.ceil(Math.sqrt(area * 1.1) / 4) * 4));
  const sizes = [{ w: 0, h: 0 }];
  let [x, y, rowHeight] = [0, 0, 0];
  for (const piece of [...pieces].sort((a, b) => b.box.h - a.box.h || b.box.w - a.box.w)) {
    const { w, h } = piece.box;
    if (w > sheetSize || h > sheetSize) throw new Error(`${piece.name} is larger than an atlas sheet`);
    if (x + w > width) [x, y, rowHeight] = [0, y + rowHeight, 0];
    if (y + h > sheetSize) {
      sizes.push({ w: 0, h: 0 });
      [x, y, rowHeight] = [0, 0, 0];
    }
    const sheet = sizes.length - 1;
    Object.assign(piece, { sheet, x, y });
    sizes[sheet].w = Math.max(sizes[sheet].w, x + w);
    sizes[sheet].h = Math.max(sizes[sheet].h, y + h);
    x += w + padding;
    rowHeight = Math.max(rowHeight, h + padding);
  }
  return sizes;
}

function usedBox({ width, height, data }: Pixels): Box {
  let [left, top, right, bottom] = [width, height, 0, 0];
  for (let y = 0, at = 3; y < height; y++) {
    for (let x = 0; x < width; x++, at += 4) {
      if (!data[at]) continue;
      if (x < left) left = x;
      if (x >= right) right = x + 1;
      if (y < top) top = y;
      bottom = y + 1;
    }
  }
  return right ? { x: left, y: top, w: right - left, h: bottom - top } : { x: 0, y: 0, w: 1, h: 1 };
}

function copy(from: Pixels, box: Box, to: Pixels, x: number, y: number): void {
  for (let row = 0; row < box.h; row++) {
    const start = ((box.y + row) * from.width + box.x) * 4;
    to.data.set(from.data.subarray(start, start + box.w * 4), ((y + row) * to.width + x) * 4);
  }
}
