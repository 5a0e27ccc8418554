/*
 * Checks by size and by pixels that a number is put together from a colour sheet of three signs,
 * 10 pixels each.
 */
import { beforeAll, expect, it, vi } from 'vitest';
import { stage } from '../display/Stage';
import { colorsAt, colorTexture, openStage } from '../display/testStage';
import { textures } from '../load/textures';
import { NumberFont } from './NumberFont';

beforeAll(() => openStage());

it('writes numbers with the pictures of a sheet', () => {
  const sheet = colorTexture([['#ff0000', '#00ff00', '#0000ff']]);
  vi.spyOn(textures, 'get').mockReturnValue(sheet);
  const number = stage.addChild(new NumberFont());
  number.sheet = '01+';
  number.skin = 'digits.png';
  // The sheet has no "?", so four signs remain, 40 pixels wide.
  number.value = '+10?1';
  expect([number.width, number.height]).toEqual([40, 10]);
  expect(colorsAt([5, 5], [15, 5], [25, 5], [35, 5])).toEqual(['0000ff', '00ff00', 'ff0000', '00ff00']);
  number.value = 1;
  number.width = 100;
  number.align = 'right';
  // One sign of 10 pixels, set right in 100, covers 90 to 100.
  expect(colorsAt([5, 5], [85, 5], [95, 5])).toEqual(['1b1030', '1b1030', '00ff00']);
});
