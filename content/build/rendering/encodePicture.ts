import { Transformer } from '@napi-rs/image';
import type { Pixels } from './pictures';

/** Nobody sees the difference, and slow lines carry a third of the bytes. Whole places are seen from further away. */
const [QUALITY, PLACE_QUALITY] = [84, 66];
/** Pixels of a picture that fills a good part of the screen. */
const PLACE = 400_000;

/** The file of a picture. Browsers go by the content, whatever its name ends in. */
export function encodePicture({ width, height, data }: Pixels): Buffer {
  const quality = width * height > PLACE ? PLACE_QUALITY : QUALITY;
  return Transformer.fromRgbaPixels(plain(data), width, height).webpSync(quality);
}

/**
 * Drawings come with colours multiplied by alpha. Half of its steps are enough, and much quicker to pack: they are the
 * only part of a picture that is kept exactly.
 */
function plain(data: Uint8Array): Uint8Array {
  const colours = new Uint8ClampedArray(data);
  for (let i = 0; i < data.length; i += 4) {
    const alpha = data[i + 3];
    if (alpha === 0 || alpha === 255) continue;
    for (let c = i; c < i + 3; c++) colours[c] = (data[c] * 255) / alpha;
    colours[i + 3] = alpha & ~1;
  }
  return new Uint8Array(colours.buffer);
}
