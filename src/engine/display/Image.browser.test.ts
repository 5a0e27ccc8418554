/*
 * Shows pictures on a real stage and reads back the colours of single points, which tells where
 * each part of a picture landed. The first cases cover size, stretching and the size grid. The
 * last one replaces the source of the loader, so that the order in which files arrive is in the
 * hands of the test. Pictures left on the stage are destroyed after each case, since the stage is
 * shared.
 */
import { Rectangle, Texture } from 'pixi.js';
import { afterEach, beforeAll, expect, it, vi } from 'vitest';
import { loader } from '../load/Loader';
import { textures } from '../load/textures';
import { Image } from './Image';
import { stage } from './Stage';
import { colorCanvas, colorsAt, colorTexture, openStage } from './testStage';

const [red, green, blue, white] = ['#ff0000', '#00ff00', '#0000ff', '#ffffff'];
const nine = [
  [red, green, red],
  [blue, white, blue],
  [red, green, red],
];

beforeAll(() => openStage());
afterEach(() => {
  for (const child of stage.removeChildren()) child.destroy();
});

/**
 * The texture is set first, and the values are then applied to an image that already has its
 * natural size.
 */
function shown(texture: Texture, values: Partial<Image> = {}): Image {
  const image = new Image();
  image.texture = texture;
  Object.assign(image, values);
  return stage.addChild(image);
}

it('is as large as its picture until it gets a size, which stretches the picture and leaves the scale', () => {
  const image = shown(colorTexture([[red, blue]]), { x: 10, y: 10 });
  expect([image.width, image.height]).toEqual([20, 10]);
  // Each colour fills 10 x 10 pixels, so the picture spans 10 to 30 on the stage; the point at 32
  // shows what lies behind it.
  expect(colorsAt([12, 12], [28, 12], [32, 12])).toEqual(['ff0000', '0000ff', '1b1030']);

  image.width = 200;
  image.height = 50;
  expect(image.scaleX).toBe(1);
  expect(colorsAt([105, 58], [115, 58], [215, 58])).toEqual(['ff0000', '0000ff', '1b1030']);

  // NaN gives the width back to the picture, and the height set by hand stays.
  image.width = Number.NaN;
  expect([image.width, image.height]).toEqual([20, 50]);
});

it('keeps its edges with a size grid, also when the atlas cut off empty edges', () => {
  const whole = colorTexture(nine);
  const image = shown(whole, { sizeGrid: '10,10,10,10', width: 100, height: 60 });
  const corners: [number, number][] = [
    [9, 9],
    [91, 9],
    [9, 51],
    [91, 51],
  ];
  const rest: [number, number][] = [
    [11, 9],
    [88, 9],
    [9, 11],
    [9, 48],
    [50, 30],
  ];
  // The corners stay 10 pixels wide, so x = 9 is still red and x = 11 is already green.
  const wanted = ['ff0000', 'ff0000', 'ff0000', 'ff0000', '00ff00', '00ff00', '0000ff', '0000ff', 'ffffff'];
  expect(colorsAt(...corners, ...rest)).toEqual(wanted);

  image.sizeGrid = '';
  // Without a grid each column is a third of 100 wide, so x = 11 now falls into the red one.
  expect(colorsAt([11, 9], [50, 10])).toEqual(['ff0000', '00ff00']);

  // The same picture standing in a source of 50 x 50, of which the atlas holds the middle.
  image.texture = new Texture({
    source: whole.source,
    frame: new Rectangle(0, 0, 30, 30),
    orig: new Rectangle(0, 0, 50, 50),
    trim: new Rectangle(10, 10, 30, 30),
  });
  // The grid counts from the untrimmed edge: 20 pixels are 10 empty ones and 10 of the picture.
  // All points therefore move by 10, and the outermost stay empty.
  image.sizeGrid = '20,20,20,20';
  image.width = 120;
  image.height = 80;
  const moved = [...corners, ...rest].map(([x, y]): [number, number] => [x + 10, y + 10]);
  expect(colorsAt(...moved, [5, 40], [115, 40])).toEqual([...wanted, '1b1030', '1b1030']);
});

it('shows the picture that was asked for last, whichever is loaded first', async () => {
  const source = vi.spyOn(loader, 'source');
  const answers: Record<string, (picture: Blob) => void> = {};
  // Keeps the answer to each request by path, until the test decides to give it.
  source.mockImplementation(
    (path) => new Promise((done) => (answers[path] = (file) => done(new Response(file)))),
  );
  const load = async (path: string, colors: string[]) => {
    const canvas = colorCanvas([colors]);
    canvas.toBlob((file) => answers[path](file!));
    await vi.waitFor(() => expect(textures.get(path)).toBeDefined());
  };
  const image = stage.addChild(new Image('a.png'));
  image.skin = 'b.png';
  await load('b.png', [blue, blue]);
  await load('a.png', [red]);
  // The late "a.png" is kept but not shown: the width of 20 belongs to the two colours of "b.png".
  expect([image.skin, image.width]).toEqual(['b.png', 20]);

  image.skin = 'a.png';
  expect(image.width).toBe(10);
  image.skin = '';
  expect(image.width).toBe(0);

  image.skin = 'c.png';
  image.destroy();
  // An image destroyed while its picture is under way must not leave a request waiting for it.
  expect(textures.waiting).toBe(0);
  source.mockRestore();
});
