/*
 * Encodes small pictures, decodes them again and allows a small average difference, since the
 * packing is lossy.
 */
import { Transformer } from '@napi-rs/image';
import { expect, test } from 'vitest';
import { encodePicture } from './encodePicture';

test.each([
  ['a slope of colours', (x: number, y: number) => [4 * x, 5 * y, 200 - 3 * x, 255]],
  ['a single colour', () => [20, 130, 255, 255]],
  ['glass', () => [200, 100, 40, 128]],
])('a packed picture looks like before: %s', (_, colour) => {
  const [width, height] = [53, 37];
  const before = Array.from({ length: width * height }, (_, i) =>
    colour(i % width, Math.floor(i / width)),
  ).flat();
  // The encoder expects colours multiplied by alpha. In the glass case 200 becomes 200 * 128 / 255
  // = 100.4, stored as 100, and comes back as about 199.
  const multiplied = before.map((value, i) =>
    i % 4 === 3 ? value : (value * before[i - (i % 4) + 3]) / 255,
  );
  const file = encodePicture({ width, height, data: Uint8Array.from(multiplied) });
  // Pictures without a hole come back without their alpha.
  const shown = new Transformer(file).rawPixelsSync();
  const channels = shown.length / (width * height);
  // If only three channels come back, alpha is left out here too, so that both lists stay in step.
  const differences = before.filter((_, i) => i % 4 < channels).map((value, i) => Math.abs(value - shown[i]));
  expect(differences.reduce((sum, one) => sum + one, 0) / differences.length).toBeLessThan(4);
});
