import { Container, Sprite, type Texture } from 'pixi.js';
import { bench, describe } from 'vitest';
import { Image } from './Image';
import { stage } from './Stage';
import { colorTexture, openStage } from './testStage';

await openStage();
const texture = colorTexture([['#ffffff']]);

/** Frames of 2,000 moving pictures, without the work of the graphics card. */
function moving(create: (texture: Texture) => Container): () => void {
  const root = new Container();
  const nodes = Array.from({ length: 2000 }, () => root.addChild(create(texture)));
  let frame = 0;
  return () => {
    frame++;
    for (let i = 0; i < nodes.length; i++)
      nodes[i].position.set((i * 7 + frame) % 700, (i * 13 + frame) % 1200);
    stage.renderer.render(root);
  };
}

/** Times the script alone: the software renderer of a test machine would hide it. */
const { gl } = stage.renderer;
const calls = ['drawElements', 'bufferData', 'bufferSubData', 'clear'] as const;
const real = calls.map((call) => gl[call]);
const silent = {
  setup() {
    for (const call of calls) gl[call] = () => {};
  },
  teardown() {
    for (const [i, call] of calls.entries()) gl[call] = real[i] as any;
  },
};

describe('2,000 moving pictures', () => {
  const sprites = moving((texture) => new Sprite(texture));
  const images = moving((texture) => {
    const image = new Image();
    image.texture = texture;
    return image;
  });
  // In a game the renderer knows both kinds of node: neither may be timed before it does.
  for (let i = 0; i < 200; i++) {
    sprites();
    images();
  }
  bench('sprites of PixiJS', sprites, silent);
  bench('images', images, silent);
});
