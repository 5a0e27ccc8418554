/*
 * Loads a real font through the shared `loader` and watches `document.fonts`: the reader adds the
 * face before the load completes, and `clearRes` takes it out through `release`.
 */
import file from '@fontsource/noto-sans-sc/files/noto-sans-sc-latin-400-normal.woff2?url';
import { expect, test } from 'vitest';
import { Handler } from '../events/Handler';
import { loader } from './Loader';

test('a loaded font is there under the name of its file until it is cleared', async () => {
  const names = () => [...document.fonts].map((font) => font.family);
  await new Promise((resolve) => loader.load(file, Handler.create(undefined, resolve)));
  expect(names()).toContain('noto-sans-sc-latin-400-normal');
  loader.clearRes(file);
  expect(names()).not.toContain('noto-sans-sc-latin-400-normal');
});
