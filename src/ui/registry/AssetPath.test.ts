/*
 * Checks the numbering of frame files and the limits of the quality colours; both are plain
 * functions without set-up.
 */
import { expect, test } from 'vitest';
import { AssetPath } from './AssetPath';
import { UIColor } from './UIColor';

test('numbered frames go up from a number, or down to it', () => {
  // Three frames from 2 on end at 4, not at 3.
  expect(AssetPath.getSeqFrames('a{0}.png', 3, 2)).toEqual(['a2.png', 'a3.png', 'a4.png']);
  expect(AssetPath.getSeqFrames('a{0}.png', 3, 2, true)).toEqual(['a4.png', 'a3.png', 'a2.png']);
  expect(AssetPath.getSeqFrames('a{0}.png', 0)).toEqual([]);
});

test('a quality beyond the best has no colour', () => {
  expect([-1, 0, 6, 7].map(UIColor.getQualityColor)).toEqual([undefined, '#ffffff', '#fb91ff', undefined]);
});
