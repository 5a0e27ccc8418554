/*
 * Packs small pictures as JPEG, lets the SVG renderer decode them, and limits both the average and
 * the largest difference.
 */
import { expect, test } from 'vitest';
import { encodeJpeg } from './jpeg';
import { renderPixels } from './pictures';

test.each([
  ['a slope of colours', (x: number, y: number) => [4 * x, 5 * y, 200 - 3 * x]],
  ['a single colour', () => [20, 130, 255]],
  ['hard edges', (x: number) => (x % 9 < 4 ? [250, 250, 250] : [10, 10, 10])],
])('a packed picture looks like before: %s', (_, colour) => {
  // Neither side is a multiple of 8, so the squares at the right and bottom edges reach beyond the
  // picture and need filling.
  const [width, height] = [53, 37];
  const data = new Uint8Array(4 * width * height);
  for (let i = 0; i < width * height; i++)
    data.set([...colour(i % width, Math.floor(i / width)), 255], 4 * i);
  const file = encodeJpeg({ width, height, data }).toString('base64');
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><image width="${width}" height="${height}" href="data:image/jpeg;base64,${file}"/></svg>`;
  const shown = renderPixels({ svg, width, height }).data;
  const differences = data.map((value, i) => Math.abs(value - shown[i]));
  expect(differences.reduce((sum, one) => sum + one, 0) / data.length).toBeLessThan(4);
  // An average can hide a few badly wrong pixels, so the largest error has a limit too, a looser
  // one because hard edges suffer most.
  expect(Math.max(...differences)).toBeLessThan(60);
});
