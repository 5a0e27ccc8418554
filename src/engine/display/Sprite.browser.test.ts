/*
 * Puts sprites on the real stage and checks the colours of single pixels, sizes and taps, so the
 * drawing list and the renderer are tested together. Sprites hang directly on the stage, so their
 * coordinates count from its corner. Each test needs an empty stage: the second expects background
 * at (5, 60), where the first ends with red.
 */
import { Matrix } from 'pixi.js';
import { beforeAll, expect, it } from 'vitest';
import { EngineEvent } from '../events/EngineEvent';
import { Sprite } from './Sprite';
import { stage } from './Stage';
import { colorAt, colorsAt, colorTexture, loseGraphics, openStage, tap } from './testStage';

/**
 * The background colour that `Stage` gives its renderer, written as `colorAt` returns it; the two
 * must change together.
 */
const BACK = '1b1030';

beforeAll(() => openStage());

const added = () => stage.addChild(new Sprite());

it('draws shapes and textures in their order, below its children', () => {
  const sprite = added();
  const { graphics } = sprite;
  sprite.x = 100;
  graphics.drawRect(0, 0, 100, 100, '#ff0000');
  graphics.drawPolygon([0, 0, 50, 0, 0, 50], 0x00ff00);
  graphics.drawPie(50, 50, 20, 0, 90, '#0000ff');
  graphics.drawTexture(colorTexture([['#ffffff', '#00ffff']]), 80, 0, 20, 10);
  // Less the 100 of `sprite.x`, (30, 30) lies beyond the green edge, where x + y is 50; (55, 55)
  // is in the pie's quarter, (45, 55) left of it.
  expect(colorsAt([190, 50], [110, 10], [130, 30], [155, 55], [145, 55], [182, 5], [198, 5])).toEqual([
    'ff0000',
    '00ff00',
    'ff0000',
    '0000ff',
    'ff0000',
    'ffffff',
    '00ffff',
  ]);
  expect([sprite.width, sprite.height]).toEqual([100, 100]);

  const child = sprite.addChild(new Sprite());
  child.graphics.drawRect(0, 0, 10, 10, '#ffff00');
  sprite.x = 0;
  expect(colorsAt([5, 5], [20, 5])).toEqual(['ffff00', '00ff00']);
});

it('can be cleared and drawn anew in every frame', () => {
  const { graphics } = added();
  const texture = colorTexture([['#ff0000']]);
  const matrix = new Matrix();
  for (let frame = 0; frame < 4; frame++) {
    graphics.clear();
    for (let i = 0; i <= frame % 2; i++) {
      // The quarter turn lays the square to the left of its origin: moved by 100, it covers x 50
      // to 100 and y 50 to 100. Odd frames draw two squares with this one matrix, so a drawing
      // must not follow later changes to it.
      matrix
        .identity()
        .rotate(Math.PI / 2)
        .translate(100 * (frame + i), 50);
      graphics.drawTexture(texture, 0, 0, 50, 50, matrix);
    }
    // The first point would be at x = -10, outside the canvas, so it moves to 5. It stays
    // background: the square of frame 0 ends at x = 0.
    const seen = [0, 1, 2, 3, 4].map((i): [number, number] => [100 * i - 10 + (i === 0 ? 15 : 0), 60]);
    const wanted = [0, 1, 2, 3, 4].map((i) =>
      i > 0 && (i === frame || (i === frame + 1 && frame % 2)) ? 'ff0000' : BACK,
    );
    expect(colorsAt(...seen)).toEqual(wanted);
  }
  graphics.clear();
  expect(colorAt(290, 60)).toBe(BACK);
});

it('fades with its parent, and adds light or cuts holes', () => {
  const sprite = added();
  sprite.graphics.drawRect(0, 0, 300, 100, '#808000', 1);
  sprite.graphics.drawTexture(colorTexture([['#400040']]), 0, 0, 100, 100, undefined, 1, 'add');
  // Light adds up by channel: 80 + 40 = c0, 80 + 00 = 80, 00 + 40 = 40.
  expect(colorsAt([50, 50], [150, 50])).toEqual(['c08040', '808000']);

  const hole = sprite.addChild(new Sprite());
  hole.graphics.drawRect(200, 0, 50, 100, 0);
  hole.blendMode = 'erase';
  sprite.cacheAs = 'bitmap';
  expect(colorsAt([225, 50], [275, 50])).toEqual([BACK, '808000']);
  hole.x = 50;
  // The hole now spans x 250 to 300, but the still picture shows the old one until `refreshCache`.
  expect(colorAt(275, 50)).toBe('808000');
  sprite.refreshCache();
  expect(colorsAt([225, 50], [275, 50])).toEqual(['808000', BACK]);
  sprite.cacheAs = 'none';
  hole.visible = false;
  expect(colorsAt([225, 50], [275, 50])).toEqual(['808000', '808000']);
});

it('comes back after the graphics card has lost everything, also as a still picture', async () => {
  const { graphics } = added();
  // More than a small card draws at once.
  const places = Array.from({ length: 40 }, (_, i): [number, number] => [10 * i + 5, 5]);
  for (const [x] of places) graphics.drawTexture(colorTexture([['#ff0000']]), x - 5, 0, 10, 10);
  const still = added();
  still.graphics.drawRect(0, 50, 50, 50, '#00ff00');
  still.cacheAs = 'bitmap';
  const colors = colorsAt(...places, [25, 75]);
  await loseGraphics();
  expect(colorsAt(...places, [25, 75])).toEqual(colors);
});

it('keeps a drawing group apart that still changes by itself', () => {
  const sprite = added();
  sprite.cacheAs = 'group';
  sprite.graphics.drawRect(0, 0, 50, 50, '#ff0000');
  expect(colorAt(10, 10)).toBe('ff0000');
  sprite.x = 100;
  sprite.graphics.clear();
  sprite.graphics.drawRect(0, 0, 50, 50, '#00ff00');
  expect(colorsAt([10, 10], [110, 10])).toEqual([BACK, '00ff00']);
});

it('masks others with what it draws', () => {
  const shown = added();
  shown.graphics.drawRect(0, 0, 100, 100, '#ff0000');
  const mask = shown.addChild(new Sprite());
  mask.graphics.drawRect(0, 0, 50, 50, 0);
  shown.mask = mask;
  expect(colorsAt([25, 25], [75, 25])).toEqual(['ff0000', BACK]);
});

it('takes taps on what it draws', () => {
  const sprite = added();
  sprite.graphics.drawPolygon([0, 0, 100, 0, 0, 100], 0);
  // Without this, listening would make the whole 100 by 100 area solid and (80, 80) would count
  // too; the triangle ends where x + y is 100.
  sprite.mouseThrough = true;
  let taps = 0;
  sprite.listen(EngineEvent.CLICK, null, () => taps++);
  tap(80, 80);
  tap(20, 20);
  expect(taps).toBe(1);
});
