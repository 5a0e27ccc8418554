/*
 * Draws the same filtered shape with the general filter region and with the fitted one, under
 * several transforms, and expects nearly equal pixels.
 */
import { expect, test } from 'vitest';
import { sticker } from '../../pictures/svg';
import { fitFilterRegions } from './filterRegions';
import { renderPixels } from './pictures';

const [width, height] = [90, 60];
const pixelsOf = (drawn: string) =>
  renderPixels({
    svg: `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${drawn}</svg>`,
    width,
    height,
  }).data;

// Each position is chosen so that the circle lands at (45, 30), the middle of the picture: scaled
// and moved, 3 * 25 - 30 = 45 and 2 * 25 - 20 = 30.
test.each([
  ['as it is', '', [45, 30]],
  ['moved', 'translate(40 25)', [5, 5]],
  ['turned', 'rotate(-40 45 30)', [45, 30]],
  ['scaled and moved', 'matrix(3 0 0 2 -30 -20)', [25, 25]],
  ['mirrored', 'translate(90) scale(-1 1)', [45, 30]],
])('a drawing keeps its outline when its filter works on its picture only: %s', (_, transform, [x, y]) => {
  const part = sticker(`<circle cx="${x}" cy="${y}" r="6" fill="#f00"/>`, '#ffffff', 20);
  const whole = `<g transform="${transform}"><g>${part}</g><path d="M0 0"/></g>`;
  const fitted = fitFilterRegions(whole, width, height);
  // Without a replaced region, the comparison below would hold for nothing.
  expect(fitted).not.toBe(whole);
  const [before, after] = [pixelsOf(whole), pixelsOf(fitted)];
  // Two empty pictures would agree as well.
  expect(before.some((value) => value > 0)).toBe(true);
  const furthest = before.reduce((most, value, i) => Math.max(most, Math.abs(value - after[i])), 0);
  expect(furthest).toBeLessThan(4);
});
