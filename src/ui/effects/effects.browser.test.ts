/*
 * Checks how frame effects play and end, and how pictures of numbers fly, with blank textures of
 * known size in place of loaded images. For an effect, `effect` prepares the loader, the sprite
 * and a listener for its end; the test then plays it, awaits loading and moves time with `pass`.
 * The flying numbers are driven by hand: each `onDraw` is one step, and the calls of `drawTexture`
 * tell what was shown where.
 */
import { Texture } from 'pixi.js';
import { beforeEach, expect, test, vi } from 'vitest';
import { app } from '../../core/app';
import { EffectTable } from '../../core/assets/EffectTable';
import { EngineEvent, loader, Sprite, stage, timer } from '../../engine';
import { loaded, openUi, pass } from '../../testing/openUi';
import { EffectSprite } from './EffectSprite';
import { FloatNumberManager } from './FloatNumberManager';

/**
 * The pictures share Pixi's white source and differ in `orig`, from which a texture takes its
 * width and height.
 */
const picture = (width: number, height: number) =>
  new Texture({ source: Texture.WHITE.source, orig: { x: 0, y: 0, width, height } as any });

beforeEach(() => openUi());

/**
 * An atlas path yields an empty object and any other path the given frame, so `undefined` plays
 * the part of an effect whose pictures are missing. The loader is mocked before the sprite exists,
 * and the listener is there before anything plays.
 */
function effect(frame: Texture | undefined, centred = false) {
  vi.spyOn(loader, 'getRes').mockImplementation((path) => (path.includes('.atlas') ? {} : frame));
  const sprite = stage.addChild(new EffectSprite(EffectTable.EFFECT_REFRESH, centred));
  const complete = vi.fn();
  sprite.listen(EngineEvent.COMPLETE, null, complete);
  const shown = sprite.children[0] as any;
  return { sprite, complete, shown };
}

test('an effect plays its frames in their time, with its sound, and tells its end once', async () => {
  const playSound = vi.spyOn(app.soundMgr, 'playSound');
  const { sprite, complete, shown } = effect(picture(80, 60), true);
  sprite.play();
  await loaded();
  // Centred, the 80 by 60 frame is shifted by half its size, to -40 and -30.
  expect([sprite.isPlaying, shown.x, shown.y, playSound.mock.calls.length]).toEqual([true, -40, -30, 1]);
  // The end must fall after 960 and no later than 1020, so a wrong frame time fails on one side or
  // the other.
  pass(960);
  expect(complete).not.toHaveBeenCalled();
  pass(60);
  expect([complete.mock.calls.length, sprite.isPlaying, shown.texture === Texture.EMPTY]).toEqual([
    1,
    false,
    true,
  ]);
});

test('a looping effect has no end, a cleared one tells none, and one without pictures ends at once', async () => {
  const { sprite, complete } = effect(picture(80, 60));
  sprite.play(true);
  await loaded();
  pass(3000);
  expect(sprite.isPlaying).toBe(true);
  sprite.play();
  // Clearing in the middle of a run that would end must also leave no timer behind, hence the
  // check of `timer.size`.
  sprite.clear();
  pass(3000);
  expect([complete.mock.calls.length, timer.size]).toEqual([0, 0]);
  const missing = effect(undefined);
  missing.sprite.play();
  await loaded();
  pass(16);
  expect(missing.complete).toHaveBeenCalledTimes(1);
});

test('a scale above 1 enlarges the frames, one below mirrors them in their own size', async () => {
  const { sprite, shown } = effect(picture(80, 60));
  sprite.play();
  await loaded();
  sprite.setScale(2);
  expect([shown.scaleX, shown.scaleY, shown.x]).toEqual([2, 2, 0]);
  sprite.setScale(0.5);
  // Mirroring turns the frame over its left edge; moved right by its width of 80, it covers the
  // same place as before.
  expect([shown.scaleX, shown.scaleY, shown.x]).toEqual([-1, 1, 80]);
});

const { FLY_STAR, FLY_STAR_LIGHT, FLY_PVE_JINBI } = FloatNumberManager;

test('a star rises with its digits, flies on alone, and is told when it has arrived', () => {
  vi.spyOn(loader, 'getRes').mockReturnValue(picture(20, 10));
  FloatNumberManager.onResComplete();
  const { graphics } = stage.addChild(new Sprite());
  const draw = vi.spyOn(graphics, 'drawTexture');
  const manager = new FloatNumberManager(graphics);
  const landed = vi.fn();
  manager.on(FloatNumberManager.FIGHTXT_END, null, landed);
  // Without a start nothing flies: the first step below draws the five pictures of the second call
  // and no more.
  manager.show(FLY_STAR, 1, null, { x: 0, y: 0 });
  manager.show(FLY_STAR, 123.9, { x: 100, y: 500 }, { x: 300, y: 100 }, 5);

  const step = () => {
    // Forgets the calls of the step before, so that each result holds the pictures of one step.
    draw.mockClear();
    manager.onDraw(15);
    return draw.mock.calls.map(([, x, y]) => [x, y]);
  };
  // Icon, sign and three digits, each 2 units over the one before.
  expect(step()).toEqual([0, 1, 2, 3, 4].map((i) => [75 + 18 * i, 495]));
  for (let i = 0; i < 50; i++) step();
  expect(step()).toHaveLength(1);
  for (let i = 0; i < 31; i++) step();
  const [[x, y]] = step();
  // The end at 300, 100 is met with the same shift of -25 and -5 that the first picture had from
  // its start at 100, 500.
  expect([Math.round(x!), Math.round(y!)]).toEqual([275, 95]);
  expect(landed).not.toHaveBeenCalled();
  // The step has to stand first in this array, since it is the one that tells of the landing. The
  // value comes back as 123.9, though three digits were shown.
  expect([step().length, landed.mock.calls]).toEqual([0, [[5, 123.9]]]);
});

// 12 makes four pictures: icon, sign and two digits. 0.4 still shows one digit, and -1 leaves a
// single picture.
test.each([
  [FLY_STAR, 0.4, 3],
  [FLY_STAR_LIGHT, -1, 1],
  [FLY_STAR_LIGHT, 12, 4],
  [FLY_PVE_JINBI, 7, 3],
])('a flight of kind %s with the value %s shows %s pictures', (kind, value, count) => {
  vi.spyOn(loader, 'getRes').mockReturnValue(picture(20, 10));
  FloatNumberManager.onResComplete();
  const { graphics } = stage.addChild(new Sprite());
  const draw = vi.spyOn(graphics, 'drawTexture');
  const manager = new FloatNumberManager(graphics);
  manager.show(kind, value, { x: 0, y: 0 }, { x: 9, y: 9 });
  manager.onDraw(15);
  expect(draw).toHaveBeenCalledTimes(count);
});
