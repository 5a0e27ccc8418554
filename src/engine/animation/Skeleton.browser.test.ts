/*
 * Checks a Skeleton by the colours it leaves on the stage, by the events it fires and by what it
 * releases. A small figure with two bones and two animations serves the tests, and the clock moves
 * by hand so that poses fall on exact times. The last test swaps the loader's source for a local
 * one and follows a template from loading to release, with a file that exists and one that does
 * not.
 */
import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { stage } from '../display/Stage';
import { colorsAt, colorTexture, openStage } from '../display/testStage';
import { EngineEvent } from '../events/EngineEvent';
import { loader } from '../load/Loader';
import { textures } from '../load/textures';
import { clock } from '../time/Clock';
import { timer } from '../time/Timer';
import { Skeleton } from './Skeleton';
import { SkeletonTemplate } from './SkeletonTemplate';
import type { SkeletonData } from './skeletonData';

const BACK = '1b1030';
/**
 * The arm hangs on the body, so its place adds to the body's. The hand is listed first, but its z
 * of 2 draws it over the body.
 */
const data: SkeletonData = {
  size: [40, 100],
  bones: [
    { name: 'body', x: 0, y: -50 },
    { name: 'arm', parent: 'body', x: 20, y: 0 },
  ],
  slots: [
    { name: 'hand', bone: 'arm', skin: '', x: 20, y: 0, z: 2 },
    { name: 'body', bone: 'body', skin: '', x: 0, y: 0 },
  ],
  animations: {
    stand: { length: 1000, loop: true, tracks: [] },
    wave: {
      length: 400,
      loop: false,
      tracks: [
        {
          bone: 'arm',
          property: 'rot',
          keys: [
            [0, 0],
            [200, 90],
            [400, 0],
          ],
        },
      ],
      events: [[200, 'top']],
    },
  },
};

beforeAll(() => openStage());
beforeEach(() => clock.manual());

/**
 * With the origin at 200, 200 the body's centre is at 200, 150 and the hand's at 200 + 20 + 20 =
 * 240, 150.
 */
function figure(): Skeleton {
  const skeleton = stage.addChild(new Skeleton(data));
  skeleton.position.set(200, 200);
  skeleton.setSlotSkin('body', colorTexture([['#ff0000']], 20));
  skeleton.setSlotSkin('hand', colorTexture([['#00ff00']], 20));
  return skeleton;
}
function pass(ms: number): void {
  clock.step(ms);
  stage.frame();
}

it('carries its pictures on moving bones, mirrored by a negative scale', () => {
  const skeleton = figure();
  expect(colorsAt([200, 150], [240, 150], [220, 170])).toEqual(['ff0000', '00ff00', BACK]);
  skeleton.play('wave');
  // At 200 ms the arm stands at 90 degrees, which turns the hand's offset from 20, 0 to 0, 20
  // around 220, 150: its centre is now 220, 170.
  pass(200);
  expect(colorsAt([200, 150], [240, 150], [220, 170])).toEqual(['ff0000', BACK, '00ff00']);
  // Mirrored about the origin at x = 200, the hand moves from 220 to 180.
  skeleton.scaleX = -1;
  expect(colorsAt([220, 170], [180, 170])).toEqual([BACK, '00ff00']);
  skeleton.setSlotSkin('hand', '');
  expect(colorsAt([180, 170])).toEqual([BACK]);
});

it('plays, pauses and tells what it passes', () => {
  const skeleton = figure();
  const heard: string[] = [];
  for (const event of [EngineEvent.LABEL, EngineEvent.COMPLETE, EngineEvent.STOPPED]) {
    skeleton.listen(event, heard, (name?: string) => heard.push(name ?? event));
  }
  skeleton.play('wave', false, false, 100);
  // Not forced, so the animation that already plays goes on from 100 instead of starting over.
  skeleton.play('wave', false, false);
  skeleton.rate = 2;
  // At double rate 100 ms count as 200: the time goes from 100 to 300 and passes the label at 200.
  pass(100);
  expect(skeleton.time).toBe(300);
  skeleton.pause();
  pass(100);
  expect([skeleton.time, skeleton.isPlaying]).toEqual([300, false]);
  skeleton.resume();
  pass(100);
  expect(heard).toEqual(['top', 'complete', 'stopped']);

  skeleton.play(0);
  // The rate of 2 still holds: 1600 ms in a loop of 1000 leave 600.
  pass(800);
  expect([skeleton.animation, skeleton.time, skeleton.isPlaying]).toEqual(['stand', 600, true]);
  skeleton.play('unknown');
  expect(skeleton.isPlaying).toBe(false);
  // Plays again so that destroying has a running frame loop to clear.
  skeleton.play('stand');
  skeleton.destroy();
  expect(timer.size).toBe(0);
});

it('is built from a template, which completes also when its file is missing', async () => {
  const load = async (address: string) => {
    const template = new SkeletonTemplate();
    await new Promise((done) => {
      // Listens before loading, so that the event cannot be missed.
      template.on(EngineEvent.COMPLETE, null, done);
      template.load(address);
    });
    return template;
  };
  vi.spyOn(console, 'error').mockReturnValue();
  const { source, retries } = loader;
  // Without retries the missing file fails at once.
  loader.retries = 0;
  loader.source = async (address) => {
    if (!address.endsWith('known.sk')) throw new Error('not there');
    return Response.json({ ...data, slots: [{ ...data.slots[0], skin: 'missing.png' }] });
  };
  const template = await load('known.sk');
  const skeleton = template.buildArmature();
  // The slot's picture cannot be loaded, so its request is still waiting; destroying the figure
  // must withdraw it.
  expect([template.isReady, skeleton.width, textures.waiting]).toEqual([true, 40, 1]);
  skeleton.destroy();
  template.destroy();
  expect([textures.waiting, loader.getRes('known.sk')]).toEqual([0, undefined]);

  const missing = await load('missing.sk');
  expect([missing.isReady, missing.hasFailed]).toEqual([false, true]);
  // A figure without data is empty, and playing on it does nothing instead of throwing.
  missing.buildArmature().play('stand');
  Object.assign(loader, { source, retries });
});
