/*
 * Tests `textures` and the shared `loader` together in a browser, with real pictures and, where
 * drawing matters, a real renderer. Files come from a table of blobs through a replaced `source`.
 * A wish made with `want` stays in `textures` until the `LOADED` event of the picture or of its
 * atlas fulfils it. As `loader` and `textures` outlive each test, `afterEach` clears what was
 * loaded and puts the settings back.
 */
import { Sprite, type Texture, WebGLRenderer } from 'pixi.js';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Handler } from '../events/Handler';
import { loader } from './Loader';
import { type Atlas, type AtlasData, textures } from './textures';

const { source } = loader;
let files: Record<string, Blob>;

/**
 * The two frames lie on different sheets. The chair was cut from 10 by 8 down to 4 by 4, while the
 * lamp kept its full size and so needs no trim.
 */
const atlas: AtlasData = {
  meta: { image: 'room.png,room1.png', prefix: 'ui/room/' },
  frames: {
    'chair.png': {
      frame: { idx: 0, x: 2, y: 0, w: 4, h: 4 },
      spriteSourceSize: { x: 1, y: 3 },
      sourceSize: { w: 10, h: 8 },
    },
    'lamp.png': {
      frame: { idx: 1, x: 0, y: 0, w: 8, h: 8 },
      spriteSourceSize: { x: 0, y: 0 },
      sourceSize: { w: 8, h: 8 },
    },
  },
};

beforeEach(async () => {
  files = {
    'red.png': await picture('red'),
    'res/room.png': await picture('green'),
    'res/room1.png': await picture('blue'),
    'res/room.atlas': new Blob([JSON.stringify(atlas)]),
  };
  loader.source = async (address) => {
    if (!files[address]) throw new Error('404');
    return new Response(files[address]);
  };
  // A missing file fails for good at once, without waiting for retry timers.
  loader.retries = 0;
  vi.spyOn(console, 'error').mockImplementation(() => {});
});

afterEach(() => {
  // A picture left over would be given at once by `want`, and the next test could not see it
  // arrive.
  for (const [address] of [...loader.loaded()]) loader.clearRes(address);
  loader.source = source;
  loader.retries = 2;
  vi.restoreAllMocks();
});

test('a picture that is drawn no more goes, and whoever shows it again later still can', async () => {
  const renderer = new WebGLRenderer();
  await renderer.init({ width: 8, height: 8 });
  const sprite = new Sprite();
  // A plain function, as `show` is called with the caller, here the sprite, as `this`.
  textures.want('red.png', sprite, function (texture) {
    this.texture = texture;
  });
  await vi.waitFor(() => expect(textures.waiting).toBe(0));
  // Pictures remember when they were drawn, and a quick machine draws several at the same time.
  let now = performance.now();
  vi.spyOn(performance, 'now').mockImplementation(() => now);
  const pass = (sweeps: number) => {
    for (let i = 0; i < sweeps; i++) {
      // Each drawing needs a new time, since a sweep takes a picture for used when its last use
      // differs from the one seen before.
      now++;
      renderer.render(sprite);
      loader.sweep(() => false);
    }
    return textures.get('red.png') !== undefined;
  };
  // More sweeps than the 5 idle ones that end a picture, but each follows a drawing and sets the
  // count back to 0.
  expect(pass(9)).toBe(true);
  // Hidden, the sprite is not drawn and the time of last use stands still. One sweep makes the
  // picture idle once, so it stays; the following nine take it past the limit.
  sprite.visible = false;
  // The game may sweep as well in the meantime.
  expect([pass(1), pass(9)]).toEqual([true, false]);
  sprite.visible = true;
  // The loader has let go of the texture but not destroyed it, so drawing uploads it again.
  renderer.render(sprite);
  const { pixels } = renderer.extract.pixels(sprite);
  expect([...pixels.slice(0, 4)]).toEqual([255, 0, 0, 255]);
  renderer.destroy();
});

async function picture(color: string): Promise<Blob> {
  const canvas = new OffscreenCanvas(8, 8);
  const context = canvas.getContext('2d')!;
  context.fillStyle = color;
  context.fillRect(0, 0, 8, 8);
  return canvas.convertToBlob();
}

/**
 * Resolves with undefined when the load fails; it does not reject.
 */
function load(address: string): Promise<any> {
  return new Promise((resolve) => loader.load(address, Handler.create(undefined, resolve)));
}

/**
 * A caller that remembers what it was shown. Wishes are kept by object, so each instance has its
 * own.
 */
class Frame {
  texture: Texture | undefined;
  show(texture: Texture) {
    this.texture = texture;
  }
}

test('frames of an atlas are found by the path of their picture and keep its size', async () => {
  const { prefix, frames }: Atlas = await load('res/room.atlas');
  expect([prefix, frames.size]).toEqual(['ui/room/', 2]);
  const chair = textures.get('ui/room/chair.png')!;
  // The size is that of the uncut picture, not of the 4 by 4 cut-out; `trim` says where the
  // cut-out stands in it.
  expect([chair.width, chair.height]).toEqual([10, 8]);
  expect(chair.trim).toMatchObject({ x: 1, y: 3, width: 4, height: 4 });
  expect(textures.get('ui/room/lamp.png')!.source).not.toBe(chair.source);

  loader.clearRes('res/room.atlas');
  expect(textures.get('ui/room/chair.png')).toBeUndefined();
});

test('a loaded picture is given at once, another one when it comes, and only the last wish counts', async () => {
  const [early, late, fickle, gone] = [new Frame(), new Frame(), new Frame(), new Frame()];
  for (const frame of [late, fickle, gone]) {
    expect(textures.want('red.png', frame, frame.show)).toBe(false);
  }
  // Replaces the wish for the red picture, though its load goes on.
  textures.want('', fickle, fickle.show);
  textures.forget(gone);
  // Joins the load that `want` began. `LOADED` fires before waiting handlers are answered, so the
  // wishes are fulfilled by the time this resolves.
  await load('red.png');
  expect(textures.want('red.png', early, early.show)).toBe(true);
  expect(early.texture).toBe(textures.get('red.png'));
  expect(late.texture).toBe(early.texture);
  expect([fickle.texture, gone.texture]).toEqual([undefined, undefined]);
  expect(textures.waiting).toBe(0);
});

test('a picture without a file of its own is shown when its atlas comes', async () => {
  const frame = new Frame();
  textures.want('ui/room/lamp.png', frame, frame.show);
  // With no atlas named by `atlasOf`, the path is tried as a file and fails. The wish outlives
  // that failure.
  await load('ui/room/lamp.png');
  expect(frame.texture).toBeUndefined();
  await load('res/room.atlas');
  expect(frame.texture).toBe(textures.get('ui/room/lamp.png'));
});

test('pictures that failed while there was no line come when they are asked for again', async () => {
  const all = files;
  files = {};
  const [single, framed] = [new Frame(), new Frame()];
  const atlasOf = vi.spyOn(textures, 'atlasOf');
  atlasOf.mockImplementation((path) => (path.startsWith('ui/room/') ? 'res/room.atlas' : undefined));
  textures.want('red.png', single, single.show);
  textures.want('ui/room/lamp.png', framed, framed.show);
  // When the atlas fails, the lamp is tried as a file within the same completion, so `loading`
  // does not reach 0 between the two.
  await vi.waitFor(() => expect(loader.loading).toBe(0));
  files = all;
  // The failures left both wishes in place, and these are what is loaded again.
  textures.askAgain();
  await vi.waitFor(() => expect(textures.waiting).toBe(0));
  expect([single.texture, framed.texture]).toEqual([
    textures.get('red.png'),
    textures.get('ui/room/lamp.png'),
  ]);
});

test('a file that is no picture completes with nothing', async () => {
  // The file arrives, but decoding it rejects, which the loader treats like a failed fetch.
  files['broken.png'] = new Blob(['<html>']);
  expect(await load('broken.png')).toBeUndefined();
});

test('a released picture leaves the graphics card, and a sprite that still shows it goes on', async () => {
  const renderer = new WebGLRenderer();
  await renderer.init({ width: 8, height: 8 });
  const sprite = new Sprite(await load('red.png'));
  // Counts how often the renderer holds the source of this sprite: 1 when uploaded, 0 after the
  // release.
  const held = () => renderer.texture.managedTextures.filter((one) => one === sprite.texture.source).length;
  const color = () => [...renderer.extract.pixels(sprite).pixels.slice(0, 3)];
  expect(color()).toEqual([255, 0, 0]);
  expect(held()).toBe(1);
  loader.clearRes('red.png');
  expect(held()).toBe(0);
  // Drawing the sprite once more brings the picture back to the graphics card from the source it
  // still has.
  expect(color()).toEqual([255, 0, 0]);
  sprite.destroy();
  renderer.destroy();
});
