/*
 * Checks finished drawings for faults that only the output shows: things cut off at the border,
 * and gradients that share a name. touchesEdge serves as a filter, so a failing test lists the
 * paths concerned.
 */
import { expect, test } from 'vitest';
import { describePicture, renderPixels } from '../build/rendering/pictures';
import { icon, resetNames } from './svg';

/** Whether more than the end of a soft shadow is drawn on the outermost pixels. */
function touchesEdge(path: string): boolean {
  const { width, height, data } = renderPixels(describePicture(path));
  // Each pixel has four bytes and the last is its opacity; up to 16 of 255 passes as shadow.
  const isDrawn = (x: number, y: number) => data[(y * width + x) * 4 + 3] > 16;
  for (let x = 0; x < width; x++) if (isDrawn(x, 0) || isDrawn(x, height - 1)) return true;
  for (let y = 0; y < height; y++) if (isDrawn(0, y) || isDrawn(width - 1, y)) return true;
  return false;
}

test('furniture in the shop and things in the bag are drawn whole', () => {
  const furniture = [1, 2, 3, 4, 5, 6, 7].flatMap((kind) =>
    [1, 6].map((level) => `ui/zhuangxiu_jj/f${kind}_${level}.png`),
  );
  const things = ['guitar', 'check-mark', 'minus', 'musical-notes', 'money-with-wings'].map(
    (name) => `ui/icon/wp_${name}.png`,
  );
  expect([...furniture, ...things].filter(touchesEdge)).toEqual([]);
});

test('two icons in one picture keep their own gradients', () => {
  resetNames();
  const ids = `${icon('fire', 0, 0, 10)}${icon('wrapped-gift', 0, 0, 10)}${icon('fire', 9, 0, 10)}`.match(
    /(?<= id=")[^"]+/g,
  );
  // Without this, a pattern that finds too few names could let the next check pass.
  expect(ids?.length).toBeGreaterThan(2);
  expect(new Set(ids).size).toBe(ids?.length);
});
