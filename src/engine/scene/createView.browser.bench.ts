/*
 * Measures what it costs to build a page of 20 cells from its scene description, next to 300 bare
 * PixiJS sprites as a yardstick. The scene is measured twice, once only made and destroyed, once
 * also put on the stage and drawn. Textures arrive at once and the heaviest graphics calls do
 * nothing, so the times stand mainly for the work of the script.
 */
import { Container, Sprite } from 'pixi.js';
import { bench, describe } from 'vitest';
import { stage } from '../display/Stage';
import { colorTexture, openStage } from '../display/testStage';
import { textures } from '../load/textures';
import { createView } from './createView';
import type { SceneNode } from './sceneData';
import { sceneMap } from './sceneMap';

await openStage();
const texture = colorTexture([['#ffffff', '#eeeeee']], 20);
// Hands over the same texture within the call, so no loading gets into the times.
textures.want = (_path, caller, show) => {
  show.call(caller, texture);
  return true;
};

const { gl } = stage.renderer;
// Functions set on the context itself hide those of its prototype. The renderer still goes through
// its steps, but these five commands no longer reach the graphics card.
for (const call of ['drawElements', 'drawArrays', 'bufferData', 'bufferSubData', 'clear'] as const)
  gl[call] = () => {};

/** 20 cells of 15 nodes: pictures, texts, boxes and buttons as a page has them. */
const cell = (i: number): SceneNode => ({
  type: 'Box',
  name: `box_${i}`,
  props: { width: 300, height: 100, x: (i % 2) * 320, y: Math.floor(i / 2) * 110 },
  children: [
    ...Array.from(
      { length: 8 },
      (_, n): SceneNode => ({
        type: 'Image',
        name: `img_${i}_${n}`,
        props: { width: 30, height: 30, x: n * 32, y: 5, skin: 'a.png', sizeGrid: n ? '' : '4,4,4,4' },
      }),
    ),
    ...Array.from(
      { length: 3 },
      (_, n): SceneNode => ({
        type: 'Label',
        name: `txt_${i}_${n}`,
        props: {
          width: 90,
          height: 30,
          x: n * 100,
          y: 40,
          fontSize: 24,
          color: '#5b3a1e',
          text: `文字 ${i * 3 + n}`,
        },
      }),
    ),
    {
      type: 'Button',
      name: `btn_${i}`,
      props: { width: 140, height: 60, y: 40, skin: 'a.png', stateNum: 3, labelSize: 26, label: '前 往' },
    },
  ],
});
sceneMap.set({
  Page: {
    type: 'View',
    props: { width: 720, height: 1280 },
    children: Array.from({ length: 20 }, (_, i) => cell(i)),
  },
});

function plainPage(): Container {
  const page = new Container();
  for (let i = 0; i < 300; i++) {
    // The sprites share one texture, so only the objects themselves are paid for.
    const sprite = new Sprite(texture);
    sprite.position.set(i, i);
    page.addChild(sprite);
  }
  return page;
}

describe('a page of 300 nodes', () => {
  // Without `children: true` PixiJS would destroy the container alone and leave the sprites
  // behind.
  bench('300 sprites of PixiJS, made', () => plainPage().destroy({ children: true }));
  bench('made from its scene', () => createView('PageUI').destroy());
  bench('made and drawn, texts written', () => {
    // The view is made and destroyed within the measured function, so the stage does not fill up
    // from round to round.
    const view = stage.addChild(createView('PageUI'));
    stage.frame();
    view.destroy();
  });
});
