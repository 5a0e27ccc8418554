import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { skins } from '../../kit/skins';
import { answerPicture } from '../assets';
import { root } from '../files';
import { compileScenes } from '../scenes';
import { shownPictures } from '../wanted';
import { describePicture, renderPixels } from './pictures';

test('every picture of a scene has the size that the scene gives it', async () => {
  const files = readdirSync(join(root, 'content/scenes'), { recursive: true, encoding: 'utf8' });
  const paths = files.filter((file) => file.endsWith('.tsx')).map((file) => file.slice(0, -4));
  const shown = shownPictures(await compileScenes(paths));
  expect(shown.size).toBeGreaterThan(0);
  const wrong = [...shown].flatMap(([path, size]) => {
    const { width, height } = describePicture(path, size);
    const expected = skins[path]?.size ?? size?.map(Math.round) ?? [width, height];
    return `${expected}` === `${[width, height]}`
      ? []
      : [`${path} is ${width},${height} but shown as ${expected}`];
  });
  expect(wrong).toEqual([]);
});

test('any path is answered with a picture, the same each time', async () => {
  for (const path of [
    'ui/icon/item_1.png',
    'ui/nowhere/tu_abc.png',
    'scene/maps/region_map_bgg0.jpg',
    'odd.png',
  ]) {
    const drawing = describePicture(path);
    expect(describePicture(path).svg).toBe(drawing.svg);
    const { data } = renderPixels(drawing);
    expect(
      data.some((value) => value > 0),
      path,
    ).toBe(true);
  }
  expect(await answerPicture('common/data/template.json')).toBeUndefined();
  expect((await answerPicture('/common/ui/icon/item_1.png?v=2'))?.type).toBe('image/webp');
});
