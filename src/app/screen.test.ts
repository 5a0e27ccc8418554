/*
 * Checks that the smaller of the two scales sizes the whole screen, so the tall and the wide one
 * each gain units on one side, and that system, ratio and size must agree before a notch is found.
 */
import { expect, test } from 'vitest';
import { fitScreen, hasNotch } from './screen';

test.each([
  [1080, 1920, 720, 1280, 1.5],
  [1080, 2340, 720, 1560, 1.5],
  [1536, 2048, 960, 1280, 1.6],
])('a screen of %i × %i shows %i × %i units', (width, height, clientWidth, clientHeight, clientScale) => {
  expect(fitScreen(width, height)).toEqual({ clientWidth, clientHeight, clientScale });
});

test.each([
  ['ios', 1, 1125, 2436, true],
  ['ios', 2, 1125, 2436, false],
  ['android', 2, 1170, 540, true],
  ['android', 3, 540, 1170, false],
] as const)('%s at ratio %i with %i × %i: notch %s', (os, pixelRatio, width, height, expected) => {
  const device = { ios: os === 'ios', android: os === 'android', pixelRatio, width, height };
  expect(hasNotch(device)).toBe(expected);
});
