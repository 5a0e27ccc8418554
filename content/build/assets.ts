import { existsSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import type { SceneMap } from '../../src/engine/scene/sceneData';
import type { Size } from '../pictures/recipe';
import { cached, fingerprint, gameDir } from './files';
import { describePicture, renderFile } from './rendering/pictures';
import { shownPictures, type WantedPictures } from './wanted';

/** Counts up when the packing of pictures changes, so that kept ones are made anew. */
const version = 4;

export interface Answer {
  bytes: Buffer;
  /** The media type for the answer's header. */
  type: string;
}

/**
 * The picture of a path such as "ui/icon/item_1.png", without "common/" in front. Every path has one;
 * without `size` it gets the size of its kind.
 */
export function drawPicture(path: string, size?: Size): Buffer {
  const drawing = describePicture(path, size);
  const key = fingerprint(String(version), drawing.svg);
  return cached('pictures', key, () => renderFile(drawing));
}

/** Answers a request for a picture that the build has not written, with or without "common/" in front. */
export async function answerPicture(relativePath: string): Promise<Answer | undefined> {
  const path = plainPath(relativePath);
  if (!/\.(png|jpg)$/.test(path)) return undefined;
  return { bytes: drawPicture(path, sceneSize(path)), type: 'image/webp' };
}

const plainPath = (path: string): string => path.replace(/^\/?(common\/)?/, '').replace(/[?#].*$/, '');

let shown: WantedPictures = new Map();
let readAt = 0;

/** The size that the built scenes give a picture, so that it looks the same inside and outside its atlas. */
function sceneSize(path: string): Size | undefined {
  const file = join(gameDir, 'ui.json');
  const changed = existsSync(file) ? statSync(file).mtimeMs : 0;
  if (changed !== readAt) {
    shown = shownPictures(JSON.parse(readFileSync(file, 'utf8')) as SceneMap);
    readAt = changed;
  }
  return shown.get(path);
}
