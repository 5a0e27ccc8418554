/*
 * Compiles the scenes under content/scenes once, while the module loads, and holds the pictures
 * drawn for them against what the scenes ask for. Three tests share that result: two go through
 * picture paths with their sizes, the third walks the compiled nodes. The last test needs no scene
 * and draws a few fixed paths.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import type { SceneNode } from '../../../src/engine/scene/sceneData';
import { skins } from '../../kit/skins';
import { answerPicture } from '../assets';
import { root } from '../files';
import { compileScenes } from '../scenes';
import { shownPictures, wantedPictures } from '../wanted';
import { describePicture, renderPixels } from './pictures';

const files = readdirSync(join(root, 'content/scenes'), { recursive: true, encoding: 'utf8' });
const scenes = await compileScenes(
  files.filter((file) => file.endsWith('.tsx')).map((file) => file.slice(0, -4)),
);

test('every picture of a scene has the size that the scene gives it', () => {
  const shown = shownPictures(scenes);
  // With an empty list the comparison below would pass without having tested anything.
  expect(shown.size).toBeGreaterThan(0);
  const wrong = [...shown].flatMap(([path, size]) => {
    const { width, height } = describePicture(path, size);
    // A size in skins comes first, then the scene's rounded size, then the picture's own. Arrays
    // are compared as text, such as "100,50".
    const expected = skins[path]?.size ?? size?.map(Math.round) ?? [width, height];
    return `${expected}` === `${[width, height]}`
      ? []
      : [`${path} is ${width},${height} but shown as ${expected}`];
  });
  expect(wrong).toEqual([]);
});

test('a portrait is no coarser where a scene has it as a small sample', () => {
  const portraits = [...wantedPictures(scenes, [])].filter(([path]) =>
    /icon\/(yg|star|daoshi)_\d+\./.test(path),
  );
  expect(portraits.length).toBeGreaterThan(40);
  // An entry without a size passes; one with a size must be at least 200 wide.
  expect(portraits.filter(([, size]) => size && size[0] < 200)).toEqual([]);
});

test('no scene stretches the words on the tags of genres', () => {
  const stretched: string[] = [];
  const visit = (node: SceneNode, view: string) => {
    const { skin, width, height } = node.props ?? {};
    if (/tu_(bq|bqqb|qfbq)\d\.png$/.test(`${skin}`) && !`${skin}`.includes('kaichang')) {
      const own = describePicture(`${skin}`);
      // Compares proportions, not sizes: an own size of 100x50 shown as 130x50 gives 2.6 / 2 = 1.3
      // and is reported, while 200x100 gives 1.
      const change = Number(width) / Number(height) / (own.width / own.height);
      if (change > 1.2 || change < 1 / 1.2) stretched.push(`${view}: ${node.name} is ${width}x${height}`);
    }
    for (const child of node.children ?? []) visit(child, view);
  };
  for (const [view, scene] of Object.entries(scenes)) visit(scene, view);
  expect(stretched).toEqual([]);
});

test('any path is answered with a picture, the same each time', async () => {
  for (const path of [
    'ui/icon/item_1.png',
    'ui/nowhere/tu_abc.png',
    'scene/maps/region_map_bgg0.jpg',
    'odd.png',
  ]) {
    const drawing = describePicture(path);
    // Holds only while a drawing depends on nothing but its path and size.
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
